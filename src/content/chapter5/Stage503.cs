/*
 * Scripts stage 5-3 as four level scripts, one for each tower. FirstWatch shows the whole yard and
 * brings it to rest; the other three begin with Wake, which moves light and camera to their tower.
 * Each sends a relief and neighbours, then its watchman, and waits for the fight to end. The first
 * three close with Ring, which empties the field, strikes the hour and ends the script, while
 * LastWatch ends by itself. Only StageScore carries state, and Ring needs the same bar as the wait
 * before it.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Four hours of the night, and each has its tower. Only the lit one fires: its watchman stands over its roof. Between them
/// bells ring, and whoever comes to relieve him brings bombs.
/// </summary>
internal static class Stage503
{
    /// <summary>
    /// The middle of a field 320 wide, the same width that Relief mirrors its sentry in with 320 -
    /// x.
    /// </summary>
    private const float kMiddle = 160f;
    /// <summary>
    /// Id gives this number to a watchman and WaitUntilGone looks for it. One number is enough,
    /// because a script never tags more than one enemy. ThirdWatch tags nobody.
    /// </summary>
    private const int kWatchman = 1;
    private const float kArrival = 8f; // a speed. The yard comes to rest before its first watchman wakes

    [LevelScript(Chapter5Levels.kFolder + "stage503_1")]
    public static void FirstWatch(StageScore stage)
    {
        // Written without a duration, unlike in Wake, where the light takes a bar to move from one
        // tower to the next.
        Chapter5Moods.Dusk.OnTower(Tower.kFarLeft).Write(stage);
        TowerView.LookOver(stage);
        stage.ScrollSpeed(kArrival);
        stage.Bar(1).Banner();
        stage.Wave("the relief comes up the stair").Relief(x: 80f).Steps(from: 40f, to: 200f, after: 4f);
        // The yard stops here, and no later watch in this class sets the speed again.
        stage.Bar(2).ScrollSpeed(0f);
        // From bar 3 over two bars, so the camera rests at bar 5, before the watchman comes at 7.
        TowerView.LookAt(stage.Bar(3), Tower.kFarLeft, y: 150f, width: 190f, over: 2f * StageScore.kBar);
        stage.Bar(4).Wave("drones at the foot of the tower").Neighbours();
        stage.Bar(7).Wave("a white flower that stops, and opens again: wait outside, then slip between two petals")
            .Id(kWatchman).One(GmEnemyType.kH05, kMiddle, y: 150f);
        stage.Bar(10).Wave("scouts at both rails, and a second bomb")
            .Mirror(static side => side.One(kScout, x: 40f, y: 90f)).Bearer(x: 70f, after: 2f).Bursts(x: 100f, after: 4f);
        stage.Bar(13).Wave("drones around the white flower, and a third").Neighbours().Bearer(x: 250f);
        // Waits for the watchman alone, whoever else is still there, and sets no limit of its own.
        // Ring sends the others away.
        stage.Bar(17).WaitUntilGone(kWatchman);
        // Has to name the bar of the wait above, because Ring counts its strokes and its end from
        // it.
        Ring(stage, bar: 17, hour: 1);
    }

    [LevelScript(Chapter5Levels.kFolder + "stage503_2")]
    public static void SecondWatch(StageScore stage)
    {
        // No Bar comes before this, so light and camera start to move as the script begins.
        Wake(stage, Chapter5Moods.Backlight, Tower.kFarRight, y: 120f, width: 170f);
        stage.Wave("the relief, from the other side").Mirrored(static side => side.Relief(x: 80f));
        stage.Bar(3).Wave("rockets along the steps")
            .Row(GmEnemyType.kI06, (40f, 40f), (130f, 110f), count: By(3, 4, 5, 6, 7), everyBeats: 1f)
            .Bearer(x: 60f, after: 4f);
        stage.Bar(5).Wave("flowers at both rails").Mirror(static side => side.One(kFlower, x: 40f, orders: A03.Glide()));
        stage.Bar(8).Wave("triangles with an open corner, then a curtain whose door wanders")
            .Id(kWatchman).One(GmEnemyType.kJ04, kMiddle, y: -80f);
        stage.Bar(11).Wave("drones under the curtain, marksmen beside it, and a bomb").Neighbours().Bearer(x: 240f)
            .Marksmen(from: 40f, to: 120f, after: 4f);
        stage.Bar(15).WaitUntilGone(kWatchman);
        Ring(stage, bar: 15, hour: 2);
    }

    [LevelScript(Chapter5Levels.kFolder + "stage503_3")]
    public static void ThirdWatch(StageScore stage)
    {
        Wake(stage, Chapter5Moods.Night, Tower.kNearRight, y: 130f, width: 180f);
        stage.Wave("the relief, from both sides").Mirror(static side => side.Relief(x: 60f));
        stage.Bar(3).Wave("drones at its foot, and marksmen over them").Neighbours().Bearer(x: 90f, after: 3f)
            .Marksmen(from: 280f, to: 170f, after: 5f);
        stage.Bar(7).Wave("scouts at both rails again")
            .One(kScout, x: 50f, y: 70f)
            .One(kScout, x: 270f, y: 110f, after: 3f)
            .Bursts(x: 90f, after: 5f);
        stage.Bar(10).Wave("more drones, and a bomb").Neighbours().Bearer(x: 230f, after: 3f);
        // Without an Id, since the wait below asks for an empty field and not for one enemy.
        stage.Bar(12).Wave("swarms that hang until they start together: remember where the gap was")
            .One(GmEnemyType.kGC07, kMiddle, y: 130f, orders: GmEmySpec_GC.AtOnce())
            .Bearer(x: 70f, after: 2f);
        stage.Bar(15).WaitUntilClear(atMost: 5f * StageScore.kBar); // this watchman would never go by himself
        // If the five bars run out first, EnemiesLeave in Ring is what takes the swarms away.
        Ring(stage, bar: 15, hour: 3);
    }

    [LevelScript(Chapter5Levels.kFolder + "stage503_4")]
    public static void LastWatch(StageScore stage)
    {
        // The width is 310 here, against 170 to 190 for the other towers, so far more of the yard
        // is in view for the net and its wings.
        Wake(stage, Chapter5Moods.Embers, Tower.kNearLeft, y: 120f, width: 310f);
        stage.Wave("its relief comes before it").Mirror(static side => side.Relief(x: 70f)).Steps(from: 40f, to: 280f, after: 5f);
        stage.Bar(4).Wave("drones and a bomb under the dark tower").Neighbours().Bearer(x: 60f, after: 2f);
        // Starts far above the field at y -240, while the first two watchmen start at 150 and -80.
        stage.Bar(6).Wave("the last of the night: a net in the middle, lances from its wings")
            .Id(kWatchman).One(GmEnemyType.kF01, kMiddle, y: -240f);
        stage.Bar(8).Wave("flowers beside it, and the last bomb")
            .Mirror(static side => side.One(kFlower, x: 36f, orders: A03.Glide())).Bearer(x: 260f, after: 2f);
        stage.Bar(12).Wave("and the last neighbours").Neighbours().Marksmen(from: 280f, to: 200f, after: 4f);
        stage.Bar(15).WaitUntilGone(kWatchman);
        stage.CollectItems().EnemiesLeave(); // the night ends with him, whoever else is still awake
        // No Ring here: no bells, no look over the yard, and no tower left to go to.
        stage.Bar(17).End();
    }

    /// <summary>Two who are worth a watchman together.</summary>
    private static EnemyWave Relief(this EnemyWave wave, float x) => wave
        .One(GmEnemyType.kB07, x: x, orders: B07.Post(x, 90f))
        .One(kSentry, x: 320f - x, y: 70f, after: 1f)
        .From(ApDifficulty.kNormal, more => more.One(kSentry, x, y: 150f, after: 3f))
        .Bearer(x: x + 40f, after: 2f);

    /// <summary>Whoever lives at the foot of a tower wakes up with it.</summary>
    private static EnemyWave Neighbours(this EnemyWave wave) => wave
        .One(kWeaver, x: 60f)
        .From(ApDifficulty.kNormal, static more => more
            .One(GmEnemyType.kB05, x: 250f, after: 1f)
            .One(GmEnemyType.kB05, x: 160f, after: 4f))
        .Birds(x: 60f, after: 7f)
        .Mirror(static side => side.Steps(from: 30f, to: 140f, after: 2f));

    /// <summary>The hour strikes, and for a bar nobody fires. The ship rises until it sees all four towers.</summary>
    private static void Ring(StageScore stage, int bar, int hour)
    {
        // Items are collected first, and then the enemies go, so the garlands come to an empty
        // field.
        stage.CollectItems().EnemiesLeave();
        TowerView.LookOver(stage, over: StageScore.kBar);
        stage.Wave("garlands to the sound of bells: breathe").Mirror(static side => side.Garland(x: 110f, count: 6));
        // As many strokes as the hour, one beat apart from beat 2 on. Hour 3 at bar 15 sounds on
        // beats 2, 3 and 4.
        for (int i = 0; i < hour; i++) stage.Bar(bar, beat: 2f + i).Sound(CmnSeType.kTone);
        // Leaves room after the last stroke: with bar 15 the script ends at bar 16, beat 2.
        stage.Bar(bar + 1, beat: 2f).End();
    }

    /// <summary>The light goes to the next tower, and the ship with it.</summary>
    private static void Wake(StageScore stage, StageLook look, Tower tower, float y, float width)
    {
        // The light needs one bar and the camera two, so the tower is lit before the ship has
        // reached it.
        look.OnTower(tower).Write(stage, over: StageScore.kBar);
        TowerView.LookAt(stage, tower, y, width, over: 2f * StageScore.kBar);
    }
}
