/*
 * Checks the fortress boss in a world that the tests step by hand: where its parts sit, when its
 * main gun fires without end, how it leans away from the player and whether its shots are given
 * back. Meet creates the boss for every test and hands it over after two steps. To reach a later
 * grade quickly, tests set Grade and then IsEndGrade, and the boss moves on in the steps that
 * follow.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.House;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class FortressTests(PlayRoom room)
{
    private const int kEntranceFrames = 340;

    /// <summary>The bow points down the screen, so what lies left on the hull is seen on the right.</summary>
    [DisplayFact]
    public void PartsSitOnTheHullAndNotOnTheSpinningCore() => Meet(ApDifficulty.kNormal, (world, fortress) =>
    {
        world.Step(30);
        GmEnemy body = fortress.GetParts(kBody)!;
        AssertPlace(new Vector2(0f, 36f), body, fortress);
        AssertPlace(new Vector2(0f, 290f), fortress.GetParts(kBatteryMain)!, body);
        AssertPlace(new Vector2(57.5f, -162.5f), fortress.GetParts(kTankBackL)!, body);
        // The wing battery is carried by the ship, so it is measured from there and not from the
        // hull.
        AssertPlace(new Vector2(41.25f, 17f), fortress.GetParts(kShipBatteryWingL)!, fortress.GetParts(kShip)!);
    });

    /// <summary>A salvo that is left out takes its waits with it.</summary>
    [DisplayTheory]
    [InlineData(ApDifficulty.kEasy, 400)]
    [InlineData(ApDifficulty.kNormal, 460)]
    public void TheGreatGunFiresForGoodFromThenOn(ApDifficulty difficulty, int expected) => Meet(difficulty, (world, fortress) =>
    {
        world.Step(kEntranceFrames);
        while (!IsFiringForGood(fortress.GetParts(kBatteryMain)!)) world.Step();
        Assert.Equal(1, fortress.Grade);
        // StateTime counts within the state of the current grade, so the steps of the entrance are
        // not part of it. One frame of tolerance is allowed.
        Assert.Equal(expected, fortress.Behavior!.StateTime, 1f);
    });

    [DisplayFact]
    public void ItLeansAwayFromThePlayerOnTopOfEveryMove() => Meet(ApDifficulty.kNormal, (world, fortress) =>
    {
        world.Step(kEntranceFrames + 400);
        // Setting the grade and ending it at once skips the fight before it; the steps below then
        // show the next one.
        fortress.Grade = 2;
        fortress.GetBehavior<GmBossBehavior>()!.IsEndGrade = true;
        world.Step(301); // it brings the stern into view
        // With the player at three quarters of the height this is 100 * (0.75 - 0.5) = 25, and the
        // fortress is expected at 145 instead of 170.
        float lean = 100f * (world.Player.GetGlobalPos2f().Y / StgEnvironment.WorldSizeH - 0.5f);
        Assert.InRange(lean, 10f, 50f); // the player waits in the lower half
        Assert.Equal(170f - lean, fortress.GetLocalPos2f().Y, 0.1f);
        Assert.Equal(StgEnvironment.WorldCenterX, fortress.GetLocalPos2f().X, 0.1f);
    });

    /// <summary>What comes out of the air belongs to nobody but the grade.</summary>
    [DisplayFact]
    public void ShotsOutOfTheAirEndWithTheFight() => PoolLedger.AssertFullAfter(() => Meet(ApDifficulty.kNormal, (world, fortress) =>
    {
        fortress.Grade = 3;
        fortress.GetBehavior<GmBossBehavior>()!.IsEndGrade = true;
        world.Step(120 + 640);
        Assert.Equal(4, fortress.Grade);
    }));

    /// <summary>
    /// One endless emitter among all those of the gun is enough.
    /// </summary>
    private static bool IsFiringForGood(GmEnemy gun)
    {
        for (int i = 0; i < gun.GetBltEmitterCount(); i++)
        {
            if (gun.GetBltEmitter(i) is BulletEmitterBLA { Repeat: BulletEmitterBLA.kEndless }) return true;
        }
        return false;
    }

    /// <summary>
    /// Compares the distance between global positions, so a turn of the carrier is not taken out of
    /// it.
    /// </summary>
    private static void AssertPlace(Vector2 expected, GmEnemy parts, GmEnemy carrier)
    {
        Vector2 place = parts.GetGlobalPos2f() - carrier.GetGlobalPos2f();
        Assert.Equal(expected.X, place.X, 0.1f);
        Assert.Equal(expected.Y, place.Y, 0.1f);
    }

    private void Meet(ApDifficulty difficulty, Action<GmWorld, GmBoss04> test) => room.Play(
        world =>
        {
            // Set before the boss appears, so the player outlives the hundreds of steps without
            // moving.
            world.Player.IsInvincible = true;
            var fortress = (GmBoss04)world.CreateEnemy(GmEnemyType.kBoss04Core, Vec2f.Zero);
            world.Step(2);
            test(world, fortress);
        },
        spec => spec.m_difficulty = difficulty);
}
