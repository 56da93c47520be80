/*
 * Ends enemies by Suicide and counts the shots they answer with, checks that a dying kA28 clears
 * the screen, and checks that a mine made too near the ship is taken back. The enemies are updated
 * by hand with no time passing, so results are read before anything has moved. The state to
 * compare with, such as the ship's place, a shot or the statistics, is prepared before the enemy
 * is created.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

/// <summary>What kinds fire as they die.</summary>
[Collection(PlayRoom.kName)]
public class EnemyAnswerTests(PlayRoom room)
{
    /// <summary>
    /// Many rows stand in pairs on both sides of a limit in y: kOA01 on difficulty 0 answers with
    /// 10 shots at 330 and none at 331. Other zeros belong to the difficulty: kOC01 at 100 is
    /// silent on 2 but fires 23 on 4.
    /// </summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kOA01, 0, 330f, 10)]
    [InlineData(GmEnemyType.kOA01, 0, 331f, 0)]
    [InlineData(GmEnemyType.kOA01, 2, 100f, 23)]
    [InlineData(GmEnemyType.kOA01, 4, 100f, 38)]
    [InlineData(GmEnemyType.kOA04, 1, 100f, 0)]
    [InlineData(GmEnemyType.kOA04, 2, 250f, 0)]
    [InlineData(GmEnemyType.kOA04, 3, 250f, 3)]
    [InlineData(GmEnemyType.kOB01, 2, 190f, 1)]
    [InlineData(GmEnemyType.kOB01, 2, 191f, 0)]
    [InlineData(GmEnemyType.kOC01, 2, 100f, 0)]
    [InlineData(GmEnemyType.kOC01, 4, 100f, 23)]
    [InlineData(GmEnemyType.kOM01, 2, 100f, 0)]
    [InlineData(GmEnemyType.kOM01, 3, 321f, 0)]
    [InlineData(GmEnemyType.kOM01, 4, 320f, 2)]
    [InlineData(GmEnemyType.kG01, 1, 100f, 0)]
    [InlineData(GmEnemyType.kG01, 2, 280f, 1)]
    [InlineData(GmEnemyType.kG01, 2, 281f, 0)]
    [InlineData(GmEnemyType.kG02, 1, 101f, 0)]
    [InlineData(GmEnemyType.kG02, 3, 281f, 1)]
    [InlineData(GmEnemyType.kG02, 4, 281f, 2)]
    [InlineData(GmEnemyType.kI03, 1, 280f, 0)]
    [InlineData(GmEnemyType.kI03, 2, 280f, 12)]
    [InlineData(GmEnemyType.kI03, 2, 281f, 0)]
    [InlineData(GmEnemyType.kL00, 2, 280f, 3)]
    [InlineData(GmEnemyType.kL00, 2, 281f, 0)]
    [InlineData(GmEnemyType.kL02, 2, 350f, 10)]
    [InlineData(GmEnemyType.kL02, 2, 351f, 0)]
    public void WrecksAnswerWhereItIsFair(GmEnemyType kind, int difficulty, float y, int shots) => room.Play(
        world =>
        {
            world.Player.SetLocalPos2f(new Vector2(160f, 500f));
            // The new place was set as a local position; this brings the global one up to date
            // before the enemy acts.
            world.Player.CalcGlobalPos();
            GmEnemy enemy = world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = new Vector2(160f, y) });
            enemy.Suicide();
            // Carries out the end that Suicide asked for. As no time passes, the shots are counted
            // where they were made.
            enemy.Update(0f);
            Assert.Equal(StgObjBehaviorStateType.kDead, enemy.Behavior!.State);
            Assert.Equal(shots, world.GetEnemyBulletNum());
        },
        spec => spec.m_difficulty = (ApDifficulty)difficulty);

    /// <summary>Even those of others that nothing else can cancel.</summary>
    [DisplayFact]
    public void TheScreenIsClearWhenALateGiantDies() => room.Play(world =>
    {
        // Not destroyable and flagged kNotVanish, so that lesser ways to cancel shots would leave
        // it alone.
        GmEmyBlt shot = world.CreateEnemyBullet(
            null, new Vector2(100f, 100f), 1f, 0, canDestroyed: false, GmEmyBlt.MakeAppearance(
                GmEmyBltAppearanceType.kCircle, GmEmyBltColorType.kPurple), GmBlaAttrFlag.kNotVanish, isSimple: false);
        shot.Update(1f);
        GmEnemy enemy = world.CreateEnemy(
            new GMS_ENEMY_CREATE_SPEC { m_type = GmEnemyType.kA28, m_pos = new Vector2(160f, 100f) });
        enemy.Suicide();
        enemy.Update(0f);
        // The mark is what counts here, as the shot is not updated again after the giant's end.
        Assert.True(shot.HasAttr(StgObject.Attribute.kSuicide));
    });

    /// <summary>Else a mine could kill a ship that had no way to see it. What never came out was never there to count.</summary>
    [DisplayTheory]
    [InlineData(49f, true)]
    [InlineData(51f, false)]
    public void AMineDoesNotComeOutBesideTheShip(float distance, bool isTakenBack) => room.Play(world =>
    {
        // Straight above the ship, so the distance is in y alone; the limit lies between 49 and
        // 51.
        Vector2 pos = StgKit.GetPlayerUnhittingPos2f() - new Vector2(0f, distance);
        GmStats stats = GmStats.Instance;
        (int counted, int all) = (stats.GetCreateCount(), stats.GetCreateObjCountAll());
        GmEnemy mine = world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = GmEnemyType.kG02, m_pos = pos });
        mine.Update(0f);
        Assert.Equal(isTakenBack, mine.IsRemoving);
        // Compared with the numbers read before the mine was made. The first stays the same in
        // both cases, the second goes up by one only when the mine remains.
        Assert.Equal((counted, all + (isTakenBack ? 0 : 1)), (stats.GetCreateCount(), stats.GetCreateObjCountAll()));
    });
}
