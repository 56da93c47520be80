/*
 * Plays whole boss fights through the real frame loop and checks which grades come, that each one
 * ends and that the play ends as cleared. A test hands Fight an action for every frame and a
 * change to the spec; Fight prepares the stage, and FightToTheEnd runs frames while a BossFight
 * watches the grades. The script loader and the blind flag are static, so Dispose puts them back
 * after each case.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Playtest;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.House;
using Quorvane.Tests.Stg;

namespace Quorvane.Tests.Game;

/// <summary>Every boss of the game is fought here to its end, in a stage of its own. New ones come along by themselves.</summary>
[Collection(PlayRoom.kName)]
public sealed class BossFightTests(PlayRoom room) : IDisposable
{
    private const GmEnemyType kPractice = GmEnemyType.kBoss03ReBall; // no stage calls this kind
    /// <summary>
    /// 36000 frames of a fight, after which FightToTheEnd fails the test instead of looping on.
    /// </summary>
    private const int kLongestFight = 10 * 60 * 60;
    private const float kDamagePerFrame = 1f / 0.6f; // of a common ship

    /// <summary>
    /// Null until the first fight has saved the loader, which tells Dispose whether there is
    /// anything to restore.
    /// </summary>
    private Func<string, SLV_HEAD?>? m_usualScripts;

    private static GmMain Play => GmMain.Instance;

    public static TheoryData<GmEnemyType> Bosses => new([kPractice, .. GmBossCores.All]);

    /// <summary>
    /// Pairs every boss with each difficulty from 0 up to, but not including, kNum.
    /// </summary>
    public static IEnumerable<object[]> BossesByDifficulty =>
        from boss in (GmEnemyType[])[kPractice, .. GmBossCores.All]
        from difficulty in Enumerable.Range(0, (int)ApDifficulty.kNum)
        select new object[] { boss, (ApDifficulty)difficulty };

    public void Dispose()
    {
        if (m_usualScripts != null) StgLevelContents.LoadScript = m_usualScripts;
        VcgMain.IsBlind = false;
    }

    [DisplayTheory]
    [MemberData(nameof(BossesByDifficulty))]
    public void EveryFightEnds(GmEnemyType boss, ApDifficulty difficulty)
    {
        PoolLedger.AssertFullAfter(() => Fight(boss, HitFirst, spec => spec.m_difficulty = difficulty));
        // The second fight goes without a shot, so here the grades have to end by themselves.
        PoolLedger.AssertFullAfter(() => Fight(boss, static () => { }, spec => spec.m_difficulty = difficulty));
    }

    /// <summary>What only the eye sees may take no chance and no time from the play.</summary>
    [DisplayTheory]
    [MemberData(nameof(Bosses))]
    public void AFightRepeatsItselfAtEveryGraphicsQuality(GmEnemyType boss)
    {
        var replay = new StgReplay();
        var hands = new PlayerHands();
        (ulong, uint) played = Fight(boss, () => Sweep(hands), spec =>
        {
            // Play has set the quality before it calls this, so the value given here is the one
            // that holds.
            ApMain.Instance.GraphicsQuality = ApGraphicsQuality.kHighest;
            spec.m_replay = replay;
            spec.m_replay_mode = StgReplayMode.kRecording;
            replay.SetupRecording(spec, isMoveFilter: false, isShotWithSlow: false);
        });
        var loaded = new StgReplay();
        // The recording goes through its bytes, so the second fight depends on what saving and
        // loading keep, not on the object that recorded.
        Assert.True(loaded.Load(replay.ToBytes(null)));
        (ulong, uint) repeated = Fight(boss, static () => { }, spec =>
        {
            ApMain.Instance.GraphicsQuality = ApGraphicsQuality.kLowest;
            spec.m_replay = loaded;
            spec.m_replay_mode = StgReplayMode.kPlaying;
        });
        // The second fight gets no input from Sweep, so score and frame count can only agree if
        // the replay steers the ship and the boss acts the same.
        Assert.Equal(played, repeated);
    }

    [DisplayFact]
    public void AFightCanBeginWithALaterGrade()
    {
        var fight = new BossFight(kPractice, firstGrade: 2);
        Fight(kPractice, fight, static () => { }, static _ => { });
        Assert.Equal([(2, true)], fight.Grades.Select(static grade => (grade.Grade, grade.IsEnded)));
        // Nobody shoots, so this is how long the grade takes to end by itself.
        Assert.InRange(fight.Grades[0].Frames, 600, 1800);
    }

    /// <summary>A grade that is left out may neither take the life of another nor leave one over.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kBoss01ReCoreChapter, 0, ApDifficulty.kVeryHard, new[] { 0, 1, 3, 4, 5 })]
    [InlineData(GmEnemyType.kBoss01ReCore, 0, ApDifficulty.kNormal, new[] { 0, 1, 3, 5 })]
    [InlineData(GmEnemyType.kBoss01ReCore, 0, ApDifficulty.kHard, new[] { 0, 1, 2, 3, 4, 5 })]
    [InlineData(GmEnemyType.kBoss01ReCore, 1, ApDifficulty.kHard, new[] { 0, 1, 3, 5 })]
    [InlineData(GmEnemyType.kBoss01ReCore, 2, ApDifficulty.kHard, new[] { 0, 1, 4, 5 })]
    [InlineData(GmEnemyType.kBoss05Core, 0, ApDifficulty.kEasy, new[] { 1, 2, 3, 4, 5 })]
    [InlineData(GmEnemyType.kBoss05Core, 0, ApDifficulty.kNormal, new[] { 1, 2, 3, 4, 5, 7 })]
    [InlineData(GmEnemyType.kBoss05Core, 0, ApDifficulty.kHard, new[] { 1, 2, 3, 4, 5, 6, 7 })]
    public void ABossFightsTheGradesOfItsOrder(GmEnemyType boss, int order, ApDifficulty difficulty, int[] grades)
    {
        var fight = new BossFight(boss);
        Fight(boss, fight, BossFight.DestroyAll, spec =>
        {
            spec.m_difficulty = difficulty;
            // Fight has already called TakeStage without orders; the change runs after that, so
            // this call has the last word.
            fight.TakeStage(spec.m_stage, EnemyOrders.Values(order));
        });
        Assert.Equal(grades, fight.Grades.Select(static grade => grade.Grade));
    }

    /// <summary>Also under the fire of a common ship, which turns them less in a frame than an angle can be measured.</summary>
    [DisplayFact]
    public void TheScalesRiseWhereTheyAreHit()
    {
        var fight = new BossFight(GmEnemyType.kBoss01ReCore, firstGrade: 2);
        float lean = 0f;
        Fight(GmEnemyType.kBoss01ReCore, fight, HitLeft, static spec => spec.m_difficulty = ApDifficulty.kHard);
        Assert.InRange(lean, 150f, 200f); // 45 degrees

        void HitLeft()
        {
            // The pattern also fails on null, so nothing happens while there is no boss or another
            // grade is on.
            if (fight.Boss is not { Grade: 2 } scales) return;
            VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
            for (int i = 0; i < enemies.Count; i++)
            {
                // Hits only what hangs directly on part 0, which leaves the other side its full
                // weight.
                if (enemies[i].ParentObj == scales.GetParts(0)) enemies[i].Damage(kDamagePerFrame);
            }
            // Y grows downwards, so the value is positive while part 0 is higher than part 1. The
            // largest one is kept, as the scales may swing back before the fight is over.
            lean = Math.Max(lean, scales.GetParts(1)!.GetGlobalPos2f().Y - scales.GetParts(0)!.GetGlobalPos2f().Y);
        }
    }

    /// <summary>Nobody shoots, and yet a weight drives into the core before long: that is how a player learns what they are good for.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kBoss01ReCoreChapter)]
    [InlineData(GmEnemyType.kBoss01ReCore)]
    public void AWeightCrashesIntoItsCoreByItself(GmEnemyType boss)
    {
        const int lastAct = 5;
        // Beginning with the last act makes it the first entry of Grades, which WaitForCrash
        // relies on.
        var fight = new BossFight(boss, lastAct);
        int framesUntilCrash = 0;
        Fight(boss, fight, WaitForCrash, static _ => { });
        Assert.InRange(framesUntilCrash, 300, 900);

        void WaitForCrash()
        {
            // Without shots, a core below its full life has been hit by a weight. The check for 0
            // keeps the frame of the first crash.
            if (framesUntilCrash == 0 && fight.Boss is { Grade: lastAct } core && core.Life < core.LifeMax)
                framesUntilCrash = fight.Grades[0].Frames;
        }
    }

    /// <summary>Nobody shoots: running out of time in the hunt must not cost the life of the last act.</summary>
    [DisplayTheory]
    [InlineData(ApGameMode.kChapter, new[] { 0, 1, 3 })]
    [InlineData(ApGameMode.kPreChapter, new[] { 0, 1, 2, 3 })]
    public void TheLastBossAlwaysComesToItsLastAct(ApGameMode mode, int[] grades)
    {
        const GmEnemyType boss = GmEnemyType.kBoss05ReCore;
        var fight = new BossFight(boss);
        Fight(boss, fight, static () => { }, spec => spec.GameMode = mode);
        Assert.Equal(grades, fight.Grades.Select(static grade => grade.Grade));
    }

    /// <summary>The land fortress comes without its ship or its stern to some stages.</summary>
    [DisplayTheory]
    [InlineData(60, new[] { 0, 1, 3, 4 })]
    [InlineData(69, new[] { 0, 1, 2, 4 })]
    [InlineData(110, new[] { 0, 1, 2, 3, 4 })]
    [InlineData(119, new[] { 0, 1, 2, 4 })]
    public void ABossFightsTheGradesOfItsStage(int stage, int[] grades)
    {
        var fight = new BossFight(GmEnemyType.kBoss04ReCore);
        Fight(GmEnemyType.kBoss04ReCore, fight, BossFight.DestroyAll, spec =>
        {
            // The stage comes first, because the game mode and the prepared scripts both follow
            // from it. TakeStage must run again here, as Fight has called it for another stage.
            spec.m_stage = spec.m_start_stage = (ApStage)stage;
            spec.GameMode = ApDefinition.GetGameModeFromStage(spec.m_stage);
            fight.TakeStage(spec.m_stage, EnemyOrders.None);
        });
        Assert.Equal(grades, fight.Grades.Select(static grade => grade.Grade));
    }

    /// <summary>
    /// For tests that need only the result and not the record of grades.
    /// </summary>
    private (ulong Score, uint Frame) Fight(GmEnemyType boss, Action act, Action<GmSpec> change) =>
        Fight(boss, new BossFight(boss), act, change);

    /// <summary>
    /// Plays one fight and returns its score and length. The caller may keep the BossFight to look
    /// at its grades afterwards, but that all of them ended is already checked here.
    /// </summary>
    private (ulong Score, uint Frame) Fight(GmEnemyType boss, BossFight fight, Action act, Action<GmSpec> change)
    {
        (ulong, uint) end = default;
        room.Play(
            _ =>
            {
                using BossOnTrial? practice = boss == kPractice ? new BossOnTrial(boss, () => new PracticeBoss(), 400, 400) : null;
                VcgMain.IsBlind = true;
                end = FightToTheEnd(fight, act);
            },
            spec =>
            {
                spec.m_stage = spec.m_start_stage = ApDefinition.GetFirstStage(ApGameMode.kChapter);
                // Saved before TakeStage, and only once: a test that fights twice would otherwise
                // take what the first fight left there for the usual loader.
                m_usualScripts ??= StgLevelContents.LoadScript;
                fight.TakeStage(spec.m_stage, EnemyOrders.None);
                // Runs last, so a test can override the stage and everything else set above.
                change(spec);
            });
        Assert.All(fight.Grades, static grade => Assert.True(grade.IsEnded, $"Grade {grade.Grade} never ends."));
        return end;
    }

    /// <summary>
    /// Runs the started play until it reports an end, which must be a clear with at least one grade
    /// seen. The action comes before each frame and Watch after it, so Watch sees what the frame
    /// made of the hits.
    /// </summary>
    private static (ulong Score, uint Frame) FightToTheEnd(BossFight fight, Action act)
    {
        Play.Start();
        while (Play.GetGameEndType() == GmGameEndType.kNone)
        {
            if (GmStats.Instance.GetFrame() > kLongestFight)
                Assert.Fail($"It never ends. Grades so far: {string.Join(", ", fight.Grades.Select(static grade => grade.Grade))}");
            // Set anew before every frame, so that nothing a frame does to it can cost the ship
            // and end the play early.
            GmWorld.Instance.Player.IsInvincible = true;
            act();
            Play.RunFrames();
            fight.Watch();
        }
        Assert.Equal(GmGameEndType.kClear, Play.GetGameEndType());
        Assert.NotEmpty(fight.Grades);
        (ulong, uint) end = (GmStats.Instance.GetScore(), GmStats.Instance.GetFrame());
        // Score and frame count were read before this, while the play was still going.
        Play.End(new ApResultData());
        return end;
    }

    /// <summary>The first enemy on the screen that can be hurt, as long as it lives.</summary>
    private static void HitFirst()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            // Enemies wholly outside the world are passed over, so those waiting off the screen
            // are not worn down early.
            if (GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, enemy.Rect)) continue;
            // Null means the hit did nothing, and the search goes on to the next enemy. After one
            // hit that counts the frame is over.
            if (enemy.Damage(kDamagePerFrame) != null) return;
        }
    }

    /// <summary>The ship fires and goes to and fro below the boss.</summary>
    private static void Sweep(PlayerHands hands)
    {
        const float sweepAngle = 300f;
        hands.Left = true;
        // X swings between 60 and 260 while Y stays at 400. It depends on the frame number alone,
        // so the path is the same in every run.
        hands.Pointer = new Vector2(160f + 100f * VclMath.Sin((int)(sweepAngle * GmStats.Instance.GetFrame())), 400f);
        hands.Sample();
    }
}
