namespace Quorvane.Game;

/// <summary>What the remix of the land fortress has besides the seats of <see cref="GmBoss04PartsType"/>.</summary>
public static class GmBoss04RePartsType
{
    public const GmBoss04PartsType kTireFrontL = (GmBoss04PartsType)23;
    public const GmBoss04PartsType kTireFrontR = (GmBoss04PartsType)24;
    public const GmBoss04PartsType kTireBackL = (GmBoss04PartsType)25;
    public const GmBoss04PartsType kTireBackR = (GmBoss04PartsType)26;
    public const int kFirstBall = 27;
    public const int kNum = 32;
}
