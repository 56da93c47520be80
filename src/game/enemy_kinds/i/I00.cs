using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_I;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Dives with its nose on the ship, fires a line at it and veers across to the other side.</summary>
internal static class I00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kI00] = Small(Look.kI, life: 30, trueLife: 46).Drops(3, 1).Sounds(CmnSeType.kNone),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I00 = new(
        Dive, GrowIn, SetupNormal, FaceShip, FallApart, ExplodeSoon);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kI00_00, muzzle: kNose)
        .Wait(By(20f, 20f, 20f, 30f, 30f))
        .Do(VeerAcross)
        .Run();

    private static void VeerAcross(GmEnemy enemy) => enemy.Acc = new Vector2(0.2f * Side(enemy), 0f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A line as the rocket comes in.
        [GmBlaType.kI00_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 2, 3, 5, 6), speed: "2.4 + 2 * $rank", wait: 7f),
    };
}
