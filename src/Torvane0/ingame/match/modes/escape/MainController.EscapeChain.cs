namespace Torvane0.Ingame;

partial class MainController
{
    /// <summary>Tells how far the chain has come. Five in a row, each in time, have earned a turn of the wheel.</summary>
    public static void PlayedDravikFive()
    {
        if (SpinService.IsTurnOwed)
            BasePopup.Open<PopupTimeSpin>();
        else if (SpinService.GetCurrentSpin().id > 0)
            BasePopup.Open<PopupTimeAttackStart>();
    }

    /// <summary>Counts an escape of the whole team. A full chain stays until the wheel has paid.</summary>
    private static void CountFullEscape()
    {
        if (SpinService.GetCurrentSpin().id < 1)
            return;

        var profile = PlayerDatas.PlayerEntity;
        var now = MWUtil.Time.GetRunningNow();
        const int Full = SpinService.EscapesForTurn;
        var count = Math.Min((now > profile.NextDravikFiveTimeLimitAt ? 0 : profile.ContinuousDravikFiveCount) + 1, Full);
        profile.ContinuousDravikFiveCount = count;
        profile.NextDravikFiveTimeLimitAt = (long)now + (int)SpinService.GetNextLimitForVto(Math.Min(count + 1, Full));
    }
}
