namespace Quorvane.Audio;

/// <summary>Owns all sounds and passes on at each frame start what was asked of them.</summary>
public static partial class VcgSoundMng
{
    public static void SetupSystem() { }
    public static void TearDownSystem() { }

    /// <summary>Main thread, at the start of each frame: makes heard what was asked for and moves the music's time on.</summary>
    public static void ApplyRequests() { }

    /// <summary>Update thread, once a frame after the tasks: fades.</summary>
    public static void Update() { }

    public static void SetMasterVol(float vol) { }

    /// <summary>Sets a value of the mixer; "LowpassCutoff" in Hz is the only one.</summary>
    public static void SetParameter(string name, float value) { }
}
