using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>A script to look at.</summary>
/// <param name="IsPlayers">Fired upward by the ship instead of downward by an enemy.</param>
public sealed record BulletSample(string Title, BLA_HEAD Script, bool IsPlayers = false)
{
    public BulletSample(string title, Action<BulletScript> write) : this(title, BulletScript.Make(write))
    {
    }

    /// <summary>The look of shots that the script leaves to its enemy.</summary>
    public int Appearance { get; init; } = (int)GmEmyBltAppearanceType.kCircle;

    /// <summary>By number or name.</summary>
    public static BulletSample Find(string text)
    {
        if (!Enum.TryParse(text, out GmBlaType type) || !Enum.IsDefined(type) || type == GmBlaType.kNum)
            throw new ArgumentException($"There is no bullet script {text}.");
        return new BulletSample($"{(int)type} {type}", BulletScripts.Load()[(int)type], IsPlayers: type < GmBlaType.kTutorial01_00);
    }
}
