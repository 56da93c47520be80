/*
 * Builds the tree of timed actions behind the entrance of the result screen. The fields are
 * animated scales, colours, positions and rates, and the tracks made here move them over time.
 * SetTransitionIn runs the picture and its darkening beside a sequence that opens the screen,
 * waits, and then starts the content tracks, which are staggered by their own waits. A wait inside
 * a group counts from the start of that group, so shifting an outer step shifts all within it. The
 * mission count and m_update_task must be set before, as the order in Setup ensures.
 */
using Quorvane.Audio;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// How the screen builds itself up: the picture of the play comes down, panels rush in and swing into place, numbers count up.
public sealed partial class MnChapterResult
{
    private const float kOutside = -320;
    private const float kPointBarY = 478;
    private const float kApY = 504;
    private const int kIconNum = 4;
    /// <summary>
    /// Caps the length of the count, which otherwise takes a frame per point: 40 points take 40
    /// frames, 250 take 100.
    /// </summary>
    private const float kLongestPointCount = 100;
    /// <summary>
    /// Matches no swing, since their indices start at 0.
    /// </summary>
    private const int kNoSound = -1;

    /// <summary>
    /// Swings are offsets from the x reached so far, not positions. They need not add up to the
    /// resting place, because MakeLanding ends with an absolute step.
    /// </summary>
    private static readonly (float By, float Frames)[] kLabelSwings = [(-50, 1), (30, 1), (-15, 1)];
    private static readonly (float By, float Frames)[] kPanelSwings = [(-35, 2), (30, 2), (-25, 1), (20, 1), (-15, 1), (10, 1)];
    private static readonly (float By, float Frames)[] kRowSwings = [(-50, 2), (30, 2), (-20, 1), (15, 1), (-10, 1), (8, 1)];

    private readonly VclActionFloat m_ss_scale = new(2.5f);
    private readonly VclActionColor4f m_ss_color = new(Color4f.White);
    private readonly VclActionVec2f m_stage_base_pos = new(-160, 20);
    private readonly VclActionVec2f m_upper_base_pos = new(kOutside, 83);
    private readonly VclActionFloat[] m_icon_rate = MakeFloats(kIconNum);

    // By value: how far it has counted up, and how large its AP is.
    private readonly VclActionFloat[] m_term_disp_rate = MakeFloats(kTermNum);
    private readonly VclActionFloat[] m_term_ap_disp_rate = MakeFloats(kTermNum);

    /// <summary>
    /// Rows lie 40 apart, at 152, 192 and so on. Those from m_mission_num on get no landing track
    /// and stay at kOutside.
    /// </summary>
    private readonly VclActionVec2f[] m_mission_base_pos =
        [.. Enumerable.Range(0, CmnMissionSpec.kCmnMissionMax).Select(i => new VclActionVec2f(kOutside, 152 + 40 * i))];

    private readonly VclActionFloat[] m_mission_num_disp_rate = MakeFloats(CmnMissionSpec.kCmnMissionMax);
    private readonly VclActionVec2f m_mission_point_bar_pos = new(kOutside, kPointBarY);
    private readonly VclActionFloat m_mission_point_add_rate = new();
    private readonly VclActionVec2f m_ap_pos = new(kOutside, kApY);
    private readonly VclActionFloat m_ap_add_rate = new();

    private static VclActionFloat[] MakeFloats(int num)
    {
        var floats = new VclActionFloat[num];
        for (int i = 0; i < num; i++) floats[i] = new VclActionFloat();
        return floats;
    }

    private void SetTransitionIn()
    {
        // The content starts at frame 25, five frames before the picture lands. The last wait
        // holds the finished screen for 10 frames before the whole group ends.
        VclAction.SafeAssign(ref m_action, VclAction.Group(
            MakePictureTrack(),
            MakePictureColorTrack(),
            VclAction.Sequence(
                VclAction.Wait(5),
                VclAction.ActionBlock(static () =>
                {
                    SysTransition.Instance.StartEnd(-1);
                    CmnSound.PlaySe(CmnSeType.kHudStageClear);
                }),
                VclAction.Wait(20),
                MakeContentTracks(),
                VclAction.Wait(10))));
        m_update_task.SetMethod(UpdateTaskTransitionIn);
    }

    /// <summary>The picture of the play lands and trembles.</summary>
    private VclAction MakePictureTrack()
    {
        VclAction fall = VclAction.ActionToFloat(m_ss_scale, 1, 25);
        fall.TimingMode = VclActionTimingMode.kEaseIn;
        return VclAction.Sequence(
            VclAction.Wait(5), fall, PlaySeAction(CmnSeType.kEnemyImpact),
            VclAction.ActionToFloat(m_ss_scale, 1.1f, 3), VclAction.ActionToFloat(m_ss_scale, 1, 2),
            VclAction.ActionToFloat(m_ss_scale, 1.05f, 2), VclAction.ActionToFloat(m_ss_scale, 1, 1));
    }

    /// <summary>
    /// Starts 10 frames before the picture lands at frame 30 and ends at 45, after the trembling,
    /// which is over at 38.
    /// </summary>
    private VclAction MakePictureColorTrack()
    {
        const float kDark = 0.3f;
        Color4f font = CmnAppearance.kFontColor;
        VclAction darken =
            VclAction.ActionToColor4f(m_ss_color, new Color4f(font.r * kDark, font.g * kDark, font.b * kDark, font.a), 25);
        darken.TimingMode = VclActionTimingMode.kEaseOut;
        return VclAction.Sequence(VclAction.Wait(20), darken);
    }

