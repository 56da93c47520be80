/*
 * Registers the same enemy record twice, without and with a boss, to show that kOnlyBesideBoss
 * holds it back until a boss has been announced.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmLevelDelegateTests(PlayRoom room)
{
    [Fact]
    public void ABosssCompanyComesOnlyAsLongAsItLives() => room.Play(static world =>
    {
        var level = new GmLevelDelegate();
        var company = new SLV_ENEMY
        {
            type = (short)GmEnemyType.kA20, flag = (ushort)GmEmyCreateSpecFlag.kOnlyBesideBoss, pos = new Vector2(160f, 100f),
        };
        level.RegisterEnemy(company);
        Assert.Equal(0, world.GetEnemyNum());

        GmEnemy boss = world.CreateEnemy(GmEnemyType.kBoss05ReCore, new Vector2(160f, 0f));
        GmMain.Instance.NotifyBossAppear(boss);
        // Taken after the boss has come, so that the difference of one is the company alone.
        int before = world.GetEnemyNum();
        level.RegisterEnemy(company);
        Assert.Equal(before + 1, world.GetEnemyNum());
    });
}
