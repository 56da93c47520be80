/*
 * Provides the enemy kind, the orders and the appear step of walls. Wall packs form, angle, turn
 * and side into four numbers, with a mirrored set beside them; BuildWall later reads the first
 * three back from the heart's m_work fields, and OJ01 reads the fourth for its sway. BuildWall
 * then has AttachBlocks spawn the blocks on the heart and the guns on their blocks.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>What walls share: blocks about a heart that carries them, built as <see cref="BlockWalls"/> draws them.</summary>
internal static class GmEmySpec_OJ
{
    /// <summary>
    /// The step from one cell to the next, and also how far a gun sits from the middle of its
    /// block.
    /// </summary>
    private const float kCell = 64f;

    private const StgObject.Attribute kBonds =
        StgObject.Attribute.kParentSyncDead | StgObject.Attribute.kParentSyncRemoveDisappear | StgObject.Attribute.kNotOutOfRange;

    private static readonly Color4f kBaseColor = new(1f, 0.5f, 0.8f, 0.6f); // dim enough for shots over it

    public static EnemyKind Heart(int life, int trueLife) => Small(Look.kOJ, life, trueLife)
        .Drops(4, 2).Sounds(CmnSeType.kNone).In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);

    /// <summary>Turned by some degrees, and turning on by so many in a frame. A ring of OJ01 sways to one side first.</summary>
    public static EnemyOrders Wall(BlockWall form, float degrees = 0f, float turn = 0f, bool isLeftFirst = false) => new(
        [(float)form, degrees, turn, isLeftFirst ? 1f : 0f], [(float)Mirror(form), 360f - degrees, -turn, isLeftFirst ? 0f : 1f]);

    /// <summary>
    /// Only the armored pair has a counterpart. For any other form the mirrored orders differ just
    /// in angle, turn and side: 30 degrees with a turn of 1 becomes 330 with -1.
    /// </summary>
    private static BlockWall Mirror(BlockWall form) => form switch
    {
        BlockWall.kArmoredLeft => BlockWall.kArmoredRight,
        BlockWall.kArmoredRight => BlockWall.kArmoredLeft,
        _ => form,
    };

    public static BlockWall GetForm(GmEnemy enemy) => (BlockWall)(int)enemy.m_create_spec.m_work0;

    public static void BuildWall(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = Color4f.White;
        SetSize(enemy, 0.5f);
        PutOnGround(enemy);
        // Rotation and RotationVel must be set before AttachBlocks, which picks the kind of block
        // by them and copies them to the parts.
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work1);
        enemy.RotationVel = VclMath.Deg2Ang(enemy.m_create_spec.m_work2);
        enemy.BackGlowSize = Vec2f.New(270f);
        AttachBlocks(enemy);
        Timeline.Of(enemy).Wait(10f).Run();
        CmnSound.PlaySe(CmnSeType.kEnemyFireSpecial);
    }

    private static void AttachBlocks(GmEnemy wall)
    {
        BlockWall form = GetForm(wall);
        // Upright means standing still at a multiple of a quarter turn. A wall at 90 degrees gets
        // kOF00 blocks; one at 45 degrees, or one that turns at all, gets kOF01.
        bool isUpright = wall.RotationVel == 0 && wall.Rotation % VclMath.kAngle90 == 0;
        GmEnemyType plain = isUpright ? GmEnemyType.kOF00 : GmEnemyType.kOF01;
        for (int row = 0; row < BlockWalls.kRows; row++)
        {
            for (int column = 0; column < BlockWalls.kColumns; column++)
            {
                char cell = BlockWalls.GetCell(form, row, column);
                bool isHard = cell == BlockWalls.kHardBlock;
                if (cell == BlockWalls.kNothing || (isHard && Difficulty < ApDifficulty.kNormal)) continue;
                // Counted in cells from the heart, with whole-number halves: the top left cell is
                // (-2, -3), the middle one (0, 0).
                var place = new Vector2(column - BlockWalls.kColumns / 2, row - BlockWalls.kRows / 2);
                // The offset is divided by the heart's scale: at a scale of 0.5 the top left cell
                // is passed as (-256, -384).
                GmEnemy block = Attach(wall, isHard ? GmEnemyType.kOG03 : plain, place * kCell / wall.Scale, wall.Rotation);
                // Guns come from hard on. Each hangs on its block, not on the heart, and adds its
                // own angle to that of the wall, so it still looks outward as drawn when the wall
                // is turned.
                if (Difficulty >= ApDifficulty.kHard && BlockWalls.GetGunAngle(cell) is { } angle)
                    Attach(block, GmEnemyType.kGA02, StgObject.RotationToVec(angle, kCell), wall.Rotation + angle);
            }
        }
    }

    /// <summary>It turns with its carrier, and scrolls with it instead of by itself.</summary>
    private static GmEnemy Attach(GmEnemy carrier, GmEnemyType kind, Vector2 offset, int rotation)
    {
        GmEnemy part = SpawnOn(carrier, kind, offset, kBonds);
        part.Attr &= ~StgObject.Attribute.kBackGround;
        part.Rotation = rotation;
        // Copied once, so a later change to the carrier's spin does not reach the part by this
        // line.
        part.RotationVel = carrier.RotationVel;
        return part;
    }
}
