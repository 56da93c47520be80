/*
 * Checks the text of the play time and the completeness of the licence list. The second check
 * compares the list with what is really there, the package references of the project and the text
 * files beside the fonts, so it fails as soon as one is added without its licence.
 */
using System.Text;
using System.Xml.Linq;
using Quorvane.Menu;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Menu;

[Collection(SharedState.kName)]
public class CreditTests
{
    /// <summary>
    /// Play time is counted in frames at 60 a second: 3600 make a minute and 216000 an hour. Hours
    /// do not roll over into days, so 123 stays 123.
    /// </summary>
    [Theory]
    [InlineData(0, "00:00:00")]
    [InlineData(3 * 216000 + 4 * 3600 + 5 * 60, "03:04:05")]
    [InlineData(123 * 216000, "123:00:00")]
    public void PlayTimeReadsAsAClock(ulong frames, string text) => Assert.Equal(text, MnPlayStatistics.GetTimeText(frames));

    /// <summary>Whoever adds a package or a font adds its licence.</summary>
    [Fact]
    public void EverythingThatOthersMadeIsNamedWithItsLicence()
    {
        // Name and text are joined, so a package counts as named if it appears in either.
        string[] texts = [.. MnLicense.All.Select(license => license.Name + Encoding.UTF8.GetString(VclFile.ReadPackagedFile(license.FileName)!))];
        string project = Path.Combine(Repository.Folder, "src", "Quorvane.csproj");
        Assert.All(
            XDocument.Load(project).Descendants("PackageReference").Select(package => package.Attribute("Include")!.Value),
            package => Assert.Contains(texts, text => text.Contains(package, StringComparison.Ordinal)));
        Assert.All(
            Directory.GetFiles(Path.Combine(VclFile.GetPackagedPath(), "Font"), "*.txt"),
            file => Assert.Contains(MnLicense.All, license => license.FileName == "Font/" + Path.GetFileName(file)));
    }
}
