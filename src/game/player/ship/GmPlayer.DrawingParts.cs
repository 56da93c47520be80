/*
 * Draws what the ship carries, layer by layer, and owns the pictures for it. CreateDrawEntity
 * fills m_draw_entity_array with the ship types, and CreateDrawEntities takes the rest and hands
 * the shared dot to each ship sprite, so it has to run second. TearDownDrawEntities ends them all.
 * In the option passes the first option sets the drawing state for the whole group, which is why
 * each layer is drawn for all options before the next begins.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// What belongs to the ship, and the pictures that it holds for itself.
public sealed partial class GmPlayer
{
    // The glows, small and large.
    private const int kBack1 = 0;
    private const int kBack2 = 1;
    private const int kBack1L = 2;
    private const int kBack2L = 3;

    /// <summary>
    /// Indexed by the constants above; the entries are null until CreateDrawEntities has run.
    /// </summary>
    private readonly StgDrawEntity[] m_draw_entity_back_glow = new StgDrawEntity[4];
    private StgDrawEntity? m_draw_entity_core;
    private StgDrawEntity? m_draw_entity_core_shield;
    private StgDrawEntity? m_draw_entity_shield;
    private StgDrawEntity? m_draw_entity_firing;
    private StgDrawEntity? m_draw_entity_ps; // a large dot

    /// <summary>
    /// All the lines come before any head or root, so no option's line covers another's head. A
    /// shadow keeps the lines alone.
    /// </summary>
    public void DrawOptionsLaser()
    {
        GmPlyLaser.PresetDrawLine();
        foreach (GmPlyOption option in m_options) option.GetLaser().DrawLine();
        if (m_is_shadow_only) return;
        GmPlyLaser.PresetDrawHeadAndRoot();
        foreach (GmPlyOption option in m_options) option.GetLaser().DrawHeadAndRoot();
    }

    public void DrawOptions()
    {
        DrawOptionDots();
        GmMain.Instance.DrawSpLevelMeterBase();
        if (m_lock_on_target != null)
        {
            // The meter was drawn in between, so the state is set up anew. The blend follows the
            // preset and replaces it for this pass, which adds the same dots once more as light
            // while a target is held.
            PresetOptionDots();
            VcgDraw.Blend = VcgBlendMode.kAdd;
            foreach (GmPlyOption option in m_options) option.DrawLayer1();
        }
        if (IsCharge) DrawOptionGlow();
        // The options themselves come last, above their dots, the meter and the glow.
        m_options[0].PresetDraw();
        foreach (GmPlyOption option in m_options) option.Draw();
    }

    public void DrawBombBack()
    {
        // The specials are drawn over the first layer of the bombs; the bombs' main layer waits
        // for DrawBomb.
        for (int i = 0; i < m_bombs.Count; i++) m_bombs[i].DrawLayer1();
        foreach (GmPlySpecial special in m_specials) special.Draw();
    }

    public void DrawBomb()
    {
        for (int i = 0; i < m_bombs.Count; i++) m_bombs[i].Draw();
    }

    public void DrawBlade() => m_blade.Draw();

    public void DrawBladeFront() => m_blade.DrawFront();

    public void DrawSpFront()
    {
        foreach (GmPlySpecial special in m_specials) special.DrawFront();
    }

    public void DrawSpFront2()
    {
        if (m_barrier.IsActive) m_barrier.DrawFront();
    }

    public void DrawSpTopMost()
    {
        if (m_barrier.IsActive) m_barrier.DrawTopMost();
    }

    /// <summary>The picture of the type that flies.</summary>
    protected override StgDrawEntity CreateDrawEntity()
    {
        // Takes the pictures of all types, not just the one in use. The index is cast to the
        // resource type and Ship indexes the same array, so the three must keep the same
        // numbering.
        for (int i = 0; i < m_draw_entity_array.Length; i++)
            m_draw_entity_array[i] = CmnResource.Instance.GetPlyDrawEntity((CmnPlayerResourceType)i, isFromPool: true);
        return m_draw_entity_array[Ship]!;
    }

    private void DrawOptionDots()
    {
        PresetOptionDots();
        foreach (GmPlyOption option in m_options) option.DrawLayer1();
    }

    /// <summary>
    /// Used by both dot passes, so that they start from the same state.
    /// </summary>
    private void PresetOptionDots() => m_options[0].PresetDrawLayer1();

    private void DrawOptionGlow()
    {
        m_options[0].PresetDrawFrontGlow();
        foreach (GmPlyOption option in m_options)
        {
            // Hiding options are left out here and in the second pass alike, or half a glow would
            // remain.
            if (option.mode != GmPlyOptionMode.kHiding) option.DrawFrontGlow();
        }
        m_options[0].PresetDrawFrontGlowLayer1();
        foreach (GmPlyOption option in m_options)
        {
            if (option.mode != GmPlyOptionMode.kHiding) option.DrawFrontGlowLayer1();
        }
    }

    private void CreateDrawEntities()
    {
        m_draw_entity_core = Take(CmnPlayerResourceType.kCore);
        m_draw_entity_core_shield = Take(CmnPlayerResourceType.kCoreShield);
        m_draw_entity_firing = Take(CmnPlayerResourceType.kFiringBase);
        m_draw_entity_shield = Take(CmnGameCmnResourceType.kBombShield);
        // Must be taken before the loop below, and before CreateOptions, which gives the same dot
        // to the options.
        m_draw_entity_ps = Take(CmnGameCmnResourceType.kPolySpriteL);
        m_draw_entity_back_glow[kBack1] = Take(CmnGameCmnResourceType.kEmyBack1);
        m_draw_entity_back_glow[kBack2] = Take(CmnGameCmnResourceType.kEmyBack2);
        m_draw_entity_back_glow[kBack1L] = Take(CmnGameCmnResourceType.kEmyBack1L);
        m_draw_entity_back_glow[kBack2L] = Take(CmnGameCmnResourceType.kEmyBack2L);
        foreach (StgDrawEntity? picture in m_draw_entity_array)
        {
            // A picture may have no poly sprite; it then needs no dot.
            if (picture!.m_poly_sprite is not { } sprite) continue;
            sprite.SetDrawEntity(m_draw_entity_ps);
            // Starts the sprite at the ship's present position.
            sprite.ResetWithPos(m_pos);
        }
    }

    private void TearDownDrawEntities()
    {
        for (int i = 0; i < m_draw_entity_array.Length; i++) StgDrawEntity.SafeTearDown(ref m_draw_entity_array[i]);
        // The glows are reached without a null check, so CreateDrawEntities must have filled all
        // four before.
        foreach (StgDrawEntity glow in m_draw_entity_back_glow) glow.TearDown();
        StgDrawEntity.SafeTearDown(ref m_draw_entity_core);
        StgDrawEntity.SafeTearDown(ref m_draw_entity_core_shield);
        StgDrawEntity.SafeTearDown(ref m_draw_entity_firing);
        StgDrawEntity.SafeTearDown(ref m_draw_entity_shield);
        StgDrawEntity.SafeTearDown(ref m_draw_entity_ps);
    }

    /// <summary>
    /// The two overloads differ in the enum, which decides the set of pictures that is searched;
    /// both ask the pool.
    /// </summary>
    private static StgDrawEntity Take(CmnPlayerResourceType type) =>
        CmnResource.Instance.GetPlyDrawEntity(type, isFromPool: true);

    private static StgDrawEntity Take(CmnGameCmnResourceType type) =>
        CmnResource.Instance.GetGameCmnDrawEntity(type, isFromPool: true);
}
