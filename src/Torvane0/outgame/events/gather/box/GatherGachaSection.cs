/*
 * Heads one part of the box's list with its summed stock. Refresh takes the event's current box,
 * chooses its main or normal groups by the cell type and adds up their prizes: two prizes of 3 and
 * 5 copies with 2 drawn give 6/8. Without a current box the line stays unchanged.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>Heads the main prizes or the others, with how many of them are left.</summary>
public sealed class GatherGachaSection : GatherGachaBaseCell
{
    private ImageRefresher _image = null!;
    private Label _textName = null!;
    private Label _text = null!;

    public override void Refresh()
    {
        if (GatherService.CurrentBox(Data.Gather) is not { } box)
            return;

        var isRare = Data.CellType == GatherGachaCellType.RareSection;
        var prizes = GatherService.PrizesOf(isRare ? box.main_group_ids : box.normal_group_ids);
        var total = prizes.Sum(prize => prize.count);
        _image.Refresh(Data.CellType.TexturePath());
        _textName.Text = isRare ? "リセット対象アイテム" : "そのほかのアイテム";
        _text.Text = Stock(total - prizes.Sum(prize => Drawn(Data.Gather, prize)), total);
    }

    protected override Node Layout() => Row(
        _image = Node.Create<ImageRefresher>().Sized(40),
        _textName = Outlined().Tinted(Theme.Amber),
        Divider().Growing(),
        _text = Outlined()).Gap(8).Padded(new Insets(0, 0, 16, 0));
}
