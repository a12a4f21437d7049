namespace Torvane0.Online;

/// <summary>Tells the members of a friend room what it is waiting for.</summary>
public sealed class MatchRoomTipText : BaseRefresher
{
    private Label _text = null!;

    public override void Refresh()
    {
        Node.Parent?.Active = FriendMatchService.IsNow();
        _text.Text = MatchRoomService.CurrentState.Tips() ?? "";
    }

    protected override Node Layout() => _text = Outlined().Tinted(Theme.Amber);
}
