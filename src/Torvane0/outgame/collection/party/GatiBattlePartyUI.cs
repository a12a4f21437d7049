namespace Torvane0.Outgame.GatiBattle;

/// <summary>The three members of a party. A tap opens a member's details, or reports the slot while skins are being chosen.</summary>
public sealed class GatiBattlePartyUI(float thumbWidth = 156) : Component
{
    private readonly MaskThumbnailValidator _validator = new() { CanShowUsingIcon = false };
    private readonly Subject<Unit> _onRefreshParty = new();
    private readonly Subject<int> _onSelectAsObservable = new();
    private readonly List<(MaskThumb Thumb, Node SelectMask)> _components = [];
    private bool _isShowNotEarnedMask;
    private bool _isSkinSelectUI;
    private bool _isSample;

    /// <summary>A member's details have closed, and its look may have changed there.</summary>
    public Observable<Unit> OnRefreshParty => _onRefreshParty;

    public Observable<int> OnSelectAsObservable => _onSelectAsObservable;

    public void Init(GatiBattlePartyDTO dto, bool isShowNotEarnedMask = false, bool isSkinSelectUI = false, bool isSample = false)
    {
        (_isShowNotEarnedMask, _isSkinSelectUI, _isSample) = (isShowNotEarnedMask, isSkinSelectUI, isSample);
        RefreshUI(dto);
    }

    public void RefreshUI(GatiBattlePartyDTO dto)
    {
        foreach (var (index, (thumb, selectMask)) in _components.Index())
        {
            var isValid = dto.ValidatePlayerSkinAt(index);
            selectMask.Active = _isSkinSelectUI && !isValid;
            if (selectMask.Active || index >= dto.SourceSkins.Count)
                thumb.ClearData();
            else
                RefreshThumbnail(thumb, dto, index, isValid);
        }
    }

    public void HideParticle() => _components.ForEach(slot => slot.Thumb.HideAllParticle());

    protected override Node Layout() => Row([.. Enumerable.Range(0, GatiService.PartySize).Select(_ => Slot())]).Gap(8).Snug();

    private Node Slot()
    {
        var (thumb, selectMask) = (Node.Create(new MaskThumb(thumbWidth)), Well(Icon("Plus").Tinted(Theme.Rim)).Filling());
        _components.Add((thumb, selectMask));
        return Layers(selectMask.Hidden(), thumb);
    }

    private void RefreshThumbnail(MaskThumb thumb, GatiBattlePartyDTO dto, int index, bool isValidPlayerSkin)
    {
        if (!_isSample && isValidPlayerSkin)
            thumb.AddData(dto.SourceOriginalSkins[index], _validator);
        else
            thumb.AddSampleData(dto.SourceSkins[index], dto.SourcePlayerSkins[index], _validator);
        thumb.SetShadowActive(!isValidPlayerSkin && _isShowNotEarnedMask);
        thumb.OnClickEvent = (_, _) => OnClickThumbnail(dto, index);
    }

    private void OnClickThumbnail(GatiBattlePartyDTO dto, int index)
    {
        if (_isSkinSelectUI)
        {
            _onSelectAsObservable.OnNext(index);
            return;
        }

        HideParticle();
        if (BasePopup.Open<PopupMaskList>() is not { } popup)
            return;

        if (_isSample)
            popup.InitSample(dto.SourceSkins[index], dto.SourcePlayerSkins[index]);
        else
            popup.Init(dto.SourceOriginalSkins[index], PopupMaskListThumbMode.HumanOneBtn);
        popup.NoEvent += () => _onRefreshParty.OnNext(Unit.Default);
    }
}
