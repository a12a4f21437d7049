/*
 * Puts up a button while GatherEntityExtension.Current has an event, checked at each Refresh. It
 * opens PopupGatherBonus without setting an event type, which leaves the popup at the enum's zero
 * value, Gather.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>Opens the medal event's bonus skins, while one runs.</summary>
public sealed class ButtonShowGatherBonusPopup : BaseRefresher
{
    private Button _button = null!;

    public override void Refresh() => SetActive(GatherEntityExtension.Current is not null);

    protected override Node Layout() => _button = Tappable(Card(
        Node.Create(new GatherImage(GatherImageType.ButtonBonus)).Sized(64),
        Outlined("特効スキン", Theme.TextSmall)).Gap(0).Padded(Theme.Gap, 8).Snug()).Named("Bonus");

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupGatherBonus>());
}
