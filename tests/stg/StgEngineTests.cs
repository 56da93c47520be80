/*
 * Checks that the world's measures outlive the engine's environment, and that a torn down list
 * returns its objects to their pool.
 */
using Quorvane.Stg;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Stg;

public class StgEngineTests
{
    [Fact]
    public void TheEnvironmentStaysKnownAfterTheEnd()
    {
        StgEngine.OnBoot(new Field());
        StgEngine.OnStartGame();
        StgEngine.UpdateSystem();
        Assert.Equal(1u, StgEngine.Counter);
        StgEngine.OnTerminate();
        // The measures come from Field and can still be read although the instance is gone.
        Assert.Equal((320f, 284f), (StgEnvironment.WorldSizeW, StgEnvironment.WorldCenterY));
        Assert.Null(StgEnvironment.Instance);
    }

    [Fact]
    public void AListGivesBackItsObjects() => PoolLedger.AssertFullAfter(() =>
    {
        var pool = new VclObjectSimplePool<Dummy>(2);
        var list = new GeFlipArray<StgObject>(1);
        // Three objects pass through a pool made with 2 and a list made with 1.
        for (int i = 0; i < 3; i++) list.Add(Dummy.Make(pool));
        list.TearDown();
        Assert.Equal(0, pool.UsedCount);
    });

    private sealed class Field : StgEnvironment
    {
        protected override Vector2 GetWorldSize() => new(320f, 568f);

        protected override Vector2 GetWorldCenter() => new(160f, 284f);
    }
}
