/*
 * Plays the boss's entrance in three phases. SetupAppear hides and shrinks the core, then
 * GrowOutOfTheDark runs one timeline on it that fades it in, flashes, fires a pattern, lifts it
 * off the screen and spawns three balls. Meanwhile UpdateAppear darkens and shrinks the icosphere
 * of the scenery by m_state_time, apart from that timeline. The normal phase only watches the
 * number of living enemies and the clock, and the disappear phase clears the shots and sets
 * IsEndGrade after a short wait.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// The entrance: the sphere in the sky goes dark, and where it was the core grows out of the air. It leaves at once, and
/// three balls fight in its place, which split when they break.
/// </summary>
public sealed class GmBoss05ReBehavior_0(StgObject obj) : GmBoss05ReBehavior(obj)
{
    private const float kLifeTime = 1200f;
    private const float kHeight = 110f;

    private static readonly Color4f kLineColor = new(0.8f, 0.1f, 0.3f, 1f);

    /// <summary>
    /// Both fields hold what the scenery showed when the entrance began. The scale is counted down
    /// in place, while the colour stays as the fixed start of the blend.
    /// </summary>
    private float m_icosphere_scale;
    private Color4f m_icosphere_color;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        CmnSound.PlaySe(CmnSeType.kTone);
        m_icosphere_scale = Scenery.GetCubeArtIcosphereScale();
        m_icosphere_color = Scenery.GetCubeArtIcosphereColor();
        EnemyWords.PlaceAt(m_boss, new Vector2(CenterX, kHeight));
        m_boss.ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: false);
        Core.SetParticle(true, skip_radius_animation: true);
        CmnSound.PlaySe(CmnSeType.kPreTransposePhrase);
        GrowOutOfTheDark();
    }

    /// <summary>
    /// Black comes first, shrinking second. The blend runs from 60 to 150, so at m_state_time 105
    /// it stands at (105 - 60) / 90 = 0.5.
    /// </summary>
    protected override bool UpdateAppear(float elapsed)
    {
        const float darkAfter = 60f;
        const float darkFrames = 90f;
        const float shrinkAfter = 180f;
        const float shrink = 0.01f;
        if (m_state_time >= darkAfter)
        {
            float dark = VclMath.Clamp((m_state_time - darkAfter) / darkFrames, 0f, 1f);
            Scenery.SetCubeArtIcosphereColor(Color4f.Lerp(m_icosphere_color, Color4f.Black, dark));
        }
        if (m_state_time >= shrinkAfter)
        {
            // The loss follows elapsed, so a scale of 1 is used up after 100 units of it. The
            // lower bound keeps the scale from turning negative.
            m_icosphere_scale = MathF.Max(m_icosphere_scale - shrink * elapsed, 0f);
            Scenery.SetCubeArtIcosphereScale(m_icosphere_scale);
        }
        return base.UpdateAppear(elapsed);
    }

    /// <summary>
    /// Sets the end state outright, however far UpdateAppear has come. The core is only kept from
    /// being drawn: it stays alive, and UpdateNormal relies on that in its count.
    /// </summary>
    protected override void SetupNormal()
    {
        base.SetupNormal();
        Scenery.SetCubeArtIcosphereScale(0f);
        Scenery.SetCubeArtIcosphereColor(Color4f.BlackA0);
        m_boss.Attr |= StgObject.Attribute.kNotDraw;
        Core.SetParticle(false);
    }

    /// <summary>The core, out of sight above the screen, counts too.</summary>
    protected override bool UpdateNormal(float elapsed)
    {
        // With the core as the one enemy left, the balls and their pieces are gone. A limit of 0
        // would keep the phase running until kLifeTime.
        if (StgKit.GetAliveEnemyNum() <= 1) return true;
        if (m_state_time <= kLifeTime) return false;
        StgKit.DisappearEnemyAll();
        return true;
    }

    protected override void SetupDisappear()
    {
        GmDemo.VanishEmyBlt(SysScreen.kGameWorldMainCenter);
        Timeline.Of(m_boss).Wait(60f).Run();
    }

    /// <summary>
    /// The phase ends through IsEndGrade and not through the return value, once the wait of 60
    /// frames set up in SetupDisappear is over.
    /// </summary>
    protected override bool UpdateDisappear(float elapsed)
    {
        if (IsEndAction()) IsEndGrade = true;
        return false;
    }

    private void GrowOutOfTheDark()
    {
        const float before = 80f;
        const float fadeFrames = 180f;
        // Has to be read before the scale is set to 0.2 below, since the swelling ends at this
        // size.
        float full = m_boss.Scale.X;
        m_boss.Alpha = m_boss.SubAlpha = 0f;
        m_boss.Scale = Vec2f.New(0.2f);
        // The ripple has an alpha of its own, so it gets the same wait and fade as the core.
        // Without a ripple this is skipped.
        if (m_boss.GetRippleVFX() is { } ripple)
        {
            ripple.Alpha = 0f;
            ripple.RunAction(VclAction.Sequence(VclAction.Wait(before), ripple.ActionAllAlphaTo(1f, fadeFrames)));
        }
        VclAction swell = m_boss.ActionScaleToXY(full / 2f, 70f);
        swell.TimingMode = VclActionTimingMode.kEaseIn;
        // The swelling runs beside the fade: half size after 70 frames, full size after 20 more.
        // Flash thus comes 90 frames into the fade of 180. In the same way the balls are released
        // 30 frames into the climb, which takes the core from a height of 110 to -140.
        Timeline.Of(m_boss)
            .Wait(before)
            .FadeTo(1f, fadeFrames).Meanwhile.Then(Timeline.Of(m_boss).Then(swell).ScaleTo(full, 20f).Do(Flash))
            .Fire(GmBlaType.kBoss05Re_00_00)
            .Wait(60f)
            .MoveBy(0f, -250f, 120f, kSmooth).Meanwhile.Then(Timeline.Of(m_boss).Wait(30f).Do(ReleaseBalls))
            .Run();
    }

    private static void Flash(GmEnemy core)
    {
        Vector2 pos = core.GetGlobalPos2f();
        Quake(GeCameraEffectType.kRandomShakeL, 30f);
        ShowCircle(pos, 30f, 50f, 400f, 1f, 400f);
        BlurWorld(pos, powerFrom: 0.01f, power: 0.025f);
        Rush(SysGraphicsController.FocusLines0, 64, pos, 50f, 100f, 3000, kLineColor, VcgBlendMode.kAdd);
        Rush(SysGraphicsController.FocusLines1, 8, pos, 1f, 50f, 300, Color4f.White, VcgBlendMode.kSub);
    }

    /// <summary>
    /// If the controller refuses to start, its lines are left alone. Otherwise they open outwards
    /// from the given radii to 400 and 600 within 15 frames.
    /// </summary>
    private static void Rush(
        SysFocusLinesController lines, int num, Vector2 pos, float radiusIn, float radiusOut, int range, Color4f color,
        VcgBlendMode blend)
    {
        if (!lines.Start(99f, SysFocusLinesController.LayerType.kWorld, isLock: false)) return;
        lines.Set(num, pos, radiusIn, radiusOut, range, color, new Color4f(color, 0f), blend);
        RunLines(lines, 400f, 600f, 15f);
    }

    private static void ReleaseBalls(GmEnemy core)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        EnemyWords.Spawn(GmEnemyType.kBoss05ReBall00, new Vector2(CenterX - 90f, 130f));
        EnemyWords.Spawn(GmEnemyType.kBoss05ReBall00, new Vector2(CenterX + 90f, 130f));
        EnemyWords.Spawn(GmEnemyType.kBoss05ReBall00, new Vector2(CenterX, 100f));
    }
}
