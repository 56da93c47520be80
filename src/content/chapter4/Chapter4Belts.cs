using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>
/// Belts that run across the view. The stage looks down on the land from the side, so that the way it goes is the way of the
/// belts, and what rides there keeps their pace.
/// </summary>
internal static class Chapter4Belts
{
    // Where the belts lie on the screen
    public const float kFar = 37f;
    public const float kUpper = 130f;
    public const float kLower = 230f;
    public const float kSeamToBelt = 50f; // when they come down

    public const float kFlight = 1.5f; // the scroll speed at which the belts are as fast as their blocks

    private const float kMiddle = 40f;
    private const float kPlate = 187.878769f / 12f;
    private const float kFirst = kMiddle - 3f * kPlate;
    private const float kLast = kMiddle + 4f * kPlate;

    public static void Look(StageScore stage, bool isToLeft = false) => Look(stage, isToLeft, kMiddle, over: 0f);

    /// <summary>
    /// While the ground stands still, the view moves along the belts instead. It begins and ends at the same place of a plate, so
    /// that one run can follow another once that is over. The view keeps its side when they run backward: from the other one the
    /// same rails lie in another light.
    /// </summary>
    public static void Run(StageScore stage, bool isToLeft = false, bool isBackward = false, float bars = 8f)
    {
        Look(stage, isToLeft, isBackward ? kLast : kFirst, over: 0f);
        Look(stage, isToLeft, isBackward ? kFirst : kLast, over: bars * StageScore.kBar);
    }

    /// <summary>Nobody knows how much of a run is left when a wait ends early. It takes two bars more at most.</summary>
    public static void EndRun(StageScore stage, bool isToLeft) => Look(stage, isToLeft, kLast, over: 2f * StageScore.kBar);

    /// <summary>
    /// Blocks in a row from the left, out of a spawner or set one by one. They lie on the ground, so they move against its
    /// scrolling to stay on their belt.
    /// </summary>
    public static EnemyWave Load(
        this EnemyWave wave, GmEnemyType blocks, float y, int count, float gap, float speed, float scrollSpeed, float after = 0f)
    {
        const float start = -40f;
        float heading = MathF.Atan2(speed, scrollSpeed) * 180f / MathF.PI;
        float slant = MathF.Sqrt(speed * speed + scrollSpeed * scrollSpeed);
        float every = gap / speed;
        return blocks == GmEnemyType.kOK03
            ? wave.Stream(blocks, start, count, every / StageScore.kBeat, y, after, Blocks.Slide(heading, slant, after: 0f, frames: 0f))
            : wave.One(blocks, start, y, after, Spawners.Release(every, count, heading: heading, speed: slant));
    }

    /// <summary>
    /// The view turns a quarter within a bar, and moves over the seam between two belts, which come down beside it from then on
    /// (at <see cref="kSeamToBelt"/>). To be called where a run to the left has just ended.
    /// </summary>
    public static void TurnDown(StageScore stage, int fromBar, float bars = 8f)
    {
        const float seam = -18f;
        stage.Bar(fromBar);
        Look(stage, isToLeft: true, kFirst, over: 0f);
        Look(stage, isToLeft: true, kFirst + kPlate, over: StageScore.kBar, seam, roll: -90f);
        stage.Bar(fromBar + 1);
        Look(stage, isToLeft: true, kLast, over: (bars - 1f) * StageScore.kBar, seam, roll: -90f);
    }

    private static void Look(StageScore stage, bool isToLeft, float z, float over, float x = 0f, float roll = 0f)
    {
        float side = isToLeft ? -1f : 1f;
        stage.Camera(
            GmStage3dDrawType.kCubeArt, new Point3f(x - 6f * side, 80f, z), new Point3f(x + 10f * side, 0f, z), roll, over: (ushort)over);
    }
}
