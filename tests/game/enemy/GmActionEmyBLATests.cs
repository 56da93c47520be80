/*
 * Runs the timeline action that hands a bullet script to an enemy, and looks up scripts by number.
 * One test lets the action pass 0, 1 or 3 times, tears it down and counts the emitters that stay
 * with the enemy. The other asks for numbers at and beyond the ends of the collection.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.House;
using Quorvane.Tests.Stg;

namespace Quorvane.Tests.Game;

public class GmActionEmyBLATests
{
    [Theory]
    [InlineData(0, 0)] // never ran: its emitter goes back
    [InlineData(1, 1)]
    [InlineData(3, 3)] // each pass of a timeline starts the script anew
    public void AScriptGoesToItsEnemyAndOutlivesTheAction(int passes, int expected)
    {
        CmnPool.SetupSystem();
        GmBlaCollection.OnBoot();
        PoolLedger.AssertFullAfter(() =>
        {
            var gunner = new Gunner(_ => { });
            var enemy = new GmEnemy { EmitterDelegate = gunner };
            GmActionEmyBLA action = GmAction.EmyBLA(enemy, GmBlaType.kPlyWide03, repeat: -1, appearance: 3, 0f, -10f);
            for (int i = 0; i < passes; i++)
            {
                Assert.True(action.Update(1f));
                // The second update must not hand over another emitter, or three passes would
                // leave six.
                Assert.True(action.Update(1f)); // groups ask again
                action.Restart();
            }
            action.TearDown();
            Assert.Equal(expected, enemy.GetBltEmitterCount());
            // The emitters belong to the enemy by now, so they have to go before the ledger counts
            // the pools.
            enemy.RemoveBltEmitterAll();
            gunner.TearDown();
        });
        CmnPool.TearDownSystem();
    }

    [Fact]
    public void NumbersOutsideTheCollectionHaveNoScript()
    {
        GmBlaCollection.OnBoot();
        Assert.NotNull(GmBlaCollection.GetBLA(GmBlaType.kPlyLaser00));
        Assert.Null(GmBlaCollection.GetBLA(GmBlaType.kNum));
        Assert.Null(GmBlaCollection.GetBLA((GmBlaType)(-1)));
    }
}
