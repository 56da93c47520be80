/*
 * Gives the OA and OB kinds their behaviors. A setup first calls Tumble or Fall for the common
 * paint, spin and glow, then overrides what differs, so that call must stay first. Apart from
 * OA02, which has an emitter to watch, they have no normal update: the velocity set on appearing
 * carries them. Their death functions decide by height, difficulty and rank whether shots are
 * fired or cleared. The helpers at the end draw chance in a fixed order.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What stages are furnished with: things that drift, lie on the ground or block the way, and targets to practise on.</summary>
public static partial class GmEmySpecCommon
{
    private static readonly Color4f kBaseColor_OA = new(0.1f, 0.9f, 1f, 0.6f);
    private static readonly Color4f kSpreadColor_OA = new(0.04538983f, 0.5091985f, 0.5660378f, 1f);
    private static readonly Color4f kBaseColor_OA01 = new(1f, 0f, 0.75f, 0.6f);
    private static readonly Color4f kSubColor_OA01 = new(1f, 0.1f, 0.1f, 1f);
    private static readonly Color4f kSpreadColor_OA01 = new(0.7264151f, 0f, 0.5440992f, 1f);
    private static readonly Color4f kBaseColor_OA02 = new(1f, 0f, 0f, 0.75f);
    private static readonly Color4f kBaseColor_OA03 = new(1f, 1f, 0f, 0.6f);
    private static readonly Color4f kSubColor_OA03 = new(1f, 1f, 0f, 1f);
    private static readonly Color4f kSpreadColor_OA03 = new(0.735849f, 0.735849f, 0.01f, 1f);
    private static readonly Color4f kBaseColor_OB00 = new(0.1f, 0.9f, 0.7f, 0.6f);
    private static readonly Color4f kSpreadColor_OB00 = new(0.01802242f, 0.4245283f, 0.3209092f, 1f);

    // OA00 tumbles down the screen toward the farther side.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA00 = new(
        SetupAppear_OA00, GrowIn, setup_dead: SetupDead_OA00, update_dead: Burst);

    private static void SetupAppear_OA00(GmEnemy enemy)
    {
        Tumble(enemy);
        Timeline.Of(enemy).FlashIn(1.25f, 0.75f, 20f).Run();
    }

    /// <summary>
    /// OA02 dies with this as well.
    /// </summary>
    private static void SetupDead_OA00(GmEnemy enemy) => GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();

    // OA01 leaves a ring, with the ship between two of its shots.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA01 = new(
        SetupAppear_OA01, GrowIn, setup_dead: SetupDead_OA01, update_dead: Burst);

    private static void SetupAppear_OA01(GmEnemy enemy)
    {
        Tumble(enemy);
        // Has to follow Tumble, which paints all three colors itself.
        Paint(enemy, kBaseColor_OA01, kSubColor_OA01, kSpreadColor_OA01);
        // Doubles what DrawSpin gave: 256 to 768 becomes 512 to 1536, and the direction stays.
        enemy.RotationVel *= 2;
        Timeline.Of(enemy).FlashIn(1.25f, 0.75f, 20f).Run();
    }

    private static void SetupDead_OA01(GmEnemy enemy)
    {
        const float lowestToAnswer = 330f;
        GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();
        // Y grows downward, so this refuses an answer from too near the bottom. At exactly 330 it
        // still fires.
        if (enemy.GetGlobalPos2f().Y > lowestToAnswer) return;
        // Up to easy the count is fixed. Above that, Rank 0.5 gives 23 shots.
        int shots = Difficulty <= ApDifficulty.kEasy ? 10 : (int)(Rank * 30f + 8f);
        // Half the gap between two shots turns the ring off the ship: with 10 shots the gap is 36
        // degrees and the turn 18. The count must not be zero, as it divides the circle. At Rank
        // 0.5 the speed is 2.5.
        FireAimedRing(enemy, shots, VclMath.kAngle360 / shots / 2, Rank * 4f + 0.5f, kTriangle, kBlackRed);
    }

    // OA02 fires while it falls.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA02 = new(
        SetupAppear_OA02, GrowIn, SetupNormal_OA02, UpdateNormal_OA02, SetupDead_OA00, Burst);

    private static void SetupAppear_OA02(GmEnemy enemy)
    {
        Tumble(enemy);
        // Changes the main color alone. The other two stay as Tumble painted them.
        enemy.Color = kBaseColor_OA02;
        // Lets it exist outside the screen on its way in. UpdateNormal_OA02 takes the flag away
        // once it has arrived.
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        Timeline.Of(enemy).FlashIn(1.25f, 0.75f, 20f).Run();
    }

    private static void SetupNormal_OA02(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kOA02, repeat: 1);

    /// <summary>Thrown in from far above, it keeps its shots until it can be seen.</summary>
    private static bool UpdateNormal_OA02(GmEnemy enemy, float elapsed)
    {
        // Decided anew at each step: paused at Y -1, firing from 0 on. Clearing the flag again
        // later changes nothing.
        enemy.PauseBltEmitter = enemy.GetGlobalPos2f().Y < 0f;
        if (!enemy.PauseBltEmitter) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        return false;
    }

    // OA03 falls slowly and is worth the trouble: all shots become items.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA03 = new(
        SetupAppear_OA03, GrowIn, setup_dead: SetupDead_OA03, update_dead: Burst);

    private static void SetupAppear_OA03(GmEnemy enemy)
    {
        Tumble(enemy);
        Paint(enemy, kBaseColor_OA03, kSubColor_OA03, kSpreadColor_OA03);
        // Half the drawn spin, by whole-number division.
        enemy.RotationVel /= 2;
        // Drops the sideways drift and keeps an eighth of the fall, but at least 1. A fall of 1.5
        // would leave 0.19 and becomes 1; one of 12 leaves 1.5.
        enemy.Vel = new Vector2(0f, MathF.Max(enemy.Vel.Y * 0.125f, 1f));
        Timeline.Of(enemy).FlashIn(1.35f, 1f, 30f).Run();
    }

    private static void SetupDead_OA03(GmEnemy enemy)
    {
        GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();
        // The death gives no answer of its own, so clearing the shots is pure gain for the player.
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    // OA04 answers with a burst, from normal on.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA04 = new(
        SetupAppear_OA04, GrowIn, setup_dead: SetupDead_OA04, update_dead: Burst);

    private static void SetupAppear_OA04(GmEnemy enemy)
    {
        Tumble(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.Color = enemy.SubColor = Color4f.Magenta;
        Timeline.Of(enemy).FlashIn(1f, 0.65f, 20f).Run();
    }

    private static void SetupDead_OA04(GmEnemy enemy)
    {
        GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();
        if (!MayAnswer(enemy, lowestWhenNormal: 240f)) return;
        float speed = Rank * 6f + 2.5f;
        // All three leave together, each a little faster, and so draw out into a line. At Rank 0.5
        // they fly at 5.5, 5.75 and 6.
        for (int i = 0; i < 3; i++) FireAimed(enemy, speed + 0.25f * i, kEllipse, kPurple);
    }

    // OB00 is debris. It falls fast and hurts nobody.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OB00 = new(SetupAppear_OB00, GrowIn, update_dead: Burst);

    private static void SetupAppear_OB00(GmEnemy enemy)
    {
        Fall(enemy);
        // Fall has drawn the spin by now. The sideways speed comes next and the falling speed
        // last, and moving either draw would change replays.
        float x = GmRandom.RandfBound(0.25f, 0.5f);
        enemy.Vel = new Vector2(IsRight(enemy) ? -x : x, GmRandom.RandfBound(2.5f, 2.7f));
        Timeline.Of(enemy).FlashIn(2f, 1f, 20f).Run();
    }

    // OB01 answers with one shot, from normal on.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OB01 = new(
        SetupAppear_OB01, GrowIn, setup_dead: SetupDead_OB01, update_dead: Burst);

    private static void SetupAppear_OB01(GmEnemy enemy)
    {
        Fall(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.Color = enemy.SubColor = Color4f.Magenta;
        // Straight down at a fixed speed, so chance touches nothing but its spin.
        enemy.Vel = new Vector2(0f, 3f);
        Timeline.Of(enemy).FlashIn(2f, 1f, 20f).Run();
    }

    private static void SetupDead_OB01(GmEnemy enemy)
    {
        // On normal the shot has a fixed speed of 4. On harder settings rank sets it, with 4.5 at
        // Rank 0.5.
        if (MayAnswer(enemy, lowestWhenNormal: 190f))
            FireAimed(enemy, Difficulty == ApDifficulty.kNormal ? 4f : Rank * 4f + 2.5f, kEllipse, kPurple);
    }

    // What several of them do. All chance is drawn in this order, so that replays repeat it.

    private static void Tumble(GmEnemy enemy)
    {
        Paint(enemy, kBaseColor_OA, Color4f.White, kSpreadColor_OA);
        // DrawSpin uses two draws, one for the amount and one for the side. The x and y draws
        // below must stay behind them.
        enemy.RotationVel = DrawSpin();
        enemy.BackGlowAlpha = 0.75f;
        float x = GmRandom.RandfBound(0.15f, 0.25f) + StgObject.Scroll.X;
        // The scroll counts as at least 1, so it still falls when the stage stands still: 1.2 to
        // 1.5 then, and 3.2 to 3.5 with a scroll of 3.
        float y = MathF.Max(StgObject.Scroll.Y, 1f) + GmRandom.RandfBound(0.2f, 0.5f);
        enemy.Vel = new Vector2(IsRight(enemy) ? -x : x, y);
    }

    /// <summary>
    /// Sets no velocity. The caller has to, or nothing here makes the debris move.
    /// </summary>
    private static void Fall(GmEnemy enemy)
    {
        Paint(enemy, kBaseColor_OB00, Color4f.White, kSpreadColor_OB00);
        enemy.RotationVel = DrawSpin();
        enemy.IsHarmless = true;
        enemy.BackGlowSize = Vec2f.New(50f);
        enemy.BackGlowAlpha = 0.75f;
    }

    /// <summary>
    /// The amount is drawn even when both bounds are equal, so each call takes the same number of
    /// draws.
    /// </summary>
    private static int DrawSpin(int least = 256, int most = 768)
    {
        int spin = GmRandom.RandiBound(least, most);
        return GmRandom.Randb() ? spin : -spin;
    }

    /// <summary>
    /// The exact center counts as left.
    /// </summary>
    private static bool IsRight(GmEnemy enemy) => enemy.GetGlobalPos2f().X > StgEnvironment.WorldCenterX;

    /// <summary>
    /// The height limit holds on normal alone: with a limit of 240, a kind at 300 is silent on
    /// normal but may answer on hard. EnemyWords.MayAnswer has the last word in both cases.
    /// </summary>
    private static bool MayAnswer(GmEnemy enemy, float lowestWhenNormal) =>
        Difficulty >= ApDifficulty.kNormal && (Difficulty > ApDifficulty.kNormal || enemy.GetGlobalPos2f().Y <= lowestWhenNormal) && EnemyWords.MayAnswer(enemy);

    private static void Paint(GmEnemy enemy, Color4f color, Color4f subColor, Color4f spreadColor)
    {
        enemy.Color = color;
        enemy.SubColor = subColor;
        enemy.SpreadColor = spreadColor;
    }
}
