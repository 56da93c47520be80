/*
 * Shows what the backup file holds and lets the player overwrite it or restore from it. A push
 * opens a question through Ask; while that is in m_dialog, it takes over both updating and
 * drawing. A confirmed request goes to MnBackupData, which finishes it later, so Update watches
 * IsProcessing and FinishRequest then reports the result and closes the window. Whoever opened the
 * window reads IsRestore after the close to learn whether the data were replaced.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// Saves the progress as a backup or restores it. It asks before either, and warns when the side that would be lost holds
/// clearly more play time.
/// </summary>
public sealed class MnBackupDialog : SysUIDialog
{
    /// <summary>
    /// Counted at 60 frames a second: 3 * 60 * 60.
    /// </summary>
    private const ulong kPlayTimeMargin = 10800; // three minutes, in frames
    private const float kHigher = 170; // than other dialogs
    private const float kFirstTermY = -64; // from the restore button
    private const float kTermStep = 15;
    private const float kTermX = -40;
    private const float kValueX = -28;
    private const float kTermHeight = 14;
    private const int kButtonNum = 3;
    /// <summary>
    /// These indices follow the order of the AddButton calls; index 0 belongs to a button the base
    /// dialog already has.
    /// </summary>
    private const int kSaveButton = 1;
    private const int kRestoreButton = 2;

    private static readonly Vector2 kSaveButtonOffsetPos = new(0, -230);
    private static readonly Vector2 kRestoreButtonOffsetPos = new(0, -115);
    private static readonly Color4f kSaveColor = new(0, 0.8f, 0.35f);
    private static readonly Color4f kFontColor = new(0.4f);
    private static readonly Color4f kLineColor = new(0.4f);

    private readonly MnBackupData m_data = MnBackupData.Instance;
    private readonly GeFontUnicode m_unicode_font;
    private readonly SysUIButtonAppearance[] m_appearances = new SysUIButtonAppearance[kButtonNum]; // of the enabled buttons
    private SysUIDialog? m_dialog; // asks whether the player is sure
    /// <summary>
    /// Set along with a request and cleared by FinishRequest. While the constructor's Open reads
    /// the file both are false, so its end is not reported as a save or restore.
    /// </summary>
    private bool m_is_saving;
    private bool m_is_restoring;

    public MnBackupDialog(GeFontUnicode font) : base(font, CmnAppearance.kDialogCenter)
    {
        m_unicode_font = font;
        IsDrawMask = true;
        SetColors(this);
        // IsProcessing is true as soon as this returns, so UpdateButtonState below starts with the
        // buttons disabled.
        m_data.Open();
        SetPageSpec(CmnAppearance.kDialogSize + new Vector2(0, kHigher), GetText("Others_BackupDialog"), "");
        AddButtons();
        SetSelectedButtonIndex(kSaveButton);
        Open(is_se: true);
        UpdateButtonState();
    }

    /// <summary>Closed after the data were replaced.</summary>
    public bool IsRestore { get; private set; }

    public override bool Update(float elapsed)
    {
        // While a question is open this window stands still, and the outcome of a request waits
        // until the question has closed.
        if (m_dialog != null)
        {
            UpdateDialog(m_dialog, elapsed);
            return false;
        }
        // Read once, so that both tests below see the same state even if the request ends in
        // between.
        bool isProcessing = m_data.IsProcessing;
        if (!isProcessing) FinishRequest();
        // A window still in motion goes on to base.Update, since returning here would halt its
        // animation. The indicator comes up when the motion is over.
        if (isProcessing && !IsAnimation())
        {
            SysUIActivityIndicator.Show("Processing...");
            UpdateButtonState();
            return false;
        }
        SysUIActivityIndicator.Hide();
        if (!base.Update(elapsed)) return false;
        UpdateButtonState();
        return true;
    }

    public override void Draw()
    {
        if (m_dialog != null)
        {
            m_dialog.Draw();
            return;
        }
        base.Draw();
        ApplyWindowScissor();
        DrawTerm(0, GetText("Others_BackupDialog_Date"), m_data.GetTimeStampString());
        DrawTerm(1, "App Ver.", m_data.GetAppVersionString());
        DrawTerm(2, GetText("Others_BackupDialog_PlayTime"), m_data.GetPlayTimeString());
        // The lines must be drawn out before the scissor is lifted, or they would no longer be
        // clipped to the window.
        m_unicode_font.DrawAndClear();
        VcgDraw.SetScissor(false);
    }

    public override void TearDown()
    {
        base.TearDown();
        // A question may still be open when the screen is left.
        SafeTearDown(ref m_dialog);
        SysUIActivityIndicator.Hide();
    }

    private static string GetText(string key) => CmnLocalization.GetStringMenu(key);

    private static void SetColors(SysUIDialog dialog)
    {
        dialog.BaseColor = CmnAppearance.kWindowBaseColor;
        dialog.FrameColor0 = CmnAppearance.kWindowFrameColor0;
        dialog.FrameColor1 = CmnAppearance.kWindowFrameColor1;
    }

    // Buttons

    private void AddButtons()
    {
        var save = new SysUIButton(GetText("Others_BackupDialog_Save"), m_unicode_font)
        {
            FontSize = new Vector2(0, 16), FontColor = kSaveColor, LineColor = kSaveColor, FontColorShadow = Color4f.Black,
            BaseColorTop = Color4f.Black,
        };
        save.SetEventPush(_ => AskForSave());

        SysUIButton reset = CmnAppearance.ButtonForReset(m_unicode_font);
        var restore = new SysUIButton(GetText("Others_BackupDialog_Restore"), m_unicode_font);
        // Copies the whole look of the save button first; the reset button's colours then go on
        // top, so the order matters.
        restore.SetAppearance(save);
        restore.FontColor = reset.FontColor;
        restore.FontColorShadow = reset.FontColorShadow;
        restore.LineColor = reset.LineColor;
        restore.BaseColorTop = reset.BaseColorTop;
        restore.SetEventPush(_ => AskForRestore());

        AddButton(save, kSaveButtonOffsetPos);
        AddButton(restore, kRestoreButtonOffsetPos);
        // Taken after the colours are final, because Enable returns to these looks.
        for (int i = 0; i < kButtonNum; i++) m_appearances[i] = GetButton(i).GetAppearance();
    }

    private void UpdateButtonState()
    {
        bool isReady = !m_data.IsProcessing && !IsAnimation();
        // Restoring also needs a backup that was read; the other two buttons wait just for the
        // request and the animation.
        for (int i = 0; i < kButtonNum; i++) Enable(i, isReady && (i != kRestoreButton || m_data.IsAvailableCloudData()));
    }

    private void Enable(int index, bool isEnabled)
    {
        SysUIButton button = GetButton(index);
        button.EnableEvent = isEnabled;
        // The stored look comes back first. That undoes an earlier greying, and the grey below is
        // laid over a known state.
        button.SetAppearance(m_appearances[index]);
        if (isEnabled) return;
        button.FontColor = kFontColor;
        button.LineColor = kLineColor;
        button.FontColorShadow = button.BaseColorTop = button.BaseColorBtm = Color4f.WhiteA0;
    }

    private void DrawTerm(int row, string term, string value)
    {
        // Rows 0, 1 and 2 lie 64, 49 and 34 above the restore button's position. Terms end 40 left
        // of it and values begin 28 left of it, which lines up the colons.
        Vector2 pos = GetButton(kRestoreButton).Pos + new Vector2(0, kFirstTermY + row * kTermStep);
        m_unicode_font.SetHeight(kTermHeight, 0);
        CmnAppearance.Instance.DrawStringRight(m_unicode_font, pos + new Vector2(kTermX, 0), term);
        CmnAppearance.Instance.DrawStringLeft(m_unicode_font, pos + new Vector2(kValueX, 0), $":  {value}");
    }

    // Questions

    private void AskForSave() => Ask(
        "Others_Backup_ConfirmSaveText", "Others_Backup_SaveButtonLabel", "Others_Backup_SaveConfirmText",
        isLoss: static (backup, present) => present + kPlayTimeMargin < backup, () =>
        {
            // Save raises IsProcessing before it returns, so Update can't take the request for
            // finished before it has run.
            m_data.Save();
            m_is_saving = true;
        });

    /// <summary>
    /// The test is strict: with a backup of 100000 frames, a present time of 110800 brings no
    /// warning, 110801 does. AskForSave compares the other way round.
    /// </summary>
    private void AskForRestore() => Ask(
        "Others_Backup_ConfirmRestoreText", "Others_Backup_RestoreButtonLabel", "Others_Backup_RestoreConfirmText",
        isLoss: static (backup, present) => backup + kPlayTimeMargin < present, () =>
        {
            m_data.Restore();
            m_is_restoring = true;
        });

    /// <summary>
    /// Button 0 declines and button 1 agrees. Agreeing leads to the request at once, or by way of a
    /// warning when isLoss finds that too much play time would go.
    /// </summary>
    private void Ask(string text, string yesLabel, string warning, Func<ulong, ulong, bool> isLoss, Action request)
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        SysUIDialog dialog = MnCommon.MakeDialog(m_unicode_font, "", GetText(text));
        SetColors(dialog);
        SysUIButton yes = MnCommon.AddYes(dialog, () =>
        {
            // Judged at the push, with the present play time of that moment. Without a backup the
            // first number is 0, so a first save brings no warning.
            if (isLoss(m_data.GetPlayTimeOnCloud(), ApMain.Instance.PlayTime)) Warn(dialog, warning, request);
            else Go(dialog, request);
        });
        yes.SetLabel(GetText(yesLabel));
        // Declining is selected from the start, so that a hasty press of the decide key changes
        // nothing.
        dialog.SetSelectedButtonIndex(0);
        dialog.GetButton(0).SetEventPush(_ => Go(dialog, request: null));
        dialog.Open(is_se: true);
        m_dialog = dialog;
    }

    private static void Warn(SysUIDialog dialog, string text, Action request)
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        CmnSound.PlaySe(CmnSeType.kSysAlarm);
        MnCommon.SetDialogPage(dialog, GetText("Others_Backup_CautionTitle"), GetText(text));
        // Replaces the push that led here, which would bring up the warning again. Button 0 keeps
        // its push and still declines.
        dialog.GetButton(1).SetEventPush(_ => Go(dialog, request));
        dialog.SetSelectedButtonIndex(0);
        dialog.Reopen();
    }

    private static void Go(SysUIDialog dialog, Action? request)
    {
        CmnSound.StopSe(CmnSeType.kSysAlarm);
        CmnSound.PlaySe(CmnSeType.kSysOk);
        // The request starts before the question closes, so its flag and IsProcessing are set by
        // the time this window is updated again. Null means the player declined.
        request?.Invoke();
        dialog.Close();
    }

    private void UpdateDialog(SysUIDialog dialog, float elapsed)
    {
        dialog.Update(elapsed);
        if (!dialog.IsClose) return;
        SafeTearDown(ref m_dialog);
        // Brings this window back after either answer; a request's result is looked at from the
        // next frame on.
        Reopen();
    }

    /// <summary>What failed was told already.</summary>
    private void FinishRequest()
    {
        if (!m_is_saving && !m_is_restoring) return;
        // After a failure IsRestore stays false, so the owner doesn't reload the screen, but the
        // window closes all the same.
        if (!m_data.IsError)
        {
            SysUISystemAlert.ShowAlert(null, GetText(m_is_saving ? "Others_Backup_SaveDone" : "Others_Backup_RestoreDone"));
            IsRestore = m_is_restoring;
        }
        // Cleared with the report, so that updates during the closing don't tell the result again.
        m_is_saving = m_is_restoring = false;
        Close();
    }
}
