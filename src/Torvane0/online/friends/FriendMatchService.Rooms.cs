namespace Torvane0.Service;

// The steps that talk to the relay, behind the loading overlay.
partial class FriendMatchService
{
    public const string PublishFailedTitle = "ルーム作製失敗";
    public const string ConnectFailedText = "サーバーとの接続に失敗";

    /// <summary>Connects under a mode's channel. Null when that failed.</summary>
    public static async Task<ConnectResponse.StateCode?> ConnectAsync(VorgelGameMode mode) =>
        (await Agent.Connect(PhotonManager.I.GetChannel(mode)).SendAsync()).Response?.Code;

    public static void WaitForDisconnect(Action? afterAction)
    {
        CommonLoading.I.ShowAsync().Forget();
        var request = Agent.Disconnect();
        request.OnResponse.Subscribe(_ =>
        {
            CommonLoading.I.HideAsync().Forget();
            afterAction?.Invoke();
        });
        request.Request();
    }

    /// <summary>Joins the room of a group that plays again, or makes it if this player is the first.</summary>
    /// <param name="roomid">The room's name, with its prefix.</param>
    /// <param name="onConnected1">Runs in the room.</param>
    /// <param name="onConnected2">Runs, disconnected, when the room could not be entered.</param>
    /// <param name="onFailed">Runs when the relay could not be reached.</param>
    public static void CreateRoom(string roomid, Action? onConnected1, Action? onConnected2, Action? onFailed) =>
        EnterRoomAsync(roomid, onConnected1 + AdoptRoom, onConnected2 + AdoptRoom, "ルーム作成失敗", onFailed).Forget();

    /// <summary>Draws a room number. Without <paramref name="withDisconnect"/> the client must be connected, and stays so.</summary>
    public static void PublishRoomId(Action<string>? onComplete, Action? onError, bool withDisconnect) =>
        PublishRoomIdAsync(onComplete, onError, withDisconnect).Forget();

    internal static async Task EnterRoomAsync(string roomName, Action? onEntered, Action? onRefused, string failedTitle, Action? onFailed)
    {
        CommonLoading.I.ShowAsync().Forget();
        if (!await ConnectOnlineAsync())
            WaitForDisconnect(() => ShowFailure(failedTitle, ConnectFailedText, onFailed));
        else if ((await Agent.FriendMatching(roomName, isMaster: true, FriendMatchRoomOption(roomName)).SendAsync()).IsSuccess)
            onEntered?.Invoke();
        else
            WaitForDisconnect(onRefused);
    }

    private static async Task PublishRoomIdAsync(Action<string>? onComplete, Action? onError, bool withDisconnect)
    {
        CommonLoading.I.ShowAsync().Forget();
        if (withDisconnect && !await ConnectOnlineAsync())
        {
            WaitForDisconnect(() => ShowFailure(PublishFailedTitle, ConnectFailedText, onError));
            return;
        }

        var id = (await Agent.PublishUniqueRoomId(RandomIDCreator).SendAsync()).Response?.Id;
        if (withDisconnect)
            WaitForDisconnect(Finish);
        else
            Finish();

        void Finish()
        {
            if (id is null)
                ShowFailure(PublishFailedTitle, "ルームIDの発行に失敗しました", onError);
            else
                onComplete?.Invoke(ConvertPureId(id));
        }
    }

    private static async Task<bool> ConnectOnlineAsync() =>
        await ConnectAsync(IngameService.CurrentGameMode) == ConnectResponse.StateCode.Connect;

    private static void ShowFailure(string title, string text, Action? onFailed)
    {
        PopupCommon.Show(title, text, GlobalWord.Close);
        onFailed?.Invoke();
        CommonLoading.I.HideAsync().Forget();
    }

    private static void AdoptRoom()
    {
        var mapId = IngameService.GenerateMapIdIfMasterClient();
        IngameService.SetMapId(mapId);
        Multiplayer.CurrentRoom.SetMapId(mapId);
        SaveLastMatchType(Database.MatchType.Friend);
    }
}
