/*
 * Draws enemy shots from the bottom up in the order of DrawEnemyShots, with the sorted buckets
 * deciding what lies below the bullets and what above. The lines and warnings come last and use
 * the unsorted lists, so they lie over both heights. Beams are first marked as hidden or not, then
 * drawn in passes that run across all the buckets of the call. The marks are stored on the beams
 * themselves and must be fresh before the first pass.
 */
using Quorvane.App;

namespace Quorvane.Game;

// Enemy shots, the most dangerous on top.
public sealed partial class GmWorld
{
    /// <summary>
    /// Numbers must match the indices that SortEnemyBeams chooses.
    /// </summary>
    private const int kWeakBeams = 0;
    private const int kBeams = 1;
    private const int kHighBeams = 2;

    private enum BeamPass
    {
        kBackGlow,
        kLayer1,
        kMain,
        kFrontGlow,
        kFrontGlowLayer1,
        /// <summary>
        /// Ends the loop over the passes, which run in the order declared here. A new pass goes
        /// before it and needs a case in Prepare and Draw, whose defaults serve kFrontGlowLayer1.
        /// </summary>
        kNum,
    }

    private void DrawEnemyShots()
    {
        bool hasGlow = GraphicsQuality > (int)ApGraphicsQuality.kLowest;
        DrawEnemyBeams(kWeakBeams, kBeams);
        // Brings the ship back above the lower beams but leaves it below lasers and bullets.
        if (IsDrawn(GmWorldDrawFlag.kPlayer)) m_player.DrawAgain();
        DrawEnemyLasers(0, hasGlow);
        GmEmyBlt.Draw(m_enemy_bullet_drawing_array);
        DrawEnemyBeams(kHighBeams, kHighBeams);
        DrawEnemyLasers(1, hasGlow);
        DrawEach(m_enemy_laser_c_array.Buffer);
        if (hasGlow) GmEmyLaser.DrawLine(m_enemy_laser_array.Buffer);
        GmEmyLaser.DrawWarnings(m_enemy_laser_array.Buffer);
        GmEmyBeam.DrawWarnings(m_enemy_beam_array.Buffer);
    }

    private void DrawEnemyLasers(int bucket, bool hasGlow)
    {
        VclBuffer<GmEmyLaser> lasers = m_enemy_laser_drawing_array[bucket];
        if (hasGlow) GmEmyLaser.DrawBackGlow(lasers, bucket);
        GmEmyLaser.DrawCore(lasers, bucket);
    }

    /// <summary>Each pass covers all beams before the next begins, so that beams melt into one another.</summary>
    private void DrawEnemyBeams(int firstBucket, int lastBucket)
    {
        for (int i = firstBucket; i <= lastBucket; i++) MarkHiddenBeams(m_enemy_beam_drawing_array[i]);
        // For buckets 0 and 1 this gives the glow of 0, the glow of 1, then the next layer of 0,
        // and so on.
        for (BeamPass pass = 0; pass < BeamPass.kNum; pass++)
        {
            for (int i = firstBucket; i <= lastBucket; i++) DrawEnemyBeams(m_enemy_beam_drawing_array[i], pass);
        }
    }

    private void MarkHiddenBeams(VclBuffer<GmEmyBeam> beams)
    {
        for (int i = 0; i < beams.Count; i++)
        {
            GmEmyBeam beam = beams[i];
            // Written anew on every call, so a beam that comes back into view is drawn again. The
            // passes then read the mark and needn't repeat the range test.
            beam.IsNotDraw =
                beam.IsRemoving || GmWorldDefinition.IsOutOfWorldRange(DrawingAreaTL, DrawingAreaBR, beam.Rect);
        }
    }

    private static void DrawEnemyBeams(VclBuffer<GmEmyBeam> beams, BeamPass pass)
    {
        if (beams.Count == 0) return;
        // One beam sets up the pass for its whole bucket; the first does so even if it is hidden
        // itself.
        Prepare(beams[0], pass);
        for (int i = 0; i < beams.Count; i++)
        {
            if (!beams[i].IsNotDraw) Draw(beams[i], pass);
        }
    }

    private static bool Prepare(GmEmyBeam beam, BeamPass pass) => pass switch
    {
        BeamPass.kBackGlow => beam.PresetDrawBackGlow(),
        BeamPass.kLayer1 => beam.PresetDrawLayer1(),
        BeamPass.kMain => beam.PresetDraw(),
        BeamPass.kFrontGlow => beam.PresetDrawFrontGlow(),
        _ => beam.PresetDrawFrontGlowLayer1(),
    };

    private static void Draw(GmEmyBeam beam, BeamPass pass)
    {
        switch (pass)
        {
            case BeamPass.kBackGlow:
                beam.DrawBackGlow();
                break;
            case BeamPass.kLayer1:
                beam.DrawLayer1();
                break;
            case BeamPass.kMain:
                beam.Draw();
                break;
            case BeamPass.kFrontGlow:
                beam.DrawFrontGlow();
                break;
            default:
                beam.DrawFrontGlowLayer1();
                break;
        }
    }
}
