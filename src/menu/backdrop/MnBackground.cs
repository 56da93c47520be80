using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The backdrop of all menu screens: a drifting picture, particles, the bands of title and bottom, the logo, and the
/// counter of AP. It lives on while screens change; they start and stop it and say what of it they want to show.
/// </summary>
public sealed partial class MnBackground : VclSimpleSingleton<MnBackground>
{
    private const float kScrollSpeed = 0.25f;
    private const float kStageSpeed = 0.5f;
    private const float kEmitRate = 0.5f;
    private const float kEmitRateOnBattery = 0.1f;
    private const uint kColorFrames = 3600;

    private static readonly Vector2 kParticleVelRate = new(0.75f, 0.5f);
    private static readonly Color4f[] kParticleColorTable = [Color4f.Red, new(0f, 1f, 1f)];

    private readonly VcgTaskSimple[] m_tasks = new VcgTaskSimple[4];
    private GmStage? m_stage; // from the first start on
    private bool m_is_running;
    private uint m_counter;

    public bool IsLogo { get; set; } = true;

    public bool IsDrawTitleBase { get; set; }

    /// <summary>The bands have an outline.</summary>
    public bool IsDrawLineOnBase { get; set; }

    public bool IsColoredLineOnBase { get; set; }

    /// <summary>Neither picture nor particles nor logo.</summary>
    public bool IsSimpleDraw { get; set; }

    /// <summary>The bands and the logo.</summary>
    public bool IsDrawLayer1 { get; set; } = true;

    /// <param name="is_front">Whether the counter of AP is shown.</param>
    public void Start(bool is_front)
    {
        if (is_front) BeginFront(is_animation: false);
        else EndFront(is_animation: false);
        if (m_is_running) return;
        m_is_running = true;
        m_counter = 0;
        m_stage ??= MakeStage();
        ApplyBattery();
        m_picture ??= CmnResource.Instance.GetMenuDrawEntity(CmnMenuResourceType.kBackground, isFromPool: true);
        m_tasks[0] = AddTask(SysTaskOrder.kUpdateScreen, 0, "MnBackground::updateTask", UpdateTask);
        m_tasks[1] = AddTask(SysTaskOrder.kDrawBackdrop, VcgTaskAttr.kDraw, "MnBackground::drawTask", DrawPicture);
        m_tasks[2] = AddTask(SysTaskOrder.kDrawBackdropLayer1, VcgTaskAttr.kDraw, "MnBackground::drawTaskLayer1", DrawLayer1);
        m_tasks[3] = AddTask(SysTaskOrder.kDrawBackdropFront, VcgTaskAttr.kDraw, "MnBackground::drawTaskFront", DrawFront);
    }

    public void Stop()
    {
        if (m_is_running)
        {
            foreach (VcgTaskSimple task in m_tasks) task.State |= VcgTaskState.kDead;
        }
        m_is_running = false;
        SysGraphicsController.TearDown();
        StgDrawEntity.SafeTearDown(ref m_picture);
        VclAction.SafeClear(ref m_logo_action);
        VclAction.SafeClear(ref m_title_base_action);
        VclAction.SafeClear(ref m_front_action);
        VclAction.SafeClear(ref m_ap_action);
    }

    protected override void TearDownSingleton()
    {
        Stop();
        m_stage?.TearDown();
    }

    /// <summary>Fewer particles, from the next frame on.</summary>
    public void ApplyConserveBattery() => GeCoroutine.RunOnMainThread(ApplyBattery);

    private void ApplyBattery()
    {
        if (m_stage != null) m_stage.ParticleEmitRate = ApMain.Instance.IsConserveBattery ? kEmitRateOnBattery : kEmitRate;
    }

    private static GmStage MakeStage()
    {
        var stage = new GmStage(ApStage.kTestFlight, isMenu: true)
        {
            ScrollSpeed = kScrollSpeed, IncludeParticleLine = false, ParticleVelRate = kParticleVelRate,
        };
        SetParticleColor(stage, kParticleColorTable[0]);
        return stage;
    }

    private static VcgTaskSimple AddTask(uint priority, VcgTaskAttr attr, string name, Action method)
    {
        var task = new VcgTaskSimple(priority, VcgTaskAttr.kSystem | attr, name, method);
        VcgMain.AddTask(task);
        return task;
    }

    private void UpdateTask()
    {
        m_counter++;
        Advance(ref m_logo_action);
        Advance(ref m_title_base_action);
        Advance(ref m_front_action);
        Advance(ref m_ap_action);
        if (m_counter % kColorFrames == 0)
            SetParticleColor(m_stage!, kParticleColorTable[VclRandom.RandiUniform(kParticleColorTable.Length)]);
        m_stage!.Update(kStageSpeed);
        m_picture_scroll -= kPictureScrollSpeed;
    }

    private static void Advance(ref VclAction? action)
    {
        if (action != null && action.Update(1)) VclAction.SafeClear(ref action);
    }

    /// <summary>Particles take the colour of the background, which the menus don't show.</summary>
    private static void SetParticleColor(GmStage stage, Color4f color) =>
        stage.ChangeBgColor(color, color, wait: 0f, duration: 0f);
}
