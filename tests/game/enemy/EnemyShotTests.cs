/*
 * Checks enemy shots, lasers and beams: how a look is packed, when a shot hurts, how it turns,
 * what a cancelled laser leaves, and how a beam runs through its states and parts from its owner.
 * Fire and Beam make the objects with fixed sizes and directions, and most tests update them by
 * hand with a time step of 1, so that one update is one frame. Angles count 65536 to a turn, and
 * half a turn points down the screen.
 */
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using static Quorvane.Game.GmEmyBltAppearanceType;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class EnemyShotTests(PlayRoom room)
{
    private static readonly Vector2 s_pos = new(160f, 100f);

    [Fact]
    public void ALookIsOneNumber()
    {
        int look = GmEmyBlt.MakeAppearance(kBigCircle, GmEmyBltColorType.kPurple);
        Assert.Equal(0x4000B, look);
        // Shape and colour must both come back out of the packed number unchanged.
        Assert.Equal((kBigCircle, GmEmyBltColorType.kPurple),
            (GmEmyBlt.AppearanceToAppearanceType(look), GmEmyBlt.AppearanceToColorType(look)));
        Assert.Equal(59, (int)GmEmyBlt.GetResourceType(kBigCircle, GmEmyBltColorType.kPurple));
    }

    /// <summary>Half of a volley hurts in each frame.</summary>
    [DisplayFact]
    public void NeighboursHurtInTurns() => room.Play(world =>
    {
        GmEmyBlt[] bullets = [.. Enumerable.Range(0, 5).Select(_ => Fire(world, kCircle))];
        foreach (GmEmyBlt bullet in bullets) bullet.Update(1f);
        // The order of creation decides the turn: the first, third and fifth are harmless now, the
        // second and fourth after the next update.
        Assert.Equal([true, false, true, false, true], bullets.Select(bullet => bullet.IsHarmless));
        foreach (GmEmyBlt bullet in bullets) bullet.Update(1f);
        Assert.Equal([false, true, false, true, false], bullets.Select(bullet => bullet.IsHarmless));
    });

    [DisplayTheory]
    [InlineData(kCircle, GmBlaAttrFlag.kHarmless)]
    [InlineData(kSign, (GmBlaAttrFlag)0)]
    [InlineData(kNoTexture, (GmBlaAttrFlag)0)]
    public void SomeShotsNeverHurt(GmEmyBltAppearanceType shape, GmBlaAttrFlag attr) => room.Play(world =>
    {
        GmEmyBlt bullet = Fire(world, shape, attr);
        // Four frames cover both turns twice, so a shot that hurts only in every other frame would
        // be caught.
        for (int i = 0; i < 4; i++)
        {
            bullet.Update(1f);
            Assert.True(bullet.IsHarmless);
        }
    });

    /// <summary>Arrows point to where they fly unless told otherwise; round shots spin.</summary>
    [DisplayTheory]
    [InlineData(kTriangle, (GmBlaAttrFlag)0, VclMath.kAngle90)]
    [InlineData(kTriangle, GmBlaAttrFlag.kNotRotateDir, VclMath.kAngle180)]
    [InlineData(kRectangle, (GmBlaAttrFlag)0, VclMath.kAngle180 + 2 * 4912)]
    public void ShapesTurnInTheirOwnWay(GmEmyBltAppearanceType shape, GmBlaAttrFlag attr, int rotation) => room.Play(world =>
    {
        GmEmyBlt bullet = Fire(world, shape, attr);
        bullet.Update(1f);
        // The first update flew (0, 2) downwards and the next flies (2, 0), which adds up to the
        // (2, 2) below. A triangle that follows its flight goes from half a turn to a quarter.
        bullet.Vel = new Vector2(2f, 0f);
        bullet.Update(1f);
        // The rectangle starts at half a turn and adds 4912 in each of the two updates, although
        // its flight changes direction.
        Assert.Equal(rotation, bullet.Rotation);
        Assert.Equal(s_pos + new Vector2(2f, 2f), bullet.GetGlobalPos2f());
    });

    /// <summary>
    /// The lengths stand on both sides of a step: 80 gets a second item that 79 lacks, and 150 a
    /// fourth that 149 lacks.
    /// </summary>
    [DisplayTheory]
    [InlineData(79f, 1)]
    [InlineData(80f, 2)]
    [InlineData(149f, 3)]
    [InlineData(150f, 4)]
    public void ACancelledLaserLeavesItemsAlongItsLength(float length, int items) => room.Play(world =>
    {
        var size = new Vector2(10f, length);
        GmEmyLaser laser = world.CreateEmyLaser(null, s_pos, 0f, VclMath.kAngle180, size, size, Vec2f.Zero, 0, 0);
        Assert.Equal(items, laser.CreateItem(GmItemType.kScore_00, isAutoCollect: false));
        Assert.Equal(items, world.GetItemNum());
        if (items == 1) return;
        // With two or more, the last item lies at the far end: a length of 80 from y 100 gives
        // 180.
        Vector2 tip = world.Items[items - 1].GetGlobalPos2f();
        Assert.Equal(s_pos.Y + length, tip.Y, 0.01f);
    });

    [DisplayFact]
    public void TheAttributesNameTheLaser() => room.Play(world =>
    {
        // Takes a uint because 0xF0000000 does not fit an int; the cast to the flag type is made
        // here for all four calls.
        GmEmyLaser Fire(uint attr) => world.CreateEmyLaser(
            null, s_pos, 0f, 0, Vec2f.One, Vec2f.One, Vec2f.Zero, 0, (GmBlaAttrFlag)attr);
        // The id sits in the top four bits and is read with a sign: 0xF gives -1, 0x7 gives 7.
        Assert.Equal(-1, Fire(0xF0000000).LaserId);
        Assert.Equal(7, Fire(0x70000000).LaserId);
        Assert.Equal(VcgBlendMode.kReverse, Fire(0x05000000).Blend);
        Assert.Equal(VcgBlendMode.kNormal, Fire(0x07000000).Blend); // nobody defined it
    });

    /// <summary>It charges, opens and widens before it hurts, burns for its time, and fades.</summary>
    [DisplayTheory]
    [InlineData(0f, 60f, 60)]
    [InlineData(30f, 15f, 45)]
    [InlineData(0f, 0f, 0)]
    public void ABeamWarnsBeforeItHurts(float ready, float delay, int active) => room.Play(world =>
    {
        GmEmyBeam beam = Beam(world, null, ready, delay, lifeSpan: 20f);
        int frames = 0;
        for (; beam.Behavior!.State != StgObjBehaviorStateType.kNormal; frames++) beam.Update(1f);
        // The warning lasts for ready plus delay, as in 30 + 15 = 45; up to two more frames are
        // allowed for the changes of state.
        Assert.InRange(frames, active, active + 2);
        for (frames = 0; beam.Behavior.State == StgObjBehaviorStateType.kNormal; frames++) beam.Update(1f);
        // A life span of 20 takes 21 updates, the last of which ends the normal state; from then
        // on the beam must be harmless.
        Assert.Equal(21, frames);
        Assert.True(beam.IsHarmless);
    });

    [DisplayFact]
    public void AnEnemyKnowsItsBeamsAndTheyLeaveItOrGoWithIt() => room.Play(world =>
    {
        GmEnemy owner = world.CreateEnemy(GmEnemyType.kA02, s_pos);
        // Both beams get a life span of 0, which does not end them here: the second is still
        // normal three steps later. So it is the flags that make the difference.
        GmEmyBeam goes = Beam(world, owner, 0f, 0f, 0f, GmBlaAttrFlag.kBeamParentSyncVanish);
        GmEmyBeam stays = Beam(world, owner, 0f, 0f, 0f, GmBlaAttrFlag.kBeamParentSyncRemoveExceptDead);
        world.Step();
        Assert.Equal(2, owner.BeamCount);
        owner.Suicide();
        world.Step(2);
        Assert.Equal(0, owner.BeamCount);
        Assert.Equal((StgObjBehaviorStateType.kDisappear, StgObjBehaviorStateType.kNormal),
            (goes.Behavior!.State, stays.Behavior!.State));
        // The beam that goes on alone must have let go of the enemy that ended.
        Assert.Null(stays.Owner);
    });

    /// <summary>Shots are used again in the order in which they come back, which must be the same whatever is drawn.</summary>
    [DisplayFact]
    public void NoEffectHoldsAShotBack() => room.Play(world =>
    {
        GmEmyBlt shot = Fire(world, GmEmyBltAppearanceType.kEllipse);
        // Makes sure that this shot really came with an effect, without which the tear-down would
        // show nothing.
        Assert.NotEqual(0, world.GetVfxNum());
        shot.RequestRemove();
        // Must succeed at once, with no step in between in which the effect could end first.
        Assert.True(shot.TearDown());
        world.EnemyBullets.Clear(); // that was the list's reference
    });

    /// <summary>
    /// The bare shape number serves as a whole look, with nothing added for the colour. Shots leave
    /// s_pos straight down at speed 2.
    /// </summary>
    private static GmEmyBlt Fire(GmWorld world, GmEmyBltAppearanceType shape, GmBlaAttrFlag attr = 0) =>
        world.CreateEnemyBullet(
            null, s_pos, 2f, VclMath.kAngle180, canDestroyed: false, (int)shape, attr, isSimple: false);

    private static GmEmyBeam Beam(
        GmWorld world, StgObject? owner, float ready, float delay, float lifeSpan, GmBlaAttrFlag attr = 0)
    {
        // With an owner the position is relative to it, so zero puts the beam on the enemy;
        // without one it is a place in the world.
        var size = new Vector2(30f, 300f);
        return world.CreateEmyBeam(
            owner, owner == null ? s_pos : Vec2f.Zero, VclMath.kAngle180, size, size, Vec2f.Zero, ready, delay, lifeSpan, 0, attr);
    }
}
