/*
 * Plays a fly-past without a fight: SetupAppear hides the core, tints the parts and runs the
 * flight, and SetupNormal marks the grade as ended.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The entrance: a pale shadow flies up over the field, edge on, unfolds and is gone.</summary>
public class GmBoss02Behavior_0(StgObject obj) : GmBoss02Behavior(obj)
{
    protected virtual Color4f ShadowColor => new(1f, 1f, 0.5f, 0.65f);

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.SetLocalPos2f(CenterX, Height + 220f);
        m_boss.Attr |= StgObject.Attribute.kNotDraw;
        // Seats without a part are skipped. The others lose glow and main colour, so the shadow's
        // tint comes from SubColor alone.
        for (int i = 0; i < m_boss.GetPartsCount(); i++)
        {
            if (m_boss.GetParts(i) is not { } parts) continue;
            parts.BackGlowAlpha = 0f;
            parts.Color = Color4f.WhiteA0;
            parts.SubColor = ShadowColor;
        }
        Body.Scale = new Vector2(0.06f, 0.45f) * Body.ScaleOrigin;
        Timeline.Of(m_boss)
            .MoveTo(CenterX, -300f, 210f, VclActionTimingMode.kEaseIn)
            .Meanwhile.Then(Scale(Body, 0.6f * Body.ScaleOrigin.X, 180f))
            .Wait(60f)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        IsEndGrade = true;
    }

    /// <summary>
    /// The inherited version destroys the core, which has to survive the entrance.
    /// </summary>
    protected override bool UpdateNormal(float elapsed) => false;
}
