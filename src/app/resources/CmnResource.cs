using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.App;

/// <summary>
/// Every texture, atlas, font and dot layout of the game. Loading and releasing belong to the main thread; what is
/// handed out only points at what was loaded, so windows may be built on the update thread.
/// </summary>
public sealed partial class CmnResource : VclSimpleSingleton<CmnResource>
{
    private const int kEntities = 1024;
    private const int kDotSprites = 512;

    private static readonly string[] kTitlePictures =
    [
        "Image/Menu/mn_background", "Image/common.atlasc/common_1", "Font/unicode_shadow", "Font/unicode", "Font/sys_font1",
    ];

    private readonly CmnPictureStore m_pictures = new();
    private readonly VclObjectNormalPool<StgDrawEntity> m_entityPool = new(kEntities);
    private readonly VclObjectNormalPool<GePolySprite> m_dotSpritePool = new(kDotSprites);

    /// <summary>Dot sprites made while this is set show no texture under their dots.</summary>
    public bool disablePolySpriteTexture { get; set; }

    public CmnResource() => m_pictures.Load(CmnPictures.GetAll());

    /// <summary>Begins to decode on other threads what the first screen shows. Call it as early as possible.</summary>
    public static void LoadAhead() => VcgImageAhead.Begin(kTitlePictures);

    /// <summary>The pictures of menus and HUD, by file name.</summary>
    public VcgTextureAtlas GetTextureAtlas() => m_pictures.GetAtlas(CmnPictures.kCommonAtlas);

    protected override void TearDownSingleton()
    {
        m_screenShot.Dispose();
        DisposeFonts();
        ReleasePolySpriteData();
        m_dotSpritePool.Clear();
        m_entityPool.Clear();
        m_pictures.Dispose();
    }
}
