using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Something to collect: points in two sizes, a piece of a bomb, or full specials. It pops up, falls, swells with the
/// music, and flies to the ship when that comes near or when the play calls it.
/// </summary>
public sealed partial class GmItem : StgObject
{
    private const int kRotationStep = 21299; // neighbours never turn alike

    // Colours of items made from now on.
    public static ColorSpec ItemColor;
    public static ColorSpec ItemGroundColor;
    public static ColorSpec ItemAutoCollectColor;
    public static ColorSpec ItemSpBonusColor;

    /// <summary>Points of items are multiplied by it.</summary>
    public static float ScoreRate = 1f;

    private static readonly GeCollisionData s_small_col = new(GeCollisionType.kCircle, new GeCollisionCircle(40f));
    private static readonly GeCollisionData s_large_col = new(GeCollisionType.kCircle, new GeCollisionCircle(50f));

    private static readonly _ItemSpec[] kItemSpec =
    [
        new(50, 1f, s_small_col, IsAutoCollectColor: true),
        new(250, 5f, s_large_col, IsAutoCollectColor: true),
        new(0, 0f, s_large_col, IsAutoCollectColor: false),
        new(0, 0f, s_large_col, IsAutoCollectColor: false),
    ];

    // What all items share in a frame
    private static GmPlayer? s_target;
    private static Vector2 s_player_pos;
    private static bool s_is_music_beat;

    private static int s_default_rotation;

    public GmItemDrawingPriority DrawingPriority;

    private readonly GmItemBehavior m_item_behavior;
    private _ItemSpec m_spec;

    public GmItem() => m_item_behavior = new GmItemBehavior(this);

    /// <summary>Made or claimed while the ship bombs: it fills the specials faster.</summary>
    public bool IsSpGaugeBonus { get; private set; }

    public GmItemType ItemType { get; private set; }

    public static void OnStartGame()
    {
        ScoreRate = 1f;
        s_default_rotation = 0;
        GmItemScores.OnStartGame();
    }

    public static void OnExitGame() => s_target = null;

    /// <summary>They fly to the player.</summary>
    public static void SetCommonParam(GmPlayer player, bool isMusicBeat)
    {
        s_target = player;
        s_player_pos = player.GetGlobalPos2f();
        s_is_music_beat = isMusicBeat;
        GmItemScores.Update(player);
        s_core_alpha = GmMain.Instance.IsDrawOnlyShadow() ? kCoreAlphaInShadow : byte.MaxValue;
    }

    public static GmItem Create(GmItemType type, Point3f pos, bool isGround, bool isSpBonus)
    {
        GmItem item = CmnPool.ItemPool.GetObj();
        item.Setup(type, pos, isGround, isSpBonus);
        return item;
    }

    /// <summary>What the specials get for it.</summary>
    public float GetSpGauge()
    {
        const float bonusRate = 1.5f;
        return IsSpGaugeBonus ? m_spec.SpGauge * bonusRate : m_spec.SpGauge;
    }

    public void ToSpGaugeBonus()
    {
        if (!m_spec.IsAutoCollectColor) return;
        IsSpGaugeBonus = true;
        SetItemColor(ItemSpBonusColor);
        SetCore(isBonus: true);
    }

    /// <summary>After the player took what the item brings.</summary>
    public void ContactedWithPlayer(GmPlayer player)
    {
        m_score = GmMain.Instance.AddScore((uint)(m_spec.Score * ScoreRate), isMulti: true);
        Suicide();
    }

    /// <summary>Items have no life, no parent and no dots, so a frame is shorter than that of other objects.</summary>
    public override bool Update(float elapsed)
    {
        if (HasAttr(Attribute.kNotUpdate)) return false;
        m_elapsed = elapsed;
        m_time += elapsed;
        if (HasAttr(Attribute.kSuicide) && IsAlive && m_item_behavior.State != StgObjBehaviorStateType.kDisappear)
        {
            m_state = State.kDeadBySuicide;
            m_item_behavior.ChangeState(StgObjBehaviorStateType.kDead);
        }
        m_attr &= ~Attribute.kSuicide;
        IsNotDraw = false;
        m_item_behavior.Update(elapsed);
        if (m_item_behavior.State == StgObjBehaviorStateType.kWaitRemove)
        {
            RequestRemove();
            return false;
        }
        UpdateActions(elapsed);
        Move(elapsed);
        return true;
    }

    /// <summary>Not while it appears, nor before it has entered from above.</summary>
    public override bool OutOfRangeRemove(Rect4f area)
    {
        if (m_item_behavior.State == StgObjBehaviorStateType.kAppear || HasAttr(Attribute.kNotOutOfRange)) return false;
        if (!GmWorldDefinition.IsOutOfWorldRange(area, m_pos.P2f)) return false;
        RequestRemove();
        TearDown();
        return true;
    }

    protected override StgObjBehavior CreateBehavior() => m_item_behavior.Create(this);

    /// <summary>Only gives the size.</summary>
    protected override StgDrawEntity CreateDrawEntity() => CmnDrawEntityBuf.GetDrawEntity((CmnItemResourceType)ItemType);

    private void Setup(GmItemType type, Point3f pos, bool isGround, bool isSpBonus)
    {
        ItemType = type;
        IsSpGaugeBonus = isSpBonus;
        m_spec = kItemSpec[(int)type];
        SetCore(isSpBonus);
        Create(pos);
        m_size = m_draw_entity!.m_size;
        m_hitting_col = m_spec.HittingCol;
        m_score = m_spec.Score;
        if (isGround && m_spec.IsAutoCollectColor) m_attr |= Attribute.kBackGround;
        SetLook();
        m_rotation = s_default_rotation;
        s_default_rotation = VclMath.AngleNormalize(s_default_rotation + kRotationStep);
    }

    private void Move(float elapsed)
    {
        m_local_pos.P2f += (m_vel + m_acc * elapsed * 0.5f) * elapsed;
        if (HasAttr(Attribute.kBackGround)) m_local_pos.P2f += Scroll * elapsed;
        m_pos = m_local_pos;
        m_rect = Rect4f.MakeFromCenter(m_pos, m_size * m_scale);
        m_vel += m_acc * elapsed;
        m_rotation = VclMath.AngleNormalize(m_rotation + (int)(m_rotation_vel * elapsed));
    }

    private readonly record struct _ItemSpec(uint Score, float SpGauge, GeCollisionData HittingCol, bool IsAutoCollectColor);
}
