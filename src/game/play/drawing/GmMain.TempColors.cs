/*
 * Swaps the light, surface and grid colours of the 3D stage while a bomb burns or the player's
 * hyper special runs, and lets them go back afterwards. SetupTempColors picks one set of colours
 * by game mode and stage and keeps it in fields, so it has to run before UpdateTempColors, which
 * hands the set to the stage or clears it. That choice is made afresh at each update from the
 * player's state; no earlier state is kept.
 */
using Quorvane.App;

namespace Quorvane.Game;

// During a bomb or the hyper special the stage takes colours of its own.
public sealed partial class GmMain
{
    private const float kTempColorInFrames = 15f;
    private const float kTempColorOutFrames = 120f;
    private const float kSurfaceAlphaAtTheEnd = 0.62f;

    // By chapter, or by challenge
    private static readonly Color4f[] kTempLightColor = FromU32(0xFFFFFF40, 0xFFFFFFFF, 0xFFA0F020, 0xFF80A010, 0xFFFFFF10);

    /// <summary>
    /// Shares its index with the light and grid tables, so the three need the same number of
    /// entries: five, here as three, one and one.
    /// </summary>
    private static readonly Color4f[] kTempSurfaceColor =
    [
        .. FromU32(0xA09A850B, 0xFFFFFFFF, 0xA0808A0C), new Color4f(0f, 0.7638822f, 1f, 0.4117647f), .. FromU32(0xFFD0FF00),
    ];

    private static readonly Color4f[] kTempGridColor = FromU32(0xFF9A850B, 0xFFFFFFFF, 0xFF859A0B, 0xFF428B98, 0xFFC995FD);

    private static readonly Color4f kMosaicColor = new(0.75f, 0.75f, 0.75f, 1f);
    private const int kMosaicTexture = 3;
    private const int kPlainTexture = 5;

    private bool m_is_chapter2_mosaic;
    private Color4f m_temp_light_color;
    private Color4f m_temp_surface_color;
    private Color4f m_temp_grid_color;

    private void SetupTempColors()
    {
        int index = GetTempColorIndex();
        m_temp_light_color = kTempLightColor[index];
        m_temp_surface_color = kTempSurfaceColor[index];
        m_temp_grid_color = kTempGridColor[index];
        // Replaces only the alpha, so it must follow the pick from the table.
        if (IsEndOfChapters) m_temp_surface_color.a = kSurfaceAlphaAtTheEnd;
        m_is_chapter2_mosaic = ApDefinition.Is206_209(m_stage);
    }

    /// <summary>
    /// A chapter number is used as it is and must stay within the tables, 0 to 4. A challenge below
    /// 0 becomes 0, and modes that are neither use 0 too.
    /// </summary>
    private int GetTempColorIndex()
    {
        if (ApDefinition.IsChapterModeSeries(m_spec.GameMode)) return ApDefinition.GetChapterFromStage(m_stage);
        return m_spec.GameMode == ApGameMode.kChallenge ? Math.Max(ApDefinition.GetChallengeFromStage(m_stage), 0) : 0;
    }

    private void UpdateTempColors()
    {
        // With EnableTempColor off the clearing branch runs, so a tint already set goes back as
        // well. A bomb counts only until it begins to end, so the slow way back starts during its
        // last phase.
        bool isOn = EnableTempColor && (GmWorld.Instance.Player.IsSpHyper() || IsBombInFullForce());
        GmStage stage = GmWorld.Instance.Stage;
        if (isOn) SetTempColors(stage.Stage3D);
        else ClearTempColors(stage.Stage3D);
        if (!m_is_chapter2_mosaic) return;
        stage.SetLayerTexture(GmStageLayerType.kNormal0, isOn ? kMosaicTexture : kPlainTexture);
        stage.SetLayerColor(GmStageLayerType.kNormal0, isOn ? kMosaicColor : Color4f.White);
    }

    private void SetTempColors(GmStage3D stage3D)
    {
        stage3D.SetTempLightColor(m_temp_light_color, kTempColorInFrames);
        stage3D.SetTempCubeArtSurfaceColor(m_temp_surface_color, kTempColorInFrames);
        stage3D.SetTempCubeArtGridColor(m_temp_grid_color, kTempColorInFrames);
        stage3D.SetTempCubeArtFadeCube(0f);
        stage3D.SetTempCubeArtFadeSurface(0f);
        stage3D.SetTempCubeArtTexture(isWorld: true);
    }

    private static void ClearTempColors(GmStage3D stage3D)
    {
        stage3D.ClearTempLight(kTempColorOutFrames);
        stage3D.ClearTempCubeArtSurfaceColor(kTempColorOutFrames);
        stage3D.ClearTempCubeArtGridColor(kTempColorOutFrames);
        stage3D.ClearTempCubeArtFadeCube();
        stage3D.ClearTempCubeArtFadeSurface();
        stage3D.ClearTempCubeArtTexture();
    }

    private static Color4f[] FromU32(params uint[] colors) => Array.ConvertAll(colors, Color4f.FromU32);
}
