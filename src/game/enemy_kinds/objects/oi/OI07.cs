using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OI;

namespace Quorvane.Game;

/// <summary>A link of a chain of fortresses. It fires early but little, and its blast hardly reaches the next one.</summary>
internal static class OI07
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOI07] = Fortress(life: 260, trueLife: 380),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI07 = new(
        StandOnGround, null, SetupNormal, HoldGround, GoUp, BlastNarrow);

    private static void SetupNormal(GmEnemy enemy) => FireEarly(enemy, GmBlaType.kOI07_00, GmBlaType.kOI07_01);

    public static void FireEarly(GmEnemy enemy, GmBlaType script, GmBlaType scriptFromHardOn) => Timeline.Of(enemy)
        .Wait(By(30f, 30f, 0f, 0f, 0f))
        .Fire(script, kEndless)
        .FireIf(Difficulty >= ApDifficulty.kHard, scriptFromHardOn, kEndless)
        .Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Aimed shots, few, since they stand in chains.
        [GmBlaType.kOI07_00] = s => FireAtShip(s),

        // From hard on a pair beside them.
        [GmBlaType.kOI07_01] = s => FireBesideShip(s),
    };

    public static void FireAtShip(BulletScript script) => script
        .Look(kEllipse, kMagenta)
        .Wait(By(40f, 34f, 28f, 22f, 16f))
        .Burst(By(1, 1, 2, 2, 3), speed: "1.5 + 1.2 * $rank", wait: 7f)
        .Wait(By(80f, 66f, 50f, 38f, 28f));

    public static void FireBesideShip(BulletScript script) => script
        .Look(kMini, kPurple)
        .Wait(By(60f, 60f, 60f, 50f, 40f))
        .Pincer(By(1, 1, 1, 1, 2), gap: 50f, step: 12f, speed: "1.2 + 0.9 * $rank")
        .Wait(By(60f, 60f, 60f, 50f, 36f));
}
