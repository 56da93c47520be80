/*
 * Update looks for enemies and enemy bullets that overlap the area and moves Alpha one step
 * towards faint or full, to be read when that part is drawn.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Lets a part of the HUD grow faint while enemies or shots are under it.</summary>
public sealed class GmHudShade
{
    private const float kFaint = 0.3f;
    private const float kStep = 0.07f; // of alpha in a frame
    private const int kFramesBetween = 4; // looks

    private int m_wait;
    private bool m_is_covering;

    public float Alpha { get; private set; } = 1f;

    public void Update(Rect4f area)
    {
        // The wait passes 4, 3, 2, 1 and then 0, so one call in five looks; the others go on with
        // the last answer.
        if (m_wait-- <= 0)
        {
            m_wait = kFramesBetween;
            GmWorld world = GmWorld.Instance;
            m_is_covering = HasAnyIn(world.Enemies, area) || HasAnyIn(world.EnemyBullets, area);
        }
        Alpha = m_is_covering ? MathF.Max(Alpha - kStep, kFaint) : MathF.Min(Alpha + kStep, 1f);
    }

    private static bool HasAnyIn<T>(VclBuffer<T> objects, Rect4f area) where T : StgObject
    {
        for (int i = 0; i < objects.Count; i++)
        {
            Rect4f rect = objects[i].Rect;
            // Rectangles that merely touch do not count.
            if (rect.x < area.x + area.w && rect.x + rect.w > area.x && rect.y < area.y + area.h && rect.y + rect.h > area.y)
                return true;
        }
        return false;
    }
}
