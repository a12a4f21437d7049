namespace Torvane0.Database.Service;

/// <summary>The gacha whose level rises with the blue balls collected, and which spends them all at once.</summary>
public static partial class BlueBallService
{
    private const string NoTermEnd = "0";
    private const int FallbackTreasureAmount = 10;

    public static int BallCount => PlayerDatas.PlayerEntity.BlueBall;

    /// <summary>Whether the term that the player last saw has ended.</summary>
    public static bool IsNeedTermUpdate =>
        HasSeenTerm && MWUtil.Time.ConvertStringToDate(PlayerDatas.PlayerEntity.BlueBallGachaTermEnd) < MWUtil.Time.GetNow();

    private static bool HasSeenTerm => PlayerDatas.PlayerEntity.BlueBallGachaTermEnd is not (NoTermEnd or "");

    public static BlueBallGachaTermEntity? GetCurrentTerm() => MasterDatas.FirstUnlocked<BlueBallGachaTermEntity>();

    public static void InitGachaTermIfNeed()
    {
        if (!HasSeenTerm)
            RecordTermEnd(GetCurrentTerm());
    }

    public static void UpdateTerm()
    {
        if (IsNeedTermUpdate && GetCurrentTerm() is { } term)
            RecordTermEnd(term);
    }

    /// <summary>Adds balls found in a match, up to the top level's capacity.</summary>
    public static void GrantBall(int count)
    {
        var total = BallCount + count;
        PlayerDatas.PlayerEntity.BlueBall = GetCurrentTermExpEntities() is [.., var top] ? Math.Clamp(total, 0, top.Capacity) : total;
    }

    public static void ResetBall() => PlayerDatas.PlayerEntity.BlueBall = 0;

    public static bool WillOverflow(int rewardValue, BlueBallGachaExpEntity? gachaExp = null) =>
        BallCount + rewardValue > (gachaExp ?? GetCurrentMaxLvEntity()).Capacity;

    public static bool WillOverflowBlueBall(IEnumerable<ChallengeDetailEntity> missions) =>
        missions.Where(mission => mission.RewardType == RewardType.Ball).Sum(mission => mission.RewardValue) is > 0 and var balls
        && WillOverflow(balls);

    public static int GetGachaPriceId() => (int)MasterDatas.GetParam("blue_ball_gacha_price_id", 8);

    /// <summary>The prize groups of the level that the player's balls reach; none at level 0.</summary>
    public static int[] GetGachaGroupIds() => GetCurrentLv(BallCount) is > 0 and var lv
        ? GachaService.GroupIds(GetCurrentTermExpEntities().Find(level => level.Lv == lv)?.gacha_group_ids)
        : [];

    public static List<GachaDetailEntity> GetGachaDetails(int[] gachaGroupIds) =>
        GachaService.GetPrizeRows(gachaGroupIds, isGuarantee: false);

    public static BallGachaContext GetBallCurrentGachaContext()
    {
        var term = GetCurrentTerm() ?? new();
        return new(
            MasterDatas.GetWord("blue_ball_gacha_title", "青玉ガチャ"),
            MasterDatas.GetWord("blue_ball_gacha_summary", "<color=#FF0000>Lv3<</color>の青玉ガチャなら、<color=#FF0000>☆3確定！</color>"),
            term.GachaTopBannerId,
            term.StartDate,
            term.EndDate);
    }

    /// <summary>The amount in a treasure box: one of the volumes, each as likely as its rate.</summary>
    public static int PublishBallForMaster(int[] volumeArray, int[] rateArray)
    {
        if (volumeArray.Length != rateArray.Length)
            return FallbackTreasureAmount;

        var amounts = volumeArray.Zip(rateArray, (volume, rate) => new { Volume = volume, Rate = rate });
        return amounts.DrawByLot(amount => amount.Rate)?.Volume ?? FallbackTreasureAmount;
    }

    private static void RecordTermEnd(BlueBallGachaTermEntity? term) =>
        PlayerDatas.PlayerEntity.BlueBallGachaTermEnd = string.IsNullOrEmpty(term?.EndDate) ? NoTermEnd : term.EndDate;
}
