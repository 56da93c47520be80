using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>Words that kinds of enemies are described with, next to <see cref="Timeline"/>. Import them with "using static".</summary>
public static class EnemyWords
{
    private const int kSameItem = -1;

    // Updates that most kinds have

    /// <summary>As it appears: the dots grow with it until its timeline has ended.</summary>
    public static readonly GmEmyBehaviorUpdateFunc GrowIn =
        GmEmyBehaviorFunctions.UpdateAppearSetPolySpriteScaleAndWaitEndAction;

    /// <summary>As it dies: it bursts into its dots.</summary>
    public static readonly GmEmyBehaviorUpdateFunc Burst = GmEmyBehaviorFunctions.UpdateDeadPatternPolySpriteSpread;

    /// <summary>As a large one dies: it becomes a wreck that falls aside, and its shots become items.</summary>
    public static readonly GmEmyBehaviorSetupFunc FallApart = enemy =>
    {
        GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
    };

    /// <summary>The same, but all shots on the field become items.</summary>
    public static readonly GmEmyBehaviorSetupFunc FallApartWithAllShots = enemy =>
    {
        GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    };

    /// <summary>A while after it began to fall.</summary>
    public static readonly GmEmyBehaviorUpdateFunc Explode =
        (enemy, elapsed) => GmEmyBehaviorFunctions.UpdateDeadExplosion(enemy, elapsed, 90f, 110f);

    /// <summary>The same with less fire.</summary>
    public static readonly GmEmyBehaviorUpdateFunc ExplodeSmall =
        (enemy, elapsed) => GmEmyBehaviorFunctions.UpdateDeadExplosionSmall(enemy, elapsed, 90f, 110f);

    /// <summary>For the largest, which sink for long before.</summary>
    public static readonly GmEmyBehaviorUpdateFunc ExplodeLate =
        (enemy, elapsed) => GmEmyBehaviorFunctions.UpdateDeadExplosion(enemy, elapsed, 210f, 230f);

    /// <summary>As a block dies: it grows while it fades.</summary>
    public static readonly GmEmyBehaviorUpdateFunc SwellAway = (enemy, _) =>
    {
        const float frames = 15f;
        float rate = MathF.Min(enemy.Behavior!.StateTime / frames, 1f);
        enemy.Alpha = enemy.SubAlpha = 1f - rate;
        enemy.Scale = enemy.ScaleOrigin * (1f + rate);
        return rate >= 1f;
    };

    /// <summary>0 to 1.</summary>
    public static float Rank => StgKit.GetRank();

    public static bool IsInWidth(GmEnemy enemy) =>
        enemy.GetGlobalPos2f().X > 0f && enemy.GetGlobalPos2f().X < StgEnvironment.WorldSizeW;

    /// <summary>A wreck answers only from inside the field, from above the ship, and never point-blank.</summary>
    public static bool MayAnswer(GmEnemy enemy)
    {
        const float leastAbove = 30f;
        const float leastDistance = 140f;
        Vector2 pos = enemy.GetGlobalPos2f();
        bool isInField = pos.X >= 0f && pos.X <= StgEnvironment.WorldSizeW && pos.Y >= 0f;
        return isInField && StgKit.GetPlayerUnhittingPos2f().Y - leastAbove >= pos.Y && !IsShipWithin(enemy, leastDistance);
    }

    public static bool IsShipWithin(GmEnemy enemy, float distance) =>
        StgKit.CalcToPlayerVector(enemy.GetGlobalPos2f()).LengthSquared() < distance * distance;

    /// <summary>What is let go right beside the ship flies through it: nobody could dodge.</summary>
    public static void SpareShipBeside(GmEnemy enemy)
    {
        const float leastDistance = 75f;
        if (IsShipWithin(enemy, leastDistance)) enemy.IsHarmless = true;
    }

    /// <summary>Every frame, for what stays: it hurts again as soon as the ship has got away from it.</summary>
    public static void EndSparing(GmEnemy enemy)
    {
        const float clearDistance = 90f;
        if (enemy.IsHarmless && !IsShipWithin(enemy, clearDistance)) enemy.IsHarmless = false;
    }

