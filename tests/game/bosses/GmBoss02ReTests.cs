/*
 * Checks the rebuilt second boss in a world stepped by hand: which grades it picks, which feats
 * the statistics credit and how its triangle of beams ends. Meet creates the ship with an order in
 * m_work0 and hands it over after two steps. BeginNextGrade skips ahead by ending the current
 * grade, so a test reaches the part it is about without fighting through the rest.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmBoss02ReTests(PlayRoom room)
{
    /// <summary>
    /// An order of 0 leaves the choice to the difficulty, and so does 7. The fraction is dropped:
    /// 1.9 gives the grades of 1, not those of 2.
    /// </summary>
    [DisplayTheory]
    [InlineData(1f, ApDifficulty.kVeryHard, "0235")]
    [InlineData(1.9f, ApDifficulty.kNovice, "0235")]
    [InlineData(2f, ApDifficulty.kVeryHard, "0125")]
    [InlineData(3f, ApDifficulty.kNovice, "0235")]
    [InlineData(4f, ApDifficulty.kNovice, "01245")]
    [InlineData(0f, ApDifficulty.kEasy, "0135")]
    [InlineData(0f, ApDifficulty.kNormal, "01235")]
    [InlineData(0f, ApDifficulty.kHard, "012345")]
    [InlineData(7f, ApDifficulty.kHard, "012345")]
    public void TheOrderOrTheDifficultyChoosesTheGrades(float order, ApDifficulty difficulty, string grades) =>
        Meet(order, difficulty, (world, ship) =>
        {
            // The ship is in grade 0 when Meet hands it over; each later grade adds one digit, as
            // in 0235.
            string fought = "0";
            while (ship.Grade < GmBoss02Re.kCoreGrade)
            {
                // Read before the step, because afterwards NextGrade may already speak of the one
                // that follows.
                int expected = ship.NextGrade;
                BeginNextGrade(world, ship);
                Assert.Equal(expected, ship.Grade);
                fought += ship.Grade;
            }
            Assert.Equal(grades, fought);
        });

    /// <summary>
    /// The second ship may fall 25 frames after the first and still count as simultaneous, but not
    /// 35.
    /// </summary>
    [DisplayTheory]
    [InlineData(25, true)]
    [InlineData(35, false)]
    public void BothSmallShipsFallTogether(int framesBetween, bool isRewarded) => Meet(0f, ApDifficulty.kNormal, (world, ship) =>
    {
        world.Step(1000);
        Destroy(Find(world, GmEnemyType.kBoss02ReMini00));
        world.Step(framesBetween);
        Destroy(Find(world, GmEnemyType.kBoss02ReMini01));
        world.Step(10);
        Assert.Equal(isRewarded, GmStats.Instance.IsDestroyBoss02ReMiniAtTheSameTime());
        world.Step(70);
        Assert.Equal(GmBoss02Re.kRocketGrade, ship.Grade);
    });

    [DisplayTheory]
    [InlineData(150, true)]
    [InlineData(200, false)]
    public void ARocketComesBackOnce(int framesBetween, bool isRewarded) => Meet(1f, ApDifficulty.kNormal, (world, ship) =>
    {
        BeginNextGrade(world, ship);
        world.Step(300);
        GmEnemy first = ship.GetParts(GmBoss02PartsType.kRocketL0)!;
        Destroy(first);
        world.Step(framesBetween);
        // After 150 frames the slot still holds the destroyed rocket, after 200 a new one. That
        // return is what costs the reward checked below.
        Assert.Equal(isRewarded, ReferenceEquals(first, ship.GetParts(GmBoss02PartsType.kRocketL0)));
        // Relies on the four rocket parts having consecutive values from kRocketL0 on.
        for (int i = 0; i < 4; i++) Destroy(ship.GetParts(GmBoss02PartsType.kRocketL0 + i)!);
        world.Step(5);
        Assert.Equal(isRewarded, GmStats.Instance.IsDestroyBoss02Re02NoRespawn());
    });

    [DisplayFact]
    public void AllBallsAtOnceProvokeTheTriangleAndOneEndsIt() => Meet(1f, ApDifficulty.kNormal, (world, ship) =>
    {
        while (ship.Grade < GmBoss02Re.kCoreGrade) BeginNextGrade(world, ship);
        // Breaking one ball must clear all three beams, and the second round shows that the attack
        // can be provoked and counted again.
        for (int attack = 1; attack <= 2; attack++)
        {
            ProvokeTriangle(world, ship);
            Destroy(ship.GetParts(GmBoss02PartsType.kBall01)!);
            world.Step(120);
            Assert.Equal(0, world.GetEnemyBeamNum());
            Assert.Equal(attack, GmStats.Instance.GetDefeatBoss02ReTriangleAttack());
        }
        ProvokeTriangle(world, ship);
        Destroy(ship);
        // The limit keeps the loop from running on if the ship does not die; the assertion below
        // then fails.
        for (int i = 0; i < 600 && !ship.IsDead; i++) world.Step(); // time stands still for a moment
        world.Step(120);
        Assert.True(ship.IsDead);
        Assert.Equal(0, world.GetEnemyBeamNum()); // nobody dies of a boss that is beaten
    });

    /// <summary>
    /// Waits, breaks all three balls in the same step and leaves with three beams standing, so
    /// callers can begin at once with ending the attack.
    /// </summary>
    private static void ProvokeTriangle(GmWorld world, GmBoss02Re ship)
    {
        world.Step(420);
        for (int i = 0; i < 3; i++) Destroy(ship.GetParts(GmBoss02PartsType.kBall00 + i)!);
        world.Step(300);
        Assert.Equal(3, world.GetEnemyBeamNum());
    }

    /// <summary>
    /// The flag only asks for the end; the ship changes its grade itself during the step.
    /// </summary>
    private static void BeginNextGrade(GmWorld world, GmBoss02Re ship)
    {
        ship.GetBehavior<GmBossBehavior>()!.IsEndGrade = true;
        world.Step();
    }

    /// <summary>
    /// Returns the first match. It throws rather than returning null, so a missing enemy fails the
    /// test with its kind in the message.
    /// </summary>
    private static GmEnemy Find(GmWorld world, GmEnemyType type)
    {
        for (int i = 0; i < world.Enemies.Count; i++)
        {
            if (world.Enemies[i].GetEnemyType() == type) return world.Enemies[i];
        }
        throw new InvalidOperationException($"There is no {type}.");
    }

    /// <summary>
    /// Damage equal to the life that is left, so it works at any point of the fight.
    /// </summary>
    private static void Destroy(GmEnemy enemy) => enemy.Damage(enemy.Life);

    private void Meet(float order, ApDifficulty difficulty, Action<GmWorld, GmBoss02Re> test) => room.Play(
        world =>
        {
            var spec = new GMS_ENEMY_CREATE_SPEC { m_type = GmEnemyType.kBoss02ReCore, m_work0 = order };
            var ship = (GmBoss02Re)world.CreateEnemy(spec);
            world.Step(2);
            test(world, ship);
        },
        spec => spec.m_difficulty = difficulty);
}
