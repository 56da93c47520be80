using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

// What all enemies of a play share.
public partial class GmEnemy
{
    private const float kMusicBeatDuration = 30f;

    /// <summary>The life value that applies; negative: the second one, by rank.</summary>
    private static int s_enemy_spec_life_index;

    private static GMS_ENEMY_SPEC_TABLE[] s_spec_table = [];
    private static GMS_ENEMY_APPEARANCE_SPEC[] s_app_spec = [];
    private static float s_rank;
    private static bool s_enable_music_beat;
    private static float s_beat_timer;
    private static float s_beat_timer_rate;

    /// <summary>Draws those above the ship in grey.</summary>
    public static bool IsMono { private get; set; }

    public static void OnStartGame(
        GMS_ENEMY_SPEC_TABLE[] spec_table, GMS_ENEMY_APPEARANCE_SPEC[] app_spec, StgDrawEntity back_glow_1,
        StgDrawEntity back_glow_2, StgDrawEntity back_glow_1L, StgDrawEntity back_glow_2L)
    {
        s_spec_table = spec_table;
        s_app_spec = app_spec;
        s_back_glow_draw_entity_1 = back_glow_1;
        s_back_glow_draw_entity_2 = back_glow_2;
        s_back_glow_draw_entity_1L = back_glow_1L;
        s_back_glow_draw_entity_2L = back_glow_2L;
        GmEnemyBodies.OnStartGame();
    }

    public static void OnExitGame()
    {
        s_enable_music_beat = false;
        s_beat_timer = 0f;
        s_beat_timer_rate = 0f;
        IsMono = false;
    }

    public static void SetEnemySpecLifeIndex(int index) => s_enemy_spec_life_index = index;

    /// <summary>Of the extra modes, from 0 to 1.</summary>
    public static void SetRank(float rank) => s_rank = rank;

    /// <summary>Once a frame. Enemies swell on the beat while there is music.</summary>
    public static void UpdateMusicBeat(bool enable, bool isOnBeat)
    {
        s_enable_music_beat = enable;
        s_beat_timer = isOnBeat ? kMusicBeatDuration : s_beat_timer - 1f;
        s_beat_timer_rate = MathF.Max(s_beat_timer / kMusicBeatDuration, 0f);
    }

    /// <summary>The life value of a way of playing.</summary>
    public static int GetLifeIndex(GmSpec spec)
    {
        if (spec.m_is_extra) return -1;
        return spec.GameMode is ApGameMode.kTestFlight or ApGameMode.kTrueChapter or ApGameMode.kChallenge ? 1 : 0;
    }
}
