namespace Quorvane.Framework;

/// <summary>One screen of the program. All three run on the main thread while no task does.</summary>
public interface IVcgScene
{
    void Setup();

    void TearDown();

    void Update();
}
