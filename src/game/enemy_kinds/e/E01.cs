using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_E;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Slides in from a side and sends two flocks of birds; more come from its wings and close the flanks.</summary>
internal static class E01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kE01] = Middle(Look.kE, life: 260, trueLife: 380).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E01 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallWithAllShots, ExplodeInSight);

    private static void SetupAppear(GmEnemy enemy)
    {
        SlideIn(enemy, 220f, 70f);
        enemy.Vel = new Vector2(0.1f * Side(enemy), 0.1f);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(By(60f, 60f, 60f, 10f, 10f));
        FireVolley(FireVolley(timeline).Wait(120f)).Wait(120f).Do(Leave).Run();
    }

    private static Timeline FireVolley(Timeline timeline) =>
        FireWings(timeline.Fire(GmBlaType.kE01_00, muzzle: new Vector2(0f, -80f)), GmBlaType.kE01_00_1);

    private static void Leave(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(-0.1f * Side(enemy), -0.075f);
        E00.FireFarewell(enemy);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A flock: the leader aims. Half a second later two more come from the wings and close the flanks.
        [GmBlaType.kE01_00] = s => s.Flock(By(3, 5, 7, 9, 11)),
        [GmBlaType.kE01_00_1] = s => s.Wait(30f).Flock(By(3, 3, 5, 5, 7)),
    };

    private static BulletScript Flock(this BulletScript script, int birds) => script
        .Look(kV, kMagenta)
        .Arrow(birds, spread: 9f * (birds - 1), speed: By(1.9f, 2.1f, 2.6f, 2.9f, 3.6f), slowest: By(1.5f, 1.6f, 1.9f, 2.1f, 2.5f));
}
