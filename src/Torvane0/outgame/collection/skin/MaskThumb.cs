/*
 * Fills a reusable card with one skin and routes its taps. Refresh and RefreshSample both go
 * through Begin, which clears what the last skin left behind, and then switch on only what the new
 * skin needs. Refresh shows the look that the player has chosen, while RefreshSample shows the
 * skin it is given. Each stores its own tap action, which the single subscription made in OnCreate
 * calls. A tap then either reports to the owner or opens a details popup, after which the card is
 * redrawn.
 */
namespace Torvane0.Outgame;

/// <summary>One skin on a card, in the look that the player uses, with its stars and marks.</summary>
public sealed partial class MaskThumb(float width) : Component
{
    /// <summary>
    /// Replaced with every skin and null on an empty card, so reusing the card never adds a second
    /// click listener.
    /// </summary>
    private Action? _onClickThumbnail;

    public bool IsFull { get; private set; }
    public int SkinID { get; private set; }

    /// <summary>Told whether the skin is a monster, and its id.</summary>
    public Action<bool, int>? OnClickEvent { get; set; }

    /// <summary>Takes over the redrawing after the skin's details have closed.</summary>
    public Action<bool, int>? NeedRefreshEvent { get; set; }

    /// <summary>
    /// The evolved form wins over the other colour. A skin that has no other colour keeps its own
    /// picture even when its change is switched on, since that change is only a sparkle.
    /// </summary>
    public static string GetThumbnailPath(SkinEntity skin, PlayerSkinEntity ps) => SkinService.ThumbnailPath(
        SkinService.IsUsingEvolvedSkin(skin, ps) ? SkinService.GetSkin(skin.EvolveSkinId)
        : skin.HasOtherColorSkin && ps.IsNowSkinChange ? SkinService.GetSkin(skin.ChangeSkinId)
        : skin);

    public void AddData(SkinEntity skin, MaskThumbnailValidator validator) => Refresh(skin, SkinService.GetPlayerSkin(skin.id), validator);

    public void Refresh(SkinEntity skin, PlayerSkinEntity ps, MaskThumbnailValidator validator)
    {
        Begin(skin, validator);
        // A checker replaces the worn test altogether, and neither is asked when the list does not
        // show the mark.
        _usingIcon.Active = validator.CanShowUsingIcon && (validator.IsUsingChecker?.Invoke(skin) ?? IsWorn(skin, ps));
        _freeIcon.Active = validator.IsGatiBattleBlueList && skin.id == GatiService.FirstBlueId;
        if (skin.IsBlue)
            ShowMonster(skin);
        else
            ShowHuman(skin, ps);
        _onClickThumbnail = () => OnTap(skin, validator);
    }

    public void AddSampleData(SkinEntity skin, PlayerSkinEntity ps, MaskThumbnailValidator validator) => RefreshSample(skin, ps, validator);

    /// <summary>Shows a human skin in exactly the given look, which the player need not own. It can be tapped under its cover.</summary>
    public void RefreshSample(SkinEntity skin, PlayerSkinEntity ps, MaskThumbnailValidator validator)
    {
        // Monsters have no sample look. The card keeps what it showed before.
        if (skin.IsBlue)
            return;

        Begin(skin, validator);
        var original = SkinService.GetOriginalSkin(skin.id);
        var canChange = SkinService.CanSkinChange(original, ps);
        _thumb.Show(SkinService.ThumbnailPath(skin));
        _starsRoot.Show(skin.Rarity);
        _changeIcon.Active = canChange && original.HasOtherColorSkin;
        // Unlike in ShowHuman, the sparkle mark can appear together with the colour mark, and an
        // evolved record is enough for it.
        _kiraIcon.Active = canChange || ps.IsEvolved;
        _evoIcon.Active = original.HasEvolveSkin;
        if (_kiraIcon.Active)
            ShowParticle(skin.SkinSize);
        // Reports straight to the owner without going through OnTap, so neither the cover nor
        // CanOpen matters here.
        _onClickThumbnail = () => OnClickEvent?.Invoke(false, skin.id);
    }

    /// <summary>
    /// Switches the button off too, so an empty card is invisible and cannot be tapped until Begin
    /// turns it on again.
    /// </summary>
    public void ClearData()
    {
        (IsFull, SkinID, _onClickThumbnail) = (false, 0, null);
        HideAllParticle();
        Node[] parts =
        [
            _button, _starsRoot, _usingIcon, _freeIcon, _kiraIcon, _changeIcon, _evoIcon, _iconVoiceHuman, _iconVoiceBlue,
            _canEvolveBg, _canEvolveIcon, _shadow, _bonusAppeal,
        ];
        foreach (var part in parts)
            part.Active = false;
    }

    public void HideAllParticle() => _particleS.Active = _particleM.Active = _particleL.Active = false;

