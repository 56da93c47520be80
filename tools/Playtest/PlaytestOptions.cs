/*
 * Turns the command line into one unchanging record. Parse takes the subject and its argument by
 * position and reads the rest as pairs of name and value, each of which With folds into a new copy
 * of the record. The helpers at the end read numbers the same way on every machine and throw an
 * ArgumentException that names the option. Rules that concern two options at once are checked
 * after the last pair, so the order of options doesn't matter.
 */
using System.Globalization;
using Quorvane.App;

namespace Quorvane.Playtest;

/// <summary>What the command line asks for.</summary>
public sealed record PlaytestOptions
{
    /// <summary>
    /// The closing quotes set the left margin: their indentation is cut from each line, and text
    /// that begins further left doesn't compile.
    /// </summary>
    public const string kUsage = """
        Usage: Playtest SUBJECT [options]
          scene N | scene gallery     shows one screen, or the pages of everything that can be drawn
          menu N                      a screen for a player who has come far; --mode M --language 1
          effects play | effects weapons  shows effects, or bombs and specials, over time
          stage N                     plays a stage until it ends
          ground N                    the same without ships, shots and enemies: the place where it plays
          lesson N                    plays a lesson of the tutorial; --input keys, mouse, or lazy for who misses each mission once
          hud N                       the same, with warning, multiplier and game over at fixed frames
          batch 21-30,121             plays stages with a bot or with --input human, and prints a row a stage and one a
                                      chapter; --difficulties 0,1 --seeds 1,2,3; with --rows plays first a row a play
          replay FILE                 plays a recorded stage again; --replay-speed 0..6, where 3 is the usual one
          kind NAME                   one kind of enemy, such as A05, again and again in an empty stage
          boss NAME                   a boss by the name of its core, such as Boss05ReCore, in an empty stage, until it ends;
                                      --grade N begins with a later grade; tells which grades ran, and for how long
          bullets N | bullets patterns  fires bullet script N (or its name), or all that scripts are made of
          --frames F                  how long; else until the subject ends
          --input FILE|bot|human|monkey|none  a script of touches and keys, a player who finds every way, one who
                                      sees late and misses, or nobody (default)
          --seed S                    every chance of the run
          --shots 60,600              pictures of these frames
          --passes 600                lists what this frame is drawn with: target, processor time, the share of the target
                                      that was written, number and kind of draws; set LP_NUM_THREADS=0 for it
          --sheet FILE.png            twelve pictures of a play at even distances on one page, with second and bar
          --from-bar 12|2:5           hurries to this bar of the stage, unhurt and without drawing, and counts from there;
                                      2:5 is bar 5 of its second script
          --out DIR                   where the pictures go (default: out)
          --saves DIR                 progress to go on from and to keep; else every run begins anew
          --at X,Y --orders A,B,...  where a kind comes in, and what a stage would order it to do
          --stage N                   the stage in which a boss believes it is
          --speed max|60|blind        as fast as the machine can (default), as the player sees it, or without
                                      drawing more than the pictures
          --quality 0..4              how much is drawn
          --record FILE --difficulty D --ships A,B    for plays
          --replay FILE               repeats a recorded boss or kind; give --difficulty, --grade, --stage, --at and --orders
                                      as they were
        An input script has lines such as "60 touch 160 284", "90 key kA 30" (held 30 frames), "120 back" and
        "130 shot name"; places are those of the 320 x 568 view. After a line "scene 6" or "play" the frames
        count from when that screen, or a play, has begun.
        """;

    /// <summary>
    /// Only the subject and its argument must be given; the other properties have a default that
    /// stands for an option left out.
    /// </summary>
    public required string Subject { get; init; }
    public required string Argument { get; init; }
    public string? RecordFile { get; init; }
    public string? ReplayFile { get; init; }
    /// <summary>
    /// Null means not given, which has to differ from 0, since 0 is a difficulty that can be asked
    /// for.
    /// </summary>
    public int? Difficulty { get; init; }
    /// <summary>
    /// PlaytestRun leaves the quality of the application alone when this is null.
    /// </summary>
    public int? Quality { get; init; }
    public int[] Ships { get; init; } = [];
    public ApGameMode? Mode { get; init; }
    public ApLanguageType Language { get; init; }
    public int? Stage { get; init; }
    public int Grade { get; init; }
    /// <summary>
    /// By default the middle of the 320 wide view, 40 outside its edge.
    /// </summary>
    public Vector2 At { get; init; } = new(160f, -40f);
    public float[] Orders { get; init; } = [];
    /// <summary>
    /// When null, PlaytestRun takes the number of frames from the subject.
    /// </summary>
    public int? Frames { get; init; }
    public string Input { get; init; } = PlaytestInput.kNobody;
    public uint Seed { get; init; } = 1;
    /// <summary>
    /// When empty, PlaytestRun takes the pictures that the subject asks for by default.
    /// </summary>
    public int[] Shots { get; init; } = [];
    public int? Passes { get; init; }
    public string? SheetFile { get; init; }
    /// <summary>
    /// Parse, not this property, keeps the rules for it: only with a stage or ground, and never
    /// with a recording.
    /// </summary>
    public StagePlace? FromBar { get; init; }
    public string OutFolder { get; init; } = "out";
    public string? SaveFolder { get; init; }
    /// <summary>
    /// The two flags come from one option: max gives true and false, 60 gives false and false,
    /// blind gives true and true. Full speed also silences the sound in PlaytestRun.
    /// </summary>
    public bool IsFullSpeed { get; init; } = true;
    public bool IsBlind { get; init; }
    public ApReplaySpeed ReplaySpeed { get; init; } = ApReplaySpeed.kNormal;
    /// <summary>
    /// With the three default seeds this makes six plays for each stage of a batch.
    /// </summary>
    public int[] Difficulties { get; init; } = [0, 1];
    public bool HasPlayRows { get; init; }
    public int[] Seeds { get; init; } = [1, 2, 3];

