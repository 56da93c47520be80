/*
 * Checks the table of items that can be levelled up and the CmnLvUp instance that holds AP and
 * levels. The constructor creates that one shared instance and Dispose releases it, around every
 * single test, and the collection keeps these tests from running beside others that belong to it.
 * Tests of the table read static data directly; tests of the state fill m_levels where they need
 * to, call Setup, and then ask or advance single items.
 */
using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Tests.Game;

[Collection(House.SharedState.kName)]
public sealed class CmnLvUpTests : IDisposable
{
    private const CmnLvUpType kForSale = CmnLvUpType.kOthers_PlayerWide;

    /// <summary>
    /// Stands for the saved levels, one byte per type. A new array comes with every test, so all
    /// are 0 unless a test writes one.
    /// </summary>
    private readonly byte[] m_levels = new byte[(int)CmnLvUpType.kMax];

    public CmnLvUpTests() => CmnLvUp.CreateInstance();

    public void Dispose() => CmnLvUp.ReleaseInstance();

    [Fact]
    public void EveryItemHasAPriceAndValuesForEachLevel()
    {
        int items = 0;
        for (CmnLvUpType type = 0; type < CmnLvUpType.kNum; type++)
        {
            CmnLvUpItemSpec spec = CmnLvUpData.kLvUpItemSpec[(int)type];
            // Dummies only hold a number free in the table, so the rules for prices and values
            // don't apply to them.
            if (CmnLvUp.IsDummyItem(type)) continue;
            items++;
            Assert.All(spec.Ap, ap => Assert.InRange(ap, 1, 30000));
            // Prices may stay equal from one level to the next but never fall.
            Assert.Equal(spec.Ap.Order(), spec.Ap);
            bool isLicence = CmnLvUp.GetUnlockPlayerType(type) != ApPlayerType.kNone;
            // A licence only opens a ship and has no values. Other items have one set more than
            // MaxLv, because level 0 has values too.
            if (isLicence) Assert.Null(spec.Work);
            else Assert.Equal(spec.MaxLv + 1, spec.Work!.LevelNum);
        }
        // Catches an item that has become a dummy or has been added by mistake, which the loop
        // alone would pass over.
        Assert.Equal(127, items);
    }

    [Theory]
    [InlineData(CmnLvUpType.kLaser_Player_ShotNum, 6, 1, 0.40666667f, 0)]
    [InlineData(CmnLvUpType.kLaser_Player_ItemAutoCollect, 0, 0, -1f, -1)]
    [InlineData(CmnLvUpType.kLaser_Player_ShotRapid, 6, 0, 2.5f, 2)] // cut off
    [InlineData(CmnLvUpType.kSp_Blade_AttackRange, 10, 0, 2.2f, 2)]
    [InlineData(CmnLvUpType.kWide_Option_ShotNum, 10, 1, 0.7f, 0)]
    [InlineData(CmnLvUpType.kSearch_Option_OptionNum, 3, 0, 3f, 3)]
    public void ALevelStandsForValues(CmnLvUpType type, int level, int index, float value, int whole)
    {
        // Compared without a tolerance, so the values must come out the same to the last bit. The
        // whole number loses its fraction and isn't rounded: 2.5 gives 2.
        Assert.Equal(value, CmnLvUp.GetParamF32(type, level, index));
        Assert.Equal(whole, CmnLvUp.GetParamS32(type, level, index));
    }

    [Fact]
    public void WhateverWasSavedTheShipIsComplete()
    {
        Setup(ap: 0);
        CmnLvUp all = CmnLvUp.Instance;
        CmnLvUpItem rest = all.ItemFor(CmnLvUpType.kOthers_Rest);
        // The saved level stays 0 while the level in force is 2, with a value of 3. Whoever needs
        // what the ship really has must ask GetLv, not GetLvRaw.
        Assert.Equal((2, 0, 3), (rest.GetLv(), rest.GetLvRaw(), rest.GetParamS32(0)));
        Assert.False(rest.CanAdvance() || rest.IsLocked() || rest.IsSecret());
        Assert.True(all.IsShowPlayerTypeSwitch() && all.IsUnlockedAutoBomb() && all.CanShowOption() && all.CanShowSp());
        Assert.True(all.IsUnlockedSp(GmPlySpecialType.kHyper) && all.IsUnlockedSelectableSpAtLeastOne());
        Assert.True(all.HasOption(ApPlayerType.kSearch) && all.IsUnlockedItemAutoCollectAtLeastOne());
        Assert.False(all.UpdateItemLock(chapter: 4, exUnlock: 0x3F)); // so nothing can open any more
    }

