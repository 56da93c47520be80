/*
 * Flies whole ships frame by frame and checks their entry, losses, lives, bombs and replays.
 * Launch builds a ship from an adjusted spec, and Run samples the hands and updates the ship once
 * a frame. The test class is itself the delegate of the ship's behavior: it keeps positions inside
 * a 320 by 480 field and counts the offers to continue. The replay test records a played session,
 * loads it again from its bytes and compares the state of both ships in each frame.
 */
using Quorvane.App;
using Quorvane.Stg;
using Quorvane.Tests.App;
using Quorvane.Tests.House;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.Tests.Stg;

[Collection(SharedState.kName)]
public sealed class PlayerObjectTests : IPlayerObjectBehaviorDelegate
{
    private static readonly Vector2 s_start = new(160f, 400f);

    private readonly PlayerHands m_hands = new();
    private int m_continueOffers;

    private sealed class Ship : PlayerObject
    {
        /// <summary>
        /// Holds the arguments of the latest OnExtend: the lives asked for and those that could be
        /// added.
        /// </summary>
        public (int Asked, int Added) Extended { get; private set; }

        public void Kill() => Damage(1000f);

        protected override StgDrawEntity CreateDrawEntity() => new();

        protected override void OnExtend(int count, int added) => Extended = (count, added);
    }

    [Fact]
    public void TheShipFliesInAndIsInvincibleForAWhile()
    {
        Ship ship = Launch();
        Assert.Equal(new Vector2(160f, 600f), ship.GetGlobalPos2f());
        Run(ship, 17);
        Assert.Equal(s_start, ship.GetGlobalPos2f());
        // 17 + 283 = 300 frames of invincibility, counted from the launch and not from the
        // arrival; the 301st ends it.
        Run(ship, 283);
        Assert.True(ship.IsPlayerInvincible());
        Run(ship, 1);
        Assert.False(ship.IsPlayerInvincible());
    }

    [Fact]
    public void ALostShipComesBackWhileOthersAreLeft()
    {
        Ship ship = Launch(spec => (spec.m_rest_default, spec.m_ex_rest) = (1, 1));
        // Waits beyond the 300 invincible frames of the start, so that the ship can be lost.
        Run(ship, 400);
        ship.Kill();
        Run(ship, 32);
        Assert.Equal((1, 0), (ship.Rest, ship.ExRest)); // the extra one went first
        Run(ship, 400);
        Assert.True(ship.IsAlive);

        ship.Kill();
        Run(ship, 299);
        // Rest includes the ship in flight: losing it at a Rest of 1 leaves 0 and brings the offer
        // to continue.
        Assert.Equal((0, 1), (ship.Rest, m_continueOffers));
        // A life given while the last ship is going down comes too late: Rest stays 0, and the
        // removal still follows in the 300th frame after the loss.
        ship.Extend(1);
        Assert.Equal(0, ship.Rest);
        Assert.False(ship.IsRemoving);
        Run(ship, 1);
        Assert.True(ship.IsRemoving);
    }

    [Fact]
    public void LivesEndAtTheirMaximum()
    {
        Ship ship = Launch(spec => spec.m_rest_default = 4);
        ship.Extend(2);
        // 4 + 2 would be 6, but the limit is 5, so OnExtend hears of 2 asked and 1 added.
        Assert.Equal((5, (2, 1)), (ship.Rest, ship.Extended));
    }

    [Theory]
    [InlineData(30f, 0f, 30f)]
    [InlineData(0f, 0f, 0f)]
    [InlineData(120f, 20f, 100f)]
    public void ABombIsPaidFromTheExtraGaugeFirst(float extra, float extraLeft, float gaugeLeft)
    {
        Ship ship = Launch(spec => spec.m_ex_bomb_gauge = extra);
        ship.OnUseBomb(100f);
        // The gauge starts at 100. With 30 extra, a bomb of 100 takes these 30 and 70 from the
        // gauge, which leaves 30; with 120 extra the gauge isn't touched.
        Assert.Equal((extraLeft, gaugeLeft), (ship.ExBombGauge, ship.BombGauge));
    }

    [Fact]
    public void AnAutomaticBombLeavesTheShipBlinking()
    {
        Ship ship = Launch(spec => spec.m_invincible_in_auto_bomb_frame = 15f);
        ship.OnUseAutoBomb();
        var alphas = new List<float>();
        for (int i = 0; i < 15; i++)
        {
            Run(ship, 1);
            alphas.Add(ship.Alpha);
        }
        Assert.Equal([1f, 0.1f, 0.1f, 1f, 1f, 0.1f, 1f, 1f], alphas[..8]);
        Assert.DoesNotContain(0.1f, alphas[6..]);
        Assert.False(ship.IsAutoBombFiring());
    }

