/*
 * Runs a bullet script on a real BulletEmitterBLA and notes what it asks for. Gunner is both the
 * emitter's owner, giving position and rotation, and its delegate, giving aim, rank and random
 * numbers and taking orders for shots and sounds. The constructor prepares the system and starts
 * the emitter; Run then updates it, and the callbacks made meanwhile add to Shots and Calls. No
 * bullets are created, so a test reads these lists afterwards.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

/// <summary>Fires a bullet script into a notebook instead of a world.</summary>
public sealed class Gunner : IBulletEmitterOwner, IBulletEmitterDelegate
{
    private readonly BulletEmitterBLA m_emitter = new();

    public Gunner(Action<BulletScript> write, int repeat = 1, ApDifficulty difficulty = ApDifficulty.kNormal)
        : this(BulletScript.Make(write), repeat, difficulty)
    {
    }

    public Gunner(BLA_HEAD? script, int repeat = 1, ApDifficulty difficulty = ApDifficulty.kNormal)
    {
        // The difficulty is passed as a mask with one bit set. It is static state of BulletEngine
        // and has to be in place before the emitter starts, so a later Gunner changes it for what
        // starts after.
        BulletEngine.PrepareSystem(1u << (int)difficulty);
        m_emitter.Create(this, script, this);
        m_emitter.Repeat = repeat;
        m_emitter.Start();
    }

    public List<GunnerShot> Shots { get; } = [];

    public List<string> Calls { get; } = [];

    /// <summary>
    /// Counted up before the emitter's update, so the first update is frame 1 and 0 means that Run
    /// has not been called yet.
    /// </summary>
    public int Frame { get; private set; }

    /// <summary>The frame in which the script ended; 0: it goes on.</summary>
    public int EndFrame { get; private set; }

    /// <summary>
    /// In degrees, with 0 up and 90 to the right, so the default aims straight down. It is read
    /// during Run and may change between runs.
    /// </summary>
    public float Aim { get; set; } = 180f;

    public float Rotation { get; set; }

    public Vector2 Pos { get; set; }

    public BulletEngine Engine => m_emitter.Engine!;

    public BulletEmitterBLA Emitter => m_emitter;

    public int[] Frames => [.. Shots.Select(shot => shot.Frame)];

    public int[] Angles => [.. Shots.Select(shot => shot.Angle)];

    public int[] Degrees => [.. Shots.Select(shot => shot.Degrees)];

    public float[] Speeds => [.. Shots.Select(shot => shot.Speed)];

    public Gunner Run(int frames, float elapsed = 1f)
    {
        // Stops as soon as the script has ended, so EndFrame keeps the first end and further calls
        // do nothing. A frame is one update, whatever time elapsed gives it.
        for (int i = 0; i < frames && EndFrame == 0; i++)
        {
            Frame++;
            if (m_emitter.Update(elapsed)) EndFrame = Frame;
        }
        return this;
    }

    public void TearDown() => m_emitter.TearDown();

    int IBulletEmitterOwner.GetBulletEmitterRotation() => VclMath.Deg2Ang(Rotation);

    Vector2 IBulletEmitterOwner.GetBulletEmitterPos() => Pos;

    /// <summary>
    /// Fixed, like the rank, so that expressions using it give the same result in every run.
    /// </summary>
    float IBulletEmitterDelegate.GetRand() => 0.5f;

    float IBulletEmitterDelegate.GetRank() => 0.5f;

    void IBulletEmitterDelegate.ExecuteSE(uint se, BLA_ACTION_SE_FLAG flag) => Calls.Add($"sound {se} {(uint)flag:x}");

    void IBulletEmitterDelegate.ExecuteNotify(BLA_ACTION_NOTIFY_FLAG flag) => Calls.Add($"notify {(uint)flag}");

    /// <summary>
    /// The muzzle's position is ignored: Aim is the answer from wherever a shot leaves.
    /// </summary>
    int IBulletEmitterDelegate.GetAimDirection(Vector2 pos) => VclMath.Deg2Ang(Aim);

    StgObject? IBulletEmitterDelegate.CreateBullet(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, bool isDestroyable,
        int appearance, uint attr, BLA_ACTION[]? actions) =>
        Note(BLAActionFireType.kNormal, pos, speed, angle, appearance, Vector2.Zero, 0f, actions);

    /// <summary>
    /// Notes the final size and the delay; the initial size, growth, life span and attributes are
    /// dropped.
    /// </summary>
    StgObject? IBulletEmitterDelegate.CreateLaser(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 initSize,
        Vector2 size, Vector2 sizeVel, float delay, float lifeSpan, int appearance, uint attr, BLA_ACTION[]? actions) =>
        Note(BLAActionFireType.kLaser, pos, speed, angle, appearance, size, delay, actions);

    StgObject? IBulletEmitterDelegate.CreateLaserCurve(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 size,
        int nodeCount, int appearance, uint attr, BLA_ACTION[]? actions) =>
        Note(BLAActionFireType.kLaserCurve, pos, speed, angle, appearance, size, nodeCount, actions);

    /// <summary>
    /// A beam comes without a speed, so 0 is noted, and Extra takes ready rather than delay.
    /// </summary>
    StgObject? IBulletEmitterDelegate.CreateBeam(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, int angle, Vector2 initSize, Vector2 size,
        Vector2 sizeVel, float ready, float delay, float lifeSpan, int appearance, uint attr, BLA_ACTION[]? actions) =>
        Note(BLAActionFireType.kBeam, pos, 0f, angle, appearance, size, ready, actions);

    StgObject? IBulletEmitterDelegate.CreateEnemy(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, int appearance, uint attr,
        BLA_ACTION[]? actions) =>
        Note(BLAActionFireType.kEnemy, pos, speed, angle, appearance, Vector2.Zero, 0f, actions);

    private StgObject? Note(
        BLAActionFireType kind, Vector2 pos, float speed, int angle, int appearance, Vector2 size, float extra,
        BLA_ACTION[]? actions)
    {
        // Stamps the shot with the current Frame. Missing actions count as 0 steps, and the null
        // returned tells the emitter that no object came of it.
        Shots.Add(new GunnerShot(Frame, kind, pos, speed, angle, appearance, size, extra, actions?.Length ?? 0));
        return null;
    }
}
