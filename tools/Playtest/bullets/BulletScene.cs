/*
 * Shows the samples in turn, each in a BulletRange of its own, and begins again after the last.
 * Setup makes the first range and registers Run as a draw task; Run then does all the work of a
 * frame, moving as well as drawing, which is why Update is empty.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Fires one sample after the other.</summary>
public sealed class BulletScene : IVcgScene
{
    private readonly IReadOnlyList<BulletSample> m_samples;
    private readonly ApDifficulty m_difficulty;
    private readonly int m_framesPerSample;
    private readonly VcgCamera m_camera = new(Vector2.Zero, new Vector2(320, 568));
    private GalleryLabels m_labels = null!;
    private BulletRange m_range = null!;
    private int m_frame;

    public BulletScene(IReadOnlyList<BulletSample> samples, ApDifficulty difficulty, int framesPerSample)
    {
        m_samples = samples;
        m_difficulty = difficulty;
        m_framesPerSample = framesPerSample;
    }

    public int ShotCount => m_range?.ShotCount ?? 0;

    /// <summary>
    /// With 120 frames for each of 3 samples, frame 250 gives index 2 and frame 360 index 0 again.
    /// Neither number may be 0.
    /// </summary>
    private BulletSample Sample => m_samples[m_frame / m_framesPerSample % m_samples.Count];

    public void Setup()
    {
        m_labels = new GalleryLabels();
        m_range = new BulletRange(Sample, m_difficulty);
        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "BulletScene::run", Run));
    }

    public void Update()
    {
    }

    public void TearDown()
    {
        VcgMain.KillTaskAll();
        m_range.TearDown();
    }

    private void Run()
    {
        m_range.Update();
        m_camera.UpdateAndApply();
        m_labels.AddTitle(Sample.Title);
        m_range.Draw();
        m_labels.DrawAndClear();
        // The counter has moved on by now, so Sample below is already the next one.
        if (++m_frame % m_framesPerSample != 0) return;
        m_range.TearDown();
        m_range = new BulletRange(Sample, m_difficulty);
    }
}
