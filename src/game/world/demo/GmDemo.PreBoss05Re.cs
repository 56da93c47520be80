/*
 * Runs the scene before the last boss as a timetable on m_time: the world is cleared at 1, the
 * player leaves at 30, particles gather until 55, a sphere rises from 390 to 630, and the player
 * returns at 880. Single steps go through IsBetweenTime, which fires once, while ranges compare
 * m_time and act in each update. Clearing m_is_playing at 900 lets Update give back what the scene
 * took.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// Before the last boss the world dissolves into white and gathers around a sphere.
public sealed partial class GmDemo
{
    private const float kGatherTime = 55f;
    private const float kSphereRiseStart = 390f;
    private const float kSphereRiseTime = 240f;
    private const float kSphereHeight = 61.5f;
    private const float kSphereDepth = 30f;

    private static readonly Color4f _PreBoss05ReBegin_ParticleColor0 = new(0.75f, 0.3f, 0.5f, 1f);
    private static readonly Color4f _PreBoss05ReBegin_ParticleColor1 = new(0.95f, 0.6f, 0.8f, 1f);

    private void UpdatePreBoss05ReBegin()
    {
        GmStage3D stage = GmWorld.Instance.Stage.Stage3D;
        // The first step stands at 1 because IsBetweenTime can't fire for 0, where the clock
        // starts.
        if (IsBetweenTime(1f)) ClearWorld();
        if (IsBetweenTime(30f))
        {
            GmMain.Instance.NotifyPlayerOut(withCamera: false);
            StgKit.AutoCollectItemAll();
        }
        if (m_time < kGatherTime) GatherParticles();
        if (IsBetweenTime(420f))
        {
            FadeMask(300f);
            stage.SetCubeArtIcosphereTranslate(stage.GetCubeArtIcosphereTranslate().x, 0f, kSphereDepth);
            stage.SetCubeArtIcosphereScale(0.4f);
            CmnSound.PlaySe(CmnSeType.kTone);
        }
        // Runs after the step at 420, so in that update the height of 0 set there is replaced at
        // once by the height for 30 frames of rising; x and depth stay as set.
        if (m_time is >= kSphereRiseStart and < kSphereRiseStart + kSphereRiseTime) RaiseSphere(stage);
        if (IsBetweenTime(880f))
        {
            GmMain.Instance.NotifyPlayerIn();
            // Undoes the hiding done in ClearWorld; without it the bar would stay hidden after the
            // scene.
            SetSpecialsShown(true);
        }
        if (m_time >= 900f) m_is_playing = false;
    }

    private void ClearWorld()
    {
        StgKit.DestroyEnemyAll(true);
        SetSpecialsShown(false);
        GmMain.Instance.SpTimeSoundEffect = false;
        // Outlasts the scene: later deaths stop time for 20 instead of 60.
        IsQuickOnPlayerDead = true;
    }

    private static void SetSpecialsShown(bool isShown)
    {
        GmWorld.Instance.Player.IsPlaySpReadySE(isShown);
        GmMain.Instance.GetHud().SetDrawSpBar(isShown);
    }

    private void RaiseSphere(GmStage3D stage)
    {
        Point3f pos = stage.GetCubeArtIcosphereTranslate();
        // Computed from the clock and not added up, so the height doesn't depend on the size of
        // the steps. Only y is replaced; x and z are read back from the stage.
        float eased = VclTimingUtil.CalcEaseInEaseOutF(m_time - kSphereRiseStart, kSphereRiseTime);
        stage.SetCubeArtIcosphereTranslate(pos.x, kSphereHeight * eased, pos.z);
    }

    /// <summary>A ring that draws together, and specks all over the play-field.</summary>
    private void GatherParticles()
    {
        const int perSpeck = 20;
        // Shrinks from 400 at time 0 to its floor of 20 at 47.5. The number of particles shrinks
        // with it, from 80 per update to 4.
        float radius = MathF.Max(400f - 8f * m_time, 20f);
        int num = (int)(radius / 5f);
        for (int i = 0; i < num; i++)
        {
            // One draw decides the shape: half are spheres, a quarter rectangles and a quarter
            // triangles.
            float kind = VclRandom.Randf();
            GmParticleType type = kind < 0.5f ? GmParticleType.kSphere
                : kind < 0.75f ? GmParticleType.kRectangle
                : GmParticleType.kTriangle;
            Vector2 way = Vec2f.MakeVector(VclRandom.RandAngle(), VclRandom.RandfBound(0.75f * radius, radius));
            CreateSpeck(type, StgEnvironment.WorldCenter + way, _PreBoss05ReBegin_ParticleColor0);
        }
        // Integer division: 4 specks per update at first, and none once num is below 20, which is
        // when the radius falls under 100.
        for (int i = 0; i < num / perSpeck; i++)
        {
            Vector2 pos = StgEnvironment.WorldSize * new Vector2(VclRandom.Randf(), VclRandom.Randf());
            CreateSpeck(GmParticleType.kSphere, pos, _PreBoss05ReBegin_ParticleColor1);
        }
    }

    private void CreateSpeck(GmParticleType type, Vector2 pos, Color4f color)
    {
        GmParticle speck = GmWorld.Instance.CreateParticleAdd(type, pos);
        speck.Size = new Vector2(VclRandom.RandfBound(50f, 80f), VclRandom.RandfBound(50f, 80f));
        speck.Rotation = VclRandom.RandAngle();
        speck.Color = color;
        // A later speck lives shorter, so that all of them vanish around time 210: one made at 10
        // lives 200, one made at 50 lives 160. The floor of 1 keeps the life positive.
        speck.LifeTime = MathF.Max(210f - m_time, 1f);
    }
}
