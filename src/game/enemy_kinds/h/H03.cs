/*
 * Runs a large station that comes down, unfolds and fires from three barrels. SetupAppear moves it
 * into place and starts the three bullet scripts while it is still unfolding; SetupNormal then
 * brightens the glow and times its departure. The scripts are found in s_shots by the keys that
 * SetupAppear fires, and all three are built by SweepInTurn. Muzzles, launch waits and script
 * delays are matched to one another, so change them together.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_H;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Comes down folded up. As it grows, its three barrels begin to sweep in turn.</summary>
internal static class H03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kH03] = Large(Look.kH, life: 900, trueLife: 1300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H03 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApartWithAllShots, Explode);

    private const float kFaintGlow = 0.1f;
    private const float kBarrelLength = 90f;

    /// <summary>
    /// The muzzles sit at 60, 300 and 180 degrees, 120 apart. The script angles 150, 30 and 270 are
    /// these plus 90, wrapped at 360, so a muzzle that moves needs its script angle moved too.
    /// </summary>
    private static readonly Vector2 kBarrel0 = VclMath.CosSin(VclMath.kAngle360 / 6) * kBarrelLength;
    private static readonly Vector2 kBarrel1 = VclMath.CosSin(VclMath.kAngle360 * 5 / 6) * kBarrelLength;
    private static readonly Vector2 kBarrel2 = VclMath.CosSin(VclMath.kAngle180) * kBarrelLength;
    private static readonly Color4f kSubColor = new(0.5f, 0.5f, 0.5f, 1f);

    private static void SetupAppear(GmEnemy enemy)
    {
        const float unfoldFrames = 90f;
        const float size = 0.65f;
        const float foldedSize = 0.4f;
        SetupLook(enemy);
        enemy.SubColor = kSubColor;
        enemy.BackGlowAlpha = kFaintGlow;
        enemy.Rotation = By(36864, 36864, kFacingDown, 23040, 23040);
        enemy.RotationVel = By(19, 19, 74, kSpin, kSpin);
        enemy.ScaleOrigin = Vec2f.New(size);
        enemy.Scale = Vec2f.New(foldedSize);
        ScalePolySprite(enemy, foldedSize);

        VclAction unfold = enemy.ActionScaleToXY(size, unfoldFrames);
        unfold.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        // These waits add to the delays in s_shots. The scripts start at 0, 20 and 30 and then
        // hold for 0, 20 and 50 frames, so the barrels open at 0, 40 and 80, one sweep length
        // apart.
        Timeline barrels = Timeline.Of(enemy)
            .Fire(GmBlaType.kH03_00_0, muzzle: kBarrel0)
            .Wait(20f)
            .Fire(GmBlaType.kH03_00_1, muzzle: kBarrel1)
            .Wait(10f)
            .Fire(GmBlaType.kH03_00_2, muzzle: kBarrel2);
        Timeline.Of(enemy)
            .MoveBy(0f, 300f, 90f, VclActionTimingMode.kEaseOut)
            .Then(unfold)
            .Meanwhile.Then(enemy.ActionSubColorTo(GmEmySpecDef.kGmEmySubColor, unfoldFrames))
            .Meanwhile.Then(barrels)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = kGlow;
        Timeline.Of(enemy).Wait(700f).Do(Escape).Run();
    }

    /// <summary>
    /// Positive y is down, so this pulls it back up.
    /// </summary>
    private static void Escape(GmEnemy enemy) => enemy.Acc = new Vector2(0f, -0.05f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Three barrels that sweep one after another. The room is behind the one that has just stopped.
        [GmBlaType.kH03_00_0] = s => SweepInTurn(s, barrel: 150f, delay: 0f),
        [GmBlaType.kH03_00_1] = s => SweepInTurn(s, barrel: 30f, delay: 20f),
        [GmBlaType.kH03_00_2] = s => SweepInTurn(s, barrel: 270f, delay: 50f),
    };

    /// <summary>
    /// A sweep takes 40 frames whatever the row count, because the wait is divided by rows: 4 rows
    /// wait 10 each. The 80 frames of rest leave room for the other two barrels. Six rounds of 120
    /// make 720 frames.
    /// </summary>
    private static BulletScript SweepInTurn(BulletScript script, float barrel, float delay)
    {
        const float sweepFrames = 40f;
        const int sweeps = 6; // for as long as it stays
        int rows = By(3, 4, 6, 8, 10);
        return script
            .Look(kEllipse, kPurple)
            .Wait(delay)
            .Repeat(sweeps, sweep => sweep
                .Repeat(rows, row => row
                    .Fan(By(2, 2, 3, 3, 4), spread: By(30f, 26f, 44f, 40f, 48f), speed: "1.4 + $rank", Turned(barrel))
                    .Wait(sweepFrames / rows))
                .Wait(2f * sweepFrames));
    }
}
