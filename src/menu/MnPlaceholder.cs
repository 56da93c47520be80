/*
 * Draws the scene's name and a column of buttons, one for each successor in the given
 * VcgSceneInfo, and moves on to the one chosen. Setup makes the font and registers an update and a
 * draw task, which do the work until TearDown marks them dead; the scene's own Update stays empty.
 * Both tasks share m_selected, an index into info.Successors, which keys and touches change and
 * the drawing highlights.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Menu;

/// <summary>Stands in for a screen that isn't built yet: its name, and its successors as buttons.</summary>
public sealed class MnPlaceholder(VcgSceneInfo info) : IVcgScene
{
    private const int kFontCapacity = 16;
    private const float kTitleY = 96;
    private const float kFirstButtonY = 180;
    private const float kButtonStep = 48;

    private static readonly Vector2 s_buttonSize = new(248, 36);
    private static readonly Color4f s_frame = new(1, 0.69f, 0.25f, 1);
    private static readonly Color4f s_selectedFrame = new(0.3f, 0.9f, 1, 1);
    private static readonly Color4f s_panel = new(0.06f, 0.08f, 0.12f, 1);
    private static readonly Color4f s_textColor = new(0.94f, 0.93f, 0.88f, 1);

    private readonly VcgTaskSimple[] m_tasks = new VcgTaskSimple[2];
    private readonly GeCamera m_camera = new(SysScreen.kAppViewSize);
    private GeFontUnicode m_font = null!;
    private int m_selected;

    public void Setup()
    {
        m_font = CmnResource.Instance.CreateSysFontUnicode(kFontCapacity);
        m_tasks[0] = new VcgTaskSimple(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnPlaceholder::updateTask", UpdateTask);
        m_tasks[1] = new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnPlaceholder::drawTask", DrawTask);
        foreach (VcgTaskSimple task in m_tasks) VcgMain.AddTask(task);
    }

    public void TearDown()
    {
        // Tasks aren't removed here but flagged, by adding kDead to the state bits they have.
        foreach (VcgTaskSimple task in m_tasks) task.State |= VcgTaskState.kDead;
    }

    public void Update()
    {
    }

    private void UpdateTask()
    {
        VcgGameControllerInput keys = VcgGameController.GetPriorInput();
        int num = info.Successors.Length;
        if (keys.IsRepeat(VcgGameControllerInput.Button.kDirDown)) m_selected = (m_selected + 1) % num;
        // Adding num before subtracting keeps the remainder from going negative: with three
        // buttons, going up from 0 gives (0 + 3 - 1) % 3 = 2, the last one.
        if (keys.IsRepeat(VcgGameControllerInput.Button.kDirUp)) m_selected = (m_selected + num - 1) % num;

        bool isDecided = keys.IsDown(VcgGameControllerInput.Button.kA);
        // A touch selects and decides at once, whereas keys need the A button. A result of -1 from
        // FindTouchedButton fails the pattern and leaves the selection alone.
        if (VcgEvent.IsTouchDown(VcgEventMouse.kLeft) && FindTouchedButton() is >= 0 and int touched)
        {
            m_selected = touched;
            isDecided = true;
        }
        if (!isDecided) return;
        VcgSceneMng.SelectNextScene(m_selected);
        VcgSceneMng.DecideNextScene();
    }

    private int FindTouchedButton()
    {
        // Touches are compared in view coordinates, with the same GetButtonPos that the drawing
        // uses, so buttons react where they are seen.
        Matrix4x4 toView = SysScreen.GetScreenToWorldMatrix(ApScreen.Instance.GetAppViewViewport(), SysScreen.kAppViewSize);
        for (int i = 0; i < info.Successors.Length; i++)
        {
            if (SysScreen.IsTouchPos(GetButtonPos(i), s_buttonSize, (int)VcgEventMouse.kLeft, toView)) return i;
        }
        return -1;
    }

    private void DrawTask()
    {
        m_camera.ApplyCamera();
        DrawButton(new Vector2(SysScreen.kAppViewCenter.X, kTitleY), info.Name, s_panel);
        for (int i = 0; i < info.Successors.Length; i++)
            DrawButton(GetButtonPos(i), SysSceneDef.kTable[info.Successors[i]].Name, i == m_selected ? s_selectedFrame : s_frame);
        // The labels were gathered by CatCenter and come out here, after the rectangles.
        m_font.DrawAndClear();
    }

    private void DrawButton(Vector2 pos, string label, Color4f frame)
    {
        const float kLetterHeight = 17;
        var place = new Point3f(pos.X, pos.Y, 0);
        // The frame is a rectangle two units larger in both directions, drawn first so that its
        // rim stays visible around the panel.
        VcgPrimitive.DrawRectangle2d(place, s_buttonSize + Vec2f.One * 2, 0, frame);
        VcgPrimitive.DrawRectangle2d(place, s_buttonSize, 0, s_panel);
        m_font.SetHeight(kLetterHeight, 0);
        m_font.Color = s_textColor;
        m_font.CatCenter(pos, label);
    }

    /// <summary>
    /// Button 0 sits at y 180 and button 2 at 180 + 2 * 48 = 276.
    /// </summary>
    private static Vector2 GetButtonPos(int index) => new(SysScreen.kAppViewCenter.X, kFirstButtonY + index * kButtonStep);
}
