using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The entrance: the ship crosses the field as a shadow, and drops two small ones if they are to fight first.</summary>
public sealed class GmBoss02ReBehavior_0(StgObject obj) : GmBoss02Behavior_0(obj)
{
    protected override Color4f ShadowColor => new(0.75f, 0.75f, 0.75f, 1f);

    protected override void SetupAppear()
    {
        base.SetupAppear();
        if (((GmBoss02Re)m_boss).NextGrade != GmBoss02Re.kEscortGrade) return;
        Carry(GmEnemyType.kBoss02ReMini00, -270f);
        Carry(GmEnemyType.kBoss02ReMini01, 270f);
    }

    private void Carry(GmEnemyType type, float x)
    {
        var spec = new GMS_ENEMY_CREATE_SPEC
        {
            m_type = type, m_pos = new Vector2(x, 100f), m_id = GmBoss02ReBehavior_Mini.kId,
            m_work = new GmEnemyCreateSpecWork(((GmBoss02Re)m_boss).IsFleet ? GmBoss02ReBehavior_Mini.kHurried : 0f),
        };
        GmEnemy mini = GmWorld.Instance.CreateEnemy(spec, Body, posz: 0f)!;
        mini.Attr |= StgObject.Attribute.kParentSyncMove;
        mini.Update(0f);
    }
}
