namespace Torvane0.Database.Service.Reward;

/// <summary>Checks reward types, and pays: a reward, its price and its receipt are always one commit.</summary>
public static class RewardService
{
    public static RewardType ConvertToRewardType(int type) => type is >= 0 and <= (int)RewardType.End ? (RewardType)type : RewardType.None;

    /// <summary>Whether the type names a reward that can be given now.</summary>
    public static bool IsValid(RewardType itemType) =>
        itemType == RewardType.TowerTicket ? TowerService.IsUnlock : itemType is > RewardType.None and < RewardType.End;

    /// <summary>Why it would be a waste to buy a reward now, in a word; null if it is of use.</summary>
    public static string? UselessNow(RewardType type, int value) => type switch
    {
        RewardType.Egg when PetService.IsNestTaken => "あたため中",
        RewardType.Skin when SkinService.HasOverflow(value) => "MAX",
        RewardType.AttackSkin when AttackPartyService.GetAttackBlueDto(value).IsMaxLevel => "MAX",
        RewardType.ExpressTowerTicket or RewardType.TowerDailyTicket when !TowerService.HasReachedEntryLevel => TowerService.EntryLevelText,
        RewardType.SkinExchangeTicket when PlayerDatas.List<PlayerGatherEntity>().Get(value).ExchangeTicketGotAt > 0 => "所持中",
        _ => null,
    };

    /// <summary>
    /// Grants rewards and saves them together with what <paramref name="settle"/> changes: their price and their receipt. It comes before
    /// anything that tells the player, so that a game ended at any moment has both or neither. Returns what the player got, which is what
    /// to tell of.
    /// </summary>
    public static List<(RewardType Type, int Value)> Pay(Action? settle, params IEnumerable<(RewardType Type, int Value)> rewards) =>
        Pay(settle, rewards.Select(reward => (reward.Type, new[] { reward.Value }))).ConvertAll(got => (got.Type, got.Values[0]));

    /// <inheritdoc cref="Pay(Action?, IEnumerable{ValueTuple{RewardType, int}})"/>
    public static List<(RewardType Type, int[] Values)> Pay(Action? settle, IEnumerable<(RewardType Type, int[] Values)> rewards)
    {
        // Some prices count for a mission, and a new day's missions are saved as they begin.
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        List<(RewardType Type, int[] Values)> got = [.. rewards.Select(Hatch)];
        got.ForEach(reward => PlayerDatas.ApplyReward((int)reward.Type, reward.Values));
        settle?.Invoke();
        SaveData();
        return got;
    }

    /// <summary>Turns an egg that hatches at once into its pet, which is what the player gets.</summary>
    public static (RewardType Type, int[] Values) Hatch((RewardType Type, int[] Values) reward) =>
        reward is { Type: RewardType.GoldenEgg or RewardType.RainbowEgg, Values: [0, ..] }
        && PetService.GetPetRandom(reward.Type.TypeEgg()) is { } pet ? (RewardType.Pet, [pet.id]) : reward;

    /// <summary>Any table may hold a price or a receipt, so all are saved.</summary>
    public static void SaveData() => PlayerDatas.SaveAllDataAsync().Forget();
}
