/*
 * Starts a character's timed statuses, counts them down and turns them into movement flags.
 * ActivatePassiveStatus sends the change to the other clients and then runs the same handler here,
 * so each copy keeps its own countdown. Captured and RefreshEndlessItem send nothing and start the
 * status on this copy alone. The movement flags are derived from the model, so they follow a
 * change only once RefreshMoveModifiers runs again.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    /// <summary>
    /// Naming the character itself as the cause keeps the attack notice from appearing.
    /// </summary>
    public void ActivatePassiveStatus(PassiveStatusType type, int param = 0) => ActivatePassiveStatus(type, PlayerId, param);

    /// <param name="attackedPlayerId">Whose item caused it.</param>
    /// <param name="param">The skin id, for <see cref="PassiveStatusType.SkinOwner"/>.</param>
    public void ActivatePassiveStatus(PassiveStatusType type, string attackedPlayerId, int param)
    {
        // The call goes to the others only, so the direct call below is what applies it here;
        // sending to all as well would run it twice.
        RPC(nameof(NotifyActivatePassiveStatus), CallTarget.Others, (int)type, attackedPlayerId, param);
        NotifyActivatePassiveStatus((int)type, attackedPlayerId, param);
    }

    [RemoteCall]
    public void NotifyActivatePassiveStatus(int typeInt, string? attackedPlayerId, int param)
    {
        var type = (PassiveStatusType)typeInt;
        // The number comes over the network, and one outside the known kinds would index past the
        // model's array.
        if (!PassiveStatusModel.IsKind(type) || ReceiveOnField() is not { } field)
            return;

        PassiveStatus.Activate(type);
        RefreshStatusParticles();
        if (type == PassiveStatusType.SkinOwner)
            SkinIdFromTreasureList.Add(param);
        Chat(CharaName, MasterDatas.GetWordOnActivatePassiveStatus(type), ChatColorType.White, ChatNotifyType.Local);

        var item = type.ToTreasureType();
        // Only the victim's own client announces it, and only in a race, for a harmful item used
        // by someone else.
        if (Mode.IsRace() && IsMe && attackedPlayerId != PlayerId && item != TreasureType.None && !item.ObtainIsUseful())
            AnnounceAttack(item, field.GatiPlayers.Find(player => player.PlayerId == attackedPlayerId));
    }

    /// <summary>Caught in a snare, until the time runs out or the player struggles free.</summary>
    public void Captured()
    {
        PassiveStatus.Activate(PassiveStatusType.Captured);
        GlobalEventDispatcher.Invoke(DispatchEventType.AddGimmickGauge, this);
    }

    private void AnnounceAttack(TreasureType item, PlayerChara? attacker)
    {
        // The name is null when no player on the field has the attacker's id.
        ShowNotification(item.ObtainDescription(DebugService.Race.IsVisibleItemUse ? attacker?.CharaName : ""));
        MasterDatas.PlayItemGetSeIfEnableAsync(item, Lifetime).Forget();
    }

    /// <summary>
    /// Infection freezes every countdown at its remaining time.
    /// </summary>
    private void UpdateStatusTimes()
    {
        if (!IsInfection)
            PassiveStatus.UpdateRemainTime();
    }

    /// <summary>
    /// Ice and webs count without any status, so both speed flags can be true at once.
    /// </summary>
    private void RefreshMoveModifiers()
    {
        IsSpeedUp = PassiveStatus.HasStatus(PassiveStatusType.SpeedUp) || IsSlipNow;
        IsSpeedDown = PassiveStatus.HasStatus(PassiveStatusType.SpeedDown) || IsOnSpiderNet;
        IsReverseMove = PassiveStatus.HasStatus(PassiveStatusType.Confusion);
    }

    private void RefreshOthersPassiveStatuses()
    {
        if (!IsMe)
            RefreshMoveModifiers();
    }

    /// <summary>Some maps give the player an item that never runs out.</summary>
    private void RefreshEndlessItem()
    {
        // Each call refills the full time, so the item lasts only while calls keep coming before
        // it runs out. A map value that is no known kind does nothing.
        if (IsMe && (PassiveStatusType)IngameService.CurMapEntity.EndlessItem is var type && PassiveStatusModel.IsKind(type))
            PassiveStatus.Activate(type);
    }
}
