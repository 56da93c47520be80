/*
 * Describes the fortress on tires: its seats, which of them are filled in which chapter, and which
 * behavior serves each grade. SetupDefault reads the chapter and the game mode into flags, and
 * HasParts, CreateBehavior and the behaviors decide by them. A grade whose parts are missing is
 * skipped, so the behaviors of the ship and the stern can rely on their parts being there.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Game.GmBoss04PartsType;
using static Quorvane.Game.GmBoss04RePartsType;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>
/// The land fortress as the chapters show it: on four tires, which roll off when they are shot. In some places it comes
/// without its ship or without its stern, and leaves out the grade that needs them.
/// </summary>
public sealed class GmBoss04Re : Fortress
{
    /// <summary>
    /// Chapters count from zero here, so the fourth has the number 3.
    /// </summary>
    private const int kFourthChapter = 3;
    private const int kFifthChapter = 4;
    private const int kShipGrade = 2;
    private const int kSternGrade = 3;

    private static readonly Color4f s_sleeping = new(0.4f, 0.4f, 0.4f, 1f);

    /// <summary>
    /// One kind for each hull seat, in slot order. It must stay declared above s_seats, since
    /// static fields are set in the order of the text and s_seats reads it.
    /// </summary>
    private static readonly GmEnemyType[] s_kinds =
    [
        kBoss04ReBody, kBoss04ReBatteryMain, kBoss04ReBatteryTop,
        kBoss04ReBatterySmall, kBoss04ReBatterySmall, kBoss04ReBatterySmall,
        kBoss04ReBatterySmall, kBoss04ReBatterySmall, kBoss04ReBatterySmall,
        kBoss04ReBatteryBack, kBoss04ReBatteryBack, kBoss04ReBatteryCockpit,
        kBoss04ReShip, kBoss04ReShipBatteryMain, kBoss04ReShipBatteryTop, kBoss04ReShipBatteryWing, kBoss04ReShipBatteryWing,
        kBoss04ReTankBack, kBoss04ReTankBack,
        kBoss04ReTankFrontSmall, kBoss04ReTankFrontSmall, kBoss04ReTankFrontLarge, kBoss04ReTankFrontLarge,
    ];

    /// <summary>
    /// The place in this array is the slot. The hull seats keep their places and only change their
    /// kind, and the tires follow behind them. A hull seat without an entry in s_kinds would throw
    /// when the type is first used.
    /// </summary>
    private static readonly FortressSeat[] s_seats =
    [
        .. FortressSeat.Hull.Select(static (seat, slot) => seat with { Kind = s_kinds[slot] }),
        Tire(-428f, -555f), Tire(428f, -555f), Tire(-431f, 265f), Tire(431f, 265f),
    ];

    /// <summary>It has left its ship behind.</summary>
    public bool IsChapter4 { get; private set; }

    /// <summary>It has no stern any more.</summary>
    public bool IsChapter5 { get; private set; }

    /// <summary>The same, and its balls circle.</summary>
    public bool IsTrueChapter5 { get; private set; }

    public bool IsWithoutStern => IsChapter5 || IsTrueChapter5;

    public override FortressSeat[] Seats => s_seats;

    public override Color4f AwakeSubColor => Color4f.White;

    protected override Color4f SleepingSubColor => s_sleeping;

    public override int GetPartsCount() => GmBoss04RePartsType.kNum;

    /// <summary>A pair of tires throws up what it rolls through.</summary>
    public Timeline FireTires(Timeline timeline, GmBoss04PartsType left, GmEmyBltColorType color)
    {
        // Takes the left tire and the value after it, so the right tire must directly follow the
        // left one in the enum. Both must be present, as neither is checked for null.
        for (GmBoss04PartsType tire = left; tire <= left + 1; tire++)
        {
            timeline = timeline.Then(GmAction.EmyBLA(
                GetParts(tire)!, GmBlaType.kBoss04Re_01_06, BulletEmitterBLA.kEndless,
                GmEmyBlt.MakeAppearance(GmEmyBltAppearanceType.kEllipseFat, color)));
        }
        return timeline;
    }

    protected override void SetupDefault()
    {
        GmSpec spec = GmMain.Instance.GetSpec();
        int chapter = ApDefinition.GetChapterFromStage(spec.m_stage);
        // The flags are set before base.SetupDefault, so that anything it builds already finds
        // them when it asks HasParts.
        IsChapter4 = chapter == kFourthChapter && spec.GameMode == ApGameMode.kChapter;
        IsChapter5 = chapter == kFifthChapter && spec.GameMode == ApGameMode.kChapter;
        IsTrueChapter5 = chapter == kFifthChapter && spec.GameMode == ApGameMode.kTrueChapter;
        base.SetupDefault();
    }

    protected override void SetupParts()
    {
        base.SetupParts();
        for (int slot = 0; slot < Seats.Length; slot++)
        {
            // The pattern passes over empty slots as well as parts that have no life of their own.
            if (GetParts(slot) is { LifeMax: > 0f } parts) parts.SetupLifeInChapter();
        }
    }

    /// <summary>
    /// The ranges rest on the enum order: ship to right wing gun, and left back gun to cockpit. The
    /// back tanks and tires are named one by one because they lie outside those ranges.
    /// </summary>
    protected override bool HasParts(GmBoss04PartsType parts) => parts switch
    {
        >= kShip and <= kShipBatteryWingR => !IsChapter4,
        >= kBatteryBackL and <= kBatteryCockpit or kTankBackL or kTankBackR or kTireBackL or kTireBackR => !IsWithoutStern,
        _ => true,
    };

    /// <summary>One picture serves both sides.</summary>
    protected override int GetMountAngle(int slot) =>
        (GmBoss04PartsType)slot is kTireFrontR or kTireBackR ? VclMath.kAngle180 : 0;

    protected override StgObjBehavior CreateBehavior()
    {
        // Changes Grade itself, so later grades count on from there. Without the ship 2 becomes 3,
        // and without the stern 3 becomes 4. One step is enough, because a fortress is never
        // without both.
        if (IsLeftOut(Grade)) Grade++;
        return Grade switch
        {
            0 => new GmBoss04ReBehavior_0(this),
            1 => new GmBoss04ReBehavior_1(this),
            2 => new GmBoss04ReBehavior_2(this),
            3 => new GmBoss04ReBehavior_3(this),
            4 => new GmBoss04ReBehavior_4(this),
            _ => new GmBoss04Behavior(this),
        };
    }

    private bool IsLeftOut(int grade) => (IsChapter4 && grade == kShipGrade) || (IsWithoutStern && grade == kSternGrade);

    private static FortressSeat Tire(float x, float y) =>
        new(kBoss04ReTire, new(x, y), new(160f, 240f), 0f, GmEmyDrawingPriority.kLowest);
}
