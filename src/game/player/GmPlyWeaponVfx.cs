using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>What bombs and specials have in common for the eye.</summary>
internal static class GmPlyWeaponVfx
{
    private const float kWarningFrames = 36f;
    private const SysRadialBlurController.LayerType kPartialWorld = SysRadialBlurController.LayerType.kPartialWorld;

    /// <summary>What heat makes of the picture behind it.</summary>
    public static readonly Color4f kHeatColor = new(1f, 0.82f, 0.62f, 1f);

    /// <summary>A hexagon that flashes into the ship, and moves with it.</summary>
    public static void FlashHex(StgObject ship, float from, float to, float frames)
    {
        GmVfx hex = GmWorld.Instance.CreateVfx(GmVfxType.kHexReverse, Vec2f.Zero, ship);
        hex.Attr |= StgObject.Attribute.kParentSyncMove;
        Flash(hex, from, to, frames);
    }

    public static void FlashHex(Vector2 pos, float from, float to, float frames) =>
        Flash(GmWorld.Instance.CreateVfx(GmVfxType.kHexReverse, pos), from, to, frames);

    /// <summary>An inverting ring without a glow.</summary>
    public static GmVfx Ring(Vector2 pos, float outFrom, float outTo, float inFrom, float inTo, float frames)
    {
        GmVfx ring = MakeRing(GmVfxType.kCircleReverse, pos, outFrom, outTo, inFrom, inTo, frames);
        ring.Color = Color4f.WhiteA0;
        return ring;
    }

    public static GmVfx Distortion(Vector2 pos, float outFrom, float outTo, float inFrom, float inTo, float frames) =>
        MakeRing(GmVfxType.kCircleDistortion, pos, outFrom, outTo, inFrom, inTo, frames);

    /// <summary>A thin ring that closes, with a glow that leaves it.</summary>
    public static void ClosingRing(Vector2 pos, float from, float frames)
    {
        const float width = 10f;
        GmVfx ring = MakeRing(GmVfxType.kCircleReverse, pos, from, 0f, from - width, 0f, frames);
        ring.SetColor(GmVfx.kLineCircleFromColor, GmVfx.kLineCircleToColor, frames);
    }

    /// <summary>Something that protects the ship will soon be gone.</summary>
    public static void WarnOfEnd(Vector2 pos)
    {
        ClosingRing(pos, 140f, kWarningFrames);
        Distortion(pos, 150f, 0f, 120f, 0f, kWarningFrames);
    }

    /// <summary>A ring with six corners that runs over shots as they vanish.</summary>
    public static void SweepRing(Vector2 pos, float radius)
    {
        const int hexagon = 6;
        const float life = 13f;
        GmVfx ring = GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverse, pos);
        ring.SetCircleDiv(hexagon);
        ring.SetDonutRadius(60f, radius, 0f, radius, 8f, 5f, 0f, 8f);
        ring.SetLifeTime(life);
        ring.IsPrior = true;
        ring.Color = Color4f.WhiteA0;
        ring.Rotation = VclMath.kAngle360 / 12;
    }

    /// <summary>Dark lines rush to or from the ship, and bright ones over them.</summary>
    public static void RushLines(StgObject ship, int num, float from, float to, float frames, float brightFrom)
    {
        Rush(SysGraphicsController.FocusLines0, from, 1500, VcgBlendMode.kSub);
        Rush(SysGraphicsController.FocusLines1, brightFrom, 500, VcgBlendMode.kAdd);

        void Rush(SysFocusLinesController lines, float radius, int range, VcgBlendMode blend)
        {
            if (!lines.Start(frames, SysFocusLinesController.LayerType.kWorld, isLock: false)) return;
            lines.Set(num, ship, 1f, radius, range, Color4f.White, Color4f.WhiteA0, blend);
            lines.RunAction(VclAction.ActionToFloat(lines.VarRadiusOut, to, frames));
        }
    }

    public static void RushOut(StgObject ship) => RushLines(ship, 5, 100f, 600f, 15f, brightFrom: 100f);

    public static void RushIn(StgObject ship) => RushLines(ship, 5, 600f, 10f, 15f, brightFrom: 600f);

    /// <summary>The picture is blurred away from a place, and comes back.</summary>
    public static void PulseBlur(Vector2 pos, float intensity, float backFrames)
    {
        if (!ScreenBursts.BeginBlur(kPartialWorld, pos, 0f, 0f)) return;
        ScreenBursts.RunBlur(
            ScreenBursts.BlurTo(intensity, 0.1f, 3f),
            VclAction.Group(
                ScreenBursts.IntensityTo(0f, backFrames),
                ScreenBursts.PowerTo(0f, backFrames, VclActionTimingMode.kEaseOut)));
    }

    /// <summary>Readies the wave of hexagons that shows where shots vanish.</summary>
    public static GeHexMask ResetHexMask()
    {
        GeHexMask mask = GmWorld.Instance.HexMaskSub;
        mask.Reset();
        mask.Color = GmVfx.kGlassInversion;
        mask.IsFill = false; // filled, it would cover the ship
        return mask;
    }

    /// <summary>The state for plain shapes.</summary>
    public static void PresetShapes(VcgBlendMode blend)
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = blend;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
    }

    public static VclAction Ease(VclActionFloat value, float to, float frames, VclActionTimingMode timing)
    {
        VclAction tween = VclAction.ActionToFloat(value, to, frames);
        tween.TimingMode = timing;
        return tween;
    }

    private static void Flash(GmVfx hex, float from, float to, float frames)
    {
        hex.SetLifeTime(frames);
        hex.Color = Color4f.White;
        hex.Scale = Vec2f.New(from);
        VclAction shrink = hex.ActionScaleToXY(to, frames);
        shrink.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        hex.RunAction(shrink);
    }

    private static GmVfx MakeRing(
        GmVfxType type, Vector2 pos, float outFrom, float outTo, float inFrom, float inTo, float frames)
    {
        GmVfx ring = GmWorld.Instance.CreateVfx(type, pos);
        ring.SetDonutRadius(outFrom, outTo, inFrom, inTo, frames, frames, 0f, 0f);
        ring.SetLifeTime(frames);
        return ring;
    }
}
