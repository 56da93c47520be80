/*
 * Defines the two bit words that steer an object: m_attr for its traits, marks and ways of
 * drawing, and m_state for its life. HasAttr and SetAttr work on the first, while IsDead tests the
 * second against kMask_Dead.
 */
namespace Quorvane.Stg;

public abstract partial class StgObject
{
    [Flags]
    public enum Attribute : uint
    {
        kDUMMY_00 = 0x1,
        kSuicide = 0x2,
        kDUMMY_02 = 0x4,
        kSyncMoveWithoutRot = 0x8,
        kParentSyncMove = 0x10,
        kParentSyncDead = 0x20,
        kParentSyncDeadDisappear = 0x40,
        kRootSyncMove = 0x80,
        kRootSyncDead = 0x100,
        kRootSyncDeadDisappear = 0x200,
        kInvincible = 0x400,
        kHarmless = 0x800,
        kThroughDamage = 0x1000,
        kAttacked = 0x2000,
        kAttackedByBomb = 0x4000,
        kDamaged = 0x8000,
        kDamageColor = 0x10000,
        kStageObj = 0x20000,
        kRotateDir = 0x40000,
        kBackGround = 0x80000,
        kNotDraw = 0x100000,
        kNotUpdate = 0x200000,
        kNotOutOfRange = 0x400000,
        kDUMMY_23 = 0x800000,
        kDrawPolySprite = 0x1000000,
        kDrawPolySpriteTexture = 0x2000000,
        kDrawSprite2d = 0x4000000,
        kDrawTexture = 0x8000000,
        kSpread = 0x10000000,
        kParentSyncDisappear = 0x20000000,
        kParentSyncRemoveDisappear = 0x40000000,
        kDUMMY_31 = 0x80000000,
    }

    /// <summary>
    /// The causes of death have a bit each, and kMask_Dead is all four together: 0x10000 + 0x20000
    /// + 0x40000 + 0x80000 = 0xF0000. A new cause must lie inside the mask for IsDead to see it.
    /// </summary>
    public enum State : uint
    {
        kNormal = 1,
        kDisappear = 2,
        kDeadByLife = 0x10000,
        kDeadByTime = 0x20000,
        kDeadBySuicide = 0x40000,
        kDeadBySync = 0x80000,
        kMask_Dead = 0xF0000,
    }

    /// <summary>
    /// With several bits it is enough that one is set.
    /// </summary>
    public bool HasAttr(Attribute attr) => (m_attr & attr) != 0;

    /// <summary>
    /// Leaves the other bits alone: switching kHarmless (0x800) off in 0xC00 leaves 0x400.
    /// </summary>
    public void SetAttr(Attribute attr, bool isOn) => m_attr = isOn ? m_attr | attr : m_attr & ~attr;
}
