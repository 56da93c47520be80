/*
 * Runs a mothership's fight as one timeline of shots and pauses. The behaviour table takes its
 * entry, growth, facing and death steps from shared helpers, and SetupNormal supplies the fight
 * itself. The timeline names each attack by its GmBlaType key, and s_shots holds the script under
 * that key, so both must agree. Difficulty acts twice: SetupNormal chooses which scripts join in,
 * and By picks the numbers inside each script.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Lets curtains fall whose doors wander over the field, and throws flowers at the ship behind them.</summary>
internal static class F02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF02] = Mothership(Look.kF, life: 1200, trueLife: 1750),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F02 = new(
        BeginEntry, GrowIn, SetupNormal, FaceShip, SinkAsWreck, ExplodeLate);

    /// <summary>
    /// Curtain and flowers are each fired once on their own before both return with kEndless, so
    /// the player meets them singly before they overlap.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        // Below normal this choice has no effect, because FireIf holds back both noses. So kF02_02
        // is fired on normal only, and kF02_04 from hard on.
        GmBlaType nose = isHard ? GmBlaType.kF02_04 : GmBlaType.kF02_02;
        // Waits add up: the endless curtain starts at 20 + 140 + 140 = 300 after the entry, the
        // endless flowers at 440, and Escape comes at 1170, or 1670 from hard on. The waits stand
        // outside FireIf, so a skipped nose doesn't bring Escape forward.
        Enter(enemy)
            .Wait(20f).Fire(GmBlaType.kF02_01)
            .Wait(140f).Fire(GmBlaType.kF02_00)
            .Wait(140f).Fire(isHard ? GmBlaType.kF02_03 : GmBlaType.kF02_01, kEndless)
            .Wait(140f).Fire(GmBlaType.kF02_00, kEndless).FireIf(isNormal, nose, kEndless, kTopL)
            .Wait(30f).FireIf(isNormal, nose, kEndless, kTopR)
            .Wait(isHard ? 1200f : 700f).Do(Escape)
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // While the curtain falls, somebody throws flowers.
        [GmBlaType.kF02_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 1, 2, 2, 2), throws => throws
                .Fan(By(1, 1, 3, 3, 5), spread: By(0f, 0f, 30f, 30f, 48f), speed: By(1.5f, 1.7f, 2f, 2.4f, 3f))
                .Wait(By(70f, 60f, 34f, 28f, 28f)))
            .Wait(By(70f, 60f, 60f, 50f, 40f)),

        // The curtain: its door wanders over the field and back.
        [GmBlaType.kF02_01] = s => s
            .Look(kCircle, kPurple)
            .Curtain(rows: By(4, 4, 6, 10, 11), shots: By(7, 8, 12, 13, 14), gap: By(48f, 43f, 28f, 26f, 24f), doorWidth: By(1, 2, 3, 3, 3),
                speed: By(1.15f, 1.2f, 1.3f, 1.5f, 1.9f), wait: By(69f, 69f, 46f, 28f, 25f), stride: By(3, 3, 3, 2, 2)),

        // Tassels at both sides of the nose.
        [GmBlaType.kF02_02] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(By(110f, 100f, 90f, 70f, 50f))
            .Column(By(1, 2, 3, 4, 5), slowest: By(1.4f, 1.5f, 1.8f, 2.1f, 2.6f), fastest: By(1.4f, 1.8f, 2.4f, 2.9f, 3.6f)),

        // Finer cloth, whose door goes its way in small steps.
        [GmBlaType.kF02_03] = s => s
            .Look(kCircle, kPurple)
            .Curtain(rows: By(22, 22, 22, 22, 28), shots: By(15, 15, 15, 15, 17), gap: By(23f, 23f, 23f, 23f, 20f), doorWidth: By(4, 4, 4, 4, 3),
                speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), wait: By(40f, 36f, 32f, 30f, 22f)),

        [GmBlaType.kF02_04] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(By(110f, 100f, 90f, 66f, 64f))
            .Pincer(By(1, 1, 1, 2, 3), gap: 20f, step: 9f, speed: By(1.5f, 1.7f, 2f, 2.6f, 3.2f)),
    };
}
