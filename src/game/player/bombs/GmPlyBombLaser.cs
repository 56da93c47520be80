/*
 * Adds a beam to the common bomb's circle. OnUse eases m_laser_width open, Update builds the hit
 * shapes from it and cancels shots under the beam, and BeginEndBomb eases it shut along with the
 * circle. DrawLayer1 draws from m_laser_center, which Update sets, so the picture stays where the
 * last step burned. The base calls must come first, since the base OnUse clears all running
 * actions.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A beam straight up from the ship, as wide as the play allows, that burns whatever it covers.</summary>
public sealed class GmPlyBombLaser : GmPlyBomb
{
    private const float kLength = 588f; // beyond the upper edge from anywhere
    /// <summary>
    /// Slots in m_laser_col_set: the box of the beam and the circle around the ship.
    /// </summary>
    private const int kBeam = 0;
    private const int kCircle = 1;

    private static readonly Vector2 kRippleSize = new(30f, 200f);
    private static readonly Color4f kCircleFillColor = new(0.02f, 0.12f, 0.3f, 0.35f);
    private static readonly GmVfxRippleCalcPosAndSizeFunc s_ripple_func = PlaceRipple;

    // The beam's part of the picture
    private static readonly Vector2 kBeamUv1 = new(0.1953125f, 0.1f);
    private const float kBeamUvRight = 0.8046875f;

    private readonly GmPlyBombShapes m_laser_col_set = new(4);
    private readonly VclActionFloat m_laser_width = new();
    private StgDrawEntity? m_draw_entity_hyper;
    private Vector2 m_laser_center;

    private Vector2 LaserSize => new(m_laser_width.F, kLength);

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        // The base class doesn't know this second picture, so it is released here.
        StgDrawEntity.SafeTearDown(ref m_draw_entity_hyper);
        return true;
    }

    public override void OnUse()
    {
        base.OnUse();
        // Set after the base call, which would remove the easing action. The width uses the
        // laser's own entry, whichever type the ship flies.
        m_laser_width.F = 0f;
        RunAction(GmPlyWeaponVfx.Ease(
            m_laser_width, Param.m_bomb_cancel_range[(int)ApPlayerType.kLaser], 10f, VclActionTimingMode.kEaseIn));
    }

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        // Scaled by the step, so damage follows time and not the number of updates: 10 at a step
        // of 0.25 gives 2.5.
        m_attack = Param.m_bomb_attack[(int)ApPlayerType.kLaser] * elapsed;
        // The box is placed by its centre, so half the length up, 294, puts its lower edge on the
        // ship.
        var offset = new Vector2(0f, -kLength / 2f);
        m_laser_col_set.SetBox(kBeam, LaserSize, offset);
        m_laser_col_set.SetCircle(kCircle, m_radius.F);
        m_laser_center = Pos + offset;
        // The base step has cleared the circle already; this clears the beam's box and adds to the
        // same count.
        m_cancel_count += StgKit.VanishEnemyBulletByBomb(m_laser_center, LaserSize, (int)GmStatsBulletCancelType.kBomb);
        // Ticks stop at the end time, so shake, ripples and sound cease while the closing beam
        // still cancels shots.
        if (IsTick(elapsed, 2))
        {
            Shake(GeCameraEffectType.kRandomShakeS, 2f);
            if (ApMain.Instance.GraphicsQuality == ApGraphicsQuality.kHighest) CreateRipple();
        }
        if (IsTick(elapsed, 4, after: 4f)) CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        return true;
    }

    /// <summary>The beam rises out of a circle, which hides its foot.</summary>
    public override void DrawLayer1()
    {
        if (IsRemoving) return;
        // The circle goes first and writes its depth; the beam lies one unit behind and fails the
        // test there, which hides its foot. Swapping the two would show it.
        VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kLEqual);
        VcgDraw.SetDepthWrite(true);
        GmPlyWeaponVfx.PresetShapes(VcgBlendMode.kNormal);
        GeGraphicsUtil.DrawCircleFillAs(kSegments, m_pos, m_radius.F, kCircleFillColor);
        VcgDraw.SetDepthWrite(false);
        DrawBeam(Ship.IsSpHyper() ? m_draw_entity_hyper! : m_draw_entity!);
        // The draw state is shared, so the depth test is switched off again for whatever is drawn
        // next.
        VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kDisabled);
    }

    protected override void CreateWithOwner(GmPlayer owner)
    {
        base.CreateWithOwner(owner);
        m_draw_entity_hyper = Take(CmnGameCmnResourceType.kBombLaserHyper);
        moveMaxByScreen = moveMaxByController = owner.PlyParam.m_bomb_laser_move_max;
        // Setup keeps this reference through each reset, so assigning it once is enough; Update
        // only changes the shapes inside.
        m_hitting_col_set = m_laser_col_set.Set;
    }

    protected override StgDrawEntity CreateDrawEntity() => Take(CmnGameCmnResourceType.kBombLaser);

    protected override void BeginEndBomb()
    {
        if (Ending) return;
        base.BeginEndBomb();
        // Takes 20 frames like the circle's own closing, so both are gone together.
        RunAction(GmPlyWeaponVfx.Ease(m_laser_width, 0f, 20f, VclActionTimingMode.kEaseOut));
    }

    private static StgDrawEntity Take(CmnGameCmnResourceType type) =>
        CmnResource.Instance.GetGameCmnDrawEntity(type, isFromPool: true);

    private static void PlaceRipple(GmVfx vfx, out Vector2 pos, out Vector2 size)
    {
        pos = vfx.GetGlobalPos2f();
        size = kRippleSize;
    }

    private void DrawBeam(StgDrawEntity beam)
    {
        const float shine = 2.5f; // the picture is wider than what burns
        PresetTexture(VcgBlendMode.kAdd);
        VcgDraw.Texture = beam.m_texture_index;
        // A beam that burns 100 wide is drawn 250 wide. The corners go into a shared work array,
        // so they are drawn at once.
        VcgVertexUtil.CalcRectVertices(m_laser_center, new Vector2(m_laser_width.F * shine, kLength), VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(
            VclVec2fWork.Array4, m_pos.z + 1f, Color4f.White, kBeamUv1, new Vector2(kBeamUvRight, beam.m_uv2.Y));
    }

    /// <summary>The picture trembles along the beam. A ripple stretches what it covers, so it must not cover the foot.</summary>
    private void CreateRipple()
    {
        float half = m_laser_width.F / 2f;
        // Half the ripple's height is added to the radius, so its lower edge starts at the
        // circle's rim: radius 60 puts the centre 160 up, covering 60 to 260.
        float above = m_radius.F + kRippleSize.Y / 2f;
        GmVfx ripple = GmWorld.Instance.CreateVfx(
            GmVfxType.kPostEffect_Ripple, new Vector2(VclRandom.RandfBound(-half, half), -above), Ship);
        ripple.Attr |= Attribute.kParentSyncMove | Attribute.kParentSyncDead | Attribute.kParentSyncDisappear;
        ripple.SetLifeTime(20f);
        ripple.SetRippleParam(parentSyncRotate: true, s_ripple_func);
        ripple.SetColor(Color4f.White, Color4f.WhiteA0, VclRandom.RandfBound(1f, 10f));
        ripple.Vel = new Vector2(0f, -45f);
    }
}
