/*
 * Presents a gacha term with its banner, and a thumbnail and a cell for each pick-up skin.
 * ShowIfEnable opens the popup and sets GachaTerm, whose setter fills the nodes through Refresh.
 * The caller may then turn on the button to the gacha with CanShowGachaButton. The OK, No and
 * third events all lead to NeverShowAgain, which records the term in the player's data.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Advertises the pick-up skins of a gacha term. Once it is closed, the home screen does not show that term again.</summary>
public sealed class PopupGachaAppeal : BasePopup
{
    private GachaBanner _imageGacha = null!;
    private Node _contentThumbs = null!;
    private ScrollView _contentCells = null!;
    private bool _canShowGachaButton;

    /// <summary>
    /// Set it only once the nodes exist, as a term is drawn at once. Null is stored but leaves the
    /// display as it was.
    /// </summary>
    public GachaTermEntity? GachaTerm
    {
        get;
        set
        {
            field = value;
            if (value is not null)
                Refresh(value);
        }
    }

    /// <summary>
    /// The field and the button change together. The button is hidden in Layout, which matches the
    /// initial false.
    /// </summary>
    public bool CanShowGachaButton
    {
        get => _canShowGachaButton;
        set => _OkButton.SetActive(_canShowGachaButton = value);
    }

    public static PopupGachaAppeal? ShowIfEnable(GachaTermEntity term)
    {
        // The result is null when the term has no pick-up skins or the popup did not open, and the
        // term is then not assigned.
        var popup = term.GetPickUpSkinIds().Length > 0 ? Open<PopupGachaAppeal>() : null;
        popup?.GachaTerm = term;
        return popup;
    }

    public static void GoToGacha(GachaTermEntity term) => OutgameScreenType.Gacha.TransitionWithParams([term.PageIndex()]);

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ガチャ開催！"),
        body: Column(
            _ThirdButton = Tappable(_imageGacha = Node.Create(new GachaBanner(504))).Named("Banner"),
            _contentThumbs = Row().Gap(0),
            _contentCells = ScrollColumn().UpTo(400)).Gap(8),
        buttons: [_NoButton = QuietButton(), _OkButton = PrimaryButton().Wide(248).Hidden()]);

    protected override void OnCreate()
    {
        base.OnCreate();
        OkEvent += NeverShowAgain;
        NoEvent += NeverShowAgain;
        // The banner is the third button, so a tap on it records the term as well.
        ThirdEvent += NeverShowAgain;
    }

    private void Refresh(GachaTermEntity term)
    {
        (_Title.Text, OkText!.Text) = (term.NewsTitle(canOmit: true), term.GetNewsButtonTitle());
        _imageGacha.SetActive(!term.IsAodama());
        // A hidden banner is given no picture.
        if (!term.IsAodama())
            _imageGacha.Show(term.HomeBannerPath(), term.Title);

        var skins = Array.ConvertAll(term.GetPickUpSkinIds(), SkinService.GetSkin);
        // Cells and skins are paired by position. The pictures load without being awaited, so the
        // popup does not wait for them.
        foreach (var (thumb, skin) in _contentThumbs.FitCells<ThumbGachaAppeal, SkinEntity>(PrefabsType.ThumbGachaAppeal, skins).Zip(skins))
            thumb.Picture.RefreshAddressablesAsync(thumb, SkinService.ThumbnailPath(skin)).Forget();

        var cells = _contentCells.Content.FitCells<CellGachaAppeal, SkinEntity>(PrefabsType.CellGachaAppeal, skins);
        foreach (var (cell, skin) in cells.Zip(skins))
            cell.Init(skin);
    }

    private void NeverShowAgain()
    {
        // Without a term there is no id to record.
        if (GachaTerm is null)
            return;

        // The row is keyed by the term's id and created if it is missing, so another term is not
        // affected. The cast drops any fraction of the time.
        var row = PlayerDatas.GetOrAdd<PlayerGachaAppealEntity>(GachaTerm.id);
        (row.IsNeverShow, row.LastDisplayedAt) = (true, (long)MWUtil.Time.GetNow());
        // The save is not awaited, so it does not hold up the button's event.
        PlayerDatas.SaveAsync<PlayerGachaAppealEntity>().Forget();
    }
}
