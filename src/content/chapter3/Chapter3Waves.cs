using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What returns in the stages of the third chapter.</summary>
internal static class Chapter3Waves
{
    /// <summary>Two that lead a ship in, and fire first.</summary>
    public static void Pilots(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(kSentry, x - 60f, y: 70f)
        .One(kSentry, x, y: 110f, after: 2f);

    /// <summary>Small ones that dive on both sides of the middle.</summary>
    public static void Sparks(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Stream(GmEnemyType.kA13, x, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f));

    /// <summary>They walk with their fans, one behind the other.</summary>
    public static void Fans(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(kScout, (x, 50f), (x + 20f, 120f), count: By(1, 1, 2, 3, 4), everyBeats: 2f);

    /// <summary>Slow hearts that beat rings with a door, one beside the other.</summary>
    public static void Hearts(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(kHeart, (x, -40f), (320f - x, -40f), count: By(2, 2, 2, 3, 3), everyBeats: 1f);

    /// <summary>Patrols that lay straight rails: shoot from between them.</summary>
    public static void Rails(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(GmEnemyType.kD03, (x, -60f), (320f - x, -110f), count: By(1, 1, 1, 2, 3), everyBeats: 2f);

    /// <summary>One from each side, half a bar apart. Each quick quill drops slow barbs: follow it, never cross behind it.
    /// They come down by 200 and are long, so they begin above the field.</summary>
    public static void Feathers(StageScore stage, string idea, float y) => stage.Wave(idea)
        .One(GmEnemyType.kE02, x: -90f, y)
        .Mirrored(side => side.One(GmEnemyType.kE02, x: -90f, y + 40f, after: 2f));

    /// <summary>Drones in bows from both sides: harmless, and many.</summary>
    public static void Drones(StageScore stage, string idea, float x, int count = 20) => stage.Wave(idea)
        .Mirror(side => side.Stream(
            GmEnemyType.kG00, x, count, everyBeats: 0.5f, orders: G00.Fly(speed: 3f, amplitude: 40f, rate: 700f)));

    /// <summary>The light changes until this bar, and on its first beat the ship is somewhere else.</summary>
    public static void Turn(StageScore stage, int bar, StageLook light, BeltView? view = null)
    {
        light.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        light.Accent(stage.Bar(bar));
        view?.Write(stage, over: 2f * StageScore.kBar);
    }
}
