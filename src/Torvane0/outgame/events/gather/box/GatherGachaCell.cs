/*
 * Shows one prize of the box with its reward and remaining stock. Setting Data runs Refresh, which
 * takes the player's draws from the prize's count, picks one of two backgrounds by the cell type
 * and switches to the emptied look once nothing is left.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>A prize of the box, with the copies that are left.</summary>
public sealed class GatherGachaCell : GatherGachaBaseCell
{
    private RewardThumbnail _rewardThumb = null!;
    private Label _textTitle = null!;
    private Label _textValue = null!;
    private GatherGachaCellBg _bgNormal = null!;
    private GatherGachaCellBg _bgRare = null!;

    public override void Refresh()
    {
        if (Data.GachaDetail is not { } prize)
            return;

        var (type, values) = ((RewardType)prize.item_type, prize.item_params.IntArray());
        var (left, isRare) = (prize.count - Drawn(Data.Gather, prize), Data.CellType == GatherGachaCellType.RareCell);
        _textTitle.Text = RewardSentenceUtil.GetRewardSentence(type, values, ": ");
        _textValue.Text = Stock(left, prize.count);
        // Uses the first reward parameter, so item_params must hold at least one number.
        _rewardThumb.Init(type, values[0], isForceImageRefresh: true);
        _rewardThumb.SetBgRainbow(isRare);
        _bgNormal.SetActive(!isRare);
        _bgRare.SetActive(isRare);
        // Both backgrounds get the state, though one is hidden, so neither keeps that of an
        // earlier prize when the cell is reused. With 3 copies and 3 drawn, left is 0 and the
        // prize counts as cleared.
        _bgNormal.HasCleard = _bgRare.HasCleard = left < 1;
    }

    protected override Node Layout() => Row(
        _bgNormal = Node.Create(new GatherGachaCellBg(isRare: false)),
        _bgRare = Node.Create(new GatherGachaCellBg(isRare: true)),
        _rewardThumb = Node.Create<RewardThumbnail>().Sized(60),
        _textTitle = Line().Aligned(Anchor.Left).Growing(),
        _textValue = Outlined()).Padded(16, 6);
}
