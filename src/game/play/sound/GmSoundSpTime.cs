/*
 * Start and End only leave a request; Update, called once a frame, turns it into a glide of the
 * low-pass cut-off and sends the result to the sound system. A start takes effect at the next
 * Update, an end waits for a bar to begin or for the music to stop. Glides are measured in musical
 * time, so their length follows the music rather than the frame rate.
 */
using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>Muffles the music while the time special runs, and clears it again from the start of a bar.</summary>
public sealed class GmSoundSpTime
{
    private const float kLowpassSrc = 22000f;
    private const float kLowpassDest = 1000f;

    // In bars
    private const float kEffectStartDuration = 0.25f;
    private const float kEffectEndDuration = 1f;

    private bool m_is_wait_effect_start;
    private bool m_is_wait_effect_end;

    // The glide from one cut-off to another; times in units of the music
    private bool m_is_lerping_effect;
    private string m_music_name = "";
    private float m_musical_time;
    private float m_start_musical_time;
    private float m_duration;
    private float m_lowpass_src;
    private float m_lowpass_dest;

    /// <summary>In hertz.</summary>
    private float m_lowpass_cutoff = kLowpassSrc;

    public void Start()
    {
        // A new start also cancels an end that still waits for its bar, so the music stays
        // muffled.
        m_is_wait_effect_start = true;
        m_is_wait_effect_end = false;
    }

    public void End()
    {
        m_is_wait_effect_end = !m_is_wait_effect_start; // what hasn't begun needn't end
        m_is_wait_effect_start = false;
    }

    public void Reset()
    {
        m_is_wait_effect_start = m_is_wait_effect_end = m_is_lerping_effect = false;
        m_lowpass_cutoff = kLowpassSrc;
        // Sent at once, so the sound is clear without waiting for the next Update.
        ApplyCutoff();
    }

    public void Update()
    {
        if (m_is_wait_effect_start)
        {
            m_is_wait_effect_start = false;
            GlideTo(kLowpassDest, kEffectStartDuration);
        }
        // Without playing music no bar would ever begin, so the request is carried out right away.
        if (m_is_wait_effect_end && (!Music.IsPlayingSafe || IsNearBarStart()))
        {
            m_is_wait_effect_end = false;
            GlideTo(kLowpassSrc, kEffectEndDuration);
        }
        if (m_is_lerping_effect) Glide();
        ApplyCutoff();
    }

    private static bool IsNearBarStart() => Music.IsNearChangedSafe && Music.NearSafe is { Beat: 0, Unit: 0 };

    private void GlideTo(float cutoff, float bars)
    {
        // Already there, as when End comes without an earlier Start: no glide is needed.
        if (m_lowpass_cutoff == cutoff) return;
        m_is_lerping_effect = true;
        m_music_name = Music.MusicNameSafe;
        m_musical_time = m_start_musical_time = Music.MusicalTimeSafe;
        m_duration = Music.UnitPerBar * bars;
        // Starts from the present cut-off, which may lie halfway through an earlier glide, so the
        // sound doesn't jump.
        m_lowpass_src = m_lowpass_cutoff;
        m_lowpass_dest = cutoff;
    }

    private void Glide()
    {
        // Stays 1 when the music has stopped or changed, which puts the cut-off at its goal at
        // once and ends the glide.
        float rate = 1f; // another piece has nothing to do with it
        if (Music.IsPlayingSafe && Music.MusicNameSafe == m_music_name)
        {
            float time = Music.MusicalTimeSafe;
            // Shifts the start by the same jump to keep the elapsed time: start 100, last time
            // 110, now 20 gives start 10, so 10 units still count as elapsed.
            if (time < m_start_musical_time) m_start_musical_time += time - m_musical_time; // the piece has looped
            m_musical_time = time;
            rate = VclMath.Clamp((time - m_start_musical_time) / m_duration, 0f, 1f);
        }
        // Halfway through the muffling from 22000 to 1000 this gives 11500.
        m_lowpass_cutoff = VclMath.Lerp(m_lowpass_src, m_lowpass_dest, rate);
        m_is_lerping_effect = rate < 1f;
    }

    private void ApplyCutoff() => VcgSoundMng.SetParameter("LowpassCutoff", m_lowpass_cutoff);
}
