/*
 * Joins the shared debris setup to one aimed shot on death: SetupAppear starts from Fall and then
 * changes what differs, and SetupDead fires only if MayAnswer allows it.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OA;
using static Quorvane.Game.GmEmySpec_OB;

namespace Quorvane.Game;

/// <summary>Magenta debris. Whoever shoots it gets a shot back, from normal on.</summary>
internal static class OB01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOB01] = Debris(life: 5, trueLife: 8),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OB01 = new(
        SetupAppear, GrowIn, setup_dead: SetupDead, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Fall(enemy);
        // Has to come after Fall, which sets this glow to 0.75 and both colours to its own.
        enemy.BackGlowAlpha = 1f;
        enemy.Color = enemy.SubColor = Color4f.Magenta;
        enemy.Vel = new Vector2(0f, 3f);
        Timeline.Of(enemy).FlashIn(2f, 1f, 20f).Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        // Normal has a fixed speed of 4; elsewhere it grows with Rank, so that 0.5 gives 4.5.
        if (MayAnswer(enemy, lowestWhenNormal: 190f))
            FireAimed(enemy, Difficulty == ApDifficulty.kNormal ? 4f : Rank * 4f + 2.5f, kEllipse, kPurple);
    }
}
