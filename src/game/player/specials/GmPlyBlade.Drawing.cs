/*
 * Draws the blade and the trail behind its outer part. CreateDrawing has to run first, because
 * drawing, trail updates and TearDown use the picture and the trail without a null check.
 * UpdateTrail then feeds the trail with positions between the last frame and this one, and the
 * draw methods show the result while the blade is enabled. Position, angle, length and width rate
 * are shared with the code that swings the blade.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

public sealed partial class GmPlyBlade
{
    private const float kWidth = 20f;
    private const int kTrailNodes = 30;
    private const int kTrailSteps = 3; // a frame, so that a fast blade leaves a round trail
    private const float kFlashTime = 10f;
    private const uint kBladeColor = 0xFF0000FF;
    private const uint kBladeColorFading = 0xFF3300A5;

    private static readonly Color4f kTrailColor = new(0.754717f, 0.03203986f, 0.1305429f, 1f);
    private static readonly Color4f kTrailColorInHyper = new(0f, 1f, 1f, 1f);
    private static readonly Color4f kTrailColorSpecial = new(0.8f, 1f, 1f, 1f);

    private readonly float m_trail_radius;
    private StgDrawEntity m_draw_entity = null!;
    private GmPlyBltTrail m_trail = null!;
    private float m_blade_width_rate;

    private GmParticleHelper.RepulsionParam m_repulsion_param = new()
    {
        radius = 40f, size = new Vector2(50f, 3f), dir_num = 7, sequence_num = 3, speed_min = 6f, speed_max = 10f,
        life_time_min = 10f, life_time_max = 15f, color = kTrailColor, alpha_from = 0.7f,
    };

    private GmParticleHelper.AttractionParam m_attraction_param = new()
    {
        radius_min = 220f, radius_max = 270f, size = new Vector2(50f, 3f), dir_num = 7, sequence_num = 3,
        life_time_min = 8f, life_time_max = 14f, color = kTrailColor, alpha_from = 0.7f,
    };

    public void Draw()
    {
        if (!Enable || m_blade_width_rate <= 0f) return;
        m_draw_entity.PresetDraw(VcgBlendMode.kNormal);
        bool isFull = m_blade_width_rate >= 1f;
        // A partial blade is 5 to 15 wide: a rate of 0.5 gives 10. At 1 it snaps to the full 20
        // and the full colour.
        var size = new Vector2(isFull ? kWidth : m_blade_width_rate * 10f + 5f, m_blade_length);
        m_draw_entity.Draw2dTex1(
            m_pos, size * m_draw_entity.m_size_inv, m_blade_angle, isFull ? kBladeColor : kBladeColorFading);
    }

    public void DrawFront()
    {
        if (Enable) m_trail.Draw();
    }

    public void TearDown()
    {
        // Both are taken in CreateDrawing and given up together here.
        m_trail.TearDown();
        m_draw_entity.TearDown();
    }

    /// <summary>The picture reaches out from the ship, and the trail follows its outer half.</summary>
    private void CreateDrawing(float range)
    {
        m_draw_entity = CmnResource.Instance.GetPlyBltDrawEntity(CmnPlyBltResourceType.kWide, isFromPool: true);
        // Shifts the picture by half its height, less a margin, so that it turns about its near
        // end. A range of 0.5 gives a margin of 11.75.
        m_draw_entity.m_offset = new Vector2(0f, m_draw_entity.m_size.Y / 2f - VclMath.Lerpf(14f, 9.5f, range));
        m_trail = GmPlyBltTrail.Create(
            null, Point3f.Zero, 0f, 0, new Vector2(VclMath.Lerpf(38f, 52f, range), 0.5f), kTrailNodes,
            CmnPlyBltResourceType.kBladeTrail);
        m_trail.FadeRate = 1f;
    }

    private void CreateBeginVfx()
    {
        // These effects are decoration only, so lower qualities go without them.
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh) return;
        m_attraction_param.pos = m_repulsion_param.pos = m_pos;
        GmParticleHelper.CreateAttraction(m_attraction_param);
        GmParticleHelper.CreateRepulsion(m_repulsion_param);
        // The particles gather at the blade's position, but the rings spread from the ship.
        Vector2 ship = m_owner.GetGlobalPos2f();
        GmPlyWeaponVfx.Distortion(ship, 80f, 200f, 20f, 200f, 60f);
        GmPlyWeaponVfx.Ring(ship, 80f, 200f, 20f, 200f, 60f);
    }

    private void UpdateTrail(float elapsed, int angleBefore)
    {
        // The opening flash comes before hyper: in its first 10 the blade has the special colour
        // either way.
        bool isFlash = m_blade_time <= kFlashTime;
        bool isBright = isFlash || m_owner.IsSpHyper();
        m_trail.Blend = isBright ? VcgBlendMode.kReverse : VcgBlendMode.kNormal;
        m_trail.Color = new Color4f(
            isFlash ? kTrailColorSpecial : isBright ? kTrailColorInHyper : kTrailColor, m_trail.Alpha);
        // Starts at 1 because the call before ended at this starting point. A swing from 0 to 90
        // degrees is sampled at 30, 60 and 90, the last being the present pose.
        for (int i = 1; i <= kTrailSteps; i++)
        {
            float rate = i / (float)kTrailSteps;
            // A plain interpolation that knows nothing of full turns. Both angles have to be on
            // the same turn, or 350 to 10 would sweep back through 180.
            int rotation = (int)VclMath.Lerpf(angleBefore, m_blade_angle, rate);
            int along = rotation - VclMath.kAngle90;
            // The trail runs at right angles to the blade, and the half turn flips it for a
            // clockwise swing.
            m_trail.Rotation = m_blade_turn_dir_cw ? along + VclMath.kAngle180 : along;
            Vector2 pos = Vec2f.Lerp(m_pre_pos, m_pos, rate) + Stretch(rotation, m_trail_radius);
            m_trail.SetLocalPos(new Point3f(pos, m_pos.z));
            // Called in each step with the full elapsed time, so the trail is updated three times
            // a call.
            m_trail.Update(elapsed);
        }
    }
}
