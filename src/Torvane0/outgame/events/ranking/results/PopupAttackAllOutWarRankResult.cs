/*
 * Settles an ended limited all-out war that is still unrewarded, and shows the player his rank and
 * rewards. ShowIfEnable finds the player's row, settles it, and only then opens the popup, hands
 * it the data and waits for the answer. Data runs Refresh, which fills the nodes that Layout has
 * made.
 */
namespace Torvane0.Outgame.Popup;

public readonly record struct PopupAttackAllOutWarRankResultData(
    AttackDungeonEntity? Dungeon, PlayerEventEntity PlayerEvent, List<(RewardType Type, int[] Params)> Rewards, string BannerPath,
    string BgPath);

/// <summary>The final rank of an ended all-out war.</summary>
public sealed class PopupAttackAllOutWarRankResult : PopupBaseRankResult, IPopupAttack
{
    private const int UnlistedBand = 3;
    private const int UnitSize = 50;

    private Label _textName = null!;
    private Label _textRank = null!;
    private Label _textScore = null!;
    private ImageRefresher _imageBanner = null!;
    private ImageRefresher _imageBg = null!;

    public ReactiveProperty<PopupAttackAllOutWarRankResultData> Data { get; } = new();

    public static async Task ShowIfEnable(CancellationToken cancellationToken = default)
    {
        var ended = MasterDatas.List<AttackDungeonEntity>().FindAll(war => war.IsLimited() && IsOver(war.EndDate));
        if (await FindLastUnrewardedAsync(ended.Select(war => war.ranking_id), cancellationToken) is not { } row)
            return;

        // Where ended wars share a ranking_id, the first in table order gives the title, the
        // rewards and the background.
        var dungeon = ended.First(war => war.ranking_id == row.EventId);
        // A row without a rank is settled too, with no rewards, and the method then ends without a
        // popup. Settling comes before Open, so it does not depend on whether the popup can be
        // shown.
        var rewards = Settle(row, row.Rank > 0 ? GatherService.GetRankingRewards(dungeon.rank_reward_group_id, row.Rank) : []);
        if (row.Rank < 1 || Open<PopupAttackAllOutWarRankResult>() is not { } popup)
            return;

        // The index is padded to three digits, so band 1 gives a path that ends in 001.
        var background = $"Textures/Attack/Dungeon/RankBg/{BandIndex(dungeon, row.Rank):000}";
        popup.Data.Value = new(dungeon, row, rewards, dungeon.BannerPath(), background);
        await popup.WaitForAnswerAsync(nameof(PopupAttackAllOutWarRankResult));
    }

    protected override Node Layout() => Result(
        Heading("百鬼夜行の結果"),
        _imageBanner = Node.Create<ImageRefresher>().Sized(504, 156).Holding(_textName = Outlined().At(Anchor.Left, Theme.Margin)),
        _Description = Caption(),
        Box(
            504, 176,
            _imageBg = Node.Create<ImageRefresher>().Filling(),
            Sparkles(260),
            _textRank = Outlined(size: Theme.TextHuge * 1.5f).At(Anchor.Center, 0, 8)),
        _textScore = Outlined());

    protected override void OnStart()
    {
        base.OnStart();
        Data.Subscribe(Refresh).AddTo(this);
    }

    /// <summary>
    /// With bands of 1 to 10 and 11 to 100, rank 42 gives index 1. The index counts in table order
    /// within the war's own reward group, and a rank in none of its bands gives 3.
    /// </summary>
    private static int BandIndex(AttackDungeonEntity dungeon, int rank) => MasterDatas.List<GatherRankingRewardEntity>()
        .FindAll(band => band.group_id == dungeon.rank_reward_group_id)
        .FindIndex(band => band.top_rank <= rank && rank <= band.bottom_rank) is >= 0 and var index ? index : UnlistedBand;

    private void Refresh(PopupAttackAllOutWarRankResultData data)
    {
        // The popup starts with default data, which has no war to show.
        if (data.Dungeon is null)
            return;

        _textName.Text = data.Dungeon.title;
        _Description.Text = data.Dungeon.Term();
        _textRank.Text = $"{data.PlayerEvent.Rank}{"位".Size(UnitSize)}";
        _textScore.Text = $"累計勝利pt  {data.PlayerEvent.GetScore()}pt";
        _imageBanner.RefreshAddressablesAsync(Node, data.BannerPath).Forget();
        _imageBg.RefreshAddressablesAsync(Node, data.BgPath).Forget();
        // Cells are added and none are removed, so a popup should be given its war only once.
        foreach (var (type, values) in data.Rewards)
            scrollContent.AddRewardCell(type, values);
    }
}
