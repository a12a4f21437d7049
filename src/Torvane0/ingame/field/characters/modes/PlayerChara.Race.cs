namespace Torvane0.Ingame;

partial class PlayerChara
{
    private int racePlaceOnNotGoal;

    /// <summary>The race item in hand.</summary>
    public ObtainedTreasure RaceTreasure { get; set; } = new();

    public int CurrentRaceCheckPointIndex { get; set; }
    public bool HasRaceGoaled { get; set; }

    public bool HasItem => RaceTreasure.Type != TreasureType.None;
    public bool HasGoalKey => PassiveStatus.HasStatus(PassiveStatusType.RaceFlagOwner);

    /// <summary>From 1. What is set holds only until the goal, where the order of arrival takes over.</summary>
    public int RacePlace
    {
        get => Math.Max(1, HasRaceGoaled ? RaceGameService.GoaledPlayerIds.IndexOf(PlayerId) + 1 : racePlaceOnNotGoal);
        set => racePlaceOnNotGoal = value;
    }

    /// <summary>Grows along the course out to the key, and on along the same course back.</summary>
    public int RaceProgressScore
    {
        get
        {
            int length = Field?.RaceCheckPointDictionary.Count ?? 0;
            return (HasRaceGoaled ? length : 0) + (HasGoalKey ? 2 * length - CurrentRaceCheckPointIndex : CurrentRaceCheckPointIndex);
        }
    }

    public void RefreshRaceCheckPointIfEnable()
    {
        if (Field?.GetRaceCheckPointIndex(CurGrid) is >= 0 and int index)
            CurrentRaceCheckPointIndex = index;

        if (IsHumanTeam && DebugService.Race.IsVisibleCheckPointProgress)
            CharaName = $"{RaceProgressScore}";
        else if (IsHumanTeam && DebugService.Race.IsVisibleRacePlace)
            CharaName = $"{RacePlace}";
    }

    /// <summary>Online the goal counts from the relay's echo, so that all clients agree on the order.</summary>
    public void RPCRaceGoal()
    {
        if (Multiplayer.IsOffline)
            NotifyRaceGoal();
        else
            RPC(nameof(NotifyRaceGoal), CallTarget.AllBufferedViaServer);
    }

    [RemoteCall]
    public void NotifyRaceGoal()
    {
        if (Field is { } field)
        {
            HasRaceGoaled = true;
            RaceGameService.RefreshRaceGoaledPlayerIdList(field.GatiPlayers);
        }

        PhotonService.Count_RPC++;
    }
}
