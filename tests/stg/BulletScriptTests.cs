/*
 * Checks in which frames bullet scripts act and which numbers their shots get. The tests write a
 * script with BulletScript's calls, or build a BLA_HEAD by hand, pass it to a Gunner and let Run
 * step it frame by frame. They then read the Gunner's notes or the engine's own speed and
 * direction. A Gunner starts its script when constructed, but shots come only with Run, so aim,
 * position and engine state can be set in between.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using Quorvane.Tests.House;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Tests.Stg;

/// <summary>When scripts act, and with which numbers.</summary>
public class BulletScriptTests
{
    [Theory]
    [InlineData(3f, 5f, new[] { 1, 6, 11 }, 16)] // left-over time carries into the next pass
    [InlineData(4f, 2.5f, new[] { 1, 3, 6, 8 }, 11)]
    [InlineData(3f, 0f, new[] { 1, 1, 1 }, 1)] // a wait of nothing takes no time
    [InlineData(3f, -4f, new[] { 1, 1, 1 }, 1)]
    [InlineData(0f, 5f, new int[0], 1)]
    public void RepeatedShotsLeaveOnTime(float count, float wait, int[] expectedFrames, int expectedEnd)
    {
        // Time 0 is frame 1, so an act at time t falls in frame floor(t) + 1. Waits of 2.5 put
        // four shots at 0, 2.5, 5 and 7.5, which are frames 1, 3, 6 and 8, and the end at 10,
        // frame 11.
        Gunner gunner = new Gunner(s => s.Repeat(count, shot => shot.Fire(Aim(), 1f).Wait(wait))).Run(60);
        Assert.Equal(expectedFrames, gunner.Frames);
        Assert.Equal(expectedEnd, gunner.EndFrame);
    }

    [Fact]
    public void EmittersBeginEachPassAFrameAfterTheLast()
    {
        // The wait begun in frame 1 is over in frame 11 and the next pass starts in frame 12, so
        // passes lie 11 frames apart, where Repeat inside the script would give 10.
        Action<BulletScript> script = s => s.Fire(Aim(), 1f).Wait(10f);
        Assert.Equal([1, 12, 23], new Gunner(script, repeat: 3).Run(60).Frames);
        Assert.Equal(33, new Gunner(script, repeat: 3).Run(60).EndFrame);
        Assert.Equal([1, 12, 23, 34, 45, 56], new Gunner(script, BulletEmitterBLA.kEndless).Run(60).Frames);
    }

    [Fact]
    public void AnEndlessRepeatWithoutTimeGoesOncePerFrame() =>
        Assert.Equal([1, 2, 3], new Gunner(s => s.RepeatForever(shot => shot.Fire(Aim(), 1f))).Run(3).Frames);

    [Fact]
    public void AnEmptyOrMissingScriptEnds()
    {
        Assert.Equal(1, new Gunner(_ => { }, repeat: 1).Run(5).EndFrame);
        Assert.Equal(1, new Gunner((BLA_HEAD?)null).Run(5).EndFrame);
    }

    [Fact]
    public void DirectionsCountFromWhatTheyName()
    {
        // Then fires at the running direction and moves it on afterwards, while Next moves it
        // first: three Then(10f) fire at 0, 10 and 20 and leave 30, so Next(5f) fires at 35. Ahead
        // and Turned add to the two values given to SetDirection, 40 and 70.
        var gunner = new Gunner(s => s
            .Fire(Then(10f), 1f).Fire(Then(10f), 1f).Fire(Then(10f), 1f)
            .Fire(Next(5f), 1f)
            .Fire(Aim(20f), 1f)
            .Fire(At(90f), 1f)
            .Point(At(200f)).Fire(Next(1f), 1f)
            .Fire(Ahead(3f), 1f)
            .Fire(Turned(3f), 1f)) { Aim = 100f };
        gunner.Engine.SetDirection(40f, 70f);
        Assert.Equal([0, 10, 20, 35, 120, 90, 201, 43, 73], gunner.Run(1).Degrees);
    }

    [Fact]
    public void ContextsKeepWhatShotsDoNotSay()
    {
        BLAValue number(float value) => new(BLAValueNode.Number(value));
        // Four actions give three shots, as the first entry only stores speed 3. The second lacks
        // kON_SPEED, so its 9 is ignored; the third says -1 and so keeps appearance 7 and
        // kLaserCurve. The last uses context 1, which has none of this: speed 0, the emitter's
        // appearance 5 and kNormal.
        var script = new BLA_HEAD
        {
            actions = [.. Enumerable.Range(0, 4).Select(i => new BLA_ACTION(31, BLAActionType.kFire, (byte)i))],
            fire =
            [
                new() { flag = BLA_ACTION_FIRE_FLAG.kON_SPEED | BLA_ACTION_FIRE_FLAG.kNOT_FIRE, speed = number(3f) },
                new() { appearance = 7, speed = number(9f), blt_type = BLAActionFireType.kLaserCurve },
                new() { appearance = -1, blt_type = (BLAActionFireType)(-1) },
                new() { context = 1 },
            ],
        };
        var gunner = new Gunner(script) { Emitter = { Appearance = 5 } };
        gunner.Run(1);
        Assert.Equal([3f, 3f, 0f], gunner.Speeds);
        Assert.Equal([7, 7, 5], gunner.Shots.Select(shot => shot.Appearance));
        Assert.Equal([BLAActionFireType.kLaserCurve, BLAActionFireType.kLaserCurve, BLAActionFireType.kNormal],
            gunner.Shots.Select(shot => shot.Kind));
    }

    [Fact]
    public void EveryKindOfShotArrivesWithItsShape()
    {
        Gunner gunner = new Gunner(s => s
            .Laser(At(180f), 20f, 300f, warning: 30f, life: 60f)
            .Beam(At(180f), 40f, 500f, ready: 45f, warning: 30f, life: 60f)
            .CurvedLaser(At(180f), 2f, 8f, nodes: 30)
            .Fire(At(180f), 2f, flight => flight.Wait(5f).Vanish())).Run(1);
        Assert.Equal(
            [(BLAActionFireType.kLaser, 300f, 30f, 0), (BLAActionFireType.kBeam, 500f, 45f, 0),
             (BLAActionFireType.kLaserCurve, 8f, 30f, 0), (BLAActionFireType.kNormal, 0f, 0f, 2)],
            gunner.Shots.Select(shot => (shot.Kind, shot.Size.Y, shot.Extra, shot.Steps)));
    }

    [Fact]
    public void MuzzlesTurnWithTheShotAndLasersStayInTheirOwnersFrame()
    {
        var gunner = new Gunner(s => s.From(0f, -10f).Fire(At(90f), 1f).Laser(Turned(0f), 9f, 9f, 0f, 9f))
        {
            Pos = new Vector2(100f, 50f),
            Rotation = 90f,
        };
        gunner.Engine.SetDirection(0f, 90f);
        gunner.Run(1);
        // Turned by 90 degrees, the muzzle (0, -10) becomes (10, 0) and is added to the owner's
        // (100, 50). The laser gets the bare offset.
        Assert.Equal(new Vector2(110f, 50f), gunner.Shots[0].Pos);
        Assert.Equal(new Vector2(0f, -10f), gunner.Shots[1].Pos);
    }

    [Fact]
    public void SpeedAndDirectionMoveEvenly()
    {
        var gunner = new Gunner(s => s.Together(
            speed => speed.Speed(4f, over: 4f).Speed(1f),
            turn => turn.Turn(90f, over: 10f)));
        // Holds the speed after frames 1 to 4. Frame 4 reaches 4 and goes straight on to the next
        // step, which leaves 1.
        float[] speeds = [.. Enumerable.Range(0, 4).Select(_ => gunner.Run(1).Engine.Speed)];
        Assert.Equal([1f, 2f, 3f, 1f], speeds); // the jump to 1 takes no time
        Assert.Equal(36f, gunner.Engine.Direction, 4);
        Assert.Equal(90f, gunner.Run(6).Engine.Direction, 4);
        Assert.Equal(10, gunner.EndFrame);
    }

    [Fact]
    public void TurningToADirectionCountsButChasingTakesTheShortWay()
    {
        var turning = new Gunner(s => s.TurnTo(10f, over: 2f));
        turning.Engine.SetDirection(350f, 0f);
        // From 350 to 10 counts as a turn of -340, so the first of two frames gives 350 - 170 =
        // 180.
        Assert.Equal(180f, turning.Run(1).Engine.Direction);

        var chasing = new Gunner(s => s.Chase(frames: 3f, perFrame: 8f)) { Aim = 10f };
        chasing.Engine.SetDirection(350f, 0f);
        Assert.Equal(358f, chasing.Run(1).Engine.Direction, 1);
        // Steps of at most 8 lead from 350 over 358 and 366 to 370, which the remainder brings
        // back to 10.
        Assert.Equal(10f, chasing.Run(2).Engine.Direction % 360f, 1);
        Assert.Equal(3, chasing.EndFrame);
        Assert.Equal(0f, new Gunner(s => s.Chase(frames: 0f, perFrame: 8f)).Run(1).Engine.Direction);
    }

    [Fact]
    public void AScriptWaitsForBitsThatSeveralEnginesShare()
    {
        using var shared = new SharedFlag();
        Gunner[] gunners = [.. Enumerable.Range(0, 2).Select(_ => new Gunner(s => s.WaitFor(3).Fire(Aim(), 1f)))];
        foreach (Gunner gunner in gunners) gunner.Engine.WaitFlagHolderObj = shared.Holder;
        // WaitFor(3) needs both bits, so 0 and 1 hold the shots back and 3 releases them in the
        // third frame. The check for no shots comes before the new flag is set and so covers the
        // rounds before.
        foreach (uint flag in new uint[] { 0, 1, 3 })
        {
            Assert.All(gunners, gunner => Assert.Empty(gunner.Shots));
            shared.Holder.m_wait_flag = flag;
            foreach (Gunner gunner in gunners) gunner.Run(1);
        }
        Assert.All(gunners, gunner => Assert.Equal([3], gunner.Frames));
        // The engines are torn down before the holder they share, which goes when the method ends.
        foreach (Gunner gunner in gunners) gunner.TearDown();
    }

    [Fact]
    public void ExpressionsFollowTheRun()
    {
        // A Gunner answers 0.5 for rank and rand, so v3 is 1 and the speed 1 + 5 - 0.5 = 5.5.
        // $repeat counts from 0, while RepeatCount stands at 3 after the loop.
        Gunner gunner = new Gunner(s => s
            .Set("v3", "2 * $rank").Set("g1", 5f)
            .Repeat(3f, shot => shot.Fire(At("10 * $repeat"), "v3 + g1 - $rand"))).Run(1);
        Assert.Equal([0, 10, 20], gunner.Degrees);
        Assert.Equal([5.5f, 5.5f, 5.5f], gunner.Speeds);
        Assert.Equal(3u, gunner.Engine.RepeatCount);
    }

    [Fact]
    public void SoundsAndTheEndOfAShotAreAskedFor()
    {
        Gunner gunner = new Gunner(s => s
            .Sound(CmnSeType.kTone, semitones: 3).RisingSound(CmnSeType.kTone).StopSound(CmnSeType.kTone).Vanish()).Run(1);
        Assert.Equal(["sound 65 31", "sound 65 f1", "sound 65 2", "notify 1"], gunner.Calls);
        Assert.True(gunner.Engine.RequestKill);
    }

    [Theory]
    [InlineData(ApDifficulty.kNovice, 1)]
    [InlineData(ApDifficulty.kEasy, 1)]
    [InlineData(ApDifficulty.kHard, 5)]
    [InlineData(ApDifficulty.kVeryHard, 7)]
    public void EachDifficultyHasItsOwnNumbers(ApDifficulty difficulty, int expected)
    {
        // The Gunner's constructor sets the difficulty that picks one of By's numbers, so the
        // SetDifficulty call must come after it and before Run to show that a started script keeps
        // its own.
        var gunner = new Gunner(s => s.Fan(By(1, 1, 3, 5, 7), 60f, 2f), difficulty: difficulty);
        BulletEngine.SetDifficulty(0); // what runs already stays as it is
        Assert.Equal(expected, gunner.Run(1).Shots.Count);
    }

    [Fact]
    public void RunningAScriptLeavesNothingBehind() => PoolLedger.AssertFullAfter(() =>
    {
        // Wait(99f) cannot end within 45 frames, so TearDown meets a script still under way.
        var gunner = new Gunner(s => s.Spiral(3, 20, 7f, 2f, wait: 2f).Together(a => a.Turn(3f, 4f), b => b.Wait(99f)));
        gunner.Run(45);
        gunner.TearDown();
    });

    private sealed class SharedFlag : IDisposable
    {
        public BulletEngine.WaitFlagHolder Holder { get; } = BulletEngine.GetWaitFlagHolderObj();

        public void Dispose() => Holder.TearDown();
    }
}
