/*
 * Keeps the game speed of the extra modes, which collected items raise and time wears down. In
 * each update SlowDown comes first, SpeedUp follows through CountItems, and LimitGameSpeed runs
 * last, so that the bounds hold whatever the steps before it did.
 */
namespace Quorvane.Game;

// The acceleration mode: the better the play goes, the faster it runs.
public sealed partial class GmEndlessMode
{
    private const double kGameSpeedMin = 0.75;
    private const double kGameSpeedMax = 2;
    private const double kSpeedRateByBomb = 0.9;
    private const double kSpeedRateByBoss = 0.75;

    private double m_game_speed = 1;
    private double m_top_speed = 1;

    public float getGameSpeedReq() => (float)m_game_speed;

    public float getGameSpeedMin() => (float)kGameSpeedMin;

    public float getGameSpeedMax() => (float)kGameSpeedMax;

    /// <summary>The speed of the world right now: slower while the player only looks on.</summary>
    public float getGameSpeed()
    {
        GmPlayer player = GmWorld.Instance.Player;
        // Tested before the lack of control, so a bomb runs at 1 even while the player can't
        // steer.
        if (player.Rest <= 0 || player.IsBombing()) return 1f;
        return player.IsNoControl() ? getGameSpeedMin() : getGameSpeedReq();
    }

    private void SpeedUp(double items) => m_game_speed += Lerp(0.0001, 0.0003, m_game_speed - 1) * items;

    private void SlowDown(float elapsed)
    {
        const double fast = 1.5;
        // The decay grows with the speed and steps up past 1.5: 0.000105 per frame at 1.5, but
        // 0.0005 at 2.
        double decay = m_game_speed <= fast
            ? Lerp(0.00001, 0.0002, m_game_speed - 1)
            : Lerp(0.00015, 0.0005, (m_game_speed - fast) * 2);
        m_game_speed -= decay * elapsed;
    }

    private void LimitGameSpeed()
    {
        m_game_speed = Math.Clamp(m_game_speed, Math.Min(m_top_speed, 1), kGameSpeedMax);
        m_top_speed = Math.Max(m_game_speed, m_top_speed);
    }
}
