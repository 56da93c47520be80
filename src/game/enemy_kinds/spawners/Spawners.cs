using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Places out of which one kind of enemy comes again and again: darts, drones, blocks or tanks, as the name says after its Em.
/// Nobody hits the place itself, and it shows only if it glows before the first one comes.
/// </summary>
internal static class Spawners
{
    private const float kOnce = -1f;

    private static readonly EnemyKindTable s_kinds = new()
    {
        [GmEnemyType.kEmC01] = Place().Usually(Throw()),
        [GmEnemyType.kEmG00] = Place().Usually(Release()),
        [GmEnemyType.kEmG01] = Place().Usually(Release()),
        [GmEnemyType.kEmOF00] = Place().Usually(Release(every: 70f, speed: 1f)),
        [GmEnemyType.kEmOF01] = Place().Usually(Release(every: 70f, speed: 1f)),
        [GmEnemyType.kEmOG00] = Place().Usually(Release(every: 70f, speed: 1f)),
        [GmEnemyType.kEmGE02] = Place().Usually(Release(every: 60f, speed: 1f)),
    };

    private static EnemyKind Place() => Unbreakable(Look.kEm);

    /// <summary>
    /// All but EmC01: rows of enemies that leave along a heading (180 is down). Without a pause there is one row; with one
    /// they come until the place has left the field, so let it pass with the ground.
    /// </summary>
    public static EnemyOrders Release(
        float every = 20f, int count = 6, float pause = kOnce, float heading = 180f, float speed = 2.5f, bool isOnGround = false) =>
        Order(every, count, pause, heading, speed, isOnGround);

    /// <summary>EmC01: the same, but each dart aims for some frames before it flies off, and the place may glow before them.</summary>
    public static EnemyOrders Throw(
        float every = 12f, int count = 6, float pause = kOnce, float heading = 180f, float after = 0f, bool isOnGround = false,
        float glow = 0f) => Order(every, count, pause, heading, after, isOnGround, glow);

    private static EnemyOrders Order(float every, int count, float pause, float heading, float second, bool isOnGround, float glow = 0f)
    {
        float ground = isOnGround ? 1f : 0f;
        return new EnemyOrders(
            [every, count, pause, heading, second, ground, glow], [every, count, pause, 360f - heading, second, ground, glow]);
    }

    // What they do

    private const float kLowest = 460f;
    private const float kForEver = -1f; // a tank's way

    private static readonly Color4f s_glow = new(1f, 0.46f, 0.12f, 0.66f);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_EmC01 = Spawner(
        enemy => Create(enemy, GmEnemyType.kC01, flag: enemy.m_create_spec.m_flag & GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3),
        lowest: 440f);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_EmG00 = Spawner(enemy => Create(enemy, GmEnemyType.kG00));
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_EmG01 = Spawner(enemy => Create(enemy, GmEnemyType.kG01));
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_EmOF00 = Spawner(enemy => Create(enemy, GmEnemyType.kOF00));
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_EmOF01 = Spawner(enemy => Create(enemy, GmEnemyType.kOF01));
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_EmOG00 = Spawner(enemy => Create(enemy, GmEnemyType.kOG00));

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_EmGE02 = Spawner(
        enemy => Create(enemy, GmEnemyType.kGE02, work2: kForEver));

    private static GMS_ENEMY_FUNCTIONS Spawner(VclActionBlockType<GmEnemy> create, float lowest = kLowest) => new(
        SetupAppear, null, enemy => RunRows(enemy, create), (enemy, _) => IsOver(enemy, lowest));

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.Color = enemy.SubColor = enemy.SpreadColor = Color4f.WhiteA0;
        enemy.IsHarmless = true;
        enemy.IsInvincible = true;
        enemy.SetAttr(StgObject.Attribute.kBackGround, enemy.m_create_spec.m_work5 == 1f);
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange; // it may wait far above
    }

    private static void RunRows(GmEnemy enemy, VclActionBlockType<GmEnemy> create)
    {
        float wait = enemy.m_create_spec.m_work0;
        float pause = enemy.m_create_spec.m_work2;
        int count = Math.Max(1, (int)enemy.m_create_spec.m_work1);
        float glow = enemy.m_create_spec.m_work6;
        Timeline row = Timeline.Of(enemy);
        if (glow > 0f) row = row.Do(LightLid).Wait(glow);
        for (int i = 0; i < count; i++) row = row.Do(create).Wait(wait);
        bool isLasting = wait > 0f || pause > 0f; // without end, rows that take no time would fill the world at once
        if (pause >= 0f && isLasting) Timeline.Of(enemy).Forever(row.Wait(pause)).Run();
        else row.Run();
    }

    private static void LightLid(GmEnemy enemy)
    {
        const float height = 6f; // of the lids in the ground that Forge builds
        const float radius = 6.6f;
        const float fadeFrames = 40f;
        GmWorld.Instance.Stage.Stage3D.LightGround(
            enemy.GetGlobalPos2f(), height, radius, s_glow, growFrames: enemy.m_create_spec.m_work6, fadeFrames);
    }

    private static bool IsOver(GmEnemy enemy, float lowest)
    {
        const float longestWait = 300f;
        float y = enemy.GetGlobalPos2f().Y;
        if (enemy.Behavior!.StateTime >= longestWait && y > 0f) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        return y > lowest || enemy.Behavior.IsEndAction();
    }

    private static void Create(GmEnemy enemy, GmEnemyType kind, float work2 = 0f, GmEmyCreateSpecFlag flag = 0)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        var work = new GmEnemyCreateSpecWork(order.m_work3, order.m_work4, work2);
        if (!enemy.HasAttr(StgObject.Attribute.kBackGround))
        {
            Spawn(kind, enemy.GetGlobalPos2f(), work, flag);
            return;
        }
        Vector2 pos = enemy.GetGlobalPos2f() + StgObject.Scroll * enemy.Elapsed; // the newcomer scrolls from the next frame on
        Spawn(kind, pos, work, flag).Attr |= StgObject.Attribute.kBackGround;
    }
}
