using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Game.GmEmyBltDrawingPriority;

namespace Quorvane.Game;

/// <summary>What bullets look like. The number of a look has its shape in the low 16 bits and its colour above them.</summary>
public abstract partial class GmEmyBlt
{
    private const int kColorShift = 16;
    private const int kShapeMask = 0xFFFF;

    // By colour

    /// <summary>While they wait to become items.</summary>
    public static readonly Color4f[] kEmyBltChangeItemColor =
    [
        new(0.7f, 0f, 0.5f, 1f), new(0f, 0.32f, 1f, 1f), new(0.64f, 0f, 0.14f, 1f), new(0f, 0.6f, 0.5f, 1f),
        new(0.5f, 0f, 0.7f, 1f),
    ];

    public static readonly Color4f[] kFiringVfxColor =
    [
        new(1f, 0f, 1f, 0.75f), new(0f, 1f, 1f, 0.75f), new(1f, 0f, 0.18f, 0.75f), new(0f, 1f, 0.5f, 0.75f),
        new(0.65f, 0f, 0.88f, 0.75f),
    ];

    public static readonly Color4f kEmyBltBackGlowColorNotVanish = new(160f / 255f, 38f / 255f, 175f / 255f, 0f);

    private static readonly GeCollisionData kHittingCol_Tiny = MakeSquare(2f);
    private static readonly GeCollisionData kHittingCol_CommonSmall = MakeSquare(2.5f);
    private static readonly GeCollisionData kHittingCol_CommonMiddle = MakeSquare(3f);
    private static readonly GeCollisionData kHittingCol_CommonBig = MakeSquare(10f);

    /// <summary>By shape. The pulse is how far the picture grows and shrinks, and the angle it goes on by in a frame.</summary>
    private static readonly GmEmyBltSpec[] kEnemyBulletSpecTable =
    [
        new(32f, k3, kHittingCol_CommonSmall, 7f, 9f, 1809, 0, Attribute.kRotateDir), // kTriangle
        new(32f, k3, kHittingCol_Tiny, 7f, 5f, 2097, 0, Attribute.kRotateDir), // kEllipse
        new(32f, k2, kHittingCol_CommonSmall, 10f, 8f, 2097, 0, Attribute.kRotateDir), // kV
        new(32f, k0, kHittingCol_CommonMiddle, 10f, 10f, 1809, 1553), // kCircle
        new(16f, k6, kHittingCol_Tiny, 7f, 7f, 3377, 897) { IsStretchedInTurns = true }, // kMini
        new(32f, k3, kHittingCol_CommonSmall, 6f, 6f, 2609, 2801), // kEllipseFat
        new(32f, k6, kHittingCol_Tiny, 5f, 5f, 3633, 1393), // kKome
        new(32f, k0, kHittingCol_CommonMiddle, 10f, 10f, 2097, 2321), // kCircle2
        new(16f, k5, kHittingCol_Tiny, 6f, 6f, 3377, 4912), // kRectangle
        new(16f, k0, kHittingCol_Tiny, 10f, 10f, 2097, 0, Attribute.kNotDraw | Attribute.kHarmless), // kNoTexture
        new(32f, k5, kHittingCol_Tiny, 4f, 3f, 1585, 0, Attribute.kRotateDir), // kEllipseThin
        new(86f, k1, kHittingCol_CommonBig, 10f, 10f, 1585, 305), // kBigCircle
        new(16f, k0, kHittingCol_Tiny, 10f, 10f, 2097, 0, Attribute.kHarmless), // kSign
        new(86f, k4, kHittingCol_CommonBig, 10f, 10f, 1585, 305), // kBigCircleF
        new(16f, k5, kHittingCol_Tiny, 6f, 6f, 3377, 4912), // kRectangle2
    ];

    private sealed record GmEmyBltSpec(
        float Side, GmEmyBltDrawingPriority DrawingPrio, GeCollisionData Col, float PulseWidth, float PulseHeight,
        int PulseSpeed, int Spin, Attribute Attr = 0)
    {
        public readonly Vector2 Size = new(Side);

        /// <summary>Width and height grow one after the other.</summary>
        public bool IsStretchedInTurns { get; init; }
    }

    public static int MakeAppearance(GmEmyBltAppearanceType type, GmEmyBltColorType color) =>
        (int)type | (int)color << kColorShift;

    /// <summary>A script without a look of its own may name none: such shots are small.</summary>
    public static GmEmyBltAppearanceType AppearanceToAppearanceType(int appearance)
    {
        int shape = appearance & kShapeMask;
        return shape < (int)GmEmyBltAppearanceType.kNum ? (GmEmyBltAppearanceType)shape : GmEmyBltAppearanceType.kMini;
    }

    public static GmEmyBltColorType AppearanceToColorType(int appearance)
    {
        uint color = (uint)appearance >> kColorShift;
        return color < (uint)GmEmyBltColorType.kNum ? (GmEmyBltColorType)color : GmEmyBltColorType.kMagenta;
    }

    public static CmnEmyBltResourceType GetResourceType(GmEmyBltAppearanceType type, GmEmyBltColorType color) =>
        (CmnEmyBltResourceType)((int)color + (int)type * (int)GmEmyBltColorType.kNum);

    private static GeCollisionData MakeSquare(float side) =>
        new(GeCollisionType.kRect, new GeCollisionRect(new Vector2(side)));
}
