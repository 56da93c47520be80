namespace Quorvane.Content;

/// <summary>How the stages of the first chapter begin: night over blocks in glass.</summary>
internal static class Chapter1Settings
{
    private static readonly Color4f s_top = Color4f.FromBytes(0x20, 0x1C, 0x52, 0xFF);
    private static readonly Color4f s_bottom = Color4f.FromBytes(0x06, 0x28, 0x36, 0xFF);

    public static void Color(StageScore stage) => stage.Settings().Background(s_top, s_bottom).Shadow(true);

    public static void Start(StageScore stage) => stage.Settings().Music("CHAPTER_01").PlayerIn();
}
