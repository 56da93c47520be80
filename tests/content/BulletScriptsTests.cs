/*
 * Checks all bullet scripts of the game and the tools that build and examine them.
 * BulletScripts.Load joins the tables into one array indexed by GmBlaType, BulletScriptChecker
 * reports faults with the path of the step, and BulletScript.Make refuses what cannot be encoded.
 * Scripts are examined statically and also fired by a Gunner, since a script can be well formed
 * and still fire nothing or far too much.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Stg;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Tests.Content;

/// <summary>Reads every bullet script of the game, so that nobody meets a broken one in play.</summary>
public class BulletScriptsTests
{
    private const int kFrames = 600;
    private const int kShotsPerFrameMax = 150;

    [Fact]
    public void EveryScriptIsSound()
    {
        BLA_HEAD[] scripts = BulletScripts.Load();
        string[] findings = Enumerable.Range(0, scripts.Length)
            .SelectMany(i => BulletScriptChecker.Check(scripts[i]).Select(finding => $"{(GmBlaType)i}, {finding}"))
            .ToArray();
        Assert.Empty(findings);
    }

    /// <summary>A boss without one of its scripts would only stand there.</summary>
    [Fact]
    public void AMissingOrDoubledScriptIsRefused()
    {
        var all = new BulletScriptTable();
        // Every name gets a script, so the single change made further down is the only possible
        // cause of each refusal.
        for (GmBlaType name = 0; name < GmBlaType.kNum; name++) all[name] = static s => s.Wait(1f);
        Assert.Equal(all.Count, BulletScripts.Load([all]).Length);

        // The same name in a second table has to be refused rather than replace the first entry.
        var one = new BulletScriptTable { [GmBlaType.kBoss01Re_05_03] = static s => s.Wait(1f) };
        Assert.Contains("twice", Assert.Throws<FormatException>(() => BulletScripts.Load([all, one])).Message);
        all.Remove(GmBlaType.kBoss01Re_05_03);
        Assert.Contains("kBoss01Re_05_03", Assert.Throws<FormatException>(() => BulletScripts.Load([all])).Message);
    }

    [Theory]
    [InlineData(ApDifficulty.kNovice)]
    [InlineData(ApDifficulty.kVeryHard)]
    public void EveryScriptFiresWithoutFloodingTheField(ApDifficulty difficulty)
    {
        BLA_HEAD[] scripts = BulletScripts.Load();
        for (int i = 0; i < scripts.Length; i++)
        {
            var gunner = new Gunner(scripts[i], BulletEmitterBLA.kEndless, difficulty);
            // Set before Run, because the scripts read these variables while they fire.
            gunner.Engine.SetVariable(9, 2f); // the rhythm of the ships' shots
            gunner.Engine.SetVariable(8, 2f);
            gunner.Run(kFrames).TearDown();
            // Finds the fullest frame. DefaultIfEmpty supplies a 0 for a script without shots,
            // where Max alone would throw.
            int most = gunner.Shots.GroupBy(shot => shot.Frame).Select(frame => frame.Count()).DefaultIfEmpty().Max();
            // Only the hardest level demands a shot; on the easier one a script may stay silent.
            if (difficulty == ApDifficulty.kVeryHard) Assert.True(most > 0, $"{(GmBlaType)i} fires nothing.");
            Assert.True(most <= kShotsPerFrameMax, $"{(GmBlaType)i} fires {most} shots in one frame.");
            Assert.All(gunner.Shots, shot => Assert.True(float.IsFinite(shot.Speed), $"{(GmBlaType)i}"));
        }
    }

    [Fact]
    public void TheCheckerNamesTheStepThatIsWrong()
    {
        Assert.Contains("no such", Assert.Single(BulletScriptChecker.Check(null)));
        Assert.Contains("empty", Assert.Single(BulletScriptChecker.Check(new BLA_HEAD())));
        // The path counts from 0 at each level: step 1 at the top is the Repeat, and step 0 inside
        // it is the endless loop. That loop waits 0, and the 9 belongs to the shot, so it does not
        // slow the loop.
        Assert.StartsWith("1 > 0: this repeats for ever", Assert.Single(BulletScriptChecker.Check(BulletScript.Make(s => s
            .Wait(5f)
            .Repeat(2f, outer => outer.RepeatForever(inner => inner.Fire(Aim(), 1f, shot => shot.Wait(9f)).Wait(0f)))))));

        // Builds raw steps past BulletScript, which would refuse some of them. The id is an index
        // into the list for the step's type.
        BLA_ACTION step(BLAActionType type, byte id, ushort mask = 31) => new(mask, type, id);
        var broken = new BLA_HEAD
        {
            actions = [step(BLAActionType.kWait, 3), step(BLAActionType.kFire, 0, 0), step(BLAActionType.kGroup, 0)],
            fire = [new() { context = 10 }],
            assign = [new() { var_id = 16 }],
            group = [new() { actions = [step(BLAActionType.kAssign, 0)] }],
        };
        // Step 0 points at a wait that does not exist. Step 1 must give two findings; it has mask
        // 0 and a fire entry with context 10. In the group, step 0 assigns to variable 16, which
        // is out of range.
        Assert.Equal(["0", "1", "1", "2 > 0"], BulletScriptChecker.Check(broken).Select(finding => finding.Split(':')[0]));
    }

    [Fact]
    public void WhatCannotBeWrittenIsRefusedAtOnce()
    {
        Assert.Throws<FormatException>(() => BulletScript.Make(s => s.Wait("1 + $rnk")));
        Assert.Throws<FormatException>(() => BulletScript.Make(s => s.Wait("(1 + 2")));
        Assert.Throws<FormatException>(() => BulletScript.Make(s => s.Set("v16", 1f)));
        Assert.Throws<FormatException>(() => BulletScript.Make(s =>
        {
            // 257 different waits, one more than the byte id of a step can number.
            for (int i = 0; i <= 256; i++) s.Wait(i);
        }));
        Assert.Throws<FormatException>(() => BulletScript.Make(s => s.Together([.. Enumerable.Repeat(Nothing, 11)])));
    }

    /// <summary>
    /// An empty part, so that Together can only object to the number of parts.
    /// </summary>
    private static void Nothing(BulletScript script)
    {
    }
}
