using Quorvane.App;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>The moment in which a bomb goes off.</summary>
internal static class GmPlyBombParticles
{
    private const int kSparksByQuality = 50;
    private const float kHexRadius = 120f;
    private const float kBallDistance = 100f;

    private static readonly Color4f kParticleColor = new(0.11f, 0.36f, 0.51f, 1f);

    /// <summary>Sparks fly from the edges of a hexagon, and a few balls from within. Nothing below high quality.</summary>
    public static void CreateBurst(GmPlayer ship, Vector2 pos)
    {
        ApGraphicsQuality quality = ApMain.Instance.GraphicsQuality;
        if (quality < ApGraphicsQuality.kHigh) return;
        ship.CreateHexBurst(pos, kHexRadius, kParticleColor);
        for (int i = 0; i < (int)quality * kSparksByQuality / 8; i++) ThrowBall(pos);
    }

    /// <summary>Holds its breath for a moment, then blurs the whole picture and lets it come back.</summary>
    public static void BlurWorld(Vector2 pos)
    {
        const float breath = 5f;
        const float backFrames = 10f;
        if (!ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kWholeWorld, pos, 1f, 0f)) return;
        ScreenBursts.RunBlur(
            VclAction.Sequence(VclAction.Wait(breath), ScreenBursts.BlurTo(1.15f, 0.1f, 3f)),
            VclAction.Group(
                ScreenBursts.IntensityTo(1f, backFrames),
                ScreenBursts.PowerTo(0f, backFrames, VclActionTimingMode.kEaseOut)));
    }

    private static void ThrowBall(Vector2 pos)
    {
        Vector2 dir = VclMath.CosSin(VclRandom.RandAngle());
        GmParticle ball = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, pos + dir * kBallDistance);
        ball.Size = Vec2f.New(VclRandom.RandfBound(25f, 40f));
        ball.Vel = dir * VclRandom.RandfBound(4f, 5.5f);
        ball.Color = kParticleColor;
        ball.LifeTime = VclRandom.RandfBound(10f, 15f);
        ball.SetAlpha(1f, 0.1f);
    }
}
