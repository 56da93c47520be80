using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What the small spinning things share: their green and their red look. Their order can tie them to the ground.</summary>
internal static class GmEmySpec_G
{
    private const int kSpin = 1425;

    private static readonly Color4f kBaseColor = new(0f, 0.7f, 0.25f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0f, 0.407f, 0f, 1f);
    private static readonly Color4f kRedBaseColor = new(1f, 0f, 0.2f, 0.6f);
    private static readonly Color4f kRedSpreadColor = new(0.734f, 0f, 0.042f, 1f);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.RotationVel = kSpin;
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.BackGlowAlpha = 1f;
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        if (enemy.m_create_spec.m_work4 != 0f) enemy.Attr |= StgObject.Attribute.kBackGround;
    }

    public static void SetupRedLook(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = kRedBaseColor;
        enemy.SpreadColor = kRedSpreadColor;
    }

    /// <summary>From now on it goes when it leaves the field.</summary>
    public static void LetGo(GmEnemy enemy) => enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
}
