namespace Torvane0.Ingame.Result;

/// <summary>Takes the friends of a wolf game to a new room. The first to tap names it for the others.</summary>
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
        if (Multiplayer.CurrentRoom?.GetRegameRoomId() is { Length: > 0 } roomId)
        {
            LeaveFor(roomId);
            return;
        }

        PhotonManager.I.ClearAllPhotonCBs();
        CommonLoading.I.ShowAsync().Forget();
        FriendMatchService.PublishRoomId(id => ShareRoomIdAsync(id).Forget(), () => CommonLoading.I.HideAsync().Forget(), false);
    }

    private static async Task ShareRoomIdAsync(string roomId)
    {
        Multiplayer.CurrentRoom?.SetRegameRoomId(roomId);
        await Wait.Seconds(SecondsToSpreadRoomId);
        await CommonLoading.I.HideAsync();
        LeaveFor(roomId);
    }

    private static void LeaveFor(string roomId)
    {
        IngameService.RegameRoomId = roomId;
        IngameService.RegameGameMode = ThisMatch.Mode;
        IngameCharaService.OnTapLeaveRoom(true, null, CancellationToken.None).Forget();
    }
}
