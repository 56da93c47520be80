using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// An enemy of any kind. The tables say what its kind is like in each of its lives, and the functions or the behaviour
/// class of the kind let it act. Cores of bosses derive from it.
/// </summary>
public partial class GmEnemy : StgObjectBulletEmitters
{
    public const string kDefaultBehaviorName = "GmEmyBehaviorSimple";
    private const int kStrongChapter = 4; // counted from 0

    /// <summary>A tear-down hook for kinds that keep an object.</summary>
    public static readonly Action<GmEnemy> SimpleOnTearDown = enemy => enemy.UserData = null;

    /// <summary>The enemy's own copy of how it was ordered.</summary>
    public GMS_ENEMY_CREATE_SPEC m_create_spec;

    public bool IsKilledByBomb;

    /// <summary>Damage that homing lasers on their way will bring.</summary>
    public float ReserveDamage;

    public GmEmyDrawingPriority DrawingPriority;

    /// <summary>Beams that the enemy holds.</summary>
    public int BeamCount;

    public int EnemyId;

    /// <summary>A factor on what its destruction earns.</summary>
    public float ScoreRankRate;

    /// <summary>For the kind.</summary>
    public object? UserData;

    /// <summary>Called once, when the enemy goes back to its pool.</summary>
    public Action<GmEnemy>? OnTearDown;

    private readonly GmEmyBehaviorSimple m_simple_behavior = new();
    private GmEnemyWork m_work;
    private GMS_ENEMY_APPEARANCE_SPEC m_app_spec = null!;
    private GMS_ENEMY_SPEC m_spec = null!;
    private EmyAttr m_emy_attr;
    private VcgSound? m_sound;
    private float m_score_rank_frame;

    public GmEnemy() => m_is_update_damage_state = true;

    [Flags]
    private enum EmyAttr
    {
        kAttackedBySpBlade = 1,
        kAttackedBySpHomingLaser = 2,
        kAttackedByBonus = kAttackedBySpBlade | kAttackedBySpHomingLaser,
        kDrawWhiteFade = 4,
    }

    public GmEnemyType GetEnemyType() => m_create_spec.m_type;

    public GMS_ENEMY_SPEC GetEnemySpec() => m_spec;

    /// <summary>What the kind remembers; empty at the beginning of each life.</summary>
    public ref GmEnemyWork GetWork() => ref m_work;

    /// <summary>Stands on the ground and scrolls with it.</summary>
    public bool IsGround => (m_app_spec.m_flag & GmEmyAppFlag.kGround) != 0;

    public bool IsObstacle => (m_app_spec.m_flag & GmEmyAppFlag.kObstacle) != 0;

    public bool IsNotCountDestructionRate =>
        m_life_max <= 0f || HasFlag(GmEmySpecFlag.kNotCountDestructionRate) ||
        (m_create_spec.m_flag & GmEmyCreateSpecFlag.kNotCountDestructionRate) != 0;

    /// <summary>A penetrating shot kills it outright.</summary>
    public bool IsPenetratedLaser() => HasFlag(GmEmySpecFlag.kPenetratedLaser);

    public bool IsTargetedHomingLaser() =>
        !HasFlag(GmEmySpecFlag.kNotTargetedHomingLaser | GmEmySpecFlag.kNotDamageByHomingLaser);

    public Vector2 GetLifeRectSize() => m_app_spec.m_life_size * m_scale;

    // The object to set up is none for all but bosses, and then comes from the pool.

    public static GmEnemy Create(GmEnemyType type, Point3f pos, GmEnemy? obj) =>
        Create(new GMS_ENEMY_CREATE_SPEC { m_type = type, m_pos = pos.P2f }, pos.z, obj);

    public static GmEnemy Create(in GMS_ENEMY_CREATE_SPEC spec, float posz, GmEnemy? obj)
    {
        GmEnemy enemy = Prepare(spec, obj);
        enemy.Create(new Point3f(spec.m_pos, posz));
        enemy.Announce();
        return enemy;
    }

    public static GmEnemy? CreateAsChild(StgObject? parent, GmEnemyType type, Point3f pos, GmEnemy? obj) =>
        CreateAsChild(parent, new GMS_ENEMY_CREATE_SPEC { m_type = type, m_pos = pos.P2f }, pos.z, obj);

