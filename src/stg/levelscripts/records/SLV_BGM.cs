namespace Quorvane.Stg;

/// <summary>Starts, stops or fades a music.</summary>
public record struct SLV_BGM
{
    public const byte kDefaultVol = 255;

    /// <summary>As the name in a stop: every music.</summary>
    public const string kAll = "all";

    public SLVBgmType type;

    /// <summary>In percent, or <see cref="kDefaultVol"/> for that of the music.</summary>
    public byte vol;
    public short loop;

    /// <summary>In frames.</summary>
    public int fade;

    /// <summary>Key of the music, its file name once the script is loaded; empty for the one last used.</summary>
    public string? fname;
    public float start_sec;
}
