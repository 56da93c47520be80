/*
 * Slows and discolours the world for a while and counts the remaining time down over the field.
 * OnUse starts the effects, the notices to game and ship, the sounds, the slower speed and the
 * loss of colour, in that order; OnEnd takes them back. Update compares the time before and after
 * the base update to place sounds on exact marks, and Draw derives size, strength and text of the
 * countdown from the same clock. The two triangles are held by strong references, which OnEnd and
 * TearDown both release.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>The world loses its colours and half its speed, and the ship keeps its own.</summary>
public sealed class GmPlySpecialTime : GmPlySpecial
{
    private const float kBeginTheWorld = 8f; // frames before the countdown shows
    /// <summary>
    /// Only Draw heeds this; sounds and effects begin at once.
    /// </summary>
    private const float kLongestStop = 600f; // the run ends it sooner
    private const float kEndSoundFrames = 120f;
    private const int kSecond = 60;

    private static readonly Color4f kParticleColor = new(0.75f, 0.25f, 0.2f, 1f);

    private GmParticleHelper.RepulsionParam m_repulsion_param;

    private GmParticleHelper.AttractionParam m_attraction_param = new()
    {
        radius_min = 200f, radius_max = 250f, size = new Vector2(50f, 2f), dir_num = 7, sequence_num = 3,
        life_time_min = 6f, life_time_max = 8f, color = kParticleColor, alpha_from = 0.7f,
    };

    private GmVfx? m_vfx_0; // the triangles that turn behind the countdown
    private GmVfx? m_vfx_1;

    public GmPlySpecialTime(GmPlayer owner) : base(owner, GmPlySpecialType.kTime)
    {
        // Built here because LifeTime belongs to the instance and a field initializer cannot read
        // it. The times are worked out once: a LifeTime of 300 gives sparks that live 148 to 163
        // frames.
        m_repulsion_param = new GmParticleHelper.RepulsionParam
        {
            size = new Vector2(40f, 2f), dir_num = 7, sequence_num = 3, speed_min = 1.2f, speed_max = 2.5f,
            life_time_min = LifeTime * 0.45f + 13f, life_time_max = LifeTime * 0.5f + 13f, color = kParticleColor,
            alpha_from = 0.7f,
        };
    }

    protected override float RecoveryRate => Param.m_sp_time_gauge_speed;

    protected override float CancelRadius => Param.m_sp_time_cancel_range;

    protected override float NormalLifeTime => Param.m_sp_time_duration;

    protected override float WeakenedLifeTime => 120f;

    public override void TearDown() => ReleaseTriangles();

    public override void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        base.OnUse(resetCoolTime, isAutoBomb);
        CreateBeginVfx();
        GmMain.Instance.NotifyStartSpTime();
        Ship.StartSpTime();
        AddScreenShotGauge(longestDelay: 30f);
        CmnSound.PlaySe(CmnSeType.kPlyBombTimeBegin);
        CmnSound.PlaySe(CmnSeType.kPlyBombTimeTick);
        Shake(10f);
        // Only an upper limit, longer than a run is meant to last; EndTheWorld in OnEnd is what
        // normally brings the speed back.
        GmWorld.Instance.Speed.BeginTheWorld(kLongestStop);
        LoseColors();
    }

    public override void Update(float elapsed)
    {
        // Must be read before the base update moves the clock, or the marks below could not be
        // seen to pass.
        float before = m_time;
        base.Update(elapsed);
        if (IsEnd) return;
        if (HasPassedMultiple(before, kSecond)) CmnSound.PlaySe(CmnSeType.kPlyBombTimeTick);
        float endSound = LifeTime - kEndSoundFrames;
        // With a LifeTime of 300 the mark lies at 180. The sound starts in the one update that
        // crosses it, from 179.5 to 180.5 for example, and from then on its pitch is adjusted in
        // each update.
        if (m_time < endSound) return;
        if (before < endSound) CmnSound.PlaySe(CmnSeType.kPlySpTimeEnd);
        CmnSound.GetSound(CmnSeType.kPlySpTimeEnd).ApplyPitch(elapsed);
    }

    /// <summary>The seconds that are left and five more digits, over the whole field; they shrink to a line.</summary>
    public override void Draw()
    {
        if (IsEnd || m_time < kBeginTheWorld) return;
        float rate = VclMath.Clamp(m_time / LifeTime, 0f, 1f);
        GeFont font = GmWorld.Instance.FontTheWorld;
        font.Z = 0f;
        // The seventh power holds the height back for long and then drops it: about 695 at half
        // time, about 368 at nine tenths, and 5 at the end.
        font.Size = new Vector2(70f, VclMath.Lerpf(700f, 5f, MathF.Pow(rate, 7f)));
        // The second value rises from 0.25 to 0.6 as the time runs out, slowly at both ends.
        font.Color = new Color4f(1f, 0.25f + 0.35f * EaseInOut(rate)); // shots must be read over it
        font.Orientation = GeFontOrientation.kPortrait;
        Span<char> text = stackalloc char[16];
        // WriteSeconds fills text first, and the length it returns then cuts the slice. The
        // remaining time is kept from going below 0, since the digits are made by adding to the
        // character 0. Sixteen places hold the largest int and five more digits.
        font.CatCenter(SysScreen.kGameWorldMainCenter, text[..WriteSeconds(MathF.Max((LifeTime - m_time) / kSecond, 0f), text)]);
    }

    public override void OnDead()
    {
        if (!IsEnd)
        {
            // Has to come before OnEnd, which empties both fields. At a normal end the triangles
            // are not told to go, as they have a life time of their own.
            m_vfx_0?.RequestRemove();
            m_vfx_1?.RequestRemove();
            OnEnd(isDead: true);
        }
        base.OnDead();
        // The closing sound may still be playing after the special has ended, so it is stopped in
        // either case.
        CmnSound.StopSe(CmnSeType.kPlySpTimeEnd);
    }

    protected override void OnEnd(bool isDead)
    {
        GmWorld.Instance.Speed.EndTheWorld();
        CmnSound.PlaySe(CmnSeType.kPlyBombTimeBegin);
        Shake(10f);
        ReleaseTriangles();
        CreateEndVfx(Ship.GetGlobalPos2f());
        if (!isDead)
        {
            // Shots are cleared around the ship's present place, not where the special was used. A
            // dead ship clears none.
            m_pos = Ship.GetGlobalPos2f();
            CancelShots(CancelRadius);
        }
        GmMain.Instance.NotifyEndSpTime();
        Ship.EndSpTime();
    }

    /// <summary>
    /// Two parabolas that meet at one half with the same slope: 0.25 gives 0.125, 0.5 gives 0.5 and
    /// 0.75 gives 0.875.
    /// </summary>
    private static float EaseInOut(float rate) => rate < 0.5f ? 2f * rate * rate : 1f - 2f * (1f - rate) * (1f - rate);

    private static int WriteSeconds(float seconds, Span<char> text)
    {
        const int fractionDigits = 5;
        int whole = (int)seconds;
        whole.TryFormat(text, out int length, provider: System.Globalization.CultureInfo.InvariantCulture);
        float fraction = seconds - whole;
        for (int i = 0; i < fractionDigits; i++)
        {
            // No decimal point is written: 2.5 becomes 250000, the whole 2 followed by 50000. The
            // text must have room for the whole part and five more characters.
            fraction *= 10f;
            text[length++] = (char)('0' + (int)fraction % 10);
        }
        return length;
    }

    private static void LoseColors()
    {
        SysMonochromeController mono = SysMonochromeController.Instance;
        bool hasStarted = mono.Start(
            -1f, isNegaposiReversal: true, SysMonochromeController.LayerType.kPartialWorld,
            SysMonochromeController.Priority.kSpTime, isLock: true);
        // When the start is refused, the blend is left as it is.
        if (!hasStarted) return;
        mono.Set(0f, 0f);
        // Nothing is seen for 14 frames, then the blend goes to 1 over 16, so the colours are gone
        // after 30.
        mono.RunAction(VclAction.Sequence(VclAction.Wait(14f), VclAction.ActionToFloat(mono.VarBlend, 1f, 16f)));
    }

    private void CreateBeginVfx()
    {
        // About half of LifeTime, which fits a world that runs at half speed. For 300 it comes to
        // 161 frames.
        float frames = LifeTime * 0.5f + 11f;
        if (IsHighQuality)
        {
            GmVfx distortion = GmPlyWeaponVfx.Distortion(m_pos, 80f, 300f, 40f, 300f, frames * 0.25f);
            distortion.SetLifeTime(frames);
            m_repulsion_param.pos = m_pos;
            GmParticleHelper.CreateRepulsion(m_repulsion_param);
        }
        // Triangles of an earlier use may still be alive. They must be told to go before their
        // references are replaced, or nothing here could reach them any more.
        m_vfx_0?.RequestRemove();
        m_vfx_1?.RequestRemove();
        StgObject.AssignStrongReference(ref m_vfx_0, CreateTriangle(frames, 5461, 95));
        // Turns the same way as the first but from another angle and more slowly, so the two drift
        // against each other.
        StgObject.AssignStrongReference(ref m_vfx_1, CreateTriangle(frames, 7509, 83));
        GmPlyWeaponVfx.SweepRing(m_pos, CalcCoveredRadius(m_pos));
        GmPlyWeaponVfx.PulseBlur(m_pos, 1f, backFrames: 5f);
        GmPlyWeaponVfx.RushOut(Ship);
    }

    private static GmVfx CreateTriangle(float frames, int rotation, int speed)
    {
        GmVfx triangle = GmPlyWeaponVfx.Ring(SysScreen.kGameWorldMainCenter, 90f, 300f, 0f, 300f, frames);
        // A circle drawn with three divisions is a triangle.
        triangle.SetCircleDiv(3);
        triangle.IsPrior = true;
        triangle.Rotation = rotation;
        triangle.RotationVel = speed;
        return triangle;
    }

    /// <summary>Reaches beyond the farthest corner.</summary>
    private static float CalcCoveredRadius(Vector2 center)
    {
        const float beyond = 50f;
        // Takes the farther side on each axis, which together lead to the farthest corner. In a
        // field of 300 by 400 with the centre at (60, 80) these are 240 and 320, so the corner is
        // 400 away and the result 450.
        return Vector2.Max(center, StgEnvironment.WorldSize - center).Length() + beyond;
    }

    private void CreateEndVfx(Vector2 pos)
    {
        GmPlyWeaponVfx.FlashHex(Ship, 450f, 50f, 5f);
        if (IsHighQuality)
        {
            GmVfxHelper.CreateCircleReverseAndDistortion(
                pos, 10f, 220f, 0f, 180f, 0f, 0, withHexMask: false, isPrior: false);
            m_attraction_param.pos = pos;
            GmParticleHelper.CreateAttraction(m_attraction_param);
        }
        // Stands outside the check for high quality because the colours must come back at each
        // setting.
        SysMonochromeController.Instance.End();
        GmPlyWeaponVfx.PulseBlur(pos, 1.15f, backFrames: 12f);
        GmPlyWeaponVfx.RushIn(Ship);
    }

    private void ReleaseTriangles()
    {
        StgObject.AssignStrongReference(ref m_vfx_0, null);
        StgObject.AssignStrongReference(ref m_vfx_1, null);
    }
}
