namespace Quorvane.Framework;

/// <summary>
/// One entry of the scene table; its place in the table is the scene's id. <paramref name="Successors"/> are the ids
/// that may follow, itself included; <paramref name="OnCreate"/> gets the id before the scene is set up.
/// </summary>
public sealed record VcgSceneInfo(
    string Name,
    Func<IVcgScene> Create,
    int[] Successors,
    VcgSceneFlag Flags = 0,
    Color4f ClearColor = default,
    Action<int>? OnCreate = null);
