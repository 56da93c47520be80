namespace Quorvane.Audio;

public static partial class VcgSoundMng
{
    public static void ReleaseSeSound(VcgSound? sound) { }
    public static void PauseSeAll() { }
    public static void ResumeSeAll() { }
    public static void StopAllChannel() { }
    public static void StopAllSe() { }
    public static void PauseQuantizedSeProc() { }
    public static void ResumeQuantizedSeProc() { }
}
