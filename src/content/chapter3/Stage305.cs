/*
 * Scores a level in four scripts: Settings gives the first look and view, and SinglePlates, Press
 * and Open are the parts that are played. The looks tie them together: a part ends by writing the
 * look that the next one accents on its first bar, Deep for Press and Copper for Open. Close
 * drives plates in from both sides, and SlideIn times each slide so that it stops one bar after
 * its orders begin. The waves between the plates shoot past them or down the middle lane.
 */
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Plates slide in from both sides and stop with a blow. Only one lane is left to shoot through, and what stands behind
/// them shoots through it, too: step in, shoot, step out.
/// </summary>
internal static class Stage305
{
    /// <summary>
    /// SlideIn divides the way by this and also takes it off the wait. A change makes plates faster
    /// or slower, but they still stop at the same place and time. It has to stay below a bar, or
    /// the wait would be negative.
    /// </summary>
    private const float kSlideFrames = 40f;
    private const float kBlow = 8f; // frames for which the ground shakes

    [LevelScript(Chapter3Levels.kFolder + "stage305_0")]
    public static void Settings(StageScore stage)
    {
        // The look goes to what Settings returns, the view to the stage itself. SinglePlates
        // writes neither at its start and builds on both.
        Chapter3Moods.Forge.Write(stage.Settings());
        Chapter3Views.Through.Write(stage);
    }

