/*
 * Defines one enemy whole: its life, the functions that drive it and the scripts of its shots. The
 * setup functions each build a timeline and run it, while the update functions draw the ring of
 * sparks and return whether their state is over. CrackWhips hands the whip script a number through
 * variable 1, which the script's text reads as v1, so the two must agree. Side(enemy) signs both
 * entry and exit, so the ship turns back toward where it came from.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Glides in from its side, far across the field, within a growing ring of sparks. It cracks its whips of curved light and
/// leaves.
/// </summary>
internal static class F10
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF10] = Large(Look.kF, life: 560, trueLife: 760),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F10 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, FallApartWithAllShots, ExplodeSmall);

    private static readonly Color4f kParticleColor = new(0.8f, 0.2f, 0f, 0.75f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SubColor = new Color4f(0.4f, 0f, 0.15f, 1f);
        enemy.Color = kParticleColor;
        enemy.BackGlowSize = new Vector2(670f, 670f);
        // By picks one of five values by difficulty: the two lowest start with 200 less life, the
        // third with 100 less, the upper two with all of it.
        float life = enemy.LifeMax - By(200f, 200f, 100f, 0f, 0f);
        enemy.ReviveWithLife(life, life);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);

        float side = Side(enemy);
        enemy.Vel = new Vector2(0.05f * side, 0.05f);
        // Reads Color and SubColor as the end of the fade, so both must be set before this. It
        // takes 60 frames, as long as the glide beside it.
        VclAction fadeIn = GetScaleAndColorActionInAppear(
            enemy, 0.1f, 0.25f, new Color4f(enemy.Color, 0f), enemy.Color, new Color4f(enemy.SubColor, 0f), enemy.SubColor, 60f);
        Timeline.Of(enemy)
            .Then(fadeIn).Meanwhile.MoveBy(400f * side, 70f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        // Keeps the ring going during the entry. Its false is dropped; GrowIn alone decides when
        // the entry is over.
        UpdateNormal(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        Timeline timeline = Timeline.Of(enemy).Then(CrackWhips(enemy));
        if (Difficulty >= ApDifficulty.kNormal)
        {
            // The pause is taken off the last wait, so the total stays at the 300 frames of the
            // easier branch: 90 + 210 or 30 + 270.
            float pause = By(0f, 0f, 90f, 30f, 30f);
            timeline = timeline
                .Wait(pause)
                .Fire(GmBlaType.kF10_01_0, muzzle: new Vector2(-70f, 20f))
                .Fire(GmBlaType.kF10_01_1, muzzle: new Vector2(70f, 20f))
                .Wait(300f - pause);
        }
        else
        {
            timeline = timeline.Wait(300f);
        }
        timeline.Do(Leave).Run();
    }

    /// <summary>The script reads in its first variable how many whips it has.</summary>
    private static VclAction CrackWhips(GmEnemy enemy)
    {
        const uint whips = 1;
        GmActionEmyBLA fire = GmAction.EmyBLA(enemy, GmBlaType.kF10_00, repeat: 1, appearance: -1);
        bool isChapter = GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter;
        // Set on the emitter before the timeline runs it. In chapters, 2 gives 0.5 * 2 + 1 = 2
        // whips.
        fire.EmitterBLA.Engine!.SetVariable(whips, isChapter ? 2f : By(3f, 3f, 5f, 5f, 5f));
        return fire;
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        CircleParticle(enemy, enemy.Behavior!.TotalTime, kParticleColor, 10, 80f, 0f, 60f);
        return false;
    }

    private static void Leave(GmEnemy enemy) => enemy.Acc = new Vector2(-0.2f * Side(enemy), -0.05f);

    // What it fires

    private const string kWhips = "(0.5 * v1 + 1)"; // the ship tells it 2 in chapters, else 3 or 5

    /// <summary>
    /// The whips start 14 * (count + 1) degrees to one side of the aim and step by 28, which
    /// centres them: for 2, from -42 to -14 and 14.
    /// </summary>
    private static readonly BulletScriptTable s_shots = new()
    {
        // Whips: curved lasers that snake down, as many as the ship has arms.
        [GmBlaType.kF10_00] = s => s
            .Look(kMini, kPurple)
            .Repeat(By(2, 2, 3, 3, 4), crack => crack
                .Point(Aim($"-14 * ({kWhips} + 1)"))
                .Repeat(kWhips, whip => whip
                    .CurvedLaser(Next(28f), speed: By(2f, 2.2f, 2.7f, 3.1f, 3.8f), width: 15f, nodes: By<ushort>(80, 80, 80, 70, 60), Flights.Snake(By(50f, 56f, 64f, 70f, 76f), By(46f, 42f, 36f, 32f, 26f)))
                    .Wait(By(8f, 7f, 6f, 5f, 4f)))
                .Wait(By(110f, 96f, 66f, 60f, 42f))),

        // Handles: shots fall from its flanks and sweep outward.
        [GmBlaType.kF10_01_0] = s => Handle(s, side: 1f),
        [GmBlaType.kF10_01_1] = s => Handle(s, side: -1f),
    };

    /// <summary>
    /// side turns both the spread and the 30 degrees off straight down; they must flip together for
    /// the two flanks to mirror each other.
    /// </summary>
    private static BulletScript Handle(BulletScript script, float side) => script
        .Look(kEllipse, kMagenta)
        .Repeat(3f, sweep => sweep
            .Sweep(By(3, 3, 5, 7, 9), spread: 70f * side, speed: By(1.3f, 1.4f, 1.7f, 2f, 2.6f), wait: By(9f, 9f, 8f, 6f, 5f), At(kDown + 30f * side))
            .Wait(By(60f, 60f, 40f, 34f, 24f)));
}
