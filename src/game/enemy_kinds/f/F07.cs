using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Small and far away at first; it grows as it enters. Two spirals part and meet below its nose, and it closes the ribs of F05
/// about the ship.
/// </summary>
internal static class F07
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF07] = Mothership(Look.kF, life: 900, trueLife: 1300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F07 = new(
        BeginEntry, GrowIn, SetupNormal, FaceShip, SinkAsWreck, ExplodeLate);

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.IsInvincible = true;
        Timeline timeline = Enter(Timeline.Of(enemy), 0.05f, 0.25f, EndEntry)
            .Wait(20f)
            .Fire(GmBlaType.kF07_00, kEndless, new Vector2(40f, -30f))
            .Fire(GmBlaType.kF07_01, kEndless, new Vector2(-40f, -30f))
            .Wait(150f);
        timeline = FireRibs(timeline).Wait(330f);
        FireRibs(timeline).Wait(180f).Do(Escape).Run();
    }

    private static Timeline FireRibs(Timeline timeline)
    {
        const GmBlaType ribs = GmBlaType.kF05_00;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        return timeline
            .Fire(ribs, muzzle: new Vector2(50f, 30f))
            .Wait(90f).Fire(ribs, muzzle: new Vector2(-50f, 30f))
            .Wait(90f).FireIf(isHard, ribs, muzzle: new Vector2(70f, -50f)).FireIf(isHard, ribs, muzzle: new Vector2(-70f, -50f));
    }

    private static void EndEntry(GmEnemy enemy)
    {
        Arrive(enemy, isHudShake: false);
        enemy.IsInvincible = false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Two spirals, each the other's mirror: they part and meet on the line below the nose.
        [GmBlaType.kF07_00] = s => TwinSpiral(s, side: 1f),
        [GmBlaType.kF07_01] = s => TwinSpiral(s, side: -1f),
    };

    private static BulletScript TwinSpiral(BulletScript script, float side) => script
        .Look(kCircle, kPurple)
        .Spiral(By(1, 2, 2, 3, 4), shots: 30, turn: By(23f, 19f, 17f, 14f, 11f) * side, speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f),
            wait: By(13f, 14f, 10f, 9f, 7f), At(kDown + 30f * side))
        .Wait(By(40f, 36f, 30f, 24f, 16f));
}
