/*
 * Shows the heading of a band as one banner and a text of its ranks. Layout builds a banner for
 * each kind once, and Refresh only switches between them, so the cell can be refilled with another
 * band.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>The heading of a band of ranks.</summary>
public sealed class GatherRankingRewardSection : ListCell
{
    private const int LastListedRank = 100000;

    private GatherRankingRewardSectionBanner[] _banners = [];
    private Label _textRanks = null!;

    public void Refresh(GatherRankingRewardData data)
    {
        var kind = GatherRankingRewardSectionTypeExtension.Get(data);
        foreach (var banner in _banners)
            banner.SetActive(banner.Type == kind);
        // Ranks 1 to 1 give "1位", 2 to 3 give "2〜3位". A bottom rank above 100000 leaves the end
        // open, while 100000 itself is still written out.
        _textRanks.Text = data.BottomRank == data.TopRank ? $"{data.TopRank}位"
            : data.BottomRank > LastListedRank ? $"{data.TopRank}位〜"
            : $"{data.TopRank}〜{data.BottomRank}位";
    }

    protected override Node Layout()
    {
        var kinds = Enum.GetValues<GatherRankingRewardSectionType>();
        _banners = [.. kinds.Select(type => Node.Create(new GatherRankingRewardSectionBanner(type)))];
        return Row([.. _banners, _textRanks = Outlined(size: Theme.TextLarge)]).Padded(new Insets(0, 12, 0, 0));
    }
}
