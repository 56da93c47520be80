/*
 * Scores a level round pieces of a ring: Settings gives the first look and view, and Play sets the
 * waves bar by bar over three looks. Arc works out how many blocks a stretch of the circle holds
 * and places them above the field in one wave. Rockets sends the same row down on both sides.
 * Nests, plates and gunships are then set by hand to fit the arcs, so some of their coordinates
 * depend on an arc's centre and radius.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Pieces of a great ring drift past, and something lives in them: open them where you want the fight.</summary>
internal static class Stage306
{
    [LevelScript(Chapter3Levels.kFolder + "stage306_0")]
    public static void Settings(StageScore stage)
    {
        Chapter3Moods.Indigo.Write(stage.Settings());
        Chapter3Views.Beside.Write(stage);
    }

    [LevelScript(Chapter3Levels.kFolder + "stage306_1")]
    public static void Play(StageScore stage)
    {
        // Neither look nor view is written here; Play begins with what Settings has set.
        stage.ScrollSpeed(1.5f);
        stage.Bar(1).Banner();
        stage.Wave("sentries between the first pieces")
            .One(kSentry, x: 240f, y: 80f)
            .One(kSentry, x: 100f, y: 110f, after: 3f);
        // The x is the circle's centre, not the place of a piece. With radius 190 the centre lies
        // at y = -240, and the pieces run from about (247, -207) at 100 degrees to (93, -53) at
        // 170.
        Arc(stage, "a piece of the ring", x: 60f, radius: 190f, first: 100f, last: 170f);
        stage.Bar(4).Wave("one piece is a nest: open it where there is room").One(GmEnemyType.kOG01, x: 230f);
        Rockets(stage.Bar(5), "rockets dive and climb again behind it", GmEnemyType.kI02, x: 100f);
        stage.Bar(6).Wave("double rings beside the nest").One(kWeaver, x: 80f);
        Sparks(stage.Bar(7), "sparks round it", x: 60f);
        stage.Wave("and a heart").From(ApDifficulty.kNormal, more => more.One(kHeart, x: 160f, after: 2f));
        stage.Bar(8).Wave("two nests, and plates that carry items")
            .One(GmEnemyType.kOG01, x: 90f)
            .One(GmEnemyType.kOG04, x: 220f, after: 2f)
            .One(GmEnemyType.kOG01, x: 250f, after: 5f);
        stage.Bar(10).Wave("double rings round the pieces").Mirror(side => side.One(kWeaver, x: 60f));
        Feathers(stage.Bar(11), "feathers drift between the pieces", y: -140f);
        Rockets(stage.Bar(12), "rockets that hang and fall: don't be below them", GmEnemyType.kI03, x: 60f);
        Arc(stage.Bar(13), "a longer piece, and a gunship on its inner side", x: 160f, radius: 150f, first: 110f, last: 250f);
        // The idea promises a bomb with this gunship, and Bearer is used in place of One.
        stage.Wave("the gunship, with a bomb")
            .Bearer(kGunship, x: 160f, after: 3f);
        // Until is the counterpart of From: these rings come up to easy only, and above it the
        // wave is empty.
        stage.Bar(14).Wave("double rings at its open end")
            .Until(ApDifficulty.kEasy, more => more.One(kWeaver, x: 50f));
        Fans(stage.Bar(15), "fans over the gap in the ring", x: 50f);
        stage.Bar(16).Wave("plates behind it").Mirror(side => side.One(GmEnemyType.kOG04, x: 60f))
            .One(GmEnemyType.kOG05, x: 160f, after: 3f);
        Sparks(stage.Bar(17), "sparks between the plates", x: 130f);
        stage.Bar(18).Wave("a heart that the ring has lost").One(kHeart, x: 70f)
            .From(ApDifficulty.kNormal, more => more.One(kHeart, x: 230f, after: 3f));
        stage.Bar(19).Wave("garlands: breathe, something great comes near")
            .Mirror(side => side.Garland(x: 110f, count: 10, width: 30f));

        Turn(stage, bar: 21, Chapter3Moods.Deep, Chapter3Views.Over);
        // Stops at 330 because 360 would put the last piece on the first. That makes 12 pieces, 30
        // degrees apart, and the same 30 degrees are left between the last and the first.
        Arc(stage, "the other half of the ring, whole and dark", x: 160f, radius: 128f, first: 0f, last: 330f);
        // The hub is the arc's centre at y = -50 - 128 = -178, so this height has to follow when
        // the radius above changes. The mirrored pair stands at x = 128 and 192.
        stage.Wave("nests sit in its hub").Mirror(side => side.One(GmEnemyType.kOG01, x: 128f, y: -180f));
        stage.Wave("and a wheel of light behind it").One(kLightWheel, x: 100f, y: -60f);
        Rockets(stage.Bar(23), "rockets leave it on both sides", GmEnemyType.kI02, x: 40f);
        stage.Bar(25).Wave("fans over the rim").Mirror(side => side.One(kScout, x: 50f, y: 60f));
        Rockets(stage.Bar(27), "and fall from it", GmEnemyType.kI03, x: 90f);
        Sparks(stage, "with sparks", x: 40f);
        stage.Bar(28).Wave("its heavy plates")
            .Mirror(side => side.One(GmEnemyType.kOG05, x: 70f)).One(GmEnemyType.kOG04, x: 160f);
        stage.Bar(29).Wave("and rings behind them").One(kWeaver, x: 110f)
            .From(ApDifficulty.kNormal, more => more.One(kWeaver, x: 230f, after: 2f));

        Turn(stage, bar: 30, Chapter3Moods.Draught);
        stage.Wave("a flower where the ring has been").One(kFlower, x: 50f, orders: A03.Glide());
        Rockets(stage, "all rockets that are left: worth a bomb", GmEnemyType.kI02, x: 30f);
        stage.Bar(32).Wave("and a gunship after them").One(kGunship, x: 230f);
        // The upper half of the circle, so it arches over the way: its ends hang lowest, at x = 32
        // and 288, and the ship passes between them.
        Arc(stage.Bar(34), "the last piece is a gate", x: 160f, radius: 128f, first: -90f, last: 90f);
        // The row runs from 70 to 250 and so fits between the two ends of the gate.
        stage.Wave("and a whole brood lives in it: open one nest after the other")
            .Row(GmEnemyType.kOG01, (70f, -50f), (250f, -50f), count: 3);
        stage.Bar(36).Wave("their mothers come home").Mirror(side => side.One(GmEnemyType.kE02, x: -90f, y: -120f));
        // Five bars at most, then items and End follow whether or not the nests are open.
        stage.Bar(38).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>Pieces on a circle that drifts in from above. Degrees go clockwise from the top.</summary>
    private static void Arc(StageScore stage, string idea, float x, float radius, float first, float last)
    {
        // The circle's lowest point comes to this height, as its centre is put one radius above
        // it. So every piece starts above the field, whatever the radius.
        const float outside = -50f;
        const float width = 62f; // they touch
        // Arc length over width, cut to a whole number, plus one because both ends get a piece.
        // For 180 degrees at radius 128: 402 / 62 gives 6, so 7 pieces. The stretch has to be at
        // least one width long, as a single piece would make the divisor below zero.
        int pieces = 1 + (int)(float.DegreesToRadians(last - first) * radius / width);
        EnemyWave wave = stage.Wave(idea);
        for (int i = 0; i < pieces; i++)
        {
            // Spreads the pieces evenly with one on each end: 7 pieces over 180 degrees stand 30
            // degrees apart. The float comes first in the product, so no step is lost to
            // whole-number division.
            int angle = VclMath.Deg2Ang(first + (last - first) * i / (pieces - 1));
            Vector2 place = StgObject.RotationToVec(angle, radius);
            wave.One(GmEnemyType.kOK00, x + place.X, outside - radius + place.Y);
        }
    }

    /// <summary>
    /// The count holds for one side, and Mirror doubles it: the lowest, 2, sends 4 rockets and the
    /// highest, 5, sends 10.
    /// </summary>
    private static void Rockets(StageScore stage, string idea, GmEnemyType rocket, float x) => stage.Wave(idea)
        .Mirror(side => side.Row(rocket, (x, -40f), (x + 30f, -40f), count: By(2, 2, 3, 4, 5), everyBeats: 1.5f));
}
