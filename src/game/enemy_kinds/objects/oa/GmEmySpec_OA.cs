using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// What drifting mines share, and the debris (OB) that falls like them. Chance is always drawn in the same order, so that
/// replays repeat it.
/// </summary>
internal static class GmEmySpec_OA
{
    private static readonly Color4f kBaseColor = new(0.1f, 0.9f, 1f, 0.6f);
    private static readonly Color4f kSpreadColor = new(0.04538983f, 0.5091985f, 0.5660378f, 1f);

    public static EnemyKind Mine(int life, int trueLife) =>
        Small(Look.kOA, life, trueLife).Drops(3).Sounds(CmnSeType.kNone).In(GmEmyDrawingPriority.kLow);

    /// <summary>Down with the ground, and slowly toward the farther side.</summary>
    public static void Tumble(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = kSpreadColor;
        enemy.RotationVel = DrawSpin();
        enemy.BackGlowAlpha = 0.75f;
        float x = GmRandom.RandfBound(0.15f, 0.25f) + StgObject.Scroll.X;
        float y = MathF.Max(StgObject.Scroll.Y, 1f) + GmRandom.RandfBound(0.2f, 0.5f);
        enemy.Vel = new Vector2(x * Side(enemy), y);
    }

    /// <summary>Either way round.</summary>
    public static int DrawSpin(int least = 256, int most = 768)
    {
        int spin = GmRandom.RandiBound(least, most);
        return GmRandom.Randb() ? spin : -spin;
    }

    public static void Bang(GmEnemy enemy) => PlayQuantizedDestroyedLSe();

    /// <summary>From normal on; there only from high up.</summary>
    public static bool MayAnswer(GmEnemy enemy, float lowestWhenNormal)
    {
        bool isReady = Difficulty > ApDifficulty.kNormal ||
            (Difficulty == ApDifficulty.kNormal && enemy.GetGlobalPos2f().Y <= lowestWhenNormal);
        return isReady && EnemyWords.MayAnswer(enemy);
    }
}
