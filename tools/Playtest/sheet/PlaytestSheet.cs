using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Playtest;

/// <summary>
/// A whole play on one page: twelve pictures at even distances. How long a play lasts shows only at its end, so it takes
/// many, thins them out whenever there are too many, and at last chooses.
/// </summary>
public sealed class PlaytestSheet(PlaytestSubject subject)
{
    public const int kPictures = 12;

    private const int kColumns = 6;
    private const int kMostTaken = 96;
    private const int kFirstInterval = 30;
    private const int kWidth = 300;
    private const int kGap = 6;
    private const float kLabelHeight = 19f;
    private const uint kPriority = SysTaskOrder.kDrawOverScreen + 1;

    private static readonly Vector2 s_view = new(320, 568);
    private static readonly Vector2 s_labelPos = new(160, 534); // among the buttons, where nothing is to be seen

    private readonly List<(int Frame, HostImage Picture)> m_taken = [];
    private readonly VcgCamera m_camera = new(Vector2.Zero, s_view);
    private GalleryLabels? m_labels;
    private int m_interval = kFirstInterval;

    /// <summary>Writes the moment into every picture. Main thread, once the application has started.</summary>
    public void Start()
    {
        m_labels = new GalleryLabels();
        VcgMain.AddTask(new VcgTaskSimple(kPriority, VcgTaskAttr.kDraw | VcgTaskAttr.kSystem, "Playtest::label", DrawLabel));
    }

    public bool IsDue(int frame) => frame % m_interval == 0;

    public void Take(int frame, HostImage screen)
    {
        m_taken.Add((frame, screen.Resize(kWidth, kWidth * screen.Height / screen.Width)));
        if (m_taken.Count < kMostTaken) return;
        m_interval *= 2;
        m_taken.RemoveAll(taken => !IsDue(taken.Frame));
    }

    /// <summary>Nothing when the play was too short for any.</summary>
    public void Write(string file, int frames)
    {
        if (m_taken.Count == 0) return;
        int height = m_taken[0].Picture.Height;
        const int rows = kPictures / kColumns;
        var sheet = new HostImage(kColumns * (kWidth + kGap) - kGap, rows * (height + kGap) - kGap);
        int[] chosen = ChooseEven([.. m_taken.Select(static taken => taken.Frame)], frames);
        for (int i = 0; i < chosen.Length; i++)
            Paste(m_taken[chosen[i]].Picture, sheet, i % kColumns * (kWidth + kGap), (rows - 1 - i / kColumns) * (height + kGap));
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        File.WriteAllBytes(file, sheet.ToPng(alpha: false) ?? throw new IOException("The sheet could not be packed."));
    }

    /// <summary>The places of those nearest to the middles of twelve equal parts of the play.</summary>
    public static int[] ChooseEven(int[] taken, int frames)
    {
        var chosen = new int[kPictures];
        for (int i = 0; i < kPictures; i++)
        {
            double middle = (i + 0.5) * frames / kPictures;
            chosen[i] = Enumerable.Range(0, taken.Length).MinBy(place => Math.Abs(taken[place] - middle));
        }
        return chosen;
    }

    private void DrawLabel()
    {
        m_camera.UpdateAndApply();
        m_labels!.SetHeight(kLabelHeight);
        m_labels.Font.CatCenter(s_labelPos, subject.Moment);
        m_labels.DrawAndClear();
    }

    private static void Paste(HostImage picture, HostImage sheet, int x, int y)
    {
        const int bytes = 4;
        for (int row = 0; row < picture.Height; row++)
            picture.Pixels.AsSpan(row * picture.Width * bytes, picture.Width * bytes)
                .CopyTo(sheet.Pixels.AsSpan(((y + row) * sheet.Width + x) * bytes));
    }
}
