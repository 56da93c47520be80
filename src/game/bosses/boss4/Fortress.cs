using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The fourth boss and its remix: a land fortress longer than the screen, which comes bow first. The hidden core carries the
/// body, the parts sit on the body, and some of them on the ship that is docked in its middle. While the core is hidden, the
/// whole machine leans away from the player.
/// </summary>
public abstract class Fortress : GmBoss
{
    private const float kPartsScale = 0.5f;
    private const float kCoreScale = 1.5f;
    private const int kCoreSpin = 819;
    private const int kCrownSpin = 131;

    private const float kDriftFrames = 300f; // until it drifts with its full strength, and until that is gone again
    private const float kDriftRange = 100f;
    private const float kDriftReach = 10f;
    private const float kDriftRate = 0.05f;

    private bool[] m_is_apply_body_rotation = [];
    private Vector2 m_offset_pos;
    private float m_offset_pos_rate;

    /// <summary>What sits on the hull, by slot. The slots behind them are for balls.</summary>
    public abstract FortressSeat[] Seats { get; }

    /// <summary>Of parts that sleep.</summary>
    protected abstract Color4f SleepingSubColor { get; }

    /// <summary>Of parts that fight.</summary>
    public abstract Color4f AwakeSubColor { get; }

    /// <summary>None where this fortress has no such part, and for balls that have not come yet. A destroyed part keeps its place.</summary>
    public GmEnemy? GetParts(GmBoss04PartsType parts) => GetParts((int)parts);

    public bool IsPartsDead(GmBoss04PartsType parts) => GetParts(parts) is { IsDead: true };

    /// <summary>Where the barrel of a part ends, from its middle.</summary>
    public Vector2 GetMuzzle(int parts) => new(0f, -Seats[parts].Muzzle * kPartsScale);

    /// <summary>Whether the part turns with what it sits on, or as its grade lets it.</summary>
    public void SetIsApplyBodyRotation(GmBoss04PartsType parts, bool is_apply) =>
        m_is_apply_body_rotation[(int)parts] = is_apply;

    /// <summary>The place is for the core without its drift, which goes on.</summary>
    public override VclAction ActionMoveTo(Vector2 to, float duration) =>
        ActionMoveTo(to, duration, VclActionTimingMode.kEaseInEaseOut);

    public override VclAction ActionMoveTo(Vector2 to, float duration, VclActionTimingMode timing) =>
        ActionMoveBy(to - (GetLocalPos2f() - m_offset_pos), duration, timing);

    public override bool Update(float elapsed)
    {
        Drift(elapsed);
        return base.Update(elapsed);
    }

    protected override void SetupDefault()
    {
        EnemyWords.SetSize(this, kCoreScale);
        base.SetupDefault();
        m_rotation_vel = kCoreSpin;
        m_attr |= Attribute.kNotDraw;
    }

    protected override void SetupParts()
    {
        m_is_apply_body_rotation = new bool[Seats.Length];
        GmEnemy body = CreateParts(GmBoss04PartsType.kBody, this)!;
        body.Attr |= Attribute.kSyncMoveWithoutRot;
        if (CreateParts(GmBoss04PartsType.kShip, body) is { } ship)
        {
            for (GmBoss04PartsType gun = GmBoss04PartsType.kShipBatteryMain; gun <= GmBoss04PartsType.kShipBatteryWingR; gun++)
                CreateParts(gun, ship);
        }
        for (int slot = 0; slot < Seats.Length; slot++)
        {
            if (GetParts(slot) == null) CreateParts((GmBoss04PartsType)slot, body);
        }
        for (int slot = 0; slot < Seats.Length; slot++)
        {
            m_is_apply_body_rotation[slot] = true;
            if (GetParts(slot) is { } parts) LetSleep(parts, (GmBoss04PartsType)slot);
        }
    }

    /// <summary>Some fortresses come without some parts.</summary>
    protected virtual bool HasParts(GmBoss04PartsType parts) => true;

