namespace Torvane0.Outgame.GatiBattle;

/// <summary>A party above the monster that it makes. It redraws itself when the details of either have closed.</summary>
public sealed class GatiBattlePartyPanel : Component
{
    private GatiBattlePartyUI _partyUI = null!;
    private GatiBattleBlueStatus _gatiBlueStatus = null!;
    private Action? _refresh;

    /// <summary>Stores the player's party again, as its members may have changed their looks, and shows it.</summary>
    public void ShowCurrent() => Show(isSample: false, () =>
    {
        GatiService.UpdateCurrentGatiBattleParty(GatiService.CurrentGatiBattlePartyDTO);
        return GatiService.CurrentGatiBattlePartyDTO;
    });

    public void Show(bool isSample, Func<GatiBattlePartyDTO> party)
    {
        _refresh = () =>
        {
            var dto = party();
            _partyUI.Init(dto, isSample: isSample);
            _gatiBlueStatus.RefreshUI(dto);
        };
        _refresh();
    }

    public void HideParticle() => _partyUI.HideParticle();

    /// <summary>Opens the list of monsters, from which the player changes the stored party.</summary>
    public void OpenPartySelect()
    {
        HideParticle();
        if (BasePopup.Open<PopupGatiBattlePartySelect>() is not { } popup)
            return;

        popup.Init();
        popup.OkEvent += ShowCurrent;
    }

    protected override Node Layout() => Column(
        _partyUI = Node.Create(new GatiBattlePartyUI()),
        Row(Icon("Down", 32), Caption("ウイルスでこの姿に変身"), Icon("Down", 32)).Gap(8),
        _gatiBlueStatus = Node.Create<GatiBattleBlueStatus>()).Gap(8);

    protected override void OnCreate()
    {
        _partyUI.OnRefreshParty.Merge(_gatiBlueStatus.OnHideBluePop).Subscribe(_ => _refresh?.Invoke()).AddTo(this);
        _gatiBlueStatus.OnShowBluePop.Subscribe(_ => HideParticle()).AddTo(this);
    }
}
