/*
 * Holds one table of pictures for each kind of resource, indexed by the value of that resource's
 * enum. CmnResource picks entries by index to make draw entities, and GetAll joins the tables for
 * loading. The static fields are set in the order of the text, so kOutline, which reads kNothing
 * and kEnemy, must stay below both. Many picture names come from enum members, so renaming a
 * member changes which picture is looked for.
 */
using Quorvane.Game;

namespace Quorvane.App;

/// <summary>
/// Which picture belongs to which resource. Pictures that are drawn in one go, with one texture bound, must stay
/// together in their atlas.
/// </summary>
internal static class CmnPictures
{
    public const string kCommonAtlas = "Image/common";

    private const string kShips = "Image/Game/ships";
    private const string kOutlines = "Image/Game/enemy_outlines";
    private const string kEnemies = "Image/Game/enemies";
    private const string kPlayerShots = "Image/Game/ply_blts";
    private const string kEnemyShots = "Image/Game/emy_blts";
    private const string kItems = "Image/Game/items";
    private const string kGlows = "Image/Game/glows";
    private const string kParticles = "Image/Game/particles";
    private const string kCubes = "Image/Game/cubes";

    /// <summary>
    /// One object serves all looks without an outline. Having no source, it ends up with texture
    /// index 0, by which CmnDrawEntityBuf knows that there is no outline. It gets loaded only as a
    /// part of kOutline.
    /// </summary>
    public static readonly CmnPicture kNothing = new(null);

    /// <summary>
    /// Up to kSearch, a ship's value is also its dot layout, so the order of the enum and of the
    /// first rows in CmnDotLayouts must agree. The option has row 6.
    /// </summary>
    public static readonly CmnPicture[] kPlayer = Table<CmnPlayerResourceType>((int)CmnPlayerResourceType.kNum, type => type switch
    {
        CmnPlayerResourceType.kFiringBase => new(kPlayerShots, Name(type), 32, 32),
        CmnPlayerResourceType.kOption => new(kShips, Name(type), 88, 88) { DotLayout = 6 },
        <= CmnPlayerResourceType.kSearch => new(kShips, Name(type)) { DotLayout = (int)type },
        _ => new(kShips, Name(type)),
    });

    public static readonly CmnPicture[] kPlayerShot = Table<CmnPlyBltResourceType>((int)CmnPlyBltResourceType.kNum, type => type switch
    {
        CmnPlyBltResourceType.kHomingLaser or CmnPlyBltResourceType.kBladeImpactTrail or CmnPlyBltResourceType.kBladeTrail =>
            new(kPlayerShots, Name(type), 32, 128),
        CmnPlyBltResourceType.kOptLaserLine or CmnPlyBltResourceType.kOptLaserLineBold => new(kPlayerShots, Name(type)),
        _ => new(kPlayerShots, Name(type), 64, 64),
    });

    public static readonly CmnPicture[] kEnemyShot = Table<CmnEmyBltResourceType>((int)CmnEmyBltResourceType.kNum, type =>
    {
        // Values from 75 on are named members and keep the size of their stored picture. Those up
        // to 74 need the split below, as they have no name there except kBlts.
        if (type > CmnEmyBltResourceType.kBlts) return new(kEnemyShots, Name(type));
        const int colors = 5;
        // With five colours, 37 is shape 7 in colour 2, and the last one, 74, is shape 14 in
        // colour 4. The picture's name joins both member names with an underscore, so the order
        // and the names of both enums are tied to the atlas.
        var shape = (GmEmyBltAppearanceType)((int)type / colors);
        var color = (GmEmyBltColorType)((int)type % colors);
        float size = shape switch
        {
            GmEmyBltAppearanceType.kMini or GmEmyBltAppearanceType.kRectangle or GmEmyBltAppearanceType.kNoTexture
                or GmEmyBltAppearanceType.kSign or GmEmyBltAppearanceType.kRectangle2 => 16,
            GmEmyBltAppearanceType.kBigCircle or GmEmyBltAppearanceType.kBigCircleF => 86,
            _ => 32,
        };
        return new(kEnemyShots, $"{shape}_{color}", size, size);
    });

    /// <summary>
    /// Two enums index this table: its length comes from CmnEmyResourceType, its names from
    /// GmEmyAppearanceType, except for kBoss01Line, which has no dots either. Their numbers must
    /// therefore match, and the table must be at least as long as kOutline, which reads it by look.
    /// </summary>
    public static readonly CmnPicture[] kEnemy = Table<GmEmyAppearanceType>((int)CmnEmyResourceType.kNum, type =>
        (int)type == (int)CmnEmyResourceType.kBoss01Line
            ? new(kEnemies, Name(CmnEmyResourceType.kBoss01Line))
            : new(kEnemies, Name(type)) { DotLayout = CmnDotLayouts.Find(type) });

    /// <summary>As large as the body, whatever their pixels.</summary>
    public static readonly CmnPicture[] kOutline = Table<GmEmyAppearanceType>((int)GmEmyAppearanceType.kNum, type =>
        kEnemy[(int)type].DotLayout == CmnPicture.kNoDots ? kNothing : new(kOutlines, Name(type)));

