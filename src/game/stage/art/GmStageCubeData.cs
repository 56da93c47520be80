using System.Globalization;
using System.Text;

namespace Quorvane.Game;

/// <summary>A cube of the landscape: its middle, its turn about the vertical axis in degrees, and which face it wears.</summary>
internal readonly record struct GmStageCubeData(Vector3 pos, float rotate, int texture)
{
    private const int kFields = 5;

    /// <summary>One cube a line. Without the file there are none.</summary>
    public static GmStageCubeData[] Load(string path)
    {
        byte[]? file = VclFile.ReadPackagedFile(path + ".tsv");
        if (file == null)
        {
            Console.Error.WriteLine($"{path}.tsv is missing: the stage has no cubes.");
            return [];
        }
        string[] lines = Encoding.UTF8.GetString(file).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return Array.ConvertAll(lines, Parse);
    }

    private static GmStageCubeData Parse(string line)
    {
        float[] f = Array.ConvertAll(line.Split('\t', kFields), field => float.Parse(field, CultureInfo.InvariantCulture));
        return new GmStageCubeData(new Vector3(f[0], f[1], f[2]), f[3], (int)f[4]);
    }
}
