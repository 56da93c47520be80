using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_G;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// An orbiter. It winds about its carrier, or the place where it came out, in loops that narrow at first, and fires a slow shot
/// now and then.
/// </summary>
internal static class G03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kG03] = Small(Look.kG, life: 30, trueLife: 44).Drops(2).Exists(900), // alone it would circle for ever
    };

    /// <summary>It begins so much further along its loops, too. A G04 takes this order as well.</summary>
    public static EnemyOrders FireAfter(float frames) => EnemyOrders.Values(frames);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G03 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0.1f;
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f(); // still zero for a child, which so circles its carrier
        Timeline.Of(enemy).FadeIn(1f, 0.5f, 60f).Run();
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        UpdateNormal(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).Wait(enemy.m_create_spec.m_work0).Fire(GmBlaType.kG03_00, BulletEmitterBLA.kEndless).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float settleFrames = 120f;
        float total = enemy.Behavior!.TotalTime;
        float time = total + enemy.m_create_spec.m_work0;
        float radius = 120f + 20f * VclMath.Sin((int)(256f * time));
        int angle = (int)(1331f * time);
        float swing = 1f + 4f * (1f - MathF.Min(total / settleFrames, 1f));
        float x = radius * VclMath.Cos(angle + VclMath.kAngle90);
        float y = swing * (0.5f * radius * VclMath.Sin((int)(1.25f * angle)));
        enemy.SetLocalPos2f(enemy.GetWork().m_data_p2f_0 + new Vector2(x, y));
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One slow shot at the ship now and then. Six orbiters make a net of them.
        [GmBlaType.kG03_00] = s => s
            .Look(kMini, kMagenta)
            .Wait(By(150f, 120f, 90f, 66f, 48f))
            .Fire(Aim(), speed: "1.1 + $rank"),
    };
}
