using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>
/// Only a living enemy knows its size and colour, so every kind appears once in an empty play. That must be over before the
/// gallery opens, since a play ends all other tasks.
/// </summary>
public static class KindPortraits
{
    private const ApStage kEmptyStage = (ApStage)11; // no level scripts belong to it
    private const int kLongestAppearance = 300;

    private static readonly List<KindPortrait> s_portraits = [];

    /// <summary>Main thread.</summary>
    public static void Take()
    {
        var spec = new GmSpec { m_stage = kEmptyStage, m_start_stage = kEmptyStage, m_game_mode = ApGameMode.kChapter, m_difficulty = ApDifficulty.kNormal };
        GmMain.CreateInstanceWithSpec(spec);
        for (GmEnemyType kind = 0; kind < GmEnemyType.kNum; kind++)
        {
            if (GmEmySpecData.HasFunctions(kind)) s_portraits.Add(Take(kind));
        }
        GmMain.ReleaseInstance();
    }

    /// <summary>The kinds whose names are one of these words and a number.</summary>
    public static KindPortrait[] Of(params string[] families) =>
        [.. s_portraits.Where(portrait => families.Contains(portrait.Kind.ToString()[1..].TrimEnd("0123456789".ToCharArray())))];

    private static KindPortrait Take(GmEnemyType kind)
    {
        EnemyOrders orders = EnemyKinds.Find(kind).UsualOrders;
        var order = new GmEnemyCreateSpecWork(
            orders.Get(0, false), orders.Get(1, false), orders.Get(2, false), orders.Get(3, false),
            orders.Get(4, false), orders.Get(5, false), orders.Get(6, false), orders.Get(7, false));
        GmEnemy enemy = GmWorld.Instance.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = new Vector2(160f, 60f), m_work = order });
        enemy.Update(0f);
        for (int i = 0; i < kLongestAppearance && enemy.Behavior is { State: StgObjBehaviorStateType.kAppear }; i++) enemy.Update(1f);
        var portrait = new KindPortrait(
            kind, enemy.GetEnemySpec().m_appearance_type, enemy.ScaleOrigin.X, enemy.IsStageObj ? enemy.Color : null);
        enemy.RequestRemove();
        return portrait;
    }
}
