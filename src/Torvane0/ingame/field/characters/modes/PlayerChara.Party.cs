namespace Torvane0.Ingame;

// In a party battle a player's spare lives walk behind them as computer members. Each client makes its own.
partial class PlayerChara
{
    private readonly List<PlayerChara> _partyCharas = [];
    private readonly Queue<GridCell> _queueMyRoute = [];
    private readonly Queue<int> _queuePartySkinId = [];
    private PlayerChara? _gatiLeader;
    private int _gatiHumanSkinId;
    private double _nextVirusBoxAppearTimeAt;

    /// <summary>A player's character in a mode where sides change.</summary>
    public bool IsGatiPlayer { get; set; }

    public bool CanReviveToNextSkin { get; set; }
    public GridCell GoalGridForPartyNpc { get; set; }

    public int PartySkinIdCount => _queuePartySkinId.Count;

    /// <summary>The skin being worn and the spare ones; none once the player is out.</summary>
    public List<int> RemainSkinIds => IngameService.IsResultShown && IsDead ? [] : [_gatiHumanSkinId, .. _queuePartySkinId];

    /// <summary>Takes over the next member's skin, and that member goes; false when none is left.</summary>
    public bool RefreshToQueuedSkin()
    {
        if (!_queuePartySkinId.TryDequeue(out int skinId))
            return false;

        _gatiHumanSkinId = skinId;
        CanReviveToNextSkin = _queuePartySkinId.Count > 0;
        if (_partyCharas.Find(member => member.IsAlive && member.SkinId == skinId) is { } successor)
            Dismiss(successor);
        RefreshPlayerListType.RefreshToQueuedSkinGati.Refresh();
        RefreshParty();
        AddResultChallenge(TaskChallenge.NoDeadWinGati, 1);
        return true;
    }

    private async Task InitGatiPartyIfNeededAsync(bool withoutParty, CancellationToken token)
    {
        await Wait.NextFrame(token);
        IsGatiPlayer = Mode.WithChangeBlue();

        // Another player's party and monster arrive in the stream.
        if (Mode != VorgelGameMode.Gati || !IsMine)
            return;

        var party = GatiService.CurrentGatiBattlePartyDTO;
        if (!withoutParty)
            SetPartySkins([.. party.SourceSkins.Skip(1).Select(skin => skin.id)]);
        float speed = party.GatiBlueSpeedEntity?.Speed ?? _gatiBlueStatus.Speed;
        _gatiBlueStatus = new GatiBlueStatus(party.BlueEntity.id, speed, party.GatiBlueDetailEntity.LifeTime);
    }

    private void RefreshOtherPlayersPartySkins(string source)
    {
        int[] skinIds = source.Length == 0 ? [] : [.. source.IntArray().Take(GatiService.PartySize)];
        if (skinIds.Length < _partyCharas.Count)
            RefreshPlayerListType.RefreshOtherPlayerGatiPartySkins.Refresh();
        SetPartySkins(skinIds);
    }

    private void SetPartySkins(int[] skinIds)
    {
        _partyCharas.RemoveAll(static member => !member.IsAlive);
        while (_partyCharas.Count > skinIds.Length)
            Dismiss(_partyCharas[0]);
        while (_partyCharas.Count < skinIds.Length)
            AddPartyCharaIfNeeded();

        // The list begins at the tail, so the next life walks right behind the leader.
        _queuePartySkinId.Clear();
        for (int i = 0; i < skinIds.Length; i++)
        {
            _partyCharas[^(i + 1)].SkinId = skinIds[i];
            _queuePartySkinId.Enqueue(skinIds[i]);
        }
    }

    private void AddPartyCharaIfNeeded()
    {
        CanReviveToNextSkin = true;
        var member = Node.Create(new PlayerChara { Team = HumanOrBlue.Human, _gatiLeader = this });
        member.InitNpc(NpcAIType.Party, gimmickTouchable: false, isInfectionGame: false);
        member.InitCharaNameAndIndex("", StartIndex);

        // The next start may be a rival's, at the far side of the map.
        member.StartIndex = StartIndex;
        _partyCharas.Insert(0, member);
    }

    private void Dismiss(PlayerChara member)
    {
        _partyCharas.Remove(member);
        member.Node.Destroy();
    }

    /// <summary>Whether a member stands where somebody ahead of it does, as all do at the start: drawn, they would look like one creature.</summary>
    private bool HasInside(PlayerChara member)
    {
        bool Covers(PlayerChara ahead) => ahead.IsAtRest && member.IsAtRest && ahead.CurGrid.IsSameGrid(member.CurGrid);
        return Covers(this) || _partyCharas.FindIndex(_partyCharas.IndexOf(member) + 1, Covers) >= 0;
    }

    private void RefreshPartyAndEnqueue(GridCell target)
    {
        if (_queueMyRoute.Count > 0 && _queueMyRoute.Last().IsSameGrid(target))
            return;

        RefreshParty();
        _queueMyRoute.Enqueue(target);
    }

    /// <summary>Sends each member to its cell of the leader's trail; while that is short, the last ones wait.</summary>
    private void RefreshParty()
    {
        _partyCharas.RemoveAll(static member => !member.IsAlive);
        while (_queueMyRoute.Count > _partyCharas.Count)
            _queueMyRoute.Dequeue();

        int index = _partyCharas.Count - _queueMyRoute.Count;
        foreach (var cell in _queueMyRoute)
        {
            var member = _partyCharas[index++];
            member.GoalGridForPartyNpc = cell;
            member.WarpInFarGapIfNeeded(cell, ThresholdDistanceWarp);
        }
    }

    /// <summary>The master lets one hidden virus box appear at each interval, and tells the others through its timeline.</summary>
    private void AppearVirusBoxIfNeeded(GridController field)
    {
        int interval = (int)MasterDatas.GetParam("interval_virus_appear", 12);
        double now = MWUtil.Time.GetUtcNow();
        if (_nextVirusBoxAppearTimeAt < 1)
            _nextVirusBoxAppearTimeAt = now + interval;
        if (!IsMasterClient || now <= _nextVirusBoxAppearTimeAt)
            return;

        if (field.VirusBoxes.GetRandom(validator: box => box.IsAlive && box.IsHidden) is { } hidden)
        {
            AddActionTimeline(hidden.CurGrid, ActionType.VirusBoxAppear);
            _nextVirusBoxAppearTimeAt = now + interval;
        }
    }
}
