namespace Quorvane.Stg;

/// <summary>An object that can't be seen and that emitters can fire from.</summary>
public class StgObjectNullBulletEmitterOwner : StgObjectBulletEmitterOwner
{
    public bool IsDrawNode { get; set; }

    public override void Draw()
    {
        base.Draw();
        if (IsDrawNode) StgObjectNull.DrawNode(GetUnhittingCenter());
    }

    protected override StgDrawEntity CreateDrawEntity() => new();
}
