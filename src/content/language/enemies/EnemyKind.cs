using Quorvane.Audio;
using Quorvane.Game;
using static Quorvane.Game.GmEmySpecDef;

namespace Quorvane.Content;

/// <summary>
/// One kind of enemy as its tables describe it. Begin with what it is like as a whole, then say what differs:
/// <code>Middle(Look.kA, life: 180, trueLife: 260).Drops(3, 2).Sounds(CmnSeType.kNone)</code>
/// </summary>
public sealed class EnemyKind
{
    private const float kSecond = 60f;

    private readonly List<GMS_ENEMY_SPEC> m_lives = [];

    private EnemyKind(GmEmyAppearanceType look, int life, int trueLife) => m_lives.Add(new GMS_ENEMY_SPEC
    {
        m_appearance_type = look,
        m_life = [life, trueLife],
        m_behavior_class_name = GmEnemy.kDefaultBehaviorName,
    });

    private GMS_ENEMY_SPEC Current => m_lives[^1];

    // What it is like as a whole. A ship does 50 to 130 damage a second to what it aims at: small ones go in a moment,
    // middling ones last two or three seconds, large ones ten. The second life is for true chapters and challenges.

    /// <summary>Comes in swarms.</summary>
    public static EnemyKind Small(GmEmyAppearanceType look, int life, int trueLife) =>
        new EnemyKind(look, life, trueLife).Scores(kScoreDefault)
            .Awards(kScoreRankMinDefault, kScoreRankMaxDefault, fullFor: kSecond, fallsOver: 2f * kSecond)
            .Drops(kItemDropDefault1).Sounds(CmnSeType.kEnemyDestroyedS1)
            .In(GmEmyDrawingPriority.kMiddle).With(GmEmySpecFlag.kDispBackGlow1);

    /// <summary>Two or three at a time; it explodes with a bang of its own.</summary>
    public static EnemyKind Middle(GmEmyAppearanceType look, int life, int trueLife) =>
        new EnemyKind(look, life, trueLife).Scores(kScoreMidObjDefault)
            .Awards(kScoreRankMinMidObjDefault, kScoreRankMaxMidObjDefault, fullFor: 3f * kSecond, fallsOver: 5f * kSecond)
            .Drops(kItemDropMidObjDefault)
            .In(GmEmyDrawingPriority.kLow).With(GmEmySpecFlag.kDispBackGlow1 | GmEmySpecFlag.kDispBackGlow2);

    /// <summary>Fills the screen by itself.</summary>
    public static EnemyKind Large(GmEmyAppearanceType look, int life, int trueLife) =>
        new EnemyKind(look, life, trueLife).Scores(kScoreHighObjDefault)
            .Awards(kScoreRankMinHighObjDefault, kScoreRankMaxHighObjDefault, fullFor: 6f * kSecond, fallsOver: 10f * kSecond)
            .Drops(kItemDropHighObjDefault)
            .In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kDispBackGlow1L | GmEmySpecFlag.kDispBackGlow2L);

    /// <summary>Can't be destroyed; it goes as its kind says, or when its time is over.</summary>
    public static EnemyKind Unbreakable(GmEmyAppearanceType look) =>
        new EnemyKind(look, 0, 0).In(GmEmyDrawingPriority.kLow).With(GmEmySpecFlag.kNotCountDestructionRate);

    // What differs

    public EnemyKind Scores(uint score) => Change(spec => spec.m_score = score);

    /// <summary>What the multiplier gains: the most at once, the least after both times.</summary>
    public EnemyKind Awards(float least, float most, float fullFor, float fallsOver) => Change(spec =>
    {
        spec.m_score_rank_min = least;
        spec.m_score_rank_max = most;
        spec.m_score_rank_max_time = fullFor;
        spec.m_score_rank_sustain_time = fallsOver;
    });

    public EnemyKind Drops(float[] items) => Change(spec => spec.m_drop_item_count = items);

    public EnemyKind Drops(int small, int large = 0, int bombs = 0, int specials = 0) =>
        Drops([small, large, bombs, specials]);

    /// <summary>When it dies; kinds with an explosion of their own need none.</summary>
    public EnemyKind Sounds(CmnSeType sound) => Change(spec => spec.m_destroyed_se = sound);

    /// <summary>Dies by itself after so many frames.</summary>
    public EnemyKind Exists(int frames) => Change(spec => spec.m_exist_frame = frames);

    public EnemyKind In(GmEmyDrawingPriority bucket) => Change(spec => spec.m_drawing_priority = bucket);

    public EnemyKind With(GmEmySpecFlag flags) => Change(spec => spec.m_flag |= flags);

    public EnemyKind Without(GmEmySpecFlag flags) => Change(spec => spec.m_flag &= ~flags);

    public EnemyKind WithoutGlow() => Without(GmEmySpecFlag.kMask_DispBackGlow);

    /// <summary>A behaviour class instead of the functions of its kind.</summary>
    public EnemyKind Behaves(string className) => Change(spec => spec.m_behavior_class_name = className);

    /// <summary>Comes back as another when this life is over.</summary>
    public EnemyKind ThenAs(EnemyKind next)
    {
        m_lives.AddRange(next.m_lives);
        return this;
    }

    /// <summary>What a stage orders it to do unless it says otherwise.</summary>
    public EnemyKind Usually(EnemyOrders orders)
    {
        UsualOrders = orders;
        return this;
    }

    internal EnemyOrders UsualOrders { get; private set; } = EnemyOrders.None;

    internal GMS_ENEMY_SPEC_TABLE Make() => new(m_lives.Count, [.. m_lives]);

    private EnemyKind Change(Action<GMS_ENEMY_SPEC> change)
    {
        change(Current);
        return this;
    }
}
