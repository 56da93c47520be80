/*
 * Scripts stage 5-2 in three parts on one StageScore: a lively opening, a long calm, and a boiling
 * end. Play calls Rest, which fills bars 13 to 36, and then Boil, which takes over at 37, so the
 * two must keep this order and their bar numbers must agree. Part, Skim and Hunters are phrases
 * that return throughout; they write at the bar where the score stands and do not move it. Rest
 * brings its own company by way of Rails, Blind and Post, all three with the same Drones along the
 * shores.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Shots part around a ship that does not move. For half a minute nothing touches whoever rests low in the middle of the
/// lake; then it boils.
/// </summary>
internal static class Stage502
{
    [LevelScript(Chapter5Levels.kFolder + "stage502_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(1f);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 66f, -22f), lookAt: new Point3f(0f, 0f, 28f));
        stage.Bar(1).Banner();
        // No Bar in between, so the pairs start at bar 1 with the banner. They line up from (80,
        // -40) to (240, -110).
        Part(stage, "pairs that close behind the ship: let them pass", from: 80f, to: 240f);
        stage.Bar(3).Wave("somebody on a post does it again and again, but below it rain falls")
            .One(GmEnemyType.kB07, x: 70f, orders: B07.Post(80f, 110f))
            .One(kScout, x: 250f, y: 80f, after: 4f)
            .Rings(x: 170f, after: 2f)
            .Bursts(x: 110f, after: 4f)
            .Swoop(y: 40f, after: 6f);
        // Hunters runs its row from x to 320 - x. With 160 both ends are the same, so all of them
        // come down the middle.
        Hunters(stage.Bar(5), "hunters come straight at you, and falter under fire: stay and shoot", x: 160f);
        Skim(stage.Bar(6), "drones low over the water");
        Part(stage.Bar(7), "pairs from the right", from: 290f, to: 170f);
        stage.Wave("bursts between them").Bursts(x: 90f, after: 5f);
        // The whole wave hangs on From, so below normal it brings nobody.
        stage.Wave("a gunship behind them").From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 80f, y: -60f, after: 1f));
        // The same phrase with x 60 spreads the row from 60 to 260.
        Hunters(stage.Bar(9), "hunters from both shores", x: 60f);
        stage.Wave("a weaver between them: its rings leave little room to stay").One(kWeaver, x: 220f, after: 2f).Plungers(x: 40f, after: 4f);
        stage.Wave("and drones in a row: a feast for a blade").Steps(from: 40f, to: 280f).Bearer(x: 230f, after: 4f);
        Skim(stage.Bar(10), "drones skim the water: step back, and cut them down");
        stage.Bar(12).EnemiesLeave(); // and take their shots along, or whoever rests early would still be hit
        stage.Wave("garlands, and the water becomes smooth")
            .Mirror(static side => side.Garland(x: 70f, count: 12, width: 30f));

        Rest(stage);

        Boil(stage);
        stage.Bar(42).Wave("one blow, and all that is in the air is yours").One(GmEnemyType.kOL00, x: 90f);
        // The row runs from 110 to 210 here, closer to the middle than the one from both shores.
        Hunters(stage.Bar(43), "hunters out of the steam", x: 110f);
        stage.Wave("and fans that walk behind them")
            .One(kScout, x: 60f, y: 70f)
            .One(kScout, x: 250f, y: 110f, after: 4f)
            .Rings(x: 160f, after: 1f)
            .Rings(x: 60f, after: 4f)
            .Bearer(x: 200f, after: 6f);
        Skim(stage.Bar(44), "and more drones");
        stage.Bar(45).Wave("a frigate pulses from the left, and a red one hangs before it: wait until the lake is full")
            .One(GmEnemyType.kJ01, x: -60f, y: 20f)
            .One(kRedOne, x: 110f, after: 3f)
            .From(ApDifficulty.kHard, static more => more.One(kGunship, x: 250f, y: -60f, after: 4f));
        stage.Bar(47, beat: 3f).Wave("rings under a flower, while it drifts away")
            .One(kFlower, x: 50f, orders: A03.Glide())
            .Rings(x: 200f)
            .Plungers(x: 220f, after: 5f)
            .Bearer(x: 100f, after: 1f);
        // Bar 48 lies between the frigate from the left at 45 and its mirrored answer at 49.
        Skim(stage.Bar(48), "drones between the two frigates");
        stage.Bar(49, beat: 3f).Wave("one answers from the right")
            .Mirrored(static side => side.One(GmEnemyType.kJ01, x: -60f, y: 20f))
            .One(kRedOne, x: 210f, after: 3f);
        stage.Bar(50, beat: 3f).Wave("or strike this").One(GmEnemyType.kOL00, x: 230f);
        // The pairs, rings and hunters below set no bar, so they all begin at bar 51 together with
        // these drones.
        Skim(stage.Bar(51), "the last drones");
        Part(stage, "the last pairs", from: 40f, to: 200f);
        stage.Wave("and rings around them").Rings(x: 110f);
        Hunters(stage, "the last hunters", x: 60f);
        // Five bars at most, so that a survivor cannot keep the stage from its end.
        stage.Bar(52).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(53).End();
    }

    /// <summary>
    /// Nobody here fires at the place itself, and nobody flies through it: whoever comes keeps to the shores. Posts alone
    /// would send the same shots for half a minute, so boats and a blind come between them.
    /// </summary>
    private static void Rest(StageScore stage)
    {
        const int firstBar = 13;
        // Bound by hand to Boil: 13 + 6 * 4 = 37, the bar it starts at. Whoever changes one of
        // these three numbers has to move Boil and what follows it.
        const int phrases = 6;
        const int phraseBars = 4; // together a little more than half a minute
        stage.Bar(firstBar).ScrollSpeed(0.4f, over: 2f * StageScore.kBar);
        for (int phrase = 0; phrase < phrases; phrase++)
        {
            // The phrases start at bars 13, 17, 21, 25, 29 and 33.
            int bar = firstBar + phrase * phraseBars;
            bool isEven = phrase % 2 == 0;
            // The sides take turns. 290 to 120 is the mirror image of 30 to 200, since 320 - 30 =
            // 290 and 320 - 200 = 120.
            Part(stage.Bar(bar), "rest low in the middle, and everything parts", from: isEven ? 30f : 290f, to: isEven ? 200f : 120f);
            // Moves the score on for whichever branch follows, so its wave comes one bar after the
            // pairs. Rails and Blind get no bar of their own and rely on this.
            stage.Bar(bar + 1);
            // Phrase 2 brings the boats at bar 22 and phrase 4 the blind at bar 30. The other four
            // bring a post, a little lower each time: y is 90, 102, 126 and 150. Of these only
            // phrase 0 is even, so the first post stands on the left and the others on the right.
            if (phrase == 2) Rails(stage);
            else if (phrase == 4) Blind(stage);
            else Post(stage, bar + 2, isLeft: isEven, y: 90f + 12f * phrase);
        }
    }

    private static void Rails(StageScore shore) => shore.Wave("boats lay rails along both shores: between them it is calm")
        .Mirror(static side => side.One(GmEnemyType.kD03, x: 60f, y: -110f))
        .Drones();

    /// <summary>
    /// The blind waits until after 4, while the drones start with the wave.
    /// </summary>
    private static void Blind(StageScore shore) => shore.Wave("a blind across the whole lake, and its door comes to you")
        .One(GmEnemyType.kL03, x: 40f, after: 4f)
        .Drones();

    private static void Post(StageScore stage, int nextBar, bool isLeft, float y)
    {
        // Enters at x 20 and goes to 50, or mirrored from 300 to 270, so it stays near its shore.
        stage.Wave("a post at the shore, and drones along it")
            .One(GmEnemyType.kB07, x: isLeft ? 20f : 300f, orders: B07.Post(isLeft ? 50f : 270f, y))
            .Drones();
        // One bar after the post, from 50 to 270. Phrases with boats or a blind have no second row
        // like this.
        Part(stage.Bar(nextBar), "from both shores at once", from: 50f, to: 270f);
    }

    /// <summary>They keep to both shores, out of the way of whoever rests.</summary>
    private static EnemyWave Drones(this EnemyWave wave) => wave.Mirror(static side => side.Stream(
        GmEnemyType.kG00, x: 36f, count: By(5, 6, 7, 8, 9), everyBeats: 0.5f, orders: G00.Fly(speed: 2f)));

    private static void Boil(StageScore stage)
    {
        // Look and scrolling both change over bar 37. The speed goes from the 0.4 of Rest to 4,
        // ten times as fast.
        Chapter5Moods.Boiling.Write(stage.Bar(37), over: StageScore.kBar);
        stage.ScrollSpeed(4f, over: StageScore.kBar);
        // Bar 38 is where that change is complete, and the frigate's wave starts on the accent.
        Chapter5Moods.Boiling.Accent(stage.Bar(38));
        stage.Wave("the lake boils under a frigate: now move")
            .One(GmEnemyType.kJ01, x: -60f, y: 40f)
            .One(kScout, x: 250f, y: 90f, after: 1f);
        Skim(stage.Bar(39), "drones flee over the water");
        Part(stage, "pairs close what the rings leave open", from: 280f, to: 120f);
        Hunters(stage.Bar(40), "hunters through its rings", x: 200f);
    }

    /// <summary>Gunners line up one by one. Their shots pass the ship on both sides.</summary>
    private static void Part(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kA24, (from, -40f), (to, -110f), count: By(4, 6, 11, 13, 18), everyBeats: 0.5f);

    /// <summary>Two long lines cross the lake from shore to shore, low enough for a blade and close enough together for a laser.</summary>
    private static void Skim(StageScore stage, string idea)
    {
        // One set of orders serves both lines. The first two values of By are slower, and from the
        // third on the speed stays at 4.
        EnemyOrders across = G00.Fly(heading: 90f, speed: By(2.5f, 3f, 4f, 4f, 4f), amplitude: 14f);
        int count = By(14, 16, 18, 20, 24);
        // Both lines start outside the field, one at x -30 and the other mirrored at 350, 40 apart
        // in height. With 24 drones at half a beat the last starts 11.5 beats after the first. The
        // second lambda uses across and count, so it cannot be static.
        stage.Wave(idea)
            .Stream(GmEnemyType.kG00, x: -30f, y: 350f, count: count, everyBeats: 0.5f, orders: across)
            .Mirrored(side => side.Stream(GmEnemyType.kG00, x: -30f, y: 310f, count: count, everyBeats: 0.5f, orders: across));
    }

    /// <summary>
    /// Fewer hunters also come more slowly: two are 2 beats apart, while six at 1.5 beats take 7.5
    /// from first to last.
    /// </summary>
    private static void Hunters(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(GmEnemyType.kN00, (x, -40f), (320f - x, -40f), count: By(2, 3, 5, 5, 6), everyBeats: By(2f, 2f, 1.5f, 1.5f, 1.5f));
}
