/*
 * Looks up by name, once at construction, the functions that the sound library offers beyond the
 * plain binding, and keeps them as raw function pointers beside the numbers passed to them.
 * AudioDevice builds one before it opens a device; it and AudioClip then call through the
 * pointers. A missing function fails the construction, except for the one that reopens a device.
 */
using Silk.NET.OpenAL;

namespace Quorvane.Host;

/// <summary>The calls and names of OpenAL's extensions that the sound system rests on.</summary>
internal sealed unsafe class AlExtensions
{
    public const int kLoopPoints = 0x2015;
    /// <summary>
    /// A query for this or the next one writes two doubles, so the target of GetSourceDoubles needs
    /// room for both.
    /// </summary>
    public const int kSecOffsetLatency = 0x1201;
    public const int kSecOffsetClock = 0x1203;
    public const int kDirectFilter = 0x20005;
    public const int kStopSourcesOnDisconnect = 0x19AB;

    public const int kConnected = 0x313;
    public const int kFrequency = 0x1007;
    public const int kRefresh = 0x1008;
    public const int kHrtf = 0x1992;
    public const int kOutputLimiter = 0x199A;
    public const int kDeviceClock = 0x1600;
    /// <summary>
    /// Names and values alternate in the list for a new context, which a 0 ends: this name takes
    /// kStereo, the next one kShort.
    /// </summary>
    public const int kFormatChannels = 0x1990;
    public const int kFormatType = 0x1991;
    public const int kStereo = 0x1501;
    public const int kShort = 0x1402;

    public const int kFilterType = 0x8001;
    public const int kFilterLowpass = 1;
    public const int kLowpassGainHf = 2;

    public readonly delegate* unmanaged<byte*, Device*> OpenLoopback;
    /// <summary>
    /// The count is in frames, not shorts: 735 stereo frames fill 1470 shorts.
    /// </summary>
    public readonly delegate* unmanaged<Device*, void*, int, void> RenderSamples;
    public readonly delegate* unmanaged<Device*, byte*, int*, byte> ReopenDevice; // null in older libraries
    public readonly delegate* unmanaged<Device*, int, int, long*, void> GetDeviceLongs;
    /// <summary>
    /// Offset and length are in bytes, 4 for each 16-bit stereo frame.
    /// </summary>
    public readonly delegate* unmanaged<uint, int, void*, int, int, void> BufferSubData;
    public readonly delegate* unmanaged<uint, int, double*, void> GetSourceDoubles;
    /// <summary>
    /// The time is in nanoseconds of the device clock, as read with kDeviceClock.
    /// </summary>
    public readonly delegate* unmanaged<uint, long, void> SourcePlayAtTime;
    public readonly delegate* unmanaged<int, uint*, void> GenFilters;
    public readonly delegate* unmanaged<int, uint*, void> DeleteFilters;
    public readonly delegate* unmanaged<uint, int, int, void> SetFilterInt;
    public readonly delegate* unmanaged<uint, int, float, void> SetFilterFloat;

    public AlExtensions(AL al, ALContext alc)
    {
        OpenLoopback = (delegate* unmanaged<byte*, Device*>)Find(alc, "alcLoopbackOpenDeviceSOFT");
        RenderSamples = (delegate* unmanaged<Device*, void*, int, void>)Find(alc, "alcRenderSamplesSOFT");
        // Goes around Find, which would throw: a null here only makes AudioDevice skip its
        // connection check.
        ReopenDevice = (delegate* unmanaged<Device*, byte*, int*, byte>)(void*)alc.GetProcAddress(null, "alcReopenDeviceSOFT");
        GetDeviceLongs = (delegate* unmanaged<Device*, int, int, long*, void>)Find(alc, "alcGetInteger64vSOFT");
        BufferSubData = (delegate* unmanaged<uint, int, void*, int, int, void>)Find(al, "alBufferSubDataSOFT");
        GetSourceDoubles = (delegate* unmanaged<uint, int, double*, void>)Find(al, "alGetSourcedvSOFT");
        SourcePlayAtTime = (delegate* unmanaged<uint, long, void>)Find(al, "alSourcePlayAtTimeSOFT");
        GenFilters = (delegate* unmanaged<int, uint*, void>)Find(al, "alGenFilters");
        DeleteFilters = (delegate* unmanaged<int, uint*, void>)Find(al, "alDeleteFilters");
        SetFilterInt = (delegate* unmanaged<uint, int, int, void>)Find(al, "alFilteri");
        SetFilterFloat = (delegate* unmanaged<uint, int, float, void>)Find(al, "alFilterf");
    }

    private static void* Find(AL al, string name) => Check((void*)al.GetProcAddress(name), name);

    private static void* Find(ALContext alc, string name) => Check((void*)alc.GetProcAddress(null, name), name);

    /// <summary>
    /// AudioDevice.Open catches this, prints the name and returns no device, so the program goes on
    /// without sound.
    /// </summary>
    private static void* Check(void* address, string name) =>
        address != null ? address : throw new EntryPointNotFoundException(name);
}
