/*
 * Plays a level of narrow lanes, with heavy ships set one by one in Play and pairs of rows added
 * by Escort between them. Play lays the ground first, then goes through the bars in rising order
 * and changes the mood once, at the docks. Escort starts its own wave on the stage it is given, so
 * the bar passed to it sets its time. The last wait is limited, then the level ends.
 */
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// Patrols come down on rails of straight shots, like boats in a lane. Between the rails it is safe, until a slow ferry shakes
/// into the lane.
/// </summary>
internal static class Stage203
{
    [LevelScript(Chapter2Levels.kFolder + "stage203_1")]
    public static void Play(StageScore stage)
    {
        Chapter2Moods.Canal.Write(stage);
        Chapter2Ground.Lay(stage, Chapter2Ground.kDocks, chipsPerBar: 2f);
        stage.Bar(1).Banner();
        stage.Wave("one boat on its rails: follow it, and shoot from between").One(GmEnemyType.kD03, x: 110f, y: -80f);
        Escort(stage.Bar(2), "pairs that pass whoever stands still", from: 220f, to: 290f);
        stage.Bar(4).Wave("the next lane").One(GmEnemyType.kD03, x: 220f, y: -90f);
        Escort(stage.Bar(5), "over the other one", from: 40f, to: 130f);
        stage.Bar(7).Wave("a ferry in the lane, slow and heavy: make room, or stop it with fire")
            .One(GmEnemyType.kOM00, x: 160f)
            .Mirror(static side => side.One(GmEnemyType.kD03, x: 80f, y: -100f, after: 2f));
        Escort(stage.Bar(9), "escorts for the ferry", from: 60f, to: 260f);
        stage.Bar(11).Wave("a cruiser and its satellites: worth a bomb").Bearer(x: 90f)
            .One(GmEnemyType.kD00, x: 200f, y: -80f, after: 2f);
        Escort(stage.Bar(13), "latecomers", from: 270f, to: 80f);
        stage.Bar(15).Wave("garlands before the docks: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));

        // The change of mood takes one bar, from 16 to 17, so the accent falls just when it is
        // complete. Move both bars together.
        Chapter2Moods.Docks.Write(stage.Bar(16), over: StageScore.kBar);
        Chapter2Moods.Docks.Accent(stage.Bar(17));
        // Delays count in beats from the start of the wave, not from the boat before. Here they
        // are 0, 3 and 6, and the later boats also start higher up.
        stage.Wave("three boats, one after another, into ever narrower lanes")
            .One(GmEnemyType.kD03, x: 70f, y: -80f)
            .One(GmEnemyType.kD03, x: 250f, y: -100f, after: 3f)
            .One(GmEnemyType.kD03, x: 160f, y: -120f, after: 6f);
        Escort(stage.Bar(19), "pairs along the quay", from: 50f, to: 270f);
        stage.Bar(21).Wave("two ferries with a bomb between them")
            .Mirror(static side => side.One(GmEnemyType.kOM00, x: 90f))
            .Bearer(x: 160f, after: 2f);
        Escort(stage.Bar(22), "and their guard", from: 250f, to: 70f);

        stage.Bar(24).Wave("a cruiser lies across both lanes").One(GmEnemyType.kD00, x: 160f, y: -90f);
        stage.Bar(25).Wave("and boats beside it").Mirror(static side => side.One(GmEnemyType.kD03, x: 60f, y: -110f, after: 2f));
        Escort(stage.Bar(27), "the whole patrol", from: 40f, to: 280f);
        stage.Wave("its second cruiser").One(GmEnemyType.kD00, x: 110f, y: -80f, after: 4f);
        Escort(stage.Bar(29), "and the last of the guard", from: 280f, to: 60f);
        stage.Bar(32).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    /// <summary>
    /// The second row is the first one flipped in a field 320 wide: 220 to 290 becomes 30 to 100.
    /// If from and to add up to 320, as 50 and 270 do, it flies the same line again. It starts at
    /// beat 4: a first row of 4 is in after 1.5 beats, but one of 12 needs 5.5 and overlaps it.
    /// </summary>
    private static void Escort(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kA24, from: (from, -60f), to: (to, -90f), count: By(4, 5, 6, 9, 12), everyBeats: 0.5f)
        .Row(GmEnemyType.kA24, from: (320f - to, -80f), to: (320f - from, -60f), count: By(4, 4, 5, 8, 11), everyBeats: 0.5f, after: 4f)
        .Trickle(count: 2, after: 2f);
}
