/*
 * Holds shared constant vectors for 3D positions and directions, with no arithmetic.
 */
namespace Quorvane.Core;

public static class Vec3f
{
    public static readonly Vector3 Zero = new(0f, 0f, 0f);
    public static readonly Vector3 Up = new(0f, 1f, 0f);
    public static readonly Vector3 Forward = new(0f, 0f, 1f);
}
