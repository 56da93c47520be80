/*
 * Checks for each kind of transition how many frames it takes to cover the screen and to open it
 * again. A case closes the transition, counts with UpdateToEnd, calls StartEnd and counts once
 * more.
 */
using Quorvane.Ui;

namespace Quorvane.Tests.Ui;

public class TransitionTests
{
    private static readonly Color4f s_color = Color4f.Red;

    private readonly SysTransition m_transition = new();

    /// <summary>
    /// The two numbers are the frames for closing and for opening. A change of speed in a
    /// transition must be matched here.
    /// </summary>
    public static readonly TheoryData<string, Action<SysTransition>, int, int> Kinds = new()
    {
        { "belts", t => t.CloseBelt(s_color), 31, 32 },
        { "hexagons", t => t.CloseHexMask(s_color), 26, 27 },
        { "fade", t => t.StartFadeOut(s_color, 8), 9, 10 },
        { "mask", t => t.CloseMask(s_color, 0), 1, 2 },
    };

    /// <summary>Scenes wait for the end; a frame too few would show them uncovered.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void TheScreenStaysCoveredUntilTheNewSceneOpensIt(string kind, Action<SysTransition> close, int closing, int opening)
    {
        Assert.True(m_transition.IsClosed(), kind);
        close(m_transition);
        // Closing has only begun, even for the mask with a time of 0, which needs one Update.
        Assert.False(m_transition.IsEnd() || m_transition.IsClosed());
        Assert.Equal(closing, UpdateToEnd());
        Assert.True(m_transition.IsClosed());
        m_transition.Update(1);
        Assert.True(m_transition.IsClosed());

        m_transition.StartEnd(-1);
        Assert.Equal(opening, UpdateToEnd());
        Assert.True(m_transition.IsOpened());
        m_transition.StartEnd(-1);
        Assert.True(m_transition.IsOpened()); // nothing is left to open
    }

    private int UpdateToEnd()
    {
        for (int frame = 1; ; frame++)
        {
            // Update comes before the check, so the frame that ends is counted and the least
            // result is 1.
            m_transition.Update(1);
            if (m_transition.IsEnd()) return frame;
        }
    }
}
