/*
 * Finds the icon of a ship type or special weapon in the common atlas. The numeric value of the
 * type is the index into a table of file names; FindIcon checks it and GetImage looks the name up.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.Ui;

// Pictures of ships and special weapons.
public sealed partial class CmnAppearance
{
    /// <summary>
    /// Position is the number of the ApPlayerType, so a new type needs its name at the matching
    /// place here and in the white table.
    /// </summary>
    public static readonly string[] kPlyTypeIconFname =
    [
        "ui_ply_type_icon_laser.png", "ui_ply_type_icon_wide.png", "ui_ply_type_icon_shield.png",
        "ui_ply_type_icon_lockon.png", "ui_ply_type_icon_homing.png", "ui_ply_type_icon_search.png",
    ];

    public static readonly string[] kPlyTypeIconFname_White =
    [
        "ui_ply_type_icon_laser_w.png", "ui_ply_type_icon_wide_w.png", "ui_ply_type_icon_shield_w.png",
        "ui_ply_type_icon_lockon_w.png", "ui_ply_type_icon_homing_w.png", "ui_ply_type_icon_search_w.png",
    ];

    public static readonly string[] kSpTypeIconFname =
    [
        "ui_sp_icon_decoy.png", "ui_sp_icon_time.png", "ui_sp_icon_barrier.png",
        "ui_sp_icon_homing_laser.png", "ui_sp_icon_blade.png", "ui_sp_icon_spark.png",
    ];

    /// <summary>None for no ship.</summary>
    public static VcgSubImage? GetPlayerTypeIconImage(ApPlayerType type, bool is_white) =>
        FindIcon(is_white ? kPlyTypeIconFname_White : kPlyTypeIconFname, (int)type);

    /// <summary>None for no weapon.</summary>
    public static VcgSubImage? GetSpTypeIconImage(GmPlySpecialType type) => FindIcon(kSpTypeIconFname, (int)type);

    /// <summary>A picture of the common atlas, none when it isn't there.</summary>
    public static VcgSubImage? GetImage(string name) => CmnResource.Instance.GetTextureAtlas().GetSubImageFromFname(name);

    /// <summary>
    /// The cast turns a negative number into a huge one, so a single comparison refuses both ends:
    /// -1 and 6 give null.
    /// </summary>
    private static VcgSubImage? FindIcon(string[] names, int type) => (uint)type < names.Length ? GetImage(names[type]) : null;
}
