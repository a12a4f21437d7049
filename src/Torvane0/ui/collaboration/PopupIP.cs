/*
 * Shows the running collaboration's term and leads on to its gacha, shop, challenge and news.
 * Layout builds the nodes and fills the fields, so it has to run before OnCreate. OnCreate reads
 * the current collaboration and gives each button its target through LeadTo or ShowArticle.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The portal of a collaboration: its gacha, shop, missions and articles.</summary>
public sealed class PopupIP : BasePopup
{
    private Button _btnGacha = null!;
    private Button _btnShop = null!;
    private Button _btnMission = null!;
    private Button[] _btnsInformation = [];
    private Label _textTerm = null!;

    public static string Path() => "Prefabs/Outgame/Ip/PopupIP";

    protected override Node Layout()
    {
        _btnsInformation = [QuietButton().Stretched(), QuietButton().Stretched(), QuietButton().Stretched()];
        return Dialog(
            title: _Title = Heading("コラボ開催中"),
            body: Column(
                _textTerm = Caption(),
                Row(
                    _btnGacha = TileButton(OutgameScreenType.Gacha.FooterIconPath(), "ガチャ", 128),
                    _btnShop = TileButton(OutgameScreenType.Shop.FooterIconPath(), "ショップ", 128),
                    _btnMission = TileButton("Icons/Menu/Mission", "チャレンジ", 128)).Gap(Theme.Margin).Padded(0, Theme.Gap),
                _btnsInformation[0], _btnsInformation[1], _btnsInformation[2]),
            close: _NoButton = CloseButton());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        var ip = IpService.GetCurrentIp();
        // The gacha screen takes a page position, not a term id: with current terms 7, 9 and 12
        // and a collaboration holding 9, the page is 1. No match gives -1, which Math.Max turns
        // into the first page.
        var gachaPage = GachaService.GetCurrentGachaTerms().ToList().FindIndex(term => ip.GachaTermIds.Contains(term.id));
        LeadTo(_btnGacha, OutgameScreenType.Gacha, Math.Max(gachaPage, 0));
        LeadTo(_btnShop, OutgameScreenType.Shop, ip.ShopTypeSource);
        LeadTo(_btnMission, OutgameScreenType.Challenge, ip.ChallengeId);
        // The three buttons set the count: a fourth id is not shown, and a missing one looks up
        // the default value.
        foreach (var (i, button) in _btnsInformation.Index())
            ShowArticle(button, MasterDatas.List<InfoNewsEntity>().FindById(ip.InfoIds.ElementAtOrDefault(i)));
        _textTerm.Text = TimeFormatType.Full.Convert(ip.StartDateTime, ip.EndDateTime);
    }

    private static void ShowArticle(Button button, InfoNewsEntity? news)
    {
        button.SetActive(news is not null);
        if (news is null)
            return;
        button.Label!.Text = news.Title;
        button.OnClick.RefreshListenerWithSE(() => NewsReading.Open(new InfoNewsData(news)));
    }

    /// <summary>
    /// What the parameter means depends on the screen: a page position, a shop type or a challenge
    /// id.
    /// </summary>
    private void LeadTo(Button button, OutgameScreenType screen, int parameter) => button.OnClick.RefreshListenerWithSE(() =>
    {
        screen.TransitionWithParams([parameter]);
        Hide();
    });
}
