namespace Quorvane.Audio;

/// <summary>
/// Spaces out an effect that is asked for in nearly every frame, and lets it sound a little higher or lower each time.
/// The same wave from frame to frame would melt into one buzzing tone.
/// </summary>
internal sealed class SeThinning(int leastFrames, params float[] pitches)
{
    private int m_frame = -leastFrames;
    private int m_turn;

    /// <summary>The pitch of a play in this frame; none when the last one is too near. Plays of one frame are alike.</summary>
    public float? TakePitch(int frame)
    {
        if (frame != m_frame)
        {
            if (frame - m_frame < leastFrames) return null;
            m_frame = frame;
            m_turn = (m_turn + 1) % pitches.Length;
        }
        return pitches[m_turn];
    }
}
