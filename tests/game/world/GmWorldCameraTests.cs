/*
 * Checks two things the camera of the world decides: how far the drawing area reaches once shadows
 * are on, and whether the HUD shakes along.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmWorldCameraTests(PlayRoom room)
{
    /// <summary>
    /// The area grows on the side a shadow comes from. With an offset of (4, 6), something 4 left
    /// of the view still throws its shadow into it, so the left edge is -4; with (-4, -6) the right
    /// edge moves from 320 to 324 instead.
    /// </summary>
    [DisplayTheory]
    [InlineData(ApGraphicsQuality.kMedium, 4, 6, -4, -6, 320, 568)]
    [InlineData(ApGraphicsQuality.kLow, 4, 6, -4, -6, 320, 480)]
    [InlineData(ApGraphicsQuality.kLow, -4, -6, 0, 0, 324, 574)]
    public void WhatThrowsAShadowIntoViewIsDrawn(
        ApGraphicsQuality quality, int x, int y, int left, int top, int right, int bottom) => room.Play(world =>
    {
        ApMain.Instance.GraphicsQuality = quality;
        world.ApplyShadow(true, new Vector2(x, y));
        Assert.Equal(new Vector2(left, top), world.DrawingAreaTL);
        Assert.Equal(new Vector2(right, bottom), world.DrawingAreaBR);
        // Switching shadows off drops the offset passed with it.
        world.ApplyShadow(false, new Vector2(9f, 9f));
        Assert.Equal(Vec2f.Zero, world.ShadowOffset);
    });

    [DisplayFact]
    public void TheHudFollowsOnlyAShakeThatWasAccepted() => room.Play(world =>
    {
        world.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 20f, isHudShake: true);
        // The refused shake asks for a still HUD, and that wish must be refused with it.
        world.SetCameraEffect(GeCameraEffectType.kRandomShakeS, 20f, isHudShake: false); // too weak to be taken
        world.Step();
        Assert.NotEqual(Vec2f.Zero, world.GetHudCameraShakeVal());
        world.ResetCamera();
        Assert.Equal(Vec2f.Zero, world.GetHudCameraShakeVal());
    });
}
