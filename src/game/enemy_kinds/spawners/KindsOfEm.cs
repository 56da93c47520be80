using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>Unseen places where enemies come from.</summary>
internal static class KindsOfEm
{
    private const float kOnce = -1f;

    private static readonly EnemyKindTable s_kinds = new()
    {
        [kEmC01] = Place().Usually(Throw()),
        [kEmG00] = Place().Usually(Release()),
        [kEmG01] = Place().Usually(Release()),
        [kEmOF00] = Place().Usually(Release(every: 70f, speed: 1f)),
        [kEmOF01] = Place().Usually(Release(every: 70f, speed: 1f)),
        [kEmOG00] = Place().Usually(Release(every: 70f, speed: 1f)),
        [kEmGE02] = Place().Usually(Release(every: 60f, speed: 1f)),
    };

    /// <summary>
    /// All but EmC01: rows of enemies that leave along a heading (180 is down). Without a pause there is one row; with one
    /// they come until the place has left the field, so let it pass with the ground.
    /// </summary>
    public static EnemyOrders Release(
        float every = 20f, int count = 6, float pause = kOnce, float heading = 180f, float speed = 2.5f, bool isOnGround = false) =>
        Make(every, count, pause, heading, speed, isOnGround);

    /// <summary>EmC01: the same, but each dart aims for some frames before it flies off.</summary>
    public static EnemyOrders Throw(
        float every = 12f, int count = 6, float pause = kOnce, float heading = 180f, float after = 0f, bool isOnGround = false) =>
        Make(every, count, pause, heading, after, isOnGround);

    private static EnemyOrders Make(float every, int count, float pause, float heading, float second, bool isOnGround)
    {
        float ground = isOnGround ? 1f : 0f;
        return new EnemyOrders(
            [every, count, pause, heading, second, ground], [every, count, pause, 360f - heading, second, ground]);
    }

    private static EnemyKind Place() => Unbreakable(GmEmyAppearanceType.kEm);
}
