using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The ship of a play, which carries two ship types and flies one of them.</summary>
public sealed partial class GmPlayer : PlayerObject
{
    private static readonly Vector2 kDefaultPos = new(160f, 400f);

    public int m_shield_count;
    public bool m_is_bombing;
    public bool m_is_bomb_ending;

    private readonly List<GmPlyBomb> m_bombs = new(4);
    private readonly List<GmPlyLaser> m_active_lasers = new(5);

    public ApPlayerType PlyType { get; private set; }

    public GmPlyParam PlyParam { get; private set; } = null!;

    /// <summary>Shots that hit it make items come by themselves.</summary>
    public bool IsCharge { get; private set; }

    /// <summary>The slot tells which of the two ship types the play begins with.</summary>
    public void Create(Point3f pos, int plyTypeIndex)
    {
        Create(pos);
        m_spec.m_appear_pos = pos.P2f;
        m_spec.m_default_pos = kDefaultPos;
        PlyParam = GmPlySpec.GetPlyParam();
        GmPlySpecialSystem.Setup();
        for (int i = 0; i < m_specials.Length; i++) m_specials[i] = GmPlySpecial.Create(this, (GmPlySpecialType)i);
        m_blade = new GmPlyBlade(this);
        m_decoy = new GmPlyDecoy(m_draw_entity!, []);
        m_barrier = new GmPlyBarrier();
        RegisterParam();
        PlyType = GmMain.Instance.GetSpec().m_player_type[plyTypeIndex];
    }

    /// <summary>Bombs and specials, after enemies and their shots have moved.</summary>
    public void UpdateAfter(float elapsed)
    {
    }

    public List<GmPlyBomb> GetBombs() => m_bombs;

    /// <summary>Valid until the next call.</summary>
    public List<GmPlyLaser> GetActiveLasers() => m_active_lasers;

    /// <summary>The point that enemies aim at.</summary>
    public Vector2 GetTargetedPos() => GetGlobalPos2f();

    public bool IsBombing() => m_is_bombing;

    public bool IsSpHyper() => false;

    public override bool IsPlayerInvincible() => m_invincible_sp_timer > 0f || base.IsPlayerInvincible();

    /// <summary>Enemies so near don't fire.</summary>
    public float SealBulletRadius => 0f;

    public bool IsInvalidUnhitPlayer() =>
        IsDead || IsInvincible || m_behavior is not { State: StgObjBehaviorStateType.kNormal };

    /// <summary>One frame of a replay: the control bits choose the buttons that were in force.</summary>
    public void SetReplayFrame(uint flag, int moveX, int moveY) => Input.SetReplayFrame(moveX, moveY, flag);

    /// <summary>Leaves the play-field, with the camera following it.</summary>
    public void GoToDisappear(bool withCamera)
    {
    }

    public void GoToDefaultPos()
    {
    }

    // Contacts; true when the ship was hit.

    public bool ContactedWithEnemy(GmEnemy enemy) => false;

    public bool ContactedWithEmyBlt(GmEmyBlt blt) => false;

    public bool ContactedWithEmyLaser(GmEmyLaser laser) => false;

    public bool ContactedWithEmyLaserCurve(GmEmyLaserCurve laser) => false;

    public bool ContactedWithEmyBeam(GmEmyBeam beam) => false;

    public bool ContactedWithItem(GmItem item) => true;

    // Drawing, in the order of the world's passes

    public void DrawFiringBase()
    {
    }

    public void DrawOptionsLaser()
    {
    }

    public void DrawBombBack()
    {
    }

    public void DrawOptions()
    {
    }

    public void DrawBlade()
    {
    }

    public void DrawBladeFront()
    {
    }

    public void DrawShield(bool isFront)
    {
    }

    public void DrawInvincible()
    {
    }

    public void DrawSpFront()
    {
    }

    public void DrawSpFront2()
    {
    }

    public void DrawBomb()
    {
    }

    public void DrawSpTopMost()
    {
    }
}
