/*
 * Keeps a satellite in its place by the ship, or by a lock-on target, and turns and arms it. After
 * Create it waits hidden; ChangeMode decides by its number whether it takes part, then picks its
 * place and starts the matching bullet script. Update moves and turns it before the base class
 * runs, and afterwards gives the new position to the laser. GmPlyOptionBehavior fades it in and
 * out and stops both weapons when it hides.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// A satellite that flies in formation with the ship and fires with it: a laser of its own, or a bullet script. Those of
/// the LockOn ship visit the enemy in its sights; those of the Search ship turn toward the nearest one.
/// </summary>
public sealed partial class GmPlyOption : StgObjectBulletEmitters
{
    private const float kFormationChangePlayerMoveY = 15f;
    private const float kFormationWidening = 0.5f;
    /// <summary>
    /// The share of the remaining way that Move is given, so the option trails the ship and isn't
    /// fixed to it.
    /// </summary>
    private const float kMoveRate = 0.25f;
    private const float kTurnRate = 0.25f;
    private const float kBehindTarget = 30f;

    private static readonly Vector2 kScale = new(0.23f, 0.23f);
    private static readonly Vector2 kPosHiding = new(0f, 30f);
    private static readonly Color4f kObjColor = CmnAppearance.M_kPlayerObjectBaseColorA(0.75f);
    private static readonly Color4f kObjSubColor = CmnAppearance.M_kPlayerObjectSubColor;

    /// <summary>Places beside and behind the ship, by the number of options less one.</summary>
    private static readonly Vector2[][] kPosDefault =
    [
        [new(0f, 50f)],
        [new(-50f, 20f), new(50f, 20f)],
        [new(-50f, 20f), new(50f, 20f), new(0f, 55f)],
        [new(-50f, 20f), new(50f, 20f), new(-35f, 45f), new(35f, 45f)],
        [new(-50f, 20f), new(50f, 20f), new(-35f, 45f), new(35f, 45f), new(0f, 55f)],
    ];

    private readonly GmPlayer m_player;
    private readonly GmPlyLaser m_laser;
    /// <summary>
    /// Counted from 0: the column in kPosDefault, and what ChangeMode compares with the formation
    /// number.
    /// </summary>
    private int m_no;
    private Vector2 m_formation_pos;
    private float m_pre_player_pos_y;
    /// <summary>
    /// The ship's vertical movement added up, kept within 15 either way; FollowFormation turns it
    /// into the formation's width.
    /// </summary>
    private float m_player_move_y;
    private StgObject? m_lock_on_target; // the ship holds it

    public GmPlyOption(GmPlayer player)
    {
        m_player = player;
        m_laser = new GmPlyLaser(player);
    }

    /// <summary>What the option fires, or that it isn't in use.</summary>
    public GmPlyOptionMode mode { get; private set; } = GmPlyOptionMode.kHiding;

    public GmPlyLaser GetLaser() => m_laser;

    public StgObject? GetLockOnTarget() => m_lock_on_target;

    public void SetLockOnTarget(StgObject? target) => m_lock_on_target = target;

    public void Create(Point3f pos, int no)
    {
        Create(pos);
        m_no = no;
        m_scale = kScale;
        m_pre_player_pos_y = m_player.GetGlobalPos2f().Y;
        // Alpha 0 keeps it unseen until the behavior fades it in.
        m_color = new Color4f(kObjColor, 0f);
        m_sub_color = new Color4f(kObjSubColor, 0f);
        m_formation_pos = kPosHiding;
        EmitterDelegate = GmPlyBulletEmitterDelegate.Instance;
        ResumeWithRestart = true;
    }

    /// <summary>Takes its place in a formation, or hides when it has no place there.</summary>
    public void ChangeMode(GmPlyOptionMode newMode, int formationNo)
    {
        // formationNo is the number of options less one. With 1, options 0 and 1 take part and
        // option 2 hides; with -1 all of them hide.
        mode = formationNo < m_no ? GmPlyOptionMode.kHiding : newMode;
        // Needs the mode set above: only an option that isn't hiding looks itself up in
        // kPosDefault, and the test above has made sure that the row has an entry for m_no.
        SetFormationPos(formationNo);
        // The state changes only on the way into or out of hiding, so an option that is already
        // showing doesn't fade in again when its weapon changes. The behavior has to exist by now.
        if (mode == GmPlyOptionMode.kHiding) m_behavior!.ChangeState(StgObjBehaviorStateType.kDisappear);
        else if (m_behavior!.State == StgObjBehaviorStateType.kDisappear)
            m_behavior.ChangeState(StgObjBehaviorStateType.kAppear);
        // Comes last because the script's direction depends on both the mode and m_formation_pos.
        ResetBulletEmitter();
    }

    /// <summary>To its place at once.</summary>
    public void ResetPos()
    {
        // Jumps there, without the easing that Move applies.
        SetLocalPos2f(m_player.GetGlobalPos2f() + m_formation_pos);
        CalcGlobalPos();
        m_draw_entity!.m_poly_sprite?.ResetWithPos(m_pos);
    }

    /// <summary>
    /// Speaks for the bullet scripts. In laser mode it is false even while the beam burns, since
    /// UpdateLaser asks the ship directly.
    /// </summary>
    public override bool IsFiring() =>
        mode != GmPlyOptionMode.kLaser && m_behavior!.State != StgObjBehaviorStateType.kDisappear && m_player.IsFiring();

    public override bool Update(float elapsed)
    {
        SetAttr(Attribute.kNotDraw, false);
        bool hasTarget = mode == GmPlyOptionMode.kLockOn && m_lock_on_target != null;
        // Swaps the color but keeps the current alpha, which a fade may be changing at this
        // moment.
        if (mode != GmPlyOptionMode.kHiding) m_color = new Color4f(hasTarget ? Color4f.Red : kObjColor, m_color.a);
        FollowFormation(elapsed);
        if (!base.Update(elapsed)) return false;
        UpdateLaser(elapsed);
        return true;
    }

    public void ApplyDrawing(bool isShadowOnly)
    {
        base.ApplyDrawing();
        if (isShadowOnly && m_draw_entity!.m_poly_sprite is { } sprite)
        {
            sprite.Color.a *= 0.2f;
            sprite.TextureColor.a *= 0.25f;
        }
        m_laser.ApplyDrawing(isShadowOnly);
    }

    protected override StgObjBehavior CreateBehavior() => new GmPlyOptionBehavior(this);

    protected override StgDrawEntity CreateDrawEntity() => CmnResource.Instance.GetPlyOptionDrawEntity(isFromPool: true);

    private void SetFormationPos(int formationNo) =>
        m_formation_pos = mode == GmPlyOptionMode.kHiding ? kPosHiding : kPosDefault[formationNo][m_no];

    private void FollowFormation(float elapsed)
    {
        Vector2 ship = m_player.GetGlobalPos2f();
        // While the ship moves slowly the sum is left alone, so the formation keeps the width it
        // had.
        if (!m_player.IsSlowMoving())
        {
            m_player_move_y = VclMath.Clamp(
                m_player_move_y + ship.Y - m_pre_player_pos_y, -kFormationChangePlayerMoveY, kFormationChangePlayerMoveY);
        }
        // Updated in slow movement too; otherwise the whole distance covered slowly would be added
        // at once when the ship speeds up.
        m_pre_player_pos_y = ship.Y;

        switch (mode)
        {
            // The guarded case has to stand first; without a target the next one takes over and
            // brings the option back to the ship.
            case GmPlyOptionMode.kLockOn when m_lock_on_target is { } target:
                // Below the target, as Y grows downward: a target at (200, 100) and a formation
                // place of (-50, 20) give (150, 150).
                Vector2 place = target.GetGlobalPos2f() + m_formation_pos + new Vector2(0f, kBehindTarget);
                Turn(GetAngleTo(target), kTurnRate, elapsed);
                Move(place, m_player.PlyParam.m_option_lock_on_move_rate, elapsed);
                break;
            case GmPlyOptionMode.kLockOn:
                Turn(0, kTurnRate, elapsed);
                Move(ship + m_formation_pos, m_player.PlyParam.m_option_lock_on_move_rate, elapsed);
                break;
            // Hiding options come here too and make for kPosHiding, whose X of 0 the width can't
            // change.
            default:
                Search(elapsed);
                // Between 0.5 and 1.5. After the ship has moved down by 15 or more, a place at X
                // -50 moves out to -75; after as much upward it draws in to -25.
                float width = 1f + kFormationWidening * m_player_move_y / kFormationChangePlayerMoveY;
                Move(ship + m_formation_pos * new Vector2(width, 1f), kMoveRate, elapsed);
                break;
        }
    }

    private void Search(float elapsed)
    {
        // Modes other than kSearch get null and so turn back to 0, straight ahead.
        StgObject? enemy = mode == GmPlyOptionMode.kSearch
            ? StgKit.FindNearestEnemy(GetGlobalPos2f(), m_player.SearchFindNearestEnemyCondition)
            : null;
        if (enemy == null) Turn(0, kTurnRate, elapsed);
        else Turn(GetAngleTo(enemy), m_player.PlyParam.m_option_search_rate, elapsed);
    }

    private int GetAngleTo(StgObject target) => DirToRotation(target.GetUnhittingCenter() - GetGlobalPos2f());

    /// <summary>The shorter way round.</summary>
    private void Turn(int angle, float rate, float elapsed)
    {
        // From 10 to 350 degrees the difference of 340 becomes -20 and the goal -10, so it turns
        // back through 0. The goal may lie outside the normal range, which is why the result is
        // normalized only after the interpolation.
        int goal = m_rotation + VclMath.AngleToWithin180(angle - m_rotation);
        m_rotation = VclMath.AngleNormalize(
            (int)GeUtility.InterpolationRateInFrameFloat(m_rotation, goal, rate, elapsed));
    }

    private void Move(Vector2 place, float rate, float elapsed) =>
        SetLocalPos2f(GeUtility.InterpolationRateInFrameVec2f(GetLocalPos2f(), place, rate, elapsed));

    private void UpdateLaser(float elapsed)
    {
        // Read before Enable is overwritten, so that ResetOnBegin runs only on the frame the beam
        // starts and not on each frame it burns.
        bool wasEnabled = m_laser.Enable;
        m_laser.Enable = mode == GmPlyOptionMode.kLaser && m_player.IsFiring();
        // Set before the laser updates, which checks its head against this point.
        m_laser.StartPos = GetCollisionBasePos();
        if (m_laser.Enable && !wasEnabled) m_laser.ResetOnBegin();
        // Called for a laser that is off as well, because that is where it drops its ripple.
        m_laser.Update(elapsed);
    }

    /// <summary>Fades in and out. An option that hides stays where it is until it is needed again.</summary>
    private sealed class GmPlyOptionBehavior(GmPlyOption option) : StgObjBehavior(option)
    {
        protected override void SetupAppear()
        {
            // Starts from nothing even if an earlier fade out was cut short.
            m_obj.Alpha = 0f;
            m_obj.SubAlpha = 0f;
            RunAction(VclAction.Group(
                m_obj.ActionAlphaTo(kObjColor.a, kFadeFrame), m_obj.ActionSubColorAlphaTo(kObjSubColor.a, kFadeFrame)));
        }

        protected override void SetupDisappear()
        {
            RunAction(m_obj.ActionAllAlphaTo(0f, kFadeFrame));
            // Stops both weapons at once, while the picture is still fading. As Enable is now
            // false, the laser starts afresh through ResetOnBegin when it is next used.
            option.m_laser.Enable = false;
            option.RemoveBltEmitterAll();
        }

        protected override bool UpdateDisappear(float elapsed) => false;
    }
}
