namespace Quorvane.Stg;

/// <summary>What an object looks like: a picture of some size, and where its centre lies from the object.</summary>
public sealed class StgDrawEntity : VclObjectPoolItem
{
    public uint m_texture_index; // 0 without a texture
    public Vector2 m_size;
    public Vector2 m_size_inv; // a wanted size times this is the scale to draw with
    public Vector2 m_original_size; // of the source image
    public Vector2 m_offset;
    public Vector2 m_uv1; // upper left, counted from the picture's top
    public Vector2 m_uv2;
    public float m_poly_sprite_rect_size;

    public StgDrawEntity() => ResetFields();

    public void ResetFields()
    {
        m_texture_index = 0;
        m_size = Vec2f.Zero;
        m_offset = Vec2f.Zero;
        m_uv1 = Vec2f.Zero;
        m_uv2 = Vec2f.One;
    }

    public void TearDown() => ReturnToPool();

    public static void SafeTearDown(ref StgDrawEntity? entity)
    {
        entity?.TearDown();
        entity = null;
    }
}
