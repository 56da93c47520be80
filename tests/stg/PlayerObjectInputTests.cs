/*
 * Checks how a PlayerObjectInput turns touches, a pointer, a stick and buttons into game keys,
 * moves and gestures. A test sets the fields of m_hands, and Update samples them before the input
 * reads them, so one call is one frame. The tap test feeds a GeTapGesture by itself, and the
 * replay test gives the input a recorded frame in place of the hands. xUnit makes a new instance
 * for each case, so hands and input start afresh.
 */
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Tests.House;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;
using Key = Quorvane.Stg.PlayerObjectInput.Key;

namespace Quorvane.Tests.Stg;

[Collection(SharedState.kName)]
public class PlayerObjectInputTests
{
    private const VcgEventMouse kLeft = VcgEventMouse.kLeft;

    private readonly PlayerHands m_hands = new();
    private readonly PlayerObjectInput m_input = new();

    [Fact]
    public void PressesAndReleasesAreCounted()
    {
        string seen = "";
        foreach (bool isHeld in new[] { true, true, true, false, false })
        {
            m_hands.Left = isHeld;
            Update();
            seen += m_input.IsTouchDown(kLeft) ? "down " : m_input.IsTouchUp(kLeft) ? "up " : "";
            seen += $"{m_input.GetTouchPressCount(kLeft)}/{m_input.GetTouchReleaseCount(kLeft)} ";
        }
        // Both counts include the frame of the change itself: the third held frame reads 3/0 and
        // the first released one 0/1, as the press count drops to zero at once.
        Assert.Equal("down 1/0 2/0 3/0 up 0/1 0/2 ", seen);
    }

    [Fact]
    public void ASecondTouchHoldsTheBombKeyUnlessItBelongsToAButton()
    {
        m_hands.Right = true;
        Update();
        Assert.True(m_input.IsGameKeyDown(Key.kBomb));
        // The right touch is still held here; marking it as skipped is enough to let the bomb key
        // go up.
        m_input.SetSkipTouchEvent(VcgEventMouse.kRight, true);
        Update();
        Assert.True(m_input.IsGameKeyUp(Key.kBomb));
        Assert.False(m_input.IsControl());
    }

    /// <summary>
    /// Moves are kept in steps of 1/1024 and limited to 4096 each way: 0.0004 * 1024 = 0.41 rounds
    /// to no step, 0.0006 * 1024 = 0.61 to one.
    /// </summary>
    [Theory]
    [InlineData(0.0004f, 0f)]
    [InlineData(0.0006f, 1f / 1024)]
    [InlineData(3f, 3f)]
    [InlineData(9000f, 4096f)] // a replay with more would be refused
    [InlineData(-9000f, -4096f)]
    public void TouchMovementIsRoundedAsItIsRecorded(float way, float expected)
    {
        m_hands.Left = true;
        Update();
        m_hands.Pointer = new Vector2(way, 0f);
        Update();
        Assert.Equal(expected, m_input.GetMove().X);
    }

    [Theory]
    [InlineData(false, 7.5f)]
    [InlineData(true, 3.75f)]
    public void TheTiltedStickMovesAtOneSpeedInAllDirections(bool isSlow, float expected)
    {
        if (isSlow) m_hands.Buttons.Add(Button.kX);
        foreach (Vector2 stick in new Vector2[] { new(1f, 0f), new(-0.8f, 0.8f), new(0f, -1f) })
        {
            m_hands.Stick = stick;
            Update();
            // The stick (-0.8, 0.8) has a length of 1.13 and must still give the same speed. The
            // tolerance leaves room for the rounding of x and y to 1/1024.
            Assert.Equal(expected, m_input.GetMove().Length(), 0.002f);
            Assert.Equal(-MathF.Sign(stick.Y), MathF.Sign(m_input.GetMove().Y)); // the stick's y points up
        }
    }

