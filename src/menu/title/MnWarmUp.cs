/*
 * Runs two sequences off one counter: Update, which the title screen calls once a frame, moves the
 * counter on and handles the sounds, while a draw task added by the constructor only reads it and
 * handles the pictures. The sounds begin at counts 0 to 17 and the pictures are drawn at 3 to 12,
 * so the two overlap. The drawing ends itself at count 13; Update has nothing left to do but count
 * once the last sound is stopped at 18.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// Uses once what the first play will need, a thing a frame, unheard and hidden beneath the backdrop, so that the play doesn't
/// have to wait for it.
/// </summary>
internal sealed class MnWarmUp
{
    /// <summary>
    /// The counter is the index, so a longer list takes more frames and no other number has to
    /// change.
    /// </summary>
    private static readonly CmnSeType[] kInitSeTypeArray =
    [
        CmnSeType.kSysExtend, CmnSeType.kEnemyDestroyedS1, CmnSeType.kEnemyDestroyedS2, CmnSeType.kEnemyDestroyedH,
        CmnSeType.kEnemyDestroyedM1, CmnSeType.kEnemyDestroyedM2, CmnSeType.kEnemyDestroyedL, CmnSeType.kEnemyExplosionS,
        CmnSeType.kEnemyBeamReady, CmnSeType.kBombCarrierAppear, CmnSeType.kBombAppear, CmnSeType.kPlyBombUnleash,
        CmnSeType.kPlyBombEnd, CmnSeType.kPlyShotFire, CmnSeType.kPlyMissileFire, CmnSeType.kPlySpHoldLoop,
        CmnSeType.kPlySpReady, CmnSeType.kPlySpTimeEnd,
    ];

    /// <summary>
    /// Functions rather than finished entities, because DrawPicture tears down what it is given and
    /// Draw needs a fresh entity for each of its two passes.
    /// </summary>
    private static readonly Func<StgDrawEntity>[] kPictures =
    [
        static () => CmnResource.Instance.GetGameCmnDrawEntity(CmnGameCmnResourceType.kBombLaser, isFromPool: true),
        static () => CmnResource.Instance.GetGameCmnDrawEntity(CmnGameCmnResourceType.kBombLaserHyper, isFromPool: true),
        static () => CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kWallPaper00, isFromPool: true),
        static () => CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kWallPaper01, isFromPool: true),
        static () => CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kWarning, isFromPool: true),
        static () => CmnResource.Instance.GetStageDrawEntity(CmnStageResourceType.kCloudLoop, isFromPool: true),
        static () => CmnResource.Instance.GetStageDrawEntity(CmnStageResourceType.kWarningLoop, isFromPool: true),
        static () => CmnResource.Instance.GetStageDrawEntity(CmnStageResourceType.kRectMosaicLoop, isFromPool: true),
        static () => CmnResource.Instance.GetStageDrawEntity(CmnStageResourceType.kRectMosaicMonoLoop, isFromPool: true),
        static () => CmnResource.Instance.GetStageDrawEntity(CmnStageResourceType.kHexRing, isFromPool: true),
    ];

    private readonly VcgTaskSimple m_draw_task;
    /// <summary>
    /// Starts at -1 so that the first Update makes it 0 and plays the first sound.
    /// </summary>
    private int m_counter = -1;

    public MnWarmUp()
    {
        m_draw_task = new VcgTaskSimple(SysTaskOrder.kDrawBackdrop - 1, VcgTaskAttr.kDraw, "MnWarmUp::drawTask", Draw);
        VcgMain.AddTask(m_draw_task);
    }

    public void Update()
    {
        m_counter++;
        if (m_counter > 0) StopBefore();
        if (m_counter < kInitSeTypeArray.Length) CmnSound.PlaySe(kInitSeTypeArray[m_counter], vol: 0);
    }

    public void TearDown() => StopBefore();

    /// <summary>
    /// Stops the sound of the count before: at 5 the one at index 4. The upper bound includes the
    /// length, so that count 18 still stops index 17.
    /// </summary>
    private void StopBefore()
    {
        if (m_counter > 0 && m_counter <= kInitSeTypeArray.Length) CmnSound.StopSe(kInitSeTypeArray[m_counter - 1]);
    }

    private void Draw()
    {
        const int kFirstFrame = 3;
        int index = m_counter - kFirstFrame;
        if (index < 0) return;
        if (index >= kPictures.Length)
        {
            m_draw_task.SetMethod(null);
            return;
        }
        // Each picture goes through two shader programs, first the radial blur and then the plain
        // texture.
        VcgShaderHelper.SetRadialBlur(
            SysScreen.kAppViewCenter, SysScreen.kAppViewSize, 0, SysRadialBlurController.kRadialBlurIntensities, 1);
        DrawPicture(kPictures[index]());
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        DrawPicture(kPictures[index]());
    }

    /// <summary>
    /// Takes over the entity and tears it down after drawing, so a caller must not use it again.
    /// </summary>
    private static void DrawPicture(StgDrawEntity? picture)
    {
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = picture!.m_texture_index;
        VcgDraw.ForceAppend = false;
        VcgVertexUtil.CalcRectVertices(SysScreen.kAppViewCenter, new Vector2(10), VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, 0, Color4f.White, Vec2f.Zero, Vec2f.One);
        StgDrawEntity.SafeTearDown(ref picture);
    }
}
