/*
 * Guards the structure of the source with two kinds of check. The dependency tests read the
 * compiled assembly through NetArchTest, and the namespace test reads the source files from the
 * repository. Both rest on the one list of top folders, and failures name the types or files
 * concerned.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using NetArchTest.Rules;

namespace Quorvane.Tests.House;

/// <summary>Keeps the top folders of the source in one direction: what stands low knows nothing of what uses it.</summary>
public partial class ArchitectureTests
{
    private static readonly Assembly s_game = typeof(VclMath).Assembly;

    /// <summary>
    /// A new top folder must be entered here, or no rule forbids its use and its files are not
    /// checked for their namespace. The order has no effect, as each test row names what its folder
    /// may use.
    /// </summary>
    private static readonly string[] s_folders =
        ["Host", "Core", "Framework", "Audio", "App", "Stg", "Game", "Ui", "Menu", "Content"];

    [Theory]
    [InlineData("Host")]
    [InlineData("Core", "Host")]
    [InlineData("Framework", "Host", "Core")]
    [InlineData("Audio", "Host", "Core", "Framework")]
    [InlineData("Stg", "Host", "Core", "Framework", "Audio")] // the world answers it through its kit interface
    public void AFolderUsesOnlyWhatStandsBelowIt(string folder, params string[] below)
    {
        // What is neither allowed nor the folder itself is forbidden. For Audio that leaves App,
        // Stg, Game, Ui, Menu and Content.
        string[] forbidden = s_folders.Except(below).Where(other => other != folder).Select(Namespace).ToArray();
        TestResult result = Types.InAssembly(s_game)
            .That().ResideInNamespace(Namespace(folder))
            .ShouldNot().HaveDependencyOnAny(forbidden)
            .GetResult();
        AssertNone(result);
    }

    [Fact]
    public void OnlyTheHostTouchesPlatformLibraries()
    {
        TestResult result = Types.InAssembly(s_game)
            .That().DoNotResideInNamespace(Namespace("Host"))
            .ShouldNot().HaveDependencyOnAny("Raylib_cs", "Silk.NET")
            .GetResult();
        AssertNone(result);
    }

    [Fact]
    public void EveryFileStandsInTheNamespaceOfItsFolder()
    {
        string source = Path.Combine(Repository.Folder, "src");
        string[] strays = Directory.GetDirectories(source)
            .Where(folder => s_folders.Contains(Path.GetFileName(folder), StringComparer.OrdinalIgnoreCase))
            .SelectMany(folder => Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories))
            .Where(file => !IsInNamespaceOf(Path.GetRelativePath(source, file), File.ReadAllText(file)))
            .ToArray();
        Assert.Empty(strays);
    }

    private static bool IsInNamespaceOf(string file, string code)
    {
        // Only the top folder counts: game/world/X.cs has to declare Quorvane.Game, and whatever
        // follows that name is not compared.
        string folder = file.Split(Path.DirectorySeparatorChar)[0];
        Match declared = NamespaceLine().Match(code);
        return !declared.Success // assembly attributes, global usings
            || string.Equals(declared.Groups[1].Value, folder, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>
    /// The message is built even when the rule holds, and the list of failing types may then be
    /// null.
    /// </summary>
    private static void AssertNone(TestResult result) =>
        Assert.True(result.IsSuccessful, string.Join('\n', result.FailingTypes?.Select(t => $"{t.FullName}: {t.Explanation}") ?? []));

    private static string Namespace(string folder) => "Quorvane." + folder;

    /// <summary>
    /// Multiline lets the pattern match at the start of any line, since using lines may stand above
    /// the namespace.
    /// </summary>
    [GeneratedRegex(@"^namespace Quorvane\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex NamespaceLine();
}
