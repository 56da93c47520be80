/*
 * Holds the measures and colours that the menus, dialogs, buttons and game objects share. Static
 * fields are initialised from top to bottom, so one that stood above its source would copy the
 * default value instead of the colour. Between several files of a partial class C# leaves that
 * order open, so a field built from another belongs here with it. Constants are free of this, as
 * the compiler puts their values in.
 */
namespace Quorvane.Ui;

// The order matters: a field that repeats another stands below it.
public sealed partial class CmnAppearance
{
    // Layers of the menus, from front to back.
    public const float kMnZOrder_Button = 30000;
    /// <summary>
    /// Reaches the back button as the z of kMnBackButtonPos.
    /// </summary>
    public const float kMnZOrder_BackButton = 50000;

    // Places, and the slides that lead there.
    public const float kBasicButtonX = 160;
    /// <summary>
    /// One band width of 320 to the left of kBasicButtonX: 160 - 320 = -160.
    /// </summary>
    public const float kMenuOutLeft = -160;
    /// <summary>
    /// The same distance to the right: 160 + 320 = 480. Both need a change when the width of the
    /// layout does.
    /// </summary>
    public const float kMenuOutRight = 480;
    /// <summary>
    /// Counted from kTitlePos: 30 + 510 = 540, the height of kMnBackButtonPosY, so the back button
    /// sits in the middle of the bottom band. Change them together.
    /// </summary>
    public const float kMenuBottomBaseBarOffset = 510;
    public const float kMnSceneTransitionDuration = 3;
    public const float kBounce = 20;
    public const float kBounceDuration = 1;
    public const float kFontUnicodeTitleHeight = 18;
    public const float kMnBackButtonPosX = 160;
    public const float kMnBackButtonPosY = 540;
    public const float kOnOffButtonSpace = 63.5f;

    /// <summary>
    /// These four base colours feed the public fields below, so a change to one recolours every
    /// field that repeats it. This one colours titles, common text and the last rank.
    /// </summary>
    private static readonly Color4f s_basicFont = new(1, 0.96f, 0.96f);
    /// <summary>
    /// Frames the settings window, fills decision buttons and marks terms.
    /// </summary>
    private static readonly Color4f s_amber = new(1, 0.7339252f, 0);
    /// <summary>
    /// Used for the back button's line, the second term colour and the check mark.
    /// </summary>
    private static readonly Color4f s_crimson = new(1, 0.14f, 0.322f);
    private static readonly Color4f s_darkRed = new(0.5f, 0, 0.1448598f);

    // The screen behind everything.
    public static readonly Color4f kBootClearColor = new(0.1886792f);
    public static readonly Color4f kTransitionBeltColor = new(0.91f, 0.584f, 0.133f);
    public static readonly Color4f kFadeColor = new(0.075f);

    // Bands of title and bottom.
    public static readonly uint kTitleBaseColor = new Color4f(0.13f, 0.1f, 0.1f, 0.9f).ToU32();
    public static readonly uint kTitleBaseColor2 = kTitleBaseColor;
    /// <summary>
    /// The centre of the title band, which with the size below covers x 0 to 320 and y 15 to 45.
    /// BottomBand measures from it too, so moving it moves the bottom band.
    /// </summary>
    public static readonly Point3f kTitlePos = new(160, 30, 0);
    public static readonly Vector2 kMenuTitleBaseSize = new(320, 30);

