using Quorvane.Audio;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

// What a script tells the play. Times are frames.
public sealed partial class StageScore
{
    /// <summary>Shows the stage's name, which sweeps enemy shots away unless they are kept.</summary>
    public StageScore Banner(float stay = 0f, bool keepShots = false) =>
        Notify(SLVNotifyType.kHudStart, keepShots ? 1f : 0f, stay);

    /// <summary>With its alarm. It takes a little more than three bars.</summary>
    public StageScore BossWarning(bool isSimple = false) =>
        Sound(CmnSeType.kSysAlarm).Notify(SLVNotifyType.kHudWarning, ToNumber(isSimple));

    public StageScore PlayerIn() => Notify(SLVNotifyType.kPlayerIn);

    public StageScore EnemiesLeave() => Notify(SLVNotifyType.kSysDisappearEnemyAll);

    public StageScore CollectItems() => Notify(SLVNotifyType.kSysAutoCollectItemAll);

    /// <summary>A prepared event of some boss or stage.</summary>
    public StageScore Demo(GmDemoEventType type) => Notify(SLVNotifyType.kSysNotifyDemo, (float)type);

    /// <summary>Opens a step of the running lesson.</summary>
    public StageScore Lesson(int step) => Notify(SLVNotifyType.kTutorial, step);

    // Rules

    /// <summary>Shows how long the script still repeats.</summary>
    public StageScore ShowRepeatTime(float frames, bool isCountDown = false) =>
        Notify(SLVNotifyType.kSysDispRepeatTime, frames, ToNumber(isCountDown));

    public StageScore HideRepeatTime() => Notify(SLVNotifyType.kSysDispRepeatTime);

    public StageScore CountRepeatTimeDown(bool isOn) =>
        Notify(SLVNotifyType.kSysDispRepeatTime, 0f, isOn ? 1f : -1f);

    // Sound

    public StageScore Sound(CmnSeType type) => Notify(SLVNotifyType.kSysSe, (float)type);

    /// <summary>A cymbal that is loudest here.</summary>
    public StageScore Swell()
    {
        const float riseFrames = 78f;
        Events.Add(new StageEvent(
            ToFrames(MathF.Max(m_time - riseFrames, 0f)), SLVObjectType.kNotify,
            new SLV_NOTIFY { type = SLVNotifyType.kSysSe, work0 = (float)CmnSeType.kRevCymbal }, m_step));
        return this;
    }

    /// <summary>Goes on when it plays already.</summary>
    /// <param name="music">A key such as CHAPTER_01.</param>
    /// <param name="volume">In percent; none for the music's own.</param>
    public StageScore Music(string music, int fadeIn = 0, byte? volume = null, short loop = -1) =>
        AddMusic(SLVBgmType.kPlay, music, fadeIn, volume, loop);

    /// <summary>Without a name the one that the stage used last.</summary>
    public StageScore StopMusic(int fadeOut = 0, string? music = null) => AddMusic(SLVBgmType.kStop, music, fadeOut);

    public StageScore FadeMusic(byte? volume, int over, string? music = null) =>
        AddMusic(SLVBgmType.kFade, music, over, volume);

    private static float ToNumber(bool value) => value ? 1f : 0f;

    private StageScore AddMusic(SLVBgmType type, string? music, int fade, byte? volume = null, short loop = 0)
    {
        if (music != null && !CmnSound.HasBgm(music)) Refuse($"there is no music \"{music}\"");
        if (volume > 100) Refuse($"a volume of {volume} percent");
        return Add(SLVObjectType.kBgm, new SLV_BGM
        {
            type = type, fname = music, fade = fade, vol = volume ?? SLV_BGM.kDefaultVol, loop = loop,
        });
    }

    private StageScore Notify(SLVNotifyType type, float work0 = 0f, float work1 = 0f) =>
        Notify(new SLV_NOTIFY { type = type, work0 = work0, work1 = work1 });

    private StageScore Notify(SLV_NOTIFY notify) => Add(SLVObjectType.kNotify, notify);
}
