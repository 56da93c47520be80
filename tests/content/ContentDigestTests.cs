/*
 * Checks that ContentDigest reduces scripts, levels and enemies to a number that depends on their
 * values alone. Equal content loaded twice must agree, and a change to any of the sampled fields
 * must show.
 */
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Tests.Content;

public sealed class ContentDigestTests
{
    [Fact]
    public void SameContentHasTheSameNumber() =>
        Assert.Equal(ContentDigest.Calc(BulletScripts.Load()), ContentDigest.Calc(BulletScripts.Load()));

    /// <summary>A replay made before such a change would show another play.</summary>
    [Fact]
    public void AnyChangedValueChangesTheNumber()
    {
        BLA_HEAD script = BulletScripts.Load().First(script => script is { fire.Length: > 0, wait.Length: > 0 })!;
        SLV_HEAD level = LevelScripts.Find(LevelScripts.Names.First())!;
        GMS_ENEMY_SPEC enemy = EnemyKinds.Load()[0].m_spec[0];
        // Collects each number seen. Add returns false for a repeat, so each change, made on top
        // of the earlier ones, must differ from all states before it.
        var numbers = new HashSet<uint> { ContentDigest.Calc(script, level, enemy) };

        script.fire[0].speed = new BLAValue(BLAValueNode.Number(123.5f), BLAValueNode.Operator('+'));
        Assert.True(numbers.Add(ContentDigest.Calc(script, level, enemy)));
        // Changes a single operator deep inside an expression.
        script.fire[0].speed!.nodes[1].operator_ch = '-';
        Assert.True(numbers.Add(ContentDigest.Calc(script, level, enemy)));
        level.root[^1].time++;
        Assert.True(numbers.Add(ContentDigest.Calc(script, level, enemy)));
        enemy.m_life[0]++;
        Assert.True(numbers.Add(ContentDigest.Calc(script, level, enemy)));
    }
}
