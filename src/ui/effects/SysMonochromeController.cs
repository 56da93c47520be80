/*
 * Runs one picture effect at a time, monochrome or inverted, for a given duration. Start decides
 * from quality, lock, layer and priority whether a request may take over; SysEffectRun then keeps
 * the time and the action, driven by Update. While the run is enabled, Apply hands Blend to the
 * shader that m_is_reversal selects. End gives up lock and priority, so that the next request
 * meets neither.
 */
using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>Takes the colour from the picture, or inverts it.</summary>
public sealed class SysMonochromeController : VclSimpleSingleton<SysMonochromeController>
{
    private readonly SysEffectRun m_run;
    private bool m_is_reversal;
    private bool m_lock;
    private Priority m_priority;

    public SysMonochromeController() => m_run = new SysEffectRun(End);

    public enum QualityLv
    {
        kLowest = 0,
        kMedium = 1,
        kHighest = 2,
        kNum = 3,
    }

    public enum LayerType
    {
        kPartialWorld = 0,
        kWholeWorld = 1,
        kNum = 2,
    }

    public enum Priority
    {
        kLowest = 0,
        kJamSlow = 1,
        kBomb = 2,
        kSpTime = 3,
        kBossDestroyed = 4,
    }

    public static QualityLv Quality { get; set; } = QualityLv.kHighest;

    public bool Enable => m_run.Enable;

    public LayerType Layer { get; private set; }

    /// <summary>0: full colour; 1: full effect.</summary>
    public VclActionFloat VarBlend { get; } = new();

    /// <summary>0: as bright as before; 1: black.</summary>
    public VclActionFloat VarBlack { get; } = new();

    public float Blend
    {
        get => VarBlend.F;
        set => VarBlend.F = value;
    }

    public float Black
    {
        get => VarBlack.F;
        set => VarBlack.F = value;
    }

    /// <summary>False when the graphics don't allow it or something more important runs. A lock refuses everybody.</summary>
    public bool Start(float duration, bool isNegaposiReversal, LayerType layer, Priority priority, bool isLock)
    {
        // Layers compare by number: a running whole-world effect refuses a partial one, while a
        // whole-world request replaces an unlocked partial run whatever its priority.
        if (!IsAllowed(layer) || m_lock || (Enable && Layer > layer)) return false;
        // An equal priority takes over; kBomb (2) refuses kJamSlow (1) on the same layer. Enable
        // need not be asked, since End puts the priority back to the lowest.
        if (Layer == layer && m_priority > priority) return false;
        m_is_reversal = isNegaposiReversal;
        m_lock = isLock;
        m_priority = priority;
        Layer = layer;
        m_run.Start(duration);
        return true;
    }

    public void Set(float blend, float black)
    {
        Blend = blend;
        Black = black;
    }

    public void End()
    {
        m_run.End();
        m_lock = false;
        m_priority = Priority.kLowest;
    }

    /// <summary>Ends at once, whatever the action still had in mind.</summary>
    public void Halt()
    {
        // End comes first and clears the lock too, so even a locked effect stops here.
        End();
        m_run.DropAction();
    }

    public void RunAction(VclAction action) => m_run.RunAction(action);

    public VclAction GetEndAction() => m_run.GetEndAction();

    public bool IsEnable(LayerType layer) => IsAllowed(layer) && Enable && Layer == layer;

    /// <summary>Selects the program for the next picture.</summary>
    public void Apply()
    {
        if (!Enable) return;
        if (m_is_reversal) VcgShaderHelper.SetMonoNegaposi(Blend);
        else VcgShaderHelper.SetMono(Blend);
    }

    public void Update(float elapsed) => m_run.Update(elapsed);

    protected override void TearDownSingleton() => m_run.DropAction();

    /// <summary>
    /// The highest quality allows both layers, the medium one only the whole world, the lowest
    /// none.
    /// </summary>
    private static bool IsAllowed(LayerType layer) =>
        Quality == QualityLv.kHighest || (Quality == QualityLv.kMedium && layer == LayerType.kWholeWorld);
}