    [Theory]
    [InlineData(CmnLvUpType.kLaser_Player_ShotAttack, 200, 0)]
    [InlineData(CmnLvUpType.kLaser_Player_ShotAttack, 9, 9)]
    [InlineData(CmnLvUpType.kShield_Option_OptionNum, 9, 3)] // the level that one begins with
    [InlineData(CmnLvUpType.kLaser_Player_Dummy05, 1, 0)]
    public void ASavedLevelThatCannotBeIsRepaired(CmnLvUpType type, byte saved, int repaired)
    {
        // Must be written before Setup, which reads the levels. One that is too high isn't lowered
        // to the greatest: 200 becomes 0, while the number of options falls back to 3.
        m_levels[(int)type] = saved;
        Setup(ap: 0);
        Assert.Equal(repaired, CmnLvUp.Instance.ItemFor(type).GetLvRaw());
    }

    [Fact]
    public void TheLicenceForTheWideShipIsBoughtOnce()
    {
        // One short of the price of 300. Adding 101 makes 400, and the purchase leaves 100.
        Setup(ap: 299);
        CmnLvUpItem licence = CmnLvUp.Instance.ItemFor(kForSale);
        Assert.True(licence.CanDisplay());
        Assert.False(licence.CanAdvance());
        CmnLvUp.Instance.AddAp(101);
        Assert.True(licence.CanAdvance());
        CmnLvUp.Instance.Advance(kForSale);
        // Changes nothing: the licence has a single level and has already reached it.
        CmnLvUp.Instance.Advance(kForSale);
        Assert.Equal((100, 1, true), (CmnLvUp.Instance.GetAp(), licence.GetLvRaw(), licence.IsMaxLv()));
    }

    [Theory]
    [InlineData(70000, 50000, 99999)]
    [InlineData(30, -100, 0)]
    public void ApStayInTheirBounds(int ap, int add, int sum)
    {
        Setup(ap);
        CmnLvUp.Instance.AddAp(add);
        // 70000 + 50000 is held at 99999, and 30 - 100 ends at 0 and not below.
        Assert.Equal(sum, CmnLvUp.Instance.GetAp());
    }

    [Theory]
    [InlineData(CmnLvUpType.kShield_Option_ShotAttack, 4, 7, 10, 10, 10, 0)]
    [InlineData(CmnLvUpType.kLaser_Player_ShotNum, 0, 10, 10, 10, 10, 0)]
    [InlineData(CmnLvUpType.kSp_Spark_Available, 0, 0, 0, 0, 0, 0)]
    public void TheTableAllowsMoreFromChapterToChapter(CmnLvUpType type, params int[] levels)
    {
        Setup(ap: 0);
        CmnLvUpItem item = CmnLvUp.Instance.ItemFor(type);
        // The place in the list is the chapter, counted from 0. The limit for the first item goes
        // 4, 7, 10 and stays there; chapter 5 lies beyond the table and gives 0.
        Assert.Equal(levels, Enumerable.Range(0, levels.Length).Select(item.GetMaxLvInChapter));
    }

    /// <summary>
    /// The expected value tells whether the item is still locked: with the same flag 3 leaves it
    /// shut and 4 opens it. A flag of 5 asks for no mission, so even 0 doesn't lock it.
    /// </summary>
    [Theory]
    [InlineData(0x20000300u, 3u, true)]
    [InlineData(0x20000300u, 4u, false)]
    [InlineData(5u, 0u, false)]
    public void AMissionOpensItsItem(uint flag, uint achieved, bool isLocked) =>
        Assert.Equal(isLocked, ((CmnLvUpFlag)flag).IsLockEx(achieved));

    [Fact]
    public void ItemsAreFoundByCategoryAndWeapon()
    {
        Assert.Equal(CmnLvUpType.kHoming_Option_OptionNum, CmnLvUpTypeFunc.GetType(CmnLvUpCategory.kOption, ApPlayerType.kHoming, 0));
        Assert.Equal(CmnLvUpType.kOthers_AutoBomb, CmnLvUpTypeFunc.GetType(CmnLvUpCategory.kOthers, ApPlayerType.kLaser, 3));
        Assert.Equal(25, CmnLvUpTypeFunc.GetItemNumInCategory(CmnLvUpCategory.kSp, ApPlayerType.kLaser, GmPlySpecialType.kNum));
        Assert.Equal(GmPlySpecialType.kHyper, CmnLvUpTypeFunc.GetRelatedSpType(CmnLvUpType.kSp_Spark_RecoveryGauge));
        Assert.Equal(GmPlySpecialType.kDecoy, CmnLvUpTypeFunc.GetRelatedSpType(CmnLvUpType.kSp_Decoy_RecoveryGauge));
        // A number that belongs to no special weapon gets kNone and doesn't throw.
        Assert.Equal(GmPlySpecialType.kNone, CmnLvUpTypeFunc.GetRelatedSpType((CmnLvUpType)440));
    }

    private void Setup(int ap) => CmnLvUp.Instance.SetupWithAp(ap, m_levels, chapter: 0, exUnlock: 0);
}
