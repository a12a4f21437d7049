/*
 * Fills the match with computer players and holds back the start until they exist.
 * WaitForInitedNpcs waits until this client is master or the room is marked as peopled; a master
 * then makes the characters through InitNPCsIfMasterClient and CreateNpcsAsync. The mark on the
 * room is the shared state that lets guests go on. WaitForLatecomers afterwards gives the other
 * players' objects a limited time to appear.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const int MaxNpcCount = 100;
    private const int NpcsPerFrame = 3;
    private const int NpcTimeoutSeconds = 45;

    /// <summary>Longer than the relay takes to drop a player who has gone silent.</summary>
    private const int LatecomerSeconds = 15;

    private static bool IsPeopled => Multiplayer.CurrentRoom.GetIsInitedNPCs();

    /// <summary>Whoever is master makes the computer players, and the role may change meanwhile.</summary>
    private async Task WaitForInitedNpcs(CancellationToken ct)
    {
        // A client that was master when the wait ended, but lost the role before the room was
        // marked, goes round again. One that is still master leaves after a single pass, even if
        // creation failed.
        do
        {
            var hasTimedOut = await UniTaskExtension.WaitUntil(
                () => ct.IsCancellationRequested || Multiplayer.IsMasterClient || IsPeopled,
                WaitUntilType.WaitForInitedNPCs,
                NpcTimeoutSeconds);
            // The wait is given no token, so its predicate ends it on cancellation, and this throw
            // keeps that from passing as success.
            ct.ThrowIfCancellationRequested();
            if (hasTimedOut && _isInfectionUser)
            {
                BackHomeWithError(ErrorTypeIngame.TimeoutWaitForInitNPCsInInfection);
                return;
            }

            if (hasTimedOut)
            {
                // Disconnecting takes every networked character away, so the match is peopled anew.
                await GoOfflineAsync(ct);
                await InitMyChara(ct);
            }

            // An earlier master may have finished the work, and the characters must not be made
            // twice.
            if (!IsPeopled)
                await InitNPCsIfMasterClient(ct);
        }
        while (!Multiplayer.IsMasterClient && !IsPeopled);
    }

    private static async Task WaitForLatecomers(CancellationToken ct)
    {
        // The result is ignored: after 15 seconds the match goes on without those still missing.
        // With no other players the test holds at once.
        await UniTaskExtension.WaitUntil(
            () => ct.IsCancellationRequested || Array.TrueForAll(Multiplayer.OtherPlayers, Multiplayer.HasObject),
            WaitUntilType.WaitForInitedNPCs,
            LatecomerSeconds);
        ct.ThrowIfCancellationRequested();
    }

    private async Task InitNPCsIfMasterClient(CancellationToken ct)
    {
        // A mode without computer players is marked straight away. Otherwise a failed creation
        // leaves the room unmarked.
        if (Multiplayer.IsMasterClient && (!Mode.CanJoinNpc() || await CreateNpcsAsync(ct)))
            Multiplayer.CurrentRoom.SetIsInitedNPCs(true);
    }

    private async Task<bool> CreateNpcsAsync(CancellationToken ct)
    {
        // A master who went before all were made may not have passed on who they are.
        Multiplayer.DestroyRoomObjects(CharaPrefabExtension.ObtainPath(HumanPrefabId));

        var casting = new NpcCasting(_isInfectionGame);
        var total = IngameService.GetCurrentTotalPlayerCount(_isInfectionGame);
        for (var index = 1; HasRoomForNpc(index, total); index++)
        {
            if (CreateHuman()?.GetComponent<PlayerChara>() is not { } npc)
            {
                BackHomeWithError(ErrorTypeIngame.InstantiateNPCOnOffline);
                return false;
            }

            casting.Cast(npc, index, JoinPlayer);
            // Spreads the work over frames, pausing after indexes 2, 5, 8 and so on.
            if ((index + 1) % NpcsPerFrame == 0)
                await Wait.NextFrame(ct);
        }

        return true;
    }

    /// <summary>
    /// With a total of 10 and a CountOfPlayers of 3, indexes 1 to 7 pass. Without a field the
    /// comparison with null is false, so none is made.
    /// </summary>
    private static bool HasRoomForNpc(int index, int total) =>
        index <= MaxNpcCount && Field?.Survivors.Count <= total && index <= total - PhotonNetworkExtension.CountOfPlayers;

    private static Node? CreateHuman() => Multiplayer.IsOffline
        ? MWResourceLoad.Load<Template>(CharaPrefabExtension.ObtainPathOffline(HumanPrefabId), AssetLoadType.Builtin)?.Instantiate()
        : Multiplayer.InstantiateRoomObject(CharaPrefabExtension.ObtainPath(HumanPrefabId));
}
