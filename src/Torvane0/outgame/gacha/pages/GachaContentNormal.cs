/*
 * Lays out the single and ten coin draws and adds a button for the Gather event's bonuses. It is
 * also the base of the medal page, which shares the bonus button and its Refresh.
 */
namespace Torvane0.Outgame;

/// <summary>The page of a machine that takes coins.</summary>
[Prefab(PrefabsType.GachaContent)]
public class GachaContentNormal : GachaContent
{
    private Button _buttonGatherBonus = null!;

    public override void Refresh(GachaTermEntity? gachaTerm)
    {
        base.Refresh(gachaTerm);
        // Needs both the term's flag and a running event.
        _buttonGatherBonus.SetActive(gachaTerm is { can_show_gather_button: true } && GatherEntityExtension.Current is not null);
        _buttonGatherBonus.OnClick.RefreshListenerWithSE(() =>
        {
            // Checked again at the tap, because the event may have ended since the last refresh.
            if (GatherEntityExtension.Current is not null)
                PopupGatherBonus.Show(BonusEventType.Gather);
        });
    }

    protected override Node Layout() => PageWithBonus(DrawRow(
        Promise("10回なら☆2以上が1つ確定！"),
        Node.Create(new GachaDrawButton(GachaPriceIdType.Coin1) { Tone = Tone.Flame }).Named("DrawOne"),
        Node.Create(new GachaDrawButton(GachaPriceIdType.Coin10)).Named("DrawTen")));

    /// <summary>
    /// A subclass that overrides Layout must build its page with this method, since Refresh uses
    /// the button that is created here.
    /// </summary>
    protected Node PageWithBonus(params ReadOnlySpan<Node?> controls) => Page(controls).Holding(_buttonGatherBonus = BonusButton());
}
