/*
 * Provides the life cycle that the reactor kinds plug into their function sets. Hide makes the
 * body unseen and invincible, WaitInGround announces it, ComeOut or the blows with rings bring it
 * up, Breathe runs while it fires, and BreakDown and BurnOut end it. The steps share state through
 * the enemy itself: its attributes, turning speed, scale and state time. An update that returns
 * true ends its state, so the waiting and burning functions decide when to go on.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// What reactors share. They lie hidden in the ground, rings close on their place, they break out in two blows, and fire over
/// and over while they turn: directions in their scripts count from the body. Stop the ground before they come out, and go on
/// after a while, for nobody has to destroy them.
/// </summary>
internal static class GmEmySpec_GC
{
    public const int kEndless = BulletEmitterBLA.kEndless;
    /// <summary>
    /// Shared by BurnOut, BurnOutAndClear and kinds that time their own effects to the burst, so a
    /// change here moves them together.
    /// </summary>
    public const float kBurstTime = 110f;

    /// <summary>
    /// Rings made with this follow the reactor and go when it dies or disappears.
    /// </summary>
    private const StgObject.Attribute kBoundToReactor =
        StgObject.Attribute.kParentSyncMove | StgObject.Attribute.kParentSyncDead | StgObject.Attribute.kParentSyncDisappear;

    private static readonly Color4f kBaseColor = new(0.8f, 0.2f, 0.8f, 0.7f);
    private static readonly Color4f kSpreadColor = new(0.7075472f, 0f, 0.7075472f, 1f);
    private static readonly Color4f kLineColor = new(1f, 0.63f, 1f, 1f);
    private static readonly Color4f kLineEndColor = new(0.96f, 0.18f, 1f, 0f);

    public static EnemyKind Reactor(int life, int trueLife) =>
        Large(Look.kGC, life, trueLife).With(GmEmySpecFlag.kPlaceItemOnGround);

    /// <summary>It doesn't announce itself and throws no debris.</summary>
    public static EnemyOrders AtOnce() => EnemyOrders.Values(1f);

    public static ApGameMode Mode => GmMain.Instance.GetSpec().GameMode;

    // Hidden

    public static void Hide(GmEnemy enemy)
    {
        const float weakerLife = 0.75f;
        enemy.Color = kBaseColor;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = kSpreadColor;
        // A kind that wants another size must set it after Hide, or this overwrites it.
        SetSize(enemy, 0.75f);
        enemy.BackGlowAngleVel = -33;
        // Show takes back only kNotDraw. The reactor stays invincible until the firing state lifts
        // that.
        enemy.Attr |= StgObject.Attribute.kInvincible | StgObject.Attribute.kNotDraw;
        // At kEasy and below a LifeMax of 1000 gives 750. Both arguments are worked out before the
        // call, so the cut is not taken twice.
        if (Difficulty <= ApDifficulty.kEasy) enemy.ReviveWithLife(enemy.LifeMax * weakerLife, enemy.LifeMax * weakerLife);
    }

    public static bool WaitInGround(GmEnemy enemy, float elapsed)
    {
        const float hiddenFrames = 240f;
        if (IsHasty(enemy)) return true;
        StgObjBehavior behavior = enemy.Behavior!;
        // Two warning rings, at 1 and at 120, close on the spot before the state ends at 240. A
        // hasty reactor has already left above and shows none.
        if (behavior.IsBetweenTime(1f) || behavior.IsBetweenTime(120f)) CreateRing(enemy, 350f, 0f, 290f, 0f);
        return behavior.StateTime >= hiddenFrames;
    }

    /// <summary>
    /// Reads a value given at creation. Anything but 0 skips the wait in the ground and the debris.
    /// </summary>
    private static bool IsHasty(GmEnemy enemy) => enemy.m_create_spec.m_work0 != 0f;

    /// <summary>
    /// Takes the outer edge, then the inner edge, each as from and to. The warning starts as a band
    /// 60 wide, 350 to 290, and shrinks to a point; the eruption starts at 50 and 1, and both edges
    /// meet at 400.
    /// </summary>
    private static void CreateRing(GmEnemy enemy, float outFrom, float outTo, float inFrom, float inTo) =>
        GmVfxHelper.CreateCircleReverseAndDistortion(
            Vec2f.Zero, enemy, 60f, outFrom, outTo, inFrom, inTo, kBoundToReactor, withHexMask: false, isPrior: false);

    // Out of the ground

    /// <summary>In two blows. Its attacks come after them.</summary>
    public static Timeline ComeOut(GmEnemy enemy)
    {
        Show(enemy);
        // The caller's first shot comes at 60 + 21 = 81. The timeline is returned unstarted, so
        // the caller adds its scripts and then calls Run.
        return Timeline.Of(enemy).Do(BreakGround).Wait(60f).Do(BreakOut).Wait(21f);
    }

    public static void Show(GmEnemy enemy)
    {
        enemy.Attr &= ~StgObject.Attribute.kNotDraw;
        // Kinds with their own speed set it after Show.
        enemy.RotationVel = 16;
    }

    public static void ClearAround(GmEnemy enemy, float radius) =>
        StgKit.DestroyEnemyAllInCircle(enemy.GetGlobalPos2f(), radius);

    private static void BreakGround(GmEnemy enemy) => Erupt(enemy, shakeFrames: 20f);

    private static void BreakOut(GmEnemy enemy) => Erupt(enemy, shakeFrames: 60f);

    public static void BreakGroundWithRing(GmEnemy enemy)
    {
        BreakGround(enemy);
        SendRing(enemy, speed: 1.5f + 2f * Rank);
    }

    public static void BreakOutWithRing(GmEnemy enemy)
    {
        BreakOut(enemy);
        // Faster than the first ring at the same Rank: at 0.5 it flies at 3 and the first at 2.5.
        SendRing(enemy, speed: 1.5f + 3f * Rank);
    }

    private static void Erupt(GmEnemy enemy, float shakeFrames)
    {
        CreateRing(enemy, 50f, 400f, 1f, 400f);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, shakeFrames, isHudShake: true);
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        RushLinesOut(enemy, num: 64, frames: 24f, radiusOut: 60f, toRadiusIn: 540f, alpha: 0.75f);
        if (!IsHasty(enemy)) ThrowDebris(enemy);
    }

    /// <summary>
    /// Does nothing below kHard, where the blows with rings equal the plain ones. The count is cut
    /// to a whole number, so Rank 0.5 gives 18 + 10 = 28 shots, and the random angle puts the gaps
    /// elsewhere each time.
    /// </summary>
    private static void SendRing(GmEnemy enemy, float speed)
    {
        if (Difficulty >= ApDifficulty.kHard)
            FireRing(enemy, 18 + (int)(20f * Rank), GmRandom.RandAngle(), speed, kCircle, kBlackRed);
    }

    private static void ThrowDebris(GmEnemy enemy)
    {
        const int count = 20;
        const float margin = 60f;
        const float above = 50f;
        Vector2 pos = enemy.GetGlobalPos2f();
        // The margin comes off before scaling. A side of 200 at scale 0.75 gives (200 - 60) * 0.75
        // / 2 = 52.5 to either side of the middle.
        Vector2 half = (enemy.Size - Vec2f.New(margin)) * enemy.ScaleOrigin / 2f;
        GmEnemyType piece = Mode == ApGameMode.kTrueChapter ? GmEnemyType.kOB01 : GmEnemyType.kOB00;
        for (int i = 0; i < count; i++)
        {
            float x = GmRandom.RandfBound(pos.X - half.X, pos.X + half.X);
            float y = GmRandom.RandfBound(pos.Y - half.Y, pos.Y + half.Y);
            Spawn(piece, new Vector2(x, y - above), flag: GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3);
        }
    }

    private static void RushLinesOut(
        GmEnemy enemy, int num, float frames, float radiusOut, float toRadiusIn, float alpha)
    {
        SysFocusLinesController lines = SysGraphicsController.FocusLines0;
        // The lines come from one shared controller. If it does not start, the effect is left out
        // and the rest of the blow goes on.
        if (!lines.Start(frames, SysFocusLinesController.LayerType.kWorld, isLock: false)) return;
        lines.Set(
            num, enemy.GetGlobalPos2f(), 1f, radiusOut, 3500, new Color4f(kLineColor, alpha), kLineEndColor, VcgBlendMode.kAdd);
        VclAction inner = VclAction.ActionToFloat(lines.VarRadiusIn, toRadiusIn, frames);
        inner.TimingMode = VclActionTimingMode.kEaseIn;
        // Both radii run for the same number of frames, the inner one easing in, so the lines
        // stretch first and shorten as the inner edge catches up.
        lines.RunAction(VclAction.Group(inner, VclAction.ActionToFloat(lines.VarRadiusOut, 600f, frames)));
    }

    public static bool Breathe(GmEnemy enemy, float elapsed)
    {
        const float lowestToFire = 368f;
        const float breath = 0.0005f;
        // Lifts the invincibility set by Hide, once, so a kind may set it again afterwards.
        if (enemy.Behavior!.StateCount == 1) enemy.IsInvincible = false;
        int angle = (int)(enemy.Behavior.StateTime * 384f);
        // Sine and cosine are a quarter turn apart, so width and height swell in turn. Multiplying
        // by elapsed keeps the pace independent of the update rate.
        enemy.Scale += new Vector2(VclMath.Sin(angle), VclMath.Cos(angle)) * (breath * elapsed);
        ScalePolySprite(enemy, (enemy.Scale.X + enemy.Scale.Y) / 2f);
        // Checked on every update, so scripts that the timeline starts after the reactor has
        // passed this height are removed too.
        if (enemy.GetGlobalPos2f().Y > lowestToFire) enemy.RemoveBltEmitterAll();
        return false;
    }

    /// <summary>
    /// After the last shot each arm has come to the place of the next, so that the next pass goes on without a seam.
    /// </summary>
    public static BulletScript Arms(this BulletScript script, int arms, int shots, Expression speed, Expression wait) =>
        script.Spiral(arms, shots, turn: 360f / Math.Max(arms, 1) / shots, speed, wait, Turned(0f));

    // Its end

    public static void BreakDown(GmEnemy enemy)
    {
        enemy.RotationVel = 512;
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake: true);
        // Must come before the shots vanish below, or none would be left to turn into items.
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
        RushLinesOut(enemy, num: 32, frames: 24f, radiusOut: 60f, toRadiusIn: 540f, alpha: 0.85f);
    }

    public static bool BurnOut(GmEnemy enemy, float elapsed)
    {
        const float breakTime = 90f;
        if (enemy.Behavior!.IsBetweenTime(kBurstTime))
            RushLinesOut(enemy, num: 64, frames: 18f, radiusOut: 100f, toRadiusIn: 590f, alpha: 0.85f);
        // The explosion gets 90 and 110 as its two times, so the lines above rush out at the
        // second of them. Its result ends the state.
        return UpdateDeadExplosion(enemy, elapsed, breakTime, kBurstTime);
    }

    /// <summary>The burst takes what stands around it along.</summary>
    public static bool BurnOutAndClear(GmEnemy enemy, float elapsed, float radius)
    {
        // Clears first and then lets BurnOut draw the burst in the same update.
        if (enemy.Behavior!.IsBetweenTime(kBurstTime)) ClearAround(enemy, radius);
        return BurnOut(enemy, elapsed);
    }
}
