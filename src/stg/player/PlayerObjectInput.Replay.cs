namespace Quorvane.Stg;

public sealed partial class PlayerObjectInput
{
    /// <summary>The stick was tilted in the frame, so that its movement is played back as the stick's.</summary>
    private const RPL_FRAME_FLAG kStick = RPL_FRAME_FLAG.kDUMMY_15;

    private const int kKeyShift = (int)RPL_FRAME_FLAG.kKey_SHIFT;
    private const uint kAllKeys = (1u << (int)Key.kNum) - 1;

    private int m_replay_move_x;
    private int m_replay_move_y;
    private uint m_replay_touches;
    private uint m_replay_game_key;
    private bool m_is_replay_stick;

    public void SetReplay(bool isReplay) => m_spec.m_is_replay = isReplay;

    /// <summary>What the next update plays back.</summary>
    public void SetReplayFrame(int moveX, int moveY, uint flag)
    {
        m_replay_move_x = moveX;
        m_replay_move_y = moveY;
        m_replay_touches = flag & (uint)RPL_FRAME_FLAG.kTouch_MASK;
        m_replay_game_key = (flag >> kKeyShift) & kAllKeys;
        m_is_replay_stick = (flag & (uint)kStick) != 0;
    }

    /// <summary>The movement of this frame as it is recorded.</summary>
    public void GetMoveCompressed(out int x, out int y)
    {
        x = m_move_compressed_x;
        y = m_move_compressed_y;
    }

    /// <summary>Touches, keys and stick of this frame as <see cref="RPL_FRAME_FLAG"/> bits.</summary>
    public uint GetReplayFlag() =>
        m_touches.Held | (m_game_key.Held << kKeyShift) | (m_is_stick ? (uint)kStick : 0u);
}
