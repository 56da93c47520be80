using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// Whips. The side gun swings a winding lash after the ship: stand in its bend, or behind the gun. The great gun in the middle
/// tolls like a bell over it.
/// </summary>
internal static class ShotsOfBoss2ReGrade3
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // A small gun on the wing's edge never aims.
        [GmBlaType.kBoss02Re_03_00] = s => s
            .Look(kCircle, kPurple)
            .Column(By(1, 2, 2, 3, 4), slowest: By(1.1f, 1.2f, 1.6f, 1.6f, 1.7f), fastest: By(1.1f, 1.4f, 2.35f, 2.35f, 2.6f), Turned(0f))
            .Wait(By(130f, 110f, 90f, 66f, 48f)),

        // The lash follows the ship. The longest one is too dense for that: it stays on a line that shows it first.
        [GmBlaType.kBoss02Re_03_01] = s => Lash(
            Difficulty == ApDifficulty.kVeryHard ? s.Announce() : s,
            Difficulty == ApDifficulty.kVeryHard ? Then(0f) : Turned(0f)),

        // And what it throws up.
        [GmBlaType.kBoss02Re_03_02] = s => s
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 3, 5, 5, 7), spread: By(50f, 50f, 64f, 64f, 76f), speed: By(1.6f, 1.8f, 3f, 3f, 3.3f), slowest: By(1.2f, 1.3f, 2.1f, 2.1f, 2.3f))
            .Wait(By(180f, 150f, 80f, 96f, 72f)),

        // The crack: a thin line shows it first.
        [GmBlaType.kBoss02Re_03_03] = s => s
            .Look(kRectangle, kMagenta)
            .Lances(By(1, 1, 1, 2, 2), spread: By(0f, 0f, 0f, 24f, 36f), width: 10f, length: 90f, speed: By(5f, 5f, 6.5f, 6.5f, 6.5f), warning: By(44f, 44f, 44f, 44f, 60f), Turned(0f))
            .Wait(By(240f, 240f, 200f, 160f, 160f)),

        // The bell: heavy, and it bursts half way.
        [GmBlaType.kBoss02Re_03_04] = s => s
            .Look(kBigCircle, kMagenta)
            .Fire(Aim(), 2.6f, bell => bell
                .Speed(0.6f, 56f)
                .Look(kCircle, kMagenta)
                .Ring(By(8, 10, 12, 16, 22), speed: By(1f, 1.1f, 1.8f, 1.8f, 2f), Ahead(180f / By(8, 10, 12, 16, 22)))
                .Vanish())
            .Wait(By(190f, 160f, 130f, 104f, 80f)),

        [GmBlaType.kBoss02Re_03_05] = s => s
            .Look(kCircle2, kPurple)
            .Fan(By(4, 4, 4, 6, 8), spread: By(100f, 100f, 100f, 110f, 120f), speed: By(1f, 1f, 1.55f, 1.55f, 1.7f))
            .Wait(By(150f, 150f, 120f, 90f, 66f)),
    };

    private static BulletScript Announce(this BulletScript script) => script
        .Point(Turned(0f))
        .Look(kRectangle, kPurple)
        .With(GmBlaAttrFlag.kLaserSignBehavior)
        .Laser(Then(0f), width: 2f, length: 600f, warning: 40f, life: 0f)
        .With(0)
        .Wait(40f);

    private static void Lash(BulletScript script, Direction toward) => script
        .Look(kEllipse, kPurple)
        .Repeat(By(9, 11, 14, 18, 20), lash => lash
            .Fire(toward, speed: By(1.5f, 1.7f, 2.9f, 2.9f, 2.9f), Flights.Snake(By(50f, 56f, 64f, 70f, 70f), 40f))
            .Wait(By(7f, 6f, 5f, 4f, 3f)))
        .Wait(By(90f, 74f, 56f, 40f, 28f));
}
