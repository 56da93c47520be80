/*
 * Runs the gallery scene long enough for all pages and asks for one picture of each. Start first
 * takes the kinds' portraits, then prints each page's shot frame beside its title, so that
 * pictures can be matched to pages, and at last sets up the scene.
 */
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Shows every page of the gallery for a while and takes a picture of each.</summary>
public sealed class GallerySubject : PlaytestSubject
{
    private static readonly VcgSceneInfo s_scene =
        new("gallery", () => new GalleryScene(), [0], VcgSceneFlag.kApplyClearColor, GalleryScene.kPaper);

    public override int DefaultFrames => GalleryPages.All.Length * GalleryScene.kFramesPerPage + GalleryScene.kFirstFrame;

    public override int[] DefaultShots => [.. GalleryPages.All.Select((_, page) => GalleryScene.ShotFrame(page))];

    public override void Start()
    {
        KindPortraits.Take();
        for (int page = 0; page < GalleryPages.All.Length; page++)
            Console.WriteLine($"{GalleryScene.ShotFrame(page),5}  {GalleryPages.All[page].Title}");
        VcgSceneMng.SetupSystem([s_scene], 0);
    }
}
