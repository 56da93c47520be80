using Quorvane.Stg;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>
/// The formation. It comes into sight as the ground slows down to a stop; the core hides in it until all of it is gone.
/// </summary>
public sealed class GmBoss03ReBehavior_C0(StgObject obj) : GmBoss03ReBehavior(obj)
{
    private const float kScrollSpeed = 3f;
    private const float kBrakeFrames = 187f;
    private const float kPatience = 2400f;
    private const float kSpacing = 32f;
    private const int kColumns = 6;
    private const int kRows = 4;

    /// <summary>A gate around the fortress.</summary>
    private static readonly Vector2[] s_gate =
    [
        new(32f, -80f), new(288f, -80f),
        new(32f, -144f), new(288f, -144f),
        new(32f, -208f), new(96f, -208f), new(224f, -208f), new(288f, -208f),
        new(32f, -272f), new(96f, -272f), new(160f, -272f), new(224f, -272f), new(288f, -272f),
    ];

    protected override void SetupAppear()
    {
        base.SetupAppear();
        PlaceCore();
        m_boss.Attr |= StgObject.Attribute.kNotDraw;
        GmWorld.Instance.Moods.ChangeScrollSpeed(kScrollSpeed, 0f);
        GmWorld.Instance.Moods.ChangeScrollSpeed(0f, kBrakeFrames);
        foreach (Vector2 pos in s_gate) PlaceGuard(kOF00, pos.X, pos.Y);
        PlaceGuard(kOI06, 160f, -208f);
        for (int i = 0; i < kColumns; i++)
        {
            for (int j = 0; j < kRows; j++) PlaceGuard(kOG06, 80f + kSpacing * i, -64f - kSpacing * j);
        }
        Timeline.Of(m_boss).Wait(90f).Run();
    }

    /// <summary>If nobody destroys it, the ground moves on and takes it along.</summary>
    protected override bool UpdateNormal(float elapsed)
    {
        if (IsBetweenTime(kPatience)) GmWorld.Instance.Moods.ChangeScrollSpeed(kScrollSpeed, kBrakeFrames);
        return StgKit.GetAliveEnemyNum(kGuardId) == 0;
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        GmWorld.Instance.Moods.ChangeScrollSpeed(0f, 60f); // the guards that follow stand still
    }
}
