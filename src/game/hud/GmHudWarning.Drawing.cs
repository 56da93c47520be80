using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

public sealed partial class GmHudWarning
{
    private const float kBandHeight = 102;
    private const float kBeltWidth = 350;
    private const float kBeltTexture = 96; // the height of the picture that holds both kinds of belts

    private static readonly Color4f s_bandColor = new(0.5566038f, 0, 0.037884f);

    // The inner ones say what is to come; the outer ones are stripes that run the other way, and nothing covers a word.
    private static readonly _Belt[] s_belts =
    [
        new(IsUpper: true, Distance: 66, Height: 32, Frames: 100, Top: 2, Bottom: 64),
        new(IsUpper: true, Distance: 92, Height: 16, Frames: -60, Top: 64, Bottom: 96),
        new(IsUpper: false, Distance: 66, Height: 32, Frames: 90, Top: 2, Bottom: 64),
        new(IsUpper: false, Distance: 92, Height: 16, Frames: -70, Top: 64, Bottom: 96),
    ];

    // Nearly edge-on, one below the field and one above it.
    private static readonly Matrix4x4[] s_planes = [MakePlane(-11, 259), MakePlane(150, -85)];

    private readonly VcgSubImage? m_sub_image = CmnAppearance.GetImage("hud_warning.png");
    private readonly StgDrawEntity m_draw_entity =
        CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kWarning, isFromPool: true);
    private readonly VcgRenderTexture m_rt = new(ApScreen.Instance.GetGameWorldRenderTextureSize());
    private readonly VcgCamera m_camera = new();

    public GmHudWarning() => m_camera.Perspective(75, SysScreen.kGameWorldSize.X / SysScreen.kGameWorldSize.Y, 0.01f, 5000);

    /// <summary>Behind enemies and ship, with the world's camera.</summary>
    public void DrawInWorldBack(VcgRenderTexture world_rt)
    {
        if (!IsActive) return;
        m_rt.SetRenderTarget(isClear: true, Color4f.BlackA0);
        if (!m_is_simple)
        {
            m_hex_mask.Draw();
            m_hex_mask2.Draw();
        }
        DrawLabel();
        world_rt.SetRenderTarget(isClear: false);
        DrawPlanes();
    }

    /// <summary>Over the finished world.</summary>
    public void DrawInWorldFront()
    {
        if (!IsActive) return;
        VcgPrimitive.SetState();
        VcgDraw.Blend = VcgBlendMode.kReverse;
        GmHudShape.Rect(s_center, new Vector2(SysScreen.kGameWorldSize.X, kBandHeight * m_objs[0].m_color.A), s_bandColor);
        DrawLabel();
    }

    private void DrawLabel()
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.ForceAppend = false;
        if (m_sub_image != null)
        {
            VcgDraw.Texture = m_sub_image.Texture.Index;
            foreach (GmHudObj obj in m_objs) m_sub_image.DrawAs(obj.m_pos.V, obj.m_scale.V, 0, obj.m_color.C);
        }
        VcgDraw.Texture = m_draw_entity.m_texture_index;
        foreach (_Belt belt in s_belts) DrawBelt(belt);
    }

    private void DrawBelt(_Belt belt)
    {
        float scroll = m_frame / belt.Frames;
        Vector2 pos = s_center + new Vector2(0, belt.IsUpper ? -belt.Distance : belt.Distance);
        VcgVertexUtil.CalcRectVerticesA(
            pos, new Vector2(kBeltWidth, belt.Height), belt.IsUpper ? 0 : VclMath.kAngle180, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(
            VclVec2fWork.Array4, 0, m_objs[0].m_color.C, new Vector2(scroll, belt.Top / kBeltTexture),
            new Vector2(1 + scroll, belt.Bottom / kBeltTexture));
    }

    /// <summary>A finger that moves tilts the view a little.</summary>
    private void DrawPlanes()
    {
        const float kTilt = 0.25f;
        m_camera.SetLookAt(new Vector3(0, 0, -710), Vec3f.Zero, Vec3f.Up);
        Vector2 move = SysScreen.ScreenToAppViewVec(VcgEvent.GetMove(VcgEventMouse.kLeft)) * kTilt;
        m_camera.Translate(move.X, move.Y, 0);

        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.ForceAppend = false;
        VcgDraw.PushProjectionMatrix();
        m_camera.UpdateAndApply();
        foreach (Matrix4x4 plane in s_planes)
        {
            VcgDraw.PushMatrix();
            VcgDraw.MultMatrix(plane);
            // The picture stands between its mirror images.
            m_rt.DrawAs(Vector2.Zero, SysScreen.kGameWorldSize, Color4f.White, uv1: new Vector2(-0.5f, 0), uv2: new Vector2(1.5f, 1));
            VcgDraw.PopMatrix();
        }
        VcgDraw.PopProjectionMatrix();
    }

    /// <summary>Scaled, turned about the horizontal axis, then moved up.</summary>
    private static Matrix4x4 MakePlane(float y, float degrees)
    {
        const float kWider = 4;
        const float kHigher = 2;
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new Matrix4x4(
            kWider, 0, 0, 0,
            0, kHigher * cos, -sin, y,
            0, kHigher * sin, cos, 0,
            0, 0, 0, 1);
    }

    /// <summary>From the label, with the frames in which its picture passes once; top and bottom are rows of that picture.</summary>
    private readonly record struct _Belt(bool IsUpper, float Distance, float Height, float Frames, float Top, float Bottom);
}
