namespace Torvane0.Ingame;

partial class MainController
{
    private const int MaxNpcCount = 100;
    private const int NpcsPerFrame = 3;
    private const int NpcTimeoutSeconds = 45;

    private async Task WaitForInitedNpcs(CancellationToken ct)
    {
        await InitNPCsIfMasterClient(ct);
        var hasTimedOut = await UniTaskExtension.WaitUntil(
            () => ct.IsCancellationRequested || Multiplayer.IsOffline || Multiplayer.CurrentRoom.GetIsInitedNPCs(),
            WaitUntilType.WaitForInitedNPCs,
            NpcTimeoutSeconds);
        ct.ThrowIfCancellationRequested();
        if (!hasTimedOut)
            return;

        if (_isInfectionUser)
        {
            BackHomeWithError(ErrorTypeIngame.TimeoutWaitForInitNPCsInInfection);
            return;
        }

        // Disconnecting takes every networked character away, so the match is peopled anew.
        await GoOfflineAsync(ct);
        await InitMyChara(ct);
        await InitNPCsIfMasterClient(ct);
    }

    private async Task InitNPCsIfMasterClient(CancellationToken ct)
    {
        if (Multiplayer.IsMasterClient && (!Mode.CanJoinNpc() || await CreateNpcsAsync(ct)))
            Multiplayer.CurrentRoom.SetIsInitedNPCs(true);
    }

    private async Task<bool> CreateNpcsAsync(CancellationToken ct)
    {
        var casting = new NpcCasting(_isInfectionGame);
        var total = IngameService.GetCurrentTotalPlayerCount(_isInfectionGame);
        for (var index = 1; HasRoomForNpc(index, total); index++)
        {
            if (CreateHuman()?.GetComponent<PlayerChara>() is not { } npc)
            {
                LeaveBeforePlay(ErrorTypeIngame.InstantiateNPCOnOffline);
                return false;
            }

            casting.Cast(npc, index, JoinPlayer);
            if ((index + 1) % NpcsPerFrame == 0)
                await Wait.NextFrame(ct);
        }

        return true;
    }

    private static bool HasRoomForNpc(int index, int total) =>
        index <= MaxNpcCount && Field?.Survivors.Count <= total && index <= total - PhotonNetworkExtension.CountOfPlayers;

    private static Node? CreateHuman() => Multiplayer.IsOffline
        ? MWResourceLoad.Load<Template>(CharaPrefabExtension.ObtainPathOffline(HumanPrefabId), AssetLoadType.Builtin)?.Instantiate()
        : Multiplayer.InstantiateRoomObject(CharaPrefabExtension.ObtainPath(HumanPrefabId));
}
