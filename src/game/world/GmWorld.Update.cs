/*
 * Runs one frame: hits first, then elapsed is split into world time and player time, then come the
 * level script, the displays and the objects, and last the drawing and the cameras. With world
 * time at 0 the level and the stage stand still, while the ship and its shots can go on with
 * player time. Objects are updated in the order player, enemies and their shots, player shots,
 * items, effects, so each group sees what the earlier ones did in this frame.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// One frame of the world, in its fixed order.
public sealed partial class GmWorld
{
    private static readonly Color4f kDamageColor = new(1f, 0.5f, 0.5f, 1f);

    private readonly GmHit m_hit = new();
    private bool m_is_skip_hitting;
    private bool m_is_enemy_music_beat;

    /// <summary>Nothing touches any more once the play has ended.</summary>
    public void Update(float elapsed, bool isGameEnd)
    {
        Moods.UpdateSound(elapsed);
        UpdateHitting(elapsed, isGameEnd);

        // A hit may have stopped time in this very frame.
        (float worldElapsed, float playerElapsed) = Speed.ShareOut(elapsed);

        NotifyAttackedEnemy();
        Moods.ApplySeVol();
        CmnSound.UpdateTransposeTimer(worldElapsed);
        if (worldElapsed > 0f) UpdateLevel(worldElapsed);
        // Gets the undivided elapsed, so it runs on while world time stands still.
        GmDemo.Instance.Update(elapsed);
        GameInfo.Update(worldElapsed);
        GmEmyLaser.UpdateSystem();
        if (worldElapsed > 0f) Moods.UpdateMaskColor(worldElapsed);
        // One moving clock is enough. The other side is then updated with 0, which still clears
        // its removed objects out of the lists.
        if (worldElapsed > 0f || playerElapsed > 0f) UpdateObjects(worldElapsed, playerElapsed);

        ApplyDrawing();
        SortForDrawing();
        UpdateCameras();
    }

    /// <summary>Objects touch where the last frame left them.</summary>
    private void UpdateHitting(float elapsed, bool isGameEnd)
    {
        // Comes before the skip flag is read, so frames in which time stands still don't use it
        // up.
        if (Speed.GetGameSpeed() * elapsed <= 0f) return;
        if (isGameEnd || m_is_skip_hitting)
        {
            // The flag costs one round of hits: objects move later in this frame, and the next one
            // tests them again.
            m_is_skip_hitting = false;
            return;
        }
        m_hit.Run(
            m_player, m_ply_blt_array.Buffer, m_ply_blt_exp_array.Buffer, m_ply_h_laser_array.Buffer, m_item_array.Buffer,
            m_enemy_array.Buffer, m_enemy_bullet_array.Buffer, m_enemy_laser_array.Buffer, m_enemy_laser_c_array.Buffer,
            m_enemy_beam_array.Buffer);
        m_is_skip_hitting = Speed.GetGameSpeed() <= 0f; // nobody is hit twice before they could move
    }

    /// <summary>
    /// Reports one enemy a frame at most, the first in list order that was hit and has a LifeMax
    /// above 0.
    /// </summary>
    private void NotifyAttackedEnemy()
    {
        const StgObject.Attribute hit = StgObject.Attribute.kAttacked | StgObject.Attribute.kDamaged;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (!enemies[i].HasAttr(hit) || enemies[i].LifeMax <= 0f) continue;
            GmMain.Instance.NotifyAttacked(enemies[i]);
            return;
        }
    }

    private void UpdateObjects(float elapsed, float playerElapsed)
    {
        bool isMusicPlaying = Music.IsPlayingSafe;
        Timing timing = Music.NearSafe;
        // True only in the frame in which the nearest timing has changed to the start of a beat,
        // so a beat is signalled once and not for as long as it lasts.
        bool isOnBeat = isMusicPlaying && Music.IsNearChangedSafe && timing.Unit == 0;
        bool isEvenBeat = isOnBeat && timing.Beat % 2 == 0;
        // The first beat of bars 0, 2, 4 and so on.
        bool isEvenBar = isOnBeat && timing.Beat == 0 && timing.Bar % 2 == 0;

        StgObject.SetDefaultParam(kDamageColor, kDamageColor);
        StgObject.SetCommonParam(m_stage.GlowColor, m_stage.BgColorBottom);
        // This is the speed that UpdateStage set in the last frame; the new one is set after the
        // objects have moved.
        StgObject.Scroll = new Vector2(0f, m_stage.ScrollSpeed);
        m_is_enemy_music_beat = isEvenBeat;
        GmEnemy.UpdateMusicBeat(isMusicPlaying, isEvenBeat);
        if (m_spec.m_is_extra) GmEnemy.SetRank(GmEndlessMode.Instance.getRankReq());

        m_player.Update(playerElapsed);
        // Follows the player's update, so items are given the ship as it is in this frame.
        SetItemParam(Music.IsOddBeatSafe);
        GmPlyBlt.SetCommonParam();

        UpdateEnemySide(elapsed);
        UpdatePlayerSide(playerElapsed);
        UpdateList(m_item_array, elapsed, GmWorldDefinition.kAliveAreaL);
        UpdateVfx(elapsed);
        // Comes after the enemy list was swept, so a target removed in this frame is already known
        // as such.
        ForgetRemovedHomingTarget();
        if (elapsed > 0f) UpdateStage(elapsed, isMusicPlaying, isEvenBar);
    }

    private void SetItemParam(bool isMusicBeat)
    {
        GmItem.SetCommonParam(m_player, isMusicBeat);
        // In kTrueChapter items keep their normal color even when the shadow is drawn.
        bool isInShadow = m_spec.GameMode != ApGameMode.kTrueChapter && GmMain.Instance.IsDrawShadow();
        GmItem.ItemColor = isInShadow ? kItemColorInShadow : kItemColor;
    }

    /// <summary>
    /// Enemies go first, so a shot that they fire now is in its list before that list is updated
    /// and moves in the same frame. The wave also runs before the shot lists, which then take up
    /// what it changed.
    /// </summary>
    private void UpdateEnemySide(float elapsed)
    {
        UpdateList(m_enemy_array, elapsed, GmWorldDefinition.kAliveArea);
        ShotWave.Update(elapsed);
        HexMask.Update(elapsed);
        HexMaskSub.Update(elapsed);
        UpdateList(m_enemy_bullet_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_enemy_laser_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_enemy_laser_c_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_enemy_beam_array, elapsed, GmWorldDefinition.kAliveArea);
    }

    /// <summary>
    /// Runs on player time, so the ship's shots fly on when only the world has stopped.
    /// </summary>
    private void UpdatePlayerSide(float elapsed)
    {
        m_player.UpdateAfter(elapsed);
        UpdateList(m_ply_blt_array, elapsed, GmWorldDefinition.kAliveAreaL);
        UpdateList(m_ply_blt_exp_array, elapsed, GmWorldDefinition.kAliveAreaL);
        UpdateList(m_ply_h_laser_array, elapsed, GmWorldDefinition.kAliveArea);
    }

    private void UpdateVfx(float elapsed)
    {
        UpdateList(m_vfx_circle_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_vfx_circle_rev_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_vfx_tex_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_vfx_font_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_vfx_post_effect_lv0_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_vfx_post_effect_lv1_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateList(m_vfx_front_array, elapsed, GmWorldDefinition.kAliveArea);
        UpdateParticles(m_particle_array_add, elapsed);
    }

    /// <summary>
    /// UpdateObjects passes its even-bar flag as isOnBeat, so the stage hears of the first beat of
    /// every other bar and not of each beat.
    /// </summary>
    private void UpdateStage(float elapsed, bool isMusicPlaying, bool isOnBeat)
    {
        m_stage.UpdateMusicBeat(isMusicPlaying, isOnBeat);
        m_stage.Update(elapsed);
        // The stage has already moved with the old speed; the new one counts from the next frame.
        Moods.UpdateScrollSpeed(elapsed);
        m_stage.ScrollSpeed = Moods.ScrollSpeed;
    }
}
