using Quorvane.Stg;

namespace Quorvane.Game;

// The bullet script that an option runs, and what its place in the formation means to it.
public sealed partial class GmPlyOption
{
    private const float kDirection = 26f; // in degrees
    private const float kDirectionOfSide = 13f;
    private const float kDirectionOfMiddle = 18f;
    private const float kDirectionOfMissile = 120f;
    private const float kWait2Unit = 8f;

    /// <summary>The first script by mode; how far the options are levelled counts on from there.</summary>
    private static readonly GmBlaType[] kBlaType =
    [
        GmBlaType.kPlyLaser00, GmBlaType.kPlyOptionWide00, GmBlaType.kPlyOptionShield00, GmBlaType.kPlyOptionLockOn00,
        GmBlaType.kPlyOptionHoming00, GmBlaType.kPlyOptionSearch00,
    ];

    /// <summary>Missiles leave from the front to the back: the rank of each place, whatever the formation.</summary>
    private static readonly int[] kMissileRank = [0, 0, 1, 1, 2];

    private void ResetBulletEmitter()
    {
        RemoveBltEmitterAll();
        if (mode is GmPlyOptionMode.kLaser or GmPlyOptionMode.kHiding) return;
        GmPlyParam param = m_player.PlyParam;
        int ship = (int)m_player.PlyType;
        GmBlaType script = kBlaType[(int)mode] + param.m_option_shot_num[ship];
        float direction = kDirection;
        if (script == GmBlaType.kPlyOptionWide00)
        {
            direction = m_formation_pos.X == 0f ? kDirectionOfMiddle : Side * kDirectionOfSide;
            if (m_formation_pos.X == 0f) script = GmBlaType.kPlyOptionWide01;
        }
        if (RunBltEmitterBLA(GmBlaCollection.GetBLA(script))?.Engine is not { } engine) return;
        engine.SetVariable(GmPlyBlt.kBLAVariableId_Wait, param.m_option_shot_rapid[ship]);
        engine.SetVariable(GmPlyBlt.kBLAVariableId_Dir, direction);
        if (mode == GmPlyOptionMode.kHoming) SetupMissiles(engine, param);
        else if (mode == GmPlyOptionMode.kSearch)
            engine.SetVariable(GmPlyBlt.kBLAVariableId_Speed, param.m_option_search_shot_speed);
    }

    private int Side => MathF.Sign(m_formation_pos.X);

    private void SetupMissiles(BulletEngine engine, GmPlyParam param)
    {
        engine.SetVariable(GmPlyBlt.kBLAVariableId_Dir, Side * kDirectionOfMissile);
        engine.SetVariable(GmPlyBlt.kBLAVariableId_Dir2, param.m_option_homing_shot_aim_by);
        engine.SetVariable(GmPlyBlt.kBLAVariableId_Wait2, kMissileRank[m_no] * kWait2Unit);
    }
}
