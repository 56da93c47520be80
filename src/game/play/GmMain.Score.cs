using Quorvane.App;

namespace Quorvane.Game;

public sealed partial class GmMain
{
    private const uint kShotContactScore = 3;
    private const uint kLaserContactScore = 1;

    private int m_score_extend_count;

    /// <summary>Returns the points that were added, which the multiplier may have raised.</summary>
    public uint AddScore(uint score, bool isMulti)
    {
        uint points = isMulti ? (uint)((m_stats.GetScoreMulti() * 0.01f + 1f) * score) : score;
        m_stats.NotifyAddScore(points);
        return points;
    }

    public void AddScoreMulti(float multi)
    {
        if (multi <= 0f) return;
        m_stats.NotifyAddScoreMulti(multi);
        m_hud.NotifyAddScoreMulti();
    }

    /// <summary>The HUD counts up to the new multiplier.</summary>
    public void AddScoreMultiWithAnimation(float multi)
    {
        if (multi <= 0f) return;
        float before = m_stats.GetScoreMulti();
        AddScoreMulti(multi);
        m_hud.NotifyScoreMultiAnimation(multi, before);
    }

    /// <summary>The score that brings the next life.</summary>
    public ulong GetNextExtendScore() => ExtendScoreEvery * ((ulong)m_score_extend_count + 1);

    /// <summary>At most as many lives a step as the ship can hold; the rest follows.</summary>
    private void ExtendByScore()
    {
        GmWorld world = GmWorld.Instance;
        int lives = 0;
        while (lives < world.Player.RestMax && m_stats.GetScore() >= GetNextExtendScore())
        {
            m_score_extend_count++;
            lives++;
        }
        if (lives > 0) world.NotifyExtend(lives);
    }

    private ulong ExtendScoreEvery => ApDefinition.kExtendScoreEvery[(int)m_spec.m_difficulty];
}