    public static GmEnemy? CreateAsChild(StgObject? parent, in GMS_ENEMY_CREATE_SPEC spec, float posz, GmEnemy? obj)
    {
        if (parent == null) return null;
        GmEnemy enemy = Prepare(spec, obj);
        enemy.CreateAsChild(parent, new Point3f(spec.m_pos, posz));
        enemy.Announce();
        return enemy;
    }

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        m_emy_attr &= ~EmyAttr.kAttackedByBonus; // of this frame's collisions; the behaviour has seen them
        if (m_is_update_poly_sprite_dot) PulseDots();
        BackGlowAngle += BackGlowAngleVel;
        if (m_behavior is not { State: StgObjBehaviorStateType.kNormal }) return true;
        m_score_rank_frame += elapsed;
        if (m_behavior == m_simple_behavior) FitShapes();
        return true;
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        ReleaseSound();
        StgDrawEntity.SafeTearDown(ref m_outline_draw_entity);
        Action<GmEnemy>? onTearDown = OnTearDown;
        OnTearDown = null;
        onTearDown?.Invoke(this);
        return true;
    }

    /// <summary>From its second life on, an enemy takes the look and the strength of that life as it appears.</summary>
    public void OnAppear()
    {
        if (m_rest >= m_rest_max) return;
        ApplySpecOfLife();
        ChooseDots();
    }

    /// <summary>The time from which the award falls begins anew.</summary>
    public void ResetScoreRankFrame() => m_score_rank_frame = 0f;

    /// <summary>In the last chapter some kinds are as strong as in the true chapters.</summary>
    public void SetupLifeInChapter()
    {
        GmSpec spec = GmMain.Instance.GetSpec();
        if (spec.GameMode != ApGameMode.kChapter || ApDefinition.GetChapterFromStage(spec.m_stage) != kStrongChapter) return;
        ReviveWithLife(m_spec.m_life[1], m_spec.m_life[1]);
    }

    public VcgSound? GetSound() => m_sound;

    protected override StgObjBehavior? CreateBehavior() => m_spec.m_behavior_class_name switch
    {
        "" => null,
        kDefaultBehaviorName =>
            m_simple_behavior.Create(this, GmEmySpecData.kEnemyBehaviorFunctions[(int)m_create_spec.m_type]),
        var name => GmEmyBehaviorClasses.Create(name, this),
    };

    protected override StgDrawEntity? CreateDrawEntity()
    {
        m_outline_draw_entity = CmnDrawEntityBuf.GetEmyOutlineDrawEntity(m_spec.m_appearance_type);
        return CmnResource.Instance.GetEmyDrawEntity(m_spec.m_appearance_type, isFromPool: true);
    }

    private static GmEnemy Prepare(in GMS_ENEMY_CREATE_SPEC spec, GmEnemy? obj)
    {
        GmEnemy enemy = obj ?? CmnPool.EnemyPool.GetObj();
        enemy.m_create_spec = spec;
        enemy.EnemyId = spec.m_id;
        enemy.EmitterDelegate = GmBulletEmitterDelegate.Instance;
        enemy.m_rest_max = enemy.m_rest = s_spec_table[(int)spec.m_type].m_rest;
        enemy.IsKilledByBomb = false;
        enemy.ReserveDamage = 0f;
        enemy.BeamCount = 0;
        enemy.ScoreRankRate = 1f;
        enemy.m_score_rank_frame = 0f;
        enemy.m_emy_attr = 0;
        enemy.ResetBackGlow();
        enemy.ApplySpecOfLife();
        return enemy;
    }

    private void Announce()
    {
        ChooseDots();
        GmMain.Instance.NotifyCreateEnemy(this);
    }

    private void ApplySpecOfLife()
    {
        m_spec = s_spec_table[(int)m_create_spec.m_type].m_spec[m_rest_max - m_rest];
        m_app_spec = s_app_spec[(int)m_spec.m_appearance_type];
        m_work.Clear();
        m_life = m_life_max = ChooseLife(m_spec.m_life);
        m_score = m_spec.m_score;
        m_time = 0f;
        m_time_max = m_spec.m_exist_frame;
        m_size = m_app_spec.m_size;
        m_hitting_col = m_app_spec.m_hitting_col;
        m_unhitting_col = m_app_spec.m_unhitting_col;
        AlwaysDrawBackGlow = (m_app_spec.m_flag & GmEmyAppFlag.kAlwaysDrawBackGlow) != 0;
        SetAttr(Attribute.kStageObj, (m_app_spec.m_flag & GmEmyAppFlag.kStageObj) != 0);
        SetAttr(Attribute.kBackGround, IsGround);
        SetAttr(Attribute.kHarmless, IsGround || m_hitting_col.rect is { size.X: 0f });
        bool isOverPlayer = (m_create_spec.m_flag & GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3) != 0;
        DrawingPriority = isOverPlayer ? GmEmyDrawingPriority.kOverPlayer3 : m_spec.m_drawing_priority;
    }

    private static float ChooseLife(int[] life)
    {
        if (s_enemy_spec_life_index >= 0) return life[s_enemy_spec_life_index];
        float full = life[1];
        return full > 0f ? full * 0.5f + (full - full * 0.5f) * s_rank : full;
    }

    private bool HasFlag(GmEmySpecFlag flag) => (m_spec.m_flag & flag) != 0;

    private void ReleaseSound()
    {
        VcgSoundMng.ReleaseSeSound(m_sound);
        m_sound = null;
    }
}
