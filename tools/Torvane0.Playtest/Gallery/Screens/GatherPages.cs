/*
 * Stages the popups of the gather event as gallery pictures. Nearly all call Begin, which picks an
 * event of the wanted kind, makes it current, puts it first in the event list and gives the player
 * progress in it. Because that changes shared master and player data, a picture has to name the
 * kind it needs rather than rely on what ran before.
 */
namespace Torvane0.Playtest;

/// <summary>The popups of the medal event, in whichever is on or comes next.</summary>
internal static class GatherPages
{
    [Gallery("gather/PopupStartEffectGather")]
    public static void Opening(ScriptRun run)
    {
        Begin(PortalType.Medal);
        BasePopup.Open<PopupStartEffectGather>();
    }

    [Gallery("gather/PopupGatherPortal")]
    public static void Portal(ScriptRun run)
    {
        Begin(PortalType.Medal);
        PopupGatherPortal.Show(null);
    }

    [Gallery("gather/PopupGatherMain")]
    public static void Track(ScriptRun run)
    {
        Begin(PortalType.Normal);
        BasePopup.Open<PopupGatherMain>();
    }

    [Gallery("gather/PopupGatherGacha")]
    public static void Prizes(ScriptRun run)
    {
        // Begin runs as an argument, so the event is set up before its prize row is looked up or
        // added.
        PlayerDatas.GetOrAdd<PlayerGatherGachaDetailEntity>(Begin(PortalType.Medal).id, 9000010).Progress = 1;
        BasePopup.Open<PopupGatherGacha>();
    }

    /// <summary>
    /// C# evaluates the receiver first, so the popup is opened before Begin runs, and Init then
    /// gets the boxes of the event Begin returns.
    /// </summary>
    [Gallery("gather/PopupGatherGachaReset")]
    public static void Reset(ScriptRun run) =>
        BasePopup.Open<PopupGatherGachaReset>()!.Init(GatherService.BoxesOf(Begin(PortalType.Medal)));

    [Gallery("gather/PopupGatherResult")]
    public static void Result(ScriptRun run)
    {
        Begin(PortalType.Normal);
        GatherService.TmpGatherTokenCount = 3;
        BasePopup.Open<PopupGatherResult>()!.Data.Value = new(20, IsOffline: false);
    }

    [Gallery("gather/PopupGatherBonus")]
    public static void Skins(ScriptRun run)
    {
        Begin(PortalType.Medal);
        SkinService.AddPlayerSkin(23);
        PopupGatherBonus.Show(BonusEventType.Gather);
    }

    [Gallery("gather/bonus-units")]
    public static void Units(ScriptRun run) => PopupGatherBonus.Show(BonusEventType.AllOutWar);

    [Gallery("gather/PopupGatherRankingReward")]
    public static void RankRewards(ScriptRun run)
    {
        var gather = Begin(PortalType.Medal);
        BasePopup.Open<PopupGatherRankingReward>()!.Data.Value = new(
            GatherRankingRewardDataUtil.OfGroup(gather.ranking_reward_group_id), gather.StartDateTime, gather.EndDateTime, 120, true);
    }

    /// <summary>Makes an event of the kind the running one, with some medals collected.</summary>
    private static GatherEntity Begin(PortalType kind)
    {
        var events = MasterDatas.List<GatherEntity>();
        // Takes the first row in table order that has not ended, be it running or still to come;
        // throws if none is left.
        var gather = events.First(row => row.PortalType() == kind && !row.HasPastEndDate());
        // An event that has not begun gets today as its start and keeps its end, so one due next
        // week counts from today.
        if (!MasterDatas.IsUnlock(gather))
            gather.RefreshDateTimes(WallClock.Now.Date.ToString(MWUtil.Time.DateFormat), gather.EndDate);
        // Removing before inserting moves the row to the front without leaving it in the list
        // twice.
        events.Remove(gather);
        events.Insert(0, gather);
        PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id).Progress = 120;
        return gather;
    }
}
