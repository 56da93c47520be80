/*
 * Lays out a stage of falling wrecks from bar 1 to bar 34, in which waves of kOA02 alternate with
 * loads of lighter scrap from Scrap. FallPastTower parts it in two at bars 20 and 21: it changes
 * the light, doubles the scroll speed and rolls the camera. Both helpers work at the place in the
 * score that the last Bar has set, so their order among the waves matters.
 */
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Wrecks turn as they fall, and the stars that they fire turn with them: move against the spin.</summary>
internal static class StageP202
{
    /// <summary>
    /// The settings script scrolls two chips a bar, so this makes four, and it follows any change
    /// made there.
    /// </summary>
    private const float kFallSpeed = 2f * PreChapter2Settings.kScrollSpeed;
    private const float kCurb = 40f;

    [LevelScript(PreChapter2Levels.kFolder + "stageP202_1")]
    public static void Play(StageScore stage)
    {
        PreChapter2Moods.Scrapyard.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("one wreck: see how its stars turn")
            .One(GmEnemyType.kOA02, x: 160f)
            .One(kScout, x: 70f, y: 80f);
        // There are eight such loads. With 5 pieces each, the lowest difficulty gets 40, and the
        // destruction mission for this stage asks for 35; fewer loads would make that goal harder
        // to reach.
        Scrap(stage.Bar(2, beat: 3f), "scrap that harms nobody, full of items", from: 50f, to: 130f);
        stage.Bar(4).Wave("another one, from the other side")
            .Stream(GmEnemyType.kOA02, x: 240f, count: By(1, 1, 2, 2, 3), everyBeats: 2f)
            .One(kScout, x: 80f, y: 90f, after: 3f);
        Scrap(stage.Bar(5, beat: 3f), "scrap behind it", from: 270f, to: 190f);

        // Each side gets the count of its own: 1 means a pair, and 3 means three pairs, at beats
        // 0, 3 and 6.
        stage.Bar(8).Wave("two that spin toward each other: the way is between them, but lower")
            .Mirror(side => side.Stream(GmEnemyType.kOA02, x: 80f, count: By(1, 1, 2, 2, 3), everyBeats: 3f));
        Scrap(stage.Bar(9), "scrap between the wrecks", from: 130f, to: 190f);
        stage.Bar(11).Wave("one high, one low, and somebody who looks for parts")
            .One(GmEnemyType.kOA02, x: 60f)
            .One(GmEnemyType.kOA02, x: 220f, after: 4f)
            .One(kSentry, x: 160f, y: 80f, after: 2f);
        // Holds no more pieces than the other loads, as the count is fixed in Scrap; they are only
        // spread over more of the width.
        Scrap(stage.Bar(13), "a whole load: worth a bomb", from: 40f, to: 280f);
        // Two beats lie between the steps, so 3 wrecks are out by beat 4, but 8 take until beat
        // 14.
        stage.Bar(15).Wave("three, one after another, like a staircase")
            .Row(GmEnemyType.kOA02, from: (60f, -40f), to: (260f, -40f), count: By(3, 3, 4, 6, 8), everyBeats: 2f);
        // Runs from right to left, against the direction of the stairs.
        Scrap(stage.Bar(17), "scrap on the stairs", from: 280f, to: 60f);

        stage.Bar(19).Wave("a star that turns: breathe, the ground is about to give way")
            .Picture(SkyPictures.Star, turn: 40f);
        // Leaves the score at bar 21, so the next wave starts together with the faster fall.
        FallPastTower(stage);
        stage.Wave("all falls faster, past a tower in the light")
            .One(GmEnemyType.kOH00, x: kCurb)
            .One(GmEnemyType.kOA02, x: 230f)
            .One(GmEnemyType.kOA02, x: 130f, after: 4f);
        Scrap(stage.Bar(22, beat: 3f), "quick scrap", from: 120f, to: 280f);
        stage.Bar(24).Wave("wrecks from both sides, and one that follows them")
            .Mirror(side => side.Stream(GmEnemyType.kOA02, x: 60f, count: By(2, 2, 2, 3, 4), everyBeats: 3f))
            .One(kSentry, x: 160f, y: 100f, after: 2f);
        Scrap(stage.Bar(26), "the last load", from: 60f, to: 260f);
        // With 5 wrecks the last one comes at beat 6, together with the red one; with 3 it comes
        // at beat 3.
        stage.Bar(28).Wave("a whole wheel of wrecks: find the side on which it opens")
            .Row(GmEnemyType.kOA02, from: (50f, -40f), to: (270f, -40f), count: By(3, 4, 4, 5, 5), everyBeats: 1.5f)
            .One(kRedOne, x: 160f, after: 6f);
        Scrap(stage.Bar(30), "and what was inside", from: 280f, to: 40f);
        // Goes on after three bars at the latest, so a wreck that is left alone cannot hold up the
        // end.
        stage.Bar(33).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(34).End();
    }

    /// <summary>Half of what there is to destroy here.</summary>
    private static void Scrap(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kOA00, (from, -40f), (to, -40f), count: By(5, 5, 6, 6, 7), everyBeats: 0.75f);

    private static void FallPastTower(StageScore stage)
    {
        // The light has changed by the end of bar 20, before anything moves faster.
        PreChapter2Moods.TowerLight.Write(stage.Bar(20), over: StageScore.kBar);
        PreChapter2Moods.TowerLight.Accent(stage.Bar(21));
        // Starts at bar 21, where the accent has left the score, and reaches full speed one bar
        // later. The roll of the camera starts with it but takes two bars.
        stage.ScrollSpeed(kFallSpeed, over: StageScore.kBar);
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: 8f, over: (ushort)(2f * StageScore.kBar));
    }
}
