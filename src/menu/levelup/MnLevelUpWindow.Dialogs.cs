/*
 * Answers the pushes on the rows and on the dialogs they bring up. A push on a row's price leads
 * through PushAdvance, with or without a question, to Advance, which raises and saves the level,
 * refreshes the list and may propose a tutorial. An explanation can lead on to the offer of a test
 * flight. Dialogs go onto m_dialogs, from which Update and Draw take the uppermost; what the
 * player accepts is left in TestFlight or TutorialStage for the owner to read.
 */
using System.Globalization;
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Game;
using Quorvane.Host;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Explaining an item, trying a ship out, raising a level, and what that opens.
public sealed partial class MnLevelUpWindow
{
    private const int kFirstProposedTutorial = 2; // from 0; the first two open by other means

    private static string GetText(string key) => CmnLocalization.GetStringMenu(key);

    /// <summary>A star in the list refers to the explanation, which needs none.</summary>
    private static string GetTitle(MnLevelUpItem item)
    {
        // "Wide", a line break and "Shot*" become "Wide Shot"; whatever follows the star is cut as
        // well.
        string label = item.Item.GetLabel().Replace(StringExtensions.kNewLine, ' ');
        int mark = label.IndexOf('*');
        return (mark >= 0 ? label[..mark] : label).Trim();
    }

    private SysUIDialog Push(SysUIDialog dialog)
    {
        MnNotice.SetLook(dialog);
        dialog.Open(is_se: true);
        m_dialogs.Push(dialog);
        return dialog;
    }

    // Explanations

    private void OpenInfo(MnLevelUpItem item)
    {
        // The label can't be null here: a row without one has no info button to call this.
        SysUIDialog dialog = MnCommon.MakeDialog(m_unicode_font, GetTitle(item), item.Item.GetInfoLabel()!);
        ApPlayerType ship = CmnLvUp.GetUnlockPlayerType(item.Type);
        if (ship >= 0)
        {
            MnCommon.AddYes(dialog, () => OpenTestFlight(ship)).SetLabel("PLAY");
            dialog.GetButton(0).SetLabel(GetText("Cmn_OK"));
        }
        Push(dialog);
    }

    private void OpenTestFlight(ApPlayerType ship)
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        string title = GetText("LvUp_TestFlightDialogTitle%0").Replace("{0}", ApDefinition.GetLocalizedPlayerTypeName(ship));
        SysUIDialog dialog = MnCommon.MakeDialog(m_unicode_font, title, GetText("LvUp_TestFlightDialogText"));
        MnCommon.AddYes(dialog, () =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            // Records the wish and no more; the flight itself is up to the window's owner.
            TestFlight = ship;
        });
        Push(dialog);
    }

    // Levels

    private void PushAdvance(MnLevelUpItem item)
    {
        if (m_button_check is not { IsOn: true })
        {
            Advance(item);
            return;
        }
        CmnSound.PlaySe(CmnSeType.kSysOk);
        SysUIDialog dialog = MnCommon.MakeDialog(m_unicode_font, GetTitle(item), GetOffer(item.Item));
        MnCommon.AddYes(dialog, () =>
        {
            dialog.Close();
            Advance(item);
        });
        Push(dialog);
    }

    private static string GetOffer(CmnLvUpItem item)
    {
        // An item at level 2 with a price of 30 gives its explanation, a blank line, the text for
        // 2 to 3, and "30 AP". An item of one level skips the level text.
        string text = item.GetInfoLabel() is { } info ? info + "\n\n" : "";
        if (item.GetMaxLv() > 1)
        {
            text += GetText("LvUp_LevelUp%0->%1")
                .Replace("{0}", Write(item.GetLv())).Replace("{1}", Write(item.GetLv() + 1)) + "\n";
        }
        return text + Write(item.GetRequiredAp()) + " AP";

        static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);
    }

    private void Advance(MnLevelUpItem item)
    {
        // Has to be read before the level is raised, as the difference tells what was opened:
        // 0b0011 before and 0b0111 after leave 0b0100, which is index 2.
        uint tutorials = GetUnlockedTutorials();
        CmnLvUp.Instance.Advance(item.Type);
        CmnSound.PlaySe(CmnSeType.kSysExtend, vol: 0.75f);
        if (item.Type == CmnLvUpType.kOthers_SwitchPlayerType)
            ApMain.Instance.SetOthersSaveFlag(ApOthersSaveFlag.kSelectedPlyTypeOnGameSettings, isOn: false);
        ApMain.Instance.WriteSaveData(SysSaveDataType.kLvUp);
        ApPlayerType ship = CmnLvUp.GetUnlockPlayerType(item.Type);
        if (ship >= 0) HostAnalytics.SendEvent("UnlockPlayerType", "player_type", ApDefinition.GetLocalizedPlayerTypeName(ship));

        ShowNewItems();
        ProposeTutorial(GetUnlockedTutorials() & ~tutorials);
    }

    /// <summary>A level can bring further items into the list.</summary>
    private void ShowNewItems()
    {
        // Has to count by the same test as MakeItems, or the rows would be made anew without need.
        // With an equal count the old rows stay, and PlaceItems makes them ask again whether they
        // can advance.
        int num = MnLevelUp.GetLvUpTypes(m_category, m_player_type)
            .Count(static type => CmnLvUp.Instance.ItemFor(type).CanDisplay());
        if (num != m_items.Count) MakeItems();
        PlaceItems();
    }

    /// <summary>Bit i: the tutorial of index i is open.</summary>
    private static uint GetUnlockedTutorials()
    {
        const int kTutorials = 10;
        uint flags = 0;
        for (int i = 0; i < kTutorials; i++)
            if (ApMain.Instance.IsUnlockedTutorialStage(ApDefinition.GetStage(ApGameMode.kTutorial, i))) flags |= 1u << i;
        return flags;
    }

    private void ProposeTutorial(uint opened)
    {
        // Takes the highest bit, so 0b1100 proposes index 3 alone. Log2 gives 0 for 0, which the
        // next line turns away, so "nothing opened" needs no check of its own.
        int index = BitOperations.Log2(opened);
        if (index < kFirstProposedTutorial) return;
        ApStage stage = ApDefinition.GetStage(ApGameMode.kTutorial, index);
        m_dialogs.Push(new MnNotice("", GetText($"LvUp_Tutorial{index + 1}_Text"))
        {
            Accept = () =>
            {
                CmnSound.PlaySe(CmnSeType.kSysOk);
                TutorialStage = stage;
            },
        }.Open(m_unicode_font));
    }
}
