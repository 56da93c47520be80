/*
 * Plays effect samples in a running stage, each for its own number of frames, and starts over
 * after the last. Start adds two tasks: Update clears away the stage's own enemies and advances
 * the current sample, and Draw writes its title. Both share m_frame and m_sample, and m_enemies
 * tells the enemies that an effect made from those of the stage.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>Shows effects in a play, one after the other. The enemies of the stage would only disturb.</summary>
public sealed class EffectSubject(EffectSample[] samples, PlaytestOptions options)
    : StageSubject(ApDefinition.GetFirstStage(ApGameMode.kChapter), options)
{
    private const int kFirstFrame = 90; // the ship has come in

    private static readonly float[] kMoments = [0.1f, 0.3f, 0.6f, 0.85f];

    private readonly VcgCamera m_camera = new(Vector2.Zero, SysScreen.kAppViewSize);
    private readonly HashSet<GmEnemy> m_enemies = []; // of the effects
    private GalleryLabels? m_labels;
    private int m_sample;
    /// <summary>
    /// Counts up from -90, and only while the play is ready, so the first sample begins at 0 after
    /// the lead-in.
    /// </summary>
    private int m_frame = -kFirstFrame;

    public override int DefaultFrames => kFirstFrame + samples.Sum(sample => sample.Frames);

    public override int[] DefaultShots
    {
        get
        {
            var shots = new List<int>();
            int first = kFirstFrame + 2;
            foreach (EffectSample sample in samples)
            {
                // For a first sample of 100 frames, starting from 92, this gives 102, 122, 152 and
                // 177.
                shots.AddRange(kMoments.Select(moment => first + (int)(sample.Frames * moment)));
                first += sample.Frames;
            }
            return [.. shots];
        }
    }

    private EffectSample Sample => samples[m_sample];

    public override void Start()
    {
        base.Start();
        m_labels = new GalleryLabels();
        AddTask(SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, Update);
        AddTask(SysTaskOrder.kDrawOverScreen, VcgTaskAttr.kDraw, Draw);
    }

    private void AddTask(uint priority, VcgTaskAttr attr, Action method) =>
        VcgMain.AddTask(new VcgTaskSimple(priority, attr | VcgTaskAttr.kSystem, "EffectSubject", method));

    private void Update()
    {
        if (!IsReady) return;
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            // Enemies that no effect has made are asked to leave, every frame anew, since the
            // stage may bring more.
            if (!m_enemies.Contains(enemies[i])) enemies[i].RequestRemove();
        }
        GmWorld.Instance.ApplyShadow(false, Vector2.Zero);
        GmWorld.Instance.Player.IsInvincible = true;
        // Taken just before the sample plays: enemies found from this index on afterwards are the
        // effect's own and are spared.
        int others = enemies.Count;
        if (m_frame >= 0) Sample.Play(GmWorld.Instance, m_frame);
        for (int i = others; i < enemies.Count; i++) m_enemies.Add(enemies[i]);
        if (++m_frame < Sample.Frames) return;
        m_frame = 0;
        m_sample = (m_sample + 1) % samples.Length;
        // Forgetting the old sample's enemies lets the next Update remove them.
        m_enemies.Clear();
        GmWorld.Instance.Level.ChangeLevelForcibly(0, 0); // else the stage would end
        GmWorld.Instance.RemoveItemAll();
    }

    private void Draw()
    {
        // Hides the title during the lead-in and right after a change of sample, when the count is
        // back at 0.
        if (m_frame <= 0) return;
        m_camera.UpdateAndApply();
        m_labels!.AddCentered(160f, 500f, Sample.Title);
        m_labels.DrawAndClear();
    }
}