    public void SetShadowActive(bool isActive) => _shadow.Active = isActive;

    protected override void OnCreate()
    {
        _button.OnClickAsObservableWithSE().Subscribe(_ => _onClickThumbnail?.Invoke()).AddTo(this);
        ClearData();
    }

    /// <summary>
    /// Compares the id of the look, not of the base skin: if skin 5 is used in a look with id 105,
    /// it counts as worn when the player's SkinId is 105.
    /// </summary>
    private static bool IsWorn(SkinEntity skin, PlayerSkinEntity ps) =>
        !skin.IsBlue && SkinService.GetSkinIdInUseWithPlayerSkin(skin, ps) == PlayerDatas.PlayerEntity.SkinId;

    private void Begin(SkinEntity skin, MaskThumbnailValidator validator)
    {
        ClearData();
        (IsFull, SkinID) = (true, skin.id);
        _button.Named($"{(skin.IsBlue ? "Blue" : "Skin")}{skin.id}").SetActive(true);
        // Without a checker, the cover goes on human skins that are not dot skins, once dot mode
        // is unlocked. A checker that answers false lifts the cover even then.
        SetShadowActive(validator.IsShowShadowChecker?.Invoke(skin) ?? (!skin.IsBlue && !skin.IsDot && MasterDatas.IsUnlockDotMode()));
    }

    private void ShowMonster(SkinEntity skin)
    {
        // A monster not yet met appears as a silhouette, without stars or voice mark.
        var isOpen = PlayerDatas.List<PlayerBlueEntity>().Get(skin.id).IsOpen;
        _thumb.Show(SkinService.ThumbnailPath(skin), isSilhouette: !isOpen);
        _iconVoiceBlue.Active = isOpen && skin.Voice != "";
        if (isOpen)
            _starsRoot.Show(skin.Rarity);
    }

    private void ShowHuman(SkinEntity skin, PlayerSkinEntity ps)
    {
        var canChange = SkinService.CanSkinChange(ps);
        var isEvolved = SkinService.IsUsingEvolvedSkin(skin, ps);
        _thumb.Show(GetThumbnailPath(skin, ps));
        _starsRoot.Show((isEvolved ? SkinService.GetSkin(skin.EvolveSkinId) : skin).Rarity);
        // For a given skin only one of these two marks can show: the sparkle if it has no other
        // colour, the rainbow if it has.
        _kiraIcon.Active = canChange && !skin.HasOtherColorSkin;
        _changeIcon.Active = canChange && skin.HasOtherColorSkin;
        _evoIcon.Active = skin.HasEvolveSkin;
        // Marks a skin that could be evolved right now: not evolved yet, ready for it, and with an
        // evolve book that can be used.
        _canEvolveBg.Active = _canEvolveIcon.Active = !ps.IsEvolved && SkinService.CanEvolve(ps) && SkinService.CanUseEvolveBook(skin);
        _iconVoiceHuman.Active = skin.Voice != "";
        if (skin.HasChangedSkin && (isEvolved || SkinService.IsUsingSkinChanged(ps)))
            ShowParticle(skin.SkinSize);
        GatherBonusAppealService.RefreshActive(_bonusAppeal, skin.id, SkinService.OwnedCount(skin.id));
    }

    private void ShowParticle(SkinSize size) => (size switch
    {
        SkinSize.S => _particleS,
        SkinSize.M => _particleM,
        _ => _particleL,
    }).Active = true;

    private void OnTap(SkinEntity skin, MaskThumbnailValidator validator)
    {
        // Read at the time of the tap, so a later SetShadowActive also blocks or frees the card.
        if (_shadow.Active)
            return;

        if (!validator.CanOpen)
            OnClickEvent?.Invoke(skin.IsBlue, skin.id);
        else if (skin.IsBlue)
            BasePopup.Open<PopupBlueMaskList>()?.Init(skin);
        else
            OfferToWear(skin, validator);
    }

    private void OfferToWear(SkinEntity skin, MaskThumbnailValidator validator)
    {
        if (BasePopup.Open<PopupMaskList>() is not { } popup)
            return;

        popup.Init(skin, PopupMaskListThumbMode.HumanTwoBtn);
        // Handlers run in the order they were added, so the skin is put on before Redraw reads
        // what the player wears.
        popup.OkEvent += () => SkinService.SetUsingInGameSkin(skin.id);
        popup.OkEvent += Redraw;
        popup.NoEvent += Redraw;

        void Redraw()
        {
            // The owner's handler replaces the card's own redraw. Without one, AddData fetches the
            // player's record again, because the popup may have changed the look.
            if (NeedRefreshEvent != null)
                NeedRefreshEvent(false, skin.id);
            else
                AddData(skin, validator);
        }
    }
}
