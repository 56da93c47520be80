/*
 * Tables name the music tracks of a stage by game mode and by chapter or challenge, and give the
 * point where a track resumes after a boss. GetBgmFnameInStage appends the names for one stage to
 * the caller's list, while PlayBGMAfterDestroyedBoss goes through GetResumption to the same tables
 * to pick what plays on. Chapter and challenge numbers index the rows directly, so the order of
 * rows must agree across the tables.
 */
using Quorvane.App;

namespace Quorvane.Game;

// Which music belongs to a stage. All of it is loaded before the stage starts.
public sealed partial class GmSound
{
    /// <summary>
    /// CalcSeconds gets this one tempo for every resumption, whatever the track, so the beats in
    /// both resumption tables must be measured against it.
    /// </summary>
    private const double kTempo = 168;
    private const string kExtraBgmFname = "bgm_boss";

    private static readonly string[] kInitialBgmFnamesInChapter = ["bgm_01", "bgm_04", "bgm_03", "bgm_02", "bgm_00"];

    private static readonly string[] kAdditionalBgmFnamesInChapterBoss =
        ["bgm_boss", "bgm_boss", "bgm_boss3_black", "bgm_boss", "bgm_00_black"];

    private static readonly string[] kInitialBgmFnamesInTrueChapter =
        ["bgm_01_black", "bgm_04_black", "bgm_03_black", "bgm_02_black", "bgm_00_true"];

    private static readonly string[] kAdditionalBgmFnamesInTrueChapterBoss =
        ["bgm_boss_black", "bgm_boss_black", "bgm_boss3_black", "bgm_boss_black", "bgm_00_black"];

    /// <summary>
    /// Three rows only, so a pre-chapter stage must have chapter 0 to 2; a higher index throws.
    /// </summary>
    private static readonly string[] kInitialBgmFnamesInPreChapter = ["bgm_01_pre", "bgm_04_pre", "bgm_03_pre"];

    /// <summary>
    /// The first name in a row must stay the main track, since GetResumption takes element 0 as the
    /// music to resume.
    /// </summary>
    private static readonly string[][] kInitialBgmFnamesInChallenge =
    [
        ["bgm_01_black", "bgm_boss_black"],
        ["bgm_04_black"],
        ["bgm_03_black", "bgm_boss3_black"],
        ["bgm_02_black", "bgm_boss_black"],
        ["bgm_00_black", "bgm_00_black"],
    ];

    private readonly record struct Resumption(double Beats, int FadeFrames);

    /// <summary>Where the music of a chapter goes on after its boss.</summary>
    private static readonly Resumption[] kAfterDestroyedBoss =
        [new(224, 15), new(97, 140), new(36.5, 20), new(469, 0), new(225, 140)];

    /// <summary>The same for true chapters and challenges.</summary>
    private static readonly Resumption[] kAfterDestroyedBoss_Black =
        [new(1.5, 0), new(1, 0), new(34.75, 0), new(73, 0), new(128.25, 15)];

    /// <summary>Appends the music that a stage needs, the main track first.</summary>
    public static void GetBgmFnameInStage(ApStage stage, List<string> list)
    {
        int chapter = ApDefinition.GetChapterFromStage(stage);
        bool hasBoss = ApDefinition.IsIncludeBossBattleInChapterStage(stage);
        switch (ApDefinition.GetGameModeFromStage(stage))
        {
            case ApGameMode.kChapter:
                list.Add(kInitialBgmFnamesInChapter[chapter]);
                // Chapter index 2 with a boss yields bgm_03, then bgm_boss3_black; without one,
                // only bgm_03.
                if (hasBoss) list.Add(kAdditionalBgmFnamesInChapterBoss[chapter]);
                break;
            case ApGameMode.kTrueChapter:
                list.Add(kInitialBgmFnamesInTrueChapter[chapter]);
                if (hasBoss) list.Add(kAdditionalBgmFnamesInTrueChapterBoss[chapter]);
                break;
            case ApGameMode.kPreChapter:
                list.Add(kInitialBgmFnamesInPreChapter[chapter]);
                break;
            case ApGameMode.kChallenge:
                // A negative challenge number is raised to 0 and uses the first row. The rows hold
                // their boss tracks themselves, so hasBoss plays no part here.
                list.AddRange(kInitialBgmFnamesInChallenge[Math.Max(ApDefinition.GetChallengeFromStage(stage), 0)]);
                break;
            case ApGameMode.kEndless or ApGameMode.kAccel:
                list.Add(kExtraBgmFname);
                break;
        }
    }
}
