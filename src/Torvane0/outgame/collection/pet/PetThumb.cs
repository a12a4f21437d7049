/*
 * Draws one pet with its level, stars and growth bar, and lets the player change companion through
 * a popup. Setting Data redraws the card, and a null Data hides it. A tap opens the popup for the
 * pet held at that moment; its OK switches CurPetId, tells the owner through OnClickCB and starts
 * the save. The card does not redraw itself after that, but relies on the owner to bind it again.
 */
namespace Torvane0.Outgame;

/// <summary>One pet on a card, with its stars and its growth. A tap opens its details, from which it is taken along or left.</summary>
[Prefab(PrefabsType.PetThumb)]
public sealed class PetThumb : Component
{
    private Button _frame = null!;
    private ImageRefresher _imageRefresher = null!;
    private RarityStars _star = null!;
    private Node _usingIcon = null!;
    private Label _textLv = null!;
    private Slider _slider = null!;
    private Image _sliderFillImage = null!;

    public Action? OnClickCB { get; set; }

    /// <summary>None leaves the place empty.</summary>
    public PetInfoEntity? Data
    {
        get;
        set
        {
            // Redraws even if the same pet is set again; that is how a card picks up new exp or a
            // changed companion when its row is rebound.
            field = value;
            Refresh();
        }
    }

    public void Refresh()
    {
        // Without a pet only the frame is hidden; the parts inside keep their last values, unseen.
        RefreshActive(Data is not null);
        if (Data is not { } pet)
            return;

        var exp = PlayerDatas.List<PlayerPetEntity>().Get(pet.id).Exp;
        _usingIcon.Active = pet.id == PlayerDatas.PlayerEntity.CurPetId;
        _star.Show(pet.Rarity);
        (_slider.MaxValue, _slider.Value) = (pet.SliderMaxValue(exp), pet.SliderValue(exp));
        // Asked of the slider once its range and value are set, so keep it below them.
        _sliderFillImage.Color = _slider.GetFillImageColor();
        _textLv.Text = $"Lv.{pet.GetLv(exp)}";
        _frame.Named($"Pet{pet.id}");
        _imageRefresher.RefreshAddressablesAsync(Node, pet.ThumbnailPath(pet.GetLv(exp)), isForce: true).Forget();
    }

    public void RefreshActive(bool isActive) => _frame.SetActive(isActive);

    protected override Node Layout() => Box(160, 200, _frame = Tappable(FullScreen(
        Sliced("UI/Kit/Card").Filling(),
        Glow(Theme.Teal.WithAlpha(0.3f), 168),
        _imageRefresher = Node.Create<ImageRefresher>().Sized(120).At(Anchor.Top, 0, -12),
        _star = Node.Create(new RarityStars(26)).At(Anchor.Bottom, 0, 46),
        _slider = WashedGauge().Wide(148).At(Anchor.Bottom, 0, 16).Holding(_textLv = Outlined(size: Theme.TextSmall).Filling()),
        _usingIcon = FullScreen(Highlight(), Chip("いっしょ", Theme.Amber).At(Anchor.Top, 0, 4)))));

    protected override void OnCreate()
    {
        // Finds the fill by its node name, so renaming that node in the gauge would break the card
        // here.
        _sliderFillImage = _slider.Node.Find("Fill")!.GetComponent<Image>()!;
        // Data is read at the tap, not now, as a recycled card changes pets. It is not null then,
        // since a card without a pet has its frame hidden.
        _frame.OnClickAsObservableWithSE().Subscribe(_ => OpenDetails(Data!)).AddTo(this);
    }

    private void OpenDetails(PetInfoEntity pet)
    {
        if (BasePopup.Open<PopupPetList>() is not { } popup)
            return;

        popup.Init(pet);
        if (PlayerDatas.PlayerEntity.CurPetId == pet.id)
            popup.OkText!.Text = "置いていく";
        popup.OkEvent += () =>
        {
            var player = PlayerDatas.PlayerEntity;
            // With pet 7 along, OK on pet 7 writes 0 and OK on pet 9 writes 9.
            player.CurPetId = player.CurPetId == pet.id ? 0 : pet.id;
            // Runs after the change, so that the owner redraws with the new companion, and does
            // not wait for the save.
            OnClickCB?.Invoke();
            PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        };
    }
}
