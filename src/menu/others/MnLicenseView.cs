/*
 * Shows the licence texts in a dialog, one per page, wrapped to its width. Turn picks an entry of
 * MnLicense.All, reads its text and has AddParagraphs and AddWrapped fill m_lines with measured
 * lines. Update moves m_scroll by keys or finger and keeps it in range; Draw then puts out the
 * lines in view. Turn empties m_lines and resets the scroll together, so a new text begins at its
 * top.
 */
using System.Text;
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>The licences to read, one at a time. The text moves with the finger and with the keys for up and down.</summary>
public sealed class MnLicenseView : SysUIDialog
{
    private const float kTextHeight = 11;
    private const float kLineStep = 13;
    private const float kTextInset = 14;
    private const float kTextTop = 60; // from the upper edge
    private const float kTextBottom = 60; // from the lower edge
    private const float kKeyStep = 5 * kLineStep;
    private const int kShortLine = 50; // a line that ends earlier ends its paragraph

    private static readonly Vector2 kCenter = new(160, 254);
    private static readonly Vector2 kSize = new(300, 460);

    private readonly GeFontUnicode m_unicode_font;
    private readonly List<GeFontUnicode.RawString> m_lines = [];
    private int m_index;
    private float m_scroll;

    public MnLicenseView(GeFontUnicode font) : base(font, kCenter)
    {
        m_unicode_font = font;
        IsDrawMask = true;
        IsUpdateSelectedButtonAutomatically = false;
        BaseColor = CmnAppearance.kWindowBaseColor;
        FrameColor0 = CmnAppearance.kWindowFrameColor0;
        FrameColor1 = CmnAppearance.kWindowFrameColor1;
        MnCommon.AddArrows(this, Turn);
        Turn(0);
        Open(is_se: true);
    }

    private static float TextHeight => kSize.Y - kTextTop - kTextBottom;

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        if (SysGameControllerUtil.IsKeyDown()) m_scroll += kKeyStep;
        else if (SysGameControllerUtil.IsKeyUp()) m_scroll -= kKeyStep;
        else if (SysGameControllerUtil.IsKeyRight()) Turn(1);
        else if (SysGameControllerUtil.IsKeyLeft()) Turn(-1);
        else m_scroll -= SysScreen.ScreenToAppViewVec(VcgEvent.GetMove(VcgEventMouse.kLeft)).Y;
        // 100 lines allow 1300 - 340 = 960. 10 lines would give a negative limit, which the inner
        // Max raises to 0, since Clamp throws when its upper bound is below the lower.
        m_scroll = Math.Clamp(m_scroll, 0, Math.Max(m_lines.Count * kLineStep - TextHeight, 0));
        return true;
    }

    public override void Draw()
    {
        base.Draw();
        m_unicode_font.DrawAndClear();
        Vector2 corner = GetCenter() - GetWindowSize() / 2 + new Vector2(kTextInset, kTextTop);
        SysScreen.SetScissorAppViewRect(new Rect4f(corner.X, corner.Y, GetSize().X, TextHeight));
        m_unicode_font.SetHeight(kTextHeight, 0);
        int first = (int)(m_scroll / kLineStep);
        int last = Math.Min(first + (int)(TextHeight / kLineStep) + 2, m_lines.Count);
        for (int i = first; i < last; i++)
        {
            var pos = new Vector2(corner.X, corner.Y + (i + 0.5f) * kLineStep - m_scroll);
            CmnAppearance.Instance.DrawStringLeft(m_unicode_font, pos, m_lines[i]);
        }
        m_unicode_font.DrawAndClear();
        VcgDraw.SetScissor(false);
    }

    private void Turn(int by)
    {
        // The added length keeps the remainder from going negative: with six entries, one back
        // from 0 gives 5.
        m_index = (m_index + by + MnLicense.All.Length) % MnLicense.All.Length;
        MnLicense license = MnLicense.All[m_index];
        SetPageSpec(kSize, $"{license.Name} ({license.License})", "");
        m_scroll = 0;
        m_lines.Clear();
        byte[] file = VclFile.ReadPackagedFile(license.FileName) ?? Encoding.UTF8.GetBytes(CmnLocalization.kMissing);
        AddParagraphs(Encoding.UTF8.GetString(file).Split('\n'));
    }

    // The files are broken for wider pages.

    private void AddParagraphs(string[] lines)
    {
        var paragraph = new StringBuilder();
        foreach (string line in lines)
        {
            // Trim also takes the carriage return where lines end in CRLF. A line of hyphens
            // becomes empty and so ends the paragraph.
            string text = line.Trim().Trim('-'); // some files rule off their parts
            if (text.Length > 0) paragraph.Append(text).Append(' ');
            // Lines of 70 and 30 characters make one paragraph; an empty line after them adds an
            // empty row.
            if (text.Length >= kShortLine) continue;
            AddWrapped(paragraph.ToString());
            paragraph.Clear();
        }
        AddWrapped(paragraph.ToString());
    }

    private void AddWrapped(string paragraph)
    {
        // Widths are measured at the font's original height, so the 272 of room is scaled to it: a
        // height of 44 would give 1088.
        float room = (kSize.X - 2 * kTextInset) * m_unicode_font.OriginalHeight / kTextHeight;
        string line = "";
        foreach (string word in paragraph.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            string longer = line.Length == 0 ? word : $"{line} {word}";
            // A single word wider than the room still gets a line of its own, unbroken.
            if (line.Length > 0 && m_unicode_font.GetRawStringData(longer).Width > room)
            {
                m_lines.Add(m_unicode_font.GetRawStringData(line));
                longer = word;
            }
            line = longer;
        }
        m_lines.Add(m_unicode_font.GetRawStringData(line));
    }
}
