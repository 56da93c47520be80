using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The second boss and its remix: a winged ship with guns along its front edge and rockets under its tail. The core
/// moves and spins, the body hangs on it, and the parts sit on the body, turn with it and grow with it.
/// </summary>
public abstract class Battleship : GmBoss
{
    private const int kPartsNum = (int)GmBoss02PartsType.kNum;
    private const float kPartsScale = 0.5f;
    private const int kCoreSpin = 819;
    private const int kFreeCoreSpin = 1568;
    private const float kFreeCoreScale = 1.5f;
    private const int kSplay = 5888;

    private static readonly Color4f kSubColor = new(0.9f, 0.4f, 0.4f, 1f);

    private readonly bool[] m_is_apply_body_rotation = new bool[kPartsNum];

    public GmEnemy Body => GetParts(GmBoss02PartsType.kBody)!;

    /// <summary>None only for balls that have not come yet: a destroyed part keeps its place.</summary>
    public GmEnemy? GetParts(GmBoss02PartsType parts) => GetParts((int)parts);

    public bool IsPartsDead(GmBoss02PartsType parts) => GetParts(parts) is { IsDead: true };

    /// <summary>Below the body.</summary>
    public static Vector2 GetPartsOffsetPos(GmBoss02PartsType parts) =>
        BattleshipSeat.All[(int)parts].OffsetPos * kPartsScale;

    /// <summary>Whether the part turns with the body, or as its grade lets it.</summary>
    public void SetIsApplyBodyRotation(GmBoss02PartsType parts, bool is_apply) =>
        m_is_apply_body_rotation[(int)parts] = is_apply;

    /// <summary>All fall asleep: clear dots in a dark hull, and nobody can be hurt.</summary>
    public void SetupForDefaultPartsAll()
    {
        for (GmBoss02PartsType parts = 0; parts < GmBoss02PartsType.kNum; parts++) SetupForDefaultParts(parts);
    }

    public void SetupForDefaultParts(GmBoss02PartsType type)
    {
        SetIsApplyBodyRotation(type, true);
        if (GetParts(type) is not { IsRemoving: false } parts) return;
        if (type >= GmBoss02PartsType.kBall00) return;
        BattleshipSeat seat = BattleshipSeat.All[(int)type];
        parts.Rotation = 0;
        EnemyWords.SetSize(parts, kPartsScale);
        parts.Color = parts.SpreadColor = seat.Color;
        parts.SubColor = kSubColor;
        parts.BackGlowSize = seat.BackGlowSize;
        parts.BackGlowOffsetPos = seat.BackGlowOffsetPos;
        parts.BackGlowAlpha = 0f;
        parts.Attr |= Attribute.kInvincible | Attribute.kHarmless | Attribute.kNotOutOfRange |
            Attribute.kParentSyncMove | Attribute.kParentSyncDeadDisappear;
        parts.PauseBltEmitter = false;
        if (type == GmBoss02PartsType.kBody)
        {
            parts.BackGlowAngleVel = 131;
            parts.BackGlowAlpha = 0.75f;
        }
        else
        {
            parts.Alpha = 0f;
        }
    }

    /// <summary>Without its ship the core is larger and spins faster.</summary>
    public void SetFree()
    {
        EnemyWords.SetSize(this, kFreeCoreScale);
        m_rotation_vel = kFreeCoreSpin;
    }

    public override int GetPartsCount() => kPartsNum;

    /// <summary>The remix has kinds of its own for the same seats.</summary>
    protected virtual GmEnemyType GetPartsEnemyType(GmBoss02PartsType parts) => BattleshipSeat.All[(int)parts].Kind;

    protected virtual GmEmyCreateSpecFlag GetCreateSpecFlag(GmBoss02PartsType parts) => 0;

    protected override void SetupDefault()
    {
        EnemyWords.SetSize(this, 1f);
        m_attr |= Attribute.kNotDraw;
        base.SetupDefault();
        m_rotation_vel = kCoreSpin;
    }

    protected override void SetupParts()
    {
        AssignParts(CreateParts(GmBoss02PartsType.kBody, this), (int)GmBoss02PartsType.kBody);
        Body.Attr |= Attribute.kSyncMoveWithoutRot;
        for (GmBoss02PartsType parts = GmBoss02PartsType.kBatteryTop; parts < GmBoss02PartsType.kBall00; parts++)
            AssignParts(CreateParts(parts, Body), (int)parts);
        for (GmBoss02PartsType parts = 0; parts < GmBoss02PartsType.kBall00; parts++)
        {
            SetupForDefaultParts(parts);
            GetParts(parts)!.Update(0f);
        }
    }

    protected GmEnemy CreateParts(GmBoss02PartsType parts, StgObject parent)
    {
        var spec = new GMS_ENEMY_CREATE_SPEC
        {
            m_type = GetPartsEnemyType(parts),
            m_pos = GetPartsOffsetPos(parts),
            m_flag = GetCreateSpecFlag(parts),
        };
        return GmWorld.Instance.CreateEnemy(spec, parent, posz: 0f)!;
    }

    /// <summary>The small guns splay outward. While the ship breaks up, its parts keep their size.</summary>
    protected override void UpdateParts(float elapsed)
    {
        GmEnemy body = Body;
        if (body.IsRemoving) return;
        bool isWhole = body.IsAlive && body.Behavior!.State != StgObjBehaviorStateType.kDisappear;
        for (GmBoss02PartsType type = GmBoss02PartsType.kBatteryTop; type < GmBoss02PartsType.kBall00; type++)
        {
            GmEnemy parts = GetParts(type)!;
            if (parts.IsRemoving) continue;
            if (m_is_apply_body_rotation[(int)type]) parts.Rotation = body.Rotation + GetSplay(type);
            if (isWhole) parts.Scale = body.Scale;
        }
    }

    private static int GetSplay(GmBoss02PartsType parts) => parts switch
    {
        >= GmBoss02PartsType.kBatterySmallL0 and <= GmBoss02PartsType.kBatterySmallL2 => -kSplay,
        >= GmBoss02PartsType.kBatterySmallR0 and <= GmBoss02PartsType.kBatterySmallR2 => kSplay,
        _ => 0,
    };
}
