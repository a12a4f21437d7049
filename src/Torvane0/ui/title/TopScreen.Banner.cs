namespace Torvane0.Outgame;

partial class TopScreen
{
    private void ShowBanner(TopBannerEntity topBanner)
    {
        if (topBanner.id < 1)
            return;

        LoadImageFromUrl(topBanner).Forget();
        _btnBanner.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(topBanner.Url));
        _labelCopyRight.Text = MasterDatas.List<GatherEntity>().Find(gather => MasterDatas.IsUnlock(gather))?.copy_right ?? "";
    }

    /// <summary>The banner shows once it has its picture, which is kept for good.</summary>
    private async Task LoadImageFromUrl(TopBannerEntity topBanner)
    {
        // Id 7 gives 0007.jpg on disk and Banner0007.jpg on the server.
        var name = $"{topBanner.id:0000}.jpg";
        var cache = Path.Combine(ApplicationExtension.PersistentDataPath, name);
        try
        {
            if (DebugService.IsForceFailImageDownload)
                throw new HttpRequestException("switched off in the debug menu");
            var isCached = File.Exists(cache);
            var url = $"{MasterDatas.RemotePath}/iso/Banner{name}";
            var bytes = isCached ? File.ReadAllBytes(cache) : await NetworkClient.Get<byte[]>(url, Lifetime);
            _bannerImage.SetTexture(Texture.FromEncoded(name, bytes));
            _btnBanner.IfAlive()?.SetActive(true);
            // Written after decoding, so bytes that make FromEncoded throw are not kept.
            if (!isCached)
                AtomicFile.WriteAllBytes(cache, bytes);
        }
        catch (Exception error) when (error is HttpRequestException or InvalidDataException)
        {
            Log.Warning($"No picture for title banner {topBanner.id}: {error.Message}");
        }
    }
}
