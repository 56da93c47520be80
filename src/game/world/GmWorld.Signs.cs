/*
 * Gives the player extra lives and announces them, and announces bonuses, which can bring a bomb
 * carrier with its own sound.
 */
using Quorvane.Audio;

namespace Quorvane.Game;

// Lives and bonuses, which show on the background.
public sealed partial class GmWorld
{
    public void NotifyExtend(int extend)
    {
        m_player.Extend(extend);
        GameInfo.StartDispExtend();
    }

    public void NotifyBonus(bool isCreateBombCarrier)
    {
        GameInfo.StartDispBonus();
        if (isCreateBombCarrier && GmBombCarrier.CreateBombCarrier(1)) CmnSound.PlaySe(CmnSeType.kBombCarrierAppear);
    }
}
