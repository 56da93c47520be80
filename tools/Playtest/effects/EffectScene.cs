/*
 * Runs a real play and lays effect samples over it, one at a time. Two tasks do the work: Play
 * advances the current sample by one frame, and Draw writes its title. They share m_sample and
 * m_frame, and IsEnd, true once m_sample has passed the last sample, stops both.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>Shows one effect after the other in a real play.</summary>
public sealed class EffectScene : IVcgScene
{
    private const float kStartTime = 60f; // the ship has come in
    private const uint kUpdatePriority = 0x20000000;
    private const uint kDrawPriority = 0xA0000000;
    private const int kPictures = 4; // of each effect

    private readonly StageScene m_play = new();
    private readonly VcgCamera m_camera = new(Vector2.Zero, SysScreen.kAppViewSize);
    private GalleryLabels m_labels = null!;
    private int m_sample;
    private int m_frame;

    /// <summary>A frame is shown when the next one is being made.</summary>
    public bool IsShotDue => !IsEnd && m_frame > 1 && (m_frame - 1) % (Sample.Frames / kPictures) == Sample.Frames / kPictures / 2;

    /// <summary>
    /// Check this before reading Sample, whose index is out of range once it is true.
    /// </summary>
    public bool IsEnd => m_sample == EffectSamples.All.Length;

    private EffectSample Sample => EffectSamples.All[m_sample];

    public void Setup()
    {
        m_play.Setup();
        m_labels = new GalleryLabels();
        VcgMain.AddTask(new VcgTaskSimple(kUpdatePriority, VcgTaskAttr.kUpdate, "EffectScene::update", Play));
        VcgMain.AddTask(new VcgTaskSimple(kDrawPriority, VcgTaskAttr.kDraw, "EffectScene::draw", Draw));
    }

    /// <summary>
    /// Only the play is stepped here; the samples advance in the Play task added by Setup.
    /// </summary>
    public void Update() => m_play.Update();

    public void TearDown()
    {
        VcgMain.KillTaskAll();
        m_play.TearDown();
    }

    private void Play()
    {
        // The order matters: enemies are cleared even while the start time is awaited, but m_frame
        // stays 0 until then, so a sample sees its frame 0 exactly once.
        if (IsEnd) return;
        ClearStage();
        if (GmWorld.Instance.Player.Time < kStartTime) return;
        Sample.Play(GmWorld.Instance, m_frame);
        if (++m_frame < Sample.Frames) return;
        m_frame = 0;
        m_sample++;
        GmWorld.Instance.RemoveItemAll();
    }

    /// <summary>Its enemies would only disturb.</summary>
    private static void ClearStage()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++) enemies[i].RequestRemove();
    }

    private void Draw()
    {
        // Frame 0 means that no sample is under way, so no title shows before the start time or
        // right after a change.
        if (IsEnd || m_frame == 0) return;
        m_camera.UpdateAndApply();
        m_labels.AddTitle(Sample.Title);
        m_labels.DrawAndClear();
    }
}
