using Quorvane.Framework;
using Quorvane.Menu;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>A button on the screen during a play. It reports a push in the frame in which a finger goes down on it.</summary>
public sealed class GmHudButton
{
    private const float kPercent = 100;

    private readonly VcgSubImage? m_image;
    private readonly Vector2 m_size;
    private readonly Vector2 m_scale;

    /// <summary>Sizes are those at a hundred per cent.</summary>
    public GmHudButton(string picture, Vector2 size, Vector2 scale)
    {
        m_image = CmnAppearance.GetImage(picture);
        m_size = size;
        m_scale = scale;
        SetScale((int)kPercent);
    }

    public bool Enable;
    public Vector2 Pos;

    /// <summary>Where it can be touched, and how its picture is drawn.</summary>
    public Vector2 CollisionSize { get; private set; }

    public Vector2 Scale { get; private set; }

    public void SetScale(int percent)
    {
        CollisionSize = m_size * (percent / kPercent);
        Scale = m_scale * (percent / kPercent);
    }

    public bool IsPush(in Matrix4x4 toHud, out VcgEventMouse touchIndex)
    {
        for (touchIndex = VcgEventMouse.kLeft; Enable && touchIndex < VcgEventMouse.kNum; touchIndex++)
        {
            if (!VcgEvent.IsTouchDown(touchIndex)) continue;
            if (SysUIDelegate.IsTouchPos(Pos, CollisionSize, touchIndex, toHud)) return true;
        }
        touchIndex = VcgEventMouse.kLeft;
        return false;
    }

    public void Draw(Vector2 offset, Color4f color)
    {
        if (Enable && m_image != null)
            MnCommon.DrawVirtualButtonImage(Pos + offset, m_image, Scale, color, adjust_aspect: false);
    }
}
