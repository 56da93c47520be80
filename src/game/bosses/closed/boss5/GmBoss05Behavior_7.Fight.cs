/*
 * Writes the script of the last grade as six scenes on one timeline. WriteFight calls the scene
 * methods in playing order, and each only adds steps, which run later. The core's shots come from
 * emitters on the core, which Clear removes at the end of a scene; the claws use the separate
 * m_emitters, which Clear does not touch. Difficulty is looked at while the script is written, and
 * it changes both the shots and the length of some scenes.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

// The scenes of the last grade. Each has a sky of its own and ends with all shots gone; only the last goes on to the end.
public sealed partial class GmBoss05Behavior_7
{
    private static readonly Color4f kHaze = new(0.9f, 0.95f, 1f, 1f);
    private static readonly Color4f kWhiteout = new(0.97f, 0.97f, 1f, 1f);

    private static bool IsHard => Difficulty >= ApDifficulty.kHard;

    /// <summary>
    /// With the 60 frames waited before it, the script's waits add up to 4396 on hard and 4575
    /// below. Both have to fit in kLifeTime.
    /// </summary>
    private void WriteFight(Timeline fight)
    {
        Sea(fight);
        Claws(fight);
        Sunset(fight);
        Storm(fight);
        ClawsAndCore(fight);
        Finale(fight);
    }

    /// <summary>
    /// Endless emitters would run on into the next scene, so a scene that starts them on the core
    /// needs Clear at its end.
    /// </summary>
    private static void Sea(Timeline fight) => fight
        .Do(static _ => PaintSea())
        .Fire(kBoss05_07_03, IsHard ? kEndless : 2)
        .Wait(30f).Fire(kBoss05_07_04, kEndless)
        .Wait(660f).Do(Clear)
        .Wait(60f);

    /// <summary>
    /// Slowing down is forbidden for this scene alone, so the AllowSlowDown at its end must stay in
    /// both branches' path. The waits come to 485 frames on hard and 515 below, so the next scene
    /// starts 30 frames sooner on hard.
    /// </summary>
    private void Claws(Timeline fight)
    {
        fight
            .Do(ForbidSlowDown).Do(static _ => PaintSky(kHaze, kHaze))
            .Do(_ => ScratchDown(0f))
            .Wait(90f).Do(_ => ScratchRight(0f))
            .Wait(80f).Do(_ => ScratchDown(20f))
            .Wait(70f).Do(_ => ScratchRight(20f))
            .Wait(60f).Do(_ => ScratchAcross(0f))
            .Wait(50f).Do(_ => ScratchDown(0f));
        if (IsHard)
        {
            fight
                .Wait(10f).Do(_ => ScratchRight(0f))
                .Wait(10f).Do(_ => ScratchAcross(0f))
                .Wait(15f).Do(_ => ScratchRight(20f))
                .Wait(90f);
        }
        else
        {
            fight.Wait(50f).Do(_ => ScratchAcross(0f)).Wait(105f);
        }
        fight.Do(Clear).Do(AllowSlowDown).Wait(10f);
    }

    /// <summary>
    /// Emitters 0 and 1 are borrowed from ScratchDown and ScratchRight, here placed 50 above the
    /// top edge near the right and left sides.
    /// </summary>
    private void Sunset(Timeline fight) => fight
        .Do(static _ => PaintSky(new Color4f(1f, 0.2f, 0.3f, 1f), new Color4f(1f, 0.9f, 0.8f, 1f)))
        .Do(_ => m_emitters[0].Fire(kBoss05_07_05, new Vector2(StgEnvironment.WorldSizeW - 10f, -50f)))
        .Wait(30f).DoIf(IsHard, _ => m_emitters[1].Fire(kBoss05_07_06, new Vector2(10f, -50f)))
        .Wait(210f).Fire(kBoss05_07_07)
        .Wait(60f).Fire(kBoss05_07_11, kEndless)
        .Wait(180f).Fire(kBoss05_07_10)
        .Wait(200f).Fire(kBoss05_07_09)
        .Wait(500f).Do(Clear)
        .Wait(10f);

    /// <summary>
    /// Only the shots depend on the difficulty. The waits are outside the conditions, so the scene
    /// takes 860 frames for everyone.
    /// </summary>
    private static void Storm(Timeline fight) => fight
        .Do(static _ => PaintSky(new Color4f(0.25f, 0.3f, 0.3f, 1f), new Color4f(0.8f, 0.85f, 0.85f, 1f)))
        .Do(Burst).Fire(kBoss05_07_12).Fire(kBoss05_07_13)
        .Wait(150f).DoIf(IsHard, Burst).FireIf(IsHard, kBoss05_07_13)
        .Wait(200f).DoIf(IsHard, Burst).FireIf(IsHard, kBoss05_07_12)
        .Wait(120f).Fire(kBoss05_07_15, kEndless).FireIf(IsHard, kBoss05_07_11, 5)
        .Wait(380f).Do(Clear)
        .Wait(10f);

    private void ClawsAndCore(Timeline fight)
    {
        fight.Do(static _ => PaintSky(kWhiteout, kWhiteout)).Fire(kBoss05_07_08);
        // Hard has seven scratches and other levels three, and the core's second kBoss05_07_08
        // comes after 230 frames instead of 320. The single frame before one ScratchAcross makes
        // it strike almost together with the ScratchDown before it.
        if (IsHard)
        {
            fight
                .Wait(30f).Do(_ => ScratchDown(0f))
                .Wait(60f).Do(_ => ScratchRight(0f))
                .Wait(60f).Do(_ => ScratchAcross(0f))
                .Wait(80f).Fire(kBoss05_07_08)
                .Wait(30f).Do(_ => ScratchDown(0f))
                .Wait(10f).Do(_ => ScratchRight(0f))
                .Wait(60f).Do(_ => ScratchDown(20f))
                .Wait(1f).Do(_ => ScratchAcross(0f))
                .Wait(120f);
        }
        else
        {
            fight
                .Wait(120f).Do(_ => ScratchDown(0f))
                .Wait(120f).Do(_ => ScratchAcross(0f))
                .Wait(80f).Fire(kBoss05_07_08)
                .Wait(100f).Do(_ => ScratchRight(0f))
                .Wait(180f);
        }
        fight.Do(Clear).Wait(10f);
    }

    /// <summary>
    /// There is no Clear here, so the two endless emitters at the end fire on after the last step.
    /// Nor does AllowSlowDown follow; SetupDead calls StgKit.EnableJamSlow(true).
    /// </summary>
    private static void Finale(Timeline fight) => fight
        .DoIf(Difficulty == ApDifficulty.kVeryHard, ForbidSlowDown)
        .Do(static _ => Stage.ChangeBgColor(new Color4f(0.1f, 0.1f, 0.1f, 1f), Color4f.White, 60f, 1800f))
        .Do(Burst).Fire(kBoss05_07_12).Fire(kBoss05_07_13)
        .Wait(150f).Do(Burst).Fire(kBoss05_07_13)
        .Wait(200f).Do(Burst).Fire(kBoss05_07_12)
        .Wait(120f).Fire(kBoss05_07_11, kEndless)
        .Wait(120f).Fire(kBoss05_07_14, kEndless);

    // Steps

    private static void PaintSea()
    {
        Stage.ChangeBgColor(new Color4f(0.2f, 0.4f, 0.4f, 1f), new Color4f(0f, 1f, 0.9f, 1f), 60f, 700f);
        Stage.ChangeGridAlpha(0f, 60f, 1500f, GmStageDrawTypeFlag.kAll);
    }

    private static void PaintSky(Color4f top, Color4f bottom) => Stage.ChangeBgColor(top, bottom, 60f, 60f);

    /// <summary>What fires from the edges goes on.</summary>
    private static void Clear(GmEnemy core)
    {
        // The shots vanish outward from the core's present position, and the emitters go in the
        // same step, so that none fills the field again.
        GmDemo.VanishEmyBlt(core.GetGlobalPos2f());
        core.RemoveBltEmitterAll();
    }

    private static void Burst(GmEnemy core)
    {
        RingMiddle(core.GetGlobalPos2f());
        Shake(GeCameraEffectType.kRandomShakeM, 3f);
    }

    /// <summary>
    /// Each direction has an emitter of its own, so scratches in different directions can overlap.
    /// The offset moves a later scratch aside, as from CenterX to CenterX + 20, so that it does not
    /// repeat the same line.
    /// </summary>
    private void ScratchDown(float offset) => Scratch(0, kBoss05_07_00, new Vector2(CenterX + offset, -5f));

    private void ScratchRight(float offset) =>
        Scratch(1, kBoss05_07_01, new Vector2(-5f, StgEnvironment.WorldCenterY + offset));

    private void ScratchAcross(float offset) =>
        Scratch(2, kBoss05_07_02, new Vector2(StgEnvironment.WorldSizeW - 5f, offset - 5f));

    private void Scratch(int emitter, GmBlaType script, Vector2 pos)
    {
        m_emitters[emitter].Fire(script, pos);
        Shake(GeCameraEffectType.kRandomShakeM, 3f);
    }
}
