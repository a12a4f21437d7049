namespace Torvane0.Ingame;

partial class MainController
{
    private const int EscapesForSpin = 5;

    /// <summary>Tells how far the chain has come. Five in a row, each in time, have earned a spin.</summary>
    public static void PlayedDravikFive()
    {
        var profile = PlayerDatas.PlayerEntity;
        if (SpinService.GetCurrentSpin().id < 1)
            return;

        if (profile.ContinuousDravikFiveCount < EscapesForSpin)
        {
            BasePopup.Open<PopupTimeAttackStart>();
            return;
        }

        (profile.ContinuousDravikFiveCount, profile.NextDravikFiveTimeLimitAt) = (0, 0);
        SaveProfile();
        BasePopup.Open<PopupTimeSpin>();
    }

    /// <summary>Counts an escape of the whole team. A full chain stays until its spin opens, and the next escape renews one that was missed.</summary>
    private static void CountFullEscape()
    {
        if (SpinService.GetCurrentSpin().id < 1)
            return;

        var profile = PlayerDatas.PlayerEntity;
        var now = MWUtil.Time.GetNow();
        var count = Math.Min((now > profile.NextDravikFiveTimeLimitAt ? 0 : profile.ContinuousDravikFiveCount) + 1, EscapesForSpin);
        profile.ContinuousDravikFiveCount = count;
        profile.NextDravikFiveTimeLimitAt = (long)now + (int)SpinService.GetNextLimitForVto(Math.Min(count + 1, EscapesForSpin));
    }
}
