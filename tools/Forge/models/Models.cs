namespace Quorvane.Forge;

/// <summary>Builds all solids of the stages.</summary>
internal static class Models
{
    public static void Run(string assets)
    {
        string folder = Directory.CreateDirectory(Path.Combine(assets, "Model")).FullName;
        File.WriteAllText(Path.Combine(folder, "GmCubeData.tsv"), string.Join('\n', Landscapes.Cubes()) + '\n');
        Landscapes.HexBelt().Save(folder, "hex_belt");
        Landscapes.Plane().Save(folder, "plane");
        Landscapes.Stairs().Save(folder, "stairs");
        Bodies.HexRing().Save(folder, "hex_ring");
        Bodies.Icosphere().Save(folder, "icosphere");
    }
}
