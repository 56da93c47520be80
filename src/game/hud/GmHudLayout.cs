using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// Where the HUD stands. Its space is the app view stretched along one side until it covers the whole screen. Components
/// keep to the edges of the screen, or to those of the game's rectangle and shrink with it, as the player likes.
/// Places are given as if that were the app view.
/// </summary>
public sealed class GmHudLayout
{
    private const float kTolerance = 0.01f;
    private const float kLeftAlign = 10;
    private const float kRightAlign = 310;
    private const float kSpColumnDistance = 12;

    private static readonly Vector2 kSpBarStartPos = new(0, 90);

    public GmHudLayout()
    {
        FrontRate = GetFrontHudAspectScale();
        FrontSize = SysScreen.kAppViewSize * FrontRate;
        Camera = new VcgCamera(Vec2f.Zero, FrontSize);
        Vector2 screen = VcgMain.GetScreenSize();
        TouchMatrix = SysScreen.GetScreenToWorldMatrix(new Rect4f(0, 0, screen.X, screen.Y), FrontSize);
        InsideRate = Vec2f.One;
    }

    public Vector2 FrontRate { get; }

    public Vector2 FrontSize { get; }

    public VcgCamera Camera { get; }

    public Matrix4x4 TouchMatrix { get; }

    public GmHudSpec Spec { get; private set; }

    /// <summary>The lower left corner of the game's rectangle.</summary>
    public Vector2 WorldBtmLeft { get; private set; }

    /// <summary>Units of the HUD for each of the game.</summary>
    public Vector2 InWorldRate { get; private set; }

    /// <summary>How much components shrink.</summary>
    public Vector2 InsideRate { get; private set; }

    private float OffsetY => FrontRate.Y * Spec.m_offset_y;

    public static Vector2 GetFrontHudAspectScale()
    {
        float screen = VclDevice.GetScreenAspect();
        float view = SysScreen.kAppViewSize.Y / SysScreen.kAppViewSize.X;
        return screen - view > kTolerance ? new Vector2(1, screen / view) : new Vector2(view / screen, 1);
    }

    public void SetSpec(in GmHudSpec spec) => Spec = spec;

    /// <summary>Once a frame, since the game's rectangle can be changed during a pause.</summary>
    public void FollowWorld()
    {
        Rect4f world = ApScreen.Instance.GetGameWorldViewport();
        Vector2 screen = VcgMain.GetScreenSize();
        WorldBtmLeft = SysScreen.ScreenToFullScreenAppViewPos(new Vector2(world.x, screen.Y - world.y)) * FrontRate;
        InWorldRate = new Vector2(world.w, world.h) / screen * FrontRate;
        InsideRate = Spec.m_is_inside ? InWorldRate : Vec2f.One;
    }

    /// <summary>A place in the game, by its distance from the lower left corner of the field.</summary>
    public Vector2 CalcInWorldPos(Vector2 offset) => WorldBtmLeft + offset * InWorldRate;

    /// <summary>What lies in the field under a place of the HUD.</summary>
    public Vector2 CalcFieldPos(Vector2 pos) => (pos - WorldBtmLeft) / InWorldRate + new Vector2(0, SysScreen.kAppViewSize.Y);

    public Vector2 CalcLeftComponentPos(Vector2 pos) => CalcPos(pos, kLeftAlign, kLeftAlign * FrontRate.X + pos.X);

    public Vector2 CalcRightComponentPos(Vector2 pos) => CalcPos(pos, kRightAlign, kRightAlign * FrontRate.X + pos.X);

    public Vector2 CalcCenterComponentPos(Vector2 pos) => CalcPos(pos, 0, FrontRate.X * pos.X);

    /// <summary>Where the two columns of special bars begin.</summary>
    public void CalcSpBarPos(out Vector2 start, out float rightX)
    {
        start = kSpBarStartPos;
        float end = SysScreen.kAppViewSize.X * FrontRate.X;
        if (Spec.m_is_inside)
        {
            start = WorldBtmLeft + (kSpBarStartPos - new Vector2(0, SysScreen.kAppViewSize.Y)) * InsideRate;
            end = WorldBtmLeft.X + SysScreen.kAppViewSize.X * InsideRate.X;
        }
        float distance = kSpColumnDistance * InsideRate.X;
        rightX = end;
        if (Spec.m_sp_bar_type == (byte)ApSpBarDispType.kLeftSide) rightX = start.X + distance;
        if (Spec.m_sp_bar_type == (byte)ApSpBarDispType.kRightSide) start.X = end - distance;
    }

    /// <summary>Offset of the whole HUD in its own units.</summary>
    public float ShiftY(float y) => y + OffsetY;

    private Vector2 CalcPos(Vector2 pos, float column, float outsideX)
    {
        Vector2 place = Spec.m_is_inside
            ? WorldBtmLeft + new Vector2(pos.X + column, pos.Y - SysScreen.kAppViewSize.Y) * InsideRate
            : new Vector2(outsideX, pos.Y);
        return new Vector2(place.X, ShiftY(place.Y));
    }
}
