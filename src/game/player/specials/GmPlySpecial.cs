namespace Quorvane.Game;

/// <summary>A special weapon of the ship: its gauge, and what it does once it is used.</summary>
public class GmPlySpecial
{
    public float CoolTimeMax { get; protected set; }

    /// <summary>In frames; 0: ready.</summary>
    public float CoolTime { get; protected set; }

    public bool IsEnd { get; protected set; } = true;

    public bool CanRecover { get; set; } = true;

    public static GmPlySpecial Create(GmPlayer player, GmPlySpecialType type) => new();

    public virtual void TearDown()
    {
    }

    public virtual void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
    }

    public virtual void Update(float elapsed)
    {
    }

    public virtual void Draw()
    {
    }

    public virtual void DrawFront()
    {
    }

    /// <summary>The ship was destroyed.</summary>
    public virtual void OnDead()
    {
    }

    public virtual void Cancel()
    {
    }

    public bool IsWeakened() => false;

    public virtual void SetWeakened(bool isWeakened)
    {
    }

    public bool CanUse() => CoolTime <= 0f;

    public void AddGauge(float add, bool affectLvUp)
    {
    }

    public void DecGauge(float dec)
    {
    }

    public void ResetCoolTime()
    {
    }
}
