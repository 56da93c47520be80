using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>
/// The battleship over the working town. Two small ships lead, rockets come back, the wings fight one after the other, the
/// bow rises from below, and the core's balls join into a triangle. Which of it there is says the stage, or the difficulty.
/// </summary>
public sealed class GmBoss02Re : Battleship
{
    public const int kEscortGrade = 1;
    public const int kRocketGrade = 2;
    public const int kWingGrade = 3;
    public const int kBowGrade = 4;
    public const int kCoreGrade = 5;

    private const int kKindsLater = GmEnemyType.kBoss02ReBody - GmEnemyType.kBoss02Body;

    private static readonly int[] s_wings = [0, kRocketGrade, kWingGrade, kCoreGrade];
    private static readonly int[] s_escort = [0, kEscortGrade, kRocketGrade, kCoreGrade];
    private static readonly int[] s_bow = [0, kEscortGrade, kRocketGrade, kBowGrade, kCoreGrade];
    private static readonly int[] s_novice = [0, kEscortGrade, kWingGrade, kCoreGrade];
    private static readonly int[] s_normal = [0, kEscortGrade, kRocketGrade, kWingGrade, kCoreGrade];
    private static readonly int[] s_all = [0, kEscortGrade, kRocketGrade, kWingGrade, kBowGrade, kCoreGrade];

    /// <summary>The stage ends the wings' grade when the left one has broken.</summary>
    public bool IsOneWinged => Order == KindsOfBoss2Re.kOneWinged;

    /// <summary>The whole fleet over the roofs: its small ships are in a hurry, and the core draws the triangle by itself.</summary>
    public bool IsFleet => Order == KindsOfBoss2Re.kBowFirst;

    /// <summary>The way out of each grade leads to where this one begins.</summary>
    public int NextGrade => FindGrade(Grade + 1);

    private int Order => (int)m_create_spec.m_work0;

    private int[] Route => Order switch
    {
        KindsOfBoss2Re.kOneWinged or KindsOfBoss2Re.kWinged => s_wings,
        KindsOfBoss2Re.kEscorted => s_escort,
        KindsOfBoss2Re.kBowFirst => s_bow,
        _ => By(s_novice, s_novice, s_normal, s_all, s_all),
    };

    /// <summary>A fresh part of the same kind in the place of a destroyed one.</summary>
    public GmEnemy RecreateParts(GmBoss02PartsType type)
    {
        GmEnemy parts = CreateParts(type, Body);
        AssignParts(parts, (int)type);
        SetupForDefaultParts(type);
        parts.Update(0f);
        return parts;
    }

    protected override GmEnemyType GetPartsEnemyType(GmBoss02PartsType parts) =>
        base.GetPartsEnemyType(parts) + kKindsLater;

    /// <summary>In chapters only the left wing and the rockets count for the destruction rate: the rest may leave unbeaten.</summary>
    protected override GmEmyCreateSpecFlag GetCreateSpecFlag(GmBoss02PartsType parts)
    {
        bool isAlwaysShown = parts is kBatterySideL or (>= kBatterySmallL0 and <= kBatterySmallL2) or >= kRocketL0;
        bool isChapter = GmMain.Instance.GetSpec().GameMode is ApGameMode.kChapter or ApGameMode.kTrueChapter;
        return isChapter && !isAlwaysShown ? GmEmyCreateSpecFlag.kNotCountDestructionRate : 0;
    }

    protected override StgObjBehavior CreateBehavior()
    {
        Grade = FindGrade(Grade);
        return Grade switch
        {
            0 => new GmBoss02ReBehavior_0(this),
            kEscortGrade => new GmBoss02ReBehavior_1(this),
            kRocketGrade => new GmBoss02ReBehavior_2(this),
            kWingGrade => new GmBoss02ReBehavior_3(this),
            kBowGrade => new GmBoss02ReBehavior_4(this),
            kCoreGrade => new GmBoss02ReBehavior_5(this),
            _ => new GmBoss02Behavior(this),
        };
    }

    /// <summary>This grade, or the next one that there is.</summary>
    private int FindGrade(int grade)
    {
        foreach (int fought in Route)
        {
            if (fought >= grade) return fought;
        }
        return grade;
    }
}
