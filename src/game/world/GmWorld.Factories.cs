/*
 * Each factory method asks the object's class to create it, with the depth from GmWorldDefinition
 * unless the caller gives one, then adds it to the list of its kind and returns it. Enemies also
 * get the result of GmBossCores.Make for their type, and all their overloads meet in Add. Creating
 * an object by its class alone would leave it out of the world's lists. Items, and player shots
 * without a ship type, also read m_player, so the player must exist before them.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Everything that lives is born here: made, laid at the depth of its class, and put into its list.</summary>
public sealed partial class GmWorld
{
    public GmEnemy CreateEnemy(GmEnemyType type, Vector2 pos) => CreateEnemy(type, pos, GmWorldDefinition.kZOrder_Enemy);

    public GmEnemy CreateEnemy(GmEnemyType type, Vector2 pos, float posz) =>
        Add(GmEnemy.Create(type, new Point3f(pos, posz), GmBossCores.Make(type)));

    /// <summary>
    /// The core is chosen by m_type, so the spec must name its type.
    /// </summary>
    public GmEnemy CreateEnemy(in GMS_ENEMY_CREATE_SPEC spec) =>
        Add(GmEnemy.Create(spec, GmWorldDefinition.kZOrder_Enemy, GmBossCores.Make(spec.m_type)));

    // Parts and companions, in the frame of their parent. None without one.

    public GmEnemy? CreateEnemy(GmEnemyType type, Point3f pos, StgObject? parent) =>
        parent == null ? null : Add(GmEnemy.CreateAsChild(parent, type, pos, GmBossCores.Make(type))!);

    /// <summary>
    /// CreateAsChild may return null by its signature; the check of the parent is what the
    /// assertion relies on.
    /// </summary>
    public GmEnemy? CreateEnemy(in GMS_ENEMY_CREATE_SPEC spec, StgObject? parent, float posz) =>
        parent == null ? null : Add(GmEnemy.CreateAsChild(parent, spec, posz, GmBossCores.Make(spec.m_type))!);

    /// <summary>
    /// Bullets, lasers, curved lasers and beams lie in four separate lists, and whatever concerns
    /// all enemy shots must visit each, as SetAllEnemyBulletWaitFlag does.
    /// </summary>
    public GmEmyBlt CreateEnemyBullet(
        StgObject? owner, Vector2 pos, float speed, int angle, bool canDestroyed, int appearance, GmBlaAttrFlag attr,
        bool isSimple)
    {
        var pos3 = new Point3f(pos, GmWorldDefinition.kZOrder_EnemyBullet);
        GmEmyBlt blt = GmEmyBlt.Create(owner, pos3, speed, angle, canDestroyed, appearance, attr, isSimple);
        m_enemy_bullet_array.Add(blt);
        return blt;
    }

    public GmEmyLaser CreateEmyLaser(
        StgObject? owner, Vector2 pos, float speed, int angle, Vector2 initSize, Vector2 size, Vector2 sizeVel,
        int appearance, GmBlaAttrFlag attr)
    {
        var pos3 = new Point3f(pos, GmWorldDefinition.kZOrder_EnemyLaser);
        GmEmyLaser laser = GmEmyLaser.Create(owner, pos3, speed, angle, initSize, size, sizeVel, appearance, attr);
        m_enemy_laser_array.Add(laser);
        return laser;
    }

    public GmEmyLaserCurve CreateEmyLaserCurve(
        StgObject? owner, Vector2 pos, float speed, int angle, Vector2 size, int count, int appearance,
        BulletObjectLaserCurveType type, GmBlaAttrFlag attr)
    {
        var pos3 = new Point3f(pos, GmWorldDefinition.kZOrder_EnemyLaserCurve);
        GmEmyLaserCurve laser = GmEmyLaserCurve.Create(owner, pos3, speed, angle, size, count, appearance, type, attr);
        m_enemy_laser_c_array.Add(laser);
        return laser;
    }

    /// <summary>
    /// Takes no speed, unlike the lasers; three times shape its course instead.
    /// </summary>
    public GmEmyBeam CreateEmyBeam(
        StgObject? owner, Vector2 pos, int angle, Vector2 initSize, Vector2 size, Vector2 sizeVel,
        float ready, float delay, float lifeSpan, int appearance, GmBlaAttrFlag attr)
    {
        var pos3 = new Point3f(pos, GmWorldDefinition.kZOrder_EnemyBeam);
        GmEmyBeam beam = GmEmyBeam.Create(
            owner, pos3, angle, initSize, size, sizeVel, ready, delay, lifeSpan, appearance, attr);
        m_enemy_beam_array.Add(beam);
        return beam;
    }

    /// <summary>Without a ship type the shot is one of the type that flies now.</summary>
    public GmPlyBlt CreatePlayerBullet(
        StgObject? owner, Vector2 pos, float speed, int angle, GmPlyBltType type,
        ApPlayerType plyType = ApPlayerType.kNone, GmPlyBltFlag flag = 0)
    {
        // Settled before Create, so that the shot keeps this type even if the player's changes
        // later.
        if (plyType == ApPlayerType.kNone) plyType = m_player.PlyType;
        var pos3 = new Point3f(pos, GmWorldDefinition.kZOrder_PlayerBullet);
        GmPlyBlt blt = GmPlyBlt.Create(owner, pos3, speed, angle, type, plyType, flag);
        // Both kinds of explosion go into a list of their own, so a loop over m_ply_blt_array
        // doesn't meet them.
        bool isExplosion = type is GmPlyBltType.kExplosion or GmPlyBltType.kExplosionBomb;
        (isExplosion ? m_ply_blt_exp_array : m_ply_blt_array).Add(blt);
        return blt;
    }

    public GmItem CreateItem(GmItemType type, Vector2 pos, bool isGround)
    {
        var pos3 = new Point3f(pos, GmWorldDefinition.kZOrder_Item);
        // The bonus is decided at birth: an item made while the player is bombing gets it, one
        // made just after doesn't.
        GmItem item = GmItem.Create(type, pos3, isGround, isSpBonus: m_player.IsBombing());
        m_item_array.Add(item);
        return item;
    }

    /// <summary>
    /// With a parent the position is relative to it, otherwise it is in the play-field. Set Color
    /// and LifeTime on the result: the pooled particle still has its former colour, and its life
    /// starts at -1, by which Update would divide the alpha.
    /// </summary>
    public GmParticle CreateParticleAdd(GmParticleType type, Vector2 pos, StgObject? parent = null)
    {
        var pos3 = new Point3f(pos, GmWorldDefinition.kZOrder_Particle);
        GmParticle particle = GmParticle.Create(type, pos3, parent);
        m_particle_array_add.Add(particle);
        return particle;
    }

    /// <summary>
    /// The common end of the CreateEnemy overloads; it returns the enemy so that they can be single
    /// expressions.
    /// </summary>
    private GmEnemy Add(GmEnemy enemy)
    {
        m_enemy_array.Add(enemy);
        return enemy;
    }
}
