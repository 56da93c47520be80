using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_H;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Comes down, turns five arms of beads for a while and leaves to the side on which it is.</summary>
internal static class H00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kH00] = Large(Look.kH, life: 620, trueLife: 720),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H00 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApartWithAllShots, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        ComeDown(enemy, 250f).Run();
    }

    private static void SetupNormal(GmEnemy enemy) =>
        Timeline.Of(enemy).Fire(GmBlaType.kH00_00, BulletEmitterBLA.kEndless).Wait(350f).Do(Escape).Run();

    private static void Escape(GmEnemy enemy) => enemy.Acc = new Vector2(-0.1f * Side(enemy), 0.03f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Five strings of beads that crawl outward like snakes.
        [GmBlaType.kH00_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(5, shots: By(3, 4, 7, 9, 11), turn: 0f, speed: By(1.2f, 1.2f, 1.2f, 1.4f, 1.6f), wait: By(11f, 11f, 11f, 10f, 9f), Turned(0f),
                Flights.Snake(degrees: 80f, frames: 50f))
            .Wait(By(110f, 76f, 44f, 22f, 10f)),
    };
}