    [Theory] // stick, touch, both in turn, with time standing still now and then
    [InlineData(false)]
    [InlineData(true)]
    public void AReplayMovesTheShipExactlyAsThePlayDid(bool isFiltered)
    {
        const int kFrames = 1500;
        var recorded = new List<(Vector2, bool, bool, bool, uint)>();
        StgReplay replay = StgReplayTests.Record(replay =>
        {
            Ship ship = Launch(isFiltered: isFiltered);
            for (int frame = 1; frame <= kFrames; frame++)
            {
                Play(frame);
                m_hands.Sample();
                ship.Update(ElapsedOf(frame));
                // Read after the update, since the flag and the move to be recorded are those this
                // frame has just used.
                ship.Input.GetMoveCompressed(out int x, out int y);
                replay.AddFrame(frame, ship.Input.GetReplayFlag(), x, y);
                recorded.Add(StateOf(ship));
            }
        });
        // Makes sure that the ship really moved about; two ships at rest would agree without
        // proving anything.
        Assert.True(recorded.Select(state => state.Item1).Distinct().Count() > kFrames / 2);

        var played = new StgReplay();
        Assert.True(played.Load(replay.ToBytes(null)));
        played.StartPlaying(0, _ => { });
        Ship again = Launch(isFiltered: isFiltered);
        again.Input.SetReplay(true);
        int index = -1;
        for (int frame = 1; frame <= kFrames; frame++)
        {
            Play(frame * 7); // what the hands do now is nobody's business
            m_hands.Sample();
            // The index is handed back in with each call and starts at -1, before the first
            // record.
            played.GetFrame(frame, ref index, out RPL_FRAME record);
            again.Input.SetReplayFrame(record.move_x, record.move_y, record.flag);
            // The elapsed time must be that of the recording, as the record handed over here holds
            // only the move and the flag.
            again.Update(ElapsedOf(frame));
            // The frame number is on both sides only to show up in the message when a comparison
            // fails.
            Assert.Equal((frame, recorded[frame - 1]), (frame, StateOf(again)));
        }
    }

    Vector2 IPlayerObjectBehaviorDelegate.GetAdjustInWorld(Vector2 pos) =>
        StgObject.GetAdjustInRect(new Vector2(320f, 480f), pos, new Vector2(14f, 14f));

    void IPlayerObjectBehaviorDelegate.ContinueProposal() => m_continueOffers++;

    /// <summary>
    /// Repeats every 350 frames: time stands still in frames 150 to 199 and runs at 0.3 in frames
    /// 250 to 299.
    /// </summary>
    private static float ElapsedOf(int frame) => (frame / 50 % 7) switch { 3 => 0f, 5 => 0.3f, _ => 1f };

    private static (Vector2, bool, bool, bool, uint) StateOf(Ship ship) =>
        (ship.GetGlobalPos2f(), ship.IsFiring(), ship.IsSlowMoving(), ship.IsNoControl(), ship.Input.GetReplayFlag());

    /// <summary>Lively hands: 90 frames of stick, 90 of touch, 30 of both, 30 of nothing.</summary>
    private void Play(int frame)
    {
        int phase = frame % 240;
        m_hands.Stick = phase is < 90 or (>= 180 and < 210)
            ? new Vector2(VclMath.Sin(frame * 700), VclMath.Cos(frame * 450)) : Vec2f.Zero;
        m_hands.Left = phase is >= 90 and < 210;
        m_hands.Pointer = new Vector2(160f + 150f * VclMath.Sin(frame * 900), 300f + 170f * VclMath.Cos(frame * 1300));
        // The button stays down for 25 of every 60 frames, so that shots start and stop under
        // stick, touch and neither.
        if (frame % 60 == 0) m_hands.Buttons.Add(Button.kA);
        if (frame % 60 == 25) m_hands.Buttons.Remove(Button.kA);
    }

    private Ship Launch(Action<PlayerObject.PlayerSpec>? change = null, bool isFiltered = false)
    {
        var ship = new Ship();
        ship.Create(Point3f.Zero);
        PlayerObject.PlayerSpec spec = ship.GetPlayerSpec();
        spec.m_appear_pos = new Vector2(160f, 600f);
        spec.m_default_pos = s_start;
        // Runs after the default positions, so a test may replace them, and before RegisterParam,
        // so that the ship starts with the changed spec.
        change?.Invoke(spec);
        var behavior = ship.GetBehavior<PlayerObjectBehavior>()!;
        behavior.Delegate = this;
        behavior.EnableMoveFilter = isFiltered;
        ship.RegisterParam();
        return ship;
    }

    private void Run(Ship ship, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            m_hands.Sample();
            ship.Update(1f);
        }
    }
}
