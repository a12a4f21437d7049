namespace Torvane0.Outgame;

/// <summary>An <see cref="EventCard"/> that shows while its event is open, with a badge.</summary>
public abstract class HomeEventCard(string art, string title) : BaseRefresher
{
    protected Label _text = null!;
    protected Image _iconImage = null!;
    private Button _btn = null!;

    protected abstract Node Emblem();

    protected abstract void OnTap();

    protected override Node Layout() => _btn = EventCard.Of(art, Emblem(), title, out _text).Holding(_iconImage = Badge().Hidden());

    protected override void OnCreate() => _btn.OnClick.RefreshListenerWithSE(OnTap);
}
