using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>A stage in which the HUD shows one after another what otherwise takes a good player, a bad one and a boss.</summary>
public sealed class HudSubject(ApStage stage, PlaytestOptions options) : StageSubject(stage, options)
{
    private const uint kPriority = 0x20000100; // after the play's update

    private static readonly (int Frame, Action<GmHud> Event)[] s_events =
    [
        (150, hud => hud.NotifyAddScoreMulti()),
        (200, hud => hud.BeginWarning(isSimple: false)),
        (480, _ => ShrinkField()),
        (500, hud => hud.BeginGameOver(isNoWait: true)),
    ];

    private int m_frame;

    public override int DefaultFrames => 800;

    public override int[] DefaultShots => [120, 150, 182, 235, 266, 318, 330, 420, 590, 650, 660, 700, 740, 765, 790]; // at the player's speed

    public override void Start()
    {
        base.Start();
        VcgMain.AddTask(new VcgTaskSimple(kPriority, VcgTaskAttr.kUpdate | VcgTaskAttr.kSystem, "HudSubject::update", Update));
    }

    /// <summary>Bares the wallpaper around it.</summary>
    private static void ShrinkField()
    {
        ApScreen.Instance.GameWorldScale = new Vector2(80);
        ApScreen.Instance.ApplyGameWorld();
    }

    private void Update()
    {
        if (GmMain.Instance is not { } play || !play.IsStart()) return; // the music still loads
        m_frame++;
        foreach ((int frame, Action<GmHud> hudEvent) in s_events)
            if (frame == m_frame) hudEvent(GmMain.Instance.GetHud());
    }
}