    /// <summary>Throws <see cref="ArgumentException"/> with a sentence about what is wrong.</summary>
    public static PlaytestOptions Parse(string[] args)
    {
        // Both places are filled without a look at their content, so an option written first would
        // be taken for the subject.
        if (args.Length < 2) throw new ArgumentException("Say what to run.");
        var options = new PlaytestOptions { Subject = args[0], Argument = args[1] };
        // Options start at the third word and go in twos. In "stage 21 --seed 5" the only round
        // has i = 2, and the next would begin at the length, 4.
        for (int i = 2; i < args.Length; i += 2)
        {
            // Without this test an odd word at the end would be read past the array.
            if (i + 1 == args.Length) throw new ArgumentException($"{args[i]} needs a value.");
            // Each round replaces the record, so an option given twice keeps its last value.
            options = options.With(args[i], args[i + 1]);
        }
        // Checked on the finished record, because either option may come first.
        if (options.FromBar != null && options.Subject is not ("stage" or "ground"))
            throw new ArgumentException("Only a stage has bars to begin with.");
        if (options.FromBar != null && options.RecordFile != null)
            throw new ArgumentException("A play that hurries to its beginning can't be recorded: the playback would be hurt on the way.");
        return options;
    }

    /// <summary>
    /// An arm whose condition the value fails is passed over, so "--speed 30" reaches the last arm
    /// and is reported there together with its value. A new option needs an arm here and a line in
    /// the usage.
    /// </summary>
    private PlaytestOptions With(string name, string value) => name switch
    {
        "--record" => this with { RecordFile = value },
        "--replay" => this with { ReplayFile = value },
        "--quality" => this with { Quality = Number(name, value) },
        "--difficulty" => this with { Difficulty = Number(name, value) },
        "--ships" => this with { Ships = Numbers(name, value) },
        "--stage" => this with { Stage = Number(name, value) },
        "--grade" => this with { Grade = Number(name, value) },
        "--at" when Values(name, value) is [var x, var y] => this with { At = new Vector2(x, y) },
        "--orders" => this with { Orders = Values(name, value) },
        "--mode" => this with { Mode = (ApGameMode)Number(name, value) },
        "--language" => this with { Language = (ApLanguageType)Number(name, value) },
        "--frames" => this with { Frames = Number(name, value) },
        "--input" => this with { Input = value },
        "--seed" => this with { Seed = (uint)Number(name, value) },
        "--shots" => this with { Shots = Numbers(name, value) },
        "--passes" => this with { Passes = Number(name, value) },
        "--sheet" => this with { SheetFile = value },
        "--from-bar" when StagePlace.Parse(value) is { } place => this with { FromBar = place },
        "--out" => this with { OutFolder = value },
        "--saves" => this with { SaveFolder = value },
        "--speed" when value is "max" or "60" or "blind" =>
            this with { IsFullSpeed = value != "60", IsBlind = value == "blind" },
        "--replay-speed" => this with { ReplaySpeed = (ApReplaySpeed)Number(name, value) },
        "--difficulties" => this with { Difficulties = Numbers(name, value) },
        "--rows" when value is "plays" or "stages" => this with { HasPlayRows = value == "plays" },
        "--seeds" => this with { Seeds = Numbers(name, value) },
        _ => throw new ArgumentException($"Unknown option: {name} {value}"),
    };

    /// <summary>
    /// Signs and fractions are allowed, with a point for the fraction whatever the machine's
    /// language: "160,-40.5" gives 160 and -40.5. An empty part isn't skipped but throws.
    /// </summary>
    private static float[] Values(string name, string value) => value.Split(',').Select(part =>
        float.TryParse(part, CultureInfo.InvariantCulture, out float number)
            ? number
            : throw new ArgumentException($"{name} needs numbers, not {value}.")).ToArray();

    /// <summary>
    /// Empty parts are skipped, so "1,,2" gives 1 and 2, and a lone comma gives an empty array.
    /// </summary>
    internal static int[] Numbers(string name, string value) =>
        value.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(part => Number(name, part)).ToArray();

    /// <summary>Such as 21-30,121.</summary>
    internal static IEnumerable<int> NumbersAndRanges(string name, string value)
    {
        // Nothing is read until the result is enumerated, so a wrong number throws there and not
        // at the call, perhaps after earlier numbers have been handed out.
        foreach (string part in value.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] ends = part.Split('-');
            int first = Number(name, ends[0]);
            // A single number is its own last end, so "121" gives just 121. "21-23" gives 21, 22
            // and 23, and "23-21" gives nothing.
            for (int number = first; number <= Number(name, ends[^1]); number++) yield return number;
        }
    }

    /// <summary>
    /// Digits alone are accepted, without sign or blanks, so results run from 0 to the largest int
    /// and anything larger throws. The casts to unsigned and to enums therefore never see a
    /// negative number.
    /// </summary>
    private static int Number(string name, string value) =>
        int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new ArgumentException($"{name} needs whole numbers, not {value}.");
}
