using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What the remix adds to all grades: guards on the ground, and a world of mere shadows, which ends with it.</summary>
public class GmBoss03ReBehavior(StgObject obj) : GmBoss03Behavior(obj)
{
    /// <summary>By this id it knows its own among the enemies.</summary>
    protected const int kGuardId = 1;

    private const float kAtOnce = 0f;

    protected GmBoss03Re Remix => (GmBoss03Re)m_boss;

    /// <summary>The ground stands still: what lies on it would lie before the boss for ever.</summary>
    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        StgKit.AutoCollectItemAll();
    }

    protected override bool UpdateDead(float elapsed)
    {
        if (m_boss.Rest == 0 && IsBetweenTime(DeadExplosionTime2)) SetOnlyShadow(false);
        return base.UpdateDead(elapsed);
    }

    protected void SetOnlyShadow(bool isOn)
    {
        GmWorld.Instance.ApplyOnlyShadow(isOn);
        if (Remix.IsChapterForm) return;
        GmStageDrawTypeFlag lines = isOn ? GmStageDrawTypeFlag.kGridBothSide2D : 0;
        GmWorld.Instance.Stage.SetDrawType(GmStageDrawTypeFlag.kCube3D | lines, kAtOnce);
    }

    protected static GmEnemy PlaceGuard(GmEnemyType type, float x, float y)
    {
        var spec = new GMS_ENEMY_CREATE_SPEC { m_type = type, m_pos = new Vector2(x, y), m_id = kGuardId };
        GmEnemy guard = GmWorld.Instance.CreateEnemy(spec);
        guard.SetupLifeInChapter();
        guard.Update(0f);
        return guard;
    }
}
