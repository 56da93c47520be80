using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The colours and the light of a place, and what it is made of.</summary>
public sealed record StageLook
{
    public GmStageDrawTypeFlag Kinds { get; init; } = GmStageDrawTypeFlag.kCube3D;

    /// <summary>The sky, and the haze in the distance.</summary>
    public required Color4f Top { get; init; }

    public required Color4f Bottom { get; init; }

    /// <summary>What falls on the landscape. Its faces are grey, so this is their colour.</summary>
    public required Color4f Light { get; init; }

    /// <summary>In degrees: down, and around.</summary>
    public Vector2 LightDir { get; init; } = new(51.4f, 105.8f);

    /// <summary>The sheet of glass over the deep; its alpha hides what lies there.</summary>
    public required Color4f Floor { get; init; }

    /// <summary>A repeating texture of the stage, or -1 for plain glass.</summary>
    public int FloorTexture { get; init; }

    public required Color4f Lines { get; init; }

    /// <summary>The same for a script that begins a stage.</summary>
    public void Write(StageScore stage)
    {
        stage.Background(Top, Bottom).Scenery(Kinds).GridColor(GmStageDrawTypeFlag.kGrid2D, Lines);
        stage.Cubes(cubes =>
        {
            cubes.Colors(Floor, Lines);
            if (FloorTexture >= 0) cubes.Texture((byte)FloorTexture);
        });
        stage.Light(GmStage3dDrawType.kCubeArt, Light, LightDir);
        stage.Light(GmStage3dDrawType.kHexRingArt, Light, LightDir);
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
        solids.SetLightColor(GmStage3dDrawType.kCubeArt, Light, 0f);
        solids.SetLightDir(GmStage3dDrawType.kCubeArt, LightDir, 0f);
        solids.SetLightColor(GmStage3dDrawType.kHexRingArt, Light, 0f);
        solids.SetLightDir(GmStage3dDrawType.kHexRingArt, LightDir, 0f);
    }
}
