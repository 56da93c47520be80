/*
 * Draws a grid with one row for each kind of transition and one column for each moment in
 * s_frames. Setup gives every cell a SysTransition of its own and steps it to its moment, and Draw
 * renders these without updating them, so the pictures stand still. Setup has to run before Draw,
 * which reads the array that Setup fills. The constructor's flag chooses whether the cells show
 * the closing or the opening half.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Playtest;

/// <summary>Every kind of transition at several moments, each in a screen of its own.</summary>
public sealed class TransitionsPage(bool isOpening) : GalleryPage
{
    private const float kDuration = 20;
    private const float kTop = 40;
    private const float kLabelHeight = 14;

    /// <summary>
    /// The mask and the fade are given kDuration, 20 frames, so for them 24 and 28 lie past that
    /// time.
    /// </summary>
    private static readonly int[] s_frames = [2, 6, 10, 14, 18, 24, 28];

    private static readonly (string Name, Action<SysTransition> Close)[] s_kinds =
    [
        ("belts", transition => transition.CloseBelt(CmnAppearance.kTransitionBeltColor)),
        ("mask", transition => transition.CloseMask(CmnAppearance.kTransitionBeltColor, kDuration)),
        ("hexagons", transition => transition.CloseHexMask(CmnAppearance.kTransitionBeltColor)),
        ("fade", transition => transition.StartFadeOut(CmnAppearance.kTransitionBeltColor, kDuration)),
    ];

    private readonly SysTransition[,] m_transitions = new SysTransition[s_kinds.Length, s_frames.Length];

    public override string Title => isOpening ? "Transitions: opening" : "Transitions: closing";

    public override void Setup()
    {
        for (int kind = 0; kind < s_kinds.Length; kind++)
        {
            for (int i = 0; i < s_frames.Length; i++)
            {
                var transition = new SysTransition();
                s_kinds[kind].Close(transition);
                // An opening starts from a finished closing, so the transition is run to its end
                // first; the frames stepped below then count from StartEnd.
                if (isOpening)
                {
                    while (!transition.IsEnd()) transition.Update(1);
                    transition.StartEnd(-1);
                }
                for (int frame = 0; frame < s_frames[i]; frame++) transition.Update(1);
                m_transitions[kind, i] = transition;
            }
        }
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        Rect4f view = ApScreen.Instance.GetAppViewViewport();
        var cell = new Vector2(320f / s_frames.Length, (568 - kTop) / s_kinds.Length);
        // One factor for both axes keeps the screen's proportions. With seven columns a cell is
        // about 45.7 wide, and 3 of that stays free as a gap.
        Vector2 size = SysScreen.kAppViewSize * ((cell.X - 3) / SysScreen.kAppViewSize.X);
        for (int kind = 0; kind < s_kinds.Length; kind++)
        {
            for (int i = 0; i < s_frames.Length; i++)
            {
                Vector2 center = new Vector2((i + 0.5f) * cell.X, kTop + kind * cell.Y + kLabelHeight + size.Y / 2);
                VcgPrimitive.DrawRectangle2d(center, size, 0, new Color4f(0.1f, 0.3f, 0.4f));
                Vector2 scale = new Vector2(view.w, view.h) / SysScreen.kAppViewSize;
                // Places on the page count downwards but the viewport counts from the bottom, so
                // this is the lower left corner of the picture, scaled from page units to those of
                // the view.
                Vector2 corner = new Vector2(center.X - size.X / 2, 568 - center.Y - size.Y / 2) * scale;
                var place = new Rect4f(view.x + corner.X, view.y + corner.Y, size.X * scale.X, size.Y * scale.Y);
                VcgDraw.SetViewport(place);
                VcgDraw.SetScissor(place);
                m_transitions[kind, i].Draw();
                // Scissor and viewport go back to the whole page before the label and the next
                // cell, which are placed in page coordinates.
                VcgDraw.SetScissor(false);
                VcgDraw.SetViewport(view);
                labels.AddSmall(center.X, center.Y + size.Y / 2 + 6, $"{s_frames[i]}", cell.X);
            }
            labels.Add(4, kTop + kind * cell.Y + 4, s_kinds[kind].Name);
        }
    }
}
