/*
 * Checks the level-up screen, the scrolling list and the test flight. The tests that change
 * screens go through RunRoad, which sets up the scene system and tears it down again; the other
 * two need only the room. MenuKeys feeds the menus and lets frames pass after each letter, while
 * the scroll test moves the pointer itself and updates its own MnScroll. The payment test puts
 * saved data back from a backup archive, and the flight test the selected ships, both in a finally
 * block, since ApMain and CmnLvUp are shared.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;
using Quorvane.Tests.Stg;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class LevelUpTests(PlayRoom room)
{
    /// <summary>
    /// Both are scene ids for VcgSceneMng.JumpTo and must agree with SysSceneDef.kTable, which
    /// RunRoad installs.
    /// </summary>
    private const int kLevelUp = 5;
    private const int kTestFlight = 11;

    [DisplayFact]
    public void EveryItemStandsInOneList() => room.Run(() =>
    {
        List<CmnLvUpType> listed = [];
        foreach (ApPlayerType ship in MnCommon.kPlayerTypeDispOrder)
        {
            for (CmnLvUpCategory category = 0; category <= CmnLvUpCategory.kBomb; category++)
                listed.AddRange(MnLevelUp.GetLvUpTypes(category, ship));
        }
        // These two categories are asked for with one ship only, and that must already complete
        // the list.
        listed.AddRange(MnLevelUp.GetLvUpTypes(CmnLvUpCategory.kSp, ApPlayerType.kLaser));
        listed.AddRange(MnLevelUp.GetLvUpTypes(CmnLvUpCategory.kOthers, ApPlayerType.kLaser));
        IEnumerable<CmnLvUpType> all = Enumerable.Range(0, (int)CmnLvUpType.kNum).Select(i => (CmnLvUpType)i)
            .Where(type => !CmnLvUp.IsDummyItem(type));
        // Order sorts but keeps duplicates, so an item that is listed twice fails here just as a
        // missing one does.
        Assert.Equal(all, listed.Order());
    });

    /// <summary>The item is paid once, and what it makes useful joins the list.</summary>
    [DisplayTheory]
    [InlineData(false, "A", 1)]
    [InlineData(true, "AA", 1)]
    [InlineData(true, "AB", 0)] // asked, and declined
    public void ALevelCostsItsAp(bool isAsking, string keys, int level) => room.RunRoad(() =>
    {
        MnBackupArchive before = MnBackupArchive.Make();
        CmnLvUpItem item = CmnLvUp.Instance.ItemFor(CmnLvUpType.kOthers_Rest);
        item.IsMax = false;
        item.SetLvByForce(0);
        // The flag is a negative one: set, it suppresses the question, hence the inversion.
        ApMain.Instance.SetOthersSaveFlag(ApOthersSaveFlag.kNotConfirmLvUp, !isAsking);
        CmnLvUp.Instance.AddAp(1000);
        int ap = CmnLvUp.Instance.GetAp();
        // Read at level 0, before the keys can raise the level.
        int cost = item.GetRequiredAp();
        var hands = new MenuKeys();
        try
        {
            VcgSceneMng.JumpTo(kLevelUp);
            hands.Settle();
            // Without the question, two A in all raise the level once. With it, a third key
            // answers: A accepts, B declines and leaves level and AP alone.
            hands.Press("DDDDA" + keys);
            Assert.Equal(level, item.GetLvRaw());
            Assert.Equal(ap - level * cost, CmnLvUp.Instance.GetAp());
        }
        finally
        {
            item.IsMax = true;
            Assert.True(before.Apply());
        }
    });

    /// <summary>The list follows the finger, runs on, and comes to rest between its ends.</summary>
    [DisplayTheory]
    [InlineData(-20, false, -100)]
    [InlineData(20, false, 0)]
    [InlineData(-20, true, -30)] // the finger pushes a button
    public void AListSpringsBackFromItsEnds(float move, bool isHeld, float rest) => room.Run(() =>
    {
        const float lowest = -100;
        var hands = new PlayerHands { Pointer = VcgMain.GetScreenSize() / 2 };
        var scroll = new MnScroll();
        scroll.MoveTo(-30);
        // The finger is down for frames 0 to 9, and the remaining 190 leave the list time to come
        // to rest.
        for (int frame = 0; frame < 200; frame++)
        {
            hands.Left = frame < 10;
            // The move is given in units of the view, but Pointer is in screen pixels, so it is
            // scaled by the ratio of the heights.
            if (hands.Left) hands.Pointer += new Vector2(0, move * VcgMain.GetScreenSize().Y / SysScreen.kAppViewSize.Y);
            hands.Sample();
            scroll.Update(1, lowest, isHeld);
            // The first touched frame only sets the reference, so frame 3 has seen three moves:
            // -30 - 60 = -90, or -30 + 60 = 30. The latter is already past the end at 0, and the
            // list still follows.
            if (frame == 3 && !isHeld) Assert.Equal(-30 + 3 * move, scroll.Offset, 0.5f);
        }
        Assert.Equal(rest, scroll.Offset);
    });

    /// <summary>The ship is only borrowed, whatever ends the flight.</summary>
    [DisplayTheory]
    [InlineData(ApPlayerType.kSearch, ApPlayerType.kHoming)]
    [InlineData(ApPlayerType.kHoming, ApPlayerType.kNone)] // the second ship alone
    public void ATestFlightLeavesTheChoiceAlone(ApPlayerType ship, ApPlayerType second) => room.RunRoad(() =>
    {
        ApMain app = ApMain.Instance;
        (ApPlayerType, ApPlayerType) chosen = (app.GetSelectedPlayerType(0), app.GetSelectedPlayerType(1));
        // Known ships to compare with: kWide is flown in neither case, and kHoming is the second
        // ship, which flies alone when it is the one tested.
        app.SetPlayerType(ApPlayerType.kWide, ApPlayerType.kHoming);
        try
        {
            MnTestFlight.PlayerType = ship;
            VcgSceneMng.JumpTo(kTestFlight);
            MenuRoad.RunUntil(static () => GmMain.Instance is { } play && play.IsStart());
            Assert.Equal([ship, second], GmMain.Instance.GetSpec().m_player_type);
            // Checked during the flight, when the play already has other ships than the selection.
            Assert.Equal(ApPlayerType.kWide, app.GetSelectedPlayerType(0));

            GmMain.Instance.RequestPause();
            var hands = new MenuKeys();
            hands.Settle();
            hands.Press("UA" + "RA"); // quit stands above the way back, and asks
            // The keys run frames themselves, so the scene may have changed already. Waiting for
            // another change would then run out of patience, so it waits only while the flight is
            // still the current scene.
            Assert.Equal(kLevelUp, VcgSceneMng.GetSceneId() == kTestFlight ? MenuRoad.RunToNextScene() : VcgSceneMng.GetSceneId());
            Assert.Null(app.ShipsOfNextPlay);
        }
        finally
        {
            app.SetPlayerType(chosen.Item1, chosen.Item2);
        }
    });
}
