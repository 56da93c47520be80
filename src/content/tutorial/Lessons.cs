using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>
/// What all lessons have in common. A mission stands in a script of its own, and the next script begins with its next step: who
/// misses the mission is sent back to the beginning of its script.
/// </summary>
internal static class Lessons
{
    private const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar
    private const int kBarsToTry = 20;

    /// <summary>The ship comes in, and the first step says what the lesson is about.</summary>
    public static void Begin(StageScore stage)
    {
        PreChapter1Moods.ClearNight.Write(stage);
        stage.Shadow(true).ScrollSpeed(kScrollSpeed);
        stage.PlayerIn();
        stage.Bar(2, beat: 3f).Lesson(0);
        stage.Bar(2, beat: 4f).End();
    }

    /// <summary>Steps to be read one after another, from the script's beginning.</summary>
    public static StageScore Explain(this StageScore stage, params ReadOnlySpan<int> steps)
    {
        for (int i = 0; i < steps.Length; i++) stage.Bar(1, beat: 1f + i).Lesson(steps[i]);
        return stage;
    }

    /// <summary>Targets come until the player has done what is asked, which ends the script, or has had time enough.</summary>
    public static void Practise(this StageScore stage, string idea, Action<EnemyWave> targets, int everyBars = 5)
    {
        targets(stage.Wave(idea));
        ComeAgain(stage, idea, targets, everyBars);
    }

    /// <summary>The same, but the enemy is there already when the step explains what to do about it.</summary>
    public static void Meet(this StageScore stage, int step, string idea, Action<EnemyWave> targets, int everyBars = 5)
    {
        targets(stage.Wave(idea));
        stage.Bar(2, beat: 3f).Lesson(step);
        ComeAgain(stage, idea, targets, everyBars);
    }

    private static void ComeAgain(StageScore stage, string idea, Action<EnemyWave> targets, int everyBars)
    {
        int bar = 1 + everyBars;
        for (; bar < kBarsToTry; bar += everyBars) targets(stage.Bar(bar).Wave(idea));
        stage.Bar(bar).WaitForLesson(0f);
    }

    /// <summary>The last steps, after which the ship flies on alone.</summary>
    public static void Finish(this StageScore stage, params ReadOnlySpan<int> steps)
    {
        stage.Explain(steps);
        stage.Bar(2, beat: 2f).End();
    }

    /// <summary>Targets in a half circle over the ship's place.</summary>
    public static EnemyWave HalfCircle(this EnemyWave wave, GmEnemyType kind, int count, float radius, float everyBeats = 0f)
    {
        const float centerY = 270f;
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI * i / (count - 1f));
            wave.One(kind, SysScreen.kGameWorldMainCenter.X - radius * cos, centerY - radius * sin, after: i * everyBeats);
        }
        return wave;
    }
}
