using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

internal static partial class ShotsOfF
{
    // What F09's shots wait for. It sets one, then the other.
    private const uint kBars = 1;
    private const uint kLines = 2;

    private const string kWhips = "(0.5 * v1 + 1)"; // the ship tells it 2 in chapters, else 3 or 5

    private static readonly BulletScriptTable s_scripts_from_07 = new()
    {
        /// Two spirals, each the other's mirror: they part and meet on the line below the nose.
        [GmBlaType.kF07_00] = s => TwinSpiral(s, side: 1f),
        [GmBlaType.kF07_01] = s => TwinSpiral(s, side: -1f),

        /// The beam. It draws in light for as long as its ship needs to turn and aim, and burns straight down.
        [GmBlaType.kF08_00_0] = s => s
            .Look(kMini, kMagenta)
            .With(GmBlaAttrFlag.kBeamParentSyncVanish)
            .Beam(At(kDown), width: By(180f, 190f, 200f, 208f, 214f), length: 700f, ready: 51f, warning: 50f, life: By(90f, 100f, 110f, 120f, 130f)),

        /// As the beam burns, sparks fly off to both sides and fall.
        [GmBlaType.kF08_00_1] = s => s
            .Look(kEllipse, kPurple)
            .From(0f, -40f) // beside the beam, not in it
            .Wait(86f)
            .Repeat(By(4, 5, 8, 10, 14), spark => spark
                .Fire(At("95 + 40 * $rand"), speed: By(1.2f, 1.3f, 1.6f, 1.9f, 2.4f), Flights.Bend(after: 20f, 60f, frames: 60f))
                .Fire(At("265 - 40 * $rand"), speed: By(1.2f, 1.3f, 1.6f, 1.9f, 2.4f), Flights.Bend(after: 20f, -60f, frames: 60f))
                .Wait(By(26f, 20f, 13f, 10f, 7f))),

        /// Between the beams it aims.
        [GmBlaType.kF08_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 2, 3, 4, 5), speed: By(1.6f, 1.8f, 2.4f, 2.9f, 3.6f), wait: 6f)
            .Wait(By(80f, 66f, 50f, 40f, 30f)),

