namespace Quorvane.Game;

/// <summary>
/// What an enemy does, step by step, in the order in which it is written. <see cref="Run"/> starts it; a state has one
/// timeline, and it ends with the state. A timeline can also be a step of another one.
/// </summary>
/// <remarks>
/// Steps that take no time run in the frame in which the one before them ended. After a wait, that is the frame that all
/// waits and tweens before it add up to; right after a tween it is one frame less, the tween's last.
/// </remarks>
public readonly struct Timeline
{
    private const int kDressedByScript = -1;

    private static readonly VclActionBlockType<GmEnemy> s_leave_up = LeaveUp;
    private static readonly VclActionBlockType<GmEnemy> s_hold_fire = enemy => enemy.RemoveBltEmitterAll();

    private readonly GmEnemy m_enemy;
    private readonly VclBuffer<VclAction> m_steps;
    private readonly bool m_is_meanwhile;

    private Timeline(GmEnemy enemy, VclBuffer<VclAction> steps, bool isMeanwhile = false)
    {
        m_enemy = enemy;
        m_steps = steps;
        m_is_meanwhile = isMeanwhile;
    }

    public static Timeline Of(GmEnemy enemy) => new(enemy, VclAction.GetBuffer());

    /// <summary>For more than some thirty steps.</summary>
    public static Timeline OfMany(GmEnemy enemy) => new(enemy, VclAction.GetLargeBuffer());

    public GmEnemy Enemy => m_enemy;

    /// <summary>The next step runs together with the last one.</summary>
    public Timeline Meanwhile => new(m_enemy, m_steps, isMeanwhile: true);

    public Timeline Wait(float frames) => Add(VclAction.Wait(frames));

    public Timeline MoveTo(
        float x, float y, float frames, VclActionTimingMode timing = VclActionTimingMode.kLinear) =>
        Add(m_enemy.ActionMoveTo(x, y, frames, timing));

    public Timeline MoveBy(
        float x, float y, float frames, VclActionTimingMode timing = VclActionTimingMode.kLinear) =>
        Add(m_enemy.ActionMoveBy(x, y, frames, timing));

    public Timeline RotateTo(int angle, float frames, VclActionTimingMode timing = VclActionTimingMode.kLinear)
    {
        VclAction turn = m_enemy.ActionRotateTo(angle, frames);
        turn.TimingMode = timing;
        return Add(turn);
    }

    public Timeline ScaleTo(float scale, float frames) => Add(m_enemy.ActionScaleToXY(scale, frames));

    /// <summary>The whole enemy.</summary>
    public Timeline FadeTo(float alpha, float frames) => Add(m_enemy.ActionAllAlphaTo(alpha, frames));

    /// <summary>From a clear yellow to the colours that the enemy has now.</summary>
    public Timeline FadeIn(float scaleFrom, float scaleTo, float frames) =>
        Add(GmEmyBehaviorFunctions.GetScaleAndColorActionInAppear(
            m_enemy, scaleFrom, scaleTo, Color4f.YellowA0, m_enemy.Color, Color4f.YellowA0, m_enemy.SubColor, frames));

    /// <summary>From yellow to the colours that the enemy has now.</summary>
    public Timeline FlashIn(float scaleFrom, float scaleTo, float frames) =>
        Add(GmEmyBehaviorFunctions.GetScaleAndToColorActionInAppear(
            m_enemy, scaleFrom, scaleTo, m_enemy.Color, m_enemy.SubColor, frames));

    /// <summary>From yellow to the colours of all enemies.</summary>
    public Timeline Appear(float scaleFrom, float scaleTo, float frames) =>
        Add(GmEmyBehaviorFunctions.GetScaleAndDefaultColorActionInAppear(m_enemy, scaleFrom, scaleTo, frames));

    /// <summary>Starts a bullet script, which goes on beside the timeline.</summary>
    /// <param name="repeat">Passes; negative: without end.</param>
    /// <param name="muzzle">From the enemy's middle.</param>
    public Timeline Fire(GmBlaType script, int repeat = 1, Vector2 muzzle = default) =>
        Add(GmAction.EmyBLA(m_enemy, script, repeat, kDressedByScript, muzzle));

    /// <summary>The look is for shots that the script doesn't dress itself.</summary>
    public Timeline Fire(
        GmBlaType script, GmEmyBltAppearanceType shape, GmEmyBltColorType color, int repeat = 1,
        Vector2 muzzle = default) =>
        Add(GmAction.EmyBLA(m_enemy, script, repeat, GmEmyBlt.MakeAppearance(shape, color), muzzle));

    public Timeline FireIf(bool isOn, GmBlaType script, int repeat = 1, Vector2 muzzle = default) =>
        isOn ? Fire(script, repeat, muzzle) : this;

    /// <summary>For timelines that lead others: the parts of a boss.</summary>
    public Timeline FireFrom(GmEnemy shooter, GmBlaType script, int repeat = 1, Vector2 muzzle = default) =>
        Add(GmAction.EmyBLA(shooter, script, repeat, kDressedByScript, muzzle));

    /// <summary>Ends all scripts of the enemy.</summary>
    public Timeline HoldFire() => Do(s_hold_fire);

    /// <summary>Anything else that takes no time. Give a function of the kind's class, which makes no garbage.</summary>
    public Timeline Do(VclActionBlockType<GmEnemy> block) => Add(GmAction.EmyBlock(block, m_enemy));

    public Timeline DoIf(bool isOn, VclActionBlockType<GmEnemy> block) => isOn ? Do(block) : this;

    /// <summary>Speeds away over the upper edge and hurts nobody any more.</summary>
    public Timeline LeaveUp() => Do(s_leave_up);

    /// <summary>Destroys itself.</summary>
    public Timeline Die() => Add(m_enemy.ActionSuicide());

    /// <summary>An action that there is no word for, or another timeline.</summary>
    public Timeline Then(VclAction action) => Add(action);

    /// <summary>The steps so often.</summary>
    public Timeline Repeat(int count, VclAction steps) => Add(VclAction.Repeat(steps, count));

    public Timeline Forever(VclAction steps) => Add(VclAction.Repeat(steps));

    /// <summary>Replaces what the state has run so far. Its set-up may run one only.</summary>
    public void Run() => m_enemy.Behavior!.RunAction(this);

    public static implicit operator VclAction(Timeline timeline) => VclAction.Sequence(timeline.m_steps);

    private Timeline Add(VclAction step)
    {
        if (m_is_meanwhile && m_steps.Count > 0)
        {
            int last = m_steps.Count - 1;
            m_steps[last] = VclAction.Group(m_steps[last], step);
        }
        else
        {
            m_steps.Add(step);
        }
        return new Timeline(m_enemy, m_steps);
    }

    private static void LeaveUp(GmEnemy enemy)
    {
        enemy.SetVelAndAcc(0f, -1f, 0f, -0.5f);
        enemy.IsHarmless = true;
    }
}
