namespace Torvane0.Outgame.Popup;

/// <summary>Where a change of party begins: the player picks the monster to become.</summary>
public sealed class PopupGatiBattlePartySelect : BasePopup
{
    private GatiBattlePopContainerPartySelect _container = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupGati/PopupGatiBattlePartySelect";

    public void Init() => _container.Init();

    protected override Node Layout() => Dialog(
        title: _Title = Heading("変身先を選ぶ"),
        body: _container = Node.Create<GatiBattlePopContainerPartySelect>(),
        buttons: [_OkButton = QuietButton()]);
}
