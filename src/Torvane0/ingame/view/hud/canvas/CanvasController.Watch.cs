namespace Torvane0.Ingame;

// Watching the rest of the match in place of the result panel.
partial class CanvasController
{
    private const string NobodyName = "ろべち";
    private const float WinnerSeconds = 2;

    private IDisposable? _winnerWatch;

    public void OnTapWatchGame()
    {
        IngameCharaService.IsWatchModeNow = true;
        ThisMatch.Field?.RefreshRoofsInWatching();
        ResultController.I.IfAlive()?.SetActive(false);
        RefreshWatchMode(true);
        _watch.ReturnButton.OnClick.RefreshListenerWithSE(() => StopWatchGame(""));

        _winnerWatch?.Dispose();
        if (ThisMatch.Mode.CanShowWinnerPopupInWatchMode())
            _winnerWatch = this.EveryFrames(60, LookForWinner);
    }

    public void RefreshWatchMode(bool isActive)
    {
        if (IsDestroying)
            return;

        _watch.SetActive(isActive);
        _header.Refresh();
        PM.I.CurRenderMode = CurCanvas.RenderMode = isActive ? DrawSpace.Overlay : DrawSpace.Camera;
    }

    /// <summary>With a <paramref name="winner"/>, names them before going back to the result.</summary>
    public void StopWatchGame(string? winner)
    {
        if (!this.IsAlive || ThisMatch.Field is null || !IngameCharaService.IsWatchModeNow)
            return;

        if (string.IsNullOrEmpty(winner))
        {
            HideWatchGameUI();
            return;
        }

        // The match is over, and its notices would show through the banner.
        popupTreasure.SetActive(false);
        _watch.ShowWinner(winner, ThisMatch.Mode.GetFinishText(), () => _watch.After(WinnerSeconds, HideWatchGameUI));
    }

    public void HideWatchGameUI()
    {
        if (ThisMatch.Field is not null)
            IngameCharaService.IsWatchModeNow = false;

        RefreshWatchMode(false);
        if (ResultController.I.IfAlive() is { } result)
        {
            result.SetActive(true);
            result.GetComponent<BaseAnimator>()?.SkipCurrentAnimation();
        }
    }

    private void LookForWinner()
    {
        // A wolf match ends with several still standing, and the last of them to leave need not be on the winning side.
        var team = MainController.Instance.IfAlive()?.WinningWolfTeam;
        if (IngameCharaService.IsWatchModeNow && team is null && ThisMatch.Field is { Survivors.Count: >= 2 })
            return;

        _winnerWatch?.Dispose();
        var last = ThisMatch.Field is { } field ? MainController.FindWinner(field) : null;
        StopWatchGame(last is null ? NobodyName : team?.Name() ?? last.CharaName);
    }
}
