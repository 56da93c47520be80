/*
 * Passes passing changes of sound, scroll and mask color on to m_moods, which keeps them, and
 * notices such as countdowns on to m_game_info, which shows them. NotifyExtend and NotifyBonus
 * also reach into the play: the first gives the player lives, the second can bring a bomb carrier.
 */
using Quorvane.Audio;

namespace Quorvane.Game;

// What levels and scenes change for a while, and the signs that they set on the background.
public sealed partial class GmWorld
{
    private readonly GmWorldMoods m_moods;

    /// <summary>Effects are as loud as <see cref="ChangeRestrictiveSeVolTo"/> says.</summary>
    public bool RestrictiveSe
    {
        get => m_moods.RestrictiveSe;
        set => m_moods.RestrictiveSe = value;
    }

    public bool SilentSe
    {
        get => m_moods.SilentSe;
        set => m_moods.SilentSe = value;
    }

    public void ChangeScrollSpeed(float speed, float duration) => m_moods.ChangeScrollSpeed(speed, duration);

    public void ChangeRestrictiveSeVolTo(float vol, float duration) => m_moods.ChangeRestrictiveSeVolTo(vol, duration);

    public void ChangeMaskColor(Color4f color, float duration) => m_moods.ChangeMaskColor(color, duration);

    public void NotifyStartDispRepeatTime(float repeatFrame, bool isCountDown) =>
        m_game_info.StartDispRepeatTime(repeatFrame, isCountDown);

    public void NotifyEndDispRepeatTime() => m_game_info.EndDispRepeatTime();

    public void NotifyStartCountDown() => m_game_info.StartCountDown();

    public void NotifyStopCountDown() => m_game_info.StopCountDown();

    public void NotifyExtend(int extend)
    {
        m_player.Extend(extend);
        m_game_info.StartDispExtend();
    }

    public void NotifyBonus(bool isCreateBombCarrier)
    {
        m_game_info.StartDispBonus();
        // The carrier is only tried for when it is asked for, and the sound follows only when
        // CreateBombCarrier reports success.
        if (isCreateBombCarrier && GmBombCarrier.CreateBombCarrier(1)) CmnSound.PlaySe(CmnSeType.kBombCarrierAppear);
    }
}
