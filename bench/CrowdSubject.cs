/*
 * Keeps a play at 150 enemies and 3000 enemy bullets, as a steady load for measuring. Start
 * replaces the level script with one that never ends by itself in practice, holds a controller
 * button down and adds a task. That task, Fill, tops up both crowds in every frame in which the
 * play is running. Kinds, shapes, colors and places all derive from the counter m_born, not from
 * random numbers, so the newborn follow a fixed sequence.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;
using Quorvane.Playtest;
using Quorvane.Stg;

namespace Quorvane.Bench;

/// <summary>
/// A play that never thins out: whoever leaves or dies is replaced, nothing hurts the ship, which
/// fires all the time, and the whole game runs around it.
/// </summary>
public sealed class CrowdSubject(PlaytestOptions options)
    : StageSubject(ApDefinition.GetFirstStage(ApGameMode.kChapter), options)
{
    private const int kBullets = 3000;
    private const int kEnemies = 150;
    private const float kForever = 1e6f;
    private const uint kPriority = 0x20000100; // after the play's update

    private static readonly GmEnemyType[] s_kinds =
        [GmEnemyType.kA00, GmEnemyType.kA01, GmEnemyType.kA05, GmEnemyType.kB00, GmEnemyType.kB02, GmEnemyType.kB04];

    /// <summary>
    /// Counts enemies and bullets together. Only Next advances it, so each newborn must call Next
    /// exactly once, or the next one would land on the same spot.
    /// </summary>
    private int m_born;

    public override void Start()
    {
        SLV_HEAD script = LevelScripts.Write(stage =>
        {
            StageLooks.Chapters[0].Write(stage);
            stage.Bar(2).Wave("the first of the crowd").One(GmEnemyType.kA00, x: 160f);
            stage.WaitUntilClear(kForever);
        });
        // Has to be in place before base.Start, so that the level is loaded from this script
        // whatever is asked for.
        StgLevelContents.LoadScript = _ => script;
        base.Start();
        HostInput.Source = state => state.Controllers[0] = new HostControllerState(true, 1u << (int)HostButton.kA, default);
        VcgMain.AddTask(new VcgTaskSimple(kPriority, VcgTaskAttr.kUpdate | VcgTaskAttr.kSystem, "CrowdSubject::fill", Fill));
    }

    private void Fill()
    {
        // The task also runs while there is no play or it has not started yet; GmWorld is touched
        // only after this check.
        if (GmMain.Instance is not { } play || !play.IsStart()) return;
        GmWorld world = GmWorld.Instance;
        world.Speed.EnableJam = false;
        world.Player.StartInvincibleInDemo();
        // The gap is counted once, before the loop, so an enemy that could not be created is tried
        // again next frame instead of keeping the loop running. Arguments are evaluated from left
        // to right, so the kind uses m_born before Next raises it.
        for (int missing = kEnemies - StgKit.GetEnemyNum(); missing > 0; missing--)
            world.CreateEnemy(s_kinds[m_born % s_kinds.Length], Next(top: -20f, height: 200f));
        for (int missing = kBullets - StgKit.GetEnemyBulletTotalNum(); missing > 0; missing--) Fire(world);
    }

    private void Fire(GmWorld world)
    {
        // The remainder stops short of kEllipseThin, so that shape and those numbered after it do
        // not occur.
        var shape = (GmEmyBltAppearanceType)(m_born % (int)GmEmyBltAppearanceType.kEllipseThin);
        var color = (GmEmyBltColorType)(m_born % (int)GmEmyBltColorType.kNum);
        world.CreateEnemyBullet(
            null, Next(top: 0f, height: 500f), speed: 0.5f, angle: m_born * 97, canDestroyed: false,
            GmEmyBlt.MakeAppearance(shape, color), GmBlaAttrFlag.kNotFireVfx, isSimple: m_born % 5 != 0);
    }

    /// <summary>Spreads the newborn over the play-field.</summary>
    private Vector2 Next(float top, float height)
    {
        m_born++;
        // Gives x from 10 to 309 and y from top to just below top + height. The first newborn,
        // with m_born 1, lands at x 17 and y top + 13. As 7 and 300 share no factor, x repeats
        // only after 300 births.
        return new Vector2(10f + m_born * 7 % 300, top + m_born * 13 % height);
    }
}
