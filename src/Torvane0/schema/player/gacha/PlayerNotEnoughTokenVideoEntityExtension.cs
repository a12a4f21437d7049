/*
 * Zeroes an offer's use count unless its last showing was today. LastShownAt is left alone, so
 * until it is updated each call resets again.
 */
namespace Torvane0.Database;

/// <summary>The daily reset of a video offer.</summary>
public static class PlayerNotEnoughTokenVideoEntityExtension
{
    public static void ResetAndSaveIfEnable(this PlayerNotEnoughTokenVideoEntity playerData)
    {
        if (MWUtil.Time.IsToday(playerData.LastShownAt))
            return;

        playerData.Progress = 0;
        PlayerDatas.SaveAsync<PlayerNotEnoughTokenVideoEntity>().Forget();
    }
}
