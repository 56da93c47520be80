/*
 * Checks the long timelines of motherships and frigates, from coming in to leaving or burning out.
 * BringIn creates an enemy above the screen and updates it until its normal state begins, which is
 * frame 0 for the tests that follow its timeline. Many then update that enemy alone, so the rest
 * of the world stands still; the test of written lines steps the whole world, since it counts
 * bullets.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

/// <summary>The motherships and the frigates, whose long timelines end in leaving.</summary>
[Collection(PlayRoom.kName)]
public class MothershipTests(PlayRoom room)
{
    /// <summary>
    /// Lies above the longest time expected, 2120, so that an enemy that never leaves gives a wrong
    /// number and not an endless loop.
    /// </summary>
    private const int kLongestStay = 2300;

    /// <summary>Counted from the normal state, in which most of them still have to come in.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kF00, 0, 1260)]
    [InlineData(GmEnemyType.kF00, 4, 1260)]
    [InlineData(GmEnemyType.kF01, 1, 2120)]
    [InlineData(GmEnemyType.kF01, 2, 2120)]
    [InlineData(GmEnemyType.kF02, 2, 1410)]
    [InlineData(GmEnemyType.kF02, 3, 1910)]
    [InlineData(GmEnemyType.kF03, 2, 1500)]
    [InlineData(GmEnemyType.kF04, 3, 1605)]
    [InlineData(GmEnemyType.kF05, 2, 1640)]
    [InlineData(GmEnemyType.kF05, 3, 1640)]
    [InlineData(GmEnemyType.kF06, 2, 1320)]
    [InlineData(GmEnemyType.kF06, 3, 1320)]
    [InlineData(GmEnemyType.kF07, 2, 1280)]
    [InlineData(GmEnemyType.kF09, 2, 1540)]
    [InlineData(GmEnemyType.kF10, 1, 300)]
    [InlineData(GmEnemyType.kF10, 3, 300)]
    [InlineData(GmEnemyType.kJ00, 2, 300)]
    [InlineData(GmEnemyType.kJ01, 2, 359)]
    [InlineData(GmEnemyType.kJ02, 3, 690)]
    [InlineData(GmEnemyType.kJ03, 2, 510)]
    [InlineData(GmEnemyType.kJ04, 1, 1310)]
    public void TheyLeaveOnTime(GmEnemyType kind, int difficulty, int expected) => Play(difficulty, world =>
    {
        GmEnemy enemy = BringIn(world, kind);
        int frame = 0;
        // Negative acceleration in y points up and off the screen, and its first frame counts as
        // leaving.
        while (enemy.Acc.Y >= 0f && frame < kLongestStay)
        {
            enemy.Update(1f);
            frame++;
        }
        Assert.Equal(expected, frame);
    });

    [DisplayTheory]
    [InlineData(GmEnemyType.kF00, 1, 0.75f)]
    [InlineData(GmEnemyType.kF07, 2, 1f)]
    public void NothingHarmsThemWhileTheyComeIn(GmEnemyType kind, int difficulty, float partOfLife) => Play(difficulty, world =>
    {
        // Each of these 239 frames brings a hit of 10 that must not count. The next hit must, so
        // the protection ends here and not a frame or more later.
        const int arrival = 239;
        GmEnemy enemy = BringIn(world, kind);
        // The full life for this difficulty, worked out from the table rather than read from the
        // enemy, so that a loss during BringIn would show as well.
        float life = enemy.GetEnemySpec().m_life[0] * partOfLife;
        for (int frame = 0; frame < arrival; frame++)
        {
            enemy.Damage(10f);
            enemy.Update(1f);
        }
        Assert.Equal(life, enemy.Life);
        enemy.Damage(10f);
        Assert.Equal(life - 10f, enemy.Life);
    });

    /// <summary>It clears the field around itself, then burns out.</summary>
    [DisplayFact]
    public void TheRamSurvivesItsOwnBlast() => Play(2, world =>
    {
        const int burntOut = 551;
        GmEnemy bystander = world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = GmEnemyType.kA02, m_pos = new Vector2(160f, 500f) });
        GmEnemy enemy = BringIn(world, GmEnemyType.kF08);
        // The blast goes off on the way into the normal state, so the bystander has lost its life
        // before BringIn returns.
        Assert.Equal(0f, bystander.Life);
        Assert.False(enemy.IsDead);
        // Makes 552 updates, with frame 551 included. The state is checked before each of them, so
        // it is the last one that must bring the end.
        for (int frame = 0; frame <= burntOut; frame++)
        {
            Assert.Equal(StgObjBehaviorStateType.kNormal, enemy.Behavior!.State);
            enemy.Update(1f);
        }
        Assert.Equal(StgObjBehaviorStateType.kDead, enemy.Behavior!.State);
    });

    /// <summary>Also when it has written them again and nobody gives the beat any more.</summary>
    [DisplayTheory]
    [InlineData(570)]
    [InlineData(1000)]
    public void WrittenLinesFallTogether(int beat) => Play(2, world =>
    {
        // The world runs for up to 1025 frames, and the ship must not be lost on the way.
        world.Player.IsInvincible = true;
        BringIn(world, GmEnemyType.kF09);
        // Stops 5 frames before the beat, when the lines are written and still stand. The next 30
        // steps end 25 frames after it.
        world.Step(beat - 5);
        int standing = CountShots(world, isStanding: true);
        // At least 21 must stand, so that the loss of 20 asked for below is possible and its upper
        // bound stays above 0.
        Assert.InRange(standing, 21, 60);
        world.Step(30);
        Assert.InRange(CountShots(world, isStanding: true), 0, standing - 20);
    });

    [DisplayTheory]
    [InlineData(ApGameMode.kChapter, 2, 0)]
    [InlineData(ApGameMode.kTrueChapter, 1, 0)]
    [InlineData(ApGameMode.kTrueChapter, 2, 2)]
    public void TheWriterBringsEscortsToTrueChapters(ApGameMode mode, int difficulty, int escorts) => room.Play(
        world =>
        {
            GmEnemy enemy = BringIn(world, GmEnemyType.kF09);
            // Updates the writer alone, so that all further enemies in the count come from it.
            for (int frame = 0; frame < 200; frame++) enemy.Update(1f);
            Assert.Equal(1 + escorts, world.GetEnemyNum());
        },
        spec => (spec.m_game_mode, spec.m_difficulty) = (mode, (ApDifficulty)difficulty));

    private static int CountShots(GmWorld world, bool isStanding) => Enumerable.Range(0, world.EnemyBullets.Count)
        .Count(i => world.EnemyBullets[i].Vel.Length() < 0.1f == isStanding);

    /// <summary>Up to the first frame of its normal state.</summary>
    private static GmEnemy BringIn(GmWorld world, GmEnemyType kind)
    {
        GmEnemy enemy = world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = new Vector2(160f, -200f) });
        while (enemy.Behavior is not { State: StgObjBehaviorStateType.kNormal }) enemy.Update(1f);
        return enemy;
    }

    private void Play(int difficulty, Action<GmWorld> play) =>
        room.Play(play, spec => spec.m_difficulty = (ApDifficulty)difficulty);
}
