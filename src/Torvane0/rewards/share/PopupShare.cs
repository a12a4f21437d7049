namespace Torvane0.Outgame.Popup;

/// <summary>Previews a screenshot before it is shared or saved.</summary>
public sealed class PopupShare : BasePopup
{
    private const float PreviewHeight = 520;

    private Button _shareButton = null!;
    private Button _saveButton = null!;
    private Label _insentiveText = null!;
    private Image _screenShot = null!;
    private Action? _successEvent;

    /// <param name="successEvent">The bonus for sharing, if one is to be had.</param>
    public void Init(Sprite? sprite, Action? successEvent)
    {
        (_screenShot.Sprite, _successEvent) = (sprite, successEvent);
        _insentiveText.Text = $"シェアすると青銭{ShareService.GetShareBonusAmount()}枚ゲット！";
        _insentiveText.SetActive(successEvent is not null);
        _shareButton.OnClickAsObservableWithSE().Subscribe(_ => Share(AnaLogType.EventShareLINE)).AddTo(this);
        _saveButton.OnClickAsObservableWithSE().Subscribe(_ => Share(AnaLogType.EventShareOther)).AddTo(this);
    }

    public void ShareAfterEvent()
    {
        _successEvent?.Invoke();
        Hide();
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("シェア"),
        body: Column(
            Well(_screenShot = Picture(null, PreviewHeight * Screen.Width / Screen.Height, PreviewHeight)).Snug(),
            _insentiveText = GoldText(size: Theme.TextLarge)),
        buttons: [_saveButton = SecondButton("保存する"), _shareButton = PrimaryButton("シェアする")],
        close: _NoButton = CloseButton());

    private void Share(AnaLogType logType)
    {
        Device.Share.Share(MasterDatas.GetWord("share_text"), ShareService.ImagePath);
        logType.LogEvent();
        ShareAfterEvent();
    }
}
