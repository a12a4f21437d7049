/*
 * Builds content from small drawings, serves it from a test backend and checks how the game
 * downloads, stores, opens and reloads it. The constructor publishes a first version and restarts
 * on a fresh profile that holds none of it. Tests then change the drawings, the served files or
 * the stored ones, and run Download, which plays the title's download to its end and returns the
 * errors. Width is the mark of a drawing: 8 at first, 12 once redrawn.
 */
using Torvane0.Content;

namespace Torvane0.Tests;

public sealed class BundleDownloadTests : GameTest
{
    private const int Folders = 8;
    /// <summary>
    /// With the 8 folders this makes 13 bundles, the number the download test counts on.
    /// </summary>
    private const int SceneBundles = 5;

    private readonly ContentOptions _content = new(Directory.CreateTempSubdirectory("torvane-content-").FullName);
    private readonly TestBackend _backend;

    public BundleDownloadTests()
    {
        for (var i = 0; i < Folders; i++)
            Draw($"Test{i}/Picture", width: 8);
        // Delivered by address and not in a bundle, so it adds nothing to the 13.
        Draw("Far/Picture", width: 8, "addressable");
        Publish();
        _backend = new TestBackend(_content.OutputFolder);

        // Without the shipped content mounted, as on a device.
        var profile = NewProfile();
        _backend.WriteKeyFile(profile);
        Restart(profile);
        // Virtual time makes the frame of each download exact.
        GameLoop.Reset(isVirtual: true);
        Reload();
        AssetBundleResources.UseAssetBundle = true;
        MasterDatas.InitRemoteLoadPath();
    }

    /// <summary>
    /// Bundle names contain a double underscore, while the listings Map and MWMap do not and are
    /// left out.
    /// </summary>
    private string[] Bundles => [.. _backend.Requests.Where(path => path.Contains("__"))];

