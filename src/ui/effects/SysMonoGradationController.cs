/*
 * Holds the values of one greying effect and selects the matching shader when Apply is called.
 * Start claims it, Set or an action gives the values, and Update counts the duration through the
 * effect run, which calls End when it is over. Apply reads the values afresh each time, so no
 * redraw flag is needed.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>Takes the colour from the picture, the more the farther from a point.</summary>
public sealed class SysMonoGradationController : VclSimpleSingleton<SysMonoGradationController>
{
    private readonly SysEffectRun m_run;
    private bool m_lock;

    public SysMonoGradationController() => m_run = new SysEffectRun(End);

    public enum QualityLv
    {
        kLowest = 0,
        kMedium = 1,
        kHighest = 2,
        kNum = 3,
    }

    public static QualityLv Quality { get; set; } = QualityLv.kHighest;

    public bool Enable => m_run.Enable && Quality > QualityLv.kLowest;

    public VclActionVec2f VarPos { get; } = new();

    public VclActionFloat VarMaxBlend { get; } = new();

    /// <summary>How fast the colour goes with the distance.</summary>
    public VclActionFloat VarRadiusRate { get; } = new();

    public Vector2 Pos
    {
        get => VarPos.V;
        set => VarPos.V = value;
    }

    public float MaxBlend
    {
        get => VarMaxBlend.F;
        set => VarMaxBlend.F = value;
    }

    public float RadiusRate
    {
        get => VarRadiusRate.F;
        set => VarRadiusRate.F = value;
    }

    public bool Start(float duration, bool isLock)
    {
        // A locked run refuses others until End; the lowest quality refuses all.
        if (Quality == QualityLv.kLowest || m_lock) return false;
        m_lock = isLock;
        m_run.Start(duration);
        return true;
    }

    public void Set(Vector2 pos, float maxBlend, float radiusRate)
    {
        Pos = pos;
        MaxBlend = maxBlend;
        RadiusRate = radiusRate;
    }

    public void End()
    {
        // Leaves the action alone, since this call may come from it.
        m_run.End();
        m_lock = false;
    }

    /// <summary>Selects the program for the next picture. Lesser graphics are grey all over.</summary>
    public void Apply()
    {
        // Selects nothing when off, so the program chosen before stays.
        if (!Enable) return;
        // The plain variant has no use for position or radius rate.
        if (Quality == QualityLv.kMedium) VcgShaderHelper.SetMono(MaxBlend);
        else VcgShaderHelper.SetMonoGradation(Pos, SysScreen.kGameWorldSize, MaxBlend, RadiusRate);
    }

    public void Update(float elapsed)
    {
        // At the lowest quality time stands still: a running effect keeps its remaining duration
        // and goes on when quality rises.
        if (Quality > QualityLv.kLowest) m_run.Update(elapsed);
    }

    protected override void TearDownSingleton() => m_run.DropAction();
}
