namespace Torvane0.Outgame.Popup;

/// <summary>A news banner that the player can ask not to see again.</summary>
public sealed class PopupEvent : BasePopup
{
    private Image _image = null!;
    private Toggle _toggleNotShow = null!;

    public bool IsNeverShow => _toggleNotShow.IsOn;

    public void Init(string imageName, Action onCloseCb)
    {
        _image.SetTextureByPathAddressablesAsync(Node, "Textures/Popup/Event/" + imageName).Forget();
        _Description.Text = MasterDatas.GetWord("news_" + imageName, null) ?? "";
        OkEvent += onCloseCb;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("お知らせ"),
        body: Column(_image = Picture(null, 504, 360), _Description = Paragraph(), _toggleNotShow = CheckBox("次から表示しない")),
        buttons: [_OkButton = QuietButton()]);
}
