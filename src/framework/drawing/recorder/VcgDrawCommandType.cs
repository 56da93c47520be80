namespace Quorvane.Framework;

internal enum VcgDrawCommandType : byte
{
    // Draws: First and Count are a range of their stream, or of the frame's indices into it.
    kLine,
    kPrim,
    kTex1,
    kRectTex1,

    /// <summary>First is the callback, Count its parameter.</summary>
    kAction,

    // Changes: First is a small value or the place of a larger one in the frame's lists.
    kBindFrameBuffer,
    kViewport,
    kScissor,
    kClear,
    kDepthFunc,
    kDepthWrite,
    kSetProjection,
    kPushProjection,
    kPopProjection,
    kMultMatrix,
    kPushMatrix,
    kPopMatrix,
    kTextureWrap,
    kParameter,
}
