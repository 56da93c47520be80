/*
 * Records the frames at which enemies act and compares them with tables of expected times. Create
 * makes a kind with its orders, a loop updates it until its normal state begins, and Watch then
 * notes when a volley or script starts and when the enemy turns to leave. CarriersLetGoOnTime has
 * a loop of its own, which notes when the number of enemies rises. The tests update only the enemy
 * and never step the world, so changes in the counts come from that enemy's own actions.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

/// <summary>When each kind acts, in frames of its normal state: it fires, starts a script, or leaves.</summary>
[Collection(PlayRoom.kName)]
public class EnemyTimelineTests(PlayRoom room)
{
    /// <summary>
    /// Bounds the wait for the normal state, so that a kind which does not reach it cannot hang the
    /// test.
    /// </summary>
    private const int kLongestAppearance = 200;
    /// <summary>
    /// Lies past the last expected frame of the carriers, 236.
    /// </summary>
    private const int kSecondVolleyOver = 300;
    /// <summary>
    /// Lies past the latest leaving time in the table, 630, so -1 means that the enemy had not left
    /// within 700 frames.
    /// </summary>
    private const int kFramesSeen = 700;

    /// <summary>
    /// A row gives kind, difficulty, firing frames as text, leaving frame and up to three orders.
    /// kA02 on difficulty 2 fires at 60 and 180 and leaves at 180; an empty text means no fire.
    /// Leaving does not end the watch: kA08 leaves at 200 and still fires at 215.
    /// </summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kA00, 2, "", -1)]
    [InlineData(GmEnemyType.kA00, 3, "5 12", -1)]
    [InlineData(GmEnemyType.kA01, 1, "10", 70)]
    [InlineData(GmEnemyType.kA01, 2, "2 32", 62)]
    [InlineData(GmEnemyType.kA01, 4, "0 30", 60, 0f)]
    [InlineData(GmEnemyType.kA01, 4, "0", 60, 1f)]
    [InlineData(GmEnemyType.kA01, 4, "", 60, 2f)]
    [InlineData(GmEnemyType.kA02, 0, "70", 190)]
    [InlineData(GmEnemyType.kA02, 2, "60 180", 180)]
    [InlineData(GmEnemyType.kA02, 3, "5 245", 245)]
    [InlineData(GmEnemyType.kA03, 2, "60", -1, 180f)]
    [InlineData(GmEnemyType.kA03, 4, "1", -1, 180f)]
    [InlineData(GmEnemyType.kA04, 1, "20", 180)]
    [InlineData(GmEnemyType.kA04, 2, "0", 180)]
    [InlineData(GmEnemyType.kA05, 1, "40", 120)]
    [InlineData(GmEnemyType.kA05, 3, "0", 120)]
    [InlineData(GmEnemyType.kA07, 1, "15", 235)]
    [InlineData(GmEnemyType.kA08, 2, "0 80 215", 200, 60f, 0f, 894f)]
    [InlineData(GmEnemyType.kA09, 1, "", 270, 60f, 0f, 894f)]
    [InlineData(GmEnemyType.kA09, 2, "100", 260, 60f, 0f, 894f)]
    [InlineData(GmEnemyType.kA09, 3, "40 100 160 260", 260, 60f, 0f, 894f)]
    [InlineData(GmEnemyType.kTutorial00, 2, "", 600)]
    [InlineData(GmEnemyType.kTutorial00, 2, "5", 605, 1f)]
    [InlineData(GmEnemyType.kTutorial01, 2, "20 420", -1)]
    [InlineData(GmEnemyType.kTutorial02, 2, "30", 630)]
    [InlineData(GmEnemyType.kA10, 2, "0", 240)]
    [InlineData(GmEnemyType.kA12, 1, "30", 210)]
    [InlineData(GmEnemyType.kA12, 2, "0", 180)]
    [InlineData(GmEnemyType.kA13, 1, "", -1)]
    [InlineData(GmEnemyType.kA13, 2, "7", -1)]
    [InlineData(GmEnemyType.kA14, 2, "0", -1, 1f)]
    [InlineData(GmEnemyType.kA17, 2, "0 200", 200, 60f, 0f, 894f)]
    [InlineData(GmEnemyType.kA18, 2, "0", 182)]
    [InlineData(GmEnemyType.kA19, 2, "40 80", -1, 90f, 0.5f)]
    [InlineData(GmEnemyType.kA20, 2, "30", -1, 90f, 0.5f)]
    [InlineData(GmEnemyType.kA21, 1, "20", 300)]
    [InlineData(GmEnemyType.kA21, 2, "0", 300)]
    [InlineData(GmEnemyType.kA22, 1, "10", 30, 0.5f, 0.3f, 30f)]
    [InlineData(GmEnemyType.kA22, 2, "0", 16, 0.5f, 0.3f, 30f)]
    [InlineData(GmEnemyType.kA24, 1, "20", 30)]
    [InlineData(GmEnemyType.kA24, 2, "0", 30)]
    [InlineData(GmEnemyType.kA25, 1, "34 79", -1, 40f, 10f)]
    [InlineData(GmEnemyType.kA25, 2, "14 29 44 59 74", -1, 40f, 10f)]
    [InlineData(GmEnemyType.kA28, 1, "30 430", -1)]
    [InlineData(GmEnemyType.kA28, 2, "30 310 590", -1)]
    [InlineData(GmEnemyType.kB00, 2, "20 210", -1)]
    [InlineData(GmEnemyType.kB01, 1, "20", -1)]
    [InlineData(GmEnemyType.kB01, 2, "20 260", -1)]
    [InlineData(GmEnemyType.kB01, 4, "1 211", -1)]
    [InlineData(GmEnemyType.kB02, 1, "20 80", 140)]
    [InlineData(GmEnemyType.kB02, 2, "20 80 140", 200)]
    [InlineData(GmEnemyType.kB03, 1, "20", -1)]
    [InlineData(GmEnemyType.kB03, 2, "20 180", -1)]
    [InlineData(GmEnemyType.kB04, 1, "20 140", 200)]
    [InlineData(GmEnemyType.kB04, 2, "20 80 140", 200)]
    [InlineData(GmEnemyType.kB05, 2, "0 130", 180, 90f)]
    [InlineData(GmEnemyType.kB06, 2, "20 160", -1)]
    [InlineData(GmEnemyType.kC00, 2, "", 30, 0.5f, 0.3f)]
    [InlineData(GmEnemyType.kC00, 3, "0", 30, 0.5f, 0.3f)]
    [InlineData(GmEnemyType.kC02, 2, "7", -1)]
    [InlineData(GmEnemyType.kC02, 3, "7 24", -1)]
    [InlineData(GmEnemyType.kC04, 1, "50", -1)]
    [InlineData(GmEnemyType.kC04, 2, "0 50 90", -1)]
    [InlineData(GmEnemyType.kC09, 2, "10 130", 610)]
    [InlineData(GmEnemyType.kG03, 2, "0", -1)]
    [InlineData(GmEnemyType.kG03, 2, "40", -1, 40f)]
    [InlineData(GmEnemyType.kG04, 2, "30", -1, 30f)]
    public void KindsActOnTime(GmEnemyType kind, int difficulty, string fires, int leaves, params float[] orders) => room.Play(
        world =>
        {
            GmEnemy enemy = Create(world, kind, orders);
            int shots = 0;
            for (int i = 0; i < kLongestAppearance && !IsNormal(enemy); i++)
            {
                // Taken before the update, so that shots from the very update that begins the
                // normal state still count as new when Watch first looks. Taken after it, a volley
                // at frame 0 would be missed.
                shots = world.GetEnemyBulletNum();
                Update(enemy);
            }
            (List<int> fired, int left) = Watch(world, enemy, shots);
            Assert.Equal(fires, string.Join(' ', fired));
            Assert.Equal(leaves, left);
        },
        spec => spec.m_difficulty = (ApDifficulty)difficulty);

    /// <summary>
    /// The third value is how many enemies come out together: kB00 on difficulty 2 goes from 1 to
    /// 5, 9, 13 and 17 at its four times.
    /// </summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kB00, 2, 4, "20 25 210 215")]
    [InlineData(GmEnemyType.kB00, 4, 6, "20 25 210 215")]
    [InlineData(GmEnemyType.kB06, 1, 5, "80 84 88 92 96 220 224 228 232 236")]
    public void CarriersLetGoOnTime(GmEnemyType kind, int difficulty, int number, string expected) => room.Play(
        world =>
        {
            GmEnemy enemy = Create(world, kind, []);
            while (!IsNormal(enemy)) Update(enemy);
            var frames = new List<int>();
            // Starts at 1 for the carrier itself. The loop's own Update also runs after the
            // continue below, so time goes on in frames without a release.
            for (int carried = 1; enemy.Behavior!.StateTime < kSecondVolleyOver; Update(enemy))
            {
                if (world.GetEnemyNum() == carried) continue;
                // A group has to come out whole in a single frame; a part of it fails here.
                Assert.Equal(carried + number, world.GetEnemyNum());
                carried += number;
                frames.Add((int)enemy.Behavior.StateTime);
            }
            Assert.Equal(expected, string.Join(' ', frames));
        },
        spec => spec.m_difficulty = (ApDifficulty)difficulty);

    private static GmEnemy Create(GmWorld world, GmEnemyType kind, float[] orders)
    {
        // Orders that a row leaves out are 0, so short rows need no padding.
        float Order(int i) => i < orders.Length ? orders[i] : 0f;
        return world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
        {
            m_type = kind,
            m_pos = new Vector2(160f, 100f),
            m_work = new GmEnemyCreateSpecWork(Order(0), Order(1), Order(2), 0f, 0f, 0f, 0f, 0f),
        });
    }

    /// <summary>
    /// The shots passed in are the bullet count from before the latest update, the base for the
    /// first comparison. Gives back the firing frames in order and the first frame of leaving, or
    /// -1.
    /// </summary>
    private static (List<int> Fired, int Left) Watch(GmWorld world, GmEnemy enemy, int shots)
    {
        var fired = new List<int>();
        int left = -1;
        // The frame in which the normal state began may have acted already.
        int scripts = 0;
        while (IsNormal(enemy) && enemy.Behavior!.StateTime < kFramesSeen)
        {
            int frame = (int)enemy.Behavior.StateTime;
            // A script shows as a rise in the number of emitters since the last look; one that
            // ends only lowers it and is not noted.
            bool isScript = enemy.GetBltEmitterCount() > scripts;
            // Bullets make a volley only if no emitter runs now or ran at the last look, or else
            // each shot of a script would be noted. If a script starts at frame 20, isScript notes
            // 20, and the bullets it adds at 21 are passed over, as are those of the frame in
            // which it ends.
            bool isVolley = enemy.GetBltEmitterCount() == 0 && scripts == 0 && world.GetEnemyBulletNum() > shots;
            if (isScript || isVolley) fired.Add(frame);
            // Only the first sign is kept: the enemy turns harmless or accelerates up the screen,
            // where y gets smaller.
            if (left < 0 && (enemy.IsHarmless || enemy.Acc.Y < 0f)) left = frame;
            (scripts, shots) = (enemy.GetBltEmitterCount(), world.GetEnemyBulletNum());
            // Comes after the counts are stored, so the next pass compares exactly what this one
            // update changed.
            Update(enemy);
        }
        return (fired, left);
    }

    /// <summary>
    /// Also false when there is no Behavior at all, which ends the watch.
    /// </summary>
    private static bool IsNormal(GmEnemy enemy) => enemy.Behavior is { State: StgObjBehaviorStateType.kNormal };

    private static void Update(GmEnemy enemy) => enemy.Update(1f); // its shots stay where they are
}
