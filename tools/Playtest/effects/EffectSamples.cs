/*
 * Lists short scenes that set off effects of the game in a GmWorld, so that each can be watched by
 * itself. A sample with a one-argument lambda or a Begin method acts in frame 0 only and then just
 * runs on; one with a Play method is called in each frame and picks its moments from the frame
 * number. Helpers that take no world use GmWorld.Instance, so that has to be the world being
 * shown.
 */
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>The effects of a play in the order in which they are shown. Who adds one adds it here.</summary>
public static class EffectSamples
{
    private static readonly Vector2 s_center = new(160f, 200f);

    /// <summary>
    /// The number is how many frames a sample is watched, so it has to outlast what the sample
    /// starts: the charge lives 140 frames of 150, the ripples 85 of 90. A distortion shows only by
    /// what it bends, so those samples lay a pattern of items first.
    /// </summary>
    public static readonly EffectSample[] All =
    [
        new("Circles that grow", 90, world => Row(GmVfxType.kLineCircleS, GmVfxType.kLineCircleM, GmVfxType.kLineCircleL)),
        new("Circles that close", 120, world => Row(GmVfxType.kLineCircleCloseS, GmVfxType.kLineCircleCloseM, GmVfxType.kLineCircleCloseL)),
        new("Rings that invert", 70, world => Row(GmVfxType.kCircleReverseS, GmVfxType.kCircleReverseM, GmVfxType.kCircleReverseL)),
        new("Rings that close", 120, world => Row(GmVfxType.kCircleCloseReverseS, GmVfxType.kCircleCloseReverseM, GmVfxType.kCircleCloseReverseL)),
        new("Hits", 60, PlayHits),
        new("Items fall, pulse and are called", 240, PlayItems),
        new("Figures", 90, PlayFigures),
        new("A charge", 150, BeginCharge),
        new("Ripples over a pattern", 90, BeginRipples),
        new("Distortions over a pattern", 60, world =>
        {
            AddPattern(world);
            Row(GmVfxType.kCircleDistortionS, GmVfxType.kCircleDistortionM, GmVfxType.kCircleDistortionL);
        }),
        new("Distortions that close", 120, world =>
        {
            AddPattern(world);
            Row(GmVfxType.kCircleDistortionCloseS, GmVfxType.kCircleDistortionCloseM, GmVfxType.kCircleDistortionCloseL);
        }),
        new("A ring, its distortion and a wave of hexagons", 70, world =>
        {
            AddPattern(world);
            GmVfxHelper.CreateCircleReverseAndDistortion(s_center, 50f, 20f, 420f, 5f, 420f, 0, withHexMask: true, isPrior: true);
        }),
        new("Bursts of particles", 60, BeginBursts),
        new("Small enemies die", 90, (world, frame) => PlayDeaths(world, frame, GmEnemyType.kA00, 12)),
        new("Middling enemies die", 130, (world, frame) => PlayDeaths(world, frame, GmEnemyType.kA02, 2)),
    ];

    /// <summary>
    /// Sets the three sizes along a slanting line, so that they lie apart both sideways and in
    /// height.
    /// </summary>
    private static void Row(GmVfxType left, GmVfxType middle, GmVfxType right)
    {
        GmWorld.Instance.CreateVfx(left, new Vector2(60f, 120f));
        GmWorld.Instance.CreateVfx(middle, s_center);
        GmWorld.Instance.CreateVfx(right, new Vector2(250f, 320f));
    }

    private static void PlayHits(GmWorld world, int frame)
    {
        // Ten times within the 60 frames of the sample, from frame 0 to frame 54.
        if (frame % 6 != 0) return;
        GmVfxHelper.CreateHitHexVfx(new Vector2(60f, 200f));
        GmVfxHelper.CreateSmallHitHexVfx(new Vector2(130f, 200f));
        GmVfxHelper.CreateLineVfx(new Vector2(200f, 200f));
        // Four particles with angles 16384 apart. The share of the frame adds 24000 from one hit
        // to the next, so they do not fly the same ways each time.
        for (int i = 0; i < 4; i++) GmVfxHelper.CreateHitParticle(new Vector2(260f, 200f), new Color4f(0.6f, 1f, 0.8f), frame * 4000 + i * 16384);
    }

    private static void PlayItems(GmWorld world, int frame)
    {
        // Ten items in frames 0 to 36, the two kinds in turn, each 24 to the right of the last:
        // from X 30 to 246.
        if (frame < 40 && frame % 4 == 0)
            world.CreateItem(frame % 8 == 0 ? GmItemType.kScore_00 : GmItemType.kScore_01, new Vector2(30f + frame * 6f, 150f), isGround: false);
        if (frame == 0)
        {
            world.CreateItem(GmItemType.kBomb, new Vector2(100f, 250f), isGround: false);
            world.CreateItem(GmItemType.kSpMax, new Vector2(220f, 250f), isGround: false);
            world.CreateItem(GmItemType.kScore_00, new Vector2(160f, 300f), isGround: true);
        }
        // Late enough to have seen them fall and pulse, with 100 frames left to watch them come.
        if (frame == 140) world.AutoCollectItemAll();
    }

