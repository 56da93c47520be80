/*
 * Turns changes of the background into events at the score's current time. Colour and grid changes
 * are built by the private Scenery, which puts their length in work0 and their delay in work1, and
 * go through Notify to Add. Their event stays on the current frame and carries the delay along.
 * For Cubes the delay moves the event itself, because ChangeLayer hands it to Add. No method here
 * sets the score's time, so chained calls stand on the same bar.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

// What a script does with the background. Changes take some frames, or come at once, and can begin some frames later.
public sealed partial class StageScore
{
    public StageScore ScrollSpeed(float speed, float over = 0f) => Notify(SLVNotifyType.kStageScrollSpeed, speed, over);

    public StageScore Background(Color4f top, Color4f bottom, float over = 0f, float after = 0f) =>
        Notify(Scenery(SLVNotifyType.kStageBgColor, SLVStageOpType.kColor, over, after) with
        {
            color0 = top, color1 = bottom,
        });

    /// <summary>
    /// Shares kStageBgColor with the colour change and the restore; stage_op_type tells them apart,
    /// so no colours are set.
    /// </summary>
    public StageScore StoreBackground() =>
        Notify(Scenery(SLVNotifyType.kStageBgColor, SLVStageOpType.kStore, 0f, 0f));

    public StageScore RestoreBackground(float over = 0f, float after = 0f) =>
        Notify(Scenery(SLVNotifyType.kStageBgColor, SLVStageOpType.kRestore, over, after));

    public StageScore GridColor(GmStageDrawTypeFlag grids, Color4f color, float over = 0f, float after = 0f) =>
        NotifyGrids(grids, Scenery(SLVNotifyType.kStageGridColor, SLVStageOpType.kColor, over, after) with
        {
            color0 = color,
        });

    /// <summary>What the background consists of.</summary>
    public StageScore Scenery(GmStageDrawTypeFlag kinds, float after = 0f) =>
        Notify(SLVNotifyType.kStageDrawType, (float)kinds, after);

    public StageScore ParticleRate(float rate) => Notify(SLVNotifyType.kStageParticleEmitRate, rate);

    public StageScore Shadow(bool isOn) => Notify(SLVNotifyType.kStageShadow, ToNumber(isOn));

    public StageScore Layer(GmStageLayerType layer, Action<LayerChange> change) => ChangeLayer((byte)layer, change);

    /// <summary>The cubes of the 3D background. The change can begin some frames later.</summary>
    public StageScore Cubes(Action<LayerChange> change, float after = 0f) => ChangeLayer(SLV_LAYER.kCube, change, after);

    /// <summary>
    /// The flag joins the art with a bit for each argument given. A left-out colour or direction is
    /// stored as default, which without its bit would look like a given zero.
    /// </summary>
    public StageScore Light(GmStage3dDrawType art, Color4f? color = null, Vector2? dir = null, ushort over = 0) =>
        Add(SLVObjectType.kLight, new SLV_LIGHT
        {
            flag = (SLVLightFlag)art | (color == null ? 0 : SLVLightFlag.kColor) | (dir == null ? 0 : SLVLightFlag.kDir),
            duration = over,
            color = color ?? default,
            dir = dir ?? default,
        });

    public StageScore Camera(
        GmStage3dDrawType art, Point3f? eye = null, Point3f? lookAt = null, float? roll = null, ushort over = 0) =>
        Add(SLVObjectType.kCamera, new SLV_CAMERA
        {
            flag = (SLVCameraFlag)art | (eye == null ? 0 : SLVCameraFlag.kEye) |
                (lookAt == null ? 0 : SLVCameraFlag.kLookAt) | (roll == null ? 0 : SLVCameraFlag.kRoll),
            duration = over,
            eye = eye ?? default,
            lookat = lookAt ?? default,
            roll = roll ?? default,
        });

    private static SLV_NOTIFY Scenery(SLVNotifyType type, SLVStageOpType operation, float over, float after) =>
        new() { type = type, stage_op_type = operation, work0 = over, work1 = after };

    private StageScore NotifyGrids(GmStageDrawTypeFlag grids, SLV_NOTIFY notify)
    {
        // stage_draw_type holds 16 bits, so a grid above 65535 does not fit; kAll is let through
        // and keeps what its low 16 bits hold. Refuse only lists the problem, and the event is
        // still added.
        if ((uint)grids > ushort.MaxValue && grids != GmStageDrawTypeFlag.kAll) Refuse($"there is no grid {grids}");
        return Notify(notify with { stage_draw_type = (ushort)grids });
    }

    private StageScore ChangeLayer(byte id, Action<LayerChange> change, float after = 0f)
    {
        // The callback runs at once, so the record is complete before Add takes it.
        var layer = new LayerChange(id);
        change(layer);
        return Add(SLVObjectType.kLayer, layer.Record, after);
    }
}
