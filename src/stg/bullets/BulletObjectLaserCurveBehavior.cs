namespace Quorvane.Stg;

/// <summary>A curved laser hurts from its first frame until something ends it.</summary>
public class BulletObjectLaserCurveBehavior : StgObjBehavior
{
    private static bool s_harmless_flip; // so that neighbours hurt in turns

    /// <summary>Hurts in every other frame only.</summary>
    public bool IsFlipHitting;

    public static void OnStartGame() => s_harmless_flip = false;

    protected override void SetupAppear()
    {
    }

    protected override bool UpdateAppear(float elapsed) => true;

    protected override void SetupNormal()
    {
        if (!IsFlipHitting) return;
        if (s_harmless_flip) m_obj.IsHarmless = true;
        s_harmless_flip = !s_harmless_flip;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        if (IsFlipHitting) m_obj.IsHarmless = !m_obj.IsHarmless;
        return false;
    }
}
