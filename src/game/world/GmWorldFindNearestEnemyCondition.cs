using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Accepts enemies in the middle of their life that can be hurt.</summary>
public sealed class GmWorldFindNearestEnemyCondition : IStgKitObjectCondition
{
    public bool Condition(StgObject obj, float distSquare) => Condition(obj, StgObjBehaviorStateType.kNormal);

    public static bool Condition(StgObject obj, StgObjBehaviorStateType state)
    {
        if (obj.Behavior?.State != state || obj.IsInvincible || obj.IsDead) return false;
        if (obj.Life > 0f || obj.DamageObject != null) return true;
        return obj.HasAttr(StgObject.Attribute.kThroughDamage);
    }
}
