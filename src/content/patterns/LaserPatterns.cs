using Quorvane.Game;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>Lasers and beams. All warn before they hurt.</summary>
public static class LaserPatterns
{
    private const float kAcross = 700f; // from any point of the field past its edge

    /// <summary>A fan of standing lasers: the room is between them.</summary>
    public static BulletScript LaserFan(
        this BulletScript script, int lasers, float spread, float width, Expression warning, Expression life,
        Direction? toward = null, Action<BulletScript>? flight = null)
    {
        float step = spread / Math.Max(lasers - 1, 1);
        script.Point((toward ?? Aim()) - step * (lasers - 1) / 2f);
        for (int i = 0; i < lasers; i++) script.Laser(Then(step), width, kAcross, warning, life, flight: flight);
        return script;
    }

    /// <summary>The same, but the fan turns by some degrees while it lives.</summary>
    public static BulletScript SweepingLasers(
        this BulletScript script, int lasers, float spread, float width, float turn, Expression warning,
        Expression life, Direction? toward = null) =>
        script.LaserFan(lasers, spread, width, warning, life, toward, laser => laser.Wait(warning).Turn(turn, life));

    /// <summary>A thin harmless line shows where a volley of fast flying lasers is going to pass.</summary>
    public static BulletScript Lances(
        this BulletScript script, int lances, float spread, float width, float length, Expression speed, float warning,
        Direction? toward = null)
    {
        float step = spread / Math.Max(lances - 1, 1);
        Direction first = (toward ?? Aim()) - step * (lances - 1) / 2f;
        script.With(GmBlaAttrFlag.kLaserSignBehavior).Point(first);
        for (int i = 0; i < lances; i++) script.Laser(Then(step), 2f, kAcross, warning, 0f);
        script.With(0).Wait(warning).Point(Next(-step * lances)); // as announced, wherever the target is by now
        for (int i = 0; i < lances; i++)
            script.Laser(Then(step), width, length, 0f, 0f, growth: length / 8f, speed: speed);
        return script;
    }

    /// <summary>Curved lasers that leave to the sides and close in like tongs.</summary>
    public static BulletScript CurvedVolley(
        this BulletScript script, int pairs, float spread, float bend, float bendFrames, Expression speed, float width,
        ushort nodes, Direction? toward = null)
    {
        Direction middle = toward ?? Aim();
        for (int i = 1; i <= pairs; i++)
        {
            float side = spread / 2f * i / pairs;
            float turn = bend * i / pairs;
            script
                .CurvedLaser(middle + side, speed, width, nodes, laser => laser.Turn(-turn, bendFrames))
                .CurvedLaser(middle - side, speed, width, nodes, laser => laser.Turn(turn, bendFrames));
        }
        return script;
    }

    /// <summary>
    /// Lets an unseen shot stand at the muzzle for so many frames and fire. A ship that is drawn small holds its own lasers
    /// nearer to its middle than its muzzles are.
    /// </summary>
    public static BulletScript AtMuzzle(this BulletScript script, float frames, Action<BulletScript> fire) => script.Together(
        shooter => shooter
            .Look(GmEmyBltAppearanceType.kNoTexture, GmEmyBltColorType.kMagenta)
            .With(GmBlaAttrFlag.kNotFireSe | GmBlaAttrFlag.kNotFireVfx)
            .Fire(At(0f), 0f, shot => shot.Together(fire, end => end.Wait(frames)).Vanish()));

    /// <summary>Two beams that enclose the target and leave a lane between them.</summary>
    public static BulletScript BeamPair(
        this BulletScript script, float apart, float width, Expression ready, Expression warning, Expression life,
        Direction? toward = null)
    {
        Direction direction = toward ?? At(180f);
        return script
            .From(-apart / 2f, 0f).Beam(direction, width, kAcross, ready, warning, life)
            .From(apart / 2f, 0f).Beam(direction, width, kAcross, ready, warning, life)
            .From(0f, 0f);
    }
}
