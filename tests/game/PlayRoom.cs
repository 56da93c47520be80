using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Tests.App;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

/// <summary>
/// The booted game, with a fresh play of an empty stage for every test. The tests move its world themselves, so nothing
/// happens by the way.
/// </summary>
[CollectionDefinition(kName)]
public sealed class PlayRoom : ICollectionFixture<PlayRoom>, IDisposable
{
    public const string kName = "Play";

    private const ApStage kEmptyStage = (ApStage)11; // no level scripts belong to it

    private readonly Canvas m_canvas = new();
    private SaveFolder? m_folder;

    /// <summary>The spec can be changed before the play is made from it.</summary>
    public void Play(Action<GmWorld> test, Action<GmSpec>? change = null) => Run(() =>
    {
        var spec = new GmSpec
        {
            m_stage = kEmptyStage,
            m_game_mode = ApGameMode.kChapter,
            m_difficulty = ApDifficulty.kNormal,
            m_initial_rest = -1,
            m_initial_bomb = -1,
        };
        spec.m_player_type[1] = ApPlayerType.kNone;
        spec.m_start_stage = spec.m_stage;
        ApMain.Instance.GraphicsQuality = ApGraphicsQuality.kHighest;
        change?.Invoke(spec);
        VcgEvent.Clear(); // what earlier tests touched would fire the ship's shots
        VcgGameController.Clear();
        GmMain.CreateInstanceWithSpec(spec);
        Array.Fill(GmWorld.Instance.Player.PlyParam.m_item_auto_collect_begin_frame, -1f); // an idle ship calls items
        try
        {
            test(GmWorld.Instance);
        }
        finally
        {
            GmMain.ReleaseInstance();
        }
    });

    /// <summary>With the game booted but no play.</summary>
    public void Run(Action test) => m_canvas.Run(() =>
    {
        if (m_folder == null) Boot();
        test();
    });

    public void Dispose()
    {
        if (m_folder != null)
            m_canvas.Run(() =>
            {
                ApMain.ReleaseInstance();
                VclAction.TearDownSystem();
                m_folder.Dispose();
            });
        m_canvas.Dispose();
    }

    private void Boot()
    {
        m_folder = new SaveFolder();
        VclAction.SetupSystem();
        ApMain.CreateInstance();
        ApMain.Instance.Setup();
    }
}
