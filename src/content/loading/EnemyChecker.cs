/*
 * Checks the kinds and looks of enemies and returns the findings as text, in the order of the
 * checks. EnemyKinds and EnemyLooks call it while they load and throw with the first finding, so
 * an empty list lets the load go on.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Finds what would spoil a play: kinds that can't be made, counted or seen.</summary>
public static class EnemyChecker
{
    public static IReadOnlyList<string> Check(GMS_ENEMY_SPEC_TABLE kind)
    {
        var findings = new List<string>();
        if (kind.m_rest < 1) findings.Add("it has no life.");
        // More lives than m_rest may be written; the loop below checks those too.
        if (kind.m_spec.Length < kind.m_rest) findings.Add($"only {kind.m_spec.Length} of {kind.m_rest} lives are written.");
        foreach (GMS_ENEMY_SPEC spec in kind.m_spec) Check(spec, findings);
        return findings;
    }

    public static IReadOnlyList<string> Check(GMS_ENEMY_APPEARANCE_SPEC look)
    {
        var findings = new List<string>();
        if (look.m_size.X <= 0f || look.m_size.Y <= 0f) findings.Add("it has no size.");
        if (!IsRect(look.m_unhitting_col)) findings.Add("what weapons hit must be a rectangle."); // lasers end at its edge
        if (!IsRect(look.m_hitting_col)) findings.Add("what hurts the ship must be a rectangle.");
        return findings;
    }

    private static void Check(GMS_ENEMY_SPEC spec, List<string> findings)
    {
        if (spec.m_life.Length != GMS_ENEMY_SPEC.kGmEnemySpecLifeNum) findings.Add("it needs two life values.");
        // A kind with no life value above 0, or with the flag that keeps it out of the rate, may
        // have a least award of 0.
        bool isCounted = spec.m_life.Any(life => life > 0) && (spec.m_flag & GmEmySpecFlag.kNotCountDestructionRate) == 0;
        if (isCounted && spec.m_score_rank_min <= 0f)
            findings.Add("its least award is 0, so a slow kill would not count as destroyed.");
        if (spec.m_score_rank_min > spec.m_score_rank_max) findings.Add("its least award is the greater one.");
        // The range is checked first because HasDots uses the number as an index into the
        // pictures.
        if ((uint)spec.m_appearance_type >= (uint)GmEmyAppearanceType.kNum) findings.Add($"there is no look {spec.m_appearance_type}.");
        else if (!HasDots(spec.m_appearance_type)) findings.Add($"the look {spec.m_appearance_type} has no dots, so it would never be drawn.");
        if (!HasBehavior(spec.m_behavior_class_name)) findings.Add($"there is no behaviour {spec.m_behavior_class_name}.");
    }

    /// <summary>
    /// The two exempt looks are tested first, so their pictures aren't read at all.
    /// </summary>
    private static bool HasDots(GmEmyAppearanceType look) =>
        look is GmEmyAppearanceType.kDummy or GmEmyAppearanceType.kEm || // never seen on purpose
        CmnPictures.kEnemy[(int)look].DotLayout != CmnPicture.kNoDots;

    private static bool HasBehavior(string name) =>
        name is "" or GmEnemy.kDefaultBehaviorName || GmEmyBehaviorClasses.Has(name);

    /// <summary>
    /// The type alone isn't enough: the rectangle itself must be there too.
    /// </summary>
    private static bool IsRect(GeCollisionData shape) => shape is { type: GeCollisionType.kRect, rect: not null };
}
