using Quorvane.Content;
using Quorvane.Game;

namespace Quorvane.Tests.Game;

/// <summary>Puts a boss of the tests in the place of a kind until it is disposed.</summary>
internal sealed class BossOnTrial : IDisposable
{
    private readonly GmEnemyType m_core;
    private readonly GMS_ENEMY_SPEC_TABLE m_usual;
    private readonly Func<GmBoss>? m_usualMaker;

    /// <summary>With a life for each rest.</summary>
    public BossOnTrial(GmEnemyType core, Func<GmBoss> make, params int[] lives)
    {
        m_core = core;
        m_usual = GmEnemySpecData.Data[(int)core];
        m_usualMaker = GmBossCores.Makers.GetValueOrDefault(core);
        EnemyKind kind = Life(lives[0]);
        foreach (int life in lives[1..]) kind.ThenAs(Life(life));
        GmEnemySpecData.Data[(int)core] = kind.Make();
        GmBossCores.Makers[core] = make;
    }

    public void Dispose()
    {
        GmEnemySpecData.Data[(int)m_core] = m_usual;
        if (m_usualMaker == null) GmBossCores.Makers.Remove(m_core);
        else GmBossCores.Makers[m_core] = m_usualMaker;
    }

    private static EnemyKind Life(int life) => EnemyKind.Large(GmEmyAppearanceType.kBoss01Core, life, life);
}
