/*
 * Writes the models into the Model folder under the given assets path, creating it if needed: the
 * cubes as a table of lines, the other landscapes and bodies through their own Save, and the
 * grounds one file per stage.
 */
namespace Quorvane.Forge;

/// <summary>Builds all solids of the stages.</summary>
internal static class Models
{
    public static void Run(string assets)
    {
        string folder = Directory.CreateDirectory(Path.Combine(assets, "Model")).FullName;
        File.WriteAllText(Path.Combine(folder, "GmCubeData.tsv"), string.Join('\n', Landscapes.Cubes()) + '\n');
        Save(folder, "GmCubeData", Chapter1Grounds.All);
        // Shares its name with the chapter before, so the stage numbers of the two must differ, or
        // they would claim the same file name.
        Save(folder, "GmCubeData", Chapter2Grounds.All);
        Save(folder, "hex_belt", Chapter3Grounds.All);
        Save(folder, "plane", Chapter4Grounds.All);
        Save(folder, "stairs", Chapter5Grounds.All);
        Landscapes.HexBelt().Save(folder, "hex_belt");
        Landscapes.Plane().Save(folder, "plane");
        Landscapes.Stairs().Save(folder, "stairs");
        Bodies.HexRing().Save(folder, "hex_ring");
        Bodies.Icosphere().Save(folder, "icosphere");
    }

    /// <summary>The game finds a stage's own ground by the number behind the common name.</summary>
    private static void Save(string folder, string name, Dictionary<int, Func<SolidGround>> grounds)
    {
        foreach ((int stage, Func<SolidGround> build) in grounds) build().Save(folder, $"{name}_{stage}");
    }
}
