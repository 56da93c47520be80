/*
 * Names where blocks of stage numbers begin. Stages in between are reached by adding:
 * kFirst_Chapter01 + 4 = 25 is the fifth of its chapter. ApDefinition's ranges depend on these
 * values.
 */
namespace Quorvane.App;

public enum ApStage
{
    kTestFlight = 0,
    kTutorial_1 = 1,
    kFirst_Chapter01 = 21,
    kFirst_Chapter02 = 31,
    kFirst_Chapter03 = 41,
    kFirst_Chapter04 = 51,
    kFirst_Chapter05 = 61,
    kFirst_TrueChapter01 = 71,
    kFirst_TrueChapter02 = 81,
    kFirst_TrueChapter03 = 91,
    kFirst_TrueChapter04 = 101,
    kFirst_TrueChapter05 = 111,
    kFirst_PreChapter01 = 121,
    kFirst_PreChapter02 = 124,
    kFirst_PreChapter03 = 127,
    kFirst_Endless = 131,
    kFirst_Accel = 133,
    kFirst_Challenge = 141,
    kAllChallenge = 151,
}
