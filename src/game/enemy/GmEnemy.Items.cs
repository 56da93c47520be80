/*
 * Starts bullet scripts on an enemy and turns its position and size into dropped items and
 * effects. The overloads of RunBltEmitterBLA build on one another: the script starts first, then
 * the returned emitter gets its settings. Ordinary items go through CreateItem, which drops one on
 * the spot or scatters several over the body; bombs and kSpMax items go through CreatePrecious,
 * which keeps them within a fixed rectangle. GmWorld makes the items and effects themselves.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Items and effects that come out of an enemy, and the scripts that kinds start on it.</summary>
public partial class GmEnemy
{
    private static readonly Vector2 s_precious_min = new(20f, 20f); // where the player can reach them
    private static readonly Vector2 s_precious_max = new(300f, 460f);

    /// <summary>Starts a bullet script beside any timeline.</summary>
    /// <param name="repeat">Passes; negative: without end.</param>
    public BulletEmitterBLA? RunBltEmitterBLA(GmBlaType type, int repeat)
    {
        BulletEmitterBLA? emitter = RunBltEmitterBLA(GmBlaCollection.GetBLA(type));
        if (emitter != null) emitter.Repeat = repeat;
        return emitter;
    }

    /// <param name="appearance">Of shots that the script doesn't dress itself.</param>
    public BulletEmitterBLA? RunBltEmitterBLA(GmBlaType type, int repeat, int appearance)
    {
        // The overload with repeat does the start and can return null; there is then nothing to
        // dress, and null goes on to the caller.
        BulletEmitterBLA? emitter = RunBltEmitterBLA(type, repeat);
        if (emitter != null) emitter.Appearance = appearance;
        return emitter;
    }

    /// <param name="muzzle">From the enemy's middle, turned with it.</param>
    public BulletEmitterBLA? RunBltEmitterBLA(GmBlaType type, int repeat, Vector2 muzzle)
    {
        BulletEmitterBLA? emitter = RunBltEmitterBLA(type, repeat);
        if (emitter != null) emitter.OffsetPos = muzzle;
        return emitter;
    }

    public void CreateItem(GmItemType type, int count, bool isAutoCollect)
    {
        if (count < 1) return;
        bool isGround = HasFlag(GmEmySpecFlag.kPlaceItemOnGround);
        // One item lies exactly at the enemy's position; two or more, or even a single one for a
        // kind with the ground flag, are spread by chance over the body.
        if (count > 1 || isGround) CreateItemRandomInRect(this, type, count, isGround, isAutoCollect);
        else CreateItem(type, m_pos.P2f, isGround: false, isAutoCollect);
    }

    public void CreateBombItem() => CreateBombItem(m_pos.P2f);

    public void CreateBombItem(Vector2 pos) => CreatePrecious(GmItemType.kBomb, pos);

    public void CreateSpMaxItem() => CreateSpMaxItem(m_pos.P2f);

    public void CreateSpMaxItem(Vector2 pos) => CreatePrecious(GmItemType.kSpMax, pos);

    public static void CreateVfxRandomInRect(StgObject obj, GmVfxType type, int num)
    {
        // ScaleOrigin counts here, not the current scale: a size of 40 by 20 at 1 gives offsets of
        // -20 to 20 and -10 to 10, even while a dying body swells.
        Vector2 half = obj.Size * obj.ScaleOrigin / 2f;
        for (int i = 0; i < num; i++)
        {
            // Effects draw from VclRandom, so their number can change without moving the GmRandom
            // sequence that places the items.
            float x = VclRandom.RandfBound(-half.X, half.X);
            float y = VclRandom.RandfBound(-half.Y, half.Y);
            GmWorld.Instance.CreateVfx(type, obj.GetGlobalPos2f() + new Vector2(x, y));
        }
    }

    /// <summary>Items lie where a replay finds them again.</summary>
    public static void CreateItemRandomInRect(StgObject obj, GmItemType type, int num, bool isGround, bool isAutoCollect)
    {
        Vector2 half = obj.Size * obj.ScaleOrigin / 2f;
        for (int i = 0; i < num; i++)
        {
            float x = GmRandom.RandfBound(-half.X, half.X);
            float y = GmRandom.RandfBound(-half.Y, half.Y);
            CreateItem(type, obj.GetGlobalPos2f() + new Vector2(x, y), isGround, isAutoCollect);
        }
    }

    private static void CreateItem(GmItemType type, Vector2 pos, bool isGround, bool isAutoCollect)
    {
        GmItem item = GmWorld.Instance.CreateItem(type, pos, isGround);
        // The state can change only once GmWorld has made the item, and the item must have a
        // behaviour by then.
        if (isAutoCollect) item.Behavior!.ChangeState(StgObjBehaviorStateType.kAutoCollectStart);
    }

    private static void CreatePrecious(GmItemType type, Vector2 pos)
    {
        // A drop from outside is pulled to the nearest edge: (350, -10) becomes (300, 20).
        GmWorld.Instance.CreateItem(type, Vector2.Clamp(pos, s_precious_min, s_precious_max), isGround: false);
        CmnSound.PlayTransposeSe(CmnSeType.kBombAppear, -1, 0);
    }
}
