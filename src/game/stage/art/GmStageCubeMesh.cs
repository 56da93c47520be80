using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Joins cubes into one solid, the nearest first, since nothing is spent on what those hide. Faces that the camera can
/// never see are left out once and for all.
/// </summary>
internal static class GmStageCubeMesh
{
    private const float kHalfSize = 5f;
    private const float kCubeCullingDot = 0.3f; // the camera sways

    private static readonly Vector2[] s_whole = [new(0f, 0f), new(1f, 0f), new(1f, 1f), new(0f, 1f)];

    private static readonly Vector3[] s_normals =
        [-Vector3.UnitZ, Vector3.UnitZ, -Vector3.UnitY, Vector3.UnitY, Vector3.UnitX, -Vector3.UnitX];

    /// <summary>Faces show the cube's own picture, or the whole of a texture.</summary>
    public static VcgMesh Build(GmStageCubeData[] cubes, Vector3 ray, StgDrawEntity[] pictures, bool isWholeTexture)
    {
        ray = Vector3.Normalize(ray);
        Vector2[][] uv = Array.ConvertAll(pictures, picture => isWholeTexture ? s_whole : GetCorners(picture));
        var positions = new List<Vector3>();
        var normals = new List<Vector3>();
        var coordinates = new List<Vector2>();
        var indices = new List<int>();
        foreach (GmStageCubeData cube in cubes.OrderBy(cube => Vector3.Dot(cube.pos, ray)))
        {
            Matrix4x4 turn = Matrix4x4.CreateRotationY(cube.rotate * MathF.PI / 180f);
            foreach (Vector3 face in s_normals)
            {
                Vector3 normal = Vector3.Transform(face, turn);
                if (Vector3.Dot(normal, ray) >= kCubeCullingDot) continue;
                foreach (int corner in VcgDrawUtil.kRectIndices) indices.Add(positions.Count + corner);
                AddCorners(positions, cube.pos, normal, Vector3.Transform(GetUp(face), turn));
                for (int i = 0; i < s_whole.Length; i++) normals.Add(normal);
                coordinates.AddRange(uv[cube.texture]);
            }
        }
        return new VcgMesh { Positions = [.. positions], Normals = [.. normals], UV = [.. coordinates], Indices = [.. indices] };
    }

    private static void AddCorners(List<Vector3> positions, Vector3 center, Vector3 normal, Vector3 up)
    {
        Vector3 right = Vector3.Cross(up, normal); // of who looks at the face, in a left-handed space: to the left
        foreach (Vector2 corner in s_whole)
            positions.Add(center + kHalfSize * (normal - (corner.X * 2f - 1f) * right + (corner.Y * 2f - 1f) * up));
    }

    /// <summary>Where a picture on the face has its top.</summary>
    private static Vector3 GetUp(Vector3 face) => face.Y == 0f ? Vector3.UnitY : Vector3.UnitZ;

    /// <summary>From the lower left, against the clock; solids count from the picture's bottom.</summary>
    private static Vector2[] GetCorners(StgDrawEntity picture)
    {
        (Vector2 a, Vector2 b) = (picture.m_uv1, picture.m_uv2);
        return [new(a.X, 1f - b.Y), new(b.X, 1f - b.Y), new(b.X, 1f - a.Y), new(a.X, 1f - a.Y)];
    }
}
