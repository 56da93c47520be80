using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;

namespace Quorvane.Tests.Game;

/// <summary>How much of their pictures the bodies of enemies fill. Needs the booted game.</summary>
internal sealed class EnemyPictures
{
    private const string kAtlas = "Image/Game/enemies";
    private const byte kSolid = 128;

    private readonly VcgTextureAtlas m_atlas = new(kAtlas, mipmap: false);
    private readonly HostImage m_page = HostImage.Decode(VclFile.ReadPackagedFile(kAtlas + ".atlasc/enemies.png")!)!;

    /// <summary>The smallest size round the middle that holds all that is solid. None for looks without a body.</summary>
    public Vector2? FindBody(GmEmyAppearanceType look)
    {
        if (m_atlas.GetSubImageFromFname(look.ToString()) is not { } picture) return null;
        Vector2 corner = picture.Uv1 * new Vector2(m_page.Width, m_page.Height);
        Vector2 body = Vector2.Zero;
        for (int y = 0; y < (int)picture.SourceSize.Y; y++)
            for (int x = 0; x < (int)picture.SourceSize.X; x++)
                if (m_page[(int)MathF.Round(corner.X) + x, (int)MathF.Round(corner.Y) + y].A >= kSolid)
                    body = Vector2.Max(body, Vector2.Abs(2f * new Vector2(x + 0.5f, y + 0.5f) - picture.SourceSize));
        return body == Vector2.Zero ? null : body;
    }
}
