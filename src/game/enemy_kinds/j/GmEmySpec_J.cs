namespace Quorvane.Game;

/// <summary>
/// What the frigates share. They come in slowly, fire from two side guns and a nose, and speed away. None takes orders.
/// </summary>
internal static class GmEmySpec_J
{
    public const float kDown = 180f; // for scripts, which count in degrees

    private static readonly Color4f kBaseColor = new(1f, 0f, 0f, 0.5f);
    private static readonly Color4f kSpreadColor = new(0.6509434f, 0f, 0f, 1f);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 0.85f;
        enemy.BackGlowAngle = VclMath.kAngle360 / 12;
    }

    public static Timeline SinkIn(GmEnemy enemy) => Timeline.Of(enemy)
        .FadeIn(0.7f, 0.5f, 120f).Meanwhile.MoveBy(0f, 200f, 120f, VclActionTimingMode.kEaseInEaseOut);

    public static Timeline FirePair(Timeline timeline, int repeat = 1) => timeline
        .Fire(GmBlaType.kJ00_00, repeat, new Vector2(-30f, -40f))
        .Fire(GmBlaType.kJ00_00, repeat, new Vector2(30f, -40f));

    public static void Rise(GmEnemy enemy) => enemy.Acc = new Vector2(0f, -0.05f);
}
