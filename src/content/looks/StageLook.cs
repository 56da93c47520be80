using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The colours and the light of a place, and what it is made of.</summary>
public sealed record StageLook
{
    public GmStageDrawTypeFlag Kinds { get; init; } = GmStageDrawTypeFlag.kCube3D;

    /// <summary>The sky, and the haze in the distance.</summary>
    public required Color4f Top { get; init; }

    public required Color4f Bottom { get; init; }

    /// <summary>Where the landscape lies, if not where it usually does: to the right, and up.</summary>
    public Vector2? Place { get; init; }

    /// <summary>What falls on the landscape. Its faces are grey, so this is their colour.</summary>
    public required Color4f Light { get; init; }

    /// <summary>In degrees: down, and around.</summary>
    public Vector2 LightDir { get; init; } = new(51.4f, 105.8f);

    /// <summary>The sheet of glass over the deep; its alpha hides what lies there.</summary>
    public required Color4f Floor { get; init; }

    /// <summary>One of <see cref="GmStageTexture"/>.</summary>
    public int FloorTexture { get; init; } = GmStageTexture.kClouds;

    public required Color4f Lines { get; init; }

    /// <summary>For a level script. The change takes so many frames.</summary>
    public void Write(StageScore stage, float over = 0f)
    {
        stage.Background(Top, Bottom, over).Scenery(Kinds).GridColor(GmStageDrawTypeFlag.kGrid2D, Lines, over);
        stage.Cubes(cubes =>
        {
            cubes.Colors(Floor, Lines).Over(over);
            if (FloorTexture != GmStageTexture.kNone) cubes.Texture((byte)FloorTexture);
            if (Place is { } place) cubes.Offset(place.X, place.Y);
        });
        stage.Light(GmStage3dDrawType.kCubeArt, Light, LightDir, (ushort)over);
        stage.Light(GmStage3dDrawType.kHexRingArt, Light, LightDir, (ushort)over);
    }

    /// <summary>The wires of a tunnel round the way, dim enough that nobody takes one for the warning of a laser.</summary>
    public void WriteWires(StageScore stage) =>
        stage.GridColor(GmStageDrawTypeFlag.kTubeLine3D, new Color4f(Lines, 0.25f));

    /// <summary>A cymbal swells into the beat, on which the lines of the ground light up.</summary>
    public void Accent(StageScore stage)
    {
        const float fadeFrames = 2f * StageScore.kBeat;
        stage.Swell();
        stage.Cubes(cubes => cubes.Colors(Floor, new Color4f(Lines, 1f)));
        stage.Cubes(cubes => cubes.Colors(Floor, Lines).Over(fadeFrames));
    }

    public void Apply(GmStage stage)
    {
        GmStage3D solids = stage.Stage3D;
        stage.ChangeBgColor(Top, Bottom, 0f, 0f);
        stage.SetDrawType(Kinds, 0f);
        stage.ChangeGridColor(GmStageDrawType.kGrid2D, Lines, 0f, 0f);
        solids.SetCubeArtSurfaceColor(Floor, 0f);
        solids.SetCubeArtGridColor(Lines, 0f);
        solids.SetCubeArtSurfaceTexture(FloorTexture);
        if (Place is { } place) solids.SetCubeArtTranslate(new Point3f(place.X, place.Y, 0f), 0f);
        solids.SetLightColor(GmStage3dDrawType.kCubeArt, Light, 0f);
        solids.SetLightDir(GmStage3dDrawType.kCubeArt, LightDir, 0f);
        solids.SetLightColor(GmStage3dDrawType.kHexRingArt, Light, 0f);
        solids.SetLightDir(GmStage3dDrawType.kHexRingArt, LightDir, 0f);
    }
}
