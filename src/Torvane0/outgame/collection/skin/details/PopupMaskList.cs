/*
 * Keeps the details of one human skin in a reactive Data value and redraws when it changes. Init
 * or InitSample writes the skin and mode, and the subscription from OnStart leads to Refresh.
 * RefreshUI then loads the player's record, works out the look in use and fills the popup. In
 * sample mode the record comes from the caller and the controls do not respond.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The details of a human skin, where the player also picks its look, evolves it and marks it as a favourite.</summary>
public sealed partial class PopupMaskList : BasePopup
{
    private PlayerSkinEntity _playerSkin = null!;

    public ReactiveProperty<PopupMaskListData> Data { get; } = new();

    public bool IsSample => Data.Value.ThumbMode == PopupMaskListThumbMode.GatiPartySkinSample;

    /// <summary>
    /// Usable only after Init has set a skin. Refresh checks for this before anything reads it.
    /// </summary>
    private SkinEntity Original => Data.Value.OriginalSkin!;

    /// <summary>Whether the skin's own switches are on show.</summary>
    private bool HasSwitches => !Original.IsBlue && !Data.Value.ThumbMode.IsHumanViewOnly();

    public static string Path() => ResourcesData.PopupPath + "PopupMaskList/PopupMaskList";

    /// <summary>
    /// The two view-only modes show the base skin or the tapped one, and the others the look in
    /// use. If base skin 5 is used in look 105, HumanViewOnly shows 5 and HumanTwoBtn shows 105.
    /// </summary>
    public static SkinEntity? GetTargetSkin(PopupMaskListData data) => data.ThumbMode switch
    {
        PopupMaskListThumbMode.HumanViewOnly => data.OriginalSkin,
        PopupMaskListThumbMode.HumanViewOnlyAndTappedSkin => data.TappedSkin,
        _ => data.UsingSkin,
    };

    public void Init(SkinEntity skin, PopupMaskListThumbMode thumbMode)
    {
        // An invalid id is logged and replaced by skin 1, so the popup still has something to
        // show.
        if (skin.id < 1)
        {
            Log.Error("不正なスキンidです");
            skin = SkinService.GetSkin(1);
        }

        Data.Value = Data.Value with { ThumbMode = thumbMode, OriginalSkin = SkinService.GetOriginalSkin(skin.id), TappedSkin = skin };
        _OkButton.SetActive(thumbMode == PopupMaskListThumbMode.HumanTwoBtn);
    }

    /// <summary>Shows the skin as a proposed party would wear it. Nothing can be changed.</summary>
    public void InitSample(SkinEntity skin, PlayerSkinEntity ps)
    {
        // Must be set before Init, whose write to Data can redraw at once, and a sample is not
        // looked up in the player's records.
        _playerSkin = ps;
        Init(skin, PopupMaskListThumbMode.GatiPartySkinSample);
    }

    public void Refresh(PopupMaskListData data)
    {
        // The subscription also delivers the starting value, which has no skin yet.
        if (data.OriginalSkin is null)
            return;

        RefreshUI();
        RefreshVoiceToggle();
        RefreshSampleUI();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ToggleSelectKirakira.OnValueChanged.AddListener(_ => OnClickSkinChange());
        ToggleSelectChange.OnValueChanged.AddListener(_ => OnClickSkinChange());
        ToggleFavorite.OnValueChanged.AddListener(OnClickFavorite);
        // The evolution button stays tappable in a sample, so its taps are filtered out here. The
        // toggles are disabled in RefreshSampleUI instead.
        ButtonEvolution.OnClickAsObservableWithSE().Where(_ => !IsSample).Subscribe(_ => OnClickEvolveButton()).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void RefreshUI()
    {
        if (!IsSample)
            _playerSkin = SkinService.GetPlayerSkin(Original.id);
        var look = SkinService.GetSkin(SkinService.GetSkinIdInUseWithPlayerSkin(Original, _playerSkin));
        // Writing Data here starts Refresh again from inside. That inner pass finds the same id
        // and does not write, so it ends there.
        if (look.id != Data.Value.UsingSkin?.id)
            Data.Value = Data.Value with { UsingSkin = look };

        // UsingSkin has been filled just above, so the target is not null in the modes that show
        // it.
        var target = GetTargetSkin(Data.Value)!;
        _Title.Text = target.Name;
        _thumbnail.Show(SkinService.ThumbnailPath(target));
        _stars.Show(target.Rarity);
        _textEmotionWord.SetActive(look.EmotionWordId > 0);
        _textEmotionWord.Text = $"追加ワード：{MasterDatas.List<EmotionWordEntity>().FindById(look.EmotionWordId)?.EmotionWord ?? "xxx"}";
        RefreshSkinChangeUIs(look);
        ToggleFavorite.SetActive(HasSwitches && !SkinService.IsNewSkin(Original.id));
        ToggleFavorite.SetIsOnWithoutNotify(_playerSkin.IsFavorite);
        _buttonIpLogo.Refresh(target.IpLogoId);
    }

    private void RefreshVoiceToggle() => ToggleVoiceHuman.OfferVoice(Original.Voice);

    private void RefreshSampleUI() =>
        ToggleSelectKirakira.Interactable = ToggleSelectChange.Interactable = ToggleFavorite.Interactable = !IsSample;

    /// <summary>
    /// No refresh is needed, since the heart has already changed with the tap.
    /// </summary>
    private void OnClickFavorite(bool isOn)
    {
        SkinService.SetFavorite(Original.id, isOn);
        ButtonExtension.PlayTapSound();
    }
}
