/*
 * Checks when GmBombCarrier sends a bomb for gains of the score multiplier, and that its use of
 * random numbers can be repeated. Gain reports a gain to the statistics, runs one update and
 * returns the rate towards the next bomb.
 */
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmBombCarrierTests(PlayRoom room)
{
    [DisplayFact]
    public void EveryThousandOfTheMultiplierBringsOneBomb() => room.Play(world =>
    {
        world.Player.GoToDisappear(withCamera: false);
        Assert.Equal(0.9995f, Gain(999.5f), 0.0001f);
        Assert.Equal(0, CountBombs(world));
        Assert.Equal(1f, Gain(0.5f));
        Assert.Equal(1, CountBombs(world)); // the ship is leaving, so it comes without a carrier
        // The rate stands at 1 for the update that brings the bomb and starts from 0 in the next.
        Assert.Equal(0f, Gain(0f));
        Gain(2500f); // two marks in one step
        Assert.Equal(2, CountBombs(world));

        GmBombCarrier.Instance.StopCreateBombCarrier = true;
        // 3500 + 600 passes 4000, so the rate is full, but no bomb may come.
        Assert.Equal(1f, Gain(600f));
        Assert.Equal(2, CountBombs(world));
    });

    [DisplayFact]
    public void FurtherBombsFallBesideTheFirstWhereAReplayFindsThemAgain() => room.Play(world =>
    {
        world.Player.GoToDisappear(withCamera: false);
        GmRandom.Reset(7);
        GmBombCarrier.CreateBombCarrier(3);
        uint next = GmRandom.Randi();
        // Starts the same row of numbers again. Three bombs must have used up exactly two of them,
        // or the next one would differ.
        GmRandom.Reset(7);
        GmRandom.Randf();
        GmRandom.Randf();
        Assert.Equal(GmRandom.Randi(), next);
        Assert.Equal(3, CountBombs(world));
    });

    private static float Gain(float multi)
    {
        GmStats.Instance.NotifyAddScoreMulti(multi);
        GmBombCarrier.Instance.Update(1f);
        return GmBombCarrier.Instance.BombCarrierRate;
    }

    private static int CountBombs(GmWorld world) => world.GetItemNum(GmItemType.kBomb);
}
