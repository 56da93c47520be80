/*
 * Shows a set of pictures in a grid, each scaled to its cell with its name below. Setup fetches
 * them through the get delegate by index, and TearDown releases them. Draw works out place and
 * scale, then leaves the drawing to DrawPicture, which a derived page can override. Of builds such
 * a page from a run of consecutive enum values.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>All pictures of one kind, each as large as its cell allows.</summary>
public class PicturesPage(string title, int columns, string[] names, Func<int, StgDrawEntity> get) : GalleryPage
{
    private const float kTop = 34f;
    private const float kLabelHeight = 10f;
    private const float kFilled = 0.88f; // of the cell

    private readonly StgDrawEntity[] m_pictures = new StgDrawEntity[names.Length];

    public override string Title => title;

    protected int Count => names.Length;

    private float Width => 320f / columns;

    /// <summary>
    /// The division rounds the row count up: 10 names in 4 columns give (10 + 3) / 4 = 3 rows of
    /// 178 units.
    /// </summary>
    private float Height => (568f - kTop) / ((names.Length + columns - 1) / columns);

    public static PicturesPage Of<TType>(string title, int columns, int first, int count, Func<TType, StgDrawEntity> get)
        where TType : struct, Enum =>
        new(title, columns, [.. Enumerable.Range(first, count).Select(Name<TType>)], i => get(Value<TType>(first + i)));

    public override void Setup()
    {
        for (int i = 0; i < m_pictures.Length; i++) m_pictures[i] = get(i);
    }

    public override void TearDown()
    {
        foreach (StgDrawEntity picture in m_pictures) picture.TearDown();
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        for (int i = 0; i < m_pictures.Length; i++)
        {
            StgDrawEntity picture = m_pictures[i];
            // The integer division i / columns must come before the multiplication, as it yields
            // the row. With 4 columns, index 5 lands in column 1 of row 1, at x = 120.
            var at = new Vector2((i % columns + 0.5f) * Width, kTop + i / columns * Height + (Height - kLabelHeight) / 2f);
            // The smaller ratio keeps the picture's proportions: 100 x 50 in a space of 80 x 168
            // gives 0.704, not 2.96.
            Vector2 room = new Vector2(Width, Height - kLabelHeight) * kFilled / picture.m_size;
            DrawPicture(i, picture, at, MathF.Min(room.X, room.Y));
            labels.AddSmall(at.X, at.Y + Height / 2f - 1f, names[i], Width - 2f);
        }
    }

    protected virtual void DrawPicture(int index, StgDrawEntity picture, Vector2 at, float scale) =>
        DrawPlain(picture, at, scale, Color4f.White);

    internal static void DrawPlain(StgDrawEntity picture, Vector2 at, float scale, Color4f color)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.ForceAppend = false;
        VcgDraw.Texture = picture.m_texture_index;
        // With texture index 0 nothing is drawn, and just the name remains in the cell.
        if (picture.m_texture_index != 0) picture.Draw(at, 0f, scale, 0, color);
    }

    protected static TType Value<TType>(int number) where TType : struct, Enum => (TType)Enum.ToObject(typeof(TType), number);

    /// <summary>
    /// A value without a name in the enum comes out as its digits, so gaps in a range still get a
    /// label.
    /// </summary>
    protected static string Name<TType>(int number) where TType : struct, Enum => Value<TType>(number).ToString().TrimStart('k');
}
