/*
 * Opens one dialog in two variants, chosen by SkinMaxType: a skin's other colour, or its
 * evolution. The two Show methods ask SkinService whether the popup is due, let OpenIfDue open and
 * fill it, and then record that it was shown. The caller's onClose runs at once when nothing opens
 * and otherwise from the popup's events, so a caller can hang its next step on it.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Tells the player that a skin has been collected often enough to change its colour, or to evolve.</summary>
public sealed partial class PopupGachaSkinMax : BasePopup
{
    private const int FontSizeSkinChangeMax = 26;
    private const int FontSizeSkinEvolveMax = 21;

    private Image _thumbnail = null!;
    private Node _particleSkinChangeS = null!;
    private Node _particleSkinChangeM = null!;
    private Node _particleSkinChangeL = null!;
    private Button _gotoShopButton = null!;
    private Label _subDescription = null!;

    public enum SkinMaxType
    {
        Change,
        Evolve,
    }

    public Action? GoToShopEvent { get; set; }

    public static string Path() => ResourcesData.PopupPath + "PopupGacha/PopupGachaSkinMax";

    /// <summary>When the popup is not due, <paramref name="onClose"/> runs at once and the answer is false.</summary>
    public static bool ShowSkinChangeMaxPopIfEnable(int skinId, Action? onClose = null)
    {
        // Null means not due or not opened. In both cases onClose has already run and nothing is
        // recorded, so the popup can still come up later.
        if (OpenIfDue(SkinService.CanShowSkinMaxPopup(skinId), skinId, SkinMaxType.Change, onClose) is null)
            return false;
        SkinService.SetChanged(skinId, true);
        return true;
    }

    /// <summary>As the popup of the other colour, with a button to the shop when <paramref name="onGoToShop"/> can lead there.</summary>
    public static bool ShowSkinEvolvePopIfEnable(int skinId, Action? onGoToShop, Action? onClose = null)
    {
        if (OpenIfDue(SkinService.CanShowSkinEvolvePop(skinId), skinId, SkinMaxType.Evolve, onClose) is not { } popup)
            return false;
        // Adding this after Init works because the button's handler reads GoToShopEvent at the
        // press.
        popup.GoToShopEvent += onGoToShop;
        // Overrides Init, which shows the button for each evolution, so that it is hidden when no
        // action was given.
        popup._gotoShopButton.SetActive(onGoToShop is not null);
        SkinService.SetSkinEvolvePopOpened(skinId, isSave: true);
        return true;
    }

    /// <summary>
    /// Meant for a newly opened popup: onClose is added to both events and a sparkle is switched on
    /// without clearing earlier ones, so a second call would pile up.
    /// </summary>
    public void Init(SkinEntity skin, SkinMaxType maxType, Action? onClose)
    {
        var isEvolve = maxType == SkinMaxType.Evolve;
        _Title.Text = isEvolve ? MasterDatas.GetWord("title_skin_evolve_max_popup") : MasterDatas.GetWord("title_skin_change_max_popup");
        _Description.Text =
            isEvolve ? MasterDatas.GetWord("desc_skin_evolve_max_popup") : MasterDatas.GetWord("desc_skin_change_max_popup");
        _Description.FontSize = isEvolve ? FontSizeSkinEvolveMax : FontSizeSkinChangeMax;
        _subDescription.Text =
            isEvolve ? MasterDatas.GetWord("sub_desc_skin_evolve_max_popup") : MasterDatas.GetWord("sub_desc_skin_change_max_popup");
        _gotoShopButton.SetActive(isEvolve);
        // The two are joined at the press, with NoEvent first, so onClose runs before the way to
        // the shop. Either may be null.
        _gotoShopButton.OnClick.RefreshListenerWithSE(() => (NoEvent + GoToShopEvent)?.Invoke());

        // The picture and the sparkles belong to the skin that results, not to the one collected.
        var shown = GetChangedSkin(skin, maxType);
        _thumbnail.SetTextureByPathAddressablesAsync(Node, SkinService.ThumbnailPath(shown)).Forget();
        InitKiraKira(shown.SkinSize);
        OkEvent += onClose;
        NoEvent += onClose;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Showcase(_thumbnail = Icon(size: 208).Named("Thumbnail").Holding(
                _particleSkinChangeS = Sparkles(144).Hidden(),
                _particleSkinChangeM = Sparkles(192).Hidden(),
                _particleSkinChangeL = Sparkles(240).Hidden()), 320),
            _Description = Paragraph(),
            _subDescription = Paragraph(size: Theme.TextSmall).Tinted(Theme.Muted)),
        buttons: [_gotoShopButton = SecondButton("ショップへ").Hidden(), _OkButton = PrimaryButton()]);

    /// <summary>
    /// Hands onClose to exactly one place: it is invoked here when there is no popup, or passed to
    /// Init when there is.
    /// </summary>
    private static PopupGachaSkinMax? OpenIfDue(bool isDue, int skinId, SkinMaxType maxType, Action? onClose)
    {
        var popup = isDue ? Open<PopupGachaSkinMax>() : null;
        if (popup is null)
            onClose?.Invoke();
        else
            popup.Init(SkinService.GetSkin(skinId), maxType, onClose);
        return popup;
    }

    /// <summary>
    /// Evolve expects an EvolveSkinId that leads to a skin, whereas Change falls back to the skin
    /// itself when it has no other colour.
    /// </summary>
    private static SkinEntity GetChangedSkin(SkinEntity skin, SkinMaxType maxType) => maxType == SkinMaxType.Evolve
        ? SkinService.GetSkin(skin.EvolveSkinId)
        : skin.HasOtherColorSkin ? SkinService.GetSkin(skin.ChangeSkinId) : skin;

    /// <summary>
    /// Layout hides all three sparkles, and one is switched on here: 144 for S, 192 for M and 240
    /// for any other size.
    /// </summary>
    private void InitKiraKira(SkinSize size) =>
        (size switch { SkinSize.S => _particleSkinChangeS, SkinSize.M => _particleSkinChangeM, _ => _particleSkinChangeL }).Active = true;
}
