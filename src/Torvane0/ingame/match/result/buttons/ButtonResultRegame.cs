namespace Torvane0.Ingame.Result;

/// <summary>
/// Takes the friends of a wolf game to a new room. Whoever taps before he has heard of one names it for all, and the relay leaves the last
/// name in force, so everybody first gives the names time to arrive.
/// </summary>
public sealed class ButtonResultRegame : Component
{
    private const double SecondsToSpreadRoomId = 3;

    private Button _button = null!;

    protected override Node Layout() => (_button = SecondButton("もう一度").Wide(176)).Node;

    protected override void OnStart()
    {
        if (ThisMatch.IsWolf && FriendMatchService.IsNow())
            _button.OnClick.RefreshListenerWithSE(OnTap);
        else
            Node.Destroy();
    }

    private static void OnTap()
    {
        PhotonManager.I.ClearAllPhotonCBs();
        CommonLoading.I.ShowAsync().Forget();
        if (Multiplayer.CurrentRoom?.GetRegameRoomId() is { Length: > 0 } heard)
            LeaveForAsync(heard).Forget();
        else
            FriendMatchService.PublishRoomId(id => ShareRoomId(id), () => CommonLoading.I.HideAsync().Forget(), false);
    }

    private static void ShareRoomId(string roomId)
    {
        Multiplayer.CurrentRoom?.SetRegameRoomId(roomId);
        LeaveForAsync(roomId).Forget();
    }

    private static async Task LeaveForAsync(string roomId)
    {
        await Wait.Seconds(SecondsToSpreadRoomId);
        await CommonLoading.I.HideAsync();
        IngameService.RegameRoomId = Multiplayer.CurrentRoom?.GetRegameRoomId() ?? roomId;
        IngameService.RegameGameMode = ThisMatch.Mode;
        IngameCharaService.OnTapLeaveRoom(true, null, CancellationToken.None).Forget();
    }
}
