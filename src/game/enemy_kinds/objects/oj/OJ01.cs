using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OJ;

namespace Quorvane.Game;

/// <summary>
/// A wall whose heart fires three spokes over its blocks, from normal on, and leaves a block behind. As a ring it sways from side
/// to side.
/// </summary>
internal static class OJ01
{
    private const int kIdOfBombWall = 3; // the block that it leaves holds a bomb

    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOJ01] = Heart(life: 260, trueLife: 380).Usually(Wall(BlockWall.kRing)),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OJ01 = new(
        BuildWall, null, SetupNormal, UpdateNormal, SetupDead, SwellAway);

    private static void SetupNormal(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kNormal) enemy.RunBltEmitterBLA(GmBlaType.kOJ01_00, BulletEmitterBLA.kEndless);
        if (GetForm(enemy) == BlockWall.kRing) Sway(enemy);
    }

    private static void Sway(GmEnemy enemy)
    {
        const float width = 64f;
        float first = enemy.m_create_spec.m_work3 == 0f ? width : -width;
        Timeline.Of(enemy)
            .MoveBy(first, 0f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Forever(Timeline.Of(enemy)
                .MoveBy(-2f * first, 0f, 120f, VclActionTimingMode.kEaseInEaseOut)
                .MoveBy(2f * first, 0f, 120f, VclActionTimingMode.kEaseInEaseOut))
            .Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        float lowestToFire = 260f + 100f * Rank;
        enemy.PauseBltEmitter = enemy.GetGlobalPos2f().Y > lowestToFire || IsSealBullet(enemy, radius: 100f);
        ReleaseFromGround(enemy);
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        PlayQuantizedDestroyedLSe();
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        Vector2 pos = enemy.GetGlobalPos2f();
        GmEnemy block = enemy.EnemyId == kIdOfBombWall
            ? Spawn(GmEnemyType.kOF02, pos, flag: GmEmyCreateSpecFlag.kCreateBombItem)
            : Spawn(GmEnemyType.kOF01, pos);
        block.Rotation = enemy.Rotation;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Three spokes that turn with the wall: stay between two of them.
        [GmBlaType.kOJ01_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 2, 3, 4, 6), spoke => spoke.Ring(3, speed: "1.2 + 0.9 * $rank", Turned(180f)).Wait(9f))
            .Wait(By(60f, 60f, 50f, 36f, 22f)),
    };
}
