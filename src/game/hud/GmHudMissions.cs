/*
 * Lists missions in two columns, each with a title, a count against its goal and a bar. AddAll
 * picks them from the stage's spec and fixes title, font and goal; Update then fetches the current
 * counts, and Draw shows what was stored. The text and rate of a count change only in
 * _MissionInfo.SetCount, so a mission needs one call of it before it has a count to draw.
 * MakePreview sets its counts by hand and does not ask GmMission.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>Up to four missions of the stage, with what is done of them. A stage's first play shows none.</summary>
public sealed class GmHudMissions
{
    private const int kMissionMax = 4;
    private const float kRowDistance = 30;
    private const float kFewShift = 10;
    private const string kHiddenTitle = "? ? ? ?";

    private static readonly Vector2 kOffsetPos = new(20, -75);
    private static readonly Vector2 kRightColumn = new(148, 0);
    private static readonly Vector2 kFontSize = new(6.3030305f, 8);
    private static readonly Vector2 kCountOffset = new(10, 12);
    private static readonly Vector2 kBarOffset = new(0, 17.5f);
    private static readonly Vector2 kBarSize = new(130, 2);
    private const float kSlant = 2;
    private const float kJapaneseHeight = 15;

    private static readonly Color4f kBaseColor = new(0f, 0.25f);
    private static readonly Color4f kCurColor = new(0.1f, 0.8f, 0.8f);
    private static readonly Color4f kRestColor = new(0.1f, 0.6f, 0.6f, 0.35f);
    private static readonly Color4f kDoneColor = Color4f.FromU32(0xFF1060FF);

    /// <summary>
    /// Kept in the order drawn. kMissionMax is just the first capacity here; the limit itself is
    /// held by the loop in AddAll.
    /// </summary>
    private readonly List<_MissionInfo> m_mission_info = new(kMissionMax);

    /// <summary>Two examples for the settings.</summary>
    public static GmHudMissions MakePreview()
    {
        var missions = new GmHudMissions();
        missions.Add(CmnMissionType.kGeneral_Item, isHidden: false, goal: 2000).SetCount(1500);
        missions.Add(CmnMissionType.kDestruction, isHidden: false, goal: 999).SetCount(999);
        return missions;
    }

    public void AddAll(GmSpec spec)
    {
        CmnMissionLevelSpec? missions = spec.m_mission_spec;
        for (int i = 0; i < CmnMissionSpec.GetMissionNum(missions) && m_mission_info.Count < kMissionMax; i++)
        {
            CmnMissionUnitSpec unit = missions!.m_mission[i];
            // Counts are fetched by type, so a second mission of the same type would only repeat a
            // row. Skipped missions take none of the four places.
            if (!CmnMission.GetMissionSpec(unit.m_type).m_is_show_hud || IsListed(unit.m_type)) continue;
            // i is the place in the stage's spec, not in this list, as skipped missions make the
            // two differ. The title is chosen here once, so a success during play does not reveal
            // it.
            bool isHidden = unit.m_is_secret && ApMain.Instance.GetMissionSuccessCount(spec.m_stage, i) == 0;
            Add(unit.m_type, isHidden, GmMission.Instance?.GetGoalCount(unit.m_type) ?? 0);
        }
        // Fills in the counts at once, so that the first frame has them to draw.
        Update();
    }

    public void Update()
    {
        if (GmMission.Instance == null) return;
        foreach (_MissionInfo mission in m_mission_info) mission.SetCount(GmMission.GetCurCount(mission.Type));
    }

    public void Draw(GmHudText text, GmHudLayout layout)
    {
        for (int i = 0; i < m_mission_info.Count; i++)
        {
            // Whole division gives the row: the fourth mission stands at 168, -45. One or two
            // missions make a single row, which is moved down from -75 to -65.
            Vector2 offset = kOffsetPos + new Vector2(0, i / 2 * kRowDistance);
            if (i % 2 != 0) offset += kRightColumn;
            if (m_mission_info.Count <= 2) offset.Y += kFewShift;
            Draw(m_mission_info[i], offset, text, layout);
        }
    }

    private _MissionInfo Add(CmnMissionType type, bool isHidden, int goal)
    {
        string title = isHidden ? kHiddenTitle : CmnLocalization.GetStringMission(CmnMission.GetMissionSpec(type).m_hud_text);
        // The question marks of a hidden title are drawn with the Latin font even in Japanese.
        var mission = new _MissionInfo(type, title, !isHidden && ApMain.Instance.IsJapanese, goal);
        m_mission_info.Add(mission);
        return mission;
    }

    private bool IsListed(CmnMissionType type) => m_mission_info.Exists(mission => mission.Type == type);

    private static void Draw(_MissionInfo mission, Vector2 offset, GmHudText text, GmHudLayout layout)
    {
        Vector2 rate = layout.InWorldRate;
        Vector2 pos = layout.CalcInWorldPos(offset);
        if (mission.IsJapanese)
        {
            text.SetUnicodeHeight(kJapaneseHeight, rate);
            CmnAppearance.DrawStringLeft(text.Unicode, pos, mission.Title, GmHudText.kFront, GmHudText.kBack);
        }
        else
        {
            GmHudText.Left(text.Latin, mission.Title, pos, kFontSize * rate, GmHudText.kFront, GmHudText.kBack);
        }
        Color4f color = mission.Rate >= 1 ? GmHudText.kDone : GmHudText.kFront;
        GmHudText.Left(text.Latin, mission.Count, pos + kCountOffset * rate, kFontSize * rate, color, GmHudText.kBack);
        DrawBar(pos + kBarOffset * rate, rate, mission.Rate);
    }

    private static void DrawBar(Vector2 pos, Vector2 rate, float filled)
    {
        VcgPrimitive.SetState();
        Vector2 size = kBarSize * rate;
        // The backing reaches one unit beyond the bar all round, 132 by 4 at rate 1. Only x is
        // moved, because DrawPart already centres the height on pos.
        DrawPart(pos - new Vector2(rate.X, 0), size + 2 * rate, 0, 1, rate.X, kBaseColor);
        DrawPart(pos, size, 0, filled, rate.X, filled >= 1 ? kDoneColor : kCurColor);
        DrawPart(pos, size, filled, 1, rate.X, kRestColor);
    }

    /// <summary>From the middle of the bar's left end; its upper edge is shifted to the right.</summary>
    private static void DrawPart(Vector2 pos, Vector2 size, float from, float to, float slantRate, Color4f color)
    {
        // Drops the filled part at 0 and the rest at 1. In between, both parts share the same
        // slant and so meet along one line.
        if (from >= to) return;
        float left = pos.X + size.X * from;
        float right = pos.X + size.X * to;
        float slant = kSlant * slantRate;
        float top = pos.Y - size.Y / 2;
        float bottom = pos.Y + size.Y / 2;
        GmHudShape.Quad(
            new Vector2(left + slant, top), new Vector2(right + slant, top), new Vector2(right, bottom), new Vector2(left, bottom),
            color);
    }

    private sealed class _MissionInfo(CmnMissionType type, string title, bool isJapanese, int goal)
    {
        private const int kCapacity = 32;

        /// <summary>
        /// Starts at -1 so that a first count of 0 is still written.
        /// </summary>
        private int m_count = -1;

        public readonly CmnMissionType Type = type;
        public readonly string Title = title;
        public readonly bool IsJapanese = isJapanese;

        /// <summary>"1500 / 2000"</summary>
        public readonly VclString Count = new(kCapacity);

        public float Rate { get; private set; }

        public void SetCount(int count)
        {
            if (count == m_count) return;
            m_count = count;
            // 1500 of 2000 gives 0.75, and 2500 stays at 1. A goal below 1 cannot be divided by;
            // it counts as done and shows the count alone.
            Rate = goal >= 1 ? MathF.Min((float)count / goal, 1) : 1;
            Count.Set(count);
            if (goal >= 1) Count.Append(" / ").Append(goal);
        }
    }
}