    /// <summary>
    /// Starts a new figure every 8 frames until its list is used up, five scores and six gains.
    /// Frame 32 shows 31250 and, at Y 282, the gain 250.1 with rank type 0, as the four types begin
    /// again. The bounds checks let the lists differ in length.
    /// </summary>
    private static void PlayFigures(GmWorld world, int frame)
    {
        uint[] scores = [50, 250, 960, 4200, 31250];
        float[] gains = [1.2f, 3.4f, 7.5f, 12.3f, 250.1f, 1024.9f];
        if (frame % 8 == 0 && frame / 8 < scores.Length)
            world.CreateVfx(GmVfxType.kScore, new Vector2(160f, 400f)).SetupScore(scores[frame / 8]);
        if (frame % 8 == 0 && frame / 8 < gains.Length)
            world.CreateVfx(GmVfxType.kScoreRankUp, new Vector2(100f, 90f + frame * 6f))
                .SetupScoreRankRate(gains[frame / 8], isLonger: false, (GmVfx.ScoreRankType)(frame / 8 % 4));
    }

    private static void BeginCharge(GmWorld world)
    {
        GmVfx charge = world.CreateVfx(GmVfxType.kAttract, s_center);
        charge.Color = new Color4f(1f, 0.5f, 0.2f);
        charge.SetLifeTime(140f);
    }

    private static void BeginRipples(GmWorld world)
    {
        AddPattern(world);
        AddRipple(GmVfxType.kPostEffect_Ripple, new Vector2(60f, 200f), 24f);
        AddRipple(GmVfxType.kPostEffect_Ripple, new Vector2(130f, 200f), 70f);
        AddRipple(GmVfxType.kPostEffect_RippleHQ, new Vector2(240f, 200f), 120f);
    }

    /// <summary>
    /// The size becomes the scale of the effect, so one type can be shown small and large side by
    /// side.
    /// </summary>
    private static void AddRipple(GmVfxType type, Vector2 pos, float size)
    {
        GmVfx ripple = GmWorld.Instance.CreateVfx(type, pos);
        ripple.Scale = Vec2f.New(size);
        ripple.SetLifeTime(85f);
    }

    private static void BeginBursts(GmWorld world)
    {
        GmParticleHelper.CreateRepulsion(new GmParticleHelper.RepulsionParam
        {
            pos = new Vector2(90f, 200f), radius = 10f, size = new Vector2(50f, 3f), dir_num = 16, sequence_num = 3, speed_min = 2f,
            speed_max = 8f, life_time_min = 20f, life_time_max = 50f, color = new Color4f(1f, 0.6f, 0.3f), alpha_from = 1f,
        });
        GmParticleHelper.CreateAttraction(new GmParticleHelper.AttractionParam
        {
            pos = new Vector2(230f, 200f), radius_min = 60f, radius_max = 90f, size = new Vector2(50f, 3f), dir_num = 16,
            sequence_num = 3, life_time_min = 20f, life_time_max = 50f, color = new Color4f(0.4f, 0.8f, 1f), alpha_to = 1f,
        });
    }

    /// <summary>
    /// Brings in one enemy per frame, then kills them one by one. The first 20 frames are kept free
    /// of deaths, so count must not exceed 20 if all are to be there before the first dies.
    /// </summary>
    private static void PlayDeaths(GmWorld world, int frame, GmEnemyType type, int count)
    {
        // Twelve enemies stand 20 apart, two stand 120 apart. The remainder scatters the heights
        // between 140 and 239: frames 0 to 3 give 140, 177, 214 and 151.
        if (frame < count) world.CreateEnemy(type, new Vector2(40f + frame * 240f / count, 140f + frame * 37 % 100));
        if (frame < 20) return;
        VclBuffer<GmEnemy> enemies = world.Enemies;
        // Frame 24 is the first that passes both tests and hits index 0, frame 30 hits index 1.
        // Damage equal to the life that is left kills at one blow.
        int next = (frame - 20) / 6;
        if (next < enemies.Count && frame % 6 == 0) enemies[next].Damage(enemies[next].Life);
    }

    /// <summary>Something that can be seen bending.</summary>
    private static void AddPattern(GmWorld world)
    {
        // Fifteen rows of ten, 32 apart sideways and 28 in height, from (16, 40) to (304, 432).
        // Item 37 is in column 7 of row 3, at (240, 124).
        for (int i = 0; i < 150; i++)
            world.CreateItem(GmItemType.kScore_00, new Vector2(16f + i % 10 * 32f, 40f + i / 10 * 28f), isGround: true);
    }
}
