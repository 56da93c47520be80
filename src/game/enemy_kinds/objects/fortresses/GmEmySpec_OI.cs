/*
 * Runs ground fortresses from arrival to blast. Fortress() fills the callback table: SetupAppear
 * paints and places one and gives it life, a fire step builds a single Timeline, and UpdateNormal
 * then watches glow and height. Rank and Difficulty are read while that Timeline is built, so a
 * later change does not alter its waits or its choice of scripts. At death SetupDead deals with
 * shots and items, and UpdateDead widens a circle that destroys enemies in reach; a fortress
 * caught in it goes through the same steps, which makes the chain.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>
/// Fortresses on the ground. They take their time before they fire, are silent low on the screen, and go up in a blast that
/// tears along whatever is near: a chain of them burns from one end to the other.
/// </summary>
public static class GmEmySpec_OI
{
    private const int kEndless = BulletEmitterBLA.kEndless;

    private static readonly Color4f kBaseColor_OI00 = new(1f, 0.5f, 0.8f, 0.6f); // dim enough for shots over it

    private static readonly Vector2 kFront_OI02 = new(0f, -64f);
    private static readonly Vector2 kRight_OI02 = new(64f, 0f);
    private static readonly Vector2 kLeft_OI02 = new(-64f, 0f);
    /// <summary>
    /// The pods stand 2 x 65 = 130 apart, and that is the lane between the rails of kOI06_00;
    /// moving them changes its width.
    /// </summary>
    private static readonly Vector2 kRight_OI06 = new(65f, -40f);
    private static readonly Vector2 kLeft_OI06 = new(-65f, -40f);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI00 = Fortress(SetupNormal_OI00);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI01 = Fortress(SetupNormal_OI01);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI02 = Fortress(SetupNormal_OI02, SetupDead_OI02);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI05 = Fortress(SetupNormal_OI05);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI06 = Fortress(SetupNormal_OI06);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI07 = Fortress(
        enemy => FireEarly(enemy, GmBlaType.kOI07_00, GmBlaType.kOI07_01));

    /// <summary>Its order can give its life.</summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI08 = new(
        SetupAppear_OI08, null, enemy => FireEarly(enemy, GmBlaType.kOI08_00, GmBlaType.kOI08_01), UpdateNormal,
        SetupDead, UpdateDead);

    /// <summary>
    /// A setupDead given here replaces the shared one entirely, so it has to call SetupDead itself,
    /// as SetupDead_OI02 does.
    /// </summary>
    private static GMS_ENEMY_FUNCTIONS Fortress(GmEmyBehaviorSetupFunc fire, GmEmyBehaviorSetupFunc? setupDead = null) =>
        new(SetupAppear, null, fire, UpdateNormal, setupDead ?? SetupDead, UpdateDead);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.Color = kBaseColor_OI00;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = Color4f.White;
        SetSize(enemy, 0.5f);
        PutOnGround(enemy);
        enemy.BackGlowSize = Vec2f.New(270f);
        enemy.SetupLifeInChapter();
        SoftenForBeginners(enemy);
    }

    private static void SetupAppear_OI08(GmEnemy enemy)
    {
        SetupAppear(enemy);
        float life = enemy.m_create_spec.m_work0;
        // Must follow SetupAppear, so that the ordered life has the last word over
        // SetupLifeInChapter. An order of 0 or less keeps the usual life.
        if (life > 0f) enemy.ReviveWithLife(life, life);
    }

    // How each fires

    private static void SetupNormal_OI00(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(400f - 350f * Rank).Fire(GmBlaType.kOI00_00, kEndless).Run();

    private static void SetupNormal_OI01(GmEnemy enemy)
    {
        const float lowestToBegin = 300f;
        // From 300 frames at Rank 0 down to 50 at Rank 1, or 20 in extra mode. Challenge mode
        // overrides both and goes from 150 to 20.
        float wait = 300f - (IsExtraMode ? 280f : 250f) * Rank;
        if (GmMain.Instance.GetSpec().GameMode == ApGameMode.kChallenge) wait = 150f - 130f * Rank;
        Timeline timeline = Timeline.Of(enemy).Wait(wait);
        // The height is read now, not when the wait ends: a fortress already below 300 never
        // fires, while one above it keeps its Fire step and is silenced later by UpdateNormal.
        if (enemy.GetGlobalPos2f().Y <= lowestToBegin) timeline = timeline.Fire(GmBlaType.kOI01_00, kEndless);
        timeline.Run();
    }

    /// <summary>
    /// Endless scripts do not block the steps after them, so the attacks pile up: from frame 790
    /// the right side sweeps without end, from 910 the left joins in, and at 1210 the front adds
    /// its rings.
    /// </summary>
    private static void SetupNormal_OI02(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy)
            .Wait(120f).Fire(GmBlaType.kOI02_00)
            .Wait(200f).Fire(GmBlaType.kOI02_02, repeat: 5, kFront_OI02)
            .Wait(70f);
        if (Difficulty >= ApDifficulty.kNormal)
            timeline = timeline.Fire(GmBlaType.kOI02_02, repeat: 3, kRight_OI02).Fire(GmBlaType.kOI02_02, repeat: 3, kLeft_OI02);
        timeline
            .Wait(200f).Fire(GmBlaType.kOI02_01)
            .Wait(200f).Fire(GmBlaType.kOI02_01, kEndless, kRight_OI02)
            .Wait(120f).Fire(GmBlaType.kOI02_00, kEndless, kLeft_OI02)
            .Wait(300f).Fire(GmBlaType.kOI02_02, By(2, 2, 2, kEndless, kEndless), kFront_OI02)
            .Run();
    }

    private static void SetupNormal_OI05(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(By(60f, 60f, 0f, 0f, 0f)).Fire(GmBlaType.kOI05_00, kEndless);
        // The first two columns of kOI05_01 hold 0, in step with this check; to begin it on a
        // lower difficulty, change both.
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Wait(60f).Fire(GmBlaType.kOI05_01);
        timeline.Run();
    }

    private static void SetupNormal_OI06(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(10f).Fire(GmBlaType.kOI06_01, kEndless).Wait(20f);
        // Fired without an offset, so from hard on a third rail comes down the lane between the
        // pods.
        if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Fire(GmBlaType.kOI06_00, kEndless);
        timeline = timeline
            .Fire(GmBlaType.kOI06_00, kEndless, kRight_OI06)
            .Fire(GmBlaType.kOI06_00, kEndless, kLeft_OI06)
            .Wait(120f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kOI06_02, kEndless);
        timeline.Run();
    }

    private static void FireEarly(GmEnemy enemy, GmBlaType script, GmBlaType scriptFromHardOn)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(By(30f, 30f, 0f, 0f, 0f)).Fire(script, kEndless);
        // Both scripts start on the same frame; their own first waits, 22 and 50 in the fourth
        // column, keep them apart.
        if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Fire(scriptFromHardOn, kEndless);
        timeline.Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float glowFrames = 30f;
        const float lowestToFire = 330f;
        enemy.BackGlowAlpha = MathF.Min(enemy.Behavior!.StateTime / glowFrames, 1f);
        ReleaseFromGround(enemy);
        // Repeated on every update, since the Timeline runs on below this height and may still
        // start an emitter.
        if (enemy.GetGlobalPos2f().Y > lowestToFire) enemy.RemoveBltEmitterAll();
        return false;
    }

    // The blast

    private static void SetupDead(GmEnemy enemy)
    {
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseL);
        CreateVfxOnGround(enemy, GmVfxType.kCircleCloseReverseM);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        // Other types leave no bomb, so a new fortress that should drop one has to be added here.
        bool hasBomb = enemy.GetEnemyType() is GmEnemyType.kOI00 or GmEnemyType.kOI02 or GmEnemyType.kOI05 or GmEnemyType.kOI06;
        if (hasBomb) enemy.CreateBombItem();
    }

    /// <summary>It stands for a boss.</summary>
    private static void SetupDead_OI02(GmEnemy enemy)
    {
        SetupDead(enemy);
        // Only chapter mode treats it as a boss; the other modes, challenge included, take the
        // endless branch.
        if (GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter) GmBoss.OnDeadProcedure(enemy, is_last_grade: true);
        else GmMain.Instance.ApplyEndlessModeDifficultyAndRank();
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed)
    {
        const float blastFrames = 15f;
        StgObjBehavior behavior = enemy.Behavior!;
        float rate = MathF.Min(behavior.StateTime / blastFrames, 1f);
        // The circle grows evenly for 15 frames and then stays full. With a radius of 100 it
        // measures 40 at frame 6 and reaches a neighbour 80 away at frame 12, whose own blast
        // starts from there.
        StgKit.DestroyEnemyAllInCircle(enemy.GetGlobalPos2f(), rate * GetBlastRadius(enemy.GetEnemyType()));
        if (behavior.IsBetweenTime(2f)) HoldTime();
        if (behavior.IsBetweenTime(3f)) Shake(enemy);
        if (behavior.IsBetweenTime(14f)) CmnSound.PlaySe(CmnSeType.kEnemyDestroyedL);
        return SwellAway(enemy, elapsed);
    }

    private static void Shake(GmEnemy enemy)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM2);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 40f, isHudShake: false);
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseM);
        // SetupDead has already turned the shots into items; this takes what other enemies have
        // fired since.
        StgKit.VanishEnemyBulletAll(isForce: true);
    }

    /// <summary>
    /// OI08 fires like OI07 but falls to the default, so its blast reaches 100 and not 50.
    /// </summary>
    private static float GetBlastRadius(GmEnemyType type) => type switch
    {
        GmEnemyType.kOI02 or GmEnemyType.kOI06 => 200f,
        GmEnemyType.kOI07 => 50f,
        _ => 100f,
    };
}
