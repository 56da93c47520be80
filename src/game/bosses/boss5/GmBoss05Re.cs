using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The last boss of the game. Sparks close in around the core while it gathers its strength.</summary>
public sealed class GmBoss05Re() : GmBoss05Core(kCoreScale)
{
    private const float kCoreScale = 1.75f;
    private const int kHuntGrade = 2;
    private const int kLastGrade = 3;
    private const float kContractionFrames = 90f;

    private static readonly Color4f kParticleColor = new(0.8f, 0.1f, 0.3f, 0.75f);

    private bool m_is_particle;
    private float m_particle_time;

    /// <summary>In the chapters, true ones too, the hunt is left out.</summary>
    public static bool IsChapter => GmMain.Instance.GetSpec().GameMode is ApGameMode.kChapter or ApGameMode.kTrueChapter;

    public static bool IsPlainChapter => GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter;

    public override int GetPartsCount() => (int)GmBoss05RePartsType.kNum;

    /// <summary>The ring of sparks, which either closes in from far away or is narrow at once.</summary>
    public void SetParticle(bool flag, bool skip_radius_animation = false)
    {
        m_is_particle = flag;
        if (flag) m_particle_time = skip_radius_animation ? kContractionFrames : 0f;
    }

    public override bool Update(float elapsed)
    {
        if (m_is_particle) CreateParticle(elapsed);
        if (GetRippleVFX() is { } ripple) ripple.Scale = Vec2f.New(MathF.Min(115f * Scale.X, 220f));
        return base.Update(elapsed);
    }

    public override void AdaptPartsState()
    {
        if (Grade != kHuntGrade) return;
        GmDemo.Instance.BeginReverseBlend(GetGlobalPos2f());
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    protected override StgObjBehavior CreateBehavior()
    {
        if (Grade == kHuntGrade && IsChapter) Grade = kLastGrade;
        return Grade switch
        {
            0 => new GmBoss05ReBehavior_0(this),
            1 => new GmBoss05ReBehavior_1(this),
            kHuntGrade => new GmBoss05ReBehavior_2(this),
            kLastGrade => new GmBoss05ReBehavior_3(this),
            _ => new GmBoss05Behavior(this),
        };
    }

    private void CreateParticle(float elapsed)
    {
        m_particle_time += elapsed;
        GmEmyBehaviorFunctions.CircleParticle(
            this, m_particle_time, kParticleColor, 16, 32f * Scale.X, 200f, kContractionFrames);
    }
}
