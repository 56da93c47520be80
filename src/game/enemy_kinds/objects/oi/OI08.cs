using Quorvane.Content;
using static Quorvane.Game.GmEmySpec_OI;

namespace Quorvane.Game;

/// <summary>The last link of a chain (OI07). Its blast is wide enough to set the others off, one after another.</summary>
internal static class OI08
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOI08] = Fortress(life: 260, trueLife: 380),
    };

    /// <summary>Weaker or stronger than usual.</summary>
    public static EnemyOrders Last(float life) => EnemyOrders.Values(life);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI08 = new(
        SetupAppear, null, SetupNormal, HoldGround, GoUp, Blast);

    private static void SetupAppear(GmEnemy enemy)
    {
        StandOnGround(enemy);
        float life = enemy.m_create_spec.m_work0;
        if (life > 0f) enemy.ReviveWithLife(life, life);
    }

    private static void SetupNormal(GmEnemy enemy) => OI07.FireEarly(enemy, GmBlaType.kOI08_00, GmBlaType.kOI08_01);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        [GmBlaType.kOI08_00] = s => OI07.FireAtShip(s),
        [GmBlaType.kOI08_01] = s => OI07.FireBesideShip(s),
    };
}
