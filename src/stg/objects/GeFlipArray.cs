namespace Quorvane.Stg;

/// <summary>A list of the world, which holds one reference of each of its objects.</summary>
public class GeFlipArray<T>(int capacity) : VclFlipArray<T>(capacity)
{
    /// <summary>Gives back the references; the list itself stays as it is, so this is for its end.</summary>
    public override void TearDown()
    {
        if (Count == 0 || Item(0) is not StgObject) return;
        for (int i = 0; i < Count; i++) (Item(i) as StgObject)?.TearDown();
    }
}
