using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Sends an enemy that carries a bomb whenever the multiplier has gained another thousand in all.</summary>
public sealed class GmBombCarrier : VclSimpleSingleton<GmBombCarrier>
{
    private const float kBombByScoreMulti = 1000f;
    private const float kAppearY = -144f;
    private const float kSpread = 20f;

    /// <summary>0 to 1: how near the next one is.</summary>
    public float BombCarrierRate;
    public bool StopCreateBombCarrier;

    private float m_score_multi;

    public void Update(float elapsed)
    {
        float previous = m_score_multi;
        float total = m_score_multi = GmStats.Instance.GetScoreMultiTotal();
        float mark = MathF.Truncate(total / kBombByScoreMulti) * kBombByScoreMulti;
        bool isReached = previous < mark && mark <= total;
        if (isReached) createBombCarrier();
        BombCarrierRate = isReached ? 1f : VclMath.Clamp((total - mark) / kBombByScoreMulti, 0f, 1f);
    }

    public void createBombCarrier()
    {
        if (StopCreateBombCarrier) return;
        if (CreateBombCarrier(1)) CmnSound.PlaySe(CmnSeType.kBombCarrierAppear);
    }

    /// <summary>
    /// Above the ship; where the ship can't receive them, as mere items. False when no carrier came. They take part in
    /// the play, so their places come from the source that a replay repeats.
    /// </summary>
    public static bool CreateBombCarrier(int count)
    {
        if (count < 1 || Instance.StopCreateBombCarrier) return false;
        GmPlayer player = GmWorld.Instance.Player;
        bool canReceive = player.Behavior!.State is
            StgObjBehaviorStateType.kAppear or StgObjBehaviorStateType.kNormal or StgObjBehaviorStateType.kDead;
        float x = player.GetGlobalPos2f().X;
        for (int i = 0; i < count; i++)
        {
            float at = i == 0 ? x : x + GmRandom.RandfBound(-kSpread, kSpread);
            if (canReceive) CreateCarrier(at);
            else GmWorld.Instance.CreateItem(GmItemType.kBomb, new Vector2(at, 0f), isGround: false);
        }
        if (!canReceive) CmnSound.PlayTransposeSe(CmnSeType.kBombAppear, transpose: -1, timerMax: 0);
        return canReceive;
    }

    private static void CreateCarrier(float x) => GmWorld.Instance.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
    {
        m_type = GmEnemyType.kOL00,
        m_pos = new Vector2(x, kAppearY),
        m_flag = GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3,
    });
}
