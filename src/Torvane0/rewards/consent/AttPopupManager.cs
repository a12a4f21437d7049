namespace Torvane0.ATT.Runtime;

/// <summary>The canvas of the three consent popups. It is inactive except while one of them shows.</summary>
public sealed class AttPopupManager : MWSingletonMonoBehaviour<AttPopupManager>
{
    private readonly Subject<bool> _popupStatusSubject = new();
    private AttPopupPrePermission _popupPrePermission = null!;
    private AttPopupAlert _popupAlert = null!;
    private AttPopupForDenied _popupForDenied = null!;

    public enum AttPopupType
    {
        PREPERMISSION,
        ALERT,
        DENIED,
    }

    /// <summary>True when the player agrees to change the setting, false when they turn the alert down.</summary>
    public Observable<bool> popupStatusAsObservable => _popupStatusSubject;

    private AttBasePopup[] Popups => [_popupPrePermission, _popupAlert, _popupForDenied];

    public void SetMasterData(AttMasterData texts) => Array.ForEach(Popups, popup => popup.SetMasterData(texts));

    public void ShowPopupPrePermission() => Show(AttPopupType.PREPERMISSION);

    public void ShowPopupAlert() => Show(AttPopupType.ALERT);

    public void ShowPopupForDenied()
    {
        Show(AttPopupType.DENIED);
        _popupForDenied.VideoPlayer.PlayOnUi();
    }

    public void AcceptPopupPrePermission() => Close(_popupPrePermission);

    public void AcceptPopupAlert() => _popupAlert.Hide(ShowPopupForDenied);

    public void ClosePopupAlert()
    {
        Close(_popupAlert);
        _popupStatusSubject.OnNext(false);
    }

    public void AcceptPopupForDenied()
    {
        _popupForDenied.VideoPlayer.StopOnUi();
        Close(_popupForDenied);
        _popupStatusSubject.OnNext(true);
    }

    public void PopupSetActive(AttPopupType popupType)
    {
        foreach (var (index, popup) in Popups.Index())
            popup.SetActive(index == (int)popupType);
    }

    protected override Node Layout()
    {
        var canvas = Canvas.Create("AttPopupCanvas", order: 2, children:
        [
            _popupPrePermission = Node.Create<AttPopupPrePermission>(),
            _popupAlert = Node.Create<AttPopupAlert>(),
            _popupForDenied = Node.Create<AttPopupForDenied>(),
        ]);
        canvas.SortingLayer = SortingLayer.Popup;
        SetMasterData(new());
        return canvas.Hidden();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _popupPrePermission.AcceptButtonAsObservable.Subscribe(_ => AcceptPopupPrePermission()).AddTo(this);
        _popupAlert.AcceptButtonAsObservable.Subscribe(_ => AcceptPopupAlert()).AddTo(this);
        _popupAlert.CloseButtonAsObservable.Subscribe(_ => ClosePopupAlert()).AddTo(this);
        _popupForDenied.AcceptButtonAsObservable.Subscribe(_ => AcceptPopupForDenied()).AddTo(this);
    }

    private void Show(AttPopupType type)
    {
        PopupSetActive(type);
        SetActive(true);
        Popups[(int)type].Show();
    }

    private void Close(AttBasePopup popup) => popup.Hide(() => SetActive(false));
}
