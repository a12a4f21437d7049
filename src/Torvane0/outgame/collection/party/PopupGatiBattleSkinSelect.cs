/*
 * Lets the player put a party together and stores it after a confirmation. The container edits a
 * copy; the select button checks it and opens either PopupGatiBattleAlert or PopupGatiBattleParty.
 * Only the OK of the confirmation stores the copy and raises this popup's own OkEvent, and the
 * other ways back just redraw the container.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Makes a party of any three of the player's skins. Its OK event tells that the party was stored.</summary>
public sealed class PopupGatiBattleSkinSelect : BasePopup
{
    private GatiBattlePopContainerSkinSelect _container = null!;
    private Button _selectButton = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupGati/PopupGatiBattleSkinSelect";

    public void Init() => _container.Init(GatiService.CurrentGatiBattlePartyDTO);

    protected override Node Layout() => Dialog(
        title: _Title = Heading("自由編成"),
        body: _container = Node.Create<GatiBattlePopContainerSkinSelect>(),
        buttons: [_NoButton = QuietButton("やめる"), _selectButton = PrimaryButton("決定")]);

    protected override void OnCreate()
    {
        base.OnCreate();
        _selectButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapSelect()).AddTo(this);
    }

    private void OnTapSelect()
    {
        _container.HideParticle();
        if (_container.TempGatiBattlePartyDto.ValidateAllPlayerSkin())
            ShowConfirmPartyPop(_container.TempGatiBattlePartyDto);
        else
            Open<PopupGatiBattleAlert>()?.OkEvent += _container.RefreshUI;
    }

    private void ShowConfirmPartyPop(GatiBattlePartyDTO party)
    {
        if (Open<PopupGatiBattleParty>() is not { } popup)
            return;

        // As the party is no sample, the confirmation works out its monster anew from the player's
        // rows and falls back to this party if that gives null.
        popup.Init(party, isSample: false);
        popup.NoEvent += _container.RefreshUI;
        popup.OkEvent += () =>
        {
            // Stores first and tells afterwards, because listeners such as
            // GatiBattlePopContainerPartySelect read the current party from GatiService.
            GatiService.UpdateCurrentGatiBattleParty(party);
            OkEvent?.Invoke();
        };
    }
}