        /// Open rings from the sides. Both doors lie at the ship.
        [GmBlaType.kF08_02] = s => s
            .Look(kCircle, kPurple)
            .Repeat(2f, ring => ring
                .OpenRing(By(6, 8, 12, 15, 20), gap: By(110f, 96f, 76f, 64f, 54f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
                .Wait(By(90f, 80f, 66f, 54f, 40f))),

        /// An upbeat: a few thin shots, one after another.
        [GmBlaType.kF09_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(2, 2, 3, 3, 4), beat => beat
                .Fan(By(1, 1, 2, 3, 4), spread: By(0f, 0f, 16f, 28f, 36f), speed: By(1.7f, 1.9f, 2.4f, 2.9f, 3.6f))
                .Wait(By(43f, 43f, 43f, 29f, 21.5f)))
            .Wait(By(170f, 150f, 110f, 80f, 60f)),

        /// A scale: notes fall one after another, from edge to edge.
        [GmBlaType.kF09_01] = s =>
        {
            const float behindMuzzle = 100f; // which lies far ahead of the hull
            int notes = By(4, 5, 7, 9, 12);
            s.Look(kCircle2, kPurple);
            for (int i = 0; i < notes; i++)
            {
                s.From(260f * (i / (notes - 1f) - 0.5f), behindMuzzle)
                    .Fire(At(kDown), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
                    .Wait(By(21.5f, 21.5f, 14.3f, 10.7f, 7.2f));
            }
            s.Wait(By(180f, 170f, 150f, 120f, 90f));
        },

        /// Notes on lines: they fly to their places and hang there, each line with a rest in it. On the beat all fall.
        [GmBlaType.kF09_02] = s =>
        {
            s.Look(kCircle, kPurple);
            int lines = By(2, 2, 3, 4, 5);
            float verse = 180f;
            float pause = 24f;
            for (int line = 0; line < lines; line++)
            {
                LayLine(s, below: 84f + 26f * line, rest: 2 + line, release: verse - pause * line);
                s.Wait(pause);
            }
            s.Wait(verse - pause * lines + By(170f, 150f, 120f, 100f, 80f));
        },

        /// Bar lines at both edges. They wait for the second beat, and then close in.
        [GmBlaType.kF09_03] = s =>
        {
            s.Look(kRectangle, kPurple);
            int notes = By(3, 4, 5, 6, 8);
            for (int i = 0; i < notes; i++)
            {
                float below = 60f + 240f * i / notes;
                LayNote(s, 146f, below, kBars, kDown + 90f, release: 370f);
                LayNote(s, -146f, below + 120f / notes, kBars, kDown - 90f, release: 370f);
            }
            s.Wait(By(560f, 520f, 470f, 440f, 410f));
        },

        /// Whips: curved lasers that snake down, as many as the ship has arms.
        [GmBlaType.kF10_00] = s => s
            .Look(kMini, kPurple)
            .Repeat(By(2, 2, 3, 3, 4), crack => crack
                .Point(Aim($"-14 * ({kWhips} + 1)"))
                .Repeat(kWhips, whip => whip
                    .CurvedLaser(Next(28f), speed: By(2f, 2.2f, 2.7f, 3.1f, 3.8f), width: 15f, nodes: By<ushort>(80, 80, 80, 70, 60), Flights.Snake(By(50f, 56f, 64f, 70f, 76f), By(46f, 42f, 36f, 32f, 26f)))
                    .Wait(By(8f, 7f, 6f, 5f, 4f)))
                .Wait(By(110f, 96f, 66f, 60f, 42f))),

        /// Handles: shots fall from its flanks and sweep outward.
        [GmBlaType.kF10_01_0] = s => Handle(s, side: 1f),
        [GmBlaType.kF10_01_1] = s => Handle(s, side: -1f),
    };

    private static int kNotes => By(7, 8, 10, 11, 12);

    private static BulletScript TwinSpiral(BulletScript script, float side) => script
        .Look(kCircle, kPurple)
        .Spiral(By(1, 2, 2, 3, 4), shots: 30, turn: By(23f, 19f, 17f, 14f, 11f) * side, speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f),
            wait: By(13f, 14f, 10f, 9f, 7f), At(kDown + 30f * side))
        .Wait(By(40f, 36f, 30f, 24f, 16f));

    /// <param name="below">Units from the ship's middle.</param>
    /// <param name="rest">The first of two notes that are missing.</param>
    /// <param name="release">Frames after which the line falls without a beat.</param>
    private static void LayLine(BulletScript script, float below, int rest, float release)
    {
        const float width = 290f;
        for (int i = 0; i < kNotes; i++)
        {
            if (i == rest || i == rest + 1) continue;
            LayNote(script, width * (i / (kNotes - 1f) - 0.5f), below, kLines, kDown, release);
        }
    }

    /// <summary>The shot brakes as it comes to its place.</summary>
    private static void LayNote(BulletScript script, float x, float below, uint beat, float fall, float release)
    {
        const float brakeFrames = 50f;
        float fallSpeed = By(0.9f, 1f, 1.2f, 1.5f, 1.9f);
        float angle = kDown - MathF.Atan2(x, below) * 180f / MathF.PI;
        float speed = 2f * MathF.Sqrt(x * x + below * below) / brakeFrames;
        Action<BulletScript> flyOn = note => note.TurnTo(fall).Speed(fallSpeed, 20f);
        script.Fire(At(angle), speed, note => note.Speed(0f, brakeFrames).Together(
            onBeat => flyOn(onBeat.WaitFor(beat)),
            inTime => flyOn(inTime.Wait(release - brakeFrames))));
    }

    private static BulletScript Handle(BulletScript script, float side) => script
        .Look(kEllipse, kMagenta)
        .Repeat(3f, sweep => sweep
            .Sweep(By(3, 3, 5, 7, 9), spread: 70f * side, speed: By(1.3f, 1.4f, 1.7f, 2f, 2.6f), wait: By(9f, 9f, 8f, 6f, 5f), At(kDown + 30f * side))
            .Wait(By(60f, 60f, 40f, 34f, 24f)));
}
