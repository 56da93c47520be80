/*
 * Checks that settings changed by keys reach the save file, and that a scaled and shifted game
 * keeps its place in windows of other sizes. For the first, a string of letters is played into a
 * MnSettingsWindow through PlayerHands, one letter for each call of Run. The window is then
 * closed, the file loaded again and one field compared with the table s_ways. Both tests change
 * state that others share, so they put it back before they end.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;
using Quorvane.Tests.Stg;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;
using Settings = Quorvane.App.SYS_SAVE_DATA_SYSTEM_RAW;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class SettingsTests(PlayRoom room)
{
    /// <summary>
    /// Five steps down and A open a page inside the window. The keys that follow count from the
    /// first entry of that page, so an L straight after it already changes a value.
    /// </summary>
    private const string kControls = "DDDDDA";
    private const string kScreen = "DDDDDDA";
    /// <summary>
    /// Frames given to each key, so that the window can finish moving before the next one arrives.
    /// </summary>
    private const int kAnimationFrames = 12;

    /// <summary>Keys from the settings window on, and what the file then holds.</summary>
    private static readonly Dictionary<string, (Func<Settings, float> Read, float Value)> s_ways = new()
    {
        ["L"] = (s => s.m_bgm_vol, 69),
        ["DR"] = (s => s.m_se_vol, 71),
        ["DDLL"] = (s => s.m_graphics_quality, (int)ApGraphicsQuality.kMedium),
        ["DDDR"] = (s => s.m_is_disp_touch, 1),
        ["DDDDR"] = (s => s.m_is_conserve_battery, 1),
        [kControls + "L"] = (s => s.m_touch_sensitivity, 90),
        [kControls + "DDDL"] = (s => s.m_bomb_control_type, (int)ApBombControlType.kButton),
        [kControls + "DDDLDARR"] = (s => s.m_bomb_button_pos[0], 56),
        [kControls + "DDDLDADDL"] = (s => s.m_bomb_button_scale, 99),
        [kScreen + "LL"] = (s => s.m_resolution_type, 9),
        [kScreen + "DRR"] = (s => s.m_aspect_type, (int)ApAspectType.kFree),
        [kScreen + "DRRDALLL"] = (s => s.m_view_scale.X, 97),
        [kScreen + "DDALLLDDDLL"] = (s => s.m_view_offset.Y, 48),
        [kScreen + "DDDR"] = (s => s.m_hud_is_inside, 0),
        [kScreen + "DDDDLLL"] = (s => s.m_hud_offset_y, -3),
        [kScreen + "DDDDDDADDR"] = (s => s.m_hud_pause_scale, 101),
        [kScreen + "DDDDDDADDRBDA"] = (s => s.m_hud_pause_scale, 100), // reset
    };

    /// <summary>
    /// The key strings serve as test data because the table's functions are looked up again inside
    /// the test.
    /// </summary>
    public static TheoryData<string> Ways => [.. s_ways.Keys];

    /// <summary>
    /// "DR" goes one entry down and one step right, and expects 71. The expected numbers count from
    /// the settings in force when the window opens, so they move if those change.
    /// </summary>
    [DisplayTheory]
    [MemberData(nameof(Ways))]
    public void ASettingLastsOnceTheWindowIsClosed(string keys) => room.RunRoad(() =>
    {
        MnBackupArchive before = MnBackupArchive.Make();
        try
        {
            var hands = new PlayerHands();
            var window = new MnSettingsWindow(is_pause_menu: false, CmnSound.GlobalBgmVol);
            // No key yet: these frames let the window open.
            Run(window, hands, null);
            foreach (char key in keys) Run(window, hands, key);
            while (!window.IsClose) Run(window, hands, 'B');
            window.TearDown();
            // Reads the file back, so the assertion sees what was written and not what was still
            // in memory.
            SysSave.Load();
            Assert.Equal(s_ways[keys].Value, s_ways[keys].Read(SysSave.SystemData.Raw));
        }
        finally
        {
            Assert.True(before.Apply());
        }
    });

    /// <summary>Who moves the game to the left edge at half its size finds it there in every window.</summary>
    [DisplayTheory]
    [InlineData(320, 568)]
    [InlineData(720, 1278)]
    [InlineData(1000, 800)]
    public void TheGameKeepsItsPlaceInAWindowOfAnotherSize(int width, int height) => room.Run(() =>
    {
        ApScreen screen = ApScreen.Instance;
        (Vector2 size, Vector2 scale, Vector2 offset) = (screen.ScreenSize, screen.GameWorldScale, screen.GameWorldOffsetPos);
        (screen.GameWorldScale, screen.GameWorldOffsetPos) = (new Vector2(50), new Vector2(0, 100));
        screen.SetScreenSize(new Vector2(width, height));
        // Measured before the shared screen is restored, and asserted only afterwards, so a failed
        // assertion leaves nothing changed.
        Rect4f game = screen.GetGameWorldViewport();
        (screen.GameWorldScale, screen.GameWorldOffsetPos) = (scale, offset);
        screen.SetScreenSize(size);

        Assert.Equal((0, 0), (game.x, game.y)); // counted from the bottom
        // The width has a range because the game may be wider than its 1.775 shape: at 1000 by 800
        // anything from about 224 to 501 passes.
        Assert.InRange(game.w, 0.5f * Math.Min(width, height / 1.775f) - 1, 0.5f * width + 1);
        // At 1000 by 800 the height limits the game, so half of 800 is 400; at 320 by 568 both
        // sides agree on 284.
        Assert.Equal(0.5f * Math.Min(height, width * 1.775f), game.h, 1f);
    });

    private static void Run(MnSettingsWindow window, PlayerHands hands, char? key)
    {
        if (key != null)
        {
            hands.Buttons.Add(key switch
            {
                'L' => Button.kDirLeft, 'R' => Button.kDirRight, 'D' => Button.kDirDown, 'A' => Button.kA, _ => Button.kB,
            });
        }
        for (int i = 0; i < kAnimationFrames && !window.IsClose; i++)
        {
            hands.Sample();
            // Cleared after the first sample, so a key is down for a single frame and released in
            // the next.
            hands.Buttons.Clear();
            GeCoroutine.RunPreMainLoop();
            window.Update(1);
            window.Draw();
            VcgDraw.Flip();
        }
    }
}
