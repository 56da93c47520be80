using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The large target. It fills the sky with slow rings, then fires fans at the ship, and breaks up by itself at last.
/// </summary>
internal static class Tutorial01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kTutorial01] = Middle(Look.kTutorial, life: 500, trueLife: 500),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Tutorial01 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApart, Explode);

    private static readonly Color4f kColor = new(0.1f, 0.8f, 0.6f, 0.3f);
    private static readonly Vector2 kMuzzle = new(0f, -25f);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.Color = kColor;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = kColor;
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 0.85f;
        enemy.BackGlowAngle = VclMath.kAngle360 / 12;
        Timeline.Of(enemy)
            .FadeIn(1f, 0.5f, 60f).Meanwhile.MoveBy(0f, 300f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(20f)
        .Fire(GmBlaType.kTutorial01_00, repeat: 3, kMuzzle)
        .Wait(400f)
        .Fire(GmBlaType.kTutorial01_01, repeat: 1, kMuzzle)
        .Wait(800f)
        .Die()
        .Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Slow rings that fill the sky: wait for them, and then for the gap.
        [GmBlaType.kTutorial01_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(3, ring => ring.Ring(By(10, 12, 14, 18, 22), speed: "0.8 + 0.6 * $rank", Aim(9f)).Wait(30f)),

        // A last word, straight at the ship.
        [GmBlaType.kTutorial01_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(5, fan => fan.Fan(3, spread: 50f, speed: "1.3 + $rank").Wait(60f)),
    };
}
