/*
 * Runs the bombs of the ship from firing to burning out. OnUseBomb and OnUseAutoBomb both go
 * through CreateBomb, which warns the bombs still burning, takes the one for the current ship type
 * from the pool and lists it in m_bombs. UpdateBombs then advances the listed bombs, drops those
 * that are done and works out m_is_bombing and m_is_bomb_ending anew, so these flags are as fresh
 * as its last call.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

// The ship owns a bomb of each type and lists those that burn.
public sealed partial class GmPlayer
{
    /// <summary>
    /// Any negative value means no limit; GetStricter relies on that.
    /// </summary>
    private const float kNoMoveLimit = -1f;

    public bool m_is_bombing;
    public bool m_is_bomb_ending;

    /// <summary>
    /// Indexed by bomb type, with kShieldDamaged as the highest index. A type numbered above it
    /// would fall outside the array.
    /// </summary>
    private readonly GmPlyBomb[] m_bomb_pool = new GmPlyBomb[(int)GmPlyBombType.kShieldDamaged + 1];
    private readonly List<GmPlyBomb> m_bombs = new(4);

    public List<GmPlyBomb> GetBombs() => m_bombs;

    /// <summary>
    /// The cast drops the part of a bomb that is not yet full: a gauge worth 2.7 units counts as 2
    /// bombs.
    /// </summary>
    public int GetBombStock() => (int)(m_bomb_gauge / kPlayerBombGaugeUnit);

    public bool IsBombing() => m_is_bombing;

    public override bool IsAutoBombFiring() => m_is_bombing && base.IsAutoBombFiring();

    /// <summary>The strictest limit that a bomb sets to the ship's way in a frame, or below 0 when none does.</summary>
    public float GetMoveMaxByScreen()
    {
        float max = kNoMoveLimit;
        for (int i = 0; i < m_bombs.Count; i++) max = GetStricter(max, m_bombs[i].moveMaxByScreen);
        return max;
    }

    public float GetMoveMaxByController()
    {
        // Follows the same rule as GetMoveMaxByScreen, for the limit on movement by controller.
        float max = kNoMoveLimit;
        for (int i = 0; i < m_bombs.Count; i++) max = GetStricter(max, m_bombs[i].moveMaxByController);
        return max;
    }

    public override bool CanUseBomb()
    {
        // A single burning bomb that refuses is enough to block the next one; the base class is
        // asked only if none does.
        for (int i = 0; i < m_bombs.Count; i++)
        {
            if (!m_bombs[i].CanFireBomb()) return false;
        }
        return base.CanUseBomb();
    }

    public override void OnUseBomb(float cost)
    {
        base.OnUseBomb(cost);
        CreateBomb();
        GmMain.Instance.NotifyFireBomb();
    }

    /// <summary>Saves the ship and takes the whole gauge for it.</summary>
    public override void OnUseAutoBomb()
    {
        base.OnUseAutoBomb();
        // The cost is the extra gauge if there is any, and a full normal gauge otherwise.
        base.OnUseBomb(m_ex_bomb_gauge > 0f ? m_ex_bomb_gauge : kPlayerBombGaugeMax);
        CreateBomb();
        // Each of these three specials is either fired along with the bomb or cancelled, depending
        // on what has been levelled.
        UseOrCancelSpecial(GmPlySpecialType.kHyper, PlyParam.m_spark_at_auto_bomb);
        UseOrCancelSpecial(GmPlySpecialType.kBlade, PlyParam.m_blade_at_auto_bomb);
        UseOrCancelSpecial(GmPlySpecialType.kHomingLaser, PlyParam.m_homing_laser_at_auto_bomb);
        GmStats.Instance.NotifyUseAutoBomb();
    }

    public override void AddBombGauge(float val)
    {
        // In any other state the gain is lost, not saved up. The behaviour must exist by the time
        // this is called.
        if (m_behavior!.State is StgObjBehaviorStateType.kNormal or StgObjBehaviorStateType.kDisappear)
            base.AddBombGauge(val);
    }

    /// <summary>
    /// A negative value yields to the other one: -1 and 3 give 3, 5 and -1 give 5, 5 and 3 give 3.
    /// Two negative values give a negative one, so no limit stays no limit.
    /// </summary>
    private static float GetStricter(float limit, float other) =>
        limit < 0f ? other : other < 0f ? limit : MathF.Min(limit, other);

    private void UseOrCancelSpecial(GmPlySpecialType type, bool isUsed)
    {
        if (isUsed) UseSpecial(type, isAutoBomb: true);
        else m_specials[(int)type].Cancel();
    }

    private void CreateBomb()
    {
        // Told before the new bomb is listed, so a bomb hears of itself only if it is fired again
        // while still burning.
        for (int i = 0; i < m_bombs.Count; i++) m_bombs[i].OnFireAnotherBomb(PlyType);
        // The cast needs the ship types and their bombs to have the same numbers in both enums.
        UseBomb((GmPlyBombType)PlyType);
        RunBackGlowAction(VclAction.Sequence(SwellBackGlow(2.3f, 4f), SwellBackGlow(2f, 0.5f)));
    }

    private void UseBomb(GmPlyBombType type)
    {
        GmWorld.Instance.ItemToSpGaugeBonusAll();
        GmPlyBomb bomb = m_bomb_pool[(int)type];
        bomb.OnUse();
        // There is one object a type, so a bomb fired again while it burns is already listed. A
        // second entry would update it twice a frame.
        if (!m_bombs.Contains(bomb)) m_bombs.Add(bomb);
    }

    private void UpdateBombs(float elapsed)
    {
        bool hasEnded = false;
        for (int i = 0; i < m_bombs.Count; i++)
        {
            m_bombs[i].Update(elapsed);
            hasEnded |= m_bombs[i].IsRemoving;
        }
        // Removal waits until the loop is over, since taking a bomb out inside it would shift the
        // next one into its place and skip its update.
        if (hasEnded) m_bombs.RemoveAll(static bomb => bomb.IsRemoving);
        // The glow shrinks back only in the update in which the last bomb goes, not while others
        // still burn.
        if (hasEnded && m_bombs.Count == 0)
            RunBackGlowAction(VclAction.Sequence(SwellBackGlow(2.3f, 5f), SwellBackGlow(1f, 10f)));

        m_is_bombing = false;
        bool isEnding = true;
        for (int i = 0; i < m_bombs.Count; i++)
        {
            m_is_bombing |= !m_bombs[i].IsHarmless;
            isEnding &= m_bombs[i].Ending;
        }
        // Every listed bomb must be ending: with one ending and one in full burn this is false.
        // With an empty list isEnding stays true, and m_is_bombing keeps the result false.
        m_is_bomb_ending = m_is_bombing && isEnding;
    }
}
