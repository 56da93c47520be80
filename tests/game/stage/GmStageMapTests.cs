/*
 * Checks how the stage map lays its rows of chips, replaces or repeats them and brings enemies.
 * Make adds maps of one column to the stage's own map; ChangeMap then picks one by the order in
 * which it was added, and Update moves the chips. The results are read from the vertices that the
 * map draws, through GetLowerEdges and CountWindows.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmStageMapTests(PlayRoom room)
{
    /// <summary>
    /// The low byte holds what is shown and the next byte the enemy; the shift binds tighter than
    /// the bitwise or.
    /// </summary>
    private const int kTurretInWindow = (int)GmMapChipType.kDispWorldTexture_FG | (int)GmMapChipType.kEnemyGC00 << 8;

    private static readonly GmStageMapData s_empty = new();

    [DisplayFact]
    public void TheFirstMapFillsTheScreenAndLaterOnesComeInFromAbove() => room.Play(world =>
    {
        GmStageMap map = Make(world, 12, 12);
        map.Update(30f);
        map.ChangeMap(0);
        map.Update(30f);
        Assert.Equal([568f, 504f, 440f, 376f, 312f, 248f, 184f, 120f, 56f], GetLowerEdges(map));
        map.ChangeMap(1); // the old chips go on
        // Update takes the scroll position, not a step: from 30 to 40 the old rows move by 10, so
        // 568 becomes 578, and the new map has come in by the same 10.
        map.Update(40f);
        Assert.Equal([578f, 514f, 450f, 386f, 322f, 258f, 194f, 130f, 66f, 10f], GetLowerEdges(map));
    });

    [DisplayFact]
    public void AMapThatBeginsAgainFollowsItsOldChips() => room.Play(world =>
    {
        GmStageMap map = Make(world, 2);
        map.ChangeMap(0);
        map.Update(0f);
        map.DidRepeat();
        map.Update(100f);
        // At position 0 the two rows stood at 568 and 504. A hundred further on, the first has
        // left the screen, the second is at 604, and the repeated map has entered from the top as
        // far as 100.
        Assert.Equal([668f - 64f, 100f, 36f], GetLowerEdges(map));
        map.Update(2000f);
        Assert.False(map.IsNeedDraw());
        Assert.Equal(0, CmnPool.StageMapChipPool.UsedCount);
    });

    /// <summary>The last old row still looks out over the upper edge when the map begins again.</summary>
    [DisplayFact]
    public void ARepeatedMapLaysNoRowOverAnother() => room.Play(world =>
    {
        GmStageMap map = Make(world, 12);
        map.ChangeMap(0);
        map.Update(30f);
        map.DidRepeat();
        map.Update(200f);
        float[] edges = GetLowerEdges(map);
        // At 30 the top row has its lower edge at 56 and so its upper one at -8. The next row must
        // follow there and not at 0, or the two would overlap by 8.
        Assert.All(edges.Zip(edges.Skip(1)), pair => Assert.Equal(64f, pair.First - pair.Second));
    });

    [DisplayFact]
    public void AChipBringsItsEnemyOnceAndOpensWhenThatIsGone() => room.Play(world =>
    {
        GmStageMap map = world.Stage.Map;
        map.AddMapData(new GmStageMapData(LevelMaps.Draw(_ => (GmMapChipType)kTurretInWindow, "x")), isDummy: false);
        map.ChangeMap(0);
        world.Step(3);
        Assert.Equal(1, world.GetEnemyNum());
        Assert.Equal(0, CountWindows(map));
        world.DisappearEnemyAll();
        // Long enough to show that the chip does not bring its enemy a second time.
        world.Step(200);
        Assert.Equal(0, world.GetEnemyNum());
        Assert.Equal(1, CountWindows(map));
    });

    /// <summary>
    /// A dummy with empty data must survive a change, a repeat and an update, and leave nothing to
    /// draw.
    /// </summary>
    [DisplayFact]
    public void WithoutARealMapNothingHappens() => room.Play(world =>
    {
        GmStageMap map = world.Stage.Map;
        map.AddMapData(s_empty, isDummy: true);
        map.ChangeMap(0);
        map.DidRepeat();
        map.Update(10f);
        Assert.False(map.IsNeedDraw());
    });

    /// <summary>Maps of one column.</summary>
    private static GmStageMap Make(GmWorld world, params int[] rows)
    {
        foreach (int count in rows)
            world.Stage.Map.AddMapData(
                new GmStageMapData(LevelMaps.Draw(_ => GmMapChipType.kDispFillRect_FG, [.. Enumerable.Repeat("x", count)])),
                isDummy: false);
        return world.Stage.Map;
    }

    private static float[] GetLowerEdges(GmStageMap map)
    {
        VcgDraw.Flip();
        map.DrawTransparent();
        // A chip has four vertices, and the third lies on its lower edge; nine chips make 36
        // vertices and nine values.
        return [.. Enumerable.Range(0, VcgVertexBuffer.UseVertices2dPrim / 4).Select(i => VcgVertexBuffer.Pos2dPrim[i * 4 + 2].Y)];
    }

    private static int CountWindows(GmStageMap map)
    {
        VcgDraw.Flip();
        map.DrawOpaque();
        return VcgVertexBuffer.UseVertices2dRectTex1;
    }
}
