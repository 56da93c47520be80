/*
 * Checks what a splitting ball leaves when it ends, and what a mounted gun does when its carrier
 * ends. The objects are updated by hand and the tests never step the world, so the order of
 * updates is the test's own.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class BossMinionTests(PlayRoom room)
{
    [DisplayTheory]
    [InlineData(ApGameMode.kTrueChapter, 0f, 4, 5)]
    [InlineData(ApGameMode.kTrueChapter, 1f, 4, 5)]
    [InlineData(ApGameMode.kTrueChapter, 2f, 0, 5)] // else it would go on for ever
    [InlineData(ApGameMode.kChapter, 1f, 4, 0)]
    public void ABallSplitsTwice(ApGameMode mode, float generation, int parts, int shots) => room.Play(
        world =>
        {
            var order = new GMS_ENEMY_CREATE_SPEC { m_type = GmEnemyType.kBoss05ReBall00, m_pos = new Vector2(160f, 100f), m_work2 = generation };
            GmEnemy ball = world.CreateEnemy(order);
            // Lets the ball start without time passing; the update after Suicide then carries out
            // its end.
            ball.Update(0f);
            ball.Suicide();
            ball.Update(1f);
            // The ended ball still counts, so four parts make five enemies.
            Assert.Equal(1 + parts, world.GetEnemyNum());
            Assert.Equal(shots, world.GetEnemyBulletNum());
        },
        spec => spec.m_game_mode = mode);

    [DisplayFact]
    public void ABrokenGunStaysBehindItsCarrier() => room.Play(world =>
    {
        GmEnemy carrier = world.CreateEnemy(GmEnemyType.kD00, new Vector2(160f, 100f));
        GmEnemy gun = EnemyWords.SpawnOn(
            carrier, GmEnemyType.kBoss04ReShipBit, new Vector2(20f, 30f), StgObject.Attribute.kParentSyncDeadDisappear);
        gun.Update(1f);
        Vector2 pos = gun.GetGlobalPos2f();
        Assert.NotEqual(carrier.GetGlobalPos2f(), pos);
        carrier.Suicide();
        carrier.Update(1f);
        // Updated after its carrier, so that the gun finds it already ended.
        gun.Update(0f);
        Assert.Equal(StgObjBehaviorStateType.kDisappear, gun.Behavior!.State);
        carrier.SetLocalPos2f(Vector2.Zero);
        // Brings the carrier's move into its global position, which the gun must no longer follow.
        carrier.CalcGlobalPos();
        gun.Update(0f);
        Assert.Equal(pos, gun.GetGlobalPos2f());
    });
}
