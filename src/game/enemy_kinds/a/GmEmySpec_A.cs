using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// What the small spinning fighters share, the most numerous enemies of all: their looks, and the ways in which several of them
/// fly.
/// </summary>
internal static class GmEmySpec_A
{
    public const int kSpin = 801;
    public const int kFastSpin = 1553;

    private const float kGlow = 0.25f;
    private const int kGlowAngle = VclMath.kAngle360 / 12;

    private static readonly Color4f kSpreadColor = new(0.62f, 0f, 0f, 1f);

    /// <summary>For dark ones, when they are hit.</summary>
    public static readonly Color4f kDarkRed = new(0.5f, 0f, 0f, 1f);

    /// <summary>The chapters that are played first have milder scripts.</summary>
    public static bool IsEarly => GmMain.Instance.GetSpec().GameMode is ApGameMode.kChapter or ApGameMode.kPreChapter;

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.RotationVel = kSpin;
        enemy.Color = GmEmySpecDef.kGmEmyBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = kGlowAngle;
    }

    // Divers: they bend their way to the ship.

    public static void Dive(GmEnemy enemy, float scale)
    {
        enemy.Vel = new Vector2(0f, 5f);
        SetupLook(enemy);
        Timeline.Of(enemy).Appear(0.8f, scale, 15f).Run();
    }

    public static bool HomeIn(GmEnemy enemy, float elapsed)
    {
        if (enemy.Behavior!.StateTime <= By(30f, 30f, 180f, 180f, 180f)) Home(enemy, elapsed, 5f);
        return false;
    }

    // Divers that shots slow down

    /// <summary>The picture shakes, not the enemy. Replays count on these two numbers in every frame of a hit.</summary>
    public static bool ShakeWhenHit(GmEnemy enemy)
    {
        bool isHit = enemy.HasAttr(StgObject.Attribute.kAttacked);
        enemy.OffsetPos = Vec2f.Zero;
        if (!isHit) return false;
        float x = GmRandom.RandfBound(-5f, 5f);
        enemy.OffsetPos = new Vector2(x, GmRandom.RandfBound(-5f, 5f));
        return true;
    }

    /// <summary>At the ship for a while, then straight on.</summary>
    public static void PressOn(GmEnemy enemy, float elapsed, float speed)
    {
        if (enemy.Behavior!.StateTime <= 10f + 90f * Rank)
        {
            Home(enemy, elapsed, speed);
            return;
        }
        Vector2 dir = enemy.Vel;
        Vec2f.Normalize(ref dir);
        enemy.Vel = dir * speed;
    }

    // Those that stay for a while

    /// <summary>Toward the ship, until the timeline has ended.</summary>
    public static bool Creep(GmEnemy enemy, float speed)
    {
        if (!enemy.Behavior!.IsEndAction()) enemy.Vel = StgKit.CalcToEnemyTargetDir(enemy.GetGlobalPos2f()) * speed;
        return false;
    }

    /// <summary>For good, even if it flies up again.</summary>
    public static void FallSilentWhenLow(GmEnemy enemy)
    {
        const float lowestToFire = 330f;
        if (enemy.GetGlobalPos2f().Y >= lowestToFire) enemy.PauseBltEmitter = true;
    }

    public static void FloatUp(GmEnemy enemy) => Leave(enemy, 0f, -0.1f);

    // Escorts. Each knows its radius, its angle, and how far it turns in a frame.

    public const float kEscortTurn = 894f;

    /// <summary>A ring that begins at the ship's side.</summary>
    public static void ReleaseEscorts(GmEnemy enemy, GmEnemyType kind, int count, float radius)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        int angle = StgKit.CalcToEnemyTargetAngle(pos);
        for (int i = 0; i < count; i++)
        {
            var orbit = new GmEnemyCreateSpecWork(radius, angle, kEscortTurn);
            Spawn(kind, pos + Vec2f.MakeVector(angle, 10f), orbit);
            angle = VclMath.AngleNormalize(angle + VclMath.kAngle360 / count);
        }
    }

    /// <summary>Returns the angle at which the enemy stands.</summary>
    public static int Circle(GmEnemy enemy, float growFrames, float stretch = 1f)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        float time = enemy.Behavior!.TotalTime;
        float radius = stretch * MathF.Min(time / growFrames, 1f) * order.m_work0;
        int angle = (int)(time * order.m_work2 + order.m_work1);
        enemy.SetLocalPos2f(enemy.GetWork().m_data_p2f_0 + Vec2f.MakeVector(angle, radius));
        return angle;
    }
}