    [LevelScript(Chapter3Levels.kFolder + "stage305_1")]
    public static void SinglePlates(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("guards of the press")
            .One(kSentry, x: 100f, y: 70f)
            .One(kSentry, x: 220f, y: 110f, after: 3f);
        // Plates come at 0, 3 and 6. From x = -32 the first stops at 96 and the last at 128; the
        // mirrored one goes 96 inward from the right edge and stops at 256.
        stage.Bar(3).Wave("plates slide in one by one: shoot past them")
            .One(GmEnemyType.kOF00, x: -32f, orders: SlideIn(128f))
            .Mirrored(side => side.One(GmEnemyType.kOG00, x: -32f, after: 3f, orders: SlideIn(96f)))
            .One(GmEnemyType.kOF01, x: -32f, after: 6f, orders: SlideIn(160f));
        Fans(stage, "and fan past them", x: 150f);
        Sparks(stage.Bar(5), "sparks where there is no plate", x: 110f);
        stage.Bar(7).Wave("somebody aims from behind one")
            .One(kWeaver, x: 90f)
            .Mirror(side => side.One(GmEnemyType.kOG00, x: -32f, after: 1f, orders: SlideIn(96f)))
            .One(kScout, x: 230f, y: 70f, after: 3f);
        stage.Bar(10).Wave("heavier plates, heavier guards")
            .One(kGunship, x: 160f)
            .Mirror(side => side.One(GmEnemyType.kOG04, x: -32f, after: 2f, orders: SlideIn(96f)));
        Fans(stage, "fans beside them", x: 60f);
        Sparks(stage.Bar(12), "sparks between them", x: 140f);
        stage.Bar(14).Wave("flowers bend round the plates and leave to the sides")
            .One(kFlower, x: 110f, orders: A03.Glide(heading: 205f))
            .Mirrored(side => side.One(kFlower, x: 110f, after: 5f, orders: A03.Glide(heading: 205f)))
            .One(kWeaver, x: 160f, after: 5f);
        Sparks(stage.Bar(16), "the last sparks", x: 60f);
        stage.Bar(18).Wave("garlands: breathe, the press wakes")
            .Mirror(side => side.Garland(x: 110f, count: 8, width: 30f));
        // Press opens with an accent on this same look, so the two have to be changed together.
        Chapter3Moods.Deep.Write(stage, over: StageScore.kBar);
        // Ends on bar 20 without waiting for a clear field, unlike the two parts that follow.
        stage.Bar(20).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage305_2")]
    public static void Press(StageScore stage)
    {
        // Relies on SinglePlates having brought this look in during its last bars.
        Chapter3Moods.Deep.Accent(stage.Bar(1));
        stage.ScrollSpeed(1.5f);
        stage.Wave("a wheel of fire stands behind the press").One(GmEnemyType.kA28, x: 160f, y: -90f);
        // On each side one plate goes from -32 to 96 and a second from -96 to 32. With their
        // mirror images they stand at 32, 96, 224 and 288, and the lane is left round 160.
        Close(stage, "the press closes: one lane is left", GmEnemyType.kOG04);
        Fans(stage, "fans over the left plate", x: 40f);
        // The plates wait and slide for one bar in all, so a pair placed on bar 4 strikes as bar 5
        // begins.
        Close(stage.Bar(4), "on the bar", GmEnemyType.kOG04);
        Fans(stage, "fans over the right one", x: 260f);
        Sparks(stage.Bar(6), "sparks fall down the lane", x: 150f);
        Close(stage.Bar(7), "heavier", GmEnemyType.kOG05);
        Fans(stage.Bar(9), "fans over the plates", x: 40f);
        stage.Wave("and a gunship").One(kGunship, x: 240f);
        Close(stage.Bar(10), "and once more", GmEnemyType.kOG04);
        stage.Bar(12).Wave("double rings from one side").One(kWeaver, x: 60f);
        Close(stage.Bar(13), "the heaviest", GmEnemyType.kOG05);
        stage.Bar(15).Wave("and from the other").One(kWeaver, x: 260f);
        Sparks(stage.Bar(16), "a swarm through the lane: worth a bomb", x: 130f);
        // The wait may last up to eight bars, yet the score goes on with bar 19: the numbers after
        // a wait don't allow for its length.
        stage.Bar(18).WaitUntilClear(atMost: 8f * StageScore.kBar);
        // Open accents this look on its first bar.
        Chapter3Moods.Copper.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(19).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage305_3")]
    public static void Open(StageScore stage)
    {
        Chapter3Moods.Copper.Accent(stage.Bar(1));
        Chapter3Views.Along.Write(stage, over: 2f * StageScore.kBar);
        stage.Wave("the press opens on a mothership: its great shots burst into rings").One(GmEnemyType.kF03, x: 160f, y: -230f);
        Sparks(stage, "its escort comes first", x: 50f);
        Fans(stage, "with fans on one side", x: 260f);
        stage.Bar(2).Wave("and double rings on the other").One(kWeaver, x: 50f);
        stage.Bar(4).Wave("then at its wing").One(kWeaver, x: 280f);
        Close(stage.Bar(5), "the last plates close before it", GmEnemyType.kOG05);
        Fans(stage.Bar(7), "fans beside it", x: 30f);
        Sparks(stage.Bar(8), "more of the escort", x: 30f);
        stage.Bar(9).Wave("and on the other side").One(kWeaver, x: 280f);
        Fans(stage.Bar(10), "fans", x: 270f);
        // No limit is given here, unlike at the other waits of this level. The closing plates are
        // written after it, so they follow the fight with the mothership.
        stage.Bar(12).WaitUntilClear();
        stage.CollectItems();
        Close(stage, "the press shuts for good: fly out by the lane that is left", GmEnemyType.kOG04);
        // Called for its effect alone: it moves the score to the second blow of the bar, and the
        // Close after it starts there.
        stage.Bar(12, beat: 2f);
        Close(stage, "blow after blow", GmEnemyType.kOG04);
        stage.Wave("somebody fires down the lane").One(kGunship, x: 160f);
        // Pairs are now placed twice in a bar but still need a full bar to strike, so the next
        // pair is already waiting when one hits.
        Close(stage.Bar(13), "blow after blow", GmEnemyType.kOG04);
        stage.Bar(13, beat: 2f);
        Close(stage, "blow after blow", GmEnemyType.kOG04);
        stage.Wave("and his brother").One(kGunship, x: 160f, y: -90f, after: 2f);
        Close(stage.Bar(14), "and the last", GmEnemyType.kOG05);
        stage.Bar(16).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(17).End();
    }

    /// <summary>Two plates meet over all but the middle, and the lines of the belt flash with the blow.</summary>
    private static void Close(StageScore stage, string idea, GmEnemyType plate) => stage.Wave(idea)
        .Mirror(side => side.One(plate, x: -32f, orders: SlideIn(128f)).One(GmEnemyType.kOG00, x: -96f, orders: SlideIn(128f)));

    /// <summary>From the edge, so far toward the middle.</summary>
    private static EnemyOrders SlideIn(float way) =>
        Blocks.Slide(90f, way / kSlideFrames, after: StageScore.kBar - kSlideFrames, kSlideFrames, kBlow);
}
