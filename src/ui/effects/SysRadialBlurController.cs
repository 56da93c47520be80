using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>Blurs the picture away from a point. Over the whole world it replaces the picture, over a part it adds light.</summary>
public sealed class SysRadialBlurController : VclSimpleSingleton<SysRadialBlurController>
{
    public static readonly float[] kRadialBlurIntensities = [0.32f, 0.26f, 0.2f, 0.14f, 0.08f];

    private readonly SysEffectRun m_run;

    public SysRadialBlurController() => m_run = new SysEffectRun(End);

    public enum QualityLv
    {
        kLowest = 0,
        kHighest = 1,
        kNum = 2,
    }

    public enum LayerType
    {
        kPartialWorld = 0,
        kWholeWorld = 1,
        kNum = 2,
    }

    public static QualityLv Quality { get; set; } = QualityLv.kHighest;

    public bool Enable => m_run.Enable;

    public LayerType Layer { get; private set; }

    /// <summary>Of the picture that is blurred.</summary>
    public Vector2 ViewSize { get; set; } = new(320f, 568f);

    /// <summary>Where the play-field lies in it.</summary>
    public Vector2 OffsetPos { get; set; }

    public VclActionVec2f VarPos { get; } = new();

    public VclActionFloat VarBlurPower { get; } = new(0.1f);

    public VclActionFloat VarIntensity { get; } = new(1.5f);

    public Vector2 Pos
    {
        get => VarPos.V;
        set => VarPos.V = value;
    }

    public float BlurPower
    {
        get => VarBlurPower.F;
        set => VarBlurPower.F = value;
    }

    public float Intensity
    {
        get => VarIntensity.F;
        set => VarIntensity.F = value;
    }

    /// <summary>False when the graphics don't allow it or the whole world is blurred already.</summary>
    public bool Start(float duration, LayerType layer)
    {
        if (Quality != QualityLv.kHighest || (Enable && Layer > layer)) return false;
        Layer = layer;
        m_run.Start(duration);
        return true;
    }

    public void Set(Vector2 pos, float blurPower, float intensity)
    {
        Pos = pos;
        BlurPower = blurPower;
        Intensity = intensity;
    }

    public void End() => m_run.End();

    public void RunAction(VclAction action) => m_run.RunAction(action);

    public VclAction GetEndAction() => m_run.GetEndAction();

    public bool IsEnable(LayerType layer) => Quality == QualityLv.kHighest && Enable && Layer == layer;

    /// <summary>Selects the program for the next picture.</summary>
    public void Apply()
    {
        if (Enable) VcgShaderHelper.SetRadialBlur(Pos + OffsetPos, ViewSize, BlurPower, kRadialBlurIntensities, Intensity);
    }

    public void Update(float elapsed) => m_run.Update(elapsed);

    protected override void TearDownSingleton() => m_run.DropAction();
}
