/*
 * Checks the ship's bombs: how long they burn, what they hit and when they make room for the next
 * one. Two tests set a bomb off through OnUseBomb and let the world run it, while the broken
 * shield is created, updated and torn down by hand. The static helpers place a motionless bullet
 * and a sturdy enemy for the bombs to work on.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmPlyBombTests(PlayRoom room)
{
    /// <summary>
    /// Upper limit in frames for a bomb to disappear, so that one which stays fails the test
    /// instead of hanging it.
    /// </summary>
    private const int kLongest = 1000;

    /// <summary>It sweeps the shots away, blocks the next one until its circle closes, and leaves nothing running.</summary>
    [DisplayTheory]
    [InlineData(ApPlayerType.kLaser)]
    [InlineData(ApPlayerType.kWide)]
    [InlineData(ApPlayerType.kShield)]
    [InlineData(ApPlayerType.kLockOn)]
    [InlineData(ApPlayerType.kHoming)]
    [InlineData(ApPlayerType.kSearch)]
    public void EveryBombBurnsItsTime(ApPlayerType type) => room.Play(world =>
    {
        GmPlayer player = world.Player;
        player.ChangePlyType(type);
        // The bullet waits 30 above the ship and is created as not destroyable, yet the bomb must
        // still remove it.
        GmEmyBlt near = Fire(world, player.GetGlobalPos2f() + new Vector2(0f, -30f));
        player.OnUseBomb(0f);
        GmPlyBomb bomb = Assert.Single(player.GetBombs());
        Assert.False(player.CanChangePlyType());

        int frames = 0;
        // Counts the frames until the next bomb is allowed; the loop further down carries the same
        // count on until this bomb is gone.
        for (; !bomb.CanFireBomb(); frames++) world.Step();
        Assert.True(near.IsDead);
        Assert.True(bomb.Ending);
        // The next bomb is allowed about five frames after the configured duration, with a little
        // over one frame of tolerance.
        Assert.Equal(player.PlyParam.m_bomb_duration[(int)type] + 5f, bomb.Time, 1.2f);
        for (; player.GetBombs().Count > 0 && frames < kLongest; frames++) world.Step();
        Assert.Empty(player.GetBombs());
        Assert.False(player.IsBombing());
    });

    /// <summary>From a ship in the middle the beam reaches the top but not the sides.</summary>
    [DisplayFact]
    public void TheLaserBurnsWhatIsAbove() => room.Play(world =>
    {
        Vector2 ship = world.Player.GetGlobalPos2f();
        // Both enemies are at the same height, and only their distance to the side differs.
        GmEnemy above = Target(world, new Vector2(ship.X, 60f));
        GmEnemy beside = Target(world, new Vector2(20f, 60f));
        world.Player.OnUseBomb(0f);
        world.Step(90);
        Assert.True(above.Life < above.LifeMax);
        Assert.Equal(beside.LifeMax, beside.Life);
    });

    [DisplayFact]
    public void ABrokenShieldGivesWayToABomb() => room.Play(world =>
    {
        GmPlayer player = world.Player;
        GmPlyBomb remains = GmPlyBomb.Create(player, GmPlyBombType.kShieldDamaged);
        remains.OnUse();
        // Unlike a bomb that was set off, the remains of a shield block neither a bomb nor a
        // change of type from the start.
        Assert.True(remains.CanFireBomb() && remains.CanChangePlyType());
        for (int i = 0; i < 12; i++) remains.Update(1f);
        // The radius is half the configured one but at least 40: a configured 60 would give 40,
        // and 100 would give 50.
        float radius = MathF.Max(player.PlyParam.m_bomb_shield_broken_cancel_radius * 0.5f, 40f);
        Assert.Equal(radius, remains.Radius, 0.01f); // not that of the ship's own bomb
        Assert.False(remains.Ending);
        // Twelve updates didn't end it; the news of another bomb does, at once.
        remains.OnFireAnotherBomb(player.PlyType);
        Assert.True(remains.Ending);
        remains.TearDown();
    });

    private static GmEmyBlt Fire(GmWorld world, Vector2 pos) =>
        world.CreateEnemyBullet(null, pos, 0f, 0, canDestroyed: false, appearance: 0, attr: 0, isSimple: true);

    private static GmEnemy Target(GmWorld world, Vector2 pos)
    {
        GmEnemy enemy = world.CreateEnemy(GmEnemyType.kA02, pos);
        // With 100000 life the enemy outlasts the bomb, so the damage can be read from it. The
        // normal state and zero speed keep it where it was placed.
        enemy.ReviveWithLife(100000f, 100000f);
        enemy.Behavior!.ChangeState(StgObjBehaviorStateType.kNormal);
        enemy.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        return enemy;
    }
}
