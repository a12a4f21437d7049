namespace Torvane0.Ingame;

partial class MainController
{
    private const int EscapesForSpin = 5;

    /// <summary>Counts an escape of the whole team. Five in a row, each in time, earn a spin.</summary>
    public static void PlayedDravikFive()
    {
        if (SpinService.GetCurrentSpin().id < 1)
            return;

        var profile = PlayerDatas.PlayerEntity;
        var now = MWUtil.Time.GetNow();
        var count = (now > profile.NextDravikFiveTimeLimitAt ? 0 : profile.ContinuousDravikFiveCount) + 1;
        if (count >= EscapesForSpin)
        {
            profile.ContinuousDravikFiveCount = profile.NextDravikFiveTimeLimitAt = 0;
            BasePopup.Open<PopupTimeSpin>();
        }
        else
        {
            profile.ContinuousDravikFiveCount = count;
            profile.NextDravikFiveTimeLimitAt = (int)now + (int)SpinService.GetNextLimitForVto(count + 1);
            BasePopup.Open<PopupTimeAttackStart>();
        }

        SaveProfile();
    }
}
