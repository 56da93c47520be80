using System.Runtime.CompilerServices;

namespace Quorvane.Framework;

public static partial class VcgDraw
{
    /// <summary>Records line vertices already written to the stream; each pair is a line.</summary>
    public static void Draw2dLine(int count)
    {
        if (count <= 0) return;
        VcgVertexStream line = s_recording.Line;
        Record(VcgDrawCommandType.kLine, line.Count, count);
        line.Count += count;
    }

    /// <summary>Records lines, a pair of vertices each.</summary>
    public static void Draw2dLine(VcgVertex2d[] vertices, int count)
    {
        WriteVertices(s_recording.Line, vertices, count);
        Draw2dLine(count);
    }

    /// <summary>Records triangles over primitive vertices already written; indices count from the first of them.</summary>
    public static void Draw2dPolygon(int vertexCount, int[] indices, int indexCount) =>
        RecordIndexed(VcgDrawCommandType.kPrim, s_recording.Prim, vertexCount, indices, indexCount);

    public static void Draw2dPolygon(VcgVertex2d[] vertices, int vertexCount, int[] indices, int indexCount)
    {
        WriteVertices(s_recording.Prim, vertices, vertexCount);
        Draw2dPolygon(vertexCount, indices, indexCount);
    }

    /// <summary>Records textured triangles over vertices already written; indices count from the first of them.</summary>
    public static void Draw2dTexture(int vertexCount, int[] indices, int indexCount) =>
        RecordIndexed(VcgDrawCommandType.kTex1, s_recording.Tex1, vertexCount, indices, indexCount);

    public static void Draw2dTexture(VcgVertex2dTex1[] vertices, int vertexCount, int[] indices, int indexCount)
    {
        VcgVertexStream stream = s_recording.Tex1;
        stream.Reserve(vertexCount);
        for (int i = 0, to = stream.Count; i < vertexCount; i++, to++)
        {
            ref readonly VcgVertex2dTex1 vertex = ref vertices[i];
            stream.Pos[to] = new Vector3(vertex.x, vertex.y, vertex.z);
            stream.Color[to] = vertex.c;
            stream.UV[to] = new Vector2(vertex.u1, 1f - vertex.v1);
        }
        Draw2dTexture(vertexCount, indices, indexCount);
    }

    /// <summary>Records textured rects already written to the stream.</summary>
    public static void Draw2dRectTexture(int count)
    {
        if (count <= 0) return;
        VcgVertexStream rects = s_recording.RectTex1;
        Record(VcgDrawCommandType.kRectTex1, rects.Count, count);
        rects.Count += count;
    }

    /// <summary>Records a callback. Program, blend, texture and everything else recorded before are current in it.</summary>
    public static void SetAction(VcgDrawAction action, int parameter)
    {
        AddDraw(VcgDrawCommandType.kAction, s_recording.Actions.Count, parameter);
        s_recording.Actions.Add(action);
        ForgetParameters(); // the callback may change them
    }

    private static void WriteVertices(VcgVertexStream stream, VcgVertex2d[] vertices, int count)
    {
        stream.Reserve(count);
        for (int i = 0, to = stream.Count; i < count; i++, to++)
        {
            ref readonly VcgVertex2d vertex = ref vertices[i];
            stream.Pos[to] = new Vector3(vertex.x, vertex.y, vertex.z);
            stream.Color[to] = vertex.c;
        }
    }

    private static void RecordIndexed(
        VcgDrawCommandType type, VcgVertexStream stream, int vertexCount, int[] indices, int indexCount)
    {
        if (vertexCount <= 0 || indexCount <= 0) return;
        VclBuffer<int> all = s_recording.Indices;
        Record(type, all.Count, indexCount);
        for (int i = 0; i < indexCount; i++) all.Add(stream.Count + indices[i]);
        stream.Count += vertexCount;
    }

    /// <summary>Extends the last command when that draws from the same stream with the same state.</summary>
    private static void Record(VcgDrawCommandType type, int first, int count)
    {
        VclBuffer<VcgDrawCommand> commands = s_recording.Commands;
        if (commands.Count > 0)
        {
            ref VcgDrawCommand last = ref commands.Array[commands.Count - 1];
            if (last.Type == type && (ForceAppend || HasCurrentState(last)))
            {
                last.Count += count;
                return;
            }
        }
        AddDraw(type, first, count);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool HasCurrentState(in VcgDrawCommand command) =>
        command.Program == Program && command.Blend == Blend && command.Texture == Texture;

    private static void AddDraw(VcgDrawCommandType type, int first, int count) => s_recording.Commands.Add(new VcgDrawCommand
    {
        Type = type, Program = Program, Blend = Blend, Texture = Texture, First = first, Count = count,
    });
}
