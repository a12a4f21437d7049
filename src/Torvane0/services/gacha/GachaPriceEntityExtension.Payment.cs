/*
 * Checks what the player owns and takes the payment for a draw. ConsumeAsync asks
 * GachaService.CanConsume first, then either awaits a video or calls Pay, and counts the draw
 * against its limit only on success. VideoPlaces decides between the two ways. The outcome travels
 * back as a GachaResultType, and the draw engine grants nothing unless it is Ok.
 */
namespace Torvane0.Database;

// Paying for a draw, in a currency or by watching a video.
partial class GachaPriceEntityExtension
{
    /// <summary>
    /// Limits the wait for the tower video only; the other videos are awaited until they report
    /// back or the caller cancels.
    /// </summary>
    private const int TowerVideoTimeoutSeconds = 100;

    /// <summary>
    /// Being a key here is what makes a consume type a video payment. A type with neither an entry
    /// here nor a case in Pay goes through as Ok with nothing taken.
    /// </summary>
    private static readonly Dictionary<GachaConsumeType, AnaLogType> VideoPlaces = new()
    {
        [GachaConsumeType.TowerDailyVideo] = AnaLogType.EVW_DailyTower_,
        [GachaConsumeType.GatherVideo] = AnaLogType.EVW_GatherGacha_Top,
        [GachaConsumeType.AdditionalVideo] = AnaLogType.EVW_Gacha_PlusOne,
        [GachaConsumeType.InfiniteGachaVideo] = AnaLogType.EVW_InfiniteGacha_Start,
        [GachaConsumeType.AttackVideo] = AnaLogType.EVW_AttackGacha_Top,
    };

    private static PlayerAttackEntity Attack => PlayerDatas.List<PlayerAttackEntity>().Get("1");

    public static bool IsEnoughCoin(this GachaPriceEntity gachaPrice) => PlayerDatas.PlayerEntity.Coin >= gachaPrice._CostValue;

    public static bool IsEnoughTicket(this GachaPriceEntity gachaPrice) => PlayerDatas.PlayerEntity.GachaTicket >= gachaPrice._CostValue;

    public static bool IsEnoughPiece(this GachaPriceEntity gachaPrice) => PlayerDatas.PlayerEntity.Piece >= gachaPrice._CostValue;

    public static bool IsEnoughTowerDailyPiece(this GachaPriceEntity gachaPrice) =>
        TowerService.GetCurrentPlayerTowerDaily().Piece >= gachaPrice._CostValue;

    public static bool IsEnoughAttackGem(this GachaPriceEntity gachaPrice) => Attack.Gem >= gachaPrice._CostValue;

    /// <summary>
    /// Flags are counted per event, so the balance is read from the row of the event that the
    /// current flag term belongs to. Without such a term the answer is false.
    /// </summary>
    public static bool IsEnoughBlueFlag(this GachaPriceEntity gachaPrice) =>
        GachaService.GetCurFlagGachaTerm() is { id: > 0 } term
        && PlayerDatas.List<PlayerEventEntity>().Get(term.EventId).BlueFlagCount >= gachaPrice._CostValue;

    /// <summary>Checks and takes the payment, and counts the draw against its limit. A refusal changes nothing.</summary>
    public static async Task<GachaResultType> ConsumeAsync(
        GachaDrawParameters drawParams, SeededRandom? random = null, CancellationToken cancellationToken = default)
    {
        if (drawParams.GachaPrice is not { } price)
            return GachaResultType.InvalidGachaPriceId;

        // CanConsume is the gate for the balance: most cases in Pay subtract without looking
        // again.
        var check = GachaService.CanConsume(price, drawParams.IsFreeCoin, drawParams.GachaTerm?.id ?? 0, random);
        if (!check.IsSuccess())
            return check;

        var payment = VideoPlaces.ContainsKey(price.ConsumeType())
            ? await WatchVideoAsync(price.ConsumeType(), cancellationToken)
            : Pay(price, drawParams.IsFreeCoin, random);
        // Counted last, so a failed or abandoned video does not use up a draw. A price without a
        // limit keeps no count.
        if (payment.IsSuccess() && price.LimitCount > 0 && drawParams.GachaTerm is { } term)
            GachaService.IncrementDrawCount(price, term.id);
        return payment;
    }

    internal static int OwnedGatherTokens() =>
        GatherEntityExtension.Current is { } gather ? PlayerDatas.List<PlayerGatherEntity>().Get(gather.id).OwnedCount() : 0;

