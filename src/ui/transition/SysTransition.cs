using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>
/// Covers the screen while one scene ends and the next one begins. It outlives both: the scene that leaves starts a
/// closing kind and goes once that has ended, and the one that arrives turns it into its opening kind.
/// </summary>
public sealed partial class SysTransition : VclSimpleSingleton<SysTransition>
{
    private const float kIdle = -1;

    private _TransitionType m_type = _TransitionType.kBeltClose;
    private float m_timer = kIdle;
    private float m_wait;
    private float m_duration;
    private Color4f m_color;
    private float m_fade_alpha;
    private float m_fade_alpha_from;

    // Each closing kind, with an even number, stands before its opening kind.
    private enum _TransitionType
    {
        kBeltClose = 0,
        kBeltOpen = 1,
        kClose = 2,
        kOpen = 3,
        kHexMaskClose = 4,
        kHexMaskOpen = 5,
        kFadeOut = 6,
        kFadeIn = 7,
    }

    private bool IsOpeningKind => (int)m_type % 2 != 0;

    /// <summary>How far the running kind has come, 0 to 1.</summary>
    private float Rate => m_timer >= 0 && m_timer < m_duration ? m_timer / m_duration : 1;

    /// <summary>Nothing moves.</summary>
    public bool IsEnd() => m_timer < 0;

    public bool IsOpened() => IsEnd() && IsOpeningKind;

    /// <summary>The screen is covered and stays so until an opening kind starts.</summary>
    public bool IsClosed() => IsEnd() && !IsOpeningKind;

    /// <summary>Also after its end.</summary>
    public bool IsFadeOut() => m_type == _TransitionType.kFadeOut;

    public Color4f GetColor() => m_color;

    public float GetDuration() => m_duration;

    public void CloseMask(Color4f color, float duration) => Start(_TransitionType.kClose, color, duration);

    public void OpenMask(Color4f color, float duration) => Start(_TransitionType.kOpen, color, duration);

    public void StartFadeOut(Color4f color, float duration) => StartFade(_TransitionType.kFadeOut, color, duration, from: 0);

    public void StartFadeIn(Color4f color, float duration) => StartFade(_TransitionType.kFadeIn, color, duration, from: 1);

    /// <summary>Turns the closing kind into its opening one. A negative duration keeps the one it had.</summary>
    public void StartEnd(float duration)
    {
        if (duration < 0) duration = m_duration;
        switch (m_type)
        {
            case _TransitionType.kBeltClose: OpenBelt(m_color); break;
            case _TransitionType.kClose: OpenMask(m_color, duration); break;
            case _TransitionType.kHexMaskClose: OpenHexMask(m_color); break;
            case _TransitionType.kFadeOut: StartFadeIn(m_color, duration); break;
        }
    }

    public void Update(float elapsed)
    {
        if (IsEnd()) return;
        if (m_wait > 0)
        {
            m_wait -= elapsed;
            return;
        }
        m_timer += elapsed;
        switch (m_type)
        {
            case _TransitionType.kBeltClose or _TransitionType.kBeltOpen: UpdateBelts(); break;
            case _TransitionType.kHexMaskClose or _TransitionType.kHexMaskOpen: UpdateHexMask(elapsed); break;
        }
        if (m_timer > (IsBelt ? kBeltTime : m_duration)) m_timer = kIdle;
    }

    public void Draw()
    {
        if (IsOpened()) return;
        VcgPrimitive.SetState();
        switch (m_type)
        {
            case _TransitionType.kBeltClose or _TransitionType.kBeltOpen: DrawBelts(); break;
            case _TransitionType.kClose: DrawMask(Rate); break;
            case _TransitionType.kOpen: DrawMask(1 - Rate); break;
            case _TransitionType.kHexMaskClose or _TransitionType.kHexMaskOpen: DrawHexMask(); break;
            case _TransitionType.kFadeOut: DrawFade(m_fade_alpha_from + (1 - m_fade_alpha_from) * Rate); break;
            case _TransitionType.kFadeIn: DrawFade(m_fade_alpha_from * (1 - Rate)); break;
        }
    }

    /// <summary>An opening kind waits a frame, for the new scene to have drawn itself.</summary>
    private void Start(_TransitionType type, Color4f color, float duration)
    {
        m_type = type;
        m_color = color;
        m_duration = duration;
        m_timer = 0;
        m_wait = IsOpeningKind ? 1 : 0;
    }

    /// <summary>A fade that turns back in the middle goes on from where it was.</summary>
    private void StartFade(_TransitionType type, Color4f color, float duration, float from)
    {
        bool isFading = !IsEnd() && m_type is _TransitionType.kFadeOut or _TransitionType.kFadeIn;
        m_fade_alpha_from = isFading ? m_fade_alpha : from;
        m_fade_alpha = m_fade_alpha_from;
        Start(type, color, duration);
    }

    private void DrawFade(float alpha)
    {
        m_fade_alpha = alpha;
        VcgPrimitive.DrawRectangle2dAs(SysScreen.kAppViewCenter, SysScreen.kAppViewSize, 0, new Color4f(m_color, alpha));
    }

    /// <summary>Two bands meet in the middle.</summary>
    private void DrawMask(float rate)
    {
        Vector2 view = SysScreen.kAppViewSize;
        var size = new Vector2(view.X, view.Y / 2 * rate);
        VcgPrimitive.DrawRectangle2dAs(size / 2, size, 0, m_color);
        VcgPrimitive.DrawRectangle2dAs(view - size / 2, size, 0, m_color);
    }
}
