/*
 * Makes the background's particles, while GmStageParticle moves, draws and retires them.
 * GmStage.Update calls EmitParticle when the whole part of its time changes, and chance decides
 * whether a unit is taken from the pool. AddParticle lets MakeLine or MakeShape fill it, then
 * hands it to m_particle_tex, which owns it from there on. The place of the next line is static,
 * so stages share it, and the constructor of GmStage sets it back.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

// Small shapes and long thin lines drift down through the background.
public sealed partial class GmStage
{
    private const int kParticleMax = 512;
    private const float kEmissionSpeedMin = 0.25f;
    private const float kEmissionPerSpeed = 0.1f;
    private const float kLineChance = 0.15f;
    private const float kLineWidth = 0.5f;
    private const float kLineLengthMax = 450f;
    private const float kFirstLineX = 50f;
    private const float kLineXMin = 10f;
    private const float kLineXMax = 310f;
    private const int kSpinMax = 1536;

    /// <summary>
    /// Particles are drawn with the one texture that the constructor of GmStage takes from kHex, so
    /// an entry added here must lie on that texture too.
    /// </summary>
    private static readonly CmnStageResourceType[] s_shapes =
    [
        CmnStageResourceType.kHex, CmnStageResourceType.kTriangle, CmnStageResourceType.kRectangle,
        CmnStageResourceType.kBlt00, CmnStageResourceType.kBlt01, CmnStageResourceType.kBlt02,
        CmnStageResourceType.kBlt03, CmnStageResourceType.kBlt04,
    ];

    private static float s_line_particle_pos_x; // of the next one, so that neighbours keep apart

    private readonly GmStageParticle m_particle_tex = new(kParticleMax);

    public bool IncludeParticleLine { get; set; } = true;

    public float ParticleAlpha { get; set; } = 0.25f;

    public float ParticleEmitRate { get; set; } = 2f;

    /// <summary>Factors on the speed of new particles.</summary>
    public Vector2 ParticleVelRate { get; set; } = Vec2f.One;

    private void EmitParticle()
    {
        // Low quality only stops new particles; those already drifting go on until they are out of
        // sight.
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kMedium) return;
        // With the default rate of 2, speed 1 gives a chance of 0.2 and a standstill 0.05. A call
        // adds one particle at the most, however high the chance.
        float chance = MathF.Max(ScrollSpeed, kEmissionSpeedMin) * kEmissionPerSpeed * ParticleEmitRate;
        if (VclRandom.Randf() < chance && m_particle_tex.Count() < kParticleMax) AddParticle();
    }

    private void AddParticle()
    {
        GmStageParticleUnit unit = CmnPool.StageParticleUnitPool.GetObj();
        if (IncludeParticleLine && VclRandom.Randf() <= kLineChance) MakeLine(unit);
        else MakeShape(unit);
        unit.m_vel *= ParticleVelRate;
        // A unit nobody could see would still take up one of the places, so it goes straight back.
        // This happens to lines while the flat grid has no alpha.
        if (ColorU32.AlphaU8(unit.m_color) == 0) unit.ReturnToPool();
        else m_particle_tex.Add(unit);
    }

    private void MakeShape(GmStageParticleUnit unit)
    {
        StgDrawEntity shape = GetDrawEntity(s_shapes[VclRandom.RandiUniform(s_shapes.Length)]);
        (unit.m_uv1, unit.m_uv2) = (shape.m_uv1, shape.m_uv2);
        unit.m_color = Brighten(BgColorTop.GetLerp(BgColorBottom, 0.5f)) with { a = ParticleAlpha };
        float width = VclRandom.RandfBound(5f, 10f);
        unit.m_size = new Vector2(width, VclRandom.RandfBound(5f, 10f));
        unit.m_angle = 0;
        unit.m_vel_angle = VclRandom.RandiBound(-kSpinMax, kSpinMax);
        unit.m_pos = new Vector2(VclRandom.RandfBound(0f, StgEnvironment.WorldSizeW), -unit.m_size.Y);
        float sideways = VclRandom.RandfBound(-0.1f, 0.1f);
        // Taller shapes fall faster, as if nearer: the height adds 0.5 to 1 to the random part,
        // before ParticleVelRate is applied.
        unit.m_vel = new Vector2(sideways, unit.m_size.Y / 10f + VclRandom.RandfBound(0.5f, 2f));
    }

    private void MakeLine(GmStageParticleUnit unit)
    {
        StgDrawEntity dot = CmnDrawEntityBuf.GetDrawEntity(CmnParticleResourceType.kSphere);
        float middle = (dot.m_uv1.X + dot.m_uv2.X) / 2f; // as bright across as in the middle, and soft only at its ends
        (unit.m_uv1, unit.m_uv2) = (dot.m_uv1 with { X = middle }, dot.m_uv2 with { X = middle });
        unit.m_color = GetGridColor(GmStageDrawType.kGrid2D);
        unit.m_size = new Vector2(kLineWidth, VclRandom.RandfBound(300f, kLineLengthMax));
        unit.m_angle = unit.m_vel_angle = 0;
        // The position is the middle of the line, so its lower end starts at the upper edge of the
        // field and the rest follows.
        unit.m_pos = new Vector2(s_line_particle_pos_x, unit.m_size.Y * -0.5f);
        unit.m_vel = new Vector2(0f, VclRandom.RandfBound(0.5f, 2f) + 2f * unit.m_size.Y / kLineLengthMax);

        s_line_particle_pos_x += VclRandom.RandfBound(80f, 160f);
        // Carries the remainder over to the left: 250 plus a step of 100 is 350, which becomes 40.
        if (s_line_particle_pos_x >= kLineXMax) s_line_particle_pos_x -= kLineXMax;
        else if (s_line_particle_pos_x < kLineXMin) s_line_particle_pos_x += kLineXMin;
    }

    /// <summary>They only add light, so they take the hue of the background in full strength.</summary>
    private static Color4f Brighten(Color4f color)
    {
        // Scales the strongest channel to 1 and keeps the ratios: (0.2, 0.1, 0.05) becomes (1,
        // 0.5, 0.25). The 0.01 keeps black from dividing by zero, so black stays black.
        float max = MathF.Max(MathF.Max(color.r, color.g), MathF.Max(color.b, 0.01f));
        return new Color4f(color.r / max, color.g / max, color.b / max);
    }
}
