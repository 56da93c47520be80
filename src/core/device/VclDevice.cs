using Quorvane.Host;

namespace Quorvane.Core;

/// <summary>The screen and the language that layouts depend on.</summary>
public static class VclDevice
{
    private const float kViewAspect = 568f / 320f;
    private const int kJapanese = 1;

    private static float s_screenAspect = kViewAspect;
    private static bool s_isJapaneseLanguage = IsJapaneseSystem();

    /// <summary>Height by width. The shape of the game's own view until the screen was measured.</summary>
    public static float GetScreenAspect() => s_screenAspect;

    public static void SetScreenSize(float width, float height)
    {
        if (width > 0f && height > 0f) s_screenAspect = height / width;
    }

    /// <summary>Whether the language in use is Japanese: the system's until the player chose one.</summary>
    public static bool IsJapaneseLanguage() => s_isJapaneseLanguage;

    /// <summary>0 is English, 1 Japanese.</summary>
    public static void SetLanguage(int language) => s_isJapaneseLanguage = language == kJapanese;

    /// <summary>Whether the system speaks Japanese, whatever the player chose in the game.</summary>
    public static bool IsJapaneseSystem() => HostSystem.IsJapanese;
}
