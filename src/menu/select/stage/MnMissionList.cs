/*
 * Prepares and draws the mission rows of one stage. SetStage looks up the texts, points and
 * success counts once and keeps them converted in m_missions; Draw only reads them, frame after
 * frame. SetStage has to run again when the stage or its success counts change. Before the first
 * call the list is empty and Draw shows no rows.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>The missions of a stage: what is done has a mark. Texts are prepared when the stage is chosen.</summary>
public sealed class MnMissionList(GeFontUnicode unicode_font, GeFont point_font)
{
    /// <summary>
    /// The same for each mission, however long its text. Two lines, at 0 and 16, fit; a third at 32
    /// would run into the next row at 37.
    /// </summary>
    private const float kRowDistance = 37f;
    private const float kTextHeight = 17f;
    private const float kLineDistance = 16f;
    private const float kTextIndent = 17f;
    private const float kPointRight = 298f;
    private const float kCheckScale = 0.5f;

    private static readonly Vector2 kPointFontSize = new(5.909091f, 7.5f);
    private static readonly Color4f kAchievedPointColor = new(160f / 255f, 1f, 1f);

    private _Mission[] m_missions = [];

    public void SetStage(ApStage stage, bool isWithPoints)
    {
        CmnMissionLevelSpec spec = CmnMissionSpec.GetLevelSpec((int)stage);
        m_missions = new _Mission[CmnMissionSpec.GetMissionNum(spec)];
        for (int i = 0; i < m_missions.Length; i++)
        {
            // A single success is enough for the mark.
            bool isAchieved = ApMain.Instance.GetMissionSuccessCount(stage, i) > 0;
            string[] lines = CmnMissionSpec.GetDisplayText(spec, i, isAchieved, is_result: false).SplitByNewLine();
            string? points = isWithPoints ? $"{spec.m_mission[i].m_pt} P" : null;
            // The text is converted here so that Draw doesn't have to do it in each frame.
            m_missions[i] = new _Mission(Array.ConvertAll(lines, unicode_font.GetRawStringData), points, isAchieved);
        }
    }

    /// <param name="pos">The middle of the first bullet.</param>
    public void Draw(Vector2 pos)
    {
        unicode_font.SetHeight(kTextHeight, 0);
        point_font.Size = kPointFontSize;
        VcgSubImage? mark = CmnAppearance.GetImage("ui_check_mark.png");
        foreach (_Mission mission in m_missions)
        {
            // The mark is drawn at once, while the bullet is queued in the font. Without the image
            // an achieved row has neither.
            if (mission.IsAchieved) mark?.Draw(pos, kCheckScale, 0, CmnAppearance.kCheckMarkColor);
            else CmnAppearance.DrawString(unicode_font, pos, "■", CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
            for (int i = 0; i < mission.Lines.Length; i++)
            {
                CmnAppearance.DrawStringLeft(
                    unicode_font, pos + new Vector2(kTextIndent, i * kLineDistance), mission.Lines[i], CmnAppearance.kFontColor,
                    CmnAppearance.kFontColorShadow);
            }
            if (mission.Points != null)
            {
                // Points stand 17 below the bullet, beside the second line of text.
                CmnAppearance.DrawStringRight(
                    point_font, new Vector2(kPointRight, pos.Y + kTextHeight), mission.Points,
                    mission.IsAchieved ? kAchievedPointColor : CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
            }
            // pos is a copy, so the caller's vector doesn't move.
            pos.Y += kRowDistance;
        }
        // Only the text font is flushed here. The points wait in point_font until the caller draws
        // it.
        unicode_font.DrawAndClear();
    }

    /// <summary>
    /// Points is null when the stage is shown without points.
    /// </summary>
    private sealed record _Mission(GeFontUnicode.RawString[] Lines, string? Points, bool IsAchieved);
}
