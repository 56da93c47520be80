using System.Runtime.CompilerServices;

namespace Quorvane.Core;

// Arrays that lie within their record, for records whose bytes go to a file as they are.

[InlineArray(2)]
public struct InlineArray2<T>
{
    private T m_0;
}

[InlineArray(4)]
public struct InlineArray4<T>
{
    private T m_0;
}

[InlineArray(6)]
public struct InlineArray6<T>
{
    private T m_0;
}

[InlineArray(8)]
public struct InlineArray8<T>
{
    private T m_0;
}

[InlineArray(16)]
public struct InlineArray16<T>
{
    private T m_0;
}

[InlineArray(32)]
public struct InlineArray32<T>
{
    private T m_0;
}
