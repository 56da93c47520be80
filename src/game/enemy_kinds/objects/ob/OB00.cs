using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_OB;

namespace Quorvane.Game;

/// <summary>Debris that reactors throw up. It falls fast and hurts nobody.</summary>
internal static class OB00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOB00] = Debris(life: 3, trueLife: 4),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OB00 = new(SetupAppear, GrowIn, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Fall(enemy);
        float x = GmRandom.RandfBound(0.25f, 0.5f); // x first, for replays
        enemy.Vel = new Vector2(x * Side(enemy), GmRandom.RandfBound(2.5f, 2.7f));
        Timeline.Of(enemy).FlashIn(2f, 1f, 20f).Run();
    }
}
