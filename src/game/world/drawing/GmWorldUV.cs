using Quorvane.App;
using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>
/// Chooses the part of the world that stage art shows on its surfaces: the surroundings of the ship or of an enemy, or
/// everything. It chooses anew every other bar.
/// </summary>
public sealed class GmWorldUV
{
    private const float kHalfWindow = 0.3f;
    private const int kSwitchFrames = 60; // without music

    private _UVType m_uv_type = _UVType.kWhole;
    private float m_time;

    private enum _UVType
    {
        kPlayer = 0,
        kEnemy = 1,
        kWhole = 2,
        kNum = 3,
    }

    // Corners of the part, from 0 to 1
    public Vector2 UV1 { get; private set; }
    public Vector2 UV2 { get; private set; } = Vec2f.One;

    public void Update(float elapsed)
    {
        m_time += elapsed;
        if (IsSwitchMoment()) Switch();
        else if (m_uv_type == _UVType.kPlayer) ShowAround(GmWorld.Instance.Player.GetGlobalPos2f());
    }

    private bool IsSwitchMoment()
    {
        if (!Music.IsPlayingSafe) return (int)m_time % kSwitchFrames == 0;
        return Music.IsNearChangedSafe && Music.NearSafe is { Unit: 0, Beat: 0 } near && near.Bar % 2 == 0;
    }

    private void Switch()
    {
        m_uv_type = (_UVType)VclRandom.RandiUniform((int)_UVType.kNum);
        // Music decides when this is asked, and music isn't part of a replay.
        GmEnemy? enemy = m_uv_type == _UVType.kEnemy ? GmWorld.Instance.GetRandomEnemy(isUseGmRandom: false) : null;
        if (m_uv_type == _UVType.kPlayer)
        {
            ShowAround(GmWorld.Instance.Player.GetGlobalPos2f());
        }
        else if (enemy != null)
        {
            ShowAround(enemy.GetGlobalPos2f());
        }
        else
        {
            m_uv_type = _UVType.kWhole;
            (UV1, UV2) = (Vec2f.Zero, Vec2f.One);
        }
    }

    private void ShowAround(Vector2 pos)
    {
        Vector2 first = Vector2.Clamp(
            pos / SysScreen.kGameWorldSize - Vec2f.New(kHalfWindow), Vec2f.Zero, Vec2f.New(1f - 2f * kHalfWindow));
        (UV1, UV2) = (first, first + Vec2f.New(2f * kHalfWindow));
    }
}