    public static bool IsTrueChapterOrChallenge =>
        GmMain.Instance.GetSpec().GameMode is ApGameMode.kTrueChapter or ApGameMode.kChallenge;

    /// <summary>Where some kinds are weaker.</summary>
    public static bool IsPreChapter => GmMain.Instance.GetSpec().GameMode == ApGameMode.kPreChapter;

    public static bool IsExtraMode => GmMain.Instance.GetSpec().m_is_extra;

    /// <summary>At once, with its dots. For what doesn't grow in.</summary>
    public static void SetSize(GmEnemy enemy, float scale)
    {
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(scale);
        GmEmyBehaviorFunctions.ScalePolySprite(enemy, scale);
    }

    // What lies on the ground

    /// <summary>It scrolls with the ground, and may come from far above the field.</summary>
    public static void PutOnGround(GmEnemy enemy) =>
        enemy.Attr |= StgObject.Attribute.kBackGround | StgObject.Attribute.kNotOutOfRange;

    /// <summary>Every frame: once it has had its time, it goes when it has left the field.</summary>
    public static void ReleaseFromGround(GmEnemy enemy)
    {
        const float longestStay = 300f;
        const float lowest = 480f;
        if (enemy.Behavior!.StateTime >= longestStay || enemy.GetGlobalPos2f().Y > lowest)
            enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
    }

    /// <summary>An effect that scrolls on with the ground.</summary>
    public static void CreateVfxOnGround(GmEnemy enemy, GmVfxType type) =>
        GmWorld.Instance.CreateVfx(type, enemy.GetGlobalPos2f(), enemy).Attr |= StgObject.Attribute.kBackGround;

    /// <summary>The whole world nearly stops, the ship too.</summary>
    public static void HoldTime() => StgKit.SetTimeRate(0.125f, 10f, player: true);

    /// <summary>Less life on the two lower difficulties.</summary>
    public static void SoftenForBeginners(GmEnemy enemy)
    {
        const float softer = 0.75f;
        if (Difficulty <= ApDifficulty.kEasy) enemy.ReviveWithLife(enemy.Life * softer, enemy.Life * softer);
    }

    /// <summary>Right of the middle everything is the other way round: -1 there, 1 on the left and in the middle.</summary>
    public static float Side(GmEnemy enemy) => enemy.GetGlobalPos2f().X > StgEnvironment.WorldCenterX ? -1f : 1f;

    /// <summary>Where the order's first two values send the enemy: parts of the field's width and height.</summary>
    public static Vector2 OrderedPlace(GmEnemy enemy) =>
        new Vector2(enemy.m_create_spec.m_work0, enemy.m_create_spec.m_work1) * SysScreen.kGameWorldMainSize;

    /// <summary>At once, with its dots.</summary>
    public static void PlaceAt(GmEnemy enemy, Vector2 pos)
    {
        enemy.SetLocalPos2f(pos);
        enemy.CalcGlobalPos();
        enemy.DrawEntity?.m_poly_sprite?.ResetWithPos(enemy.GetGlobalPos());
    }

    /// <summary>Off with growing speed, and hurting nobody any more.</summary>
    public static void Leave(GmEnemy enemy, float accX, float accY)
    {
        enemy.Acc = new Vector2(accX, accY);
        enemy.IsHarmless = true;
    }

    // Shots without a script

    /// <summary>One bullet at the target.</summary>
    public static void FireAimed(GmEnemy enemy, float speed, GmEmyBltAppearanceType shape, GmEmyBltColorType color) =>
        FireAimedFan(enemy, 1, 0, speed, shape, color);

    /// <param name="spacing">An angle.</param>
    public static void FireAimedFan(
        GmEnemy enemy, int count, int spacing, float speed, GmEmyBltAppearanceType shape, GmEmyBltColorType color) =>
        FireFan(enemy, count, 0, spacing, speed, isAimed: true, shape, color);

