/*
 * Brings bomb carriers, blocks, heavy craft and fortresses to the moment in which they are hit or
 * break, and checks what comes of it. The carrier lives through whole steps of the world; the
 * others are moved by calls to their own Update, so the rest of the world stands still meanwhile.
 * After Suicide an Update(0f) lets the object act on its end without time going by, and the frames
 * given after that decide whether shots or a blast have come.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class StageObjectTests(PlayRoom room)
{
    private const float kAppearFrames = 31f;

    [DisplayFact]
    public void ABombCarrierStaysInReachUntilItGivesItsBomb() => room.Play(world =>
    {
        GmBombCarrier.CreateBombCarrier(1);
        world.Step(450); // it has come down by then
        GmEnemy carrier = world.GetRandomEnemy(isUseGmRandom: false)!;
        // Y grows downwards, so the carrier is already on its way up again, yet still low on the
        // screen.
        Assert.True(carrier.Vel.Y < 0f);
        Assert.InRange(carrier.GetGlobalPos2f().Y, 300f, 480f);
        carrier.Damage(carrier.Life);
        world.Step();
        Assert.Equal(1, world.GetItemNum(GmItemType.kBomb));
    });

    [DisplayTheory]
    [InlineData(GmEnemyType.kOG02, 1, 100f, 0)]
    [InlineData(GmEnemyType.kOG02, 2, 329f, 24)]
    [InlineData(GmEnemyType.kOG02, 2, 330f, 0)]
    [InlineData(GmEnemyType.kOG06, 0, 400f, 3)]
    public void BlocksAnswerAfterTheyBreak(GmEnemyType kind, int difficulty, float y, int shots) => room.Play(
        world =>
        {
            GmEnemy block = world.CreateEnemy(kind, new Vector2(60f, y));
            block.Update(1f);
            block.Suicide();
            block.Update(0f);
            block.Update(5f);
            // Five frames after the end nothing has come yet; the sixth brings all the shots. At
            // difficulty 2 kOG02 gives 24 of them at a Y of 329 and none at 330.
            Assert.Equal(0, world.GetEnemyBulletNum());
            block.Update(1f);
            Assert.Equal(shots, world.GetEnemyBulletNum());
        },
        spec => spec.m_difficulty = (ApDifficulty)difficulty);

    [DisplayTheory]
    [InlineData(20f, 0)]
    [InlineData(90f, 5)]
    public void ABlockUnderTheShipBreaksInSilence(float distance, int shots) => room.Play(world =>
    {
        // Straight above the ship: from 20 away no shot may come, from 90 there are five.
        GmEnemy block = world.CreateEnemy(GmEnemyType.kOG06, world.Player.GetGlobalPos2f() - new Vector2(0f, distance));
        block.Update(1f);
        block.Suicide();
        block.Update(0f);
        block.Update(6f);
        Assert.Equal(shots, world.GetEnemyBulletNum());
    });

    /// <summary>Near the ship it would hit before it can be seen.</summary>
    [DisplayTheory]
    [InlineData(399.9f, 2)]
    [InlineData(400f, 1)]
    public void ABlockLetsOutItsCraftOnlyHighUp(float y, int enemies) => room.Play(world =>
    {
        GmEnemy block = world.CreateEnemy(GmEnemyType.kOG01, new Vector2(160f, y));
        block.Update(1f);
        block.Suicide();
        block.Update(0f);
        // The broken block is still counted, so 2 means that one craft came out and 1 that none
        // did.
        Assert.Equal(enemies, world.GetEnemyNum());
    });

    [DisplayFact]
    public void FireSlowsAHeavyOne() => room.Play(world =>
    {
        GmEnemy ferry = world.CreateEnemy(
            new GMS_ENEMY_CREATE_SPEC { m_type = GmEnemyType.kOM00, m_pos = new Vector2(160f, 100f), m_work0 = 90f });
        ferry.Update(0f);
        ferry.Update(kAppearFrames);
        // Set by hand in place of a hit. The next update brings the speed down to 0.4, a fifth of
        // the 2 that it has again once the mark is taken away.
        ferry.Attr |= StgObject.Attribute.kAttacked;
        ferry.Update(1f);
        Assert.Equal(0.4f, ferry.Vel.X, 0.001f);
        ferry.Attr &= ~StgObject.Attribute.kAttacked;
        ferry.Update(1f);
        Assert.Equal(2f, ferry.Vel.X, 0.001f);
    });

    [DisplayTheory]
    [InlineData(GmEnemyType.kOI07, 105f, true)]
    [InlineData(GmEnemyType.kOI07, 115f, false)]
    [InlineData(GmEnemyType.kOI01, 155f, true)]
    [InlineData(GmEnemyType.kOI01, 165f, false)]
    [InlineData(GmEnemyType.kOI06, 255f, true)]
    public void ABlastTakesWhatIsNear(GmEnemyType kind, float distance, bool isTaken) => room.Play(world =>
    {
        GmEnemy fortress = world.CreateEnemy(kind, new Vector2(20f, 100f));
        GmEnemy neighbor = world.CreateEnemy(GmEnemyType.kA02, new Vector2(20f + distance, 100f));
        fortress.Update(1f);
        fortress.Suicide();
        fortress.Update(0f);
        // Only the fortress is updated, so the neighbor keeps its distance. The cases close in on
        // the reach: between 105 and 115 for kOI07, between 155 and 165 for kOI01.
        for (int i = 0; i < 15; i++) fortress.Update(1f);
        Assert.Equal(isTaken, neighbor.Life <= 0f);
    });
}
