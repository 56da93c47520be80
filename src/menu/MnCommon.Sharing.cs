using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Pictures of plays, kept for the stage selection and to show to others.
public static partial class MnCommon
{
    private const string kShareFolder = "shared_files";
    private const float kSnapshotBlur = 0.01f;

    private static readonly VclString s_str_work = new(256);

    public static string GetScreenShotFilePath(ApStage stage)
    {
        string mode = ApDefinition.GetGameModeFromStage(stage) switch
        {
            ApGameMode.kTutorial => "t",
            ApGameMode.kTestFlight => "f",
            ApGameMode.kChapter => "c",
            ApGameMode.kTrueChapter => "tc",
            ApGameMode.kPreChapter => "pc",
            ApGameMode.kEndless => "e",
            ApGameMode.kAccel => "a",
            ApGameMode.kChallenge => "l",
            _ => "_",
        };
        string number = ApDefinition.GetStageName(stage).Replace("'", ""); // the mode stands for the prime
        return GetDocumentFile("img", $"ss_{mode}{number}.png");
    }

    /// <summary>The picture that is offered to be shown to others.</summary>
    public static string GetShareScreenShotFilePath() => GetDocumentFile(kShareFolder, "ss_share.png");

    /// <summary>The picture of the screen while it is being shown.</summary>
    public static string GetShareScreenShotTempFilePath() => GetDocumentFile(kShareFolder, "~share.png");

    public static string GetShareText()
    {
        s_str_work.Clear();
        if (VclDevice.IsJapaneseSystem()) s_str_work.Append(CmnLocalization.GetStringMenu("Cmn_GameTitle")).Append('\n');
        return s_str_work.Append(kSharingPostHashTag).Append("\n\n").Append(VclAppSpec.GetShareURL()).ToString();
    }

    /// <summary>Makes the picture of a stage out of one of the play: without colours, and blurred away from its middle.</summary>
    public static void DrawSaveRenderTexture(VcgRenderTexture source, VcgRenderTexture target, VcgRenderTexture work)
    {
        work.SetRenderTarget(isClear: true, Color4f.Black);
        VcgShaderHelper.SetMono(1);
        Copy(source);

        target.SetRenderTarget(isClear: true, Color4f.Black);
        VcgShaderHelper.SetRadialBlur(
            target.Size / 2, target.Size, kSnapshotBlur, SysRadialBlurController.kRadialBlurIntensities, 1);
        Copy(work);
        ApMain.Instance.RestoreRenderTarget();
    }

    private static void Copy(VcgRenderTexture source)
    {
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.ForceAppend = false;
        source.DrawAs(SysScreen.kAppViewCenter, SysScreen.kAppViewSize, Color4f.White);
    }

    private static string GetDocumentFile(string folder, string name) => Path.Combine(VclFile.GetDocumentPath(), folder, name);
}
