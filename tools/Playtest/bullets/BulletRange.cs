/*
 * Runs one bullet script over and over and keeps the shots it makes. The constructor binds the
 * emitter to this object twice: as its owner, for the place, and as its delegate, for what a
 * script asks, such as aim, rank, chance and new shots. Update moves the emitter first and the
 * shots after it. Whatever the emitter or the actions of a shot create comes back through the
 * Create methods and ends in Add, which puts it into the list that Update, Draw and TearDown go
 * through.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>A field with one gun and one target, where a bullet script can be looked at without a play.</summary>
public sealed class BulletRange : IBulletEmitterOwner, IBulletEmitterDelegate
{
    private const float kTop = 90f;
    private const float kBottom = 460f;
    private const float kMiddle = 160f;
    private const float kSway = 60f; // of the target to both sides
    private const int kSwayPerFrame = 180; // angle

    /// <summary>
    /// Larger than the 320 by 568 view of BulletScene, so that a shot is out of the picture before
    /// it is dropped for its place.
    /// </summary>
    private static readonly Rect4f s_field = new(-50f, -100f, 420f, 718f);

    // What a ship at its best tells its scripts.
    private static readonly (uint Id, float Value)[] s_playerVariables = [(5, 2f), (6, 26f), (7, 45f), (8, 6f), (9, 3f)];

    private readonly BulletSample m_sample;
    private readonly float m_rank;
    private readonly BulletEmitterBLA m_emitter = new();
    private readonly List<BulletObjectBase> m_shots = [];
    private int m_frame;

    public BulletRange(BulletSample sample, ApDifficulty difficulty)
    {
        m_sample = sample;
        m_rank = sample.IsPlayers ? 1f : By(difficulty);
        // A mask with the bit of the chosen difficulty alone: number 2 gives 4.
        BulletEngine.PrepareSystem(1u << (int)difficulty);
        m_emitter.Create(this, sample.Script, this);
        // A script that ends begins again, so even a single volley is repeated until TearDown.
        m_emitter.Repeat = BulletEmitterBLA.kEndless;
        m_emitter.Appearance = sample.Appearance;
        if (sample.IsPlayers)
        {
            // Needs the engine, so it follows Create, and comes before Start so that the script
            // finds the values from its first step.
            foreach ((uint id, float value) in s_playerVariables) m_emitter.Engine!.SetVariable(id, value);
        }
        m_emitter.Start();
    }

    public int ShotCount => m_shots.Count;

    /// <summary>
    /// Sways between 100 and 220, at the end of the field opposite to Muzzle. It depends on m_frame
    /// alone, so whatever aims within one frame aims at the same point.
    /// </summary>
    private Vector2 Target => new(kMiddle + kSway * VclMath.Sin(m_frame * kSwayPerFrame), m_sample.IsPlayers ? kTop : kBottom);

    public void Update()
    {
        m_frame++;
        StgEngine.UpdateSystem();
        // Scripts of the ship face 0, which is upward, those of an enemy 180.
        float forward = m_sample.IsPlayers ? 0f : 180f;
        m_emitter.SetDirection(forward, 0f);
        m_emitter.Update(1f);
        // By index, since the actions of a shot may add to the list during the loop, which would
        // break a foreach. Shots that the emitter has just made, or that are added meanwhile, are
        // updated in this same frame too.
        for (int i = 0; i < m_shots.Count; i++) m_shots[i].Update(1f);
        m_shots.RemoveAll(shot =>
        {
            // A shot that is already ending is torn down before it leaves the list; for the others
            // the field decides.
            if (!shot.IsRemoving) return shot.OutOfRangeRemove(s_field);
            shot.TearDown();
            return true;
        });
    }

    public void Draw()
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgPrimitive.DrawRectangle2d(new Point3f(Target, 0f), Vec2f.New(6f), 0, Color4f.White);
        VcgPrimitive.DrawRectangle2d(new Point3f(Muzzle, 0f), Vec2f.New(24f), 0, Color4f.Red);
        foreach (BulletObjectBase shot in m_shots)
        {
            shot.ApplyDrawing();
            shot.PresetDraw();
            shot.Draw();
        }
    }

    /// <summary>
    /// The list still holds the shots that are torn down here, so no Update or Draw may follow.
    /// </summary>
    public void TearDown()
    {
        m_emitter.TearDown();
        foreach (BulletObjectBase shot in m_shots) shot.TearDown();
    }

    int IBulletEmitterOwner.GetBulletEmitterRotation() => 0;

    Vector2 IBulletEmitterOwner.GetBulletEmitterPos() => Muzzle;

    float IBulletEmitterDelegate.GetRand() => VclRandom.Randf();

    float IBulletEmitterDelegate.GetRank() => m_rank;

    /// <summary>
    /// Sounds and notifications are dropped; the script goes on without them.
    /// </summary>
    void IBulletEmitterDelegate.ExecuteSE(uint se, BLA_ACTION_SE_FLAG flag)
    {
    }

    void IBulletEmitterDelegate.ExecuteNotify(BLA_ACTION_NOTIFY_FLAG flag)
    {
    }

    /// <summary>
    /// Measured from pos, so a shot that turns toward the target aims from where it is, not from
    /// the muzzle.
    /// </summary>
    int IBulletEmitterDelegate.GetAimDirection(Vector2 pos) => StgObject.DirToRotation(Target - pos);

    /// <summary>
    /// Leaves isDestroyable and attr unused: each bullet is created with false and gets kRotateDir.
    /// CreateEnemy comes here too, with null for the actions.
    /// </summary>
    StgObject IBulletEmitterDelegate.CreateBullet(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, bool isDestroyable,
        int appearance, uint attr, BLA_ACTION[]? actions)
    {
        var bullet = new RangeBullet(m_sample.IsPlayers);
        bullet.Create(null, new Point3f(pos, 0f), speed, angle, false, appearance);
        bullet.Attr |= StgObject.Attribute.kRotateDir;
        return Add(bullet, engine, actions);
    }

    /// <summary>
    /// Here pos is counted from the muzzle, while bullets and curved lasers take it as the place
    /// itself. A beam arrives with ready and delay as one sum, so 30 and 40 give a delay of 70, and
    /// with attr 0, so without the sign flag.
    /// </summary>
    StgObject IBulletEmitterDelegate.CreateLaser(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 initSize,
        Vector2 size, Vector2 sizeVel, float delay, float lifeSpan, int appearance, uint attr, BLA_ACTION[]? actions)
    {
        var laser = new RangeLaser();
        laser.Create(null, new Point3f(Muzzle + pos, 0f), speed, angle, initSize, size, sizeVel, appearance);
        laser.SetDelay(delay);
        laser.SetLifeSpan(lifeSpan);
        laser.SetSignFlag(((GmBlaAttrFlag)attr & GmBlaAttrFlag.kLaserSignBehavior) != 0);
        return Add(laser, engine, actions);
    }

    StgObject IBulletEmitterDelegate.CreateLaserCurve(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 size,
        int nodeCount, int appearance, uint attr, BLA_ACTION[]? actions)
    {
        var laser = new RangeLaserCurve();
        laser.Create(
            null, new Point3f(pos, 0f), speed, angle, size, nodeCount, appearance,
            BulletObjectLaserCurveType.kConnection, false);
        return Add(laser, engine, actions);
    }

    /// <summary>As a broad laser, which has the same times and size.</summary>
    StgObject IBulletEmitterDelegate.CreateBeam(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, int angle, Vector2 initSize, Vector2 size,
        Vector2 sizeVel, float ready, float delay, float lifeSpan, int appearance, uint attr, BLA_ACTION[]? actions) =>
        ((IBulletEmitterDelegate)this).CreateLaser(
            engine, owner, pos, 0f, angle, initSize, size, sizeVel, ready + delay, lifeSpan, appearance, 0, actions)!;

    /// <summary>As a large bullet.</summary>
    StgObject IBulletEmitterDelegate.CreateEnemy(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, int appearance, uint attr,
        BLA_ACTION[]? actions) =>
        ((IBulletEmitterDelegate)this).CreateBullet(
            engine, owner, pos, speed, angle, false, (int)GmEmyBltAppearanceType.kBigCircle, attr, null)!;

    /// <summary>
    /// The rank for scripts of enemies; those of the ship get 1 at any difficulty. What is not
    /// named here falls in the middle.
    /// </summary>
    private static float By(ApDifficulty difficulty) => difficulty switch
    {
        ApDifficulty.kNovice or ApDifficulty.kEasy => 0.25f,
        ApDifficulty.kVeryHard => 1f,
        _ => 0.5f,
    };

    private Vector2 Muzzle => new(kMiddle, m_sample.IsPlayers ? kBottom : kTop);

    /// <summary>
    /// Without an engine the shot flies on without actions. They are started before the shot is
    /// listed, so anything they create at once stands before it in the list.
    /// </summary>
    private BulletObjectBase Add(BulletObjectBase shot, BulletEngine? engine, BLA_ACTION[]? actions)
    {
        if (engine != null) shot.RunBLAAction(actions, engine, this);
        m_shots.Add(shot);
        return shot;
    }
}
