/*
 * Measures three per-frame loads: plain bullets, bullets that run a steering script, and emitters
 * that fire rings. Setup builds every object once, and the benchmarks then only step them by one
 * frame, so object creation stays out of the measured time. Nothing is reset between calls; each
 * frame continues from the state the one before left. All emitters share one EmptyRange, which
 * drops their shots, so the cost of firing is measured without a growing crowd of bullets.
 */
using BenchmarkDotNet.Attributes;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Bench;

/// <summary>
/// One frame of the densest moments of the game. All of it together has to stay well under two milliseconds, and nothing
/// may allocate.
/// </summary>
[MemoryDiagnoser]
public class BulletBenchmarks
{
    private const int kPlain = 3000;
    private const int kSteered = 1000;
    private const int kEmitters = 100;

    private readonly EmptyRange m_range = new();
    private readonly BulletObjectNormal[] m_plain = new BulletObjectNormal[kPlain];
    private readonly BulletObjectNormal[] m_steered = new BulletObjectNormal[kSteered];
    private readonly BulletEmitterBLA[] m_emitters = new BulletEmitterBLA[kEmitters];

    [GlobalSetup]
    public void Setup()
    {
        BulletEngine.PrepareSystem(1);
        // Must precede the RunBLAAction calls below. The size follows the steered bullets, the
        // only ones that get actions.
        BulletObjectBase.SetupSystem(new VclObjectNormalPool<BulletEmitterBLA>(kSteered));
        BLA_HEAD snakes = BulletScript.Make(s => s.Fire(Aim(), 2f, Flights.Snake(80f, 30f)));
        BLA_HEAD rings = BulletScript.Make(s => s.RepeatForever(ring => ring.Ring(20, "1.4 + 0.8 * $rank").Wait(10f)));
        for (int i = 0; i < kEmitters; i++) m_emitters[i] = StartEmitter(rings);
        for (int i = 0; i < kPlain; i++) m_plain[i] = Fire(i);
        for (int i = 0; i < kSteered; i++)
        {
            m_steered[i] = Fire(i);
            // EmptyRange never creates the bullet that a script fires, so the flight actions are
            // taken out of the script's first shot and run on a bullet made here. Each bullet gets
            // the engine of an emitter of its own.
            m_steered[i].RunBLAAction(snakes.fire[0].actions, StartEmitter(snakes).Engine!, m_range);
        }
    }

    [Benchmark]
    public void FlyPlainBullets() => UpdateAll(m_plain);

    [Benchmark]
    public void FlyBulletsThatSteer() => UpdateAll(m_steered);

    /// <summary>A tenth of the emitters' frames fires: 200 shots a frame on average.</summary>
    [Benchmark]
    public void RunEmitters()
    {
        // All emitters started together on one script, so their rings fall due together: 100 x 20
        // shots in one frame, then a pause.
        for (int i = 0; i < m_emitters.Length; i++) m_emitters[i].Update(1f);
    }

    private BulletEmitterBLA StartEmitter(BLA_HEAD script)
    {
        var emitter = new BulletEmitterBLA();
        emitter.Create(null, script, m_range);
        emitter.Start();
        return emitter;
    }

    private static BulletObjectNormal Fire(int index)
    {
        var bullet = new BulletObjectNormal();
        // The factor 97 gives neighbouring bullets different angles: 0, 97, 194 and so on.
        bullet.Create(null, Point3f.Zero, 2f, index * 97, false, 0);
        return bullet;
    }

    private static void UpdateAll(BulletObjectNormal[] bullets)
    {
        for (int i = 0; i < bullets.Length; i++) bullets[i].Update(1f);
    }
}