    /// <summary>How a part is mounted, from the way of what it sits on.</summary>
    protected virtual int GetMountAngle(int slot) => 0;

    /// <summary>Loose parts go their own way, and those of a breaking hull keep their size.</summary>
    protected override void UpdateParts(float elapsed)
    {
        for (int slot = 0; slot < Seats.Length; slot++)
        {
            if (GetParts(slot) is not { IsRemoving: false, ParentObj: { IsRemoving: false } parent } parts) continue;
            if (parts.HasAttr(Attribute.kSyncMoveWithoutRot) || !parts.HasAttr(Attribute.kParentSyncMove)) continue;
            if (m_is_apply_body_rotation[slot]) parts.Rotation = parent.Rotation + GetMountAngle(slot);
            if (parent.IsAlive && parent.Behavior?.State != StgObjBehaviorStateType.kDisappear) parts.Scale = parent.Scale;
        }
    }

    private GmEnemy? CreateParts(GmBoss04PartsType type, StgObject parent)
    {
        if (!HasParts(type)) return null;
        FortressSeat seat = Seats[(int)type];
        var spec = new GMS_ENEMY_CREATE_SPEC { m_type = seat.Kind, m_pos = seat.OffsetPos * kPartsScale };
        GmEnemy parts = GmWorld.Instance.CreateEnemy(spec, parent, posz: 0f)!;
        AssignParts(parts, (int)type);
        return parts;
    }

    /// <summary>Clear dots in a dark hull, and nobody can be hurt.</summary>
    private void LetSleep(GmEnemy parts, GmBoss04PartsType type)
    {
        FortressSeat seat = Seats[(int)type];
        bool isBody = type == GmBoss04PartsType.kBody;
        parts.Rotation = isBody ? VclMath.kAngle180 : 0;
        parts.Color = parts.SpreadColor = new Color4f(0f, 1f, 1f, isBody ? 0.25f : 0.5f);
        parts.SubColor = SleepingSubColor;
        parts.BackGlowSize = seat.BackGlowSize;
        parts.BackGlowOffsetPos = seat.BackGlowOffsetPos;
        parts.BackGlowAlpha = isBody ? 0.75f : 0f;
        if (!isBody) parts.Alpha = 0f;
        if (type is GmBoss04PartsType.kBatteryCockpit or GmBoss04PartsType.kShip) parts.BackGlowAngleVel = kCrownSpin;
        EnemyWords.SetSize(parts, kPartsScale);
        parts.Attr |= Attribute.kInvincible | Attribute.kHarmless | Attribute.kNotOutOfRange |
            Attribute.kParentSyncMove | Attribute.kParentSyncDeadDisappear;
        parts.Update(0f);
    }

    /// <summary>The entrance is not disturbed by it, and it fades once the core has come out.</summary>
    private void Drift(float elapsed)
    {
        if (m_offset_pos_rate == 0f && m_behavior is not { State: > StgObjBehaviorStateType.kAppear }) return;
        Vector2 place = GetLocalPos2f() - m_offset_pos;
        Vector2 player = Vector2.Clamp(StgKit.GetPlayerPos2f() / StgEnvironment.WorldSize, Vector2.Zero, Vector2.One);
        float change = elapsed / kDriftFrames;
        m_offset_pos_rate = Math.Clamp(m_offset_pos_rate + (HasAttr(Attribute.kNotDraw) ? change : -change), 0f, 1f);
        Vector2 target = (Vec2f.New(0.5f) - player) * kDriftRange * m_offset_pos_rate;
        Vector2 way = Vec2f.Dir(m_offset_pos, target, out float distance);
        if (distance >= kDriftReach) target = m_offset_pos + way * kDriftReach;
        m_offset_pos = GeUtility.InterpolationRateInFrameVec2f(m_offset_pos, target, kDriftRate, elapsed);
        SetLocalPos2f(place + m_offset_pos);
    }
}
