using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The battleship waits while its two small ships attack. Who destroys both at the same time gets a bonus.</summary>
public sealed class GmBoss02ReBehavior_1(StgObject obj) : GmBoss02Behavior(obj)
{
    private const float kDestroyTime = 30f;

    private float m_wait = 60f;
    private float m_destroy_time; // of the second after the first
    private bool m_done_bomb;

    protected override bool UpdateNormal(float elapsed)
    {
        int alive = StgKit.GetAliveEnemyNum(GmBoss02ReBehavior_Mini.kId);
        if (alive == 1) m_destroy_time += elapsed;
        if (alive != 0) return false;
        if (!m_done_bomb && m_destroy_time < kDestroyTime) Reward();
        m_done_bomb = true;
        m_wait -= elapsed;
        return m_wait <= 0f;
    }

    private static void Reward()
    {
        GmWorld.Instance.NotifyBonus(isCreateBombCarrier: true);
        GmStats.Instance.NotifyDestroyBoss02ReMiniAtTheSameTime();
    }
}
