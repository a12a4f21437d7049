/*
 * Counts the skins of one rarity among the saved prizes while those are showing, otherwise in the
 * infinite tally.
 */
namespace Torvane0.Outgame;

/// <summary>How many skins of one rarity the shown result holds.</summary>
public sealed class TextResultGachaResultRarityCount(int rarity) : BaseRefresher
{
    private Label _text = null!;

    public string GetText()
    {
        IEnumerable<int> skinIds = InfiniteGacha.IsShowingSaved
            ? InfiniteGacha.Saved.Select(row => row.RewardValueInt)
            : InfiniteGacha.Tally.Select(pull => pull.ItemParam);
        // Copies count singly: a skin drawn twice adds two.
        return $"x{skinIds.Count(id => SkinService.GetSkin(id).Rarity == rarity)}";
    }

    public override void Refresh() => _text.Text = GetText();

    protected override Node Layout() => _text = Outlined();
}
