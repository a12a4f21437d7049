/*
 * Holds the actions that the debug menu calls, looking up the field and the player's character
 * anew on each call, so that no stale reference survives a change of match. MainController hands
 * these methods to the menu as callbacks and also calls a few of them itself. Work on gimmicks is
 * credited to the player's own info, while statues are burst directly.
 */
namespace Torvane0.Ingame;

/// <summary>The debug menu's operations on the local character and the field. Each does nothing without them.</summary>
public static class IngameDebugCommands
{
    /// <summary>
    /// Caps the loops that empty the field, so that they end even if a box or spot stays on its
    /// list after use.
    /// </summary>
    private const int Repeats = 300;
    private const int EnoughWork = 100000;

    private static GridController? Field => ThisMatch.Field;

    private static PlayerChara? Me => ThisMatch.Me;

    public static int TreasureCount => Me?.GetResultChallenge(TaskChallenge.Treasure) ?? 0;

    public static void AddEscapedPlayers(int count)
    {
        for (var i = 0; i < count; i++)
        {
            // The name may fall back to empty, but the id is a new GUID each time, which keeps the
            // added players apart. The escaped mark is set before the info is stored.
            var name = MasterDatas.List<NpcEntity>().GetRandom()?.Name ?? "";
            var info = IngameCharaService.GetIngamePlayerInfo(Guid.NewGuid().ToString(), name, false, default, 1);
            info.IsDravikFiveEscaped = true;
            IngameCharaService.SetIngamePlayerInfo(info);
        }
    }

    public static void OnTapChangeToBlue() => Me?.ChangeToBlue();

    /// <summary>Uses up the whole party, so that the death is final.</summary>
    public static void OnTapSuicideAll()
    {
        // Both calls must come before the kill, or queued skins would still be left when it
        // strikes.
        Me?.RefreshToQueuedSkin();
        Me?.RefreshToQueuedSkin();
        MainController.KillMeOnDebug();
    }

    public static void OnTapRevive()
    {
        // The call goes to the other clients only, so the character is revived here by the direct
        // call that follows.
        Me?.RPC(nameof(PlayerChara.Revive), CallTarget.Others);
        Me?.Revive();
    }

    public static void OnTapBigFlagPlus() => IngameCharaService.Update(Me, info => info.BigFlagCount++);

    public static void OnTapAddRescue() => Me?.RescueCount += 1;

    public static void OnTapBarrierExpand(int length) => Field?.Barrier?.BarrierLength = length;

    public static void OnTapAddTreasure()
    {
        // The tally is raised first because TreasureCount reads it back: from 3, the service is
        // initialized with 8.
        Me?.AddResultChallenge(TaskChallenge.Treasure, 5);
        TreasureService.InitializeWithTreasureCount(TreasureCount);
    }

    public static void OnTapGetTreasures()
    {
        // The first box is looked up again in each round, since opening one may change the list.
        for (var i = 0; i < Repeats && Field?.Treasures.FirstOrDefault() is { } box; i++)
            Me?.OpenTreasureBox(box, default);
    }

    public static void OnTapGetCheckObjects()
    {
        for (var i = 0; i < Repeats && Field?.CheckedObjects.FirstOrDefault() is { } spot; i++)
            Me?.TapToCheckItem(spot);
    }

    public static void OnSelectMyCharaSkinId(int skinId)
    {
        // The refresh takes no id, so the player's record has to hold the new skin beforehand. The
        // record changes even when no character is on the field.
        PlayerDatas.PlayerEntity.SkinId = skinId;
        Me?.RefreshMyCharaSkinId();
    }

    public static void OnSelectPetSkinId(int petId, int petLv)
    {
        Me?.PetId = petId;
        Me?.PetLv = petLv;
    }

    public static void OnTapCompleteValves()
    {
        if (Field is not { } field)
            return;

        foreach (var valve in field.Valves)
            IngameCharaService.Update(Me, info => info.ValveDic.Increment(valve.Id, EnoughWork));

        field.FragileStatues.ForEach(statue => statue.Bursted());
        field.RendaStatues.ForEach(statue => statue.Bursted());
        field.SpinStatues.ForEach(statue => statue.Bursted());
    }

    public static void OnTapCompleteGatePanels()
    {
        foreach (var panel in Field?.GatePanels ?? [])
            IngameCharaService.Update(Me, info => info.GatePanelDic.Increment(panel.Id, EnoughWork));
    }

    public static void OnTapCheckAll()
    {
        if (Field is not { } field || Me is not { } me)
            return;

        // Several spots can share a CheckId; Distinct adds each such id once per call.
        me.Checks.AddRange(field.CheckedObjects.Select(spot => spot.CheckId).Distinct());
        if (IngameService.CurrentGameMode.IsRace())
            me.ActivatePassiveStatus(PassiveStatusType.RaceFlagOwner, 0);
    }
}
