/*
 * Numbers the staged events; 2 to 10 name none, and kNum is one past the highest.
 */
namespace Quorvane.Game;

public enum GmDemoEventType
{
    kBeginReverseBlend = 0,
    kEndReverseBlend = 1,
    kPreBoss05ReBegin = 11,
    kBoss05ReDestroyed = 12,
    kBossTrueReBegin = 13,
    kStage506Begin = 14,
    kStage510Begin = 15,
    kNum = 16,
}
