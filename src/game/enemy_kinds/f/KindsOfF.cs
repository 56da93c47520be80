using Quorvane.Content;
using static Quorvane.Game.GmEmySpecDef;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The motherships. None takes orders. F00 to F07 and F09 come down by 350 from where they are placed, F10 slides 400
/// across, and F08 flies to its post from anywhere.
/// </summary>
internal static class KindsOfF
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kF00] = Mothership(Look.kF, life: 1000, trueLife: 1450),
        [kF01] = Mothership(Look.kF01, life: 1600, trueLife: 2300),
        [kF02] = Mothership(Look.kF, life: 1200, trueLife: 1750),
        [kF03] = Mothership(Look.kF, life: 1350, trueLife: 1950),
        [kF04] = Mothership(Look.kF, life: 1400, trueLife: 2000),
        [kF05] = Mothership(Look.kF, life: 1300, trueLife: 1900),
        [kF06] = Mothership(Look.kF, life: 1300, trueLife: 1900),
        [kF07] = Mothership(Look.kF, life: 900, trueLife: 1300),
        [kF08] = Mothership(Look.kF, life: 900, trueLife: 1300),
        [kF09] = Mothership(Look.kF, life: 1500, trueLife: 2200),
        [kF10] = EnemyKind.Large(Look.kF, life: 560, trueLife: 760),
    };

    private static EnemyKind Mothership(Look look, int life, int trueLife) => EnemyKind.Large(look, life, trueLife)
        .Scores(kScoreEarlyBossDefault)
        .Awards(kScoreRankMinHighObjDefault, kScoreRankMaxHighObjDefault, fullFor: 600f, fallsOver: 900f)
        .Drops(kItemDropEarlyBossDefault);
}
