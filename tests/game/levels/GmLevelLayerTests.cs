/*
 * Runs layer, light and camera records of a level script against the stage of a running world. A
 * record carries many values, but its flag decides which of them are used.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmLevelLayerTests(PlayRoom room)
{
    [Fact]
    public void ARecordChangesOnlyWhatItNames() => room.Play(world =>
    {
        GmStageLayer layer = world.Stage.GetLayer(GmStageLayerType.kNormal0)!;
        layer.Speed = new Vector2(2f, 3f);
        // Only kSpeedY is named, so (2, 3) becomes (2, 8). The X speed of 7, the offset and the
        // fade are filled in just to show that they are ignored.
        GmLevelLayer.Execute(new SLV_LAYER
        {
            id = (byte)GmStageLayerType.kNormal0,
            flag = SLVLayerParamOn.kSpeedY,
            speed = new Vector2(7f, 8f),
            offset = new Vector2(5f, 5f),
            layer_action_type = SLVLayerActionType.kFade,
            work1 = 0.5f,
        });
        Assert.Equal(new Vector2(2f, 8f), layer.Speed);
        Assert.Equal(Vector2.Zero, layer.Offset);
        Assert.True(layer.Enable);
    });

    [Fact]
    public void WhatAStageDoesNotHaveIsPassedOver() => room.Play(world =>
    {
        GmLevelLayer.Execute(new SLV_LAYER { id = SLV_LAYER.kCube, flag = (SLVLayerParamOn)uint.MaxValue });
        GmLevelLayer.Execute(new SLV_LAYER { id = 7, flag = (SLVLayerParamOn)uint.MaxValue });
        GmLevelLight.Execute(new SLV_LIGHT { flag = SLVLightFlag.kColor | SLVLightFlag.kDir | SLVLightFlag.kID_Mask });
        GmLevelCamera.Execute(new SLV_CAMERA { flag = SLVCameraFlag.kEye | SLVCameraFlag.kID_Mask });
        // There is nothing to compare: the test passes if neither the records nor the frame after
        // them throw.
        world.Step();
    });
}
