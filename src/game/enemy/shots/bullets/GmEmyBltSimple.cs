namespace Quorvane.Game;

/// <summary>An enemy bullet that only flies straight and spins. Most are of this kind.</summary>
public sealed class GmEmyBltSimple : GmEmyBlt
{
    public override bool Update(float elapsed)
    {
        if (!UpdateLife(elapsed)) return false;
        Fly(elapsed);
        Spin(elapsed);
        return true;
    }
}
