/*
 * Runs one focus-line effect: Start claims it, Set gives the values, Update advances time and
 * follows the target, ApplyDrawing scatters the wedges and Draw shows them. A flag links these
 * steps: it is raised by a start, a moved target or a running action, and ApplyDrawing clears it.
 * Timing and the single action live in the effect run, which calls back End when the duration is
 * over. The layer decides in which space the wedges are computed.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Ui;

/// <summary>
/// Lines that rush toward a point or an object. They are scattered anew whenever their values move, which makes them
/// flicker, and stand still otherwise.
/// </summary>
public sealed class SysFocusLinesController
{
    private readonly SysFocusLines m_focus_lines = new();
    private readonly SysEffectRun m_run;
    /// <summary>
    /// Refuses every new start until End clears it.
    /// </summary>
    private bool m_lock;
    private bool m_need_apply;
    private int m_angle_start;
    private StgObject? m_target;

    /// <summary>
    /// Built here because a field initialiser can't refer to the instance method End.
    /// </summary>
    public SysFocusLinesController() => m_run = new SysEffectRun(End);

    public enum QualityLv
    {
        kLowest = 0,
        kMedium = 1,
        kHighest = 2,
        kNum = 3,
    }

    /// <summary>
    /// The order counts: Start compares these values to decide which layer gives way.
    /// </summary>
    public enum LayerType
    {
        kWorld = 0,
        kScreen = 1,
        kNum = 2,
    }

    public static QualityLv Quality { get; set; } = QualityLv.kHighest;

    public bool Enable => m_run.Enable;

    public LayerType Layer { get; private set; }

    public VcgBlendMode Blend { get; set; } = VcgBlendMode.kNormal;

    public VclActionInt VarNum { get; } = new();

    /// <summary>In the play-field, on both layers.</summary>
    public VclActionVec2f VarPos { get; } = new();

    public VclActionFloat VarRadiusIn { get; } = new();

    /// <summary>Not above 0: as far as the edges.</summary>
    public VclActionFloat VarRadiusOut { get; } = new();

    /// <summary>Half the width of a line, as an angle.</summary>
    public VclActionInt VarRange { get; } = new();

    public VclActionColor4f VarColorIn { get; } = new();

    public VclActionColor4f VarColorOut { get; } = new();

    public int Num
    {
        get => VarNum.I;
        set => VarNum.I = value;
    }

    public Vector2 Pos
    {
        get => VarPos.V;
        set => VarPos.V = value;
    }

    public float RadiusIn
    {
        get => VarRadiusIn.F;
        set => VarRadiusIn.F = value;
    }

    public float RadiusOut
    {
        get => VarRadiusOut.F;
        set => VarRadiusOut.F = value;
    }

    public int Range
    {
        get => VarRange.I;
        set => VarRange.I = value;
    }

    public Color4f ColorIn
    {
        get => VarColorIn.C;
        set => VarColorIn.C = value;
    }

    public Color4f ColorOut
    {
        get => VarColorOut.C;
        set => VarColorOut.C = value;
    }

    /// <summary>False when the graphics don't allow it, when locked, or when the lines already cover the screen.</summary>
    public bool Start(float duration, LayerType layer, bool isLock)
    {
        // A running screen effect (1) refuses a start on the world layer (0), while a world effect
        // is replaced by either. The lock refuses both.
        if (!IsAllowed(layer) || m_lock || (Enable && Layer > layer)) return false;
        Layer = layer;
        m_lock = isLock;
        m_need_apply = true;
        // Chosen once per start and kept for each new scattering, so the flicker stays around the
        // same base angle.
        m_angle_start = VclRandom.RandiUniform(VclMath.kAngle360);
        // Also drops the action of the previous run, so a new action has to be set after this. A
        // negative duration lasts until End.
        m_run.Start(duration);
        return true;
    }

    public void Set(
        int num, Vector2 pos, float radiusIn, float radiusOut, int range, Color4f colorIn, Color4f colorOut,
        VcgBlendMode blend)
    {
        // Lets go of the earlier target, or the next update would overwrite the fixed position.
        // Set doesn't raise the redraw flag: called between Start and ApplyDrawing its values show
        // at once, otherwise they wait for the next scattering.
        StgObject.AssignStrongReference(ref m_target, null);
        Num = num;
        Pos = pos;
        RadiusIn = radiusIn;
        RadiusOut = radiusOut;
        Range = range;
        ColorIn = colorIn;
        ColorOut = colorOut;
        Blend = blend;
    }

    /// <summary>The lines follow the object.</summary>
    public void Set(
        int num, StgObject target, float radiusIn, float radiusOut, int range, Color4f colorIn, Color4f colorOut,
        VcgBlendMode blend)
    {
        Set(num, target.GetGlobalPos2f(), radiusIn, radiusOut, range, colorIn, colorOut, blend);
        // Has to follow the call above, which clears the target.
        StgObject.AssignStrongReference(ref m_target, target);
    }

    public void SetTexture(StgDrawEntity entity) => m_focus_lines.SetTexture(entity);

    public void End()
    {
        // The action is left in place, since End may be running inside it.
        m_run.End();
        m_lock = false;
        m_need_apply = false;
    }

    public void RunAction(VclAction action) => m_run.RunAction(action);

    public VclAction GetEndAction() => m_run.GetEndAction();

    /// <summary>
    /// Quality is checked again here, so lowering it hides running lines at once, while their
    /// duration goes on counting.
    /// </summary>
    public bool IsEnable(LayerType layer) => IsAllowed(layer) && Enable && Layer == layer;

    public void Update(float elapsed)
    {
        if (!Enable) return;
        // Comes before the run, so an action that moves the position has the last word in this
        // update.
        FollowTarget();
        if (m_run.Update(elapsed)) m_need_apply = true;
    }

    /// <summary>Scatters the lines, when their values have moved.</summary>
    public void ApplyDrawing()
    {
        if (!m_need_apply) return;
        m_need_apply = false;
        bool isScreen = Layer == LayerType.kScreen;
        // The position is always in play-field units. The screen layer converts it, and takes the
        // view size and aspect of the screen with it; mixing the two spaces would misplace the
        // edges.
        Vector2 center = isScreen
            ? SysScreen.ScreenToFullScreenAppViewPos(SysScreen.GameWorldToScreenPos(Pos))
            : Pos;
        m_focus_lines.Update(
            Num, center, RadiusIn, RadiusOut, m_angle_start, Range, ColorIn.ToU32(), ColorOut.ToU32(), Blend,
            isScreen ? SysScreen.kAppViewSize : SysScreen.kGameWorldSize,
            isScreen ? SysScreen.GetAspectScale() : Vec2f.One);
    }

    public void Draw() => m_focus_lines.Draw();

    public void TearDown()
    {
        m_run.DropAction();
        StgObject.AssignStrongReference(ref m_target, null);
    }

    private void FollowTarget()
    {
        if (m_target == null) return;
        // The lines stay at the last known position, and the reference is released.
        if (m_target.IsRemoving)
        {
            StgObject.AssignStrongReference(ref m_target, null);
            return;
        }
        Vector2 pos = m_target.GetGlobalPos2f();
        // An unmoved target raises no flag, so the lines stand still.
        if (pos == Pos) return;
        Pos = pos;
        m_need_apply = true;
    }

    /// <summary>
    /// Highest allows both layers, medium only the world layer, lowest none.
    /// </summary>
    private static bool IsAllowed(LayerType layer) =>
        Quality == QualityLv.kHighest || (Quality == QualityLv.kMedium && layer == LayerType.kWorld);
}
