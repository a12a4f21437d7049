/*
 * Offers at most one campaign at a time and keeps one row per campaign in the player's data, with
 * its showings, receipts and last showing time. GetEnableCampaign filters by unlock, reward and
 * limits, then draws against each Lot in priority order, so a call may well return null. The
 * recording methods take the campaign's row or make a new one, change it and store it, and the
 * next IsWithinLimits check reads what they wrote.
 */
namespace Torvane0.Database.Service;

/// <summary>Chooses the reward-for-a-video offer of the home screen, and counts its showings.</summary>
public static class SpecialChanceService
{
    private static List<PlayerSpecialChanceEntity> Rows => PlayerDatas.List<PlayerSpecialChanceEntity>();

    public static SpecialChanceEntity? GetSpecialChanceById(int scId) => MasterDatas.List<SpecialChanceEntity>().FindById(scId);

    public static PlayerSpecialChanceEntity? GetPlayerSpecialChanceById(int scId) => Rows.Find(row => row.SpecialChanceId == scId);

    /// <summary>
    /// The row is only built here; storing it is up to the caller. BeforeDisplayedAt starts at the
    /// present time, so the display interval runs from the moment a row is made, even when a
    /// receipt made it.
    /// </summary>
    public static PlayerSpecialChanceEntity CreatePlayerSpecialChance(int scId, int countDisplayed, int countReceived) => new()
    {
        SpecialChanceId = scId,
        CountDisplayed = countDisplayed,
        CountReceived = countReceived,
        BeforeDisplayedAt = (long)MWUtil.Time.GetNow(),
        CountDisplayedNextResetAt = (long)GetCountDisplayedNextResetAt(),
    };

    public static double GetCountDisplayedNextResetAt() =>
        MWUtil.Time.GetNextSwitchTimeDaily((int)MasterDatas.GetParam("special_chance_receive_hour", 0));

    /// <summary>Stores a row in place of the campaign's present one, and saves.</summary>
    public static void AddPlayerSpecialChance(PlayerSpecialChanceEntity playerSpecialChance)
    {
        // When the row is not added, the list is rebuilt with this object in the place of the
        // campaign's row, which leaves the other campaigns' rows and their order as they were.
        if (!PlayerDatas.AddIfEnable(playerSpecialChance))
            PlayerDatas.Set(Rows.ConvertAll(row => row.SpecialChanceId == playerSpecialChance.SpecialChanceId ? playerSpecialChance : row));
        PlayerDatas.SaveAsync<PlayerSpecialChanceEntity>().Forget();
    }

    /// <summary>Each eligible campaign gets a draw of its own, the highest priority first.</summary>
    public static SpecialChanceEntity? GetEnableCampaign() => MasterDatas.List<SpecialChanceEntity>()
        .Where(campaign => MasterDatas.IsUnlock(campaign) && IsRewardUsable(campaign) && IsWithinLimits(campaign))
        .OrderByDescending(campaign => campaign.Priority)
        .FirstOrDefault(campaign => Rng.Range(0, 100) < campaign.Lot);

    public static void AddDisplayCount(int scId)
    {
        var row = GetPlayerSpecialChanceById(scId) ?? CreatePlayerSpecialChance(scId, 0, 0);
        if (IsResetDue(row))
            (row.CountDisplayed, row.CountDisplayedNextResetAt) = (0, (long)GetCountDisplayedNextResetAt());
        else
            row.CountDisplayed++;
        AddPlayerSpecialChance(row);
    }

    /// <summary>The receipt of a campaign's reward. The caller saves.</summary>
    public static void AddCountReceived(int scId)
    {
        // A reward received without a row implies one showing, so the new row starts at one
        // display, and the increment below makes its first receipt.
        var row = GetPlayerSpecialChanceById(scId) ?? CreatePlayerSpecialChance(scId, 1, 0);
        row.CountReceived++;
        PlayerDatas.AddIfEnable(row);
    }

    /// <summary>
    /// Restarts the display interval only; the count of showings is left to AddDisplayCount.
    /// </summary>
    public static void RefreshBeforeDisplayedAt(int scId)
    {
        var row = GetPlayerSpecialChanceById(scId) ?? CreatePlayerSpecialChance(scId, 0, 0);
        row.BeforeDisplayedAt = (long)MWUtil.Time.GetNow();
        AddPlayerSpecialChance(row);
    }

    /// <summary>
    /// A tower ticket is offered only while the current tower term has a nonzero id; other rewards
    /// need no such check.
    /// </summary>
    private static bool IsRewardUsable(SpecialChanceEntity campaign) =>
        campaign.Reward != RewardType.TowerTicket || TowerService.GetCurrentTerm().id != 0;

    /// <summary>
    /// A campaign without a row has no limits to meet yet. Showings are limited per day, receipts
    /// for good: with MaxDisplayCount 3 and three showings the campaign is refused, but once the
    /// reset is due the count is read as 0 and passes. This check writes nothing; AddDisplayCount
    /// resets the stored count.
    /// </summary>
    private static bool IsWithinLimits(SpecialChanceEntity campaign) =>
        GetPlayerSpecialChanceById(campaign.id) is not { } row
        || (row.CountReceived < campaign.MaxReceiveCount
            && (IsResetDue(row) ? 0 : row.CountDisplayed) < campaign.MaxDisplayCount
            && MWUtil.Time.GetRemainTime(campaign.DisplayInterval, row.BeforeDisplayedAt) <= 0);

    private static bool IsResetDue(PlayerSpecialChanceEntity row) => MWUtil.Time.IsDailyResetDue(row.CountDisplayedNextResetAt);
}
