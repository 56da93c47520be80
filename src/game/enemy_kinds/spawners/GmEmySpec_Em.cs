using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>
/// Places out of which one kind of enemy comes again and again. Nobody sees or hits them. Their order gives the frames
/// after each enemy, how many come in a row, the frames until the next row (below 0: there is none), the enemy's own first
/// two values, and 1 for a place on the ground that passes.
/// </summary>
public static class GmEmySpec_Em
{
    private const float kLowest = 460f;
    private const float kForEver = -1f; // a tank's way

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
        enemy.BackGlowAlpha = 0f;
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
        Timeline row = Timeline.Of(enemy);
        for (int i = 0; i < count; i++) row = row.Do(create).Wait(wait);
        bool isLasting = wait > 0f || pause > 0f; // without end, rows that take no time would fill the world at once
        if (pause >= 0f && isLasting) Timeline.Of(enemy).Forever(row.Wait(pause)).Run();
        else row.Run();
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