    // Windows: amber for settings, cyan for choices, red for stages.
    public static readonly Vector2 kWindowSize = new(300, 520);
    public static readonly Color4f kWindowBaseColor = new(0.08490568f, 0.04578668f, 0, 0.8f);
    public static readonly Color4f kWindowFrameColor0 = s_amber;
    public static readonly Color4f kWindowFrameColor1 = new(1, 0.55f, 0);
    public static readonly Color4f kWindow2BaseColor = new(0, 0.03f, 0.06f, 0.8f);
    public static readonly Color4f kWindow2FrameColor0 = new(0, 1, 1);
    public static readonly Color4f kWindow2FrameColor1 = new(0, 1, 0.85f);
    public static readonly Color4f kWindow3BaseColor = new(0.07f, 0, 0.03f, 0.8f);
    public static readonly Color4f kWindow3FrameColor0 = new(0.687f, 0.168f, 0.168f);
    public static readonly Color4f kWindow3FrameColor1 = s_darkRed;
    /// <summary>
    /// The colour of the red window with an alpha of 0.19 instead of 0.8; it follows when that
    /// window is recoloured.
    /// </summary>
    public static readonly Color4f kMissionBaseColor = new(kWindow3BaseColor, 0.19f);
    public static readonly Color4f kMissionFrameColor = s_darkRed;

    public static readonly Color4f kDialogBaseColor = new(0.14f, 0.12f, 0.12f, 0.9f);
    public static readonly Color4f kDialogFrameColor0 = new(0.9960785f, 0.9686275f, 0.98f);
    public static readonly Color4f kDialogFrameColor1 = new(0.9960785f, 0.9686275f, 0.8980393f);
    /// <summary>
    /// With kDialogSize around this centre the dialog covers x 35 to 285 and y 165 to 323.
    /// </summary>
    public static readonly Point3f kDialogCenter = new(160, 244, 0);
    public static readonly Vector2 kDialogSize = new(250, 158);

    // Buttons.
    public static readonly Color4f kButtonBaseColorPushing = Color4f.FromBytes(0, 180, 207, 255);
    public static readonly Color4f kDecisionButtonFontColor = Color4f.Black;
    public static readonly Color4f kDecisionButtonFontColorShadow = new(Color4f.Black, 0.1f);
    /// <summary>
    /// Also fills the selected menu button and the selected choice, and draws the line of the reset
    /// button, so a change here reaches them as well.
    /// </summary>
    public static readonly Color4f kDecisionButtonBaseColor = s_amber;
    public static readonly Color4f kDecisionButtonLineColor = new(0.26f, 0.03f, 0.02f);
    public static readonly Point3f kMnBackButtonPos = new(kMnBackButtonPosX, kMnBackButtonPosY, kMnZOrder_BackButton);
    public static readonly Color4f kMnBackButtonColor = Color4f.Black;
    public static readonly Color4f kMnBackButtonLineColor = s_crimson;
    public static readonly Color4f kMnStartButtonBaseColor = Color4f.Black;
    public static readonly Color4f kMnStartButtonLineColor = Color4f.White;
    /// <summary>
    /// A closed hexagon around the origin, in the form that DrawTracePath takes: the centre is
    /// added there and the last point is joined to the first, so the first isn't repeated. Readonly
    /// guards only the reference; whoever uses the array shares its points and must not write to
    /// them.
    /// </summary>
    public static readonly Vector2[] kStartButtonPath =
        [new(-28.5f, -16), new(-38, 0), new(-28.5f, 16.5f), new(28.5f, 16.5f), new(38, 0), new(28.5f, -16)];
    public static readonly Vector2 kButtonFontSize = new(7.0909095f, 9);

    // One of several choices in a row.
    public static readonly Vector2 kSize = new(48, 20);
    public static readonly Vector2 kSizeSelected = new(60, 26);
    public static readonly Vector2 kFontSize = new(0, 14);
    public static readonly Vector2 kFontSizeSelected = new(0, 15);

