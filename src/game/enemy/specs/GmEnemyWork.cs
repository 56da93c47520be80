using System.Runtime.InteropServices;

namespace Quorvane.Game;

/// <summary>Four words in which a kind remembers what it likes: as whole numbers, as numbers, or as two places.</summary>
[StructLayout(LayoutKind.Explicit)]
public struct GmEnemyWork
{
    [FieldOffset(0)] public uint m_data_u32_0;
    [FieldOffset(4)] public uint m_data_u32_1;
    [FieldOffset(8)] public uint m_data_u32_2;
    [FieldOffset(12)] public uint m_data_u32_3;

    [FieldOffset(0)] public float m_data_f32_0;
    [FieldOffset(4)] public float m_data_f32_1;
    [FieldOffset(8)] public float m_data_f32_2;
    [FieldOffset(12)] public float m_data_f32_3;

    [FieldOffset(0)] public Vector2 m_data_p2f_0;
    [FieldOffset(8)] public Vector2 m_data_p2f_1;

    public void Clear() => this = default;
}
