/*
 * Checks the rules that enemies share: awards, drops, lives, bombs and the size of their hit
 * areas. Most tests describe a small enemy with EnemyKind, and PlayWith puts that description into
 * the shared table under kKind while the test runs. Create then makes an enemy of that kind and
 * takes it past its appearance, so that it can be hurt. The last two tests use the real kinds from
 * the usual table instead.
 */
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmEnemyTests(PlayRoom room)
{
    /// <summary>
    /// The table entry that PlayWith replaces and Create reads; the two must name the same kind, or
    /// the test would meet the usual figures.
    /// </summary>
    private const GmEnemyType kKind = GmEnemyType.kDummy;
    private static readonly Vector2 s_pos = new(160f, 100f);

    /// <summary>
    /// The award is full up to frame 60, falls evenly over the next 120 and then stays at its
    /// least. At frame 120 half of the fall is done: 5 - 4 * 60 / 120 = 3.
    /// </summary>
    [Theory]
    [InlineData(0f, 5f)]
    [InlineData(60f, 5f)]
    [InlineData(120f, 3f)]
    [InlineData(180f, 1f)]
    [InlineData(1000f, 1f)]
    public void TheAwardFallsWithTime(float frame, float award) => Assert.Equal(award, GmEnemy.CalcAwardByTime(
        new GMS_ENEMY_SPEC
        {
            m_score_rank_max_time = 60f, m_score_rank_sustain_time = 120f, m_score_rank_min = 1f, m_score_rank_max = 5f,
        },
        frame));

    [DisplayFact]
    public void AQuickKillLeavesMoreScoreItemsButNotMoreBombs() => PlayWith(
        Small(life: 10).Awards(least: 5f, most: 10f, fullFor: 0f, fallsOver: 0f).Drops(3, 2, 1), world =>
        {
            GmEnemy enemy = Create(world);
            // Both times are 0, so the award doesn't hold or fall slowly but is at its least, 5 of
            // 10, as soon as time has passed.
            Age(enemy); // half of the award is left
            enemy.Damage(10f);
            enemy.Update(1f);
            world.Step(); // new items join
            Assert.Equal([5, 4, 1, 0], CountItems(world));
        });

    /// <summary>It still scores and drops, but nobody destroyed it.</summary>
    [DisplayTheory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void OnlyAKillCountsAsDestroyed(bool isKill, int destroyed) => PlayWith(Small(life: 10).Drops(3), world =>
    {
        // Read before the enemy goes, because the check below asks whether it has grown, not for a
        // fixed value.
        float multi = GmStats.Instance.GetScoreMulti();
        GmEnemy enemy = Create(world);
        if (isKill) enemy.Damage(10f);
        else enemy.Suicide();
        // Score, drops and the count of destroyed enemies are booked by the end of this update,
        // for a kill and a suicide alike.
        enemy.Update(1f);
        Assert.Equal(destroyed, GmStats.Instance.GetDestructionCount());
        Assert.Equal(isKill, GmStats.Instance.GetScoreMulti() > multi);
        Assert.True(GmStats.Instance.GetScore() > 0);
    });

    [DisplayFact]
    public void TheNextLifeHasItsOwnStrengthAndIsNotYetDestruction() => PlayWith(
        Small(life: 10).ThenAs(Small(life: 25).Scores(77)), world =>
        {
            GmEnemy enemy = Create(world);
            Assert.Equal(2, enemy.Rest);
            enemy.Damage(10f);
            enemy.Update(1f);
            Assert.Equal((1, 0), (enemy.Rest, GmStats.Instance.GetDestructionCount()));
            // The figures of the second life are looked at after the revival and a new entry into
            // the appearing state. Until then only Rest tells that a life was lost.
            enemy.Revive();
            enemy.Behavior!.ChangeState(StgObjBehaviorStateType.kAppear);
            Assert.Equal((25f, 77u), (enemy.Life, enemy.Score));
        });

    [DisplayTheory]
    [InlineData(-10f, 500f, 20f, 460f)]
    [InlineData(310f, 5f, 300f, 20f)]
    public void PreciousItemsFallWhereThePlayerCanReachThem(float x, float y, float toX, float toY) => PlayWith(
        Small(life: 1), world =>
        {
            // Each coordinate is moved to the nearest bound by itself: x into 20 to 300 and y into
            // 20 to 460. So (310, 5) becomes (300, 20).
            Create(world).CreateBombItem(new Vector2(x, y));
            Assert.Equal(new Vector2(toX, toY), world.Items[0].GetGlobalPos2f());
        });

    /// <summary>Half as much with no rank; the true chapters have the second value.</summary>
    [DisplayTheory]
    [InlineData(0, 0f, 40f)]
    [InlineData(1, 0f, 100f)]
    [InlineData(-1, 0f, 50f)]
    [InlineData(-1, 1f, 100f)]
    public void TheWayOfPlayingChoosesTheLife(int index, float rank, float life) => PlayWith(
        EnemyKind.Small(GmEmyAppearanceType.kA, life: 40, trueLife: 100), world =>
        {
            // Both settings are static and must be made before Create, since the enemy gets its
            // life there. Index 0 or 1 picks a value as it stands, even with rank 0. With -1 the
            // second value is scaled by rank: 100 * 0.5 = 50 at rank 0, and 100 at rank 1.
            GmEnemy.SetEnemySpecLifeIndex(index);
            GmEnemy.SetRank(rank);
            Assert.Equal(life, Create(world).Life);
        });

    [DisplayTheory]
    [InlineData(GmEmySpecFlag.kNotDamageByBomb, false, 10f, false)] // immune: nothing happens at all
    [InlineData((GmEmySpecFlag)0, false, 6f, true)]
    [InlineData((GmEmySpecFlag)0, true, 10f, true)] // still appearing: touched but not hurt
    public void ABombHurtsWhoCanBeHurt(GmEmySpecFlag flag, bool isAppearing, float left, bool isAttacked) => PlayWith(
        Small(life: 10).With(flag), world =>
        {
            GmEnemy enemy = Create(world);
            // Create has already brought it to the state in which it can be hurt, so it is put
            // back.
            if (isAppearing) enemy.Behavior!.ChangeState(StgObjBehaviorStateType.kAppear);
            // Another enemy serves as the bomb, as its attack is what matters: 10 - 4 leaves 6.
            GmEnemy bomb = Create(world);
            bomb.Attack = 4f;
            enemy.ContactedWithBomb(bomb);
            Assert.Equal(left, enemy.Life);
            Assert.Equal(isAttacked, enemy.HasAttr(StgObject.Attribute.kAttacked));
        });

    /// <summary>In the state in which it fights, and by the solid part of its picture.</summary>
    [DisplayFact]
    public void ShotsHitEveryKindWhereItIsDrawn() => room.Play(world =>
    {
        // Limits the updates spent on one kind, so that a kind which never gets to fight can't
        // hold up the test.
        const int longestWay = 400;
        // Frames to spend in the normal state before measuring, since Scale may still change at
        // its start.
        const int grown = 60;
        GmEnemyType[] others =
        [
            GmEnemyType.kGD00, GmEnemyType.kGD01, GmEnemyType.kGD02, // ships choose a narrow spine, which turns with them
            GmEnemyType.kOB00, GmEnemyType.kOB01, // slim, and easier to hit than they look
        ];
        // Collected instead of asserted one by one, so that a single run names every kind that
        // doesn't fit.
        var misfits = new List<string>();
        var pictures = new EnemyPictures();
        foreach (GmEnemyType kind in Enum.GetValues<GmEnemyType>().Except([GmEnemyType.kNum, .. others]).Where(GmEmySpecData.HasFunctions))
        {
            GmEnemy enemy = world.CreateEnemy(kind, s_pos);
            for (int i = 0; i < longestWay && !IsFighting(enemy, grown); i++) enemy.Update(1f);
            // Asks for 0 frames, not for the full wait: a kind that fights but hasn't reached 60
            // frames is still measured.
            if (!IsFighting(enemy, 0)) continue; // gone at once, for want of a carrier or of orders
            if (pictures.FindBody(enemy.GetEnemySpec().m_appearance_type) is not { } body) continue;
            Vector2 drawn = body * enemy.Scale;
            Vector2 part = enemy.UnhittingCol!.rect!.size / drawn;
            // The hit area may differ from the drawn body by less than 15 percent on each axis. A
            // body 40 wide needs an area between 34 and 46.
            if (part is not { X: > 0.85f and < 1.15f, Y: > 0.85f and < 1.15f }) misfits.Add($"{kind} {drawn} {part}");
        }
        Assert.Empty(misfits);
    });

    [DisplayFact]
    public void TheLastGreatGunshipTakesEverybodysShotsAlong() => room.Play(world =>
    {
        GmEnemy gunship = world.CreateEnemy(GmEnemyType.kD06, s_pos);
        for (int i = 0; i < 400 && !IsFighting(gunship, 0); i++) world.Step();
        // It has no owner and no speed, so it neither belongs to the gunship nor flies off by
        // itself. It lies about 244 away from where the gunship was created, which the wave has to
        // cross first.
        GmEmyBlt stranger = world.CreateEnemyBullet(
            null, new Vector2(20f, 300f), 0f, 0, canDestroyed: false, appearance: 0, attr: 0, isSimple: true);
        gunship.Damage(gunship.Life);
        world.Step(60); // the wave reaches the edges
        Assert.True(stranger.IsDead);
    });

    /// <summary>
    /// With 0 frames this asks whether the normal state has been reached at all; an enemy without
    /// behavior is not fighting.
    /// </summary>
    private static bool IsFighting(GmEnemy enemy, int frames) =>
        enemy.Behavior is { State: StgObjBehaviorStateType.kNormal } behavior && behavior.StateTime >= frames;

    private static EnemyKind Small(int life) => EnemyKind.Small(GmEmyAppearanceType.kA, life, life);

    private static GmEnemy Create(GmWorld world)
    {
        GmEnemy enemy = world.CreateEnemy(kKind, s_pos);
        enemy.Update(1f); // it has no appearance
        return enemy;
    }

    private static void Age(GmEnemy enemy) => enemy.Update(1f);

    private static int[] CountItems(GmWorld world)
    {
        // Indexed by the number of the item type, so a type above 3 would throw.
        var counts = new int[4];
        for (int i = 0; i < world.Items.Count; i++) counts[(int)world.Items[i].ItemType]++;
        return counts;
    }

    /// <summary>
    /// The table is shared by all tests, so the usual entry is put back even when an assertion
    /// throws. The tests of one collection don't run side by side, so no other test of this room
    /// sees the replaced entry.
    /// </summary>
    private void PlayWith(EnemyKind kind, Action<GmWorld> test) => room.Play(world =>
    {
        GMS_ENEMY_SPEC_TABLE usual = GmEnemySpecData.Data[(int)kKind];
        GmEnemySpecData.Data[(int)kKind] = kind.Make();
        try
        {
            test(world);
        }
        finally
        {
            GmEnemySpecData.Data[(int)kKind] = usual;
        }
    });
}
