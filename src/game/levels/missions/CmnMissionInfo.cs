namespace Quorvane.Game;

/// <summary>How the missions of one type are shown. All texts are keys of the mission texts.</summary>
public readonly struct CmnMissionInfo(
    string text, string? hud_text = null, bool show_hud = true, bool show_num_in_result = false, string? result_text = null,
    string? secret_text = null)
{
    public readonly string m_text = text;

    /// <summary>Takes the place of the text in the results.</summary>
    public readonly string? m_result_text = result_text;

    /// <summary>A hint for a hidden mission that was never achieved.</summary>
    public readonly string? m_secret_text = secret_text;

    /// <summary>Whether the play counts along.</summary>
    public readonly bool m_is_show_hud = show_hud && hud_text != null;
    public readonly string? m_hud_text = hud_text;
    public readonly bool m_is_show_num_in_result = show_num_in_result;
}
