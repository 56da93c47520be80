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
        (500, hud => hud.BeginGameOver(isNoWait: true)),
    ];

    private int m_frame;

    public override int DefaultFrames => 700;

    public override int[] DefaultShots => [25, 70, 122, 152, 203, 208, 230, 300, 473, 535, 560, 640, 655, 690];

    public override void Start()
    {
        base.Start();
        VcgMain.AddTask(new VcgTaskSimple(kPriority, VcgTaskAttr.kUpdate | VcgTaskAttr.kSystem, "HudSubject::update", Update));
    }

    private void Update()
    {
        m_frame++;
        foreach ((int frame, Action<GmHud> hudEvent) in s_events)
            if (frame == m_frame) hudEvent(GmMain.Instance.GetHud());
    }
}
