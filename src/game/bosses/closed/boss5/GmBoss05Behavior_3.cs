/*
 * Runs the grade in which two balls circle the core like clock hands. SetupAppear makes the balls,
 * shows the core and ties them to it, and SetupNormal then takes over their angles and writes one
 * timeline of volleys and swings. A swing changes nothing but the numbers in m_angle; UpdateNormal
 * carries these to the balls on every update, so script and movement meet in that array.
 * SetupDisappear lets the balls go first and cuts their lines later.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The core shows itself between two balls on lines, which nothing breaks. They are the hands of a clock: they strike, fire,
/// and swing on to the next hour.
/// </summary>
public sealed class GmBoss05Behavior_3(StgObject obj) : GmBoss05FirstBehavior(obj)
{
    /// <summary>
    /// The waits and swings written in SetupNormal add up to 1928 frames, not counting any time the
    /// firing takes. Whoever lengthens the script has to check it against this.
    /// </summary>
    private const float kLifeTime = 2220f;
    private const float kBallScale = 0.85f;

    private readonly VclActionInt[] m_angle = [new(), new()]; // without wrapping, so that the hands always go forward

    protected override float LifeTime => kLifeTime;

    /// <summary>In a challenge the fight has music of its own, and the entrance waits for it.</summary>
    private static bool IsWithMusic => GmBoss05.IsChallenge && !EnemyWords.IsExtraMode;

    /// <summary>
    /// The waits add up to 60 + 90 + 100 + 80 + 60 = 390 frames with the music and to 60 + 60 + 90
    /// + 0 + 60 = 270 without. The fade is given 180 at the start, and ChangeMusic follows 250
    /// frames in.
    /// </summary>
    protected override void SetupAppear()
    {
        base.SetupAppear();
        EnemyWords.PlaceAt(m_boss, new Vector2(CenterX, 200f));
        m_boss.RotationVel = GmBoss05Core.kSpin;
        // Read once, so that the waits and the optional steps below agree with each other.
        bool isLong = IsWithMusic;
        if (isLong) FadeMusic();
        Timeline.Of(m_boss)
            .Do(_ => MakeBall(kBall00, new Vector2(0f, -150f))).DoIf(isLong, Sound)
            .Wait(60f).Do(_ => MakeBall(kBall01, new Vector2(100f, 0f)))
            .Wait(isLong ? 90f : 60f).Do(static core => RingMiddle(core.GetGlobalPos2f())).DoIf(isLong, Sound)
            .Wait(isLong ? 100f : 90f).DoIf(isLong, ChangeMusic)
            .Wait(isLong ? 80f : 0f).Do(ShowCore).DoIf(isLong, ChangePlace).Do(TieBalls)
            .Wait(60f)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        m_boss.ResetScoreRankFrame();
        TakeBall(kBall00);
        TakeBall(kBall01);
        int volleys = By(1, 1, 2, 3, 3);
        // The FireBalls calls below add to this same timeline, so the statements stand in playing
        // order and Run comes last. GetBall is called while the script is written, so both balls
        // must exist by now.
        Timeline fight = Timeline.OfMany(m_boss).Fire(kBoss05_03_05);
        // The targets are totals, not steps: the first hand goes to 21845, 49152, 70997 and
        // 114688, the second to 5461, 16384, 38229 and 49152. Each is larger than the last, which
        // keeps both hands going forward.
        FireBalls(fight.Wait(100f), kBoss05_03_01).Wait(360f).Then(Swing(21845, 5461));
        FireBalls(fight, kBoss05_03_04, volleys).Wait(300f).Then(Swing(49152, 16384)).Fire(kBoss05_03_05);
        FireBalls(fight, kBoss05_03_02).Wait(240f).Then(Swing(70997, 38229)).Fire(kBoss05_03_04, volleys);
        FireBalls(fight, kBoss05_03_03).Wait(60f).Fire(kBoss05_03_02).Wait(300f).Then(Swing(114688, 49152));
        FireBalls(fight, kBoss05_03_00).Wait(150f).Fire(kBoss05_03_05).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        // A swing moves only the numbers, so without these calls the balls would not follow it.
        Core.SetBallAngle(m_angle[0].I, kBall00);
        Core.SetBallAngle(m_angle[1].I, kBall01);
        return base.UpdateNormal(elapsed);
    }

    /// <summary>The balls fall, and their lines stretch until they snap.</summary>
    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        BreakUp();
        Core.LetGo(kBall00);
        Core.LetGo(kBall01);
        m_boss.RunAction(Timeline.Of(m_boss).Wait(120f).Do(CutLines));
    }

    // The entrance

    private static void Sound(GmEnemy core) => CmnSound.PlaySe(CmnSeType.kTone);

    private static void FadeMusic()
    {
        VcgSoundMng.SetTargetBgm("bgm_00_bu");
        VcgSoundMng.StopBgmWithFadeOut(180, isRelease: false);
    }

    /// <summary>A stage without that music keeps its own.</summary>
    private static void ChangeMusic(GmEnemy core)
    {
        const string music = "bgm_boss";
        // Tested before StopBgmAll, since stopping first would leave the stage silent when there
        // is nothing to play.
        if (!VcgSoundMng.IsExistBgm(music)) return;
        VcgSoundMng.StopBgmAll();
        VcgSoundMng.SetTargetBgm(music);
        VcgSoundMng.SetVolBgm(1f);
        VcgSoundMng.PlayBgm(-1, isToMusicEngine: true);
    }

    private void MakeBall(GmBoss05PartsType type, Vector2 offset)
    {
        // Read when the step runs, not when the timeline is written, so the offset counts from
        // where the core is then.
        Vector2 pos = m_boss.GetGlobalPos2f() + offset;
        RevivalParts(type, GmEnemyType.kBoss05Ball03, kBallScale, pos);
        RingSmall(pos);
    }

    private static void ShowCore(GmEnemy core)
    {
        ((GmBoss)core).ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: true);
        Announce(GeCameraEffectType.kRandomShakeM, 20f);
    }

    private static void ChangePlace(GmEnemy core)
    {
        FallNight(wait: 60f, frames: 300f);
        GmWorld.Instance.Moods.ChangeScrollSpeed(6f, 60f);
    }

    private void TieBalls(GmEnemy core)
    {
        for (GmBoss05PartsType ball = kBall00; ball <= kBall01; ball++)
        {
            GetBall(ball).Color = GetBall(ball).SubColor = Color4f.Cyan;
            Core.Tie(ball);
        }
    }

    // The clock

    private void TakeBall(GmBoss05PartsType type)
    {
        // The count starts from the ball's present angle, so the first update leaves it in place
        // and the first swing sets out from there.
        m_angle[(int)type].I = Core.GetBallAngle(type);
        ActivateBall(type);
        GetBall(type).Attr |= StgObject.Attribute.kThroughDamage;
    }

    private Timeline FireBalls(Timeline fight, GmBlaType script, int repeat = 1) => fight
        .FireFrom(GetBall(kBall00), script, repeat)
        .Wait(30f).FireFrom(GetBall(kBall01), script, repeat);

    /// <summary>The hands swing past the hour, are stopped, and tremble.</summary>
    private Timeline Swing(int angle0, int angle1)
    {
        // The hands overshoot, fall back and settle in 60 + 3 + 2 + 1 + 1 = 67 frames. For a
        // target of 21845 the stops are 22149, 21541, 21989, 21717 and at last 21845 itself, so no
        // error is carried into the next swing.
        return Timeline.Of(m_boss)
            .Do(static _ => CmnSound.PlaySe(CmnSeType.kEnemyAppear2))
            .Then(TurnTo(304, 60f, VclActionTimingMode.kEaseIn))
            .Then(TurnTo(-304, 3f)).Do(Strike)
            .Then(TurnTo(144, 2f)).Then(TurnTo(-128, 1f)).Then(TurnTo(0, 1f));

        VclAction TurnTo(int beyond, float frames, VclActionTimingMode timing = VclActionTimingMode.kLinear) =>
            VclAction.Group(Turn(0, angle0 + beyond, frames, timing), Turn(1, angle1 + beyond, frames, timing));
    }

    private VclAction Turn(int ball, int angle, float frames, VclActionTimingMode timing)
    {
        VclAction turn = VclAction.ActionToInt(m_angle[ball], angle, frames);
        turn.TimingMode = timing;
        return turn;
    }

    private static void Strike(GmEnemy core)
    {
        Shake(GeCameraEffectType.kRandomShakeS, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
    }

    private void CutLines(GmEnemy core)
    {
        Core.CutLine(kBall00);
        Core.CutLine(kBall01);
    }
}