    [Theory]
    [InlineData(15f, 15)]
    [InlineData(-1f, int.MaxValue)]
    public void TheShipGoesOnFiringForAWhileAfterATouch(float wait, int expected)
    {
        m_input.GetSpec().m_shot_stop_wait_screen = wait;
        m_hands.Left = true;
        Update();
        m_hands.Left = false;
        for (int frame = 1; frame < 40; frame++)
        {
            Update();
            // With a wait of 15 the ship fires for 14 frames after the release and stops in the
            // 15th; with -1 it fires through all 39.
            Assert.Equal(frame < expected, m_input.IsFiring());
        }
    }

    [Fact]
    public void HoldingTheShotKeyMakesTheShipSlowAfterAWhile()
    {
        m_hands.Buttons.Add(Button.kA);
        for (int frame = 1; frame <= 20; frame++)
        {
            Update();
            Assert.True(m_input.IsFiring());
            Assert.Equal(frame >= 15, m_input.IsSlow());
        }
    }

    // A letter an update: h held, - released.

    [Theory]
    [InlineData(2, 20, "-h-h", 3)]
    [InlineData(2, 2, "-h-------h", -1)] // too slow
    [InlineData(2, 2, "-h---h-", 5)]
    [InlineData(1, 20, "-hh-", 3)] // a single tap counts at its end
    [InlineData(2, 20, "h-h-h", 4)] // nothing counts that began before the waiting
    public void TapsFollowEachOtherQuickly(int count, int sensitivity, string touches, int success)
    {
        var gesture = new GeTapGesture { TapCount = count, TapSensitivity = sensitivity };
        int found = -1;
        for (int i = 0; i < touches.Length; i++)
        {
            gesture.Update(touches[i] == 'h');
            // Keeps the last hit, so a success repeated in a later update would show as a later
            // index.
            if (gesture.IsSuccess) found = i;
        }
        Assert.Equal(success, found);
    }

    [Theory]
    [InlineData(-40f, "---u")]
    [InlineData(-90f, "-u--")] // far enough to count at once, but only once
    [InlineData(40f, "---d")]
    [InlineData(25f, "----")]
    public void SwipesCountByTheirLength(float way, string expected)
    {
        PlayerObjectInput.InputSpec spec = m_input.GetSpec();
        (spec.m_1st_swipe_up_assign_key, spec.m_1st_swipe_down_assign_key) = (Key.kEx0, Key.kEx1);
        string seen = "";
        for (int frame = 0; frame < 4; frame++)
        {
            // The finger goes down, moves, rests and lifts. A way of 40 is judged only at the
            // lift, 90 already in the frame of the move, and 25 is too short for either.
            m_hands.Left = frame < 3;
            m_hands.Pointer = new Vector2(0f, frame == 0 ? 0f : way);
            Update();
            seen += m_input.IsGameKeyPress(Key.kEx0) ? 'u' : m_input.IsGameKeyPress(Key.kEx1) ? 'd' : '-';
        }
        Assert.Equal(expected, seen);
    }

    [Theory]
    [InlineData(17u, true, false, true, false)]
    [InlineData(35u, true, true, false, true)]
    public void ARecordedFrameHoldsItsTouchesAndKeys(uint flag, bool isLeft, bool isRight, bool isShot, bool isBomb)
    {
        m_input.SetReplay(true);
        // 1536 / 1024 gives the move of 1.5. The flag 17 is 16 + 1, left touch and shot; 35 is 32
        // + 2 + 1, both touches and bomb.
        m_input.SetReplayFrame(1536, 0, flag);
        m_input.Update(1f);
        Assert.Equal((isLeft, isRight), (m_input.IsTouchPress(kLeft), m_input.IsTouchPress(VcgEventMouse.kRight)));
        Assert.Equal((isShot, isBomb), (m_input.IsGameKeyPress(Key.kShot), m_input.IsGameKeyPress(Key.kBomb)));
        Assert.Equal(new Vector2(1.5f, 0f), m_input.GetMove());
        Assert.Equal(flag, m_input.GetReplayFlag());
    }

    private void Update()
    {
        m_hands.Sample();
        m_input.Update(1f);
    }
}
