/*
 * Runs two kinds of wall, each a heart that carries its blocks. SetupAppear_OJ00 serves both: it
 * takes angle and turn from the order, then has Build walk the cells of the chosen form and attach
 * a part for each filled one. Guns hang on blocks and blocks on the heart, all through Attach.
 * OJ01 adds an emitter, the sway of a ring and the block left at death, and calls the OJ00
 * functions for the rest.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>
/// Walls of blocks about a heart that carries them: break a way in, or break the heart and all is gone. Their order gives
/// the form, how it is turned, and by how many degrees it turns on in a frame.
/// </summary>
public static class GmEmySpec_OJ
{
    private const float kCell = 64f;
    private const int kIdOfBombWall = 3;

    /// <summary>
    /// Attach gives these to blocks and guns alike, so a part dies and disappears with its carrier
    /// and may lie outside the field while the wall is still coming in.
    /// </summary>
    private const StgObject.Attribute kBonds =
        StgObject.Attribute.kParentSyncDead | StgObject.Attribute.kParentSyncRemoveDisappear | StgObject.Attribute.kNotOutOfRange;

    private static readonly Color4f kBaseColor = new(1f, 0.5f, 0.8f, 0.6f); // dim enough for shots over it

    // OJ00 only stands in the way.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OJ00 = new(
        SetupAppear_OJ00, null, null, UpdateNormal_OJ00, SetupDead_OJ00, SwellAway);

    /// <summary>
    /// The order holds the form in m_work0, the angle in m_work1, the turn per frame in m_work2 and
    /// the side of the first sway in m_work3, as KindsOfOJ.Wall writes them.
    /// </summary>
    private static void SetupAppear_OJ00(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = Color4f.White;
        SetSize(enemy, 0.5f);
        PutOnGround(enemy);
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work1);
        enemy.RotationVel = VclMath.Deg2Ang(enemy.m_create_spec.m_work2);
        enemy.BackGlowSize = Vec2f.New(270f);
        // Build reads the wall's Rotation, RotationVel and Scale, so it has to come after they are
        // set.
        Build(enemy);
        Timeline.Of(enemy).Wait(10f).Run();
        CmnSound.PlaySe(CmnSeType.kEnemyFireSpecial);
    }

    private static bool UpdateNormal_OJ00(GmEnemy enemy, float elapsed)
    {
        ReleaseFromGround(enemy);
        return false;
    }

    private static void SetupDead_OJ00(GmEnemy enemy) => GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();

    // OJ01 fires from normal on, and leaves a block behind. A ring of it sways.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OJ01 = new(
        SetupAppear_OJ00, null, SetupNormal_OJ01, UpdateNormal_OJ01, SetupDead_OJ01, SwellAway);

    private static void SetupNormal_OJ01(GmEnemy enemy)
    {
        const float width = 64f;
        // Started once and endless; UpdateNormal_OJ01 decides in each frame whether it may fire.
        // Below normal there is no emitter at all.
        if (Difficulty >= ApDifficulty.kNormal) enemy.RunBltEmitterBLA(GmBlaType.kOJ01_00, BulletEmitterBLA.kEndless);
        if (GetForm(enemy) != BlockWall.kRing) return;
        // The first move goes 64 to one side, and the endless pair then covers twice that. From x
        // = 0 the ring goes to 64, then back and forth between -64 and 64.
        float first = enemy.m_create_spec.m_work3 == 0f ? width : -width;
        Timeline.Of(enemy)
            .MoveBy(first, 0f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Forever(Timeline.Of(enemy)
                .MoveBy(-2f * first, 0f, 120f, VclActionTimingMode.kEaseInEaseOut)
                .MoveBy(2f * first, 0f, 120f, VclActionTimingMode.kEaseInEaseOut))
            .Run();
    }

    private static bool UpdateNormal_OJ01(GmEnemy enemy, float elapsed)
    {
        // Y grows downward, so a higher rank lets the wall fire from further down: to 260 at rank
        // 0, to 360 at rank 1. Pausing keeps the emitter, which goes on once neither condition
        // holds.
        float lowestToFire = 260f + 100f * Rank;
        enemy.PauseBltEmitter =
            enemy.GetGlobalPos2f().Y > lowestToFire || GmEmyBehaviorFunctions.IsSealBullet(enemy, radius: 100f);
        return UpdateNormal_OJ00(enemy, elapsed);
    }

    private static void SetupDead_OJ01(GmEnemy enemy)
    {
        SetupDead_OJ00(enemy);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        Vector2 pos = enemy.GetGlobalPos2f();
        // Spawned on its own and not attached, so it does not go with the dying wall. It takes
        // over only the heart's place and angle.
        GmEnemy block = enemy.EnemyId == kIdOfBombWall
            ? Spawn(GmEnemyType.kOF02, pos, flag: GmEmyCreateSpecFlag.kCreateBombItem)
            : Spawn(GmEnemyType.kOF01, pos);
        block.Rotation = enemy.Rotation;
    }

    // The formation

    private static BlockWall GetForm(GmEnemy enemy) => (BlockWall)(int)enemy.m_create_spec.m_work0;

    private static void Build(GmEnemy wall)
    {
        BlockWall form = GetForm(wall);
        // Only a wall that never turns and stands at a multiple of 90 degrees gets kOF00 blocks;
        // one at 45 degrees gets kOF01. A mirrored order turns 0 degrees into 360, which still
        // counts as upright.
        bool isUpright = wall.RotationVel == 0 && wall.Rotation % VclMath.kAngle90 == 0;
        GmEnemyType plain = isUpright ? GmEnemyType.kOF00 : GmEnemyType.kOF01;
        for (int row = 0; row < BlockWalls.kRows; row++)
        {
            for (int column = 0; column < BlockWalls.kColumns; column++)
            {
                char cell = BlockWalls.GetCell(form, row, column);
                bool isHard = cell == BlockWalls.kHardBlock;
                if (cell == BlockWalls.kNothing || (isHard && Difficulty < ApDifficulty.kNormal)) continue;
                // Whole-number halves put the heart at the middle cell: with 5 columns, the
                // offsets run from -2 to 2.
                var place = new Vector2(column - BlockWalls.kColumns / 2, row - BlockWalls.kRows / 2);
                // Dividing by the scale makes up for the carrier's own. At scale 0.5, a block one
                // column away gets 128, which comes out as 64.
                GmEnemy block = Attach(wall, isHard ? GmEnemyType.kOG03 : plain, place * kCell / wall.Scale, wall.Rotation);
                // The gun is carried by its block, so breaking that block takes the gun along. It
                // sits one cell away in the direction it points.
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
        // Copied once, so the carrier must have its turning speed before anything is attached to
        // it.
        part.RotationVel = carrier.RotationVel;
        return part;
    }
}
