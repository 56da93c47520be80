using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class FourBallCoreTests(PlayRoom room)
{
    private const int kEntranceFrames = 185;
    private const int kLongestEnd = 1500; // with its slow motion

    /// <summary>Two balls are still locked in the core then. They would keep the stage from ever being clear.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kBoss03Core)]
    [InlineData(GmEnemyType.kBoss03ReCore)]
    public void AnEarlyDeathTakesTheBallsThatNeverCameOut(GmEnemyType core) => room.Play(world =>
    {
        GmBoss boss = Begin(world, core);
        world.Step(kEntranceFrames);
        Assert.Equal(1, boss.Grade);
        boss.Damage(boss.Life);
        for (int i = 0; i < kLongestEnd && world.Enemies.Count > 0; i++) world.Step();
        Assert.Equal(0, world.Enemies.Count);
    });

    /// <summary>The formation and the guarded core come first, and disarm the balls as they end.</summary>
    [DisplayFact]
    public void TheBallsFireAfterTheGradesWithoutThem() => room.Play(world =>
    {
        GmBoss boss = Begin(world, GmEnemyType.kBoss03ReCoreChapter);
        for (int i = 0; i < 2000 && boss.Grade < 3; i++)
        {
            world.Step();
            for (int n = 0; n < world.Enemies.Count; n++) world.Enemies[n].Damage(world.Enemies[n].Life);
        }
        Assert.Equal(3, boss.Grade);
        world.Step(220); // all four have begun by then
        for (int i = 0; i < boss.GetPartsCount(); i++)
        {
            GmEnemy ball = boss.GetParts(i)!;
            Assert.Equal((false, false, false), (ball.PauseBltEmitter, ball.IsInvincible, ball.IsHarmless));
        }
    });

    /// <summary>One for the doors, one for the wheel, one for the knots. Neither blocks nor balls outlive it.</summary>
    [DisplayFact]
    public void AwakeItHasThreeLivesAndTakesAllWithIt() => room.Play(world =>
    {
        const int kLongestLife = 400; // until it can be hurt
        world.Player.IsInvincible = true;
        var awake = new GMS_ENEMY_CREATE_SPEC
        {
            m_type = GmEnemyType.kBoss03ReCoreChapter, m_work = new GmEnemyCreateSpecWork(KindsOfBoss3Re.kAwake),
        };
        var boss = (GmBoss)world.CreateEnemy(awake);
        for (int life = 0; life < 3; life++)
        {
            for (int i = 0; i < kLongestLife && boss.IsInvincible; i++) world.Step();
            Assert.Equal((life, 3 - life), (boss.Grade, boss.Rest));
            boss.Damage(boss.Life);
            world.Step(5);
        }
        for (int i = 0; i < kLongestEnd && world.Enemies.Count > 0; i++) world.Step();
        Assert.Equal(0, world.Enemies.Count);
    });

    private static GmBoss Begin(GmWorld world, GmEnemyType core)
    {
        world.Player.IsInvincible = true;
        return (GmBoss)world.CreateEnemy(core, Vec2f.Zero);
    }
}
