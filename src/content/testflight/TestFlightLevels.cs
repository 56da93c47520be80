namespace Quorvane.Content;

/// <summary>Which level scripts make up the test flight.</summary>
internal static class TestFlightLevels
{
    public const string kFolder = "TestFlight/";

    /// <summary>The scripts of each stage in the order in which they are played, a line a stage.</summary>
    public const string kStages = """
        testflight00_0 testflight00_1 testflight00_2
        """;
}