    private static GachaResultType Pay(GachaPriceEntity price, bool isFreeCoin, SeededRandom? random)
    {
        // A new day's missions are saved as they begin, which must not come between the price and the prizes.
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        var (player, cost) = (PlayerDatas.PlayerEntity, price._CostValue);
        switch (price.ConsumeType())
        {
            // A free draw matches no case and falls through to Ok: no coins are taken and the
            // PayCoin challenge does not advance.
            case GachaConsumeType.Coin when !isFreeCoin:
                player.Coin = Math.Max(player.Coin - cost, 0);
                PlayerDatas.AddChallengeProgress(TaskChallenge.PayCoin, cost);
                break;
            case GachaConsumeType.Ticket:
                player.GachaTicket -= cost;
                break;
            case GachaConsumeType.BlueBall:
                BlueBallService.ResetBall();
                break;
            case GachaConsumeType.BlueFlag:
                // This must be the same event row that IsEnoughBlueFlag reads.
                PlayerDatas.GetOrAdd<PlayerEventEntity>(GachaService.GetCurFlagGachaTerm().EventId).BlueFlagCount -= cost;
                break;
            case GachaConsumeType.Piece:
                player.Piece -= cost;
                break;
            case GachaConsumeType.TowerDailyPiece:
                TowerService.GetCurrentPlayerTowerDaily().Piece -= cost;
                break;
            case GachaConsumeType.AttackGem:
                Attack.Gem -= cost;
                PlayerDatas.AddChallengeProgress(TaskChallenge.AttackConsumeGem, cost);
                break;
            // Returns its own result, because it can still be refused when no gather event is
            // running.
            case GachaConsumeType.GatherToken:
                return PayGatherTokens(price, random);
        }

        return GachaResultType.Ok;
    }

    private static GachaResultType PayGatherTokens(GachaPriceEntity price, SeededRandom? random)
    {
        if (GatherEntityExtension.Current is not { } gather)
            return GachaResultType.OutOfTermGather;

        var row = PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id);
        // Works out the prize count again, from the tokens owned before Paid rises, so that it
        // agrees with the draw already made. With 27 tokens at 5 each and at least 5 prizes to be
        // had, 5 are charged and Paid grows by 25; the remaining 2 tokens buy nothing.
        row.Paid += price.GetCostValue(price.DrawCountWithTokenCount(row.OwnedCount(), random));
        return GachaResultType.Ok;
    }

    private static async Task<GachaResultType> WatchVideoAsync(GachaConsumeType type, CancellationToken cancellationToken)
    {
        // End stands for "no answer yet" until one of the callbacks replaces it.
        var result = GachaResultType.End;
        AnaLogType[] logTypes = [VideoPlaces[type]];
        Action onWatched = () => result = RecordVideo(type);
        // Separates a video that was in stock but did not complete from one that was not loaded
        // yet.
        Action onFailed = () =>
            result = AdService.IsExistsRewardedStock() ? GachaResultType.FailedToConsumeVideo : GachaResultType.NotPreparedVideoYet;
        // The callbacks may answer during this call or later; both work, since the wait below only
        // looks at the result.
        GlobalEventDispatcher.Invoke(DispatchEventType.ShowRewardVideoAd, logTypes, onWatched, onFailed);

        // If the tower video starts at 40, the wait gives up at 140 and returns End, which is no
        // success, so the draw is refused.
        var deadline = type == GachaConsumeType.TowerDailyVideo ? Time.Now + TowerVideoTimeoutSeconds : double.PositiveInfinity;
        await Wait.Until(() => result != GachaResultType.End || Time.Now >= deadline, cancellationToken);
        return result;
    }

    /// <summary>
    /// Runs when the video has been watched, and its result becomes that of the payment. Gather and
    /// attack videos store the time they were shown; the other types store nothing and just
    /// succeed.
    /// </summary>
    private static GachaResultType RecordVideo(GachaConsumeType type)
    {
        var now = (long)MWUtil.Time.GetNow();
        if (type == GachaConsumeType.GatherVideo)
        {
            // The gather event can end while the video plays, so it is looked up again here.
            if (GatherEntityExtension.Current is not { } gather)
                return GachaResultType.OutOfTermGather;
            PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id).LastGachaVideoShownAt = now;
        }
        else if (type == GachaConsumeType.AttackVideo)
        {
            PlayerDatas.GetOne<PlayerAttackEntity>().LastGachaVideoShownAt = now;
            // Sent after the time is stored, so that listeners reload the new value.
            GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
        }

        return GachaResultType.Ok;
    }
}
