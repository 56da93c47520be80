/*
 * Checks three grades of the fight against kBoss05Core on hard: when the core loses its
 * invincibility, whether a fallen pod still bursts, and how the snake's parts follow its head.
 * Meet brings the boss to the wanted grade by destroying everything frame by frame, and hands over
 * at once when the grade is reached. The tests count their steps from that moment, so an extra
 * step in Meet would shift their times.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Playtest;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmBoss05Tests(PlayRoom room)
{
    private const int kClockGrade = 3;
    private const int kPodGrade = 4;
    private const int kSnakeGrade = 6;

    /// <summary>In a challenge the entrance waits for its music. An endless play begins with this grade.</summary>
    [DisplayTheory]
    [InlineData(ApGameMode.kChapter, false, 270)]
    [InlineData(ApGameMode.kChallenge, false, 390)]
    [InlineData(ApGameMode.kChallenge, true, 270)]
    public void TheCoreCanBeHitWhenItsEntranceIsOver(ApGameMode mode, bool isExtra, int frames) => Meet(
        kClockGrade,
        (world, boss) =>
        {
            // The change must fall within ten frames of the given one: for 270 the core is still
            // invincible after 260 steps and open after 280.
            world.Step(frames - 10);
            Assert.True(boss.IsInvincible);
            world.Step(20);
            Assert.False(boss.IsInvincible);
            Assert.Equal(new Vector2(160f, 50f), Round(boss.GetParts(0)!.GetGlobalPos2f()));
        },
        spec => (spec.m_game_mode, spec.m_is_extra) = (mode, isExtra));

    [DisplayTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFallenPodBurstsUnlessTheCoreLostItsLife(bool isCoreBroken) => Meet(kPodGrade, (world, boss) =>
    {
        world.Step(190);
        GmEnemy pod = boss.GetParts(0)!;
        // Emitters are removed before the pod falls and again before the count, so that shots from
        // running scripts do not pass for the burst.
        boss.RemoveBltEmitterAllBossAndParts();
        pod.Damage(pod.Life);
        world.Step(100);
        if (isCoreBroken) boss.Damage(boss.Life);
        world.Step(95);
        boss.RemoveBltEmitterAllBossAndParts();
        int before = world.EnemyBullets.Count;
        // The count was taken 100 + 95 = 195 steps after the pod's fall; a burst has to add
        // bullets within these 15, by step 210.
        world.Step(15);
        Assert.Equal(!isCoreBroken, world.EnemyBullets.Count > before);
    });

    [DisplayFact]
    public void TheSnakeFollowsItsHeadAndDiesWithIt() => Meet(kSnakeGrade, (world, boss) =>
    {
        GmEnemy? fallen = boss.GetParts(0);
        float height = fallen!.GetGlobalPos2f().Y;
        world.Step(20);
        Assert.True(fallen.GetGlobalPos2f().Y > height, "A wreck of the grade before takes part.");
        world.Step(240);
        var way = new Queue<Vector2>();
        for (int i = 0; i < 60; i++)
        {
            way.Enqueue(boss.GetParts(0)!.GetGlobalPos2f());
            world.Step();
        }
        // The queue holds the head's place before each of 60 steps. Part 4 must stand, to the
        // whole pixel, on one of the newest 15.
        Assert.Contains(Round(boss.GetParts(4)!.GetGlobalPos2f()), way.Reverse().Take(15).Select(Round));
        boss.GetParts(0)!.Damage(boss.GetParts(0)!.Life);
        world.Step(2);
        for (int i = 0; i < boss.GetPartsCount(); i++) Assert.True(boss.GetParts(i)!.IsDead);
    });

    private static Vector2 Round(Vector2 pos) => new(MathF.Round(pos.X), MathF.Round(pos.Y));

    /// <summary>At the first frame of a grade.</summary>
    private void Meet(int grade, Action<GmWorld, GmBoss> test, Action<GmSpec>? change = null) => room.Play(
        world =>
        {
            const int longestWay = 8000;
            world.Player.IsInvincible = true;
            var boss = (GmBoss)world.CreateEnemy(GmEnemyType.kBoss05Core, Vec2f.Zero);
            world.Step();
            // The limit turns a boss that gets stuck into a failed assertion below instead of an
            // endless loop.
            for (int i = 0; i < longestWay && boss.Grade < grade; i++)
            {
                BossFight.DestroyAll();
                world.Step();
            }
            Assert.Equal(grade, boss.Grade);
            test(world, boss);
        },
        spec =>
        {
            // Set first, so that a test's own change has the last word.
            spec.m_difficulty = ApDifficulty.kHard;
            change?.Invoke(spec);
        });
}
