using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Takes a picture of the play at its busiest moments. A gauge fills while much happens; all its chances are cosmetic,
/// so that no picture changes a replay.
/// </summary>
public sealed partial class GmMain
{
    private const float kScreenShotInterval = 900f;
    private const float kScreenShotGaugeMax = 100f;

    // By difficulty: how much makes a screen busy
    private static readonly int[] kSSGauge_BltsNum = [100, 100, 200, 250, 350];
    private static readonly int[] kSSGauge_ItemNum = [100, 100, 150, 200, 250];

    private bool m_req_take_screen_shot;
    private bool m_is_ss_no_wait;
    private VcgRenderTexture? m_ss_rt;
    private float m_screen_shot_gauge;
    private float m_screen_shot_delay;
    private float m_screen_shot_time; // since the last picture

    /// <summary>Without waiting the picture is taken at the next game step, however soon after the last one.</summary>
    public void ReqScreenShot(bool isNoWait)
    {
        m_req_take_screen_shot = true;
        m_is_ss_no_wait |= isNoWait;
    }

    /// <summary>The picture is not taken before the delay is over.</summary>
    public void AddScreenShotGauge(float val, float delay)
    {
        m_screen_shot_gauge += StgKit.IsJamSlow() ? 2f * val : val;
        m_screen_shot_delay = MathF.Max(m_screen_shot_delay, delay);
    }

    private void ResetScreenShot()
    {
        const float gaugeMin = 70f;
        const float gaugeMax = 95f;
        CmnResource.Instance.ClearScreenShot();
        m_screen_shot_gauge = VclRandom.RandfBound(gaugeMin, gaugeMax);
        m_screen_shot_delay = 0f;
        m_screen_shot_time = kScreenShotInterval;
    }

    private void UpdateScreenShot()
    {
        int busy = StgKit.GetEnemyBulletTotalNum() + 2 * StgKit.GetEnemyNum();
        if (m_screen_shot_delay > 0f) m_screen_shot_delay -= StgKit.GetGameSpeed();
        if (m_screen_shot_gauge >= kScreenShotGaugeMax && m_screen_shot_delay <= 0f) UseFullGauge(busy);
        else if (!StgKit.IsTimeStop()) FillGauge(busy);
        AnswerScreenShotRequest();
    }

    private void UseFullGauge(int busy)
    {
        const float keptWhenEmpty = 0.85f;
        if (busy == 0)
        {
            m_screen_shot_gauge *= keptWhenEmpty;
            return;
        }
        ReqScreenShot(isNoWait: false);
        m_screen_shot_delay = 0f;
    }

    private void FillGauge(int busy)
    {
        (float min, float max) = GetGaugeGain(busy);
        if (max > 0f) AddScreenShotGauge(VclRandom.RandfBound(min, max), delay: 0f);
    }

    private (float Min, float Max) GetGaugeGain(int busy)
    {
        const int busyInShake = 30;
        int difficulty = (int)m_spec.m_difficulty;
        if (StgKit.IsCameraShaking()) return GmWorld.Instance.Player.IsBombing() || busy >= busyInShake ? (0f, 0.1f) : default;
        if (StgKit.IsJamSlow()) return (0.02f, 0.13f);
        if (busy >= kSSGauge_BltsNum[difficulty]) return (0.02f, 0.08f);
        return busy + StgKit.GetItemNum() >= kSSGauge_ItemNum[difficulty] ? (0.01f, 0.05f) : default;
    }

    private void AnswerScreenShotRequest()
    {
        if (!m_req_take_screen_shot)
        {
            m_screen_shot_time++;
            return;
        }

        m_req_take_screen_shot = false;
        if (!m_is_ss_no_wait && m_screen_shot_time <= kScreenShotInterval)
        {
            m_screen_shot_gauge /= 2f;
            return;
        }
        TakeScreenShot();
    }

    /// <summary>Of the frame that is drawn next.</summary>
    public void TakeScreenShot()
    {
        m_ss_rt = CmnResource.Instance.ScreenShot(m_stage);
        m_is_ss_no_wait = false;
        m_screen_shot_time = 0f;
        m_screen_shot_gauge = 0f;
    }
}
