/*
 * Plays the fight against the kBoss02Core enemy and checks how its parts sit on a turned or scaled
 * body, which grade follows the second on two difficulties, and when a destroyed ball is alive
 * again. Each test goes through Meet, which sets the difficulty, creates the core and steps twice
 * before it hands over world and ship. AssertSeat changes the body and then steps once more,
 * because the parts take their new places during a step.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmBoss02Tests(PlayRoom room)
{
    [DisplayFact]
    public void PartsTurnAndGrowWithTheBody() => Meet(ApDifficulty.kNormal, (world, ship) =>
    {
        world.Step(560); // nothing moves the body once it has come in
        AssertSeat(ship, rotation: 0, scale: 0.5f, rocket: new Vector2(-64f, 131f), world);
        // A full turn is 65536, so this is a quarter turn: (x, y) becomes (-y, x), and (-64, 131)
        // goes to (-131, -64).
        AssertSeat(ship, rotation: 16384, scale: 0.5f, rocket: new Vector2(-131f, -64f), world);
        AssertSeat(ship, rotation: 0, scale: 1f, rocket: new Vector2(-128f, 262f), world);
        // The two batteries mirror each other; the left one's -5888 is kept within one turn as
        // 59648.
        Assert.Equal(65536 - 5888, ship.GetParts(GmBoss02PartsType.kBatterySmallL1)!.Rotation);
        Assert.Equal(5888, ship.GetParts(GmBoss02PartsType.kBatterySmallR1)!.Rotation);
    });

    [DisplayTheory]
    [InlineData(ApDifficulty.kEasy, 4)]
    [InlineData(ApDifficulty.kNormal, 3)]
    public void TheBowFightsFromNormalOn(ApDifficulty difficulty, int gradeAfterBroadside) => Meet(difficulty, (world, ship) =>
    {
        ship.Grade = 2;
        ship.GetBehavior<GmBossBehavior>()!.IsEndGrade = true;
        // Grade 2 is ended by hand, so this one step goes on to 3, or on easy past it to 4.
        world.Step();
        Assert.Equal(gradeAfterBroadside, ship.Grade);
    });

    [DisplayFact]
    public void ABrokenBallComesBackAfterAWhile() => Meet(ApDifficulty.kNormal, (world, ship) =>
    {
        ship.Grade = 3;
        ship.GetBehavior<GmBossBehavior>()!.IsEndGrade = true;
        world.Step(500);
        GmEnemy ball = ship.GetParts(GmBoss02PartsType.kBall01)!;
        ball.Damage(ball.Life);
        world.Step(190); // 500 for beginners, 200 for the best
        Assert.Same(ball, ship.GetParts(GmBoss02PartsType.kBall01));
        Assert.True(ball.IsDead);
        world.Step(330);
        // By now 520 steps have passed since the hit. The slot is read again, as the living ball
        // need not be the old object.
        Assert.True(ship.GetParts(GmBoss02PartsType.kBall01)!.IsAlive);
    });

    private static void AssertSeat(GmBoss02 ship, int rotation, float scale, Vector2 rocket, GmWorld world)
    {
        ship.Body.Rotation = rotation;
        ship.Body.Scale = new Vector2(scale);
        world.Step();
        Vector2 seat = ship.GetParts(GmBoss02PartsType.kRocketL0)!.GetGlobalPos2f() - ship.Body.GetGlobalPos2f();
        Assert.Equal(rocket.X, seat.X, 0.1f);
        Assert.Equal(rocket.Y, seat.Y, 0.1f);
    }

    private void Meet(ApDifficulty difficulty, Action<GmWorld, GmBoss02> test) => room.Play(
        world =>
        {
            var ship = (GmBoss02)world.CreateEnemy(GmEnemyType.kBoss02Core, Vec2f.Zero);
            world.Step(2);
            test(world, ship);
        },
        spec => spec.m_difficulty = difficulty);
}
