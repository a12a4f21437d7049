namespace Torvane0.Online;

/// <summary>How many are in the lobby, computer players included, out of how many.</summary>
public sealed class MatchRoomTextPlayerNumber : IntervalUpdateMonoBehaviour
{
    private Label _text = null!;

    protected override Node Layout() => _text = Line(size: Theme.TextLarge).Wide(128);

    protected override void OnCreate() => _onTimerFrameEvent = () => _text.Text =
        $"{MatchRoomService.GetMatchRoomPlayerDatas().Length}".White() + $"/{IngameService.CurrentGameMode.MaxPlayers()}".Red();

    // Enabled before the lobby has opened its window, it counted by the last one's time.
    protected override void OnStart() => _onTimerFrameEvent?.Invoke();
}
