/*
 * Puts the core among rows of guards for one timed grade. SetupAppear shows the core, SetupNormal
 * places the guards, opens the core to hits and starts the shots, and SetupDead takes back the
 * guards and the reverse blend begun in SetupNormal. Jam slow is switched off while the core
 * appears and on again as the fight starts.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>The core among its guards, in colours turned inside out. They swallow the ship's fire, not the core's.</summary>
public sealed class GmBoss03ReBehavior_C1(StgObject obj) : GmBoss03ReBehavior(obj)
{
    private const float kLifeTime = 1200f;
    private const float kLowGuardLife = 200f;

    private static readonly float[] s_columns = [64f, 128f, 192f, 256f];

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        ShowCore(withReverseBlend: false);
        GmDemo.Instance.EndReverseBlend(m_boss, withHexMask: true);
        StgKit.EnableJamSlow(false);
        Timeline.Of(m_boss).Wait(120f).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        StgKit.EnableJamSlow(true);
        GmDemo.Instance.BeginReverseBlend(m_boss.GetGlobalPos2f());
        Announce(GeCameraEffectType.kRandomShakeM, 10f);
        PlaceGuards();
        JoinBattle();
        // The waits add up to 600 frames, half of kLifeTime, before the endless script begins.
        Timeline.Of(m_boss)
            .Wait(60f).Fire(kBoss03Re_01_05)
            .Wait(60f).Fire(kBoss03Re_01_06, 5)
            .Wait(120f).Fire(kBoss03Re_01_05)
            .Wait(150f).Fire(kBoss03Re_01_07)
            .Wait(180f).Fire(kBoss03Re_01_06, 3)
            .Wait(30f).Fire(kBoss03Re_01_08, kEndless)
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Hover(elapsed);
        return base.UpdateNormal(elapsed);
    }

    /// <summary>
    /// The base clears the enemies only when no life is left, so the guards are removed here in
    /// either case.
    /// </summary>
    protected override void SetupDead()
    {
        base.SetupDead();
        RemoveGuards();
        GmDemo.Instance.EndReverseBlend(m_boss, withHexMask: false);
        m_boss.CreateBombItem();
    }

    /// <summary>
    /// Rows lie 64 apart, from 36 down to 228. The one at 100, the height at which the core is
    /// placed, has only its outer places filled, which leaves the core room.
    /// </summary>
    private static void PlaceGuards()
    {
        PlaceGuard(kOG05, 64f, 100f);
        PlaceGuard(kOG04, 256f, 100f);
        foreach (float x in s_columns) PlaceGuard(kOG05, x, 164f);
        foreach (float x in s_columns) PlaceGuard(kOG04, x, 36f);
        if (Difficulty < ApDifficulty.kHard) return;
        // ReviveWithLife has to follow PlaceGuard, which sets up a life of its own first.
        foreach (float x in s_columns) PlaceGuard(kOG02, x, 228f).ReviveWithLife(kLowGuardLife, kLowGuardLife);
    }

    private static void RemoveGuards()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].EnemyId == kGuardId) enemies[i].RequestRemove();
        }
    }
}
