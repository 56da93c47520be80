/*
 * Sets up a fight against one boss and reports its grades. The constructor checks the name and
 * creates the BossFight, Start hands it the stage before the play starts, and Watch feeds it every
 * frame once the play is ready. While the fight is still passing earlier grades, the subject
 * hurries and isn't ready.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>A boss in an otherwise empty stage, from any of its grades to its end. Nothing hurts a ship that nobody flies.</summary>
public sealed class BossSubject : StageSubject
{
    private readonly BossFight m_fight;
    private readonly EnemyOrders m_orders;
    private readonly ApStage m_stage;

    public BossSubject(string boss, PlaytestOptions options) : base(FindStage(options), options)
    {
        m_stage = FindStage(options);
        // Ordinary enemies are names of the same enum, so parsing alone isn't enough.
        if (!Enum.TryParse("k" + boss, out GmEnemyType core) || !GmBossCores.All.Contains(core))
            throw new ArgumentException($"There is no boss {boss}. Those there are: {string.Join(", ", GmBossCores.All.Select(static core => core.ToString()[1..]))}.");
        m_fight = new BossFight(core, options.Grade);
        m_orders = EnemyOrders.Values(options.Orders);
    }

    /// <summary>
    /// An end reached while still passing grades also counts as ready, so that nobody waits for a
    /// grade that can't come.
    /// </summary>
    public override bool IsReady => base.IsReady && (!m_fight.IsPassing || End != null);

    /// <summary>Until the asked grade begins.</summary>
    public override bool IsHurrying => base.IsReady && m_fight.IsPassing;

    public override IReadOnlyList<BossGrade> Grades => m_fight.Grades;

    public override void Start()
    {
        m_fight.TakeStage(m_stage, m_orders);
        base.Start();
    }

    public override void Watch()
    {
        base.Watch();
        if (!base.IsReady) return;
        m_fight.Watch();
        if (IsNobodysShip) GmWorld.Instance.Player.IsInvincible = true;
    }

    /// <summary>
    /// Static, because the base constructor needs its result before any field is set.
    /// </summary>
    private static ApStage FindStage(PlaytestOptions options) =>
        options.Stage is { } stage && ApDefinition.IsStage(stage)
            ? (ApStage)stage
            : ApDefinition.GetFirstStage(ApGameMode.kChapter);
}
