namespace Torvane0.Outgame.Popup;

/// <summary>The last warning, which erases this profile and quits. No server is told.</summary>
public sealed class PopupAccountDeleteConfirm2 : BasePopup, IPopupTitle
{
    private Toggle _toggle = null!;
    private bool hasExecuted;

    public void Execute()
    {
        if (hasExecuted)
            return;

        hasExecuted = true;
        // A return from the background would ask the server, with a key that is deleted here too.
        ApplicationBackgroundObserver.Instance?.Node.Destroy();
        PlayerDatas.ClearAll();
        Preferences.DeleteAll();
        if (Directory.Exists(ApplicationExtension.PersistentDataPath))
            Directory.Delete(ApplicationExtension.PersistentDataPath, recursive: true);
        PopupCommon.Show("データ削除完了", "ユーザーデータを削除しました\nアプリを再起動します", GlobalWord.Close, App.Quit);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("最終確認"),
        body: Column(
            Icon("Icons/Menu/Warning", 112),
            _Description = Paragraph("削除したデータは元に戻せません。\n本当に削除しますか？"),
            _toggle = CheckBox("元に戻せないことを確認しました")),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = DangerButton("削除する")]);

    protected override void OnCreate()
    {
        base.OnCreate();
        _OkButton.Interactable = false;
        _toggle.OnValueChanged.RefreshListenerWithSE(_OkButton.SetInteractable);
        OkEvent += Execute;
    }
}
