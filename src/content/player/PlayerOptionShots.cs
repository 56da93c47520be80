using Quorvane.Game;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.PlayerVariables;

namespace Quorvane.Content;

/// <summary>What the ships' options fire. An option that turns after its target fires where it points.</summary>
internal static class PlayerOptionShots
{
    private const float kShotSpeed = 20f;

    public static readonly BulletScriptTable Scripts = new()
    {
        // Away from the ship, on the side where the option flies.
        [GmBlaType.kPlyOptionWide00] = Wide(shot => shot
            .Fire(Turned(kDirection), kShotSpeed).Wait(kWait)),

        // To both sides in turn.
        [GmBlaType.kPlyOptionWide01] = Wide(shot => shot
            .Fire(Turned(kDirection), kShotSpeed).Wait(kWait)
            .Fire(Turned($"-{kDirection}"), kShotSpeed).Wait(kWait)),

        // To both sides at once.
        [GmBlaType.kPlyOptionWide02] = Wide(shot => shot
            .Fire(Turned(kDirection), kShotSpeed)
            .Fire(Turned($"-{kDirection}"), kShotSpeed).Wait(kWait)),

        [GmBlaType.kPlyOptionShield00] = Straight(GmPlyBltType.kShield, barrels: 1),
        [GmBlaType.kPlyOptionShield01] = Straight(GmPlyBltType.kShield, barrels: 2),
        [GmBlaType.kPlyOptionLockOn00] = Straight(GmPlyBltType.kLockOnOpt, barrels: 1),

        // A missile drops to the side, gathers speed and curves after an enemy as well as it can.
        [GmBlaType.kPlyOptionHoming00] = s => s
            .Look(GmPlyBltType.kHomingOptHead)
            .Wait(kSecondWait)
            .RepeatForever(missile => missile
                .Fire(Turned(kDirection), speed: 3f, flight => flight.Together(
                    burn => burn.Speed(11f, over: 45f),
                    steer => steer.Chase(frames: 150f, kTurnPerFrame)))
                .Wait(kWait)),

        [GmBlaType.kPlyOptionSearch00] = s => s
            .Look(GmPlyBltType.kSearchOpt)
            .RepeatForever(shot => shot.Fire(Turned(0f), kSpeed).Wait(kWait)),
    };

    private static Action<BulletScript> Wide(Action<BulletScript> volley) => s => s
        .Look(GmPlyBltType.kWide)
        .RepeatForever(volley);

    private static Action<BulletScript> Straight(GmPlyBltType kind, int barrels) => s => s
        .Look(kind)
        .RepeatForever(shot => shot.Wall(barrels, gap: 8f, kShotSpeed, Turned(0f)).Wait(kWait));
}
