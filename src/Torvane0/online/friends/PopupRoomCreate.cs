/*
 * Draws a room number, shows and copies it, and opens the room only when the host starts matching.
 * The number is drawn over a short connection that is closed again, so starting the match connects
 * anew. The label holds the number between the two steps: sharing and creating both read it from
 * there. If either connection fails, the popup hides and reports through OnCancel.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Gives the host a room number to pass on, and then makes the room under it.</summary>
public sealed class PopupRoomCreate : PopupBaseFriendMatch
{
    private static readonly TimeSpan TapInterval = TimeSpan.FromMilliseconds(500);

    private Label roomId = null!;
    private Label _textCaution = null!;
    private Button shareButton = null!;
    private Button createRoomButton = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupFriendmatch/PopupRoomCreate";

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Paragraph("このIDをフレンドに伝えてください"),
            Well(Caption("ルームID"), roomId = GoldText(size: 72).Named("RoomId").Tall(88), Caption("クリップボードにコピーしました")),
            _textCaution = Paragraph(size: Theme.TextSmall).Tinted(Theme.Muted),
            shareButton = SecondButton("IDを共有").Named("Share"),
            createRoomButton = PrimaryButton("マッチング開始").Named("Create")),
        close: _NoButton = CloseButton());

    protected override void OnCreate()
    {
        base.OnCreate();
        _Title.Text = $"{IngameService.CurrentGameMode.Title()} ルーム作成";
        _textCaution.Text = "マッチングを開始するまでルームIDは有効になりません"
            + (VorgelGameMode.Gati.IsNow() && GatiService.PlayablePlayerLevel is > 0 and var level
                ? $"\nレベル{level}未満のユーザーは部屋に入ることができません"
                : "");
        // Added to the handlers already there, not put in their place.
        NoEvent += BackToModeSelect;
        BindShare();
        OnTap(createRoomButton, () => OnCreateRoom().Forget());
        FriendMatchService.PublishRoomId(ShowRoomId, GiveUp, withDisconnect: true);
    }

    private void BindShare() => OnTap(shareButton, () => FriendMatchService.ShareRoomId(roomId.Text, EndRequest));

    /// <summary>
    /// The first tap acts and those within the next 500 ms are dropped: of taps at 0, 200 and 600
    /// ms, the first and third run. The subscription ends with the popup.
    /// </summary>
    private void OnTap(Button button, Action action) =>
        button.OnClickAsObservableWithSE().ThrottleFirst(TapInterval).Subscribe(_ => action()).AddTo(this);

    /// <summary>
    /// Sets the label and the clipboard to the same bare number, without the prefix. OnCreateRoom
    /// relies on that when it adds the prefix.
    /// </summary>
    private void ShowRoomId(string pureId) => Device.Clipboard.Text = roomId.Text = pureId;

    private void BackToModeSelect()
    {
        if (BeginRequest())
            Open<PopupFriendMatchModeSelect>()?.OnCancel = OnCancel;
    }

    // The screen behind needs its network handlers back, or random matching would hang afterwards.
    private void GiveUp()
    {
        Hide();
        OnCancel?.Invoke();
    }

    private async Task OnCreateRoom()
    {
        // Throttling only spaces taps out; this keeps a second one from starting while the first
        // is still waiting.
        if (!BeginRequest())
            return;
        if (await NTPClient.CheckMaintenanceWithLoading() != MaintenanceState.OutOfDate)
        {
            ShowConnectionAlert(ServerFailedText);
            return;
        }

        // The label's "123456" becomes "friend_123456", the name that a joining player's search
        // builds as well.
        var roomName = FriendMatchService.ConvertPrefixedId(roomId.Text);
        // The callbacks cover three ends: the room was entered, the relay refused it, or the
        // connection failed. Only the last one uses the title and GiveUp.
        await FriendMatchService.EnterRoomAsync(
            roomName, () => ShowResult(true), () => ShowResult(false), FriendMatchService.PublishFailedTitle, GiveUp);
    }

    /// <summary>
    /// One value serves as both success and master flag, so the popup shows either the words for a
    /// created room or those for a failed join. ShowInst hides this popup first.
    /// </summary>
    private void ShowResult(bool isMade) => ShowInst<PopupInterstitial>(PopupInterstitial.Path(), isMade, isMade, null).Forget();
}
