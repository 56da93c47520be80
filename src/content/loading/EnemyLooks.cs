/*
 * Holds the look of each enemy type and derives its collision shapes from the size of its picture
 * and its scale. The table is filled once through small builders such as Air, Ground and Block,
 * which differ in their flags and in whether the body hurts the ship. All of them end in Make, and
 * With and WithBody adjust its result. Load then puts the looks in the order of their numbers and
 * has EnemyChecker check each one.
 */
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Content;

/// <summary>
/// The looks of enemies: the size of the picture, and the scale at which it is mostly shown. The shapes follow from
/// these: weapons hit nearly all of the body, while only its heart hurts the ship.
/// </summary>
public static class EnemyLooks
{
    /// <summary>
    /// A share of the shown size, not of the picture. For kA, 120 * 0.28 shows 33.6 across, so
    /// weapons hit 33.6 * 0.9 = 30.24 of it.
    /// </summary>
    private const float kHitByWeapons = 0.9f;
    /// <summary>
    /// For the same kA, 33.6 * 0.4 = 13.44 across hurts the ship. Air can override this share, and
    /// looks on the ground use 0.
    /// </summary>
    private const float kHurtsShip = 0.4f;

    /// <summary>
    /// Each number below kNum needs an entry, or Load fails. A change of size or scale here also
    /// changes what can be hit.
    /// </summary>
    private static readonly Dictionary<GmEmyAppearanceType, GMS_ENEMY_APPEARANCE_SPEC> s_looks = new()
    {
        [kDummy] = Unseen(),
        [kTutorial] = Air(110, 110, 0.5f),
        [kOA] = StageObject(120, 120, 0.8f),
        [kOB] = StageObject(32, 32, 1),
        [kOC] = GroundObject(128, 128, 0.5f),
        [kOD] = GroundObject(128, 128, 0.5f),
        [kOE] = GroundObject(128, 128, 0.5f),
        [kOF] = Block(121, 121, 0.53f),
        [kOF01] = Block(121, 121, 0.53f),
        [kOG] = Block(125, 125, 0.51f),
        [kOG04] = Block(125, 125, 0.51f),
        [kOG05] = Block(125, 125, 0.51f),
        [kOG06] = Block(96, 96, 0.28f),
        [kOH] = GroundObject(150, 150, 0.5f),
        [kOI] = GroundObject(250, 250, 0.5f),
        [kOJ] = GroundObject(128, 128, 0.5f),
        [kOK] = Block(121, 121, 0.53f),
        [kOK02] = Block(121, 121, 0.53f),
        [kOL] = StageObject(140, 140, 0.5f),
        [kOM] = StageObject(100, 100, 0.5f),
        [kOM01] = StageObject(100, 100, 0.35f),
        [kA] = Air(120, 120, 0.28f),
        [kA01] = Air(120, 120, 0.24f),
        [kA26] = Air(120, 120, 0.24f),
        [kB] = Air(240, 180, 0.55f),
        [kB01] = Air(240, 180, 0.35f),
        [kB07] = Air(240, 180, 0.6f),
        [kC] = Air(100, 120, 0.45f),
        [kC09] = Air(100, 120, 0.75f),
        [kD] = Air(160, 200, 0.7f),
        [kE] = Air(200, 320, 0.6f),
        [kE04] = Air(200, 320, 0.5f),
        [kE05] = Air(200, 320, 0.45f),
        [kF] = Air(420, 500, 0.4f),
        [kF01] = Air(420, 500, 0.5f),
        [kG] = Air(80, 80, 0.45f),
        [kH] = Air(280, 280, 0.65f),
        [kI] = Air(120, 200, 0.35f),
        [kI04] = Air(120, 200, 0.25f),
        [kJ] = Air(180, 440, 0.5f),
        [kK] = Air(80, 100, 0.45f),
        [kL] = Air(150, 150, 0.5f),
        [kL03] = Air(150, 150, 0.5f),
        [kM] = Air(240, 200, 0.6f),
        [kN] = Air(80, 100, 0.45f),
        [kGA] = Ground(120, 120, 0.5f),
        [kGC] = Ground(400, 400, 0.6f),
        [kGD] = Air(140, 400, 0.9f),
        [kGE] = Ground(70, 70, 0.7f),
        [kGG] = Air(90, 120, 0.5f).WithBody(66, 100),
        [kGH] = Air(90, 120, 0.65f).WithBody(70, 120),
        [kEm] = Unseen(),
        [kBoss01Core] = Air(70, 70, 1).With(GmEmyAppFlag.kAlwaysDrawBackGlow),
        [kBoss01Ball] = Air(48, 48, 1),
        [kBoss02Body] = Air(740, 640, 0.5f, hurts: 0.45f), // nobody is to stand between the hull and its gun
        [kBoss02BatteryTop] = Air(120, 300, 0.5f, hurts: 0.7f),
        [kBoss02BatteryCenter] = Air(160, 240, 0.5f),
        [kBoss02BatterySide] = Air(120, 120, 0.5f),
        [kBoss02BatterySmall] = Air(88, 124, 0.5f),
        [kBoss02Rocket] = Air(120, 120, 0.5f),
        [kBoss04Body] = Air(400, 900, 0.5f),
        [kBoss04BatteryCockpit] = Air(180, 180, 0.5f),
        [kBoss04BatteryMain] = Air(120, 260, 0.5f),
        [kBoss04BatteryRotational] = Air(90, 150, 0.5f),
        [kBoss04BatterySmall] = Air(44, 60, 0.5f),
        [kBoss04Ship] = Air(240, 320, 0.5f),
        [kBoss04ShipBatteryMain] = Air(80, 200, 0.5f),
        [kBoss04ShipBatteryTop] = Air(120, 140, 0.5f),
        [kBoss04ShipBatteryWing] = Air(44, 64, 0.5f),
        [kBoss04TankBack] = Air(150, 160, 0.5f),
        [kBoss04TankFrontSmall] = Air(150, 150, 0.5f),
        [kBoss04TankFrontLarge] = Air(130, 170, 0.5f),
        [kBoss02ReMini] = Air(280, 280, 0.45f),
        [kBoss04ReTire] = Air(70, 110, 0.5f),
        [kBoss04ReShipBit] = Air(150, 150, 0.4f),
        [kBoss05ReCore] = Air(90, 90, 1.5f),
    };

