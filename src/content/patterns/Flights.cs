using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>What single shots do in flight. Give them to anything that fires: they make new patterns of the old.</summary>
public static class Flights
{
    /// <summary>Leaves quickly and settles to a slower flight, or the other way round.</summary>
    public static Action<BulletScript> Settle(Expression speed, Expression frames) => shot => shot.Speed(speed, frames);

    /// <summary>Comes to a halt, hangs there for a while, and darts at the target, or some degrees beside it.</summary>
    public static Action<BulletScript> Hover(
        Expression brake, Expression hang, Expression speed, Expression? beside = null) => shot => shot
        .Speed(0f, brake)
        .Wait(hang)
        .Face(1f, 360f, beside)
        .Speed(speed, 15f);

    /// <summary>Flies for a while, stands for a while, and goes on like that.</summary>
    public static Action<BulletScript> Steps(Expression speed, Expression fly, Expression stand) => shot => shot
        .RepeatForever(step => step.Speed(speed, 8f).Wait(fly).Speed(0f, 8f).Wait(stand));

    /// <summary>Flies straight, then turns by some degrees over some frames.</summary>
    public static Action<BulletScript> Bend(Expression after, Expression degrees, Expression frames) => shot => shot
        .Wait(after)
        .Turn(degrees, frames);

    /// <summary>Follows the target for a while, so many degrees a frame, and then gives up.</summary>
    public static Action<BulletScript> Hunt(Expression frames, Expression perFrame) => shot => shot.Chase(frames, perFrame);

    /// <summary>Winds to both sides of its way.</summary>
    public static Action<BulletScript> Snake(float degrees, float frames) => shot => shot
        .Turn(degrees / 2f, frames / 2f)
        .RepeatForever(bend => bend.Turn(-degrees, frames).Turn(degrees, frames));

    /// <summary>Bursts after a time into a ring.</summary>
    public static Action<BulletScript> Split(Expression after, int shots, Expression speed) => shot => shot
        .Wait(after)
        .Ring(shots, speed, Ahead(0f))
        .Vanish();

    /// <summary>Slows down half way and sends a fan on to the target: leave its line before it opens.</summary>
    public static Action<BulletScript> Unfold(int shots, float spread, Expression speed, float slowing = 60f) => shot => shot
        .Speed(0.8f, slowing)
        .Fan(shots, spread, speed)
        .Vanish();

    /// <summary>Drops shots to both sides of its way, so many degrees off it.</summary>
    public static Action<BulletScript> Shed(int drops, Expression every, Expression speed, float degrees = 90f) => shot => shot
        .Repeat(drops, drop => drop.Wait(every).Fire(Ahead(degrees), speed).Fire(Ahead(-degrees), speed));
}
