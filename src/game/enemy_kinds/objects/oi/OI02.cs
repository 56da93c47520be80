using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OI;

namespace Quorvane.Game;

/// <summary>
/// The great fortress, which stands for a boss. It sweeps its shots from side to side and beats small rings between, and it needs
/// twenty seconds on ground that stands still.
/// </summary>
internal static class OI02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOI02] = Fortress(life: 2400, trueLife: 3400).Exists(3000), // whoever cannot break it has to hold out
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI02 = new(
        StandOnGround, null, SetupNormal, HoldGround, SetupDead, BlastWide);

    private static readonly Vector2 kFront = new(0f, -64f);
    private static readonly Vector2 kRight = new(64f, 0f);
    private static readonly Vector2 kLeft = new(-64f, 0f);

    private static void SetupNormal(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        Timeline.Of(enemy)
            .Wait(120f).Fire(GmBlaType.kOI02_00)
            .Wait(200f).Fire(GmBlaType.kOI02_02, repeat: 5, kFront)
            .Wait(70f)
            .FireIf(isNormal, GmBlaType.kOI02_02, repeat: 3, kRight)
            .FireIf(isNormal, GmBlaType.kOI02_02, repeat: 3, kLeft)
            .Wait(200f).Fire(GmBlaType.kOI02_01)
            .Wait(200f).Fire(GmBlaType.kOI02_01, kEndless, kRight)
            .Wait(120f).Fire(GmBlaType.kOI02_00, kEndless, kLeft)
            .Wait(300f).Fire(GmBlaType.kOI02_02, By(2, 2, 2, kEndless, kEndless), kFront)
            .Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        GoUpWithBomb(enemy);
        if (GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter) GmBoss.OnDeadProcedure(enemy, is_last_grade: true);
        else GmMain.Instance.ApplyEndlessModeDifficultyAndRank();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A sweep from left to right, as the ship sees it. Cross behind it.
        [GmBlaType.kOI02_00] = s => Sweep(s, spread: -120f),

        // The same from right to left.
        [GmBlaType.kOI02_01] = s => Sweep(s, spread: 120f),

        // A beat of small rings; a few in a row are a burst.
        [GmBlaType.kOI02_02] = s => s
            .Look(kCircle, kMagenta)
            .Ring(By(8, 10, 12, 16, 20), speed: "1.2 + 0.8 * $rank", Aim(By(22.5f, 18f, 15f, 11.25f, 9f)))
            .Wait(By(44f, 38f, 30f, 26f, 20f)),
    };

    private static void Sweep(BulletScript script, float spread) => script
        .Look(kEllipse, kPurple)
        .Repeat(By(1, 1, 2, 2, 3), sweep => sweep
            .Sweep(By(10, 12, 14, 16, 17), spread, speed: "1.3 + 0.9 * $rank", wait: By(9f, 8f, 5f, 4.5f, 2.6f), At(180f)))
        .Wait(By(100f, 80f, 50f, 36f, 24f));
}