    /// <summary>By number. Throws when a look would spoil a play.</summary>
    public static GMS_ENEMY_APPEARANCE_SPEC[] Load()
    {
        var looks = new GMS_ENEMY_APPEARANCE_SPEC[(int)kNum];
        for (GmEmyAppearanceType look = 0; look < kNum; look++)
        {
            // A look without an entry throws a KeyNotFoundException here, before the checker sees
            // it.
            looks[(int)look] = s_looks[look];
            if (EnemyChecker.Check(s_looks[look]) is [var finding, ..]) throw new FormatException($"{look}: {finding}");
        }
        return looks;
    }

    /// <summary>
    /// A greater share widens only what hurts the ship. At 0.45, kBoss02Body hurts over 740 * 0.5 *
    /// 0.45 = 166.5 across, where the usual 0.4 would give 148.
    /// </summary>
    private static GMS_ENEMY_APPEARANCE_SPEC Air(float width, float height, float scale, float hurts = kHurtsShip) =>
        Make(width, height, scale, hurts, GmEmyAppFlag.kNone);

    /// <summary>Flies under the ship.</summary>
    private static GMS_ENEMY_APPEARANCE_SPEC Ground(float width, float height, float scale) =>
        Make(width, height, scale, 0f, GmEmyAppFlag.kGround);

    /// <summary>
    /// Hurts the ship like a flying enemy, but carries the flag of stage objects.
    /// </summary>
    private static GMS_ENEMY_APPEARANCE_SPEC StageObject(float width, float height, float scale) =>
        Make(width, height, scale, kHurtsShip, GmEmyAppFlag.kStageObj);

    /// <summary>
    /// With a share of 0 the hurting shape is still a rectangle, only one of size 0, so it passes
    /// the checker, which asks for the kind of shape and not for its size.
    /// </summary>
    private static GMS_ENEMY_APPEARANCE_SPEC GroundObject(float width, float height, float scale) =>
        Make(width, height, scale, 0f, GmEmyAppFlag.kGround | GmEmyAppFlag.kStageObj);

    /// <summary>In the way, and counted apart.</summary>
    private static GMS_ENEMY_APPEARANCE_SPEC Block(float width, float height, float scale) =>
        GroundObject(width, height, scale).With(GmEmyAppFlag.kObstacle);

    /// <summary>
    /// The size can't be 0, since the checker refuses that. Weapons get a rectangle of 3.6 by 3.6,
    /// while nothing hurts the ship.
    /// </summary>
    private static GMS_ENEMY_APPEARANCE_SPEC Unseen() => Make(4f, 4f, 1f, 0f, GmEmyAppFlag.kStageObj);

    /// <summary>
    /// The scale goes into both rectangles, but m_size and m_life_size stay those of the unscaled
    /// picture, with the scale beside them in m_shape_scale. A rectangle is made anew for each
    /// shape, so WithBody can change one without touching the other.
    /// </summary>
    private static GMS_ENEMY_APPEARANCE_SPEC Make(float width, float height, float scale, float hurts, GmEmyAppFlag flag)
    {
        var size = new Vector2(width, height);
        return new GMS_ENEMY_APPEARANCE_SPEC
        {
            m_size = size,
            m_life_size = size,
            m_hitting_col = new GeCollisionData(GeCollisionType.kRect, new GeCollisionRect(size * scale * hurts)),
            m_unhitting_col = new GeCollisionData(GeCollisionType.kRect, new GeCollisionRect(size * scale * kHitByWeapons)),
            m_flag = flag,
            m_shape_scale = scale,
        };
    }

    /// <summary>A gun fills only the middle of its picture, and shots beside it are to reach its carrier.</summary>
    private static GMS_ENEMY_APPEARANCE_SPEC WithBody(this GMS_ENEMY_APPEARANCE_SPEC look, float width, float height)
    {
        // Width and height are measured in the unscaled picture, like those of the builders. For
        // kGG, 66 by 100 at 0.5 becomes 29.7 by 45, where the whole picture would give 40.5 by 54.
        // What hurts the ship still follows from the whole picture.
        look.m_unhitting_col.rect!.size = new Vector2(width, height) * look.m_shape_scale * kHitByWeapons;
        return look;
    }

    private static GMS_ENEMY_APPEARANCE_SPEC With(this GMS_ENEMY_APPEARANCE_SPEC look, GmEmyAppFlag flag)
    {
        // Adds to the flags of the builder instead of replacing them, so a Block stays a stage
        // object on the ground while it becomes an obstacle.
        look.m_flag |= flag;
        return look;
    }
}
