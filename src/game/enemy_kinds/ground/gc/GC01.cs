using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>A wheel whose three arms are double. In the first chapter it takes breath, and lets the ship through.</summary>
internal static class GC01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC01] = Reactor(life: 600, trueLife: 900),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC01 = new(
        Hide, WaitInGround, SetupNormal, Breathe, BreakDown, BurnOut);

    private static void SetupNormal(GmEnemy enemy) =>
        ComeOut(enemy).Fire(IsFirstChapter ? GmBlaType.kGC01_01 : GmBlaType.kGC01_00, kEndless).Run();

    private static bool IsFirstChapter =>
        Mode == ApGameMode.kChapter && ApDefinition.GetChapterFromStage(GmMain.Instance.GetSpec().m_stage) == 0;

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Three arms of pairs.
        [GmBlaType.kGC01_00] = s => s
            .Look(kEllipse, kPurple)
            .PairedArms(3, shots: By(14, 18, 24, 30, 40), apart: 12f, speed: "1.3 + 0.8 * $rank", wait: By(28f, 20f, 14f, 10f, 7f)),

        // The easy form: the arms take breath after every few shots.
        [GmBlaType.kGC01_01] = s => s
            .Look(kEllipse, kPurple)
            .PairedArms(3, shots: By(4, 4, 6, 8, 10), apart: 10f, speed: "1.2 + 0.6 * $rank", wait: By(24f, 18f, 14f, 10f, 7f))
            .Wait(By(60f, 50f, 40f, 30f, 24f)),
    };

    private static BulletScript PairedArms(
        this BulletScript script, int arms, int shots, float apart, Expression speed, Expression wait)
    {
        float toNext = 360f / arms;
        return script.Point(Turned(-apart / 2f)).Repeat(shots, pair =>
        {
            for (int i = 0; i < arms; i++) pair.Fire(Then(apart), speed).Fire(Then(toNext - apart), speed);
            pair.Point(Next(toNext / shots)).Wait(wait);
        });
    }
}
