using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The world of one play. It owns every object of the play, moves them in a fixed order, lets them touch, and draws
/// them. The engine and the objects reach it through <see cref="StgKit"/>.
/// </summary>
public sealed partial class GmWorld : VclSimpleSingleton<GmWorld>
{
    private const float kPlayerStartX = 160f;
    private const float kPlayerStartY = 668f; // below the play-field

    private static readonly GmItem.ColorSpec kItemColor = new(0xFF00B3FF, 0x302FEBFF);
    private static readonly GmItem.ColorSpec kItemColorInShadow = new(0xFF40FF4C, 0x5000FF99);
    private static readonly GmItem.ColorSpec kItemGroundColor = new(0xFF00A1FF, 0xFFFF0000);
    private static readonly GmItem.ColorSpec kItemAutoCollectColor = new(0xFFEAFF00, 0x39FFB400);
    private static readonly GmItem.ColorSpec kItemSpBonusColor = new(0xFFFFFFFF, 0x308300FF);

    private readonly GmSpec m_spec;
    private readonly StgLevelManager m_level_manager;
    private readonly GmPlayer m_player;
    private readonly GmStage m_stage;

    public GmWorld()
    {
        m_spec = GmMain.Instance.GetSpec();
        m_level_manager = new StgLevelManager { LevelDelegate = new GmLevelDelegate() };
        m_player = new GmPlayer();
        m_stage = new GmStage(m_spec.m_stage, isMenu: false);
        GameInfo = new GmGameInfoOnBG(FontTheWorld);
        Moods = new GmWorldMoods { ScrollSpeed = m_stage.ScrollSpeed };
        StgObject.Scroll = new Vector2(0f, m_stage.ScrollSpeed); // not that of the play before
        ShotRemover = new GmShotRemover(this);
        ShotWave = new GmShotWave(this, ShotRemover);
        IsBombCarrier = HasBombCarriers(m_spec);
        m_enemy_drawing_array = MakeBuckets<GmEnemy>((int)GmEmyDrawingPriority.kNum, m_enemy_array.Capacity);
        m_enemy_bullet_drawing_array = MakeBuckets<GmEmyBlt>((int)GmEmyBltDrawingPriority.kNum, m_enemy_bullet_array.Capacity);
        m_enemy_laser_drawing_array = MakeBuckets<GmEmyLaser>(2, m_enemy_laser_array.Capacity);
        m_enemy_beam_drawing_array = MakeBuckets<GmEmyBeam>(3, m_enemy_beam_array.Capacity);
        m_item_drawing_array = MakeBuckets<GmItem>((int)GmItemDrawingPriority.kNum, m_item_array.Capacity);
        m_player.Create(
            new Point3f(kPlayerStartX, kPlayerStartY, GmWorldDefinition.kZOrder_Player), m_spec.m_initial_ply_type_index);
        GmItem.ItemColor = kItemColor;
        GmItem.ItemGroundColor = kItemGroundColor;
        GmItem.ItemAutoCollectColor = kItemAutoCollectColor;
        GmItem.ItemSpBonusColor = kItemSpBonusColor;
    }

    public StgLevelManager Level => m_level_manager;

    public GmPlayer Player => m_player;

    public GmStage Stage => m_stage;

    /// <summary>What levels and scenes change for a while.</summary>
    public GmWorldMoods Moods { get; }

    /// <summary>Signs and figures on the background.</summary>
    public GmGameInfoOnBG GameInfo { get; }

    /// <summary>Enemy shots that leave at once.</summary>
    public GmShotRemover ShotRemover { get; }

    /// <summary>Enemy shots that turn into items, one after the other.</summary>
    public GmShotWave ShotWave { get; }

    /// <summary>Figures and short texts below the objects.</summary>
    public GeFont Font { get; } = CmnResource.Instance.CreateSysFont(4096);

    /// <summary>Figures among the objects.</summary>
    public GeFont FontLayer1 { get; } = CmnResource.Instance.CreateSysFontNumber(512);

    /// <summary>Large figures on the background.</summary>
    public GeFont FontTheWorld { get; } = CreateFontTheWorld();

    public GeHexMask HexMask { get; } = new();

    public GeHexMask HexMaskSub { get; } = new();

    /// <summary>Whether enemies that carry bombs visit this play.</summary>
    public bool IsBombCarrier { get; }

    protected override void TearDownSingleton()
    {
        ShotWave.TearDown();
        StgObject.AssignStrongReference(ref m_last_homing_target, null);
        m_level_manager.TearDown();
        m_player.TearDown();
        TearDownLists();
        Moods.TearDown();
        CmnSound.EnableSe = true; // a play that ended in silence must not mute the menus
        m_stage.TearDown();
    }

    private static GeFont CreateFontTheWorld()
    {
        GeFont font = CmnResource.Instance.CreateSysFontNumber(4);
        font.IsProportional = true;
        font.Color = Color4f.White;
        font.Size = new Vector2(70f, 700f);
        return font;
    }

    private static bool HasBombCarriers(GmSpec spec)
    {
        const int accelerationIndex = 1;
        const int bossIndex = 3;
        if (spec.m_is_extra)
            return ApDefinition.GetExtraStageIndexFromStage(spec.m_stage) is not (accelerationIndex or bossIndex);
        return spec.GameMode is not (ApGameMode.kChapter or ApGameMode.kTrueChapter or ApGameMode.kPreChapter
            or ApGameMode.kTutorial or ApGameMode.kTestFlight);
    }
}
