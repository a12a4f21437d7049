namespace Torvane0.Database.Service;

/// <summary>At each launch, grants again the skins and words that the player's records show were earned. It only ever adds.</summary>
public static class RestoreService
{
    /// <summary>The receipt of <see cref="RecountEvolveBooks"/>, apart from any compensation's id.</summary>
    public const int BookRecount = -1;

    private const int WorthOfOldBook = 4;

    public static void ApplyRestores()
    {
        GachaService.SettleInterruptedDraws();
        RecountEvolveBooks();
        ApplyRestoreLevel();
        ApplyRestoreEvent();
        ApplyRestoreSkinsFromHistory();
        ApplyRestoreEmotionWordsFromSkins();
        ApplyRestoreSkinsFromContinuousWins();
        PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();
        PlayerDatas.SaveAsync<PlayerEmotionWordEntity>().Forget();
    }

    /// <summary>Evolutions once took a quarter of the books, so those in an older save count four times, once.</summary>
    public static void RecountEvolveBooks()
    {
        var receipt = PlayerDatas.GetOrAdd<PlayerCompensationEntity>(BookRecount);
        if (receipt.IsReceived)
            return;

        receipt.IsReceived = true;
        PlayerDatas.PlayerEntity.EvolveBookCount *= WorthOfOldBook;
        PlayerDatas.SaveAsync([typeof(PlayerEntity), typeof(PlayerCompensationEntity)]).Forget();
    }

    public static void ApplyRestoreLevel()
    {
        var reached = MasterDatas.GetLevelUpEntity(PlayerDatas.PlayerEntity.Exp).Exp;
        foreach (var level in MasterDatas.List<LevelUpEntity>().Where(level => level.Exp <= reached))
            GrantIfSkin(level.RewardType, level.RewardParam);
    }

    public static void ApplyRestoreEvent()
    {
        foreach (var season in MasterDatas.List<EventEntity>())
        {
            var mine = PlayerDatas.List<PlayerEventEntity>().Get(season.id);
            // Before that, the result on the home screen still pays it.
            if (!mine.HasRewarded || season.id <= WembricData.OldTotalRankingId || mine.Rank < 1 || mine.GetScore() < 1 || !season.HasPastEndDate())
                continue;
            if (EventGameService.GetEventReward(season.id, mine.GetRankTitle()) is not { id: > 0, Type1: not RewardType.None } reward)
                continue;

            GrantIfSkin(reward.Type1, reward.Param1);
            GrantIfSkin(reward.Type2, reward.Param2);
        }
    }

    /// <summary>A hidden row belongs to a draw that a redraw replaced.</summary>
    public static void ApplyRestoreSkinsFromHistory() => GrantAndSave(PlayerDatas.List<PlayerGachaHistoryEntity>()
        .Where(row => row is { ItemType: RewardType.Skin, IsHidden: false })
        .Select(row => row.ItemParam));

    public static void ApplyRestoreEmotionWordsFromSkins()
    {
        var hasOpened = false;
        foreach (var skin in PlayerDatas.List<PlayerSkinEntity>())
            hasOpened |= SkinService.AddPlayerEmotionWord(skin.SkinId);
        if (hasOpened)
            PlayerDatas.SaveAsync<PlayerEmotionWordEntity>().Forget();
    }

    public static void ApplyRestoreSkinsFromContinuousWins() =>
        GrantAndSave(MasterDatas.GetContinuousRewardSkinIds().Where((_, i) => Preferences.GetInt($"{(PlayerPrefsKey)i}") == 1));

    private static void GrantAndSave(IEnumerable<int> skinIds)
    {
        var missing = skinIds.Distinct().Where(SkinService.IsNewSkin).ToList();
        missing.ForEach(Grant);
        if (missing.Count > 0)
            PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();
    }

    private static void GrantIfSkin(RewardType type, int param)
    {
        if (type == RewardType.Skin)
            Grant(param);
    }

    private static void Grant(int skinId) => SkinService.AddPlayerSkinIfNewSkin(SkinService.CreateNewPlayerSkin(skinId));
}
