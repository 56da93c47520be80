/*
 * Holds one short script for each pattern and each flight, ready to be handed to a BulletScene.
 * The constructor of BulletSample runs each lambda through BulletScript.Make as soon as the list
 * is built, which happens once, when the class is first used. None sets IsPlayers or Appearance,
 * so in a BulletRange they fire downward from the top, with circles where the script names no look
 * of its own.
 */
using Quorvane.Content;
using Quorvane.Game;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Playtest;

/// <summary>Every pattern and flight of the library as scripts use them.</summary>
public static class PatternSamples
{
    /// <summary>
    /// BulletRange repeats a script without end, so the last Wait is the pause before the pattern
    /// comes again; without it one volley would follow directly on the other. Spiral, Weave, Sweep
    /// and the like have a wait between their own shots instead. Ring repeats itself, because it
    /// needs $repeat to start each round 9 further than the last; its speed is 1.6 at a rank of
    /// 0.25 and 2.2 at 1. The flights all start from a plain ring or fan, so that what differs is
    /// the flight alone.
    /// </summary>
    public static readonly BulletSample[] All =
    [
        new("Fan", s => s.Fan(By(3, 5, 7, 9, 11), spread: 60f, speed: 2f).Wait(30f)),
        new("Arrow", s => s.Arrow(9, spread: 50f, speed: 2.6f, slowest: 1.8f).Wait(50f)),
        new("Column", s => s.Column(8, slowest: 1.2f, fastest: 3f).Wait(40f)),
        new("Volley", s => s.Volley(rows: 4, shots: 5, spread: 40f, slowest: 1.5f, fastest: 2.7f, widening: 10f).Wait(80f)),
        new("Pincer", s => s.Pincer(5, gap: 16f, step: 8f, speed: 2.2f).Wait(30f)),
        new("Ribs", s => s.Ribs(5, spread: 200f, speed: 2f).Wait(50f)),
        new("Shotgun", s => s.Shotgun(24, spread: 70f, slowest: 1.2f, fastest: 3f).Wait(70f)),
        new("Ring", s => s.RepeatForever(ring => ring.Ring(By(12, 16, 20, 26, 32), "1.4 + 0.8 * $rank", At("$repeat * 9")).Wait(30f))),
        new("Rings", s => s.Rings(3, 24, slowest: 1.4f, fastest: 2.4f).Wait(90f)),
        new("OpenRing", s => s.OpenRing(30, gap: 40f, speed: 1.8f).Wait(40f)),
        new("Polygon", s => s.Polygon(5, 8, speed: 1.8f).Wait(50f)),
        new("Spiral", s => s.Spiral(4, 40, turn: 7f, speed: 1.8f, wait: 4f)),
        new("Weave", s => s.Weave(3, 40, turn: 9f, speed: 1.6f, wait: 6f)),
        new("Stream", s => s.Stream(20, speed: 3f, wait: 6f).Wait(30f)),
        new("Burst", s => s.Burst(7, speed: 3.2f, wait: 4f).Wait(40f)),
        new("Sweep", s => s.Sweep(24, spread: 120f, speed: 2.2f, wait: 2f)),
        new("Pendulum", s => s.Pendulum(16, spread: 100f, speed: 2f, wait: 3f, At(180f))),
        new("Sprinkle", s => s.Sprinkle(60, spread: 90f, speed: 2f, wait: 2f)),
        new("Wall", s => s.Wall(9, gap: 22f, speed: 2f, Aim()).Wait(50f)),
        new("Curtain", s => s.Curtain(rows: 24, shots: 13, gap: 26f, doorWidth: 3, speed: 1.8f, wait: 16f)),
        new("LaserFan", s => s.Look(GmEmyBltAppearanceType.kEllipseThin, GmEmyBltColorType.kCyan).LaserFan(5, spread: 100f, width: 16f, warning: 40f, life: 60f).Wait(140f)),
        new("SweepingLasers", s => s.SweepingLasers(3, spread: 120f, width: 14f, turn: 50f, warning: 40f, life: 90f).Wait(160f)),
        new("Lances", s => s.Lances(5, spread: 60f, width: 10f, length: 90f, speed: 7f, warning: 36f).Wait(90f)),
        new("CurvedVolley", s => s.CurvedVolley(4, spread: 200f, bend: 130f, bendFrames: 90f, speed: 2.6f, width: 12f, nodes: 30).Wait(100f)),
        new("BeamPair", s => s.BeamPair(apart: 120f, width: 50f, ready: 30f, warning: 30f, life: 80f).Wait(170f)),
        new("Flight: Settle", s => s.Ring(30, speed: 5f, flight: Flights.Settle(1.2f, 40f)).Wait(60f)),
        new("Flight: Hover", s => s.Ring(18, speed: 3f, flight: Flights.Hover(40f, 20f, 3.5f)).Wait(120f)),
        new("Flight: Steps", s => s.Fan(9, 120f, speed: 1f, flight: Flights.Steps(2f, 30f, 30f)).Wait(60f)),
        new("Flight: Bend", s => s.Ring(24, speed: 2f, flight: Flights.Bend(20f, 90f, 60f)).Wait(60f)),
        new("Flight: Hunt", s => s.Fan(5, 160f, speed: 2.4f, flight: Flights.Hunt(80f, 1.6f)).Wait(50f)),
        new("Flight: Snake", s => s.Fan(7, 90f, speed: 2f, flight: Flights.Snake(80f, 30f)).Wait(40f)),
        new("Flight: Split", s => s.Fan(3, 70f, speed: 2.4f, flight: Flights.Split(60f, 12, 1.6f)).Wait(80f)),
        new("Flight: Shed", s => s.Fan(3, 80f, speed: 2.6f, flight: Flights.Shed(12, 10f, 0.9f)).Wait(130f)),
    ];
}
