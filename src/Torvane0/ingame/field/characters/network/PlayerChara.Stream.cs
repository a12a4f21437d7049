/*
 * Streams a player character from its owner to the copies on other clients. OnStream writes or
 * reads three groups in a fixed order, identity, counters and form, with the match record, iron
 * ball and source texts nested inside them. Reading also acts: facing, goal, life state and blue
 * form are applied as they come, so each step can rely only on values read before it. The source
 * texts are just stored, and wait for the state refresh.
 */
namespace Torvane0.Ingame;

// The owner writes 54 values and every copy reads them by position, so each Send here has its Receive in the same order.
partial class PlayerChara : INetworkStreamed
{
    public void OnStream(StateStream stream)
    {
        if (stream.IsWriting)
        {
            SendIdentity(stream);
            SendCounters(stream);
            SendForm(stream);
            return;
        }

        PhotonService.Count_OnPhotonSerializeView++;
        // Kept beyond this call for TakeOverPlace, which uses it when this client becomes the one
        // that drives the character.
        var goal = _streamedCell = ReceiveIdentity(stream);
        ReceiveCounters(stream);
        ReceiveForm(stream);
        if (IsBlueTeam && _entryActState != EntryActState.Finished)
            RefreshNextGoalGrid(goal);
    }

    /// <summary>
    /// A null text becomes an empty one, so callers can test its length or split it.
    /// </summary>
    private static string ReceiveText(StateStream stream) => stream.ReceiveNextNonNull<string>() ?? "";

    private void SendIdentity(StateStream stream)
    {
        stream.SendNext(PlayerId);
        stream.SendNext(CurGrid.Direction);
        stream.SendNext(RankingImageId);

        // A copy knows nothing of a computer human's rests, and would reach the end of its road long before it.
        stream.SendNextForGridCell(IsNPC ? EnteredGrid : NextGoalGrid);
        stream.SendNext(SpeedState);
        stream.SendNext(Team);
        stream.SendNext(IsInfection);
        stream.SendNext(SkinId);
        stream.SendNext(StartIndex);
        stream.SendNext(CurState);
        stream.SendNext(NpcAIType);
        stream.SendNext(CharaName);
    }

    /// <returns>The owner's goal cell.</returns>
    private GridCell ReceiveIdentity(StateStream stream)
    {
        PlayerId = ReceiveText(stream);
        Node.Name = IsPlayerIdMissing() ? "NoPlayerId" : PlayerId;
        ApplyFacing(stream.ReceiveNextNonNull<Direction>());
        RankingImageId = ReceiveText(stream);
        var goal = PhotonStreamExtension.Create(stream);
        ApplyGoal(goal);
        var speedState = stream.ReceiveNextNonNull<SpeedState>();
        // The value is read in any case, or each later one would shift by a place. It is dropped
        // while this copy warps, since TrySetOff ends the warp here and an owner's state must not
        // cut it short, and also while the copy is dead.
        if (!IsWarpNow && !IsDead)
            SpeedState = speedState;
        Team = stream.ReceiveNextNonNull<HumanOrBlue>();
        IsInfection = stream.ReceiveNextNonNull<bool>();
        SkinId = stream.ReceiveNextNonNull<int>();
        // IsInfection is read before the skin, so this remembers the skin of an uninfected player,
        // and an infected one leaves it alone.
        if (!IsInfection)
            _gatiHumanSkinId = SkinId;
        StartIndex = stream.ReceiveNextNonNull<int>();
        // Needs the goal read above, because a copy that lags too far behind is moved there before
        // it hides.
        ApplyState(stream.ReceiveNextNonNull<CharaState>(), goal);
        NpcAIType = stream.ReceiveNextNonNull<NpcAIType>();
        CharaName = ReceiveText(stream);
        return goal;
    }

    private void SendCounters(StateStream stream)
    {
        stream.SendNext(KillCount);
        stream.SendNext(RemainCoolTimeInfection);
        stream.SendNext(CurTeam);
        stream.SendNext(BigFlagIdOnStanding);
        stream.SendNext(BarrierTime);
        stream.SendNext(RevivableTime);
        stream.SendNext(PetId);
        stream.SendNext(PetLv);
        stream.SendNext(RankTypeDravikFive);
        stream.SendNext(CurrentRaceCheckPointIndex);
        // An empty text fills the slot when there is no list to share, as the reader takes a text
        // here whether or not ids are shared.
        stream.SendNext(SharesPlayerIds && IsMe ? _playerIdListSourceWrite : "");
        IngameCharaService.GetIngamePlayerInfo(this).SendNext(stream);
    }

    private void ReceiveCounters(StateStream stream)
    {
        KillCount = stream.ReceiveNextNonNull<int>();
        RemainCoolTimeInfection = stream.ReceiveNextNonNull<float>();
        CurTeam = stream.ReceiveNextNonNull<ZurezovTeam>();
        BigFlagIdOnStanding = stream.ReceiveNextNonNull<int>();
        BarrierTime = stream.ReceiveNextNonNull<float>();
        RevivableTime = stream.ReceiveNextNonNull<float>();
        PetId = stream.ReceiveNextNonNull<int>();
        PetLv = stream.ReceiveNextNonNull<int>();
        RankTypeDravikFive = stream.ReceiveNextNonNull<RankTypeDravikFive>();
        CurrentRaceCheckPointIndex = stream.ReceiveNextNonNull<int>();
        string playerIds = ReceiveText(stream);
        if (SharesPlayerIds)
            _playerIdListSourceRead = playerIds;

        // Records are kept by player id, so the id that ReceiveIdentity reads has to be in place
        // before this lookup.
        var info = IngameCharaService.GetIngamePlayerInfo(this);
        info.Refresh(stream);
        IngameCharaService.SetIngamePlayerInfo(info);
    }

    private void SendForm(StateStream stream)
    {
        stream.SendNext(IsNPC && IsNPCGimmickTouchingNow);
        stream.SendNext(IsGatiPlayer);
        stream.SendNext(CanReviveToNextSkin);
        stream.SendNext(_gatiBlueStatus.SkinId);
        stream.SendNext(_gatiBlueStatus.Speed);
        stream.SendNext(_gatiBlueStatus.Time);
        stream.SendNext(_changeBlueState);
        stream.SendNextForIronBallParams(IronBallParams);
        stream.SendNextForGridCell(DashGoalGrid);
        _sentSources.SendPhotonSources(stream);
        stream.SendNext(PastTimeWillLogout);
    }

    private void ReceiveForm(StateStream stream)
    {
        IsNPCGimmickTouchingNow = stream.ReceiveNextNonNull<bool>();
        IsGatiPlayer = stream.ReceiveNextNonNull<bool>();
        CanReviveToNextSkin = stream.ReceiveNextNonNull<bool>();
        // Arguments are evaluated from left to right, so these reads match the send order of skin,
        // speed and time. ChangeToBlueIfNeeded comes after, when the new status is already set.
        _gatiBlueStatus = new(stream.ReceiveNextNonNull<int>(), stream.ReceiveNextNonNull<float>(), stream.ReceiveNextNonNull<float>());
        ChangeToBlueIfNeeded(stream.ReceiveNextNonNull<ChangeBlueState>());
        IronBallParams.Refresh(stream);
        DashGoalGrid = PhotonStreamExtension.Create(stream);
        _receivedSources.ReceivePhotonSources(stream);
        PastTimeWillLogout = stream.ReceiveNextNonNull<double>();
    }
}
