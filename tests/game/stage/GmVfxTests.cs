/*
 * Checks effects and particles: which kind is made at a given graphics quality, how long they
 * last, what text they carry, and that their pools are empty afterwards. The tests create effects
 * directly in the world and step it until their lives are over. Pool counts matter besides the
 * world's own number, since an effect can be dead and still occupy its place.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmVfxTests(PlayRoom room)
{
    private static readonly Vector2 s_middle = new(160f, 200f);

    [DisplayTheory]
    [InlineData(ApGraphicsQuality.kLow, 0, GmVfxType.kCircleDistortionM)]
    [InlineData(ApGraphicsQuality.kMedium, 1, GmVfxType.kCircleDistortionSimpleM)]
    [InlineData(ApGraphicsQuality.kHigh, 1, GmVfxType.kCircleDistortionM)]
    public void WeakGraphicsBendLess(ApGraphicsQuality quality, int count, GmVfxType type) => room.Play(world =>
    {
        ApMain.Instance.GraphicsQuality = quality;
        GmVfx vfx = world.CreateVfx(GmVfxType.kCircleDistortionM, s_middle);
        world.Step();
        // Low quality leaves no effect in the world, though the returned object keeps the wanted
        // type; medium swaps in the simple kind.
        Assert.Equal(count, world.GetVfxNum());
        Assert.Equal(type, vfx.VfxType);
    });

    [DisplayFact]
    public void EveryKindEndsAndGivesEverythingBack() => room.Play(world =>
    {
        // All kinds live at the same time, so the count below also proves that none was refused.
        for (GmVfxType type = 0; type < GmVfxType.kNum; type++)
        {
            GmVfx vfx = world.CreateVfx(type, s_middle);
            if (type == GmVfxType.kScore) vfx.SetupScore(31250);
            else if (type == GmVfxType.kScoreRankUp) vfx.SetupScoreRankRate(12.3f, isLonger: true, GmVfx.ScoreRankType.kBomb);
            else if (vfx.TimeMax < 0f) vfx.SetLifeTime(20f);
        }
        Assert.Equal((int)GmVfxType.kNum, world.GetVfxNum());
        world.Step(400); // the longest is a text that stays for 330
        Assert.Equal(0, world.GetVfxNum());
        // The counts can be added up because the sum is zero just when all of them are.
        Assert.Equal(0, CmnPool.VfxPool.UsedCount + CmnPool.VfxFontWorkPool.UsedCount + CmnPool.VfxRippleWorkPool.UsedCount);
        Assert.Equal(0, CmnPool.ParticlePool.UsedCount);
    });

    /// <summary>The digits, then the point, one decimal and the sign; bombs have letters of their own.</summary>
    [DisplayTheory]
    [InlineData(12.34f, GmVfx.ScoreRankType.kNormal, "12.3%")]
    [InlineData(12.34f, GmVfx.ScoreRankType.kBomb, "bckdl")]
    [InlineData(0.05f, GmVfx.ScoreRankType.kHyperBomb, "AKAL")]
    public void GainsAreWrittenInTheStyleOfTheirCause(float gain, GmVfx.ScoreRankType type, string text) => room.Play(world =>
    {
        GmVfx vfx = world.CreateVfx(GmVfxType.kScoreRankUp, new Vector2(5f, 560f));
        vfx.SetupScoreRankRate(gain, isLonger: false, type);
        // 12.34 loses its second decimal. In the bomb's row b, c, k, d and l stand where the
        // normal one has 1, 2, the point, 3 and the sign; 0.05 is written as 0.0.
        Assert.Equal(text, vfx.Text.ToString());
        // It was created at (5, 560), too near the edge, and is moved to at least 40 across and up
        // to 460.
        Assert.True(vfx.GetLocalPos2f() is { X: >= 40f, Y: 460f });
    });

    [DisplayFact]
    public void ParticlesLiveInTheFrameOfTheirParent() => room.Play(world =>
    {
        GmVfx parent = world.CreateVfx(GmVfxType.kFillCircle, s_middle);
        parent.Rotation = VclMath.kAngle90;
        parent.SetLifeTime(5f);
        GmParticle particle = world.CreateParticleAdd(GmParticleType.kLine, new Vector2(10f, 0f), parent);
        particle.LifeTime = 30f;
        particle.Vel = new Vector2(1f, 0f);
        // In 29 frames the particle goes from 10 to 39 along its own X axis. The parent's quarter
        // turn makes that Y, so it stands at 200 + 39 = 239. The parent's life was over after 5
        // frames.
        world.Step(29);
        Assert.Equal(1, CmnPool.VfxPool.UsedCount); // dead, but somebody still needs it
        Assert.Equal(new Vector2(160f, 239f), particle.Rect.GetCenter());
        // The particle's 30th frame ends it, and with it the parent's place in the pool is free.
        world.Step();
        Assert.Equal(0, CmnPool.VfxPool.UsedCount + CmnPool.ParticlePool.UsedCount);
    });
}
