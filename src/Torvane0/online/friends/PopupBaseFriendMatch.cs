namespace Torvane0.Outgame.Popup;

/// <summary>A popup that makes or joins a friend room: one request at a time, and an answer to a lost connection.</summary>
public abstract partial class PopupBaseFriendMatch : BasePopup
{
    protected const string ServerFailedText = "サーバ接続に失敗しました";

    /// <summary>While a request runs, taps do nothing.</summary>
    protected bool _hasRequested;

    private PhotonManager _manager = null!;

    /// <summary>Runs when friend matching ends without a room.</summary>
    public Action? OnCancel { get; set; }

    public void ShowErrorPopup(string msg, int errorCode) => PopupCommon.Show("", $"{msg}\n-{errorCode}", GlobalWord.Close, EndRequest);

    public Task ShowInst<T>(string path, bool isSuccess, bool isMaster, Action<T>? onInit, CancellationToken cancellationToken = default)
        where T : PopupInterstitial
    {
        Hide();
        return ShowInterstitial(path, isSuccess, isMaster, () => OnCancel?.Invoke(), onInit, cancellationToken);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _manager = PhotonManager.I;
        _manager.OnDisconnectedCB += OnPunDisconnected;
    }

    protected override void OnDestroy() => _manager.OnDisconnectedCB -= OnPunDisconnected;

    /// <summary>False when a request is already running.</summary>
    protected bool BeginRequest() => !_hasRequested && (_hasRequested = true);

    protected void EndRequest() => _hasRequested = false;

    protected void ShowConnectionAlert(string text) => PopupCommon.ShowAlertPop("接続エラー", text, EndRequest);

    private void OnPunDisconnected(DisconnectCause cause)
    {
        CommonLoading.I.HideAsync().Forget();
        if (cause == DisconnectCause.Exception)
            ShowErrorPopup("時間を置いて再度お試しください", 1);
    }
}
