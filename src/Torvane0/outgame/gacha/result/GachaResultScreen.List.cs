/*
 * Turns the prizes of a draw into cells for the scroller. RefreshList picks the source, which is
 * the last draw, the tally of an infinite play or its saved prizes, and one of two forms.
 * InitNormal keeps the prizes apart, while InitSpecial merges the copies of a skin into one cell.
 * Both end by setting whether the summary shows.
 */
namespace Torvane0.Outgame;

// Which prizes the list shows, and how.
partial class GachaResultScreen
{
    private const float AppearInterval = 0.1f;
    private const float FirstAppearDelay = 0.01f;

    /// <summary>
    /// With canSkinChange the copies that the change asks for are taken off: 12 owned and a
    /// CountForSkinChange of 10 give 2.
    /// </summary>
    public static int GetCurrentProgress(SkinEntity skin, PlayerSkinEntity? ps, bool canSkinChange) =>
        ps.OwnedCount() - (canSkinChange ? skin.CountForSkinChange : 0);

    /// <summary>
    /// Give it the same flag as GetCurrentProgress, or the count and its goal belong to different
    /// stages.
    /// </summary>
    public static int GetMaxProgress(SkinEntity skin, bool canSkinChange) => canSkinChange ? skin.CountForEvolve : skin.CountForSkinChange;

    /// <summary>A cell for each prize, in the order of the draw.</summary>
    public void InitNormal(IEnumerable<GachaResultData> results)
    {
        // With the effect on, the cells appear at 0.01, 0.11, 0.21 seconds and so on. The first
        // delay is above zero because a cell takes 0 as a sign to appear without the animation.
        var isStaggered = DebugService.Gacha.CanPlayEffectQuarrowind;
        ShowCells(results.Select((prize, i) => CellOf(prize) with { DelayTime = isStaggered ? i * AppearInterval + FirstAppearDelay : 0 }));
        _summary.Active = Mode != GachaResultMode.Normal;
    }

    /// <summary>A cell for each skin with its count, the rarest first.</summary>
    public void InitSpecial(IEnumerable<GachaResultData> results)
    {
        // ItemParam is read as a skin id whatever the type was. Three copies of a skin become one
        // cell with an Amount of 3, and skins of equal rarity keep the order in which they first
        // came up, since the sort is stable.
        ShowCells(results
            .Select(prize => prize with { ItemType = RewardType.Skin })
            .GroupBy(prize => prize.ItemParam)
            .OrderByDescending(copies => SkinService.GetSkin(copies.Key).Rarity)
            .Select(copies => SkinCell(copies.First()) with { Amount = copies.Count() }));
        _summary.Active = true;
    }

    /// <summary>
    /// For a type without a param, ItemParam is itself the amount, so 50 there shows as 50. For a
    /// type with one, the amount stays 0 and no number shows.
    /// </summary>
    private static GachaResultCellData CellOf(GachaResultData prize) => prize.ItemType switch
    {
        RewardType.Skin or RewardType.SkinRandom => SkinCell(prize),
        RewardType.AttackSkin => AttackSkinCell(prize.ItemParam),
        _ => new(prize.ItemType, prize.ItemParam, Amount: prize.ItemType.HasParam() ? 0 : prize.ItemParam),
    };

    private static GachaResultCellData SkinCell(GachaResultData prize)
    {
        var (skin, owned, isNew) = (SkinService.GetSkin(prize.ItemParam), SkinService.GetPlayerSkin(prize.ItemParam), prize.IsNewSkin());
        var canSkinChange = SkinService.CanSkinChange(prize.ItemParam);
        return new(
            prize.ItemType,
            prize.ItemParam,
            IsNew: isNew,
            HasWord: skin.EmotionWordId > 0,
            CurrentProgress: GetCurrentProgress(skin, owned, canSkinChange),
            MaxProgress: GetMaxProgress(skin, canSkinChange),
            CanShowProgress: !isNew && !canSkinChange);
    }

    private static GachaResultCellData AttackSkinCell(int id)
    {
        var unit = AttackPartyService.GetAttackBlueDto(id);
        return new(
            RewardType.AttackSkin, id, CurrentProgress: unit.CurrentLevelExp, MaxProgress: unit.CurrentLevelMaxExp, CanShowProgress: true);
    }

    private void RefreshList()
    {
        // A missing term fails this pattern as well, and is then judged by the mode below.
        if (Draw.GachaTerm?.RuleType() is { } rule and not GachaRuleType.Infinite)
        {
            if (rule.IsConsecutiveTap() || rule == GachaRuleType.HighLow)
                InitSpecial(GachaService.GachaResults);
            else
                InitNormal(GachaService.GachaResults);
            // Not awaited, so the list is filled at once and the popups open over it.
            ShowPopupsAsync().Forget();
        }
        else if (Mode == GachaResultMode.InfiniteNowEnd)
        {
            InitSpecial(InfiniteGacha.Tally.Select(GachaService.PrizeOf));
        }
        else if (InfiniteGacha.IsShowingSaved)
        {
            InitSpecial(InfiniteGacha.SavedPrizes);
        }
        else
        {
            InitNormal(GachaService.GachaResults);
        }
    }

    private void ShowCells(IEnumerable<GachaResultCellData> cells)
    {
        _scroller.Datas = [.. cells];
        _scroller.Refresh();
    }
}
