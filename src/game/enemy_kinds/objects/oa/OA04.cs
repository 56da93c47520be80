using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OA;

namespace Quorvane.Game;

/// <summary>A small magenta mine. From normal on it answers with a burst at the ship.</summary>
internal static class OA04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOA04] = Mine(life: 36, trueLife: 54),
    };

    // What it does

    private const float kFastestAnswer = 5f; // to be seen in time

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA04 = new(
        SetupAppear, GrowIn, setup_dead: SetupDead, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Tumble(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.Color = enemy.SubColor = Color4f.Magenta;
        Timeline.Of(enemy).FlashIn(1f, 0.65f, 20f).Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        Bang(enemy);
        if (!MayAnswer(enemy, lowestWhenNormal: 240f)) return;
        float speed = MathF.Min(Rank * 6f + 2.5f, kFastestAnswer);
        for (int i = 0; i < 3; i++) FireAimed(enemy, speed + 0.25f * i, kEllipse, kPurple);
    }
}
