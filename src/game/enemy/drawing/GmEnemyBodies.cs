/*
 * Keeps two lists of body data and two sets of counts per layer, with s_swap naming the pair being
 * filled. Add appends a body, EndLayer stores how many the layer got and queues Draw for it, and
 * Draw reads the other pair. Swap, hooked before the main loop by OnBoot, exchanges them. The
 * bodies of all layers lie in one list without a layer number, so layers must be ended in rising
 * order.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Bodies that are faded toward a colour, each toward its own. The update thread collects them layer by layer while the
/// main thread draws those of the frame before; between frames the two lists change places.
/// </summary>
public static class GmEnemyBodies
{
    private const int kLayers = (int)GmEmyDrawingPriority.kNum;
    private const int kCapacity = 128;
    private const float kShaded = 1f; // armour and lamps stay visible in the colour

    private static readonly VclBuffer<_BodyData>[] s_body_params = [new(kCapacity), new(kCapacity)];
    private static readonly int[][] s_body_count = [new int[kLayers], new int[kLayers]];
    /// <summary>
    /// Scratch space for the four corners, overwritten by each body drawn.
    /// </summary>
    private static readonly Vector2[] s_body_work_vec = new Vector2[4];
    private static readonly VcgDrawAction s_draw_body_action = Draw;
    private static readonly Action s_swap_action = Swap;

    private static int s_swap; // the list that the update thread fills
    private static uint s_body_texture;

    private struct _BodyData
    {
        public Point3f pos;
        public Vector2 size;
        public Vector2 offset;
        public int rotation;
        public uint color;
        public Vector2 uv1; // from the picture's bottom
        public Vector2 uv2;
        public Color4f fade;
    }

    public static void OnBoot() => GeCoroutine.PreMainLoopAction.Add(s_swap_action);

    public static void OnTerminate() => GeCoroutine.PreMainLoopAction.Remove(s_swap_action);

    /// <summary>All bodies share one texture.</summary>
    public static void OnStartGame()
    {
        // The entity is borrowed just to learn the texture index, then torn down. This must happen
        // before the first Draw, which binds that index.
        StgDrawEntity entity = CmnResource.Instance.GetEmyDrawEntity(GmEmyAppearanceType.kA, isFromPool: true);
        s_body_texture = entity.m_texture_index;
        entity.TearDown();
    }

    public static void Add(StgDrawEntity entity, Color4f fade)
    {
        GePolySprite body = entity.m_poly_sprite!;
        // The values are copied, since the enemy may move or go before the body is drawn. V is
        // flipped: 0.25 from the top becomes 0.75 from the bottom.
        s_body_params[s_swap].Add(new _BodyData
        {
            pos = body.Pos,
            size = body.TextureScale * body.TextureSize,
            offset = body.TextureScale * body.Offset,
            rotation = body.Rotation,
            color = body.TextureColor.ToU32(),
            uv1 = new Vector2(entity.m_uv1.X, 1f - entity.m_uv1.Y),
            uv2 = new Vector2(entity.m_uv2.X, 1f - entity.m_uv2.Y),
            fade = fade,
        });
    }

    /// <summary>Has the bodies that were added since the last layer drawn at this place.</summary>
    public static void EndLayer(int layer, int count)
    {
        s_body_count[s_swap][layer] = count;
        // An empty layer queues no draw call.
        if (count > 0) VcgDraw.SetAction(s_draw_body_action, layer);
    }

    private static void Swap()
    {
        s_swap = 1 - s_swap;
        // Clearing comes after the flip: this list has been drawn, while the other now waits to be
        // drawn.
        s_body_params[s_swap].Clear();
        Array.Clear(s_body_count[s_swap]);
    }

    private static void Draw(int layer)
    {
        VclBuffer<_BodyData> bodies = s_body_params[1 - s_swap];
        int[] counts = s_body_count[1 - s_swap];
        int first = 0;
        // Bodies of lower layers come first. With counts 2, 0, 3, layer 2 starts at index 2 and
        // draws indices 2 to 4.
        for (int i = 0; i < layer; i++) first += counts[i];
        VcgShader.SetProgram(VcgShaderProgram.kTexture0_Fade);
        VcgShader.SetBlendMode(VcgBlendMode.kNormal);
        VcgShader.BindTexture(s_body_texture);
        VcgShader.SetPass(0);
        VcgImmediate.Begin(VcgImmediateMode.kTriangles);
        for (int i = first; i < first + counts[layer]; i++) Draw(bodies.Array[i]);
        VcgImmediate.End();
    }

    private static void Draw(in _BodyData body)
    {
        Vector2[] c = s_body_work_vec;
        VcgVertexUtil.CalcRectVertices(body.pos.P2f, body.size, body.rotation, body.offset, c);
        VcgImmediate.Color(body.color);
        // The fade colour travels in two texture coordinates, red and green in 1, blue and alpha
        // in 2. Like the vertex colour, they stay current for the six vertices below.
        VcgImmediate.TexCoord(1, body.fade.r, body.fade.g);
        VcgImmediate.TexCoord(2, body.fade.b, body.fade.a);
        VcgImmediate.TexCoord(3, kShaded, 0f);
        float z = body.pos.z;
        // Two triangles, 0-1-2 and 2-3-0, share the diagonal on which uv1 and uv2 lie.
        AddCorner(c[0], z, body.uv1.X, body.uv1.Y);
        AddCorner(c[1], z, body.uv2.X, body.uv1.Y);
        AddCorner(c[2], z, body.uv2.X, body.uv2.Y);
        AddCorner(c[2], z, body.uv2.X, body.uv2.Y);
        AddCorner(c[3], z, body.uv1.X, body.uv2.Y);
        AddCorner(c[0], z, body.uv1.X, body.uv1.Y);
    }

    private static void AddCorner(Vector2 pos, float z, float u, float v)
    {
        // The coordinate must be set before the vertex that takes it.
        VcgImmediate.TexCoord(0, u, v);
        VcgImmediate.Vertex(pos.X, pos.Y, z);
    }
}
