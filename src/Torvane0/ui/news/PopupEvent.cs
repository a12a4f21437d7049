/*
 * Init loads the banner and its text by one image name; the caller reads IsNeverShow, since the
 * popup itself does not save the choice.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A news banner that the player can ask not to see again.</summary>
public sealed class PopupEvent : BasePopup
{
    private Image image = null!;
    private Toggle toggleNotShow = null!;

    public bool IsNeverShow => toggleNotShow.IsOn;

    public void Init(string imageName, Action onCloseCb)
    {
        image.SetTextureByPathAddressablesAsync(Node, "Textures/Popup/Event/" + imageName).Forget();
        // The key is "news_" plus the image name, and a missing word leaves the text empty.
        _Description.Text = MasterDatas.GetWord("news_" + imageName, null) ?? "";
        OkEvent += onCloseCb;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("お知らせ"),
        body: Column(image = Picture(null, 504, 360), _Description = Paragraph(), toggleNotShow = CheckBox("次から表示しない")),
        buttons: [_OkButton = QuietButton()]);
}
