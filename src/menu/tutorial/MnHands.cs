using Quorvane.App;
using Quorvane.Framework;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.Menu;

/// <summary>
/// What the player holds: mouse, keyboard or pad, whichever was used last. Tells by which text and picture a control is shown
/// there, with the buttons that the player has set.
/// </summary>
public sealed class MnHands
{
    private const string kMouse = "Mouse";
    private const string kKeyboard = "Key";
    private const string kPad = "Pad";

    private string m_device = kKeyboard;

    private static ApMain Settings => ApMain.Instance;

    /// <summary>Returns whether the player has taken up another device.</summary>
    public bool Update()
    {
        string before = m_device;
        VcgGameControllerInput controller = VcgGameController.GetPriorInput();
        if (VcgEvent.IsTouch(VcgEventMouse.kLeft) || VcgEvent.IsTouch(VcgEventMouse.kRight)) m_device = kMouse;
        else if (controller.IsAnyHeld) m_device = controller == VcgGameController.GetInput(0) ? kKeyboard : kPad;
        return m_device != before;
    }

    /// <summary>"tutorial_Pad_kR1.png", "tutorial_Mouse_kBomb.png"</summary>
    public string GetPicture(MnControl control) => m_device == kMouse
        ? $"tutorial_{kMouse}_{control}{GetMouseWay(control)}.png"
        : $"tutorial_{m_device}_{GetButton(control)?.ToString() ?? nameof(MnControl.kMove)}.png";

    /// <summary>Fills in what to do for a control wherever a text says {kBomb} or the like.</summary>
    public string Explain(string text)
    {
        for (MnControl control = MnControl.kMove; control <= MnControl.kSpecial; control++)
        {
            string place = $"{{{control}}}";
            if (text.Contains(place, StringComparison.Ordinal)) text = text.Replace(place, Explain(control));
        }
        return text;
    }

    private string Explain(MnControl control)
    {
        if (m_device == kMouse) return GetText($"{kMouse}_{control}{GetMouseWay(control)}");
        string text = GetText($"{m_device}_{control}");
        return GetButton(control) is { } button ? text.Replace("{0}", GetText($"{m_device}_{button}")) : text;
    }

    private static string GetText(string key) => CmnLocalization.GetStringTutorial(key);

    /// <summary>Some things are done by gestures or by buttons on the screen, as the player likes it.</summary>
    private static string GetMouseWay(MnControl control) => control switch
    {
        MnControl.kBomb when Settings.BombControlType == ApBombControlType.kButton => "_Button",
        MnControl.kSwitch when Settings.PlayerTypeSwitchType == ApPlayerTypeSwitchType.kDTap => "_Tap",
        MnControl.kSpecial when Settings.SPControlType == ApSpControlType.kButton => "_Button",
        MnControl.kSpecial when Settings.SPControlType == ApSpControlType.kBombButton => "_Bomb",
        _ => "",
    };

    /// <summary>None for directions, and for an action that has lost its button.</summary>
    private static Button? GetButton(MnControl control)
    {
        ApKeyConfig keys = Settings.KeyConfig;
        int button = control switch
        {
            MnControl.kShot => keys.m_shot,
            MnControl.kBomb => keys.m_bomb,
            MnControl.kSwitch => keys.m_switch,
            MnControl.kSpecial => keys.m_sp0,
            _ => -1,
        };
        return button < 0 ? null : (Button)button;
    }
}
