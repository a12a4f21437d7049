/*
 * Fills in the escape result and animates the experience gained. Init writes the figures, sets up
 * the video offer and starts CountExpAsync, which alternates between filling the bar for a level
 * and showing the level-up popup. While that runs, _isCounting makes the close button do nothing;
 * afterwards the button hides the popup and leaves the match. The experience is only displayed
 * here, whereas the video's gems are added to the player and saved.
 */
namespace Torvane0.Ingame;

/// <summary>What an escape has earned. It cannot be closed until the experience bar has shown every level gained.</summary>
public sealed partial class PopupDravikFiveResultWin : BasePopup
{
    private bool _isCounting;

    public static string Path() => $"{DirectoryType.Prefabs}/Ingame/PopupDravikFiveResultWin";

    public void Init(int escaped, int rescued, int rankPt, int gem, int lastExp, int currentExp, Action? onCompleted)
    {
        // A full escape reads V, anything less its number: with a full team of 5, three escapees
        // give 3.
        _Title.Text = $"ドラヴィク{(escaped >= DravikFiveService.FullEscape ? "V" : Math.Max(escaped, 0))}達成";
        _textEscaped.Text = $"<size=40>{escaped}</size>人";
        _textRescued.Text = $"<size=40>{rescued}</size>人";
        _textScore.Text = $"{rankPt}";
        _textGem.Text = $"{gem}";
        OfferVideo(gem);
        _btnClose.OnClick.RefreshListenerWithSE(() =>
        {
            if (!_isCounting)
                Hide(DravikFiveService.LeaveMatch);
        });
        CountExpAsync(lastExp, currentExp, onCompleted).Forget();
    }

    // The result has the same offer, and its video may still run as this opens.
    protected override void OnUpdate() => _btnVideo.Interactable &= !DravikFiveService.IsReceivedVideoReward;

    private void OfferVideo(int gem)
    {
        var videoBonus = (int)MasterDatas.GetParam("dravik_five_video_bonus", 10);
        _btnVideo.Label!.Text = $"青ジェム{$"{videoBonus}".Yellow()}個獲得";
        _btnVideo.SetActive(DravikFiveService.IsEnableVideoReward);
        _btnVideo.OnClick.RefreshListenerWithSE(() => WatchVideoAsync(gem, videoBonus).Forget());
    }

    private async Task WatchVideoAsync(int gem, int videoBonus)
    {
        // Switched off before the await, so a second tap cannot start another video.
        _btnVideo.Interactable = false;
        if (!await AnaLogType.EVW_DravikFive_Result.ShowRewardVideoAdAsync(Lifetime))
            return;

        _textGem.Text = $"{gem + videoBonus}";
        PlayerDatas.PlayerEntity.Gem += videoBonus;
        await PlayerDatas.SaveAsync<PlayerEntity>();
    }

    private async Task CountExpAsync(int lastExp, int currentExp, Action? onCompleted)
    {
        // Set before the first await, so the close button is locked as soon as the count starts.
        _isCounting = true;
        var level = MasterDatas.GetLevelUpEntity(lastExp);
        // From 150 to 380, with levels starting at 100 and 300, the first bar runs from 50 to 200
        // of 200. The next starts at 0, since the larger of 150 and 300 is the level's own start,
        // and stops at 80.
        while (await FillBarAsync(level, Math.Max(lastExp, level.Exp), currentExp))
        {
            level = level.GetNext();
            await ShowLevelUpAsync(level);
        }

        _isCounting = false;
        onCompleted?.Invoke();
    }

    /// <summary>Runs the bar through one level; true when it reached the next.</summary>
    private async Task<bool> FillBarAsync(LevelUpEntity level, int fromExp, int toExp)
    {
        _textLv.Text = $"Lv. {level.id}";
        // No span to the next level means the top has been reached; leaving here also avoids a
        // division by zero in ShowExp.
        var span = level.GetNext().Exp - level.Exp;
        if (span <= 0)
        {
            (_sliderNew.Value, _textExp.Text) = (1, "MAX");
            return false;
        }

        var goal = Math.Min(toExp - level.Exp, span);
        // The step grows with the span, so a full bar takes equally long at any level.
        for (float exp = fromExp - level.Exp; exp < goal; exp += span * Time.Delta)
        {
            ShowExp((int)exp, span);
            await Wait.NextFrame(Lifetime);
        }

        // The loop stops at or past the goal, so the exact figure is drawn once more.
        ShowExp(goal, span);
        // Landing exactly on the threshold counts as a level gained, and the next bar then ends at
        // 0.
        return goal == span;
    }

    private void ShowExp(int exp, int span) => (_sliderNew.Value, _textExp.Text) = ((float)exp / span, $"{exp}/{span}");

    private async Task ShowLevelUpAsync(LevelUpEntity level)
    {
        _textLv.Text = $"Lv. {level.id}";
        GAM.I?.PlaySeAsync("se_get_item").Forget();
        // If the popup does not open, the count carries on without a pause.
        if (Open<PopupLvUp>() is not { } popup)
            return;

        popup.Init(level);
        if (DebugService.AutoPilot.IsNow)
            popup.OkEvent?.Invoke();

        // Holds the next bar back until the player has closed this popup.
        await popup.WaitForCloseAsync(Lifetime);
    }
}
