/*
 * Tells whether a replay is idle, records input or plays it back.
 */
namespace Quorvane.App;

public enum StgReplayMode
{
    kNone = 0,
    kRecording = 1,
    kPlaying = 2,
}
