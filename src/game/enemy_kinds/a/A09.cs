/*
 * Moves a satellite round a centre kept in m_data_p2f_0 and lets it shoot at the ship from a
 * timeline. SetupAppear stores the centre, and both update methods circle about it, so the motion
 * goes on from growing in to floating away. Each volley passes through Fire, which asks FindPlace
 * for the satellite's current number and lets only one in a group shoot.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A satellite. It circles and now and then shoots at the ship, until its circle floats up and away.</summary>
internal static class A09
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA09] = Small(Look.kA, life: 4, trueLife: 6),
    };

    /// <summary>As the escorts do.</summary>
    public static EnemyOrders Orbit(float radius, float degrees, float turn = kEscortTurn) => A08.Orbit(radius, degrees, turn);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A09 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f();
        SetupLook(enemy);
        enemy.RotationVel = kFastSpin;
        Timeline.Of(enemy).Appear(0.4f, 0.16f, 30f).Run();
    }

    /// <summary>
    /// UpdateNormal returns false, so only GrowIn can make this true; until then the satellite
    /// already circles as it grows.
    /// </summary>
    private static bool UpdateAppear(GmEnemy enemy, float elapsed) => GrowIn(enemy, elapsed) || UpdateNormal(enemy, elapsed);

    /// <summary>
    /// From hard on all four volleys go off, on normal only the second, below that none. At Rank
    /// 0.5 the first wait is 40 frames, which puts the volleys at 40, 100, 160 and 260.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(60f - 40f * Rank)
        .DoIf(Difficulty >= ApDifficulty.kHard, Fire)
        .Wait(60f)
        .DoIf(Difficulty >= ApDifficulty.kNormal, Fire)
        .Wait(60f)
        .DoIf(Difficulty >= ApDifficulty.kHard, Fire)
        .Wait(100f)
        .DoIf(Difficulty >= ApDifficulty.kHard, Fire)
        .Do(FloatUp)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        // A velocity shifts the centre, so the satellite keeps circling while its whole circle
        // drifts.
        enemy.GetWork().m_data_p2f_0 += enemy.Vel * elapsed;
        Circle(enemy, growFrames: 60f);
        return false;
    }

    /// <summary>One alone fires pairs. A swarm would draw ropes across the field, so a few speak for it, a dart at a time.</summary>
    private static void Fire(GmEnemy enemy)
    {
        int group = By(3, 3, 3, 3, 8);
        (int place, int count) = FindPlace(enemy);
        // With seven satellites and groups of three, places 0, 3 and 6 shoot; with groups of
        // eight, only place 0.
        if (place % group != 0) return;
        // The cap takes hold at a Rank of about 0.74.
        float speed = MathF.Min(1f + 3.5f * Rank, 3.6f);
        if (Difficulty <= ApDifficulty.kNormal)
        {
            FireAimed(enemy, speed, kKome, kMagenta);
            return;
        }
        FireAimed(enemy, speed, kTriangle, kMagenta);
        if (count == 1) FireAimed(enemy, speed + 0.2f, kTriangle, kMagenta);
    }

    /// <summary>Among all satellites, and how many there are.</summary>
    private static (int Place, int Count) FindPlace(GmEnemy enemy)
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        int place = 0;
        int count = 0;
        for (int i = 0; i < enemies.Count; i++)
        {
            // Must read count before the next line raises it: place is then the number of
            // satellites earlier in the list, 0 for the first.
            if (enemies[i] == enemy) place = count;
            if (enemies[i].GetEnemyType() == GmEnemyType.kA09) count++;
        }
        return (place, Math.Max(count, 1));
    }
}
