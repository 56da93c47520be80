/*
 * Applies one layer command of a level script, either to a flat layer of the stage or to the
 * landscape of cubes. Execute chooses the target by id; the flag then says which of the command's
 * values count, so values without their bit leave the old setting alone. The action type is
 * separate from the flag and starts an animation after the settings are in place. In both branches
 * work0 is the duration, and the meaning of the other work values depends on the action.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What level scripts do with the flat layers of the scenery and with its landscape of cubes.</summary>
public static class GmLevelLayer
{
    public static void Execute(in SLV_LAYER data)
    {
        GmStage stage = GmWorld.Instance.Stage;
        // The cube id is tested first because it is not looked up among the flat layers. An id for
        // which the stage has no layer is passed over without a word.
        if (data.id == SLV_LAYER.kCube) ExecuteCubeArt(stage.Stage3D, data);
        else if (stage.GetLayer((GmStageLayerType)data.id) is { } layer) ExecuteStageLayer(stage, layer, data);
    }

    private static void ExecuteStageLayer(GmStage stage, GmStageLayer layer, in SLV_LAYER data)
    {
        var type = (GmStageLayerType)data.id;
        SLVLayerParamOn on = data.flag;
        if (Has(on, SLVLayerParamOn.kEnable)) layer.Enable = data.enable;
        if (Has(on, SLVLayerParamOn.kBlend)) layer.Blend = (VcgBlendMode)data.blend;
        if (Has(on, SLVLayerParamOn.kColorType0)) stage.SetLayerColorType(type, (GmStageLayerColorType)data.color_type0);
        if (Has(on, SLVLayerParamOn.kColor0)) stage.SetLayerColor(type, data.color0);
        if (Has(on, SLVLayerParamOn.kColorType1)) stage.SetLayerColorType2(type, (GmStageLayerColorType)data.color_type1);
        if (Has(on, SLVLayerParamOn.kColor1)) stage.SetLayerColor2(type, data.color1);
        if (Has(on, SLVLayerParamOn.kTexture)) stage.SetLayerTexture(type, data.texture);
        if (Has(on, SLVLayerParamOn.kScrollTypeX)) layer.ScrollTypeX = (GmStageLayerScrollType)data.scroll_type_x;
        if (Has(on, SLVLayerParamOn.kScrollTypeY)) layer.ScrollTypeY = (GmStageLayerScrollType)data.scroll_type_y;
        // Speed, constant speed, amplitude and offset are written on every command; with neither
        // bit set, Pick hands the old value back. With only the X bit, an old (1, 2) and data (5,
        // 9) give (5, 2).
        layer.Speed = Pick(layer.Speed, data.speed, on, SLVLayerParamOn.kSpeedX, SLVLayerParamOn.kSpeedY);
        layer.ConstantSpeed = Pick(
            layer.ConstantSpeed, data.constant_speed, on, SLVLayerParamOn.kConstantSpeedX, SLVLayerParamOn.kConstantSpeedY);
        layer.Amplitude = Pick(
            layer.Amplitude, data.amplitude, on, SLVLayerParamOn.kAmplitudeX, SLVLayerParamOn.kAmplitudeY);
        layer.Offset = Pick(layer.Offset, data.offset, on, SLVLayerParamOn.kOffsetX, SLVLayerParamOn.kOffsetY);
        // Written only when at least one of its bits is set, so a command that does not mention
        // the bias leaves the property untouched.
        if ((on & (SLVLayerParamOn.kBiasU | SLVLayerParamOn.kBiasV)) != 0)
            layer.UVBias = Pick(layer.UVBias, data.uvBias, on, SLVLayerParamOn.kBiasU, SLVLayerParamOn.kBiasV);
        // Comes last, so the animation starts from the settings this same command has just made.
        Animate(layer, data);
    }

    private static void Animate(GmStageLayer layer, in SLV_LAYER data)
    {
        float duration = data.work0;
        // Action types without a case here start nothing, and a running animation is not stopped
        // by them; that takes kResetAction.
        switch (data.layer_action_type)
        {
            case SLVLayerActionType.kFade:
                layer.Fade(data.work1, duration);
                break;
            case SLVLayerActionType.kFadeIn:
                layer.FadeIn(duration);
                break;
            case SLVLayerActionType.kFadeOut:
                layer.FadeOut(duration);
                break;
            case SLVLayerActionType.kOpenV:
                layer.OpenVertically(duration);
                break;
            case SLVLayerActionType.kOpenH:
                layer.OpenHorizontally(duration);
                break;
            case SLVLayerActionType.kCloseV:
                layer.CloseVertically(duration);
                break;
            case SLVLayerActionType.kCloseH:
                layer.CloseHorizontally(duration);
                break;
            case SLVLayerActionType.kRotate:
                // The script gives the angle in degrees, so it is converted first; work2 and work3
                // form the vector that goes with it.
                layer.RotateTo(VclMath.Deg2Ang(data.work1), new Vector2(data.work2, data.work3), duration);
                break;
            case SLVLayerActionType.kUVBias:
                layer.UVBiasAction(new Vector2(data.work1, data.work2), duration);
                break;
            case SLVLayerActionType.kResetAction:
                layer.ResetActions();
                break;
        }
    }

    /// <summary>
    /// Takes fewer parameters than a flat layer: blend, scrolling, speeds, amplitude and bias bits
    /// have no effect here. Colours, offset and rotation take the duration along, whereas the
    /// texture calls have none.
    /// </summary>
    private static void ExecuteCubeArt(GmStage3D stage3D, in SLV_LAYER data)
    {
        SLVLayerParamOn on = data.flag;
        float duration = data.work0;
        // For the cubes the enable value goes to the texture switch and does not show or hide the
        // landscape.
        if (Has(on, SLVLayerParamOn.kEnable)) stage3D.ChangeCubeArtTexture(data.enable);
        if (Has(on, SLVLayerParamOn.kTexture)) stage3D.SetCubeArtSurfaceTexture(data.texture);
        if (Has(on, SLVLayerParamOn.kColor0)) stage3D.SetCubeArtSurfaceColor(data.color0, duration);
        if (Has(on, SLVLayerParamOn.kColor1)) stage3D.SetCubeArtGridColor(data.color1, duration);
        if ((on & (SLVLayerParamOn.kOffsetX | SLVLayerParamOn.kOffsetY)) != 0)
        {
            // The script can move only x and y, so the present position is read to fill in z and
            // whichever of the two has no bit. From (1, 2, 3), offset (5, 9) with only the X bit
            // leads to (5, 2, 3).
            Point3f pos = stage3D.GetCubeArtTranslate();
            Vector2 to = Pick(
                new Vector2(pos.x, pos.y), data.offset, on, SLVLayerParamOn.kOffsetX, SLVLayerParamOn.kOffsetY);
            stage3D.SetCubeArtTranslate(new Point3f(to.X, to.Y, pos.z), duration);
        }
        if (Has(on, SLVLayerParamOn.kRotZ)) stage3D.SetCubeArtRotateZ(data.rot_z, duration);

        SLVLayerActionType action = data.layer_action_type;
        // Two separate tests, not an else, because kFade must reach both the cubes and the
        // surface; kFadeCube and kFadeSurface reach one each.
        if (action is SLVLayerActionType.kFade or SLVLayerActionType.kFadeCube) stage3D.SetCubeArtFadeCube(data.work1, duration);
        if (action is SLVLayerActionType.kFade or SLVLayerActionType.kFadeSurface)
            stage3D.SetCubeArtFadeSurface(data.work1, duration);
    }

    /// <summary>
    /// True if any bit of the parameter is set, so a combined mask would not demand all of them.
    /// </summary>
    private static bool Has(SLVLayerParamOn on, SLVLayerParamOn parameter) => (on & parameter) != 0;

    /// <summary>Each component changes only when its own bit is set.</summary>
    private static Vector2 Pick(Vector2 old, Vector2 data, SLVLayerParamOn on, SLVLayerParamOn x, SLVLayerParamOn y) =>
        new(Has(on, x) ? data.X : old.X, Has(on, y) ? data.Y : old.Y);
}
