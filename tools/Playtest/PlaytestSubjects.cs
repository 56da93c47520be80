namespace Quorvane.Playtest;

/// <summary>Finds what the command line names.</summary>
public static class PlaytestSubjects
{
    public static PlaytestSubject Create(PlaytestOptions options) => (options.Subject, options.Argument) switch
    {
        ("scene", "gallery") => new GallerySubject(),
        ("scene", var id) when int.TryParse(id, out int scene) => new SceneSubject(scene),
        _ => throw new ArgumentException($"Cannot run: {options.Subject} {options.Argument}"),
    };
}
