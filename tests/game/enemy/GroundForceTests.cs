/*
 * Checks when tanks fire and how reactors break out. Each test creates its enemy at a chosen
 * place, steps the whole world for a number of frames and then looks at bullets, emitters, debris
 * or the colours of the stage. The ship is moved out of the way, or onto the tank, because its
 * distance decides whether a tank holds its fire.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

/// <summary>Tanks and reactors.</summary>
[Collection(PlayRoom.kName)]
public class GroundForceTests(PlayRoom room)
{
    /// <summary>A ship that sits on a tank is safe from it, but not for ever.</summary>
    [DisplayFact]
    public void ATankHoldsItsFireUnderTheShip() => room.Play(world =>
    {
        var place = new Vector2(160f, 200f);
        MoveShip(world, place);
        GmEnemy tank = Create(world, GmEnemyType.kGE01, place);
        world.Step(120);
        Assert.Equal(0, world.GetEnemyBulletNum());
        // Holding fire is a wait, not an end: the emitter must still be at work, or moving the
        // ship away could not bring the shots back.
        Assert.False(tank.IsFinishedBulletEmitter());
        MoveShip(world, new Vector2(160f, 500f));
        world.Step(60);
        Assert.NotEqual(0, world.GetEnemyBulletNum());
    });

    [DisplayTheory]
    [InlineData(GmEnemyType.kGE01, 279f, true)]
    [InlineData(GmEnemyType.kGE01, 281f, false)]
    [InlineData(GmEnemyType.kGC00, 367f, true)]
    [InlineData(GmEnemyType.kGC00, 369f, false)]
    public void GroundForcesAreSilentLowOnTheScreen(GmEnemyType kind, float y, bool fires) => room.Play(world =>
    {
        // Far from both kinds, so that silence comes from their height and not from a ship close
        // by. The limits lie between the rows, near 280 for kGE01 and near 368 for kGC00.
        MoveShip(world, new Vector2(20f, 550f));
        GmEnemy enemy = Create(world, kind, new Vector2(160f, y), new GmEnemyCreateSpecWork(1f));
        world.Step(90);
        Assert.Equal(fires, !enemy.IsFinishedBulletEmitter());
    });

    /// <summary>With an order it comes out at once and throws no debris.</summary>
    [DisplayTheory]
    [InlineData(0f, 241, 20)]
    [InlineData(1f, 2, 0)]
    public void AReactorIsSafeUntilItBreaksOut(float order, int frames, int debris) => room.Play(world =>
    {
        GmEnemy reactor = Create(world, GmEnemyType.kGC03, new Vector2(160f, 150f), new GmEnemyCreateSpecWork(order));
        // Stops just before the change. Without an order that is frame 240, where the reactor
        // still can't be hurt; two frames later it can, is drawn, and has thrown its 20 pieces.
        world.Step(frames - 1);
        Assert.True(reactor.IsInvincible);
        world.Step(2);
        Assert.False(reactor.IsInvincible || reactor.HasAttr(StgObject.Attribute.kNotDraw));
        // Debris are enemies too, and the 1 is the reactor itself.
        Assert.Equal(1 + debris, world.Enemies.Count);
    });

    /// <summary>Chapters have a light of their own that it must not spoil.</summary>
    [DisplayTheory]
    [InlineData(ApGameMode.kChapter, false)]
    [InlineData(ApGameMode.kTrueChapter, false)]
    [InlineData(ApGameMode.kChallenge, true)]
    public void AReactorTurnsTheStageRedOutsideTheChapters(ApGameMode mode, bool isRed) => room.Play(
        world =>
        {
            // Starts from pure blue, so that any red found later was brought by the reactor.
            world.Stage.ChangeBgColor(Color4f.Blue, Color4f.Blue, 0f, 0f);
            Create(world, GmEnemyType.kGC05, new Vector2(160f, 150f), new GmEnemyCreateSpecWork(1f));
            world.Step(2);
            Assert.Equal(isRed, world.Stage.BgColorTop.r > 0.5f);
            // Together with the red the map stops being drawn opaque; in the chapters both stay as
            // they were.
            Assert.Equal(isRed, !world.Stage.Map.IsDrawOpaque);
        },
        spec => spec.m_game_mode = mode);

    private static void MoveShip(GmWorld world, Vector2 pos)
    {
        world.Player.JumpTo(pos);
        world.Player.Behavior!.ChangeState(StgObjBehaviorStateType.kNormal); // forgets where it wanted to go
    }

    private static GmEnemy Create(GmWorld world, GmEnemyType kind, Vector2 pos, GmEnemyCreateSpecWork orders = default) =>
        world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = pos, m_work = orders });
}
