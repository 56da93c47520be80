namespace Quorvane.Playtest;

/// <summary>
/// One page of the gallery: something the game can draw, with labels that say what should be seen.
/// The view is 320 x 568; the title takes the uppermost 30.
/// </summary>
public abstract class GalleryPage
{
    public abstract string Title { get; }

    /// <summary>Main thread: textures, targets, meshes.</summary>
    public virtual void Setup()
    {
    }

    /// <summary>Update thread, every frame; the frame counts from 0 when the page appears.</summary>
    public abstract void Draw(GalleryLabels labels, int frame);

    /// <summary>Main thread.</summary>
    public virtual void TearDown()
    {
    }
}
