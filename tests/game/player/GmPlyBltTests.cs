/*
 * Checks what the ship fires: shots that grow to full strength, aimed shots, missiles, blades and
 * the beams of the options. Fire and CreatePlayerBullet put a single projectile into the world
 * without the ship's own firing, whereas the beam and garbage tests hold the shot key and let the
 * ship do it. Targets come from PlaceTarget, and the tests then step the world and compare life,
 * contact and removal. The expected strengths are computed from the ship's own parameters, so
 * tuning those doesn't break the tests.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmPlyBltTests(PlayRoom room)
{
    private static readonly Vector2 s_middle = new(160f, 300f);

    [DisplayFact]
    public void AShotFindsItsFullStrengthWithinTenFrames() => room.Play(world =>
    {
        GmPlyParam param = world.Player.PlyParam;
        const int wide = (int)ApPlayerType.kWide;
        float rate = param.m_shot_attack_rate[wide];
        GmPlyBlt shot = Fire(world, GmPlyBltType.kWide, ApPlayerType.kWide);
        // A new shot starts at the src strength and moves evenly to dest within ten frames, both
        // scaled by the rate of the type.
        Assert.Equal(param.m_shot_attack_src[wide] * rate, shot.Attack);
        // Five of the six steps count, half of the ten, which gives the mean of both strengths.
        world.Step(6); // the first only brings it out
        Assert.Equal((param.m_shot_attack_src[wide] + param.m_shot_attack_dest[wide]) / 2f * rate, shot.Attack, 4);
        // One step more than needed, which also shows that the strength stays at dest.
        world.Step(6);
        Assert.Equal(param.m_shot_attack_dest[wide] * rate, shot.Attack, 4);
    });

    /// <summary>Who aims and who passes through never depends on who is hyper; how strong they are does.</summary>
    [DisplayTheory]
    [InlineData(GmPlyBltType.kWide, true)]
    [InlineData(GmPlyBltType.kBladeInvisible, false)]
    [InlineData(GmPlyBltType.kHomingBomb, false)]
    public void HyperMakesShotsStrongerButNotBladesAndBombs(GmPlyBltType type, bool isStronger) => room.Play(world =>
    {
        GmPlyBlt plain = Fire(world, type, ApPlayerType.kHoming);
        world.Player.StartSpHyper();
        // The values that shots have in common are static, and no world step runs between the
        // start of hyper and the next shot, so they are refreshed by hand.
        GmPlyBlt.SetCommonParam();
        GmPlyBlt hyper = Fire(world, type, ApPlayerType.kHoming);
        float rate = isStronger ? world.Player.PlyParam.m_sp_spark_attack : 1f;
        Assert.Equal(plain.Attack * rate, hyper.Attack, 4);
        // Size follows the same rule as strength: a quarter larger for shots, unchanged for blades
        // and bombs.
        Assert.Equal(plain.Scale.X * (isStronger ? 1.25f : 1f), hyper.Scale.X, 4);
    });

    [DisplayFact]
    public void AnAimedShotWithoutATargetIsNeverSeenAgain() => room.Play(world =>
    {
        BLA_ACTION[] steps = [];
        StgObject refused = GmPlyBulletEmitterDelegate.Instance.CreateBullet(
            null, world.Player, s_middle, 10f, 0, isDestroyable: false, (int)GmPlyBltType.kLockOnPlyAim, attr: 0, steps)!;
        // The caller still gets an object, but one already marked to go. It takes a step of the
        // world until it is really removed.
        Assert.True(refused.IsRemoving);
        world.Release(); // the ship itself holds its fire
        Assert.Equal(0, world.GetPlayerBulletNum());
        Assert.True(refused.IsRemoved);
    });

    [DisplayFact]
    public void ShotsStopAtTheirFirstEnemyAndBladesDoNot() => room.Play(world =>
    {
        // The target stands where both projectiles start, so they touch it at once and differ only
        // in what becomes of them.
        GmEnemy enemy = world.PlaceTarget(s_middle);
        GmPlyBlt shot = Fire(world, GmPlyBltType.kShield, ApPlayerType.kShield);
        GmPlyBlt blade = Fire(world, GmPlyBltType.kBladeInvisible, ApPlayerType.kShield);
        world.Step(2);
        Assert.True(shot.IsContacted && blade.IsContacted);
        Assert.True(shot.IsDead);
        Assert.False(blade.IsDead);
        Assert.True(enemy.Life < enemy.LifeMax);
    });

    [DisplayFact]
    public void AMissileCurvesToWhereItsTargetWasAndLeavesAnExplosion() => room.Play(world =>
    {
        // The target is up and to the left while the missile starts to the right, so a straight
        // flight would never hit.
        GmEnemy enemy = world.PlaceTarget(new Vector2(60f, 100f));
        GmPlyBlt missile = world.CreatePlayerBullet(
            world.Player, s_middle, 7f, VclMath.kAngle90, GmPlyBltType.kHomingPlyHead, ApPlayerType.kHoming);
        float farthest = 0f;
        for (int i = 0; i < 40 && !missile.IsContacted; i++)
        {
            world.Step();
            // Keeps the rightmost point, since the missile is back on the left by the time it
            // hits.
            farthest = MathF.Max(farthest, missile.GetGlobalPos2f().X);
        }
        Assert.True(missile.IsContacted);
        Assert.True(farthest > s_middle.X + 10f); // it left to the right first
        // Read after the contact, so that what is lost from here on comes from the explosion and
        // not from the impact.
        float life = enemy.Life;
        world.Step(5);
        Assert.True(enemy.Life < life); // the explosion hurts on
    });

    [DisplayFact]
    public void TheBeamOfAnOptionEndsAtTheFirstEnemy() => room.Play(world =>
    {
        GmPlayer player = world.Player;
        world.Hold(RPL_FRAME_FLAG.kKey_Shot, 20);
        GmPlyLaser left = player.GetActiveLasers()[0];
        Assert.Equal(5, player.GetActiveLasers().Count);
        Assert.False(left.IsContacting());
        // The beam runs upwards from its start, so a length greater than the start's Y passes the
        // top edge at 0.
        Assert.True(left.GetHittingCol().rect!.size.Y > left.StartPos.Y); // out of the field

        // The targets stand 200 and 300 above the start of the beam. A length of 185 to 205
        // therefore means that it ends at the near one.
        var pos = new Vector2(left.StartPos.X, left.StartPos.Y - 200f);
        GmEnemy near = world.PlaceTarget(pos);
        GmEnemy far = world.PlaceTarget(pos - new Vector2(0f, 100f));
        // Gives the two targets different ids.
        far.EnemyId = near.EnemyId + 1;
        world.Hold(RPL_FRAME_FLAG.kKey_Shot, 2);
        Assert.True(left.IsContacting());
        Assert.InRange(left.GetHittingCol().rect!.size.Y, 185f, 205f);
        Assert.True(near.Life < near.LifeMax);
        world.Hold(0, 20);
        Assert.Empty(player.GetActiveLasers());
    });

    /// <summary>All six ships with all that they fire, and enemies to chase.</summary>
    [DisplayFact]
    public void FlyingAndFiringMakesNoGarbage() => room.Play(
        world =>
        {
            world.PlaceTarget(new Vector2(100f, 100f));
            // The first round fires everything once, so that pools are filled and code is compiled
            // before anything is measured.
            for (ApPlayerType ship = 0; ship <= ApPlayerType.kSearch; ship++)
            {
                Select(world, ship);
                world.Hold(RPL_FRAME_FLAG.kKey_Shot, 150);
            }
            for (ApPlayerType ship = 0; ship <= ApPlayerType.kSearch; ship++)
            {
                Select(world, ship);
                // The change of ship and the start of firing may still allocate; only the 60
                // frames after them must not.
                world.Hold(RPL_FRAME_FLAG.kKey_Shot, 20);
                long before = GC.GetAllocatedBytesForCurrentThread();
                world.Hold(RPL_FRAME_FLAG.kKey_Shot, 60);
                // The ship goes into both tuples so that a failure names it.
                Assert.Equal((ship, 0L), (ship, GC.GetAllocatedBytesForCurrentThread() - before));
            }
        });

    /// <summary>
    /// Brings the ship to the wanted type through the change key. The type has to be in the switch
    /// order before the press, and the ten empty frames keep clear of the minimum gap between
    /// changes. If the ship has the type already, a press isn't needed.
    /// </summary>
    private static void Select(GmWorld world, ApPlayerType ship)
    {
        world.Player.PlyParam.m_switch_order[1] = ship;
        if (world.Player.PlyType == ship) return;
        world.Release();
        world.Hold(0, 10);
        world.Hold(RPL_FRAME_FLAG.kKey_Ex0);
        world.Player.PlyParam.m_switch_order[0] = ship;
    }

    private static GmPlyBlt Fire(GmWorld world, GmPlyBltType type, ApPlayerType ship) =>
        world.CreatePlayerBullet(world.Player, s_middle, speed: 1f, angle: 0, type, ship);
}
