/*
 * Read when a scene is entered; without kApplyClearColor the previous VcgMain.ClearColor stays.
 */
namespace Quorvane.Framework;

[Flags]
public enum VcgSceneFlag : uint
{
    kApplyClearColor = 1,
}
