using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Which level scripts make up a stage.</summary>
public static class GmLevelSpecData
{
    public static STG_LEVEL_SPEC? GetLevelSpec(ApStage stage) => null;

    public static IStgLevelContentsProgramFactory? GetFactory(ApStage stage) => null;

    public static STG_LEVEL_SPEC? GetEndlessLevelSpec(int difficulty) => null;

    public static STG_LEVEL_SPEC? GetEndlessSettingsLevelSpec(int difficulty) => null;

    public static STG_LEVEL_SPEC? GetEndlessBossLevelSpec() => null;

    public static STG_LEVEL_SPEC? GetEndlessBonusLevelSpec() => null;

    public static IStgLevelContentsProgramFactory? GetEndlessFactory() => null;
}