    public override void Dispose()
    {
        // The backend goes before the folder it serves from.
        _backend.Dispose();
        Directory.Delete(_content.Root, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void BundlesComeFiveAtATimeAndLaterOnlyTheChangedOne()
    {
        Assert.False(MWResourceCommon.IsExistsResources("Test3/Picture"));
        Background.VirtualLatency = 1;
        var progress = new List<int>();
        Assert.Empty(Download(progress));
        // Groups the stored files by frame: 13 bundles, five at a time, give 5, 5 and 3.
        Assert.Equal([5, 5, 3], progress.CountBy(frame => frame).Select(batch => batch.Value));
        Assert.Equal((true, 8), (MWResourceCommon.DownloadCompleted, WidthOf(Art.Sprite("Test3/Picture"))));
        Assert.True(AssetBundleResources.LoadSceneAssetBundleIfCan(SceneType.Outgame));

        Draw("Test3/Picture", width: 12);
        Publish();
        Assert.Empty(Download());
        // Skips the 13 requests of the first download; the one left is the folder that was
        // redrawn.
        Assert.EndsWith("/test3/_art__mwd", Assert.Single(Bundles.Skip(Folders + SceneBundles)));
        Assert.Equal(12, WidthOf(MWResourceLoad.Load<Sprite>("Test3/Picture")));
    }

    /// <summary>
    /// The cases go from text that is no listing, through JSON of the wrong shape and a lone
    /// surrogate, to well-formed entries that name a file not served or a path leading out of the
    /// storage folder.
    /// </summary>
    [Theory]
    [InlineData("Map", "rubbish", AssetBundleErrorType.FailedToDownloadRemoteManifest)]
    [InlineData("scene__outgame", "rubbish", AssetBundleErrorType.FailedToDownloadAnyAsset)]
    [InlineData("MWMap", "[]", AssetBundleErrorType.FailedToDownloadRemoteMD5_Manifest)]
    [InlineData("MWMap", """{"test3/_art__mwd":"\ud800"}""", AssetBundleErrorType.FailedToDownloadRemoteMD5_Manifest)]
    [InlineData("MWMap", """{"absent":"a,1"}""", AssetBundleErrorType.FailedToDownloadAnyAsset)]
    [InlineData("MWMap", """{"../Android/Map":"a,1"}""", AssetBundleErrorType.FailedToSaveAnyAsset)]
    public void ABadListingInstallsNothing(string file, string text, AssetBundleErrorType error)
    {
        File.WriteAllText(Path.Combine(_content.ServedFolder, "res", file), text);

        // Exactly one error, so a failure must not be reported twice or under a second name.
        Assert.Equal([error], Download());
        Assert.True(MWResourceCommon.ShouldDownloadOnTop());
        // Neither may exist: no record of an installed version, and no folder made by the path
        // that climbs out.
        Assert.False(File.Exists(AssetBundleDefine.LocalMD5ManifestPath) || Directory.Exists(Path.Combine(App.DataPath, "Android")));
    }

    [Fact]
    public void AManifestThatCannotBeStoredIsAFailure()
    {
        // A folder in the manifest's place makes writing the file fail.
        Directory.CreateDirectory(AssetBundleDefine.LocalManifestPath);

        Assert.Equal([AssetBundleErrorType.FailedToSaveAnyAsset], Download());
        // The record of checksums must not outlive a manifest that was not stored.
        Assert.False(File.Exists(AssetBundleDefine.LocalMD5ManifestPath));
        Assert.NotEmpty(TakeErrors());
    }

    [Fact]
    public void ASceneWhoseBundleIsDamagedIsNotLoaded()
    {
        Download();
        // Damaged after a good download, so the fault shows when the scene is opened and not while
        // it is fetched.
        File.WriteAllText(AssetBundleDefine.StorageRootPath + "scene__outgame", "rubbish");
        var failures = Listen(DispatchEventType.ShowPopupDownloadFailed);

        Assert.False(Run(SceneType.Outgame.LoadAsync()));
        Assert.Single(failures);
        Assert.Single(TakeErrors());
    }

    [Theory]
    [InlineData("Map", "rubbish")]
    [InlineData("scene__outgame", "rubbish")]
    [InlineData("test3/_art__mwd", "")]
    public void DamagedBundlesAreFetchedAgainFromTheTitle(string file, string text)
    {
        Download();
        Assert.True(MWResourceCommon.OpenInstalled());

        File.WriteAllText(AssetBundleDefine.StorageRootPath + file, text);
        // OpenInstalled runs first, and DownloadCompleted is read after it has failed, so the
        // failure must also withdraw the completed state.
        Assert.False(MWResourceCommon.OpenInstalled() || MWResourceCommon.DownloadCompleted);
        Assert.NotEmpty(TakeErrors());

        Assert.Empty(Download());
        Assert.True(MWResourceCommon.OpenInstalled());
    }

    [Fact]
    public void ALoadByAddressWaitsUntilItsOwnerShowsAndEndsWithIt()
    {
        // Both owners start inactive, which must hold their loads back.
        Node shown = new() { Active = false }, destroyed = new() { Active = false };
        var (load, abandoned) = (shown.LoadAsync<Sprite>("Far/Picture"), destroyed.LoadAsync<Sprite>("Far/Picture"));
        GameLoop.Step(10);
        // Ten frames have passed without a request.
        Assert.Empty(_backend.Requests);

        shown.Active = true;
        destroyed.Destroy();
        Assert.Equal(8, WidthOf(Run(load)));
        Assert.True(abandoned.IsCanceled);

        Assert.False(Run(shown.Exists("Nowhere")));
        Assert.Null(Run(shown.LoadAsync<Sprite>("Nowhere")));
        // One error in all: the failed load reports itself, while the missing Exists and the
        // abandoned load stay silent.
        Assert.StartsWith("AddressableLoadError: ", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void ASpoiltCatalogueIsAskedForAgain()
    {
        _backend.Answer("rubbish");
        Assert.Null(Run(new Node().LoadAsync<Sprite>("Far/Picture")));
        Assert.Single(TakeErrors());

        // Ends the false answers. The next load must ask again and not keep the earlier failure.
        _backend.Fault = null;
        Assert.Equal(8, WidthOf(Run(new Node().LoadAsync<Sprite>("Far/Picture"))));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnImageShowsThePictureThatWasAskedForLast(bool isAddress)
    {
        var refresher = Node.Create<ImageRefresher>();
        // Started but not awaited, so the second request overtakes it.
        var slow = refresher.RefreshAddressablesAsync(refresher, "Far/Picture");
        if (isAddress)
            refresher.RefreshAddressablesAsync(refresher, "UI/Backdrop").Forget();
        else
            refresher.Refresh("UI/Backdrop", AssetLoadType.Builtin);

        // Lets the first load run to its end, giving it the chance to replace the later picture.
        Run(slow);
        Assert.Equal((Art.Sprite("UI/Backdrop"), Color.White), (refresher.Image.Sprite, refresher.Image.Color));
    }

    /// <summary>
    /// Divides the scale out again, which gives the width the drawing was made with.
    /// </summary>
    private static int WidthOf(Sprite? sprite) => (int)(sprite!.Rect.Width / sprite.Scale);

    /// <summary>Agrees to the size, notes the frame at which each file is stored, and answers the errors that were raised.</summary>
    private static List<AssetBundleErrorType> Download(List<int>? frames = null)
    {
        var errors = new List<AssetBundleErrorType>();
        var isFinished = false;
        var downloader = new Node().AddComponent(new VersionBasedAssetBundleDownloader
        {
            OnErrorOccured = errors.Add,
            OnDownloadFinished = () => isFinished = true,
            OnWholeDownloadProceeded = (_, _) => frames?.Add(Time.Frame),
        });
        downloader.Initialize("1", MasterDatas.AssetBundleUrl);
        downloader.StartDownloadProcess();

        // Stops at the popup that asks about the size, or at an error that came before it.
        GameLoop.StepUntil(() => errors.Count > 0 || Scene.Find<PopupCheck>() != null);
        Scene.Find<PopupCheck>()?.OkEvent!();
        Assert.True(GameLoop.StepUntil(() => errors.Count > 0 || isFinished));
        // Leaves time for a late second error, which the exact comparisons would then catch.
        GameLoop.Step(30);
        // Completion is announced only after success; a failed download must leave the title still
        // asking for one.
        if (isFinished)
            MWResourceCommon.OnFinishedTopDownload("1");
        return errors;
    }

    private void Draw(string path, int width, string delivery = "bundle")
    {
        var file = Path.Combine(_content.SourceFolder, "art", path + ".svg");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // The delivery mark in the drawing decides whether it goes into a bundle or is served by
        // address.
        File.WriteAllText(file, $"""<svg viewBox="0 0 {width} 8" data-delivery="{delivery}"/>""");
    }

    /// <summary>
    /// A problem reported by the build fails the test here, before it could pass for a download
    /// error.
    /// </summary>
    private void Publish() => Assert.Empty(ContentBuild.Run(_content));
}
