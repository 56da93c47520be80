/*
 * Checks how an object drives the bullet emitters it owns, and where their muzzle lies. A Dummy
 * that has settled passes its updates on to a Recorder, an emitter that notes the calls it gets
 * instead of firing. The first test is one sequence of running, pausing and finishing, so its
 * later numbers build on the earlier ones.
 */
using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

public class EmitterOwnerTests
{
    [Fact]
    public void EmittersPauseWhileTheObjectDoesNotFire()
    {
        Dummy owner = Dummy.Make().Settle();
        owner.ResumeWithRestart = true;
        owner.Speed = 0.5f;
        var emitter = new Recorder(owner);
        owner.RunBltEmitter(emitter);
        owner.SetVelAndAcc(1f, 0f, 0f, 0f);
        owner.Update(1f);
        // The emitter has received a time of 1 in all, even with the owner's Speed at 0.5. A
        // velocity of (1, 0) points right, which is 90 degrees, as 0 is up.
        Assert.Equal((1, 1f, 90f, 0f), (emitter.Starts, emitter.Elapsed, emitter.Direction, emitter.Rotation));

        owner.PauseBltEmitter = true;
        owner.Update(1f);
        Assert.Equal(1f, emitter.Elapsed);
        Assert.Null(owner.RunBltEmitterBLA(new BLA_HEAD())); // nobody would make the shots

        owner.PauseBltEmitter = false;
        emitter.IsDone = true;
        owner.Update(1f);
        Assert.Equal(2f, emitter.Elapsed);
        Assert.True(emitter.IsTornDown);
        Assert.True(owner.IsFinishedBulletEmitter());
        Assert.Null(owner.GetBltEmitter(0));
    }

    [Fact]
    public void TheMuzzleTurnsWithTheOwner()
    {
        Dummy owner = Dummy.Make(x: 100, y: 100);
        owner.Rotation = VclMath.kAngle90;
        var emitter = new BulletEmitter(owner, null) { OffsetPos = new Vector2(0f, -10f) };
        // With y pointing down, a quarter turn takes (0, -10) to (10, 0), giving (110, 100).
        Assert.Equal(new Vector2(110f, 100f), emitter.GetFirePos());
    }

    private sealed class Recorder(IBulletEmitterOwner owner) : BulletEmitter(owner, null)
    {
        public int Starts { get; private set; }
        public float Elapsed { get; private set; }
        public float Direction { get; private set; }
        public float Rotation { get; private set; }
        public bool IsDone { get; set; }
        public bool IsTornDown { get; private set; }

        public override void Start()
        {
            base.Start();
            Starts++;
        }

        public override void SetDirection(float direction, float rotation) => (Direction, Rotation) = (direction, rotation);

        public override bool Update(float elapsed)
        {
            Elapsed += elapsed;
            // Returning true tells the owner to tear the emitter down and empty its slot.
            return IsFinished = IsDone;
        }

        public override void TearDown() => IsTornDown = true;
    }
}
