/*
 * Holds the gallery's pages as one fixed array, which GalleryScene walks by index and starts again
 * after the last page. The same instances are used on every round, so whatever a page takes in
 * Setup has to be given back in TearDown, and Setup has to work more than once.
 */
using Quorvane.App;

namespace Quorvane.Playtest;

/// <summary>The pages in the order in which they are shown. Who adds something new to draw adds a page for it.</summary>
public static class GalleryPages
{
    /// <summary>
    /// A property, not a stored value: the lambdas below read the instance when a page calls them,
    /// not when the array is built.
    /// </summary>
    private static CmnResource Resource => CmnResource.Instance;

    /// <summary>
    /// The index of an entry is its page number for GalleryScene.ShotFrame, so inserting a page
    /// moves the shots of those after it. Numbers after a title are columns, first value and count:
    /// "Enemies" covers looks 21 to 50 and "Bosses" 52 to 75. Enemy shots take 0 to 74 and the
    /// beams go on from 75, so a change to one range needs a look at its neighbour. HudPage.Usual
    /// is copied by each "with" and stays unchanged. The last atlas page leaves out "ui_button_",
    /// which the page before it shows.
    /// </summary>
    public static readonly GalleryPage[] All =
    [
        new TextPage(),
        new GridFontsPage(),
        new ShapesPage(),
        new BlendsPage(),
        new ProgramsPage(),
        new TargetsPage(),
        new SolidsPage(),
        new WidgetsPage(),
        new DialogPage("Dialog", DialogPage.MakeQuestion),
        new DialogPage("Notice", DialogPage.MakeNotice),
        new TransitionsPage(isOpening: false),
        new TransitionsPage(isOpening: true),
        new HudPage("HUD", HudPage.Usual),
        new HudPage("Japanese, all bars left, small buttons", HudPage.Usual with
        {
            m_sp_bar_type = 1, m_pause_scale = 25, m_switch_scale = 25, m_bomb_scale = 25, m_sp0_scale = 25, m_sp1_scale = 25,
        }, isJapanese: true),
        new HudPage("All bars right, large buttons, moved down", HudPage.Usual with
        {
            m_sp_bar_type = 2, m_offset_y = 50, m_pause_scale = 200, m_switch_scale = 200, m_bomb_scale = 200, m_sp0_scale = 200,
            m_sp1_scale = 200,
        }),
        new HudPage("Without missions, inside", HudPage.Usual with { m_is_inside = true }, stage: ApStage.kFirst_Accel),
        new HudPage("Inside a smaller field", HudPage.Usual with { m_is_inside = true }, gameScale: 75),
        new HudPage("Outside a smaller field, Japanese", HudPage.Usual, gameScale: 75, isJapanese: true),
        PicturesPage.Of<CmnPlayerResourceType>("Ships", 3, 0, 10, type => Resource.GetPlyDrawEntity(type, true)),
        PicturesPage.Of<CmnPlyBltResourceType>("Shots of the player", 5, 0, 24, type => Resource.GetPlyBltDrawEntity(type, true)),
        new PicturesPage("Enemy shots", 10, [.. Enumerable.Range(0, 75).Select(i => i.ToString())],
            i => CmnDrawEntityBuf.GetDrawEntity((CmnEmyBltResourceType)i)),
        PicturesPage.Of<CmnEmyBltResourceType>("Beams", 3, 75, 6, CmnDrawEntityBuf.GetDrawEntity),
        new CraftPage("Stage objects", 4, 1, 20),
        new CraftPage("Enemies", 5, 21, 30),
        new CraftPage("Bosses", 5, 52, 24),
        new KindsPage("Kinds A", "A"),
        new KindsPage("Kinds B and C", "B", "C"),
        new KindsPage("Kinds D and E", "D", "E"),
        new KindsPage("Kinds F", "F"),
        new KindsPage("Kinds G to I", "G", "H", "I"),
        new KindsPage("Kinds J to N", "J", "K", "L", "M", "N"),
        new KindsPage("Ground forces", "GA", "GE", "GG", "GH", "GD"),
        new KindsPage("Reactors", "GC"),
        new KindsPage("Stage objects and targets", "Tutorial", "OA", "OB", "OC", "OE", "OF", "OG", "OH", "OJ", "OK", "OL", "OM"),
        new KindsPage("Fortresses and minions", "OI", "Boss04ReShipBit", "Boss05ReBall"),
        PicturesPage.Of<CmnGameCmnResourceType>("Glows and other common pictures", 4, 0, 14, type => Resource.GetGameCmnDrawEntity(type, true)),
        PicturesPage.Of<CmnStageResourceType>("Stage pictures", 4, 0, 18, type => Resource.GetStageDrawEntity(type, true)),
        PicturesPage.Of<CmnHudResourceType>("HUD", 4, 0, 14, type => Resource.GetHudDrawEntity(type, true)),
        .. SceneryPages.All,
        new AtlasPage("hud_", 4), new AtlasPage("mn_", 4), new AtlasPage("ui_button_", 6), new AtlasPage("ui_", 6, "ui_button_"),
    ];
}
