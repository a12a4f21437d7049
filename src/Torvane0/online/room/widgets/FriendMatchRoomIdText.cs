/*
 * Shows the id of the current room during a friend match and hides itself otherwise.
 */
namespace Torvane0.Online;

/// <summary>The number of a friend room.</summary>
public sealed class FriendMatchRoomIdText : BaseRefresher
{
    private Label _text = null!;

    public override void Refresh()
    {
        SetActive(FriendMatchService.IsNow());
        // Size applies to the id alone, not to its caption. Outside a room an empty name is
        // converted.
        _text.Text = "ルームID：" + FriendMatchService.ConvertPureId(Multiplayer.CurrentRoom?.Name ?? "").Size(40);
    }

    protected override Node Layout() => Pill(_text = Line(size: Theme.TextSmall)).Padded(Theme.Gap, 0).Tall(56);
}
