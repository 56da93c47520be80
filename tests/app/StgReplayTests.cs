/*
 * Checks how a recorded play is packed into a replay file, played back from it, and refused when
 * the file can't be right. Record builds a finished recording of stage 21 around the frames a test
 * adds, and Reload sends it through ToBytes and Load, so those tests see what survives the file
 * and not what stayed in memory. The tests for refusal start from a good file and spoil it in one
 * place. Sign then renews the digest where the contents themselves are to be judged; without it
 * the digest alone would give the change away.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Tests.App;

public class StgReplayTests
{
    /// <summary>
    /// The value is multiplied by 1024 and rounded: 1.5 gives 1536, while 0.5 and -0.5 of a part
    /// both go to 0 and 1.5 parts to 2.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 1536)]
    [InlineData(0.5f / 1024, 0)]
    [InlineData(1.5f / 1024, 2)] // a half goes to the even neighbour
    [InlineData(-0.5f / 1024, 0)]
    public void MovementIsKeptIn1024Parts(float value, int compressed) => Assert.Equal(compressed, ReplayNumber.Compress(value));

    [Fact]
    public void FramesWithoutARecordRepeatTheFlagsButNotTheMovement()
    {
        // Frame 3 equals frame 2, and frame 5 was never added. Playback must still give an answer
        // for both: the last flags, with a movement of 0.
        StgReplay replay = Reload(r =>
        {
            r.AddFrame(1, 1, 5, 0);
            r.AddFrame(2, 1, 0, 0);
            r.AddFrame(3, 1, 0, 0);
            r.AddFrame(4, 0, 0, 0);
        });
        replay.StartPlaying(0, seed => Assert.Equal(77, seed));
        // GetFrame moves this position forward by reference. It begins before the first record,
        // and the frames are asked for in rising order.
        int index = -1;
        var played = new List<(int Flag, int MoveX)>();
        for (int frame = 1; frame <= 5; frame++)
        {
            replay.GetFrame(frame, ref index, out RPL_FRAME record);
            Assert.Equal(frame, record.frame);
            played.Add((record.flag, record.move_x));
        }
        Assert.Equal([(1, 5), (1, 0), (1, 0), (0, 0), (0, 0)], played);
    }

    [Fact]
    public void FrameNumbersSurviveLongGaps()
    {
        // The first two lie on either side of 65536, and the gap of 134461 before the third is
        // more than 16 bits can count.
        int[] moves = [65530, 65539, 200000];
        StgReplay replay = Reload(r =>
        {
            for (int frame = 1; frame <= 200000; frame++) r.AddFrame(frame, 0, moves.Contains(frame) ? frame : 0, 0);
        });
        replay.StartPlaying(0, _ => { });
        int index = -1;
        var found = new List<int>();
        for (int frame = 1; frame <= 200000; frame++)
        {
            replay.GetFrame(frame, ref index, out RPL_FRAME record);
            if (record.move_x == 0) continue;
            Assert.Equal(frame, record.move_x);
            found.Add(frame);
        }
        Assert.Equal(moves, found);
    }

    [Fact]
    public void AReplayBringsBackWhatItsPlayStartedFrom()
    {
        GmSpec spec = Reload(r => r.AddFrame(1, 1, 1, 1)).CreateSpec(0);
        Assert.Equal((ApStage)21, spec.m_stage);
        Assert.Equal([ApPlayerType.kWide, ApPlayerType.kNone], spec.m_player_type);
        Assert.Equal(GmPlySpecialType.kHyper, spec.m_sp_type[2]);
        Assert.Equal(123ul, spec.InitialScore);
        Assert.Equal(StgReplayMode.kPlaying, spec.m_replay_mode);
    }

    [Fact]
    public void TheFileHasHeadStagesFramesAndPicture()
    {
        StgReplay replay = Record(r =>
        {
            for (int i = 1; i <= 3600; i++) r.AddFrame(i, 0, i, 0);
        });
        byte[] file = replay.ToBytes(new byte[9000]);
        // 256 bytes of head, 256 for the stage, 3600 records of 12 bytes (43200) and the picture
        // of 9000 make 52712.
        Assert.Equal(52712, file.Length);
        // The stage's own head begins at 256 and keeps at 40 where its records start, here right
        // behind it at 512.
        Assert.Equal(512u, BinaryPrimitives.ReadUInt32LittleEndian(file.AsSpan(256 + 40)));
        Assert.True(new StgReplay().Load(file));
    }

    [Theory] // whoever hands a replay over can have written anything into it, with a right digest
    [InlineData("wrong content", 48, 0xDEADBEEF)]
    [InlineData("a ship that doesn't exist", 64, 0x0000_0006)]
    [InlineData("a mode that its stage doesn't belong to", 68, 0x0007_0005)]
    [InlineData("another stage than it claims", 256 + 4, 0x0101_0016)]
    [InlineData("no stage at all", 74, 0)]
    [InlineData("more stages than there are", 74, 255)]
    [InlineData("a picture outside the file", 84, 0x7FFFFFF0)]
    [InlineData("an end that never comes", 256 + 28, 1_000_000)]
    [InlineData("endless frames", 256 + 32, 0xFFFFFFFF)]
    [InlineData("more records than the file holds", 256 + 36, 600)]
    [InlineData("records within the head", 256 + 40, 0)]
    [InlineData("records behind the file", 256 + 40, 0xFFFFFFF0)]
    [InlineData("the same frame twice", 512 + 12, 1)]
    [InlineData("a leap across the world", 512 + 4, 0x7FFFFFFF)]
    public void AReplayWithImpossibleContentsIsRefused(string what, int offset, uint value)
    {
        byte[] file = Record(r =>
        {
            for (int i = 1; i <= 10; i++) r.AddFrame(i, 0, i, 0);
        }).ToBytes(null);
        // Four bytes are overwritten, lowest first, so 0x0007_0005 at 68 puts 5 at 68 and 7 at 70.
        BinaryPrimitives.WriteUInt32LittleEndian(file.AsSpan(offset), value);
        Sign(file);
        var replay = new StgReplay();
        Assert.False(replay.Load(file), what);
        // A refused file must also leave the replay without a mode, not half loaded.
        Assert.Equal(StgReplayMode.kNone, replay.Mode);
    }

    [Fact]
    public void ADamagedReplayIsRefused()
    {
        byte[] file = Record(r => r.AddFrame(1, 1, 1, 1)).ToBytes(null);
        Assert.False(new StgReplay().Load([]));
        Assert.False(new StgReplay().Load(file[..^1]));
        // Byte 300 lies in the stage's head. The digest isn't renewed here, so it no longer fits.
        file[300] ^= 1;
        Assert.False(new StgReplay().Load(file));
    }

    /// <summary>A finished recording of stage 21.</summary>
    internal static StgReplay Record(Action<StgReplay> frames)
    {
        var spec = new GmSpec { m_game_mode = ApGameMode.kChapter, m_stage = (ApStage)21, m_start_stage = (ApStage)21 };
        spec.m_player_type[0] = ApPlayerType.kWide;
        spec.m_player_type[1] = ApPlayerType.kNone;
        spec.m_sp_type[2] = GmPlySpecialType.kHyper;
        var replay = new StgReplay();
        replay.SetupRecording(spec, isMoveFilter: false, isShotWithSlow: false);
        // The seed 77 and the score 123 are what the tests expect to get back after loading.
        replay.StartRecording(77, 0, (ApStage)21, 123, -1, -1, false, 0);
        frames(replay);
        replay.SetGameEnd((byte)GmGameEndType.kClear, 10);
        replay.SetResult(500, 400, 1.5f, 3, 0, 0, 200000, true);
        return replay;
    }

    private static StgReplay Reload(Action<StgReplay> frames)
    {
        var replay = new StgReplay();
        Assert.True(replay.Load(Record(frames).ToBytes(null)));
        return replay;
    }

    /// <summary>
    /// The digest at 16 to 31 is taken over the whole file with its own place cleared, so clearing
    /// has to come before hashing.
    /// </summary>
    private static void Sign(byte[] file)
    {
        file.AsSpan(16, 16).Clear();
        MD5.HashData(file).CopyTo(file, 16);
    }
}
