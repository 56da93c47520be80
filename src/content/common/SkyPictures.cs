using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>
/// Satellites unfold to a drawing, hold it for four seconds, and float away. They are what a newcomer finds in the rests of the
/// first flights: nothing to fear, much to gather. Above easy each of them shoots once or more.
/// </summary>
internal static class SkyPictures
{
    private const float kSpacing = 25f;

    public static readonly string[] Heart =
    [
        " oo oo ",
        "o  o  o",
        "o     o",
        " o   o ",
        "  o o  ",
        "   o   ",
    ];

    public static readonly string[] Sun =
    [
        "   o   ",
        " o   o ",
        "  ooo  ",
        "o o o o",
        "  ooo  ",
        " o   o ",
        "   o   ",
    ];

    public static readonly string[] Crate =
    [
        "ooooo",
        "oo oo",
        "o o o",
        "oo oo",
        "ooooo",
    ];

    public static readonly string[] Bomb =
    [
        "     oo",
        "    o  ",
        "  ooo  ",
        " o   o ",
        "o     o",
        " o   o ",
        "  ooo  ",
    ];

    public static readonly string[] Boat =
    [
        "  oo  ",
        "  ooo ",
        "  o   ",
        "oooooo",
        " oooo ",
    ];

    public static readonly string[] Star =
    [
        "    o    ",
        "   o o   ",
        "ooo   ooo",
        " o     o ",
        "  o   o  ",
        " o  o  o ",
        " oo   oo ",
    ];

    public static readonly string[] Jewel =
    [
        " ooooo ",
        "o o o o",
        " o   o ",
        "  o o  ",
        "   o   ",
    ];

    public static readonly string[] Feather =
    [
        "     oo",
        "   oo o",
        "  o  oo",
        " o  o o",
        " o o o ",
        " oooo  ",
        "o      ",
    ];

    public static readonly string[] Bird =
    [
        " oo oo ",
        "o  o  o",
    ];

    public static readonly string[] Wheel =
    [
        "  ooo  ",
        " o o o ",
        "o  o  o",
        "ooooooo",
        "o  o  o",
        " o o o ",
        "  ooo  ",
    ];

    /// <summary>One on each side, so that one is whole while the other is shot.</summary>
    public static EnemyWave Pictures(this EnemyWave wave, string[] picture, float turn = 0f) =>
        wave.Mirror(side => side.Picture(picture, x: 85f, turn: turn));

    /// <param name="turn">In degrees a second, clockwise.</param>
    public static EnemyWave Picture(
        this EnemyWave wave, string[] picture, float x = 160f, float y = 145f, float turn = 0f, float after = 0f)
    {
        const float framesPerSecond = 60f;
        var middle = new Vector2(picture[0].Length - 1, picture.Length - 1) / 2f;
        for (int row = 0; row < picture.Length; row++)
        {
            for (int column = 0; column < picture[row].Length; column++)
            {
                if (picture[row][column] == ' ') continue;
                Vector2 place = (new Vector2(column, row) - middle) * kSpacing;
                float degrees = MathF.Atan2(place.Y, place.X) * 180f / MathF.PI;
                wave.One(GmEnemyType.kA09, x, y, after, A09.Orbit(place.Length(), degrees, VclMath.Deg2Ang(turn) / framesPerSecond));
            }
        }
        return wave;
    }
}
