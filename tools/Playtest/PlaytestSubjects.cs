/*
 * Maps the two words of a parsed command line, subject and argument, to the object that plays
 * them. Numbers are parsed and checked here, before they are cast to a stage. Whatever fits no arm
 * ends in an ArgumentException, which the program answers with its usage text.
 */
using Quorvane.App;

namespace Quorvane.Playtest;

/// <summary>Finds what the command line names.</summary>
public static class PlaytestSubjects
{
    /// <summary>
    /// The arms are tried from top to bottom, and a failed guard falls through to the last one:
    /// "lesson 11" parses as a number but lies outside 1 to 10, so it throws just as an unknown
    /// word does.
    /// </summary>
    public static PlaytestSubject Create(PlaytestOptions options) => (options.Subject, options.Argument) switch
    {
        ("scene", "gallery") => new GallerySubject(),
        ("scene", var id) when int.TryParse(id, out int scene) => new SceneSubject(scene),
        ("menu", var id) when int.TryParse(id, out int menu) => new MenuSubject(menu, options),
        ("stage", var id) when int.TryParse(id, out int stage) && ApDefinition.IsStage(stage) =>
            new StageSubject((ApStage)stage, options),
        ("ground", var id) when int.TryParse(id, out int stage) && ApDefinition.IsStage(stage) =>
            new GroundSubject((ApStage)stage, options),
        ("lesson", var id) when int.TryParse(id, out int lesson) && lesson is >= 1 and <= 10 => new LessonSubject(lesson, options),
        ("hud", var id) when int.TryParse(id, out int stage) && ApDefinition.IsStage(stage) =>
            new HudSubject((ApStage)stage, options),
        ("effects", "play") => new EffectSubject(EffectSamples.All, options),
        ("effects", "weapons") => new EffectSubject(WeaponSamples.All, options),
        ("replay", var file) when File.Exists(file) => new ReplaySubject(file, options.ReplaySpeed),
        ("bullets", var script) => new BulletSubject(script, (ApDifficulty)(options.Difficulty ?? (int)ApDifficulty.kNormal)),
        ("kind", var kind) => new KindSubject(kind, options),
        ("boss", var boss) => new BossSubject(boss, options),
        _ => throw new ArgumentException($"Cannot run: {options.Subject} {options.Argument}"),
    };
}
