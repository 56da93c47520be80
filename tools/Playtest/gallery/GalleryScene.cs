/*
 * Shows each gallery page for a fixed number of frames and then goes on to the next, returning to
 * the first after the last. Update counts frames and turns pages, while the draw task reads m_page
 * and m_frame to draw the current one.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Turns the pages.</summary>
public sealed class GalleryScene : IVcgScene
{
    /// <summary>
    /// Also the distance between shots: ShotFrame gives 47 for page 0 and 107 for page 1.
    /// </summary>
    public const int kFramesPerPage = 60;
    public const int kFirstFrame = 2; // the scene is set up, then its first drawing shows


    public static readonly Color4f kPaper = new(0.09f, 0.11f, 0.16f, 1f);

    private readonly VcgCamera m_camera = new(Vector2.Zero, new Vector2(320, 568));
    private readonly VcgTaskSimple m_drawTask;
    private GalleryLabels m_labels = null!;
    private int m_page;
    private int m_frame;

    public GalleryScene() => m_drawTask = new VcgTaskSimple(
        SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "GalleryScene::draw", Draw);

    /// <summary>The frame that shows the page best: its animations have begun.</summary>
    public static int ShotFrame(int page) => kFirstFrame + page * kFramesPerPage + kFramesPerPage * 3 / 4;

    public void Setup()
    {
        m_labels = new GalleryLabels();
        // Update sets up a page only when it turns to it, so the first needs this call.
        GalleryPages.All[0].Setup();
        VcgMain.AddTask(m_drawTask);
    }

    public void Update()
    {
        if (++m_frame < kFramesPerPage) return;
        m_frame = 0;
        // Must come before m_page moves on, or the wrong page would be torn down.
        GalleryPages.All[m_page].TearDown();
        m_page = (m_page + 1) % GalleryPages.All.Length;
        GalleryPages.All[m_page].Setup();
    }

    public void TearDown()
    {
        GalleryPages.All[m_page].TearDown();
        VcgMain.KillTaskAll();
    }

    private void Draw()
    {
        GalleryPage page = GalleryPages.All[m_page];
        m_camera.UpdateAndApply();
        m_labels.AddTitle(page.Title);
        page.Draw(m_labels, m_frame);
        m_labels.DrawAndClear();
    }
}
