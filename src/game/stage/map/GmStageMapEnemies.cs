/*
 * Turns the enemy number of a map chip into living enemies placed around the chip's centre. The
 * public Create deals itself with the chips that need more than a type and a place, and sends the
 * others through the table in Find. Both ways of creating end in Complete, which runs a first
 * update with no time elapsed. GmWorld has already put each enemy into its list by then, so the
 * returned enemy is only a handle for the caller.
 */
namespace Quorvane.Game;

/// <summary>Which enemies stand on a chip, by the upper byte of its code, and where.</summary>
internal static class GmStageMapEnemies
{
    /// <summary>
    /// From the centre of a chip to its edge.
    /// </summary>
    private const float kHalfChip = GmStageMapData.kChipSize / 2f;
    /// <summary>
    /// From the centre of a chip to the middle of one of its quarters.
    /// </summary>
    private const float kQuarterChip = GmStageMapData.kChipSize / 4f;

    /// <summary>
    /// Added to the centre, this gives the middle of the chip's left edge.
    /// </summary>
    private static readonly Vector2 s_left = new(-kHalfChip, 0f);
    private static readonly Vector2 s_right = new(kHalfChip, 0f);

    /// <summary>
    /// The middles of the chip's four quarters. Neighbours stand half a chip apart, and so do those
    /// across the border of two such chips: a quarter on either side of it.
    /// </summary>
    private static readonly Vector2[] s_four =
    [
        new(-kQuarterChip, -kQuarterChip), new(kQuarterChip, -kQuarterChip),
        new(-kQuarterChip, kQuarterChip), new(kQuarterChip, kQuarterChip),
    ];

    /// <summary>Returns the enemy with which the chip changes its look. Numbers without a meaning create none.</summary>
    public static GmEnemy? Create(GmMapChipType enemy, Vector2 center)
    {
        switch (enemy)
        {
            // One return value can't stand for four enemies, so the caller gets null, the same as
            // for a chip without an enemy.
            case GmMapChipType.kEnemyOG06x4:
                foreach (Vector2 offset in s_four) Create(GmEnemyType.kOG06, center + offset);
                return null;
            // The flag fits only into a creation spec, so this one bypasses the table and must
            // call Complete itself.
            case GmMapChipType.kEnemyOH01Bomb:
                return Complete(GmWorld.Instance.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
                {
                    m_type = GmEnemyType.kOH01, m_pos = center, m_flag = GmEmyCreateSpecFlag.kCreateBombItem,
                }));
            // The id is set after Complete, so the first update still runs with the id that the
            // enemy was created with.
            case GmMapChipType.kEnemyGC05:
                GmEnemy turret = Create(GmEnemyType.kGC05, center);
                turret.EnemyId = 1;
                return turret;
            default:
                (GmEnemyType type, Vector2 place) = Find(enemy);
                // Find answers an unknown number with type -1. It must be caught here, before the
                // world is asked to create it.
                return type < 0 ? null : Create(type, center + place);
        }
    }

    private static GmEnemy Create(GmEnemyType type, Vector2 pos) => Complete(GmWorld.Instance.CreateEnemy(type, pos));

    /// <summary>
    /// Takes enemies from both CreateEnemy overloads, so that a spec and a plain type get the same
    /// first update.
    /// </summary>
    private static GmEnemy Complete(GmEnemy enemy)
    {
        enemy.Update(0f); // so that it can be drawn in this very frame
        return enemy;
    }

    /// <summary>
    /// Several chips may share one enemy type and differ only in place: kEnemyOF00 puts kOF00 on
    /// the centre, kEnemyOF00_L half a chip to the left of it. A chip that needs a flag, an id or a
    /// group belongs in the switch of Create instead.
    /// </summary>
    private static (GmEnemyType Type, Vector2 Place) Find(GmMapChipType enemy) => enemy switch
    {
        GmMapChipType.kEnemyOC00 => (GmEnemyType.kOC00, default),
        GmMapChipType.kEnemyOE00 => (GmEnemyType.kOE00, default),
        GmMapChipType.kEnemyOF00 => (GmEnemyType.kOF00, default),
        GmMapChipType.kEnemyOG00 => (GmEnemyType.kOG00, default),
        GmMapChipType.kEnemyOG01 => (GmEnemyType.kOG01, default),
        GmMapChipType.kEnemyOG02 => (GmEnemyType.kOG02, default),
        GmMapChipType.kEnemyOH00 => (GmEnemyType.kOH00, default),
        GmMapChipType.kEnemyOI01 => (GmEnemyType.kOI01, default),
        GmMapChipType.kEnemyOI02 => (GmEnemyType.kOI02, default),
        GmMapChipType.kEnemyOK00 => (GmEnemyType.kOK00, default),
        GmMapChipType.kEnemyOI03 => (GmEnemyType.kOI03, default),
        GmMapChipType.kEnemyOG03 => (GmEnemyType.kOG03, default),
        GmMapChipType.kEnemyOI04 => (GmEnemyType.kOI04, default),
        GmMapChipType.kEnemyGE00 => (GmEnemyType.kGE00, default),
        GmMapChipType.kEnemyGE01 => (GmEnemyType.kGE01, default),
        GmMapChipType.kEnemyGC00 => (GmEnemyType.kGC00, default),
        GmMapChipType.kEnemyGC01 => (GmEnemyType.kGC01, default),
        GmMapChipType.kEnemyGC02 => (GmEnemyType.kGC02, default),
        GmMapChipType.kEnemyGC03 => (GmEnemyType.kGC03, default),
        GmMapChipType.kEnemyGC04 => (GmEnemyType.kGC04, default),
        GmMapChipType.kEnemyOC01 => (GmEnemyType.kOC01, default),
        GmMapChipType.kEnemyOH01 => (GmEnemyType.kOH01, default),
        GmMapChipType.kEnemyGE02 => (GmEnemyType.kGE02, default),
        GmMapChipType.kEnemyGE03 => (GmEnemyType.kGE03, default),
        GmMapChipType.kEnemyOF00_L => (GmEnemyType.kOF00, s_left),
        GmMapChipType.kEnemyOF00_R => (GmEnemyType.kOF00, s_right),
        GmMapChipType.kEnemyOG04_L => (GmEnemyType.kOG04, s_left),
        GmMapChipType.kEnemyOG04_R => (GmEnemyType.kOG04, s_right),
        GmMapChipType.kEnemyOG05_L => (GmEnemyType.kOG05, s_left),
        GmMapChipType.kEnemyOG05_R => (GmEnemyType.kOG05, s_right),
        GmMapChipType.kEnemyOI06 => (GmEnemyType.kOI06, default),
        GmMapChipType.kEnemyOK03_L => (GmEnemyType.kOK03, s_left),
        GmMapChipType.kEnemyOK03_R => (GmEnemyType.kOK03, s_right),
        GmMapChipType.kEnemyOG04 => (GmEnemyType.kOG04, default),
        GmMapChipType.kEnemyOG05 => (GmEnemyType.kOG05, default),
        _ => ((GmEnemyType)(-1), default),
    };
}
