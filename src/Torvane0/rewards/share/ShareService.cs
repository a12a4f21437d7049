/*
 * Captures the screen to a sprite and a PNG file, opens the share popup with it, and records the
 * day of the last bonus. Callers set the two events, await LoadScreenshot and then call Share,
 * which waits out IsLoading and passes on ImageSprite. That sprite is static and outlives its
 * screen until ReleaseScreenshot disposes its texture.
 */
namespace Torvane0.Database.Service;

/// <summary>Takes a screenshot to share, and keeps the bonus that the first share of a day earns.</summary>
public static class ShareService
{
    public static Action? WillLoadScreenshotEvent { get; set; }
    public static Action? LoadScreenshotFinishedEvent { get; set; }
    public static Sprite? ImageSprite { get; private set; }
    public static bool IsLoading { get; private set; }
    public static string ImagePath => Path.Combine(ApplicationExtension.PersistentDataPath, "image.png");

    public static async Task LoadScreenshot()
    {
        IsLoading = true;
        try
        {
            WillLoadScreenshotEvent?.Invoke();
            await Wait.EndOfFrame();
            ReleaseScreenshot();
            ImageSprite = Sprite.Whole(ScreenCapture.Take(), Vector2.Zero);
            AtomicFile.WriteAllBytes(ImagePath, ImageSprite.Texture.EncodePng());
        }
        finally
        {
            // This runs after a failure too; otherwise Share would wait for ever and the parts
            // hidden for the picture would stay hidden.
            IsLoading = false;
            LoadScreenshotFinishedEvent?.Invoke();
        }
    }

    public static void ReleaseScreenshot()
    {
        ImageSprite?.Texture.Dispose();
        ImageSprite = null;
    }

    public static async Task Share(Action? successEvent)
    {
        GAM.I?.PlaySeAsync(ResourcesData.SeCameraShere).Forget();
        await Wait.While(() => IsLoading);
        ShowSharePopup(successEvent);
    }

    public static PopupShare? ShowSharePopup(Action? successEvent)
    {
        var popup = BasePopup.Open<PopupShare>();
        popup?.Init(ImageSprite, successEvent);
        return popup;
    }

    /// <summary>
    /// The bonus is open whenever the stored day differs from today: with 100 stored, day 100 gives
    /// false and day 101 gives true.
    /// </summary>
    public static bool CanGetShareBonus() => MWUtil.Time.GetNowDay() != PlayerDatas.PlayerEntity.LastShareDay;

    public static int GetShareBonusAmount() => (int)MasterDatas.GetParam("share_insentive", 30);

    public static void EarnShareBonus(int amount)
    {
        PlayerDatas.ApplyReward((int)RewardType.Coin, amount);
        // The day is set before the save, so that the saved entity already counts today's bonus as
        // taken.
        PlayerDatas.PlayerEntity.LastShareDay = MWUtil.Time.GetNowDay();
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
    }
}
