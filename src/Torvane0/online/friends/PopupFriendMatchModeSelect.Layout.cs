namespace Torvane0.Outgame.Popup;

partial class PopupFriendMatchModeSelect
{
    private Button _roomCreateButton100 = null!;
    private Button _roomCreateButtonDravikFive = null!;
    private Button _roomCreateButtonGati = null!;
    private Button _roomCreateButtonWolf = null!;
    private Button _roomJoinButton = null!;
    private InputField _idInputField = null!;
    private Label _serverStsteTextObject = null!;
    private Label _appVersion = null!;
    private Node _gatiLockPanel = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("フレンド対戦"),
        body: Column(
            Section("ルームを作る"),
            GridOf(
                2,
                new(244, 152),
                _roomCreateButton100 = ModeButton(VorgelGameMode.Vs100),
                _roomCreateButtonDravikFive = ModeButton(VorgelGameMode.DravikFive),
                _roomCreateButtonGati = ModeButton(VorgelGameMode.Gati).Holding(_gatiLockPanel = Cover(Icon("Lock"))),
                _roomCreateButtonWolf = ModeButton(VorgelGameMode.Wolf)).Gap(Theme.Gap),
            _serverStsteTextObject = Caption("ただいまルームを作成できません").Tinted(Theme.Rose),
            Section("ルームに入る"),
            Row(_idInputField = TextField("ルームIDを入力").Named("RoomId").Growing(), _roomJoinButton = SmallButton("参加").Named("Join")),
            _appVersion = Caption()),
        close: _NoButton = CloseButton());

    private static Button ModeButton(VorgelGameMode mode) =>
        Tappable(Card(Icon($"Icons/Mode/{mode}", 80), Outlined(mode.Title()!)).Gap(0).Padded(12)).Named($"Create{mode}");
}
