/*
 * Checks what a hit costs the ship: an automatic bomb, a life or the shield. Each test makes the
 * ship vulnerable first, since a hit would otherwise prove nothing, then passes a bullet straight
 * to the ship through Hit. The price is paid over the following frames, so tests that look at
 * lives step the world before they read them.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmPlayerHitTests(PlayRoom room)
{
    /// <summary>
    /// A bomb is worth 100 of the gauge: two need 200, and 199.9 is just short, so the life goes.
    /// </summary>
    [DisplayTheory]
    [InlineData(2, 200f, true)]
    [InlineData(2, 199.9f, false)]
    [InlineData(-1, 500f, false)] // switched off
    public void OneBombOrOneLifePaysForAHit(int bombsNeeded, float gauge, bool isSaved) => room.Play(world =>
    {
        GmPlayer player = world.Player;
        int rest = player.Rest;
        player.PlyParam.m_bomb_count_in_auto_bomb = bombsNeeded;
        world.MakeVulnerable();
        player.SetBombGauge(gauge);
        // The hit is reported as taken even if a bomb then saves the life.
        Assert.True(Hit(world));
        for (int i = 0; i < 90; i++) world.Step(); // time stands still at first
        if (isSaved) Assert.Equal(0f, player.BombGauge);
        Assert.Equal(isSaved ? rest : rest - 1, player.Rest);
        Assert.Equal(isSaved ? 1 : 0, GmStats.Instance.GetUseAutoBombCount());
        Assert.Equal(isSaved ? 0 : 1, GmStats.Instance.GetPlayerDeadCount());
    });

    [DisplayTheory]
    [InlineData(100f, 1)] // comes as a bomb
    [InlineData(99f, 0)]
    public void AShieldTakesOneHitAndProtectsForAWhile(float invincible, int bombs) => room.Play(world =>
    {
        GmPlayer player = world.Player;
        player.PlyParam.m_bomb_shield_broken_invincible_frame = invincible;
        world.MakeVulnerable();
        float gauge = player.BombGauge;
        player.Shield(se: false);
        player.Shield(se: false); // there is never a second one
        // The shield swallows the hit, so it doesn't count as one. The shield is gone at once,
        // which shows that the second call to Shield added nothing.
        Assert.False(Hit(world));
        Assert.False(player.IsShield());
        // At 100 invincible frames the broken shield appears among the bombs, at 99 it doesn't,
        // and in neither case is the gauge charged.
        Assert.Equal((bombs, gauge), (player.GetBombs().Count, player.BombGauge));
        Assert.True(player.IsPlayerInvincible());
        // This one is stopped by the invincibility, as no shield is left.
        Assert.False(Hit(world));
        Assert.Equal(1f, player.Life);
    });

    [DisplayFact]
    public void TheTutorialNeverTakesTheLastLife() => room.Play(
        world =>
        {
            world.MakeVulnerable();
            // One life is the last, so an ordinary hit would end the play. Here the number returns
            // to the ship's default.
            world.Player.ResetRest(1);
            Hit(world);
            for (int i = 0; i < 70; i++) world.Step();
            Assert.Equal(world.Player.GetPlayerSpec().m_rest_default, world.Player.Rest);
        },
        spec =>
        {
            spec.m_stage = ApStage.kTutorial_1;
            spec.m_game_mode = ApGameMode.kTutorial;
        });

    /// <summary>
    /// Skips the collision search by handing the bullet to the ship directly, so its place at (10,
    /// 10) doesn't matter. True means that the hit got through.
    /// </summary>
    private static bool Hit(GmWorld world) => world.Player.ContactedWithEmyBlt(world.CreateEnemyBullet(
        null, new Vector2(10f, 10f), 0f, 0, canDestroyed: false, appearance: 0, attr: 0, isSimple: true));
}
