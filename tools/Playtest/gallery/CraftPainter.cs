/*
 * Draws an enemy picture with glowing dots behind it. The constructor sets up the static
 * GePolySprite system with a pooled dot picture, Draw relies on that set-up, and Dispose ends it,
 * so a painter must live as long as its drawing goes on.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>Draws enemies as a play shows them: dots through the windows of the body.</summary>
public sealed class CraftPainter : IDisposable
{
    private readonly StgDrawEntity m_dot;

    public CraftPainter()
    {
        CmnResource resource = CmnResource.Instance;
        resource.LoadPolySpriteData();
        m_dot = resource.GetGameCmnDrawEntity(CmnGameCmnResourceType.kPolySprite, isFromPool: true);
        GePolySprite.SetupSystem(VcgBlendMode.kAdd, VcgBlendMode.kAdd, VcgBlendMode.kNormal, m_dot);
    }

    /// <summary>The caller gives it back.</summary>
    public static StgDrawEntity GetPicture(GmEmyAppearanceType look) =>
        CmnResource.Instance.GetEmyDrawEntity(look, isFromPool: true);

    /// <param name="dotColor">None hides them.</param>
    public void Draw(StgDrawEntity picture, Vector2 at, float scale, Color4f? dotColor)
    {
        // Dots need both a poly sprite in the picture and a colour. They are drawn before the body
        // so that it covers them except at its windows, and they take its scale to stay in line
        // with it.
        if (picture.m_poly_sprite is { } dots && dotColor is { } color)
        {
            dots.SetRectSize(picture.m_poly_sprite_rect_size * scale);
            dots.ScaleGrid(scale);
            dots.ResetWithPos(at);
            dots.Update(1f, isUpdateDot: true);
            dots.Color = color;
            dots.PresetDraw();
            dots.Draw();
        }
        PicturesPage.DrawPlain(picture, at, scale, Color4f.White);
    }

    public void Dispose()
    {
        // The system was given m_dot, so it ends before the dot picture is torn down.
        GePolySprite.TearDownSystem();
        m_dot.TearDown();
    }
}
