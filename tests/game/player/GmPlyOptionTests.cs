/*
 * Checks how the ship's options show, hide and cease fire, and which enemies the ship may aim at.
 * One test creates an option itself and updates it by hand. The others place an enemy near the
 * ship, press the shot key through replay frames, and read the player's lock-on target; there the
 * second lambda given to the room picks the ship type.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmPlyOptionTests(PlayRoom room)
{
    [DisplayFact]
    public void OptionsBeyondTheShipsNumberHideAndCeaseFire() => room.Play(world =>
    {
        var option = new GmPlyOption(world.Player);
        option.Create(world.Player.GetGlobalPos(), no: 2);
        option.ChangeMode(GmPlyOptionMode.kWide, formationNo: 4);
        Assert.Equal(1, option.GetBltEmitterCount());
        option.ChangeMode(GmPlyOptionMode.kWide, formationNo: 1);
        Assert.Equal((GmPlyOptionMode.kHiding, 0), (option.mode, option.GetBltEmitterCount()));
        // The shots stop at once, but the picture fades: 13 updates of one frame are enough for it
        // to vanish, and below for it to come back.
        for (int i = 0; i < 13; i++) option.Update(1f);
        Assert.Equal(0f, option.Alpha);
        // Option 2 still belongs to a formation of two: it took part in one of four and hid in one
        // of one.
        option.ChangeMode(GmPlyOptionMode.kSearch, formationNo: 2);
        for (int i = 0; i < 13; i++) option.Update(1f);
        Assert.Equal(0.75f, option.Alpha);
        option.TearDown();
    });

    [DisplayFact]
    public void LockedOptionsVisitTheirTargetAndComeHome() => room.Play(
        world =>
        {
            GmPlayer player = world.Player;
            GmEnemy enemy = world.PlaceTarget(player.GetGlobalPos2f() - new Vector2(0f, 120f));
            world.Hold(RPL_FRAME_FLAG.kKey_Shot, 60);
            Assert.Same(enemy, player.GetLockOnOptionTarget());
            // The shot key stays down, so the lock is lost through the invincibility, within a
            // single frame.
            enemy.IsInvincible = true;
            world.Hold(RPL_FRAME_FLAG.kKey_Shot);
            Assert.Null(player.GetLockOnOptionTarget());
        },
        spec => spec.m_player_type[0] = ApPlayerType.kLockOn);

    [DisplayTheory]
    [InlineData(ApPlayerType.kLockOn)]
    [InlineData(ApPlayerType.kSearch)]
    public void NobodyAimsAtEnemiesThatShotsCannotHurt(ApPlayerType ship) => room.Play(
        world =>
        {
            GmPlayer player = world.Player;
            GmEnemy enemy = world.PlaceTarget(player.GetGlobalPos2f() - new Vector2(60f, 60f));
            IStgKitObjectCondition[] filters = [player.FindNearestEnemyConditionForAim, player.SearchFindNearestEnemyCondition];
            // Both filters must accept the enemy first, so that the refusal below can come from
            // the flag alone.
            Assert.All(filters, filter => Assert.True(filter.Condition(enemy, 0f)));
            enemy.GetEnemySpec().m_flag |= GmEmySpecFlag.kNotDamageByShot;
            // The flag has to be taken back even when an assertion fails.
            try
            {
                Assert.All(filters, filter => Assert.False(filter.Condition(enemy, 0f)));
                world.Hold(RPL_FRAME_FLAG.kKey_Shot, 10);
                Assert.Null(player.GetLockOnOptionTarget());
            }
            finally
            {
                enemy.GetEnemySpec().m_flag &= ~GmEmySpecFlag.kNotDamageByShot; // all of its kind share it
            }
        },
        spec => spec.m_player_type[0] = ship);
}
