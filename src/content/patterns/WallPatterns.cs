using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>Shots that fly side by side.</summary>
public static class WallPatterns
{
    private const float kDown = 180f;

    /// <summary>A row of shots, so many units from one to the next.</summary>
    public static BulletScript Wall(
        this BulletScript script, int shots, float gap, Expression speed, Direction? toward = null,
        Action<BulletScript>? flight = null) =>
        script.WallWithDoor(shots, gap, speed, shots, 0, toward, flight);

    /// <summary>A row in which some shots are missing. The first is the left one as the shots fly.</summary>
    public static BulletScript WallWithDoor(
        this BulletScript script, int shots, float gap, Expression speed, int door, int doorWidth,
        Direction? toward = null, Action<BulletScript>? flight = null)
    {
        for (int i = 0; i < shots; i++)
        {
            if (i >= door && i < door + doorWidth) continue;
            script.From(gap * (i - (shots - 1) / 2f), 0f).Fire(toward ?? At(kDown), speed, flight);
        }
        return script.From(0f, 0f);
    }

    /// <summary>
    /// Rows of falling shots with a door that wanders by <paramref name="stride"/> places from row to row, there and back:
    /// follow it. To go on without a jump, give it as many rows as the whole way has.
    /// </summary>
    public static BulletScript Curtain(
        this BulletScript script, int rows, int shots, float gap, int doorWidth, Expression speed, Expression wait,
        int stride = 1, Action<BulletScript>? flight = null)
    {
        int places = Math.Max(shots - doorWidth, 1);
        for (int row = 0; row < rows; row++)
        {
            int place = row * stride % (2 * places);
            script.WallWithDoor(shots, gap, speed, place <= places ? place : 2 * places - place, doorWidth, flight: flight).Wait(wait);
        }
        return script;
    }
}
