/*
 * Edits a working copy of a party, so the stored one stays as it is until the popup saves the
 * copy. Init makes the copy and sets the list's rules; taps on members and skins then change the
 * copy in place and call RefreshUI, which redraws both halves. PopupGatiBattleSkinSelect reads the
 * result from TempGatiBattlePartyDto.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>A party being edited over the player's skins: a tap on a member takes it out, a tap on a skin fills the first gap.</summary>
public sealed class GatiBattlePopContainerSkinSelect : Component
{
    private GatiBattlePartyUI _partyUI = null!;
    private HumanSkinListView _humanSkinListView = null!;

    public GatiBattlePartyDTO TempGatiBattlePartyDto { get; private set; } = new();

    public void Init(GatiBattlePartyDTO dto)
    {
        // All three lists are copied, as edits write into them by index and would otherwise reach
        // the lists of the party passed in.
        TempGatiBattlePartyDto = new([.. dto.SourceSkins])
        {
            SourceOriginalSkins = [.. dto.SourceOriginalSkins],
            SourcePlayerSkins = [.. dto.SourcePlayerSkins],
        };
        _partyUI.Init(dto, isSkinSelectUI: true);
        _humanSkinListView.Validator.CanOpen = false;
        // The method is bound to the copy made above, so that has to exist first. Edits change the
        // same object, which keeps the marks in the list right; replacing the object would need
        // this line again.
        _humanSkinListView.Validator.IsUsingChecker = TempGatiBattlePartyDto.IsPartyMemberSkin;
        _humanSkinListView.Validator.IsShowShadowChecker = _ => false;
        _humanSkinListView.RefreshListView();
    }

    public void RefreshUI()
    {
        _partyUI.RefreshUI(TempGatiBattlePartyDto);
        _humanSkinListView.RefreshActiveCellView();
    }

    public void HideParticle()
    {
        _partyUI.HideParticle();
        _humanSkinListView.ForceHideParticle();
    }

    protected override Node Layout() => Column(
        _partyUI = Node.Create(new GatiBattlePartyUI(thumbWidth: 132)),
        Caption("メンバーをタップして外し、下から選ぼう"),
        _humanSkinListView = Node.Create(new HumanSkinListView(height: 480))).Gap(8);

    protected override void OnCreate()
    {
        _humanSkinListView.OnClickThumbnailAsObservable.Subscribe(OnSelectSkin).AddTo(this);
        _partyUI.OnSelectAsObservable.Subscribe(OnChangeSelectTarget).AddTo(this);
    }

    private void OnSelectSkin(int skinId)
    {
        var party = TempGatiBattlePartyDto;
        // A SkinId of 0 marks a gap. With members 7, 0, 0 the index is 1; with no gap it is -1,
        // and the tap is ignored.
        var index = party.SourcePlayerSkins.FindIndex(member => member.SkinId == 0);
        var row = SkinService.GetOriginalPlayerSkin(skinId);
        // Compares the SkinId of the player's row and not the tapped id, so two skins that share a
        // row cannot both join.
        if (index < 0 || party.SourcePlayerSkins.Exists(member => member.SkinId == row.SkinId))
            return;

        // The three lists are written at the same index to stay in step: the skin of the row, the
        // skin that was tapped, and the row itself.
        party.SourceOriginalSkins[index] = SkinService.GetSkin(row.SkinId);
        party.SourceSkins[index] = SkinService.GetSkin(skinId);
        party.SourcePlayerSkins[index] = row;
        RefreshUI();
    }

    private void OnChangeSelectTarget(int index)
    {
        TempGatiBattlePartyDto.ClearSkinAt(index);
        RefreshUI();
    }
}
