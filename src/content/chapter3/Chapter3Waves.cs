using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>What returns in the stages of the third chapter.</summary>
internal static class Chapter3Waves
{
    /// <summary>Small ones that dive on both sides of the middle.</summary>
    public static void Sparks(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Stream(GmEnemyType.kA13, x, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f));

    /// <summary>They walk with their fans, one behind the other.</summary>
    public static void Fans(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(GmEnemyType.kA18, (x, 50f), (x + 20f, 120f), count: By(1, 1, 2, 3, 4), everyBeats: 2f);

    /// <summary>Drones in bows from both sides: harmless, and many.</summary>
    public static void Drones(StageScore stage, string idea, float x, int count = 20) => stage.Wave(idea)
        .Mirror(side => side.Stream(
            GmEnemyType.kG00, x, count, everyBeats: 0.5f, orders: KindsOfG.Fly(speed: 3f, amplitude: 40f, rate: 700f)));

    /// <summary>The light changes until this bar, and on its first beat the ship is somewhere else.</summary>
    public static void Turn(StageScore stage, int bar, StageLook light, BeltView? view = null)
    {
        light.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        light.Accent(stage.Bar(bar));
        view?.Write(stage, over: 2f * StageScore.kBar);
    }
}