    private VclAction MakeContentTracks()
    {
        VclBuffer<VclAction> tracks = VclAction.GetLargeBuffer();
        tracks.Add(MakeLanding(m_stage_base_pos, wait: 0, past: 190, rush: 5, kLabelSwings));
        // In one sequence, so the counters begin only when the upper panel rests, 19 frames into
        // the content: wait 5, rush 5, swings 8, last step 1.
        tracks.Add(VclAction.Sequence(
            MakeLanding(m_upper_base_pos, wait: 5, past: 180, rush: 5, kPanelSwings, soundAt: 3), MakeCounters()));

        // Counts only missions that paid, so the pops follow each other without gaps. If the first
        // and third of three pay, they pop at 53 and 58, and the point track starts at 60.
        int granted = 0;
        for (int i = 0; i < m_mission_num; i++)
        {
            int soundAt = i == 2 ? 2 : kNoSound; // one for all rows
            tracks.Add(MakeLanding(m_mission_base_pos[i], wait: 7 + 2 * i, past: 190, rush: 8, kRowSwings, soundAt));
            bool isPaid = Gain.m_mission_ap[i] > 0 || Gain.m_mission_point[i] > 0;
            if (isPaid) tracks.Add(MakePop(m_mission_num_disp_rate[i], wait: 53 + 5 * granted++));
        }
        tracks.Add(MakePointTrack(wait: 50 + 5 * granted));
        return VclAction.Group(tracks);
    }

    private VclAction MakePointTrack(float wait)
    {
        // With neither points nor AP to count, both pauses and both counts have length 0.
        bool isCounting = Gain.Points > 0 || m_ap_add > 0;
        // The AP bar trails the point bar by 4 frames, and counting waits for both to land. The AP
        // count comes last, after the points have run to their end.
        return VclAction.Sequence(
            VclAction.Group(
                MakeLanding(m_mission_point_bar_pos, wait, past: 190, rush: 8, kRowSwings, soundAt: 0),
                MakeLanding(m_ap_pos, wait + 4, past: 190, rush: 8, kRowSwings, soundAt: 0)),
            VclAction.Wait(isCounting ? 30 : 0),
            VclAction.ActionToFloat(m_mission_point_add_rate, 1, MathF.Min(Gain.Points, kLongestPointCount)),
            Gain.IsPointPassed ? PlaySeAction(CmnSeType.kPlyShield) : null,
            VclAction.Wait(isCounting ? 10 : 0),
            VclAction.ActionToFloat(m_ap_add_rate, 1, MathF.Min(m_ap_add, kLongestApCount)));
    }

    /// <summary>Icons, values and their AP, one after another.</summary>
    private VclAction MakeCounters()
    {
        const int kSoundingIcon = 1;
        VclBuffer<VclAction> tracks = VclAction.GetLargeBuffer();
        for (int i = 0; i < kIconNum; i++)
        {
            tracks.Add(VclAction.Sequence(
                VclAction.Wait(2 * i + 1),
                VclAction.ActionToFloat(m_icon_rate[i], 1.5f, 5), VclAction.ActionToFloat(m_icon_rate[i], 1, 1),
                i == kSoundingIcon ? PlaySeAction(CmnSeType.kHudResult) : null));
        }
        // Advances for every term but the time, even one without AP, so each keeps its slot: the
        // second such term pops at 21 whether or not the first popped at 16.
        int paid = 0;
        for (int i = 0; i < kTermNum; i++)
        {
            tracks.Add(VclAction.Sequence(VclAction.Wait(1 + 5 * i), VclAction.ActionToFloat(m_term_disp_rate[i], 1, 15)));
            if (i != kTimeTerm && Gain.m_term_ap[i] > 0) tracks.Add(MakePop(m_term_ap_disp_rate[i], wait: 16 + 5 * paid));
            if (i != kTimeTerm) paid++;
        }
        return VclAction.Group(tracks);
    }

    /// <summary>Rushes in past the middle and swings back into it.</summary>
    private static VclAction MakeLanding(
        VclActionVec2f pos, float wait, float past, float rush, (float By, float Frames)[] swings, int soundAt = kNoSound)
    {
        // Only x is animated; y stays as the field was built. With kRowSwings and past 190, x goes
        // through 140, 170, 150, 165, 155 and 163 before the last step.
        VclBuffer<VclAction> steps = VclAction.GetLargeBuffer();
        steps.Add(VclAction.Wait(wait));
        steps.Add(VclAction.ActionToFloat(pos.XObj, past, rush));
        for (int i = 0; i < swings.Length; i++)
        {
            // Sounds before swing i, so 0 means the moment of the farthest reach.
            if (i == soundAt) steps.Add(PlaySeAction(CmnSeType.kHudResult));
            steps.Add(VclAction.ActionByFloat(pos.XObj, swings[i].By, swings[i].Frames));
        }
        // Absolute, so every landing rests at the same x whatever its swings add up to.
        steps.Add(VclAction.ActionToFloat(pos.XObj, CmnAppearance.kBasicButtonX, 1));
        return VclAction.Sequence(steps);
    }

    /// <summary>
    /// Overshoots to 2.2, dips to 0.5 and settles at 1, all in 7 frames that begin with the sound.
    /// </summary>
    private static VclAction MakePop(VclActionFloat rate, float wait) => VclAction.Sequence(
        VclAction.Wait(wait), PlaySeAction(CmnSeType.kHudResult),
        VclAction.ActionToFloat(rate, 2.2f, 3), VclAction.ActionToFloat(rate, 0.5f, 3), VclAction.ActionToFloat(rate, 1, 1));

    /// <summary>
    /// Wrapped in an action so that the sound plays when the sequence gets there, not while the
    /// tracks are being built.
    /// </summary>
    private static VclAction PlaySeAction(CmnSeType type) => VclAction.ActionBlock(() => CmnSound.PlaySe(type));
}
