using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;

namespace Quorvane.Bench;

/// <summary>
/// Whole frames of a play full of enemy bullets: they move, are tested against the ship and are drawn into the command
/// stream. 5,000 have to stay under two milliseconds, 20,000 under 4.5 times that, and nothing may allocate. Needs a
/// display.
/// </summary>
[MemoryDiagnoser]
[MedianColumn]
[SimpleJob(RunStrategy.Throughput, launchCount: 1, warmupCount: 5, iterationCount: 20)]
public class EnemyShotBenchmarks
{
    private const ApStage kEmptyStage = (ApStage)11; // no level scripts belong to it
    private const int kWarmUpFrames = 300;

    [Params(0, 5000, 20000)]
    public int Bullets { get; set; }

    [GlobalSetup]
    public void Setup()
    {
        HostWindow.Open("Quorvane bench", new Vector2(320f, 568f), visible: false);
        VcgDraw.SetupSystem(lines: 10240, prims: 14336, textured: 4096, rects: 9216, commands: 4096);
        VclFile.SetupSystem(documents: Directory.CreateTempSubdirectory("quorvane-bench-").FullName);
        VclAppSpec.Setup("", "", "", "");
        SysSave.Load();
        VclAction.SetupSystem();
        ApMain.CreateInstance();
        ApMain.Instance.Setup();
        ApMain.Instance.GraphicsQuality = ApGraphicsQuality.kHighest;
        GmMain.CreateInstanceWithSpec(new GmSpec
        {
            m_stage = kEmptyStage, m_start_stage = kEmptyStage, m_game_mode = ApGameMode.kChapter,
            m_difficulty = ApDifficulty.kNormal, m_initial_rest = -1, m_initial_bomb = -1,
        });
        GmWorld.Instance.Speed.EnableJam = false;
        for (int i = 0; i < Bullets; i++) Fire(i);
        for (int i = 0; i < kWarmUpFrames; i++) Frame();
        if (GmWorld.Instance.EnemyBullets.Count != Bullets || GmWorld.Instance.Player.IsInvalidUnhitPlayer())
            throw new InvalidOperationException("The bullets have left, or nothing could hit the ship.");
    }

    [Benchmark]
    public void Frame()
    {
        GmWorld world = GmWorld.Instance;
        world.UpdateSpeed(1f);
        world.Update(1f, isGameEnd: false);
        VcgDraw.Flip();
        world.DrawLayer1();
    }

    /// <summary>Most fly straight; every fifth is of the kind that could run steps. All stay in sight, and off the ship.</summary>
    private static void Fire(int i)
    {
        const GmBlaAttrFlag attr = GmBlaAttrFlag.kNotFireVfx | GmBlaAttrFlag.kNotOutOfRange;
        var shape = (GmEmyBltAppearanceType)(i % (int)GmEmyBltAppearanceType.kEllipseThin);
        var color = (GmEmyBltColorType)(i % (int)GmEmyBltColorType.kNum);
        GmWorld.Instance.CreateEnemyBullet(
            null, new Vector2(10f + i * 7 % 300, 10f + i * 13 % 300), 1e-4f, i * 97, canDestroyed: false,
            GmEmyBlt.MakeAppearance(shape, color), attr, isSimple: i % 5 != 0);
    }
}
