namespace Quorvane.Game;

/// <summary>A spinning core. Four balls race around it on one winding way, one behind the other.</summary>
public abstract class GmBoss03Core : GmBoss
{
    internal const int kSpin = 819;

    private const float kCoreScale = 1.5f;
    private const float kBallScale = 0.75f;
    private const float kBallGlow = 80f;

    /// <summary>A ball stays hidden in the core until it is released.</summary>
    private const Attribute kLocked = Attribute.kNotDraw | Attribute.kNotUpdate;

    public GmEnemy GetBall(GmBoss03PartsType ball) => GetParts((int)ball)!;

    public int CountLivingBalls()
    {
        int num = 0;
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++)
        {
            if (GetBall(ball).IsAlive) num++;
        }
        return num;
    }

    public override int GetPartsCount() => (int)GmBoss03PartsType.kNum;

    public static void Release(GmEnemy ball) => ball.Attr &= ~kLocked;

    /// <summary>Unseen, so that it can end with the core.</summary>
    public static void Wake(GmEnemy ball) => ball.Attr &= ~Attribute.kNotUpdate;

    protected override void SetupDefault()
    {
        EnemyWords.SetSize(this, kCoreScale);
        base.SetupDefault();
        m_rotation_vel = kSpin;
    }

    protected override void SetupParts()
    {
        for (int i = 0; i < GetPartsCount(); i++)
        {
            GmEnemy ball = GmWorld.Instance.CreateEnemy(GmEnemyType.kBoss03Ball, Point3f.Zero, this)!;
            AssignParts(ball, i);
            DressBall(ball, kBallScale);
            ball.Attr |= Attribute.kParentSyncDeadDisappear | kLocked;
            ball.BackGlowSize = Vec2f.New(kBallGlow);
            GmEmyBehaviorFunctions.ScalePolySprite(ball, kBallScale);
        }
    }
}
