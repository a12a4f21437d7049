/*
 * Keeps three consent popups in one canvas and steers the way between them. Show picks a popup,
 * turns the canvas on and starts the popup; Close hides it and then turns the canvas off.
 * Accepting the alert goes on to the settings guide, and popupStatusAsObservable emits when that
 * path ends. The pre-permission popup closes without emitting there.
 */
namespace Torvane0.ATT.Runtime;

/// <summary>The canvas of the three consent popups. It is inactive except while one of them shows.</summary>
public sealed class AttPopupManager : MWSingletonMonoBehaviour<AttPopupManager>
{
    private readonly Subject<bool> _popupStatusSubject = new();
    private AttPopupPrePermission popupPrePermission = null!;
    private AttPopupAlert popupAlert = null!;
    private AttPopupForDenied popupForDenied = null!;

    /// <summary>
    /// The values double as indexes into Popups, 0 to 2, so both orders must change together.
    /// </summary>
    public enum AttPopupType
    {
        PREPERMISSION,
        ALERT,
        DENIED,
    }

    /// <summary>True when the player agrees to change the setting, false when they turn the alert down.</summary>
    public Observable<bool> popupStatusAsObservable => _popupStatusSubject;

    /// <summary>
    /// Built anew from the fields on each read, so it is usable only after Layout has created the
    /// popups.
    /// </summary>
    private AttBasePopup[] Popups => [popupPrePermission, popupAlert, popupForDenied];

    public void SetMasterData(AttMasterData texts) => Array.ForEach(Popups, popup => popup.SetMasterData(texts));

    public void ShowPopupPrePermission() => Show(AttPopupType.PREPERMISSION);

    public void ShowPopupAlert() => Show(AttPopupType.ALERT);

    public void ShowPopupForDenied()
    {
        Show(AttPopupType.DENIED);
        popupForDenied.VideoPlayer.PlayOnUi();
    }

    public void AcceptPopupPrePermission() => Close(popupPrePermission);

    /// <summary>
    /// The guide is opened from the hide's callback in place of Close, which would turn the canvas
    /// off.
    /// </summary>
    public void AcceptPopupAlert() => popupAlert.Hide(ShowPopupForDenied);

    public void ClosePopupAlert()
    {
        Close(popupAlert);
        // Sent straight after the hide is requested, not from its callback, so listeners should
        // not count on the canvas being off.
        _popupStatusSubject.OnNext(false);
    }

    public void AcceptPopupForDenied()
    {
        popupForDenied.VideoPlayer.StopOnUi();
        Close(popupForDenied);
        _popupStatusSubject.OnNext(true);
    }

    public void PopupSetActive(AttPopupType popupType)
    {
        // For ALERT, index 1 is turned on and 0 and 2 are turned off, so two popups never share
        // the canvas.
        foreach (var (index, popup) in Popups.Index())
            popup.SetActive(index == (int)popupType);
    }

    protected override Node Layout()
    {
        var canvas = Canvas.Create("AttPopupCanvas", order: 2, children:
        [
            popupPrePermission = Node.Create<AttPopupPrePermission>(),
            popupAlert = Node.Create<AttPopupAlert>(),
            popupForDenied = Node.Create<AttPopupForDenied>(),
        ]);
        canvas.SortingLayer = SortingLayer.Popup;
        // Fills the labels with the defaults of a new AttMasterData until real texts arrive. It
        // must follow the creation of the popups, whose labels it writes.
        SetMasterData(new());
        return canvas.Hidden();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        popupPrePermission.AcceptButtonAsObservable.Subscribe(_ => AcceptPopupPrePermission()).AddTo(this);
        popupAlert.AcceptButtonAsObservable.Subscribe(_ => AcceptPopupAlert()).AddTo(this);
        popupAlert.CloseButtonAsObservable.Subscribe(_ => ClosePopupAlert()).AddTo(this);
        popupForDenied.AcceptButtonAsObservable.Subscribe(_ => AcceptPopupForDenied()).AddTo(this);
    }

    private void Show(AttPopupType type)
    {
        // The popup is chosen while the canvas may still be off, so the one shown before does not
        // appear again. Show comes last, when both are active.
        PopupSetActive(type);
        SetActive(true);
        Popups[(int)type].Show();
    }

    private void Close(AttBasePopup popup) => popup.Hide(() => SetActive(false));
}
