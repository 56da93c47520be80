/*
 * Shows five copies of one ring mesh through a GmStageSolid, with a GmStageFloor that rises and
 * sinks among them. Update advances the turn and the swell and places the rings; the solid copies
 * those places before the main loop, and Draw asks for them to be drawn. The order in Draw
 * matters: solid rings first, then the sheet of glass, then the grid. TearDown ends the solid's
 * copying and disposes of the mesh.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Rings of hexagons, one above the other over a floor of glass, that turn against each other.</summary>
public sealed class GmStageHexRingArt
{
    private const int kRings = 5;
    private const int kLowestRing = -1;
    private const float kRingDistance = 15f;
    private const float kTurn = 0.0625f;
    private const float kFloorSpeed = 0.1f;
    private const float kFloorSwell = 7f;
    private const int kFloorSwellSpeed = 33;
    private const float kHazeStrength = 0.6f;

    private readonly VcgMesh? m_mesh = VcgMeshFile.Load("Model/hex_ring");
    private readonly GmStageSolid m_model;
    private readonly uint m_texture_base;
    private readonly uint m_texture_world;
    private bool m_is_world;
    private float m_model_fade;
    private float m_time;
    private float m_rotate_y;

    /// <summary>Make it on the main thread.</summary>
    public GmStageHexRingArt()
    {
        m_model = new GmStageSolid(m_mesh, kRings);
        // Without a GmMain this is 0, and the solid then shows the light alone.
        m_texture_world = GmMain.Instance?.GetWorldFocusRenderTexture().Texture ?? 0;
        StgDrawEntity entity = CmnResource.Instance.GetStageDrawEntity(CmnStageResourceType.kHexRing, isFromPool: true);
        m_texture_base = entity.m_texture_index;
        // The entity comes from a pool, so its texture index is read before it is given up.
        entity.TearDown();
        ChangeTexture(isWorld: false);
        Floor = new GmStageFloor(80f, 132f, -38f, 16) { Color = LightColor with { a = 0.75f }, GridColor = LightColor };
    }

    public GmStageFloor Floor { get; }

    /// <summary>1 shows the light alone, without a texture.</summary>
    public float ModelFade
    {
        get => m_model_fade;
        set => m_model_fade = VclMath.Clamp(value, 0f, 1f);
    }

    /// <summary>In degrees: down and around.</summary>
    public Vector2 LightDir { get; set; } = new(51.4f, 105.8f);

    public Color4f LightColor { get; set; } = new(0.043f, 0.522f, 0.604f, 1f);

    /// <summary>What the depth fades into.</summary>
    public Color4f Haze { get; set; }

    public float ModelScale { get; set; } = 1f;

    public Point3f ModelTranslate { get; set; } = new(0f, 0f, 30f);

    public float ModelRotateZ { get; set; }

    public void ChangeTexture(bool isWorld)
    {
        m_is_world = isWorld;
        m_model.Texture = isWorld ? m_texture_world : m_texture_base;
    }

    public void Update(float elapsed)
    {
        // The picture of the play is requested anew at each update, but only while it can be seen:
        // at a fade of 1 the light covers it.
        if (m_is_world && m_model_fade < 1f && GmMain.Instance != null) GmMain.Instance.ReqRenderFocusRT = true;
        m_time += elapsed;
        m_rotate_y = (m_rotate_y + elapsed * kTurn) % 360f;
        Floor.Y = kFloorSwell * VclMath.Sin((int)(kFloorSwellSpeed * m_time));
        Floor.Update(elapsed, kFloorSpeed);
        for (int i = 0; i < kRings; i++) PlaceRing(i);
    }

    /// <summary>With the art's camera applied.</summary>
    public void Draw(bool onlyGrid)
    {
        // The grid alone ignores depth, so nothing drawn earlier can hide it.
        VcgDraw.SetDepthFunc(onlyGrid ? VcgGraphicsFuncType.kDisabled : VcgGraphicsFuncType.kLEqual);
        VcgDraw.SetDepthWrite(!onlyGrid);
        if (!onlyGrid)
        {
            // The alpha set in Haze is not used; the strength is fixed here for rings and floor
            // alike.
            Color4f haze = Haze with { a = kHazeStrength };
            m_model.Draw(m_model_fade, LightColor, LightDir, haze);
            // The sheet is still tested against the rings, but leaves no depth of its own.
            // Otherwise grid lines that dip below it on their waves would be cut off.
            VcgDraw.SetDepthWrite(false);
            Floor.DrawSheet(haze);
        }
        Floor.DrawGrid();
    }

    public void TearDown()
    {
        // The solid only borrows the mesh, which was loaded here and is disposed of here.
        m_model.TearDown();
        m_mesh?.Dispose();
    }

    /// <summary>Every other ring turns the other way, in half the light.</summary>
    private void PlaceRing(int ring)
    {
        bool isLit = ring % 2 == 0;
        float strength = isLit ? 1f : 0.5f;
        Color4f color = m_is_world ? GmStageSolid.Mirror(LightColor) : LightColor;
        // The solid takes the alpha as the fade between texture and light, not as opacity.
        var light = new Color4f(color.r * strength, color.g * strength, color.b * strength, m_model_fade * strength);
        // Rings 0 to 4 stand at -15, 0, 15, 30 and 45 from ModelTranslate.y. The scale is then
        // applied to the whole position too, so the gaps grow with the rings.
        var pos = new Vector3(
            ModelTranslate.x, ModelTranslate.y + kRingDistance * (ring + kLowestRing), ModelTranslate.z);
        var rotation = new Vector3(0f, isLit ? m_rotate_y : -m_rotate_y, ModelRotateZ);
        m_model.Place(ring, rotation, ModelScale, pos * ModelScale, light);
    }
}
