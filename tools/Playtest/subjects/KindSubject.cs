using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>One kind of enemy in an otherwise empty stage. The next one comes when the last is gone.</summary>
public sealed class KindSubject : StageSubject
{
    private const int kWaves = 20;
    private const int kSecondsSeen = 20;
    private const int kSecond = 60;
    private const float kLongestWait = kSecondsSeen * kSecond;

    private readonly GmEnemyType m_kind;
    private readonly Vector2 m_pos;
    private readonly EnemyOrders? m_orders; // none: the kind's usual ones

    public KindSubject(string kind, PlaytestOptions options) : base(ApDefinition.GetFirstStage(ApGameMode.kChapter), options)
    {
        if (!Enum.TryParse("k" + kind, out m_kind)) throw new ArgumentException($"There is no enemy {kind}.");
        m_pos = options.At;
        m_orders = options.Orders.Length > 0 ? EnemyOrders.Values(options.Orders) : null;
    }

    public override int DefaultFrames => kSecondsSeen * kSecond;

    public override int[] DefaultShots => [.. Enumerable.Range(1, 8).Select(i => 120 + i * kSecond)];

    public override void Start()
    {
        SLV_HEAD script = LevelScripts.Write(stage =>
        {
            StageLooks.Chapters[0].Write(stage); // glows are for dark ground
            for (int i = 0; i < kWaves; i++)
            {
                stage.Bar(2 + 2 * i).Wave("one of the kind").One(m_kind, m_pos.X, m_pos.Y, orders: m_orders);
                stage.WaitUntilClear(kLongestWait);
            }
        });
        StgLevelContents.LoadScript = _ => script;
        base.Start();
    }

    /// <summary>A ship that nobody steers can't be hit, or its bombs would hide what there is to see.</summary>
    public override void Watch()
    {
        base.Watch();
        if (IsReady && IsNobodysShip) GmWorld.Instance.Player.IsInvincible = true;
    }
}
