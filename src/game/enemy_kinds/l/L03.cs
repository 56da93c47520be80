using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_L;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Draws bars of shots across the whole sky, one after another. They fall, and all have their door in the same place.</summary>
internal static class L03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kL03] = Middle(Look.kL03, life: 180, trueLife: 260).Usually(DrawBars()),
    };

    /// <summary>Where its bars can be passed, whether the ground takes it along, and perhaps another life than usual.</summary>
    public static EnemyOrders DrawBars(BarDoor door = BarDoor.kMiddle, bool isOnGround = false, float life = 0f)
    {
        BarDoor mirrored = door switch
        {
            BarDoor.kLeft => BarDoor.kRight,
            BarDoor.kRight => BarDoor.kLeft,
            _ => door,
        };
        float tie = isOnGround ? 1f : 0f;
        return new EnemyOrders([tie, (float)door, life], [tie, (float)mirrored, life]);
    }

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_L03 = new(
        SetupAppear, GrowIn, SetupNormal, null, null, Burst);

    private const int kRotationVel = 128;

    private static readonly Color4f kBaseColor = new(1f, 0.2f, 0f, 0.9f);

    private static void SetupAppear(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        SetupLook(enemy);
        enemy.Color = kBaseColor;
        enemy.BackGlowAlpha = 1f;
        enemy.RotationVel = kRotationVel;
        if (order.m_work0 != 0f) enemy.Attr |= StgObject.Attribute.kBackGround;
        else enemy.Vel = new Vector2(0f, kSinkSpeed);
        if (order.m_work2 > 0f) enemy.ReviveWithLife(order.m_work2, order.m_work2);
        Timeline.Of(enemy).FlashIn(0.02f, 0.4f, 5f).Run();
    }

    /// <summary>The script must know how far it is to both edges of the field, and a little more.</summary>
    private static void SetupNormal(GmEnemy enemy)
    {
        const float beyondEdge = 25f;
        GmBlaType script = enemy.m_create_spec.m_work1 switch
        {
            1f => GmBlaType.kL03_01_0,
            2f => GmBlaType.kL03_01_1,
            _ => GmBlaType.kL03_01_2,
        };
        bool isTrueChapter = GmMain.Instance.GetSpec().GameMode == ApGameMode.kTrueChapter;
        int look = GmEmyBlt.MakeAppearance(kRectangle, isTrueChapter ? kBlackRed : kMagenta);
        if (enemy.RunBltEmitterBLA(script, repeat: 1, look)?.Engine is not { } engine) return;
        float x = enemy.GetGlobalPos2f().X;
        engine.SetVariable(0, StgEnvironment.WorldSizeW - x + beyondEdge);
        engine.SetVariable(1, x + beyondEdge);
        LayBars(engine, isOnGround: enemy.HasAttr(StgObject.Attribute.kBackGround));
    }

    /// <summary>
    /// Bars fall together, one after the other. On the ground they stay where they were drawn, each a slat further up the
    /// way, and it is the ground that brings them.
    /// </summary>
    private static void LayBars(BulletEngine engine, bool isOnGround)
    {
        const float slat = 44f;
        const float slowestGround = 0.6f; // else they would stay for ever
        engine.SetVariable(2, isOnGround ? MathF.Max(StgObject.Scroll.Y, slowestGround) : 1.1f + 0.9f * Rank);
        engine.SetVariable(3, isOnGround ? slat : 0f);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        [GmBlaType.kL03_01_0] = s => Bars(s, door: 0.22f),
        [GmBlaType.kL03_01_1] = s => Bars(s, door: 0.78f),
        [GmBlaType.kL03_01_2] = s => Bars(s, door: 0.525f),
    };

    /// <summary>
    /// Shots run out to both sides like a blind that is drawn, stop in their places from edge to edge, and fall together.
    /// One place, a part of the width, stays free. Their enemy tells how fast they fall (v2), and how much higher each is drawn
    /// than the last (v3).
    /// </summary>
    private static BulletScript Bars(BulletScript script, float door)
    {
        const string post = "(v1 - 25)"; // its enemy tells how far it is from the left edge, and 25 more
        const int places = 20;
        const float drawFrames = 40f;
        // The doors lie in the middle of a place, so that all are equally wide.
        float doorWidth = By(0.22f, 0.22f, 0.17f, 0.14f, 0.12f);
        return script.Repeat(By(1, 1, 2, 3, 3), bar =>
        {
            bar.From("v3 * $repeat * -1", 0f);
            for (int i = 0; i < places; i++)
            {
                float place = (i + 0.5f) / places;
                if (MathF.Abs(place - door) < doorWidth / 2f) continue;
                Expression way = SysScreen.kGameWorldMainSize.X * place - (Expression)post;
                bar.Fire(At(90f), way * (1f / drawFrames), Fall);
            }
            bar.Wait(By(80f, 56f, 50f, 38f, 30f));
        });

        static void Fall(BulletScript shot) => shot.Wait(drawFrames).Speed(0f).TurnTo(180f).Speed("v2", 30f);
    }
}
