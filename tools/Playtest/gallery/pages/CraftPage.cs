using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>Enemies as a play shows them: dots through the windows of the body, and the outline.</summary>
public sealed class CraftPage(string title, int columns, int first, int count) : PicturesPage(
    title, columns, [.. Enumerable.Range(first, count).Select(Name<GmEmyAppearanceType>)],
    i => CmnResource.Instance.GetEmyDrawEntity((GmEmyAppearanceType)(first + i), isFromPool: true))
{
    private static readonly Color4f s_air = new(0.97f, 0.15f, 0.05f);

    private StgDrawEntity m_dot = null!;

    public override void Setup()
    {
        CmnResource resource = CmnResource.Instance;
        resource.LoadPolySpriteData();
        m_dot = resource.GetGameCmnDrawEntity(CmnGameCmnResourceType.kPolySprite, isFromPool: true);
        GePolySprite.SetupSystem(VcgBlendMode.kAdd, VcgBlendMode.kAdd, VcgBlendMode.kNormal, m_dot);
        base.Setup();
    }

    public override void TearDown()
    {
        base.TearDown();
        GePolySprite.TearDownSystem();
        m_dot.TearDown();
    }

    protected override void DrawPicture(int index, StgDrawEntity picture, Vector2 at, float scale)
    {
        if (picture.m_poly_sprite is { } dots)
        {
            dots.SetRectSize(picture.m_poly_sprite_rect_size * scale);
            dots.ScaleGrid(scale);
            dots.ResetWithPos(at);
            dots.Update(1f, isUpdateDot: true);
            dots.Color = s_air;
            dots.PresetDraw();
            dots.Draw();
        }
        DrawPlain(picture, at, scale, Color4f.White);
        if (CmnDrawEntityBuf.GetEmyOutlineDrawEntity((GmEmyAppearanceType)(first + index)) is { } outline)
            DrawPlain(outline, at, scale * picture.m_size.X / outline.m_size.X, Color4f.White);
    }
}