    /// <param name="angle">Of the fan's middle; beside the target when aimed.</param>
    public static void FireFan(
        GmEnemy enemy, int count, int angle, int spacing, float speed, bool isAimed, GmEmyBltAppearanceType shape,
        GmEmyBltColorType color)
    {
        BulletEmitterNWay emitter = BulletEmitterWork.NWay(enemy, GmBulletEmitterDelegate.Instance);
        emitter.HelperSetupNWay((uint)count, angle, spacing, speed, isAimed);
        emitter.Appearance = GmEmyBlt.MakeAppearance(shape, color);
        emitter.Fire();
    }

    /// <summary>A full ring whose first bullet flies at the target.</summary>
    public static void FireAimedRing(
        GmEnemy enemy, int count, int startAngle, float speed, GmEmyBltAppearanceType shape, GmEmyBltColorType color) =>
        FireRing(enemy, count, startAngle, speed, shape, color, isAimed: true);

    public static void FireRing(
        GmEnemy enemy, int count, int startAngle, float speed, GmEmyBltAppearanceType shape, GmEmyBltColorType color,
        bool isAimed = false)
    {
        BulletEmitterRotate emitter = BulletEmitterWork.Rotate(enemy, GmBulletEmitterDelegate.Instance);
        emitter.IsAim = isAimed;
        emitter.HelperSetupFireAll((uint)count, startAngle, speed);
        emitter.Appearance = GmEmyBlt.MakeAppearance(shape, color);
        emitter.Fire();
    }

    /// <summary>Another enemy, which has taken its first state when this returns.</summary>
    public static GmEnemy Spawn(
        GmEnemyType type, Vector2 pos, GmEnemyCreateSpecWork work = default, GmEmyCreateSpecFlag flag = 0)
    {
        var spec = new GMS_ENEMY_CREATE_SPEC { m_type = type, m_pos = pos, m_work = work, m_flag = flag };
        GmEnemy enemy = GmWorld.Instance.CreateEnemy(spec);
        enemy.Update(0f);
        return enemy;
    }

    /// <summary>The same on a carrier that it moves with.</summary>
    /// <param name="offset">In the carrier's frame, before its scale.</param>
    /// <param name="bonds">What else they share: how one goes when the other does.</param>
    public static GmEnemy SpawnOn(
        GmEnemy carrier, GmEnemyType type, Vector2 offset, StgObject.Attribute bonds, GmEnemyCreateSpecWork work = default,
        int rotation = 0)
    {
        var spec = new GMS_ENEMY_CREATE_SPEC { m_type = type, m_pos = offset, m_work = work };
        GmEnemy enemy = GmWorld.Instance.CreateEnemy(spec, carrier, posz: 0f)!;
        enemy.Attr |= StgObject.Attribute.kParentSyncMove | bonds;
        enemy.Rotation = rotation;
        enemy.Update(0f);
        return enemy;
    }

    /// <summary>Stays where it is when its carrier moves on.</summary>
    public static void LeaveCarrier(GmEnemy enemy)
    {
        if (!enemy.HasAttr(StgObject.Attribute.kParentSyncMove)) return;
        enemy.Attr &= ~StgObject.Attribute.kParentSyncMove;
        Point3f pos = enemy.GetGlobalPos();
        enemy.SetLocalPos(pos.x, pos.y, pos.z);
    }

    /// <summary>
    /// The first frames of a script, all in this one. For wrecks, whose scripts stand still. They have no direction: such a
    /// script aims, or fires all round.
    /// </summary>
    public static void FireAtOnce(GmEnemy enemy, GmBlaType script, float frames) =>
        enemy.RunBltEmitterBLA(script, repeat: 1)?.Update(frames);

    /// <summary>Its own shots become items, or all shots; a flash slows the world for a moment.</summary>
    public static void TurnShotsIntoItems(GmEnemy? enemy, bool isAll, bool withFlash) =>
        StgKit.ChangeEnemyBulletIntoItem(enemy, isAll, isAutoCollect: true, kSameItem, withFlash ? 1u : 0u);
}
