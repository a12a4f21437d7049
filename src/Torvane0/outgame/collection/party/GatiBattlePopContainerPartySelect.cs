/*
 * Leads from a tapped monster to the popup that can make its party. Init sets the rules of the
 * list's validator, then RefreshUI draws the current monster and the list. A locked monster brings
 * up a warning, the one with FirstBlueId the free choice of skins, and another unlocked one the
 * list of its parties. Both popups lead back to RefreshUI once a party is stored.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>The player's monster over all the others. The first of them stands for any three skins; the rest have their parties.</summary>
public sealed class GatiBattlePopContainerPartySelect : Component
{
    private GatiBattleBlueStatus _gatiBlueStatus = null!;
    private GatiBattleBlueSkinListView _blueSkinListView = null!;
    private List<int> _cachedAllGatiBlueIds = [];

    public void Init()
    {
        // Read once for each Init; RefreshUI does not renew it, so a monster unlocked afterwards
        // counts as locked until Init runs again.
        _cachedAllGatiBlueIds = GatiService.UnlockedGatiBlueIds;
        var validator = _blueSkinListView.Validator;
        validator.IsGatiBattleBlueList = true;
        validator.CanOpen = false;
        // Asks GatiService at each check, so the mark for the monster in use moves after a party
        // is stored without setting the rule anew.
        validator.IsUsingChecker = skin => IsUsingGatiBlue(skin, GatiService.CurrentGatiBattlePartyDTO.BlueEntity.id);
        validator.IsShowShadowChecker = skin => !IsGatiBlue(skin.id);
        RefreshUI();
    }

    protected override Node Layout() => Column(
        _gatiBlueStatus = Node.Create<GatiBattleBlueStatus>(),
        _blueSkinListView = Node.Create(new GatiBattleBlueSkinListView(height: 500)));

    protected override void OnCreate() => _blueSkinListView.OnClickThumbnailAsObservable.Subscribe(OnClickThumbnail).AddTo(this);

    private static void ShowWarningPop() =>
        PopupCommon.Show("", MasterDatas.GetWord("desc_not_set_gati_blue_warining_popup"), GlobalWord.OK);

    private static bool IsUsingGatiBlue(SkinEntity skin, int blueId) => skin.id == blueId;

    private bool IsGatiBlue(int gatiBlueId) => _cachedAllGatiBlueIds.Contains(gatiBlueId);

    private void RefreshUI()
    {
        _gatiBlueStatus.RefreshUI(GatiService.CurrentGatiBattlePartyDTO);
        _blueSkinListView.InitUI();
        _blueSkinListView.RefreshActiveCellView();
    }

    private void OnClickThumbnail(int skinId)
    {
        // The lock is tested first, so even the monster with FirstBlueId gives the warning while
        // its id is not among the unlocked ones.
        if (!IsGatiBlue(skinId))
            ShowWarningPop();
        else if (skinId == GatiService.FirstBlueId)
            ShowPopupSkinSelect();
        else
            ShowPopupPartySelectList(skinId);
    }

    private void ShowPopupSkinSelect()
    {
        var popup = BasePopup.Open<PopupGatiBattleSkinSelect>();
        popup?.Init();
        popup?.OkEvent += RefreshUI;
    }

    private void ShowPopupPartySelectList(int skinId)
    {
        var popup = BasePopup.Open<PopupGatiBattlePartySelectList>();
        popup?.Init(GatiService.GetGatiBattlePartyDtoListFromBlue(skinId));
        // The party chosen in the list is only proposed here. It is stored, and RefreshUI runs,
        // when the player agrees in the confirmation.
        popup?.OnPartySeleceted += party => PopupGatiBattleParty.Propose(party, RefreshUI);
    }
}
