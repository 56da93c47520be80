/*
 * Runs bullet scripts in a BulletScene, either a single one or all pattern samples in turn. The
 * constructor picks the samples, and their number then decides how long the run lasts and when
 * pictures are taken.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Bullet scripts on the range: one of the game's, or every pattern that scripts are made of.</summary>
public sealed class BulletSubject : PlaytestSubject
{
    private const int kFramesPerPattern = 240;
    private const int kBestFrame = 110; // the pattern has unfolded
    private const int kScriptFrames = 600;
    private const int kShotEvery = 100;

    private readonly IReadOnlyList<BulletSample> m_samples;
    private readonly BulletScene m_scene;

    public BulletSubject(string script, ApDifficulty difficulty)
    {
        bool isPatterns = script == "patterns";
        m_samples = isPatterns ? PatternSamples.All : [BulletSample.Find(script)];
        // The largest int as time per sample keeps a single script from being followed by another.
        m_scene = new BulletScene(m_samples, difficulty, isPatterns ? kFramesPerPattern : int.MaxValue);
    }

    public override int DefaultFrames => m_samples.Count > 1 ? m_samples.Count * kFramesPerPattern : kScriptFrames;

    /// <summary>
    /// With several samples, each is shot once at frame 110 of its own 240: 110, 350, 590 and so
    /// on. A single script is shot at 100, 200 and on to 600.
    /// </summary>
    public override int[] DefaultShots => m_samples.Count > 1
        ? [.. Enumerable.Range(0, m_samples.Count).Select(i => i * kFramesPerPattern + kBestFrame)]
        : [.. Enumerable.Range(1, kScriptFrames / kShotEvery).Select(i => i * kShotEvery)];

    public override int Shots => m_scene.ShotCount;

    public override void Start() => VcgSceneMng.SetupSystem(
        [new VcgSceneInfo("bullets", () => m_scene, [0], VcgSceneFlag.kApplyClearColor, GalleryScene.kPaper)], 0);
}
