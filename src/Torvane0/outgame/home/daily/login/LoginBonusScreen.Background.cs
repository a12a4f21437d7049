/*
 * Chooses the backdrop of a login bonus: its skin if it has one, else a video if it is not
 * continuous and names one, else neither. LoadVideo fetches the file on first use and plays it
 * from disk after that.
 */
namespace Torvane0.Outgame;

partial class LoginBonusScreen
{
    /// <summary>Where a bonus's video is kept; null for a name that would lead out of the profile's folder.</summary>
    public static string? VideoFilePath(string pathVideo)
    {
        var folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(ApplicationExtension.PersistentDataPath));
        var path = Path.GetFullPath(Path.Combine(folder, pathVideo + ".mp4"));
        // The separator matters: without it, a neighbouring folder whose name merely begins with
        // this folder's name would pass.
        return path.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal) ? path : null;
    }

    private void InitBackground()
    {
        if (_bonus.skin_id >= 1)
        {
            _background.Data.Value = new(SkinService.GetSkin(_bonus.skin_id));
        }
        else if (!_bonus.IsContinuous && _bonus.PathVideo.Length > 0)
        {
            _videoCanvas.Active = true;
            LoadVideo(_bonus).Forget();
        }
    }

    private async Task LoadVideo(LoginBonusEntity lb)
    {
        if (VideoFilePath(lb.PathVideo) is not { } path)
            return;
        var url = $"{MasterDatas.RemotePath}/iso/{lb.PathVideo}.mp4";
        try
        {
            // A file that exists is taken as complete and is not fetched again, so a partial one
            // must not be left at this path.
            if (!File.Exists(path))
                AtomicFile.WriteAllBytes(path, await NetworkClient.Get<byte[]>(url, Lifetime));
            PlayThisURLInVideo(path);
        }
        catch (Exception error) when (error is HttpRequestException or IOException)
        {
            // A network or file error costs only the video, since the opening runs as a separate
            // task.
            Debug.LogWarning($"The login bonus goes without its video: {error.Message}");
        }
    }

    private void PlayThisURLInVideo(string url)
    {
        _videoPlayer.Path = url;
        _videoPlayer.Play();
    }
}