    // Texts, each with its shadow.
    public static readonly Vector2 kFontTitleSize = new(7.878788f, 10);
    public static readonly Color4f kFontTitleColor = s_basicFont;
    public static readonly Color4f kFontTitleColorShadow = Color4f.Black;
    public static readonly Color4f kFontColor = s_basicFont;
    public static readonly Color4f kFontColorShadow = Color4f.Black;
    /// <summary>
    /// The dark pair for bright backgrounds, which DrawTouchScreen picks when on_white is set.
    /// </summary>
    public static readonly Color4f kFontColorOnWhite = new(0.05f);
    public static readonly Color4f kFontColorShadowOnWhite = new(0.05f, 0.25f);
    public static readonly Color4f kFontEmphasisColor = new(0, 1, 1);
    public static readonly Color4f kFontEmphasisColorShadow = new(0, 1, 1, 0.25f);
    public static readonly Color4f kSelectedButtonFontColor = new(0.25f, 1, 1);
    public static readonly Color4f kSelectedButtonFontColorShadow = new(0, 1, 1, 0.5f);
    public static readonly Color4f kNotSelectedButtonFontColor = new(0, 0.6f, 0.6f);
    public static readonly Color4f kNotSelectedButtonFontColorShadow = new(0, 0.6f, 0.6f, 0.5f);
    /// <summary>
    /// Besides terms it colours the label of the reset button and the line of menu buttons that
    /// aren't selected.
    /// </summary>
    public static readonly Color4f kTermColor = s_amber;
    public static readonly Color4f kTermColorShadow = new(0.8396226f, 0, 0.2418114f, 0.5f);
    public static readonly Color4f kTerm2Color = s_crimson;
    public static readonly Color4f kTerm2ColorShadow = Color4f.Black;
    public static readonly Color4f kFontGlowColor = new(1, 1, 0.25f);
    public static readonly Color4f kFontGlowColorShadow = Color4f.Black;
    public static readonly Color4f kCheckMarkColor = s_crimson;
    public static readonly Color4f kMaxLvColor = new(1, 0.9f, 0.65f);
    public static readonly Color4f kMaxLvColorShadow = new(0.15f);

    /// <summary>By clear rank, three grades each.</summary>
    public static readonly Color4f[] kRankColor =
    [
        .. Enumerable.Repeat(new Color4f(1, 0.993f, 0.501f), 3),
        .. Enumerable.Repeat(new Color4f(1, 0.4733266f, 0.4669811f), 3),
        .. Enumerable.Repeat(new Color4f(0.65f, 1, 0.392f), 3),
        .. Enumerable.Repeat(s_basicFont, 3),
    ];

    // The ship, what flies, and what stands on the ground.
    public static readonly Color4f M_kPlayerObjectBaseColor = new(0.2f, 0.7f, 1);
    public static readonly Color4f M_kPlayerObjectSubColor = Color4f.White;
    public static readonly Color4f M_kGameObjectBaseColor = new(0.97f, 0.15f, 0.05f, 0.6f);
    public static readonly Color4f M_kGameObjectSubColor = Color4f.White;
    /// <summary>
    /// Copied from the field above when the class is initialised, including its alpha of 0.6.
    /// </summary>
    public static readonly Color4f kGameObjectBaseColor = M_kGameObjectBaseColor;
    public static readonly Color4f kGameObjectSubColor = M_kGameObjectSubColor;
    public static readonly Color4f kGameObjectSpreadColorGround = new(0.02f, 0.2f, 0.45f);
    public static readonly Color4f kGameObjectBaseColorGround = new(0.2f, 0.5f, 0.975f, 0.5f);
    public static readonly Color4f kGameObjectSubColorGround = Color4f.White;
    public static readonly Color4f kGameMapChipForegroundFillColor = new(0.08f, 1, 0.15f, 0.075f);
    public static readonly Color4f kGameMapChipBackgroundFillColor = new(0.2f, 0.7f, 0.8f, 0.09f);
    public static readonly Color4f kGameMapChipForegroundLineColor = new(0.3f, 0.5f, 0.5f);
    public static readonly Color4f kGameMapChipBackgroundLineColor = new(0.1f, 0.25f, 0.1f);

    // The same colours with an alpha of the caller's.
    public static Color4f M_kPlayerObjectBaseColorA(float alpha) => new(M_kPlayerObjectBaseColor, alpha);

    /// <summary>
    /// Builds a new colour for each call and leaves the shared field as it is; 0.5 gives a
    /// half-transparent white.
    /// </summary>
    public static Color4f M_kPlayerObjectSubColorA(float alpha) => new(M_kPlayerObjectSubColor, alpha);
}
