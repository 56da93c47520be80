namespace Quorvane.Menu;

/// <summary>Something in the game that others made, and the file with its licence.</summary>
public sealed record MnLicense(string Name, string License, string FileName)
{
    public static readonly MnLicense[] All =
    [
        new("Jura", "OFL 1.1", "Font/OFL-Jura.txt"),
        new("M PLUS 1", "OFL 1.1", "Font/OFL-MPLUS1.txt"),
        new("raylib, Raylib-cs, GLFW", "zlib", "License/raylib.txt"),
        new("OpenAL Soft", "LGPL 2", "License/openal-soft.txt"),
        new("NVorbis", "MIT", "License/nvorbis.txt"),
        new(".NET, Silk.NET", "MIT", "License/dotnet.txt"),
    ];
}
