using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>Shots that leave together and part on their way. Unless told otherwise they go at the target.</summary>
public static class FanPatterns
{
    /// <summary>A fan of evenly spread shots; an even number leaves the middle free.</summary>
    public static BulletScript Fan(
        this BulletScript script, int shots, float spread, Expression speed, Direction? toward = null,
        Action<BulletScript>? flight = null)
    {
        float step = shots > 1 ? spread / (shots - 1) : 0f;
        script.Point((toward ?? Aim()) - step * (shots - 1) / 2f);
        for (int i = 0; i < shots; i++) script.Fire(Then(step), speed, flight);
        return script;
    }

    /// <summary>The middle leads and the flanks hang back, like birds.</summary>
    public static BulletScript Arrow(
        this BulletScript script, int shots, float spread, float speed, float slowest, Direction? toward = null)
    {
        float step = spread / Math.Max(shots - 1, 1);
        script.Point((toward ?? Aim()) - spread / 2f);
        for (int i = 0; i < shots; i++)
        {
            float fromMiddle = MathF.Abs(2f * i / Math.Max(shots - 1, 1) - 1f);
            script.Fire(Then(step), speed + (slowest - speed) * fromMiddle);
        }
        return script;
    }

    /// <summary>Shots one behind the other: they leave as one, or after short pauses, and stretch into a line.</summary>
    public static BulletScript Column(
        this BulletScript script, int shots, float slowest, float fastest, Direction? toward = null,
        Action<BulletScript>? flight = null, float pause = 0f)
    {
        script.Point(toward ?? Aim());
        for (int i = shots - 1; i >= 0; i--)
        {
            script.Fire(Then(0f), slowest + (fastest - slowest) * i / Math.Max(shots - 1, 1), flight);
            if (pause > 0f && i > 0) script.Wait(pause);
        }
        return script;
    }

    /// <summary>Fans one behind the other, each a little wider or narrower than the last.</summary>
    public static BulletScript Volley(
        this BulletScript script, int rows, int shots, float spread, float slowest, float fastest,
        float widening = 0f, Direction? toward = null)
    {
        for (int row = 0; row < rows; row++)
        {
            float speed = fastest + (slowest - fastest) * row / Math.Max(rows - 1, 1);
            script.Fan(shots, spread + widening * row, speed, toward);
        }
        return script;
    }

    /// <summary>Two rows of shots that pass the target on both sides: whoever stays still lives.</summary>
    public static BulletScript Pincer(
        this BulletScript script, int shots, float gap, float step, Expression speed, Direction? toward = null)
    {
        for (int i = 0; i < shots; i++)
            script.Fan(2, gap + 2f * step * i, speed, toward);
        return script;
    }

    /// <summary>A fan that opens and closes again: every shot bends back over the middle, the outer ones most.</summary>
    public static BulletScript Ribs(
        this BulletScript script, int pairs, float spread, float speed, Direction? toward = null)
    {
        const float straightWay = 50f;
        const float bentWay = 130f;
        Direction middle = toward ?? Aim();
        for (int i = 1; i <= pairs; i++)
        {
            float side = spread / 2f * i / pairs;
            script
                .Fire(middle + side, speed, Flights.Bend(straightWay / speed, -1.4f * side, bentWay / speed))
                .Fire(middle - side, speed, Flights.Bend(straightWay / speed, 1.4f * side, bentWay / speed));
        }
        return script;
    }

    /// <summary>A rough handful: every shot has its own direction and speed.</summary>
    public static BulletScript Shotgun(
        this BulletScript script, int shots, float spread, float slowest, float fastest, Direction? toward = null)
    {
        Direction middle = toward ?? Aim();
        for (int i = 0; i < shots; i++)
            script.Fire(middle + Spread(spread), $"{Number(slowest)} + {Number(fastest - slowest)} * $rand");
        return script;
    }

    /// <summary>Anywhere within so many degrees.</summary>
    internal static Expression Spread(float degrees) => $"{Number(degrees)} * ($rand - 0.5)";

    private static string Number(float value) => ((Expression)value).Text;
}
