/*
 * Owns the lists in which the world's objects live, and the pass that updates them and drops the
 * finished ones. Each list has a buffer that is read and a back buffer that the pass fills with
 * the survivors; then the two are flipped, so nothing is taken out of a buffer while it is walked.
 * UpdateList does this for game objects and UpdateParticles for particles.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Each list holds one reference of each of its objects. Factories append; an object that is made while its own list is
/// updated moves from the next frame on.
/// </summary>
public sealed partial class GmWorld
{
    /// <summary>
    /// Lists of pooled objects are sized after their pool; the explosions and the effects have
    /// fixed sizes.
    /// </summary>
    private readonly GeFlipArray<GmEnemy> m_enemy_array = new(CmnPool.EnemyPool.Size);
    private readonly GeFlipArray<GmEmyBlt> m_enemy_bullet_array = new(CmnPool.EmyBltPool.Size);
    private readonly GeFlipArray<GmEmyLaser> m_enemy_laser_array = new(CmnPool.EmyLaserPool.Size);
    private readonly GeFlipArray<GmEmyLaserCurve> m_enemy_laser_c_array = new(CmnPool.EmyLaserCurvePool.Size);
    private readonly GeFlipArray<GmEmyBeam> m_enemy_beam_array = new(CmnPool.EmyBeamPool.Size);
    private readonly GeFlipArray<GmPlyBlt> m_ply_blt_array = new(CmnPool.PlyBltPool.Size);
    private readonly GeFlipArray<GmPlyBlt> m_ply_blt_exp_array = new(64);
    private readonly GeFlipArray<GmPlyLaserHoming> m_ply_h_laser_array = new(CmnPool.PlyHomingLaserPool.Size);
    private readonly GeFlipArray<GmItem> m_item_array = new(CmnPool.ItemPool.Size);

    // Effects by how they are drawn
    private readonly GeFlipArray<GmVfx> m_vfx_circle_array = new(512);
    private readonly GeFlipArray<GmVfx> m_vfx_circle_rev_array = new(2048);
    private readonly GeFlipArray<GmVfx> m_vfx_tex_array = new(512);
    private readonly GeFlipArray<GmVfx> m_vfx_font_array = new(512);
    private readonly GeFlipArray<GmVfx> m_vfx_post_effect_lv0_array = new(128);
    private readonly GeFlipArray<GmVfx> m_vfx_post_effect_lv1_array = new(128);
    private readonly GeFlipArray<GmVfx> m_vfx_front_array = new(32);

    private readonly GmParticleFlipArray m_particle_array_add = new(CmnPool.ParticlePool.Size);

    // As they are now: the buffers change places each frame.
    public VclBuffer<GmEnemy> Enemies => m_enemy_array.Buffer;
    public VclBuffer<GmEmyBlt> EnemyBullets => m_enemy_bullet_array.Buffer;
    public VclBuffer<GmEmyLaser> EnemyLasers => m_enemy_laser_array.Buffer;
    public VclBuffer<GmEmyLaserCurve> EnemyCurvedLasers => m_enemy_laser_c_array.Buffer;
    public VclBuffer<GmEmyBeam> EnemyBeams => m_enemy_beam_array.Buffer;
    public VclBuffer<GmPlyBlt> PlayerBullets => m_ply_blt_array.Buffer;
    public VclBuffer<GmPlyBlt> PlayerExplosions => m_ply_blt_exp_array.Buffer;
    public VclBuffer<GmItem> Items => m_item_array.Buffer;

    /// <summary>
    /// A list added to the fields above needs its line here too, or its objects aren't torn down
    /// with the world.
    /// </summary>
    private void TearDownLists()
    {
        m_enemy_array.TearDown();
        m_enemy_bullet_array.TearDown();
        m_enemy_laser_array.TearDown();
        m_enemy_laser_c_array.TearDown();
        m_enemy_beam_array.TearDown();
        m_ply_blt_array.TearDown();
        m_ply_blt_exp_array.TearDown();
        m_ply_h_laser_array.TearDown();
        m_item_array.TearDown();
        m_vfx_circle_array.TearDown();
        m_vfx_circle_rev_array.TearDown();
        m_vfx_tex_array.TearDown();
        m_vfx_font_array.TearDown();
        m_vfx_post_effect_lv0_array.TearDown();
        m_vfx_post_effect_lv1_array.TearDown();
        m_vfx_front_array.TearDown();
        m_particle_array_add.TearDown();
    }

    /// <summary>
    /// Updates first, then sweeps. KeepLiving reads the count again, so if ten objects append an
    /// eleventh, it isn't updated yet but is still carried over. With elapsed 0 the sweep runs all
    /// the same, so removed objects leave even while their side stands still.
    /// </summary>
    private static void UpdateList<T>(GeFlipArray<T> list, float elapsed, Rect4f area) where T : StgObject
    {
        int count = list.Count; // what the updates append waits for the next frame
        for (int i = 0; i < count; i++) list.Array[i].Update(elapsed);
        KeepLiving(list, area);
    }

    /// <summary>
    /// Survivors keep their order, as they are added in the order in which they are read.
    /// </summary>
    private static void KeepLiving<T>(GeFlipArray<T> list, Rect4f area) where T : StgObject
    {
        VclBuffer<T> living = list.BackBuffer;
        // The back buffer still holds what was listed before the last flip; without this, objects
        // long gone would come back.
        living.Clear();
        T[] objects = list.Array;
        int count = list.Count;
        for (int i = 0; i < count; i++)
        {
            T obj = objects[i];
            // A requested removal is looked at first, so such an object is torn down here and
            // isn't asked about the area. One that OutOfRangeRemove claims is just not carried
            // over: no TearDown is called here, so any release has to happen inside that call.
            if (obj.IsRemoving) obj.TearDown();
            else if (!obj.OutOfRangeRemove(area)) living.Add(obj);
        }
        list.Flip();
    }

    private static void UpdateParticles(GmParticleFlipArray list, float elapsed)
    {
        int count = list.Count;
        // An empty list is left as it is, without a flip.
        if (count == 0) return;
        Vector2 view = StgEnvironment.WorldSize;
        VclBuffer<GmParticle> living = list.BackBuffer;
        living.Clear();
        GmParticle[] particles = list.Array;
        for (int i = 0; i < count; i++)
        {
            GmParticle particle = particles[i];
            particle.Update(elapsed);
            // IsNotOutOfRange exempts a particle from the range test only; its own request to be
            // removed still counts. Both ways out end in the same TearDown.
            bool isGone = particle.IsRemoving ||
                (!particle.IsNotOutOfRange && GmWorldDefinition.IsOutOfWorldRange(view, particle.Rect));
            if (isGone) particle.TearDown();
            else living.Add(particle);
        }
        list.Flip();
    }
}
