using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>An enemy of any kind.</summary>
public class GmEnemy : StgObjectBulletEmitters
{
    /// <summary>Damage that homing lasers on their way will bring.</summary>
    public float ReserveDamage;
    public GmEmyDrawingPriority DrawingPriority;
    public int EnemyId;
    public bool AlwaysDrawBackGlow;

    private GMS_ENEMY_CREATE_SPEC m_create_spec;
    private GMS_ENEMY_SPEC m_spec = new();

    /// <summary>Draws those above the ship in grey.</summary>
    public static bool IsMono { private get; set; }

    public ref readonly GMS_ENEMY_CREATE_SPEC CreateSpec => ref m_create_spec;

    public GmEnemyType GetEnemyType() => m_create_spec.m_type;

    public GMS_ENEMY_SPEC GetEnemySpec() => m_spec;

    public bool IsNotCountDestructionRate =>
        (m_create_spec.m_flag & GmEmyCreateSpecFlag.kNotCountDestructionRate) != 0 ||
        (m_spec.m_flag & GmEmySpecFlag.kNotCountDestructionRate) != 0;

    /// <summary>Stands on the ground and scrolls with it.</summary>
    public bool IsGround { get; private set; }

    public bool IsObstacle { get; private set; }

    public bool IsTargetedHomingLaser() =>
        (m_spec.m_flag & (GmEmySpecFlag.kNotTargetedHomingLaser | GmEmySpecFlag.kNotDamageByHomingLaser)) == 0;

    public Vector2 GetLifeRectSize() => m_size * m_scale;

    // The object to set up is none for all but bosses, and then comes from the pool.

    public static GmEnemy Create(GmEnemyType type, Point3f pos, GmEnemy? obj) =>
        Create(new GMS_ENEMY_CREATE_SPEC { m_type = type, m_pos = pos.P2f }, pos.z, obj);

    public static GmEnemy Create(in GMS_ENEMY_CREATE_SPEC spec, float posz, GmEnemy? obj)
    {
        GmEnemy enemy = obj ?? CmnPool.EnemyPool.GetObj();
        enemy.m_create_spec = spec;
        enemy.EnemyId = spec.m_id;
        enemy.Create(new Point3f(spec.m_pos, posz));
        return enemy;
    }

    public static GmEnemy? CreateAsChild(StgObject? parent, GmEnemyType type, Point3f pos, GmEnemy? obj) =>
        CreateAsChild(parent, new GMS_ENEMY_CREATE_SPEC { m_type = type, m_pos = pos.P2f }, pos.z, obj);

    public static GmEnemy? CreateAsChild(StgObject? parent, in GMS_ENEMY_CREATE_SPEC spec, float posz, GmEnemy? obj)
    {
        if (parent == null) return null;
        GmEnemy enemy = Create(spec, posz, obj);
        enemy.AssignParent(parent);
        return enemy;
    }

    public static void UpdateMusicBeat(bool enable, bool isOnBeat)
    {
    }

    public static void SetRank(float rank)
    {
    }

    public void ContactedWithBullet(GmPlyBlt blt)
    {
    }

    public void ContactedWithLaser(GmPlyLaser laser)
    {
    }

    public void ContactedWithHomingLaser(GmPlyLaserHoming laser)
    {
    }

    public void ContactedWithBomb(StgObject bomb)
    {
    }

    // Drawing by bucket

    public static void PrepareDrawing(VclBuffer<GmEnemy>[] buffers)
    {
    }

    public static void DrawPolySprite(VclBuffer<GmEnemy> buf, int layer)
    {
    }

    public static void DrawBody(VclBuffer<GmEnemy> buf, int layer)
    {
    }

    public bool PresetDrawOutline() => false;

    public bool PresetDrawOutlineInTheWorld() => false;

    public void DrawOutline(uint color)
    {
    }

    protected override StgObjBehavior CreateBehavior() => new(this);
}
