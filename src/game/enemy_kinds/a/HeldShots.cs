using Quorvane.Content;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Shots that hang in the air until the enemy that fired them is destroyed.</summary>
internal static class HeldShots
{
    private const uint kDestroyed = 1;

    private static readonly Action<GmEnemy> s_forget = Forget;

    // For the enemy

    /// <summary>The script's engine, unless the enemy may not fire.</summary>
    public static BulletEngine? Fire(GmEnemy enemy, GmBlaType script)
    {
        if (enemy.RunBltEmitterBLA(script, repeat: 1)?.Engine is not { } engine) return null;
        BulletEngine.WaitFlagHolder holder = BulletEngine.GetWaitFlagHolderObj();
        engine.WaitFlagHolderObj = holder;
        enemy.UserData = holder;
        enemy.OnTearDown += s_forget;
        return engine;
    }

    /// <summary>As the enemy dies.</summary>
    public static void Release(GmEnemy enemy)
    {
        if (enemy.UserData is BulletEngine.WaitFlagHolder holder) holder.m_wait_flag = kDestroyed;
        Forget(enemy);
    }

    private static void Forget(GmEnemy enemy)
    {
        (enemy.UserData as BulletEngine.WaitFlagHolder)?.TearDown();
        enemy.UserData = null;
    }

    // For its script

    /// <summary>A flight that slows down, and hangs there until the enemy is gone, or nobody cares any more.</summary>
    /// <param name="speed">When it is let go.</param>
    /// <param name="falls">Above 0: when nobody has cared for some seconds, it falls.</param>
    public static Action<BulletScript> Hang(float speed, Expression? falls = null) => shot => shot.Speed(0.1f, 24f).Together(
        held => held.WaitFor(kDestroyed).Speed(speed, 20f),
        forgotten => forgotten.Repeat(falls ?? 0f, fall => fall.Wait(140f).TurnTo(180f).Speed(speed, 40f).Wait(500f)).Wait(400f).Vanish());
}
