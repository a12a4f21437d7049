/*
 * Draws a row of GatiService.PartySize slots, each a thumbnail with a plus sign for a gap. Init
 * sets three flags that decide the look of the slots and the effect of a tap, and RefreshUI draws
 * another party under the same flags. While skins are being chosen, a tap only reports its slot
 * number; otherwise it opens the member's details, whose NoEvent leads to OnRefreshParty. The
 * owner has to answer that by calling RefreshUI or Init, as nothing is redrawn here.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>The three members of a party. A tap opens a member's details, or reports the slot while skins are being chosen.</summary>
public sealed class GatiBattlePartyUI(float thumbWidth = 156) : Component
{
    private readonly MaskThumbnailValidator _validator = new() { CanShowUsingIcon = false };
    private readonly Subject<Unit> _onRefreshParty = new();
    private readonly Subject<int> _onSelectAsObservable = new();
    /// <summary>
    /// One entry for each slot, from left to right, so the position in this list is also the index
    /// into the lists of the party.
    /// </summary>
    private readonly List<(MaskThumb Thumb, Node SelectMask)> _components = [];
    private GatiBattlePartyDTO _gatiBattleDto = new();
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
        _gatiBattleDto = dto;
        foreach (var (index, (thumb, selectMask)) in _components.Index())
        {
            // A plus sign shows only while skins are being chosen and the member is not valid. In
            // the other modes an invalid member is still drawn, and a slot past the end of
            // SourceSkins is emptied: with two skins, the slot at index 2 stays blank.
            var isValid = dto.ValidatePlayerSkinAt(index);
            selectMask.Active = _isSkinSelectUI && !isValid;
            if (selectMask.Active || index >= dto.SourceSkins.Count)
                thumb.ClearData();
            else
                RefreshThumbnail(thumb, index, isValid);
        }
    }

    public void HideParticle() => _components.ForEach(slot => slot.Thumb.HideAllParticle());

    /// <summary>
    /// The spread runs Slot for each index at once, which fills _components; before Layout,
    /// RefreshUI has no slots to draw.
    /// </summary>
    protected override Node Layout() => Row([.. Enumerable.Range(0, GatiService.PartySize).Select(_ => Slot())]).Gap(8).Snug();

    private Node Slot()
    {
        var (thumb, selectMask) = (Node.Create(new MaskThumb(thumbWidth)), Well(Icon("Plus").Tinted(Theme.Rim)).Filling());
        _components.Add((thumb, selectMask));
        return Layers(selectMask.Hidden(), thumb);
    }

    private void RefreshThumbnail(MaskThumb thumb, int index, bool isValidPlayerSkin)
    {
        // Only a valid member of a party that is no sample is drawn from its original skin.
        // Samples and invalid members use the skin that the party names along with its player row.
        // The bounds were checked on SourceSkins alone, so the three lists have to be of equal
        // length.
        if (!_isSample && isValidPlayerSkin)
            thumb.AddData(_gatiBattleDto.SourceOriginalSkins[index], _validator);
        else
            thumb.AddSampleData(_gatiBattleDto.SourceSkins[index], _gatiBattleDto.SourcePlayerSkins[index], _validator);
        thumb.SetShadowActive(!isValidPlayerSkin && _isShowNotEarnedMask);
        // Assigned and not added, so repeated refreshes leave one handler, bound to this slot's
        // index.
        thumb.OnClickEvent = (_, _) => OnClickThumbnail(index);
    }

    private void OnClickThumbnail(int index)
    {
        if (_isSkinSelectUI)
        {
            _onSelectAsObservable.OnNext(index);
            return;
        }

        HideParticle();
        if (BasePopup.Open<PopupMaskList>() is not { } popup)
            return;

        // Mirrors the choice of data for the thumbnails: a sample opens with the skin and row that
        // the party names, a party of the player's with the original skin.
        if (_isSample)
            popup.InitSample(_gatiBattleDto.SourceSkins[index], _gatiBattleDto.SourcePlayerSkins[index]);
        else
            popup.Init(_gatiBattleDto.SourceOriginalSkins[index], PopupMaskListThumbMode.HumanOneBtn);
        popup.NoEvent += () => _onRefreshParty.OnNext(Unit.Default);
    }
}
