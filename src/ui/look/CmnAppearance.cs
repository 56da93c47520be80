namespace Quorvane.Ui;

/// <summary>
/// The common look of menus, dialogs and HUD: colours and places, texts and numbers, standard buttons, bands and slides.
/// </summary>
public sealed partial class CmnAppearance : VclSingleton<CmnAppearance>
{
    /// <summary>What the forms of the text routines draw with that take no colours.</summary>
    public Color4f FontColor { get; set; } = kFontColor;

    public Color4f FontColorShadow { get; set; } = kFontColorShadow;
}
