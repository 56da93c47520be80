namespace Quorvane.Framework;

/// <summary>
/// Runs the current scene and changes scenes: the old one is torn down in one frame, the new one set up in the next
/// and first updated in the one after. Drawing that the old scene recorded can so still be shown.
/// </summary>
public static class VcgSceneMng
{
    private const int kNone = -1;

    private static IReadOnlyList<VcgSceneInfo> s_table = [];
    private static IVcgScene? s_scene;
    private static int s_id;
    private static int s_preId;
    private static int s_selected = kNone;
    private static volatile bool s_isDecided;

    /// <summary>True from the moment the last scene is torn down at the end of the program.</summary>
    public static bool IsDestroying { get; private set; }

    public static int GetSceneId() => s_id;

    /// <summary>None between two scenes.</summary>
    internal static IVcgScene? Scene => s_scene;

    /// <summary>The scene before the current one; 0 after start-up.</summary>
    public static int GetPreSceneId() => s_preId;

    public static void SetupSystem(IReadOnlyList<VcgSceneInfo> table, int firstId)
    {
        s_table = table;
        s_scene = null;
        s_id = firstId;
        s_preId = 0;
        s_selected = kNone;
        s_isDecided = false;
        IsDestroying = false;
    }

    /// <summary>Tears the current scene down. The update thread must be waiting.</summary>
    public static void TearDownSystem()
    {
        IsDestroying = true;
        s_scene?.TearDown();
        s_scene = null;
        s_table = [];
    }

    /// <summary>Chooses by index into the current scene's successors; without a valid choice the first one follows.</summary>
    public static void SelectNextScene(int index)
    {
        if (s_isDecided || s_table.Count == 0) return;
        int[] successors = s_table[s_id].Successors;
        bool isValid = (uint)index < (uint)successors.Length && (uint)successors[index] < (uint)s_table.Count;
        s_selected = isValid ? successors[index] : kNone;
    }

    /// <summary>Starts the switch to the selected scene; does nothing while one is under way.</summary>
    public static void DecideNextScene()
    {
        if (s_isDecided || s_table.Count == 0) return;
        if (s_selected == kNone) s_selected = s_table[s_id].Successors is [int first, ..] ? first : s_id;
        s_isDecided = true;
    }

    /// <summary>Goes to any scene, allowed successor or not. For tools.</summary>
    public static void JumpTo(int id)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)id, (uint)s_table.Count, nameof(id));
        s_selected = id;
        s_isDecided = true;
    }

    /// <summary>One frame's share: tear down, set up or update.</summary>
    internal static void Update()
    {
        if (s_table.Count == 0) return;
        if (s_isDecided) LeaveScene();
        else if (s_scene == null) EnterScene();
        else s_scene.Update();
    }

    private static void LeaveScene()
    {
        s_scene?.TearDown();
        s_scene = null;
        s_preId = s_id;
        s_id = s_selected;
        s_selected = kNone;
        s_isDecided = false;
    }

    private static void EnterScene()
    {
        VcgSceneInfo info = s_table[s_id];
        s_scene = info.Create();
        if ((info.Flags & VcgSceneFlag.kApplyClearColor) != 0) VcgMain.ClearColor = info.ClearColor;
        info.OnCreate?.Invoke(s_id);
        s_scene.Setup();
    }
}
