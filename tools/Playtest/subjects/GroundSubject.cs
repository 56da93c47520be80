using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>The place where a stage plays: all that happens there happens, but only the ground is drawn.</summary>
public sealed class GroundSubject(ApStage stage, PlaytestOptions options) : StageSubject(stage, options)
{
    public override void Watch()
    {
        base.Watch();
        if (!IsReady || End != null) return;
        GmWorld.Instance.DrawFlag = GmWorldDrawFlag.kStage;
        GmWorld.Instance.Player.IsInvincible = true;
    }
}