    /// <summary>Items are drawn by code; only their cores are pictures.</summary>
    public static readonly CmnPicture[] kItem =
    [
        new(null, null, 20, 20), new(null, null, 40, 40), new(null, null, 70, 70), new(null, null, 70, 70),
        new(kItems, "item_core.png", 45, 45), new(kItems, "item_core_bonus.png", 45, 45),
    ];

    /// <summary>
    /// Written by hand, like kItem above and the tables below: an entry's position is the enum
    /// value that asks for it, so entries may move only together with the enum.
    /// </summary>
    public static readonly CmnPicture[] kParticle =
    [
        new(kParticles, "Particle_kLine", 20, 20), new(kParticles, "Particle_kSphere", 8, 8),
        new(kParticles, "Particle_kTriangle", 20, 20), new(kParticles, "Particle_kRectangle", 20, 20),
    ];

    public static readonly CmnPicture[] kVfx = [new(kParticles, "stage_line.png", 10, 16)];

    public static readonly CmnPicture[] kStage =
    [
        Stage("kHex"), Stage("kLine"), Stage("kTriangle"), Stage("kRectangle"),
        Stage("kBlt00"), Stage("kBlt01"), Stage("kBlt02"), Stage("kBlt03"), Stage("kBlt04"),
        new(kCubes, "kCube0"), new(kCubes, "kCube1"), new("Image/Stage/hex_ring"),
        Loop("cloud"), Loop("dummy"), Loop("warning"), Loop("rect_mosaic"), Loop("noise"), Loop("rect_mosaic_mono"),
    ];

    public static readonly CmnPicture[] kGameCommon =
    [
        new(kGlows, "kFocusLine0"), new(kGlows, "kFocusLine1"),
        new(kParticles, "kPolySprite", 8, 8), new(kParticles, "kPolySpriteL", 8, 8),
        new(kGlows, "kEmyBack1"), new(kGlows, "kEmyBack2"), new(kGlows, "kEmyBack1L"), new(kGlows, "kEmyBack2L"),
        new(kEnemyShots, "kEmyBltBack", 32, 32), new(kEnemyShots, "kEmyLaserBack"),
        new("Image/Game/bomb_laser"), new("Image/Game/bomb_laser_hyper"), new("Image/Game/bomb_shield", null, 128, 128),
        new(kParticles, "kSpNumLine", 50, 16),
    ];

    /// <summary>
    /// The wallpapers measure 320 by 568 units whatever their pixels; the warning belt states no
    /// size and takes that of its texture.
    /// </summary>
    public static readonly CmnPicture[] kHud =
    [
        new("Image/Game/hud_wallpaper00", null, 320, 568, IsRepeated: true),
        new("Image/Game/hud_wallpaper01", null, 320, 568, IsRepeated: true),
        Common("hud_sp_lv_meter_base"), Common("hud_sp_lv_meter_bar"), Common("hud_sp_lv_meter_pin"),
        Common("hud_sp_bar"), Common("hud_sp_bar_head"),
        new("Image/Game/hud_warning_belt", IsRepeated: true),
        Common("hud_sp_label_decoy"), Common("hud_sp_label_time"), Common("hud_sp_label_barrier"),
        Common("hud_sp_label_hlaser"), Common("hud_sp_label_blade"), Common("hud_sp_label_hyper"),
    ];

    public static readonly CmnPicture[] kMenu = [new("Image/Menu/mn_background", null, 320, 568, IsRepeated: true)];

    /// <summary>
    /// A new table must be added here too, or its pictures are not loaded and the store throws when
    /// one is asked for. kNothing comes up repeatedly, which only sets its place again.
    /// </summary>
    public static IEnumerable<CmnPicture> GetAll() =>
    [
        .. kPlayer, .. kPlayerShot, .. kEnemyShot, .. kEnemy, .. kOutline, .. kItem, .. kParticle, .. kVfx, .. kStage,
        .. kGameCommon, .. kHud, .. kMenu,
    ];

    /// <summary>Light without an edge looks the same with and without mipmaps, and is cheaper without.</summary>
    public static bool IsSoft(string atlas) => atlas is kGlows or kPlayerShots or kParticles;

    /// <summary>
    /// Calls describe for 0 up to count - 1, so that index and enum value agree. Numbers without a
    /// member are passed as well, which kEnemyShot depends on.
    /// </summary>
    private static CmnPicture[] Table<TType>(int count, Func<TType, CmnPicture> describe) where TType : struct, Enum =>
        [.. Enumerable.Range(0, count).Select(i => describe((TType)Enum.ToObject(typeof(TType), i)))];

    /// <summary>
    /// A value without a member gives its digits instead of a name.
    /// </summary>
    private static string Name<TType>(TType type) where TType : struct, Enum => type.ToString();

    private static CmnPicture Common(string name) => new(kCommonAtlas, name + ".png");

    private static CmnPicture Stage(string name) => new(kParticles, "Stage_" + name);

    /// <summary>
    /// Wrapping acts on a whole texture, not on a part of an atlas, so each of these has its own:
    /// "cloud" becomes "Image/Stage/cloud_loop".
    /// </summary>
    private static CmnPicture Loop(string name) => new($"Image/Stage/{name}_loop", IsRepeated: true);
}
