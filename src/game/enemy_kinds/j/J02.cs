/*
 * Fires the side guns and then the tongs, in two rounds, and leaves upward. SetupAppear sinks it
 * in with the moves that GmEmySpec_J shares; SetupNormal builds both rounds as one timeline that
 * ends in Rise. The two tong scripts go through Tongs and differ in pairs, spread and the burst
 * that the second one adds.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_J;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Closes tongs of curved light about the ship, twice, and wider the second time.</summary>
internal static class J02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kJ02] = Large(Look.kJ, life: 680, trueLife: 980),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J02 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApartWithAllShots, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        SinkIn(enemy).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        // Both counts are picked once by difficulty, so the two rounds match. In the last two
        // columns each side gun repeats twice and the tongs three times.
        int pairs = By(1, 1, 1, 2, 2);
        int volleys = By(2, 2, 2, 3, 3);
        Timeline timeline = FirePair(Timeline.Of(enemy), pairs)
            .Wait(30f)
            .Fire(GmBlaType.kJ02_00, volleys)
            .Wait(270f);
        // Continues the timeline of the first round, so these guns wait until its 270 are over.
        FirePair(timeline, pairs)
            .Wait(30f)
            .Fire(GmBlaType.kJ02_01, volleys)
            .Wait(360f)
            .Do(Rise)
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Tongs: curved lasers that open to the sides and close in below.
        [GmBlaType.kJ02_00] = s => Tongs(s, pairs: By(1, 1, 2, 2, 3), spread: By(90f, 96f, 110f, 120f, 130f)),

        // The same, opened wider, with shots down the middle.
        [GmBlaType.kJ02_01] = s => Tongs(s, pairs: By(1, 2, 2, 3, 4), spread: By(140f, 150f, 170f, 180f, 190f))
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 2, 3, 4, 5), speed: By(1.6f, 1.8f, 2.3f, 2.7f, 3.4f), wait: 7f),
    };

    /// <summary>
    /// The bend grows with the spread: 90 gives 85.5, 190 gives 180.5. The closing wait comes
    /// before whatever the caller chains on, so the burst of kJ02_01 follows it and needs its own
    /// Look to replace this one.
    /// </summary>
    private static BulletScript Tongs(BulletScript script, int pairs, float spread) => script
        .Look(kMini, kPurple)
        .CurvedVolley(pairs, spread, bend: spread * 0.95f, bendFrames: By(130f, 120f, 100f, 86f, 68f), speed: By(1.8f, 2f, 2.4f, 2.8f, 3.5f), width: 15f, nodes: 64, At(kDown))
        .Wait(By(110f, 100f, 90f, 76f, 66f));
}
