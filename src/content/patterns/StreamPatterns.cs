using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>Shots that leave one after another. They take time: what follows in the script begins after the last.</summary>
public static class StreamPatterns
{
    /// <summary>Each shot goes where the target is by then: keep moving, in small steps.</summary>
    public static BulletScript Stream(
        this BulletScript script, int shots, Expression speed, Expression wait, Direction? toward = null) =>
        script.Repeat(shots, shot => shot.Fire(toward ?? Aim(), speed).Wait(wait));

    /// <summary>All go where the target was at the first: one step aside is enough.</summary>
    public static BulletScript Burst(
        this BulletScript script, int shots, Expression speed, Expression wait, Direction? toward = null) =>
        script.Point(toward ?? Aim()).Repeat(shots, shot => shot.Fire(Then(0f), speed).Wait(wait));

    /// <summary>Shots that sweep over so many degrees, beginning on the left as the shooter sees it.</summary>
    public static BulletScript Sweep(
        this BulletScript script, int shots, float spread, Expression speed, Expression wait, Direction? toward = null)
    {
        script.Point((toward ?? Aim()) - spread / 2f);
        return script.Repeat(shots, shot => shot.Fire(Then(spread / Math.Max(shots - 1, 1)), speed).Wait(wait));
    }

    /// <summary>There and back again.</summary>
    public static BulletScript Pendulum(
        this BulletScript script, int shots, float spread, Expression speed, Expression wait, Direction? toward = null) =>
        script
            .Sweep(shots, spread, speed, wait, toward)
            .Sweep(shots, -spread, speed, wait, toward);

    /// <summary>Shots at random within so many degrees, like a sprinkler.</summary>
    public static BulletScript Sprinkle(
        this BulletScript script, int shots, float spread, Expression speed, Expression wait, Direction? toward = null) =>
        script.Repeat(shots, shot => shot.Fire((toward ?? Aim()) + FanPatterns.Spread(spread), speed).Wait(wait));
}
