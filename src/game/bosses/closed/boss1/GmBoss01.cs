using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>The first boss as it first came. The higher the difficulty, the more of its grades it fights.</summary>
public sealed class GmBoss01 : GmBoss01Core
{
    protected override GmEnemyType FirstBallKind => GmEnemyType.kBoss01Ball;

    protected override StgObjBehavior CreateBehaviorOfGrade() => Grade switch
    {
        0 => new GmBoss01Behavior_0(this),
        1 or 2 => new GmBoss01Behavior_1(this),
        3 or 4 => new GmBoss01Behavior_3(this),
        5 => new GmBoss01Behavior_5(this),
        _ => new GmBoss01Behavior(this),
    };

    protected override bool IsLeftOut(int grade) => grade switch
    {
        2 => Difficulty < ApDifficulty.kNormal,
        4 => Difficulty < ApDifficulty.kHard,
        _ => false,
    };
}
