namespace Torvane0.Outgame.Popup;

/// <summary>The video for a player who is short of a currency.</summary>
public static class ShortageVideoOffer
{
    /// <summary>False, with nothing shown, when today's videos are used up.</summary>
    public static async Task<bool> TryShowAsync(int videoId, CancellationToken cancellationToken = default)
    {
        var video = MasterDatas.List<NotEnoughTokenVideoEntity>().Get(videoId);
        var watched = PlayerDatas.GetOrAdd<PlayerNotEnoughTokenVideoEntity>(videoId);
        watched.ResetAndSaveIfEnable();
        if (watched.Progress >= video.limit_count)
            return false;
        await PopupSpecialChance.ShowAsync(video, watched, cancellationToken);
        return true;
    }
}
