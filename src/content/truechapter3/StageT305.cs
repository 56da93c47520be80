/*
 * Holds the settings and three consecutive parts of one stage, each a script of its own with bars
 * counted from 1. Shut lays rows of plates to be shot open, LetGo has them slide apart by
 * themselves, and Again closes them before a mothership and opens them a last time. The parts are
 * joined by their moods: Shut ends by fading to Frost, which LetGo accents on its first bar, and
 * LetGo ends in Halo, which Again accents. Change a mood at one end and the other must change too.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.EnemyNames;
using static Quorvane.Content.TrueChapter3Waves;

namespace Quorvane.Content;

/// <summary>
/// The press is shut, and what it holds back is out of reach. Each plate that is shot away opens a line of fire, for both
/// sides; then it lets go by itself, faster than the ship can use it.
/// </summary>
internal static class StageT305
{
    /// <summary>
    /// Width of a plate and also the step between neighbours. The helpers measure places and slides
    /// in it, so that plates meet without a gap and move by whole widths.
    /// </summary>
    private const float kPlate = 64f;

    [LevelScript(TrueChapter3Levels.kFolder + "stageT305_0")]
    public static void Settings(StageScore stage)
    {
        // The mood goes to stage.Settings(), the view to the stage itself. Shut writes neither at
        // its start, so it plays in what is set here.
        TrueChapter3Moods.Brass.Write(stage.Settings());
        Chapter3Views.Through.Write(stage);
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT305_1")]
    public static void Shut(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.ScrollSpeed(1f);
        stage.Wave("guards before the press").Walkers(x: 80f).One(kHeart, x: 250f, after: 1f);
        // Row puts the centres at 32, 96, 160, 224 and 288, one plate above the upper edge. Five
        // times 64 is 320, the full width of the field, so there is no way through until a plate
        // is shot.
        Row(stage.Bar(2), "plates from wall to wall: make a hole, and be beside it", GmEnemyType.kOG04);
        // The wheel belongs to the same bar as the plates but comes three beats later, so it is
        // behind them when they enter.
        stage.Wave("a wheel of fire behind them").One(GmEnemyType.kA28, x: 160f, y: -90f, after: 3f);
        stage.Bar(5).Wave("hearts look through the hole").One(kHeart, x: 60f).LightHearts(x: 90f, after: 3f);
        Row(stage.Bar(7), "the next row: another hole", GmEnemyType.kOG00);
        stage.Bar(8).Wave("walkers over the plates").Until(ApDifficulty.kNormal, static more => more.Walkers(x: 230f)).LightHearts(x: 110f);
        Sparks(stage.Bar(10), "sparks fall through every hole", x: 100f);
        Row(stage.Bar(12), "and a heavy one", GmEnemyType.kOG04);
        stage.Bar(13).Wave("a gunship behind it").One(kGunship, x: 100f).LightHearts(x: 60f, after: 2f);
        stage.Bar(15).Wave("a patrol lays rails through the last holes: stand between them").Patrol(x: 240f)
            .Until(ApDifficulty.kNormal, static more => more.Walkers(x: 60f, after: 2f));
        // The breather waits for the last guards, though not longer than eight bars. The garlands
        // after it have no Bar, so they start when the wait is over.
        stage.Bar(18).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.Wave("garlands: breathe, the press sighs")
            .Mirror(static side => side.Garland(x: 110f, count: 8, width: 30f));
        // The fade takes a bar and hands the mood over to LetGo, which begins with an accent of
        // the same one.
        TrueChapter3Moods.Frost.Write(stage, over: StageScore.kBar);
        stage.Bar(20).End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT305_2")]
    public static void LetGo(StageScore stage)
    {
        TrueChapter3Moods.Frost.Accent(stage.Bar(1));
        // The camera takes two bars to come over from the view of the settings, while the first
        // plates already part.
        Chapter3Views.Over.Write(stage, over: 2f * StageScore.kBar);
        stage.ScrollSpeed(1.5f);
        // The plate named here is the inner one of each side; the outer one is a kOG00 in each
        // call. Inner plates go from 128 to 64 and from 192 to 256, outer ones from 64 to 0 and
        // from 256 to 320. The inner edges meet at 160 before the bar, and after it the middle is
        // open from 96 to 224, two plates wide.
        Part(stage, "the plates slide outward: what stood behind them sees you", GmEnemyType.kOG04);
        stage.Wave("a heart beats in the open door").One(kHeart, x: 160f).LightHearts(x: 60f, after: 2f);
        stage.Bar(2).Wave("a gunship in the open door").One(kGunship, x: 160f);
        stage.Bar(3).Wave("fans from both jambs").Walkers(x: 40f).Until(ApDifficulty.kNormal, static more => more.Walkers(x: 260f));
        Part(stage.Bar(5), "quicker", GmEnemyType.kOG04);
        // These stand at 90 and 230, near the edges of the opened door. The second is left out
        // above easy.
        stage.Bar(6).Wave("gunships where the plates were").One(kGunship, x: 90f)
            .Until(ApDifficulty.kEasy, static more => more.One(kGunship, x: 230f));
        Sparks(stage.Bar(8), "sparks out of the door", x: 130f);
        Part(stage.Bar(9), "the heavy ones let go", GmEnemyType.kOG05);
        stage.Bar(10).Wave("a wheel of light rolls out").One(kLightWheel, x: -10f, y: -50f).One(kHeart, x: 250f, after: 2f);
        stage.Bar(12).Wave("rails along the jambs").Patrol(x: 50f)
            .Until(ApDifficulty.kNormal, static more => more.Patrol(x: 270f, after: 2f));
        Part(stage.Bar(13), "the last", GmEnemyType.kOG04);
        stage.Bar(14).Wave("and those who held them").Walkers(x: 150f).LightHearts(x: 60f, after: 2f);
        Sparks(stage.Bar(16), "a swarm: worth a bomb", x: 60f);
        stage.Bar(18).WaitUntilClear(atMost: 6f * StageScore.kBar);
        // Halo is written after the wait, so the colour changes when the fight is over or its six
        // bars are used up. Again relies on it.
        TrueChapter3Moods.Halo.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(19).End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT305_3")]
    public static void Again(StageScore stage)
    {
        TrueChapter3Moods.Halo.Accent(stage.Bar(1));
        Chapter3Views.Along.Write(stage, over: 2f * StageScore.kBar);
        // The mothership starts far above the field, at -230, and is given no orders here. Both
        // closings and the rails come while it is about, since the next wait is not until bar 12.
        stage.Wave("the mothership is already there").One(GmEnemyType.kF03, x: 160f, y: -230f)
            .Mirror(static side => side.One(kHeart, x: 50f)).LightHearts(x: 100f, after: 4f);
        Close(stage.Bar(4), "plates close again before it: keep a line open");
        stage.Bar(6).Wave("walkers beside the plates").Walkers(x: 30f).Until(ApDifficulty.kNormal, static more => more.Walkers(x: 270f, after: 4f));
        Close(stage.Bar(9), "and again");
        stage.Bar(10).Wave("and rails at its wings")
            .Until(ApDifficulty.kNormal, static more => more.Mirror(static side => side.Patrol(x: 40f)));
        // No limit is named, unlike at the other waits of this stage: the press is to open only
        // when the mothership and its company are gone.
        stage.Bar(12).WaitUntilClear();
        stage.CollectItems();
        // Neither this nor the wheel has a Bar, so both follow the wait directly, however long it
        // was. The wheel starts where the one in Shut did, but without the three beats of delay.
        Part(stage, "and the press opens for good", GmEnemyType.kOG04);
        stage.Wave("what it has held back all the time comes out: the wheel of fire")
            .One(GmEnemyType.kA28, x: 160f, y: -90f);
        stage.Bar(15).WaitUntilClear(atMost: 7f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(16).End();
    }

    private static EnemyWave Patrol(this EnemyWave wave, float x, float after = 0f) => wave.One(GmEnemyType.kD03, x, y: -110f, after);

    /// <summary>Five plates that leave no gap.</summary>
    private static void Row(StageScore stage, string idea, GmEnemyType plate) => stage.Wave(idea)
        .Row(plate, (0.5f * kPlate, -kPlate), (4.5f * kPlate, -kPlate), count: 5);

    /// <summary>A shut row, which on the bar goes off to both sides.</summary>
    private static void Part(StageScore stage, string idea, GmEnemyType plate) => stage.Wave(idea)
        .Mirror(side => side
            .One(plate, x: 128f, y: -kPlate / 2f, orders: SlideOnBar(270f, kPlate))
            .One(GmEnemyType.kOG00, x: 64f, y: -kPlate / 2f, orders: SlideOnBar(270f, kPlate)));

    /// <summary>
    /// The reverse of Part: a plate starts outside the wall at -32 and slides right by two widths
    /// to 96, while its reflection goes from 352 to 224. Their centres are then 128 apart, so with
    /// plates of one width a line of 64 stays open in the middle. Slide further and that line is
    /// lost.
    /// </summary>
    private static void Close(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.One(GmEnemyType.kOG05, x: -kPlate / 2f, orders: SlideOnBar(90f, 2f * kPlate)));
}
