namespace Torvane0.Ingame;

// Blue keys, searched spots, big flags and the five-player gate: progress that every client must know.
partial class PlayerChara
{
    public int BlueKeyCount { get; set; }

    /// <summary>The ids of the spots that this character has searched.</summary>
    public List<int> Checks { get; } = [];

    /// <summary>The active big flag whose area holds this character: -1 for none, 0 while it takes no part.</summary>
    public int BigFlagIdOnStanding { get; set; }

    public void AddBlueKeyCount(int value)
    {
        if (value == 0)
            return;

        RPC(nameof(NotifyAddBlueKeyCount), CallTarget.Others, value);
        NotifyAddBlueKeyCount(value);
    }

    [RemoteCall]
    public void NotifyAddBlueKeyCount(int value)
    {
        BlueKeyCount += value;
        PhotonService.Count_RPC++;
    }

    public void AddCheckList(int checkId)
    {
        RPC(nameof(NotifyAddCheckList), CallTarget.Others, checkId);
        NotifyAddCheckList(checkId);
    }

    [RemoteCall]
    public void NotifyAddCheckList(int checkId)
    {
        if (!Checks.Contains(checkId))
            Checks.Add(checkId);
        Field?.SearchedSpots.Add(checkId);
        PhotonService.Count_RPC++;
    }

    public void OpenBlueKeyBox()
    {
        RPC(nameof(NotifyOpenBlueKeyBox), CallTarget.Others);
        NotifyOpenBlueKeyBox();
    }

    [RemoteCall]
    public void NotifyOpenBlueKeyBox()
    {
        Field?.IsBlueKeyBoxOpen = true;
        PhotonService.Count_RPC++;
    }

    public void RPCBigFlagProgress(int team, int progress)
    {
        RPC(nameof(SyncBigFlagProgress), CallTarget.Others, team, progress);
        SyncBigFlagProgress(team, progress);
    }

    [RemoteCall]
    public void SyncBigFlagProgress(int team, int progress)
    {
        if (team == (int)ZurezovTeam.Red)
            BigFlagService.ProgressRed = progress;
        else if (team == (int)ZurezovTeam.Blue)
            BigFlagService.ProgressBlue = progress;
        PhotonService.Count_RPC++;
    }

    private void RefreshBigFlagIdOnStanding()
    {
        if (IsDead || PastTimeWillLogout > 0)
            BigFlagIdOnStanding = 0;
        else if (IsMine && Field is { } field)
            BigFlagIdOnStanding = field.GetActiveBigFlagIdByGrid(CurGrid);
    }

    private void RefreshDravikFiveEscape()
    {
        if (!IsDravikFive || Field is not { } field || IsDravikFiveEscaped)
            return;

        var info = IngameCharaService.GetIngamePlayerInfo(this);
        // Whoever runs on after the win may have left the gate by now.
        info.IsDravikFiveEscaped = (IsMe && IngameService.IsResultWin) || field.IsInDravikFiveGoalGate(CurGrid);
        IngameCharaService.SetIngamePlayerInfo(info);
    }
}
