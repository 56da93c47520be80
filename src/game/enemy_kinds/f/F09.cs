using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The composer. It writes lines of shots into the sky that hang there, and all start on one beat. From normal on it has
/// escorts.
/// </summary>
internal static class F09
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF09] = Mothership(Look.kF, life: 1500, trueLife: 2200),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F09 = new(
        BeginEntry, GrowIn, SetupNormal, Bob, SinkAsWreck, ExplodeLate);

    // The beats that its shots wait for
    private const uint kBars = 1;
    private const uint kLines = 2;

    private static void SetupNormal(GmEnemy enemy)
    {
        var nose = new Vector2(0f, -150f);
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        Timeline timeline = Timeline.Of(enemy).Then(Enter(enemy));
        if (isNormal && GmMain.Instance.GetSpec().GameMode != ApGameMode.kChapter)
            timeline = timeline.Meanwhile.Then(Timeline.Of(enemy).Wait(190f).Do(CallEscorts));
        timeline
            .Fire(GmBlaType.kF09_00, muzzle: nose)
            .Wait(30f).Fire(GmBlaType.kF09_01, isNormal ? kEndless : 1, new Vector2(0f, -210f))
            .Wait(120f).Fire(GmBlaType.kF09_03).Do(LayLines)
            .Wait(90f).Do(Announce)
            .Wait(90f).Do(ReleaseLines)
            .Wait(190f).Do(ReleaseRest)
            .Wait(60f).Fire(GmBlaType.kF09_02, kEndless).Fire(GmBlaType.kF09_03, kEndless)
            .Wait(120f).Fire(GmBlaType.kF09_00, kEndless, nose)
            .Wait(600f).Do(Escape).HoldFire()
            .Run();
    }

    private static void CallEscorts(GmEnemy enemy)
    {
        const float margin = 30f;
        Spawn(GmEnemyType.kG04, new Vector2(margin, 50f));
        Spawn(GmEnemyType.kG04, new Vector2(StgEnvironment.WorldSizeW - margin, 50f));
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
    }

    private static void LayLines(GmEnemy enemy)
    {
        enemy.UserData = enemy.RunBltEmitterBLA(GmBlaType.kF09_02, 1);
        enemy.OnTearDown += GmEnemy.SimpleOnTearDown;
    }

    private static void Announce(GmEnemy enemy) => CmnSound.PlaySe(CmnSeType.kEnemyAppear);

    private static void ReleaseLines(GmEnemy enemy)
    {
        EndKeptScript(enemy);
        GmWorld.Instance.SetAllEnemyBulletWaitFlag(kLines);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
    }

    private static void ReleaseRest(GmEnemy enemy)
    {
        GmWorld.Instance.SetAllEnemyBulletWaitFlag(kBars);
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
    }

    /// <summary>A script that ended by itself went back to its pool, and may run for somebody else by now.</summary>
    private static void EndKeptScript(GmEnemy enemy)
    {
        for (int i = 0; i < enemy.GetBltEmitterCount(); i++)
        {
            BulletEmitter emitter = enemy.GetBltEmitter(i)!;
            if (emitter == enemy.UserData) emitter.IsFinished = true;
        }
        enemy.UserData = null;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // An upbeat: a few thin shots, one after another.
        [GmBlaType.kF09_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(2, 2, 3, 3, 4), beat => beat
                .Fan(By(1, 1, 2, 3, 4), spread: By(0f, 0f, 16f, 28f, 36f), speed: By(1.7f, 1.9f, 2.4f, 2.9f, 3.6f))
                .Wait(By(43f, 43f, 43f, 29f, 21.5f)))
            .Wait(By(170f, 150f, 110f, 80f, 60f)),

        // A scale: notes fall one after another, from edge to edge.
        [GmBlaType.kF09_01] = s =>
        {
            const float behindMuzzle = 100f; // which lies far ahead of the hull
            int notes = By(4, 5, 7, 9, 12);
            s.Look(kCircle2, kPurple);
            for (int i = 0; i < notes; i++)
            {
                s.From(260f * (i / (notes - 1f) - 0.5f), behindMuzzle)
                    .Fire(At(kDown), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
                    .Wait(By(21.5f, 21.5f, 14.3f, 10.7f, 7.2f));
            }
            s.Wait(By(180f, 170f, 150f, 120f, 90f));
        },

        // Notes on lines: they fly to their places and hang there, each line with a rest in it. On the beat all fall.
        [GmBlaType.kF09_02] = s =>
        {
            s.Look(kCircle, kPurple);
            int lines = By(2, 2, 3, 4, 5);
            float verse = 180f;
            float pause = 24f;
            for (int line = 0; line < lines; line++)
            {
                LayLine(s, below: 84f + 26f * line, rest: 2 + line, release: verse - pause * line);
                s.Wait(pause);
            }
            s.Wait(verse - pause * lines + By(170f, 150f, 120f, 100f, 80f));
        },

        // Bar lines at both edges. They wait for the second beat, and then close in.
        [GmBlaType.kF09_03] = s =>
        {
            s.Look(kRectangle, kPurple);
            int notes = By(3, 4, 5, 6, 8);
            for (int i = 0; i < notes; i++)
            {
                float below = 60f + 240f * i / notes;
                LayNote(s, 146f, below, kBars, kDown + 90f, release: 370f);
                LayNote(s, -146f, below + 120f / notes, kBars, kDown - 90f, release: 370f);
            }
            s.Wait(By(560f, 520f, 470f, 440f, 410f));
        },
    };

    private static int NotesPerLine => By(7, 8, 10, 11, 12);

    /// <param name="below">Units from the ship's middle.</param>
    /// <param name="rest">The first of two notes that are missing.</param>
    /// <param name="release">Frames after which the line falls without a beat.</param>
    private static void LayLine(BulletScript script, float below, int rest, float release)
    {
        const float width = 290f;
        for (int i = 0; i < NotesPerLine; i++)
        {
            if (i == rest || i == rest + 1) continue;
            LayNote(script, width * (i / (NotesPerLine - 1f) - 0.5f), below, kLines, kDown, release);
        }
    }

    /// <summary>The shot brakes as it comes to its place.</summary>
    private static void LayNote(BulletScript script, float x, float below, uint beat, float fall, float release)
    {
        const float brakeFrames = 50f;
        float fallSpeed = By(0.9f, 1f, 1.2f, 1.5f, 1.9f);
        float angle = kDown - MathF.Atan2(x, below) * 180f / MathF.PI;
        float speed = 2f * MathF.Sqrt(x * x + below * below) / brakeFrames;
        Action<BulletScript> flyOn = note => note.TurnTo(fall).Speed(fallSpeed, 20f);
        script.Fire(At(angle), speed, note => note.Speed(0f, brakeFrames).Together(
            onBeat => flyOn(onBeat.WaitFor(beat)),
            inTime => flyOn(inTime.Wait(release - brakeFrames))));
    }
}
