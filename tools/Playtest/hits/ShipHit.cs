namespace Quorvane.Playtest;

/// <summary>Something hit the ship.</summary>
/// <param name="By">Shot, laser, curve, beam or body.</param>
/// <param name="Kind">The enemy it came from, or was; none when a shot belongs to nobody.</param>
/// <param name="Age">Frames since it was fired or came.</param>
/// <param name="Distance">From there to the ship.</param>
public sealed record ShipHit(string By, string? Kind, int Age, int Distance, double Second, string Bar)
{
    public const int kYoung = 25;

    /// <summary>Fired too late to be seen and dodged.</summary>
    public bool IsYoungShot() => By != HitLog.kBody && Age < kYoung;

    public override string ToString() =>
        $"hit at {Second,5:F1} s, bar {Bar,-4} by a {By,-5} of {Kind ?? "nobody",-14} {Age,4} frames old, {Distance,3} from where it began";
}
