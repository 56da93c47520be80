/*
 * Keeps the texts of a small grid of two columns and three rows and draws them at places measured
 * from the lower left corner of the game's rectangle. Update copies the frame's values into number
 * texts that DrawScores only reads, so it comes first. The scores take the upper two rows and the
 * stage with its difficulty the last, so the two parts can be drawn apart. The layout must have
 * run FollowWorld before either draw, since its rate is zero until then.
 */
using Quorvane.App;

namespace Quorvane.Game;

/// <summary>The panel below the field: scores and items, where the stage has no missions, and always the stage's name.</summary>
public sealed class GmHudInfo
{
    private const float kRowDistance = 30;
    private const float kRightColumn = 188;

    /// <summary>
    /// y grows downwards from the rectangle's lower edge, so the rows lie at -75, -45 and -15,
    /// above that edge.
    /// </summary>
    private static readonly Vector2 kOffsetPos = new(20, -75);
    private static readonly Vector2 kFontSize = new(6.3030305f, 8);
    /// <summary>
    /// From a label's place to the right end of its value: the left column runs from 20 to 134, the
    /// right one from 188 to 302.
    /// </summary>
    private static readonly Vector2 kValueOffset = new(114, 12);
    private static readonly Vector2 kTimerSize = new(9.454546f, 12);
    private static readonly Vector2 kTimerPos = new(160, -14);
    private static readonly Color4f kLabelColor = Color4f.FromU32(0xFF00BBFF);

    private readonly string m_stage;
    private readonly string m_difficulty;
    private readonly GmHudNumber m_high_score = new();
    private readonly GmHudNumber m_stage_score = new();
    private readonly GmHudNumber m_extend = new();
    private readonly GmHudNumber m_item = new();
    private bool m_is_new_high_score;

    public GmHudInfo(ApStage stage, ApDifficulty difficulty)
    {
        m_stage = GetStageTitle(stage);
        m_difficulty = ApMain.GetDifficultyStr(difficulty);
    }

    public void Update(GmHudData data)
    {
        m_high_score.Set(data.m_high_score);
        m_stage_score.Set(data.m_stage_score);
        // The subtraction is unsigned, so the score is capped first: a score of 1200 against an
        // extend at 1000 gives 0 instead of wrapping round.
        m_extend.Set(data.m_next_extend - Math.Min(data.m_score, data.m_next_extend));
        m_item.Set((ulong)data.m_item);
        m_is_new_high_score = data.m_is_new_high_score;
    }

    public void DrawScores(GmHudText text, GmHudLayout layout, VclString time)
    {
        DrawValue("HIGH SCORE", m_high_score, 0, isRight: false, m_is_new_high_score, text, layout);
        DrawValue("STAGE SCORE", m_stage_score, 0, isRight: true, isNew: false, text, layout);
        DrawValue("EXTEND", m_extend, 1, isRight: false, isNew: false, text, layout);
        DrawValue("ITEM", m_item, 1, isRight: true, isNew: false, text, layout);
        GmHudText.Center(
            text.Latin, time, layout.CalcInWorldPos(kTimerPos), kTimerSize * layout.InWorldRate, GmHudText.kFront, default);
    }

    public void DrawStageName(GmHudText text, GmHudLayout layout)
    {
        Vector2 size = kFontSize * layout.InWorldRate;
        // Only x is taken from the value's offset, so the difficulty ends at 302 on the same line
        // as the stage's name.
        Vector2 right = PlaceOf(2, isRight: true) + new Vector2(kValueOffset.X, 0);
        GmHudText.Left(text.Latin, m_stage, layout.CalcInWorldPos(PlaceOf(2, isRight: false)), size, GmHudText.kFront, default);
        GmHudText.Right(text.Latin, m_difficulty, layout.CalcInWorldPos(right), size, GmHudText.kFront, default);
    }

    private static void DrawValue(
        string label, GmHudNumber value, int row, bool isRight, bool isNew, GmHudText text, GmHudLayout layout)
    {
        Vector2 offset = PlaceOf(row, isRight);
        Vector2 size = kFontSize * layout.InWorldRate;
        GmHudText.Left(text.Latin, label, layout.CalcInWorldPos(offset), size, kLabelColor, default);
        GmHudText.Right(
            text.Latin, value.Text, layout.CalcInWorldPos(offset + kValueOffset), size,
            isNew ? GmHudText.kNew : GmHudText.kFront, default);
    }

    private static Vector2 PlaceOf(int row, bool isRight) =>
        new(isRight ? kRightColumn : kOffsetPos.X, kOffsetPos.Y + row * kRowDistance);

    private static string GetStageTitle(ApStage stage)
    {
        string name = ApDefinition.GetStageName(stage);
        // A test flight is the one mode that drops the stage's name; modes not listed are titled
        // as plain stages.
        return ApDefinition.GetGameModeFromStage(stage) switch
        {
            ApGameMode.kTutorial => "TUTORIAL " + name,
            ApGameMode.kTestFlight => "TEST FLIGHT",
            ApGameMode.kEndless => "ENDLESS " + name,
            ApGameMode.kAccel => "ACCEL " + name,
            ApGameMode.kChallenge => "CHALLENGE " + name,
            _ => "STAGE " + name,
        };
    }
}
