using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>The battleship as it first came. It loses its rockets, its guns and its bow, then the core fights alone.</summary>
public sealed class GmBoss02 : Battleship
{
    private const int kBowGrade = 3;

    /// <summary>The bow fights from normal on; below, the ship breaks apart as its guns fall silent.</summary>
    public static bool IsBowFighting => Difficulty >= ApDifficulty.kNormal;

    protected override StgObjBehavior CreateBehavior()
    {
        if (Grade == kBowGrade && !IsBowFighting) Grade++;
        return Grade switch
        {
            0 => new GmBoss02Behavior_0(this),
            1 => new GmBoss02Behavior_1(this),
            2 => new GmBoss02Behavior_2(this),
            3 => new GmBoss02Behavior_3(this),
            4 => new GmBoss02Behavior_4(this),
            _ => new GmBoss02Behavior(this),
        };
    }
}
