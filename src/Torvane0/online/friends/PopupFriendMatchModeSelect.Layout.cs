/*
 * Builds the dialog of the mode selection and keeps hold of the controls in it. Layout assigns
 * these fields while it puts the tree together, so it must have run before OnCreate binds taps and
 * RefreshUIs switches buttons and lock panels.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupFriendMatchModeSelect
{
    private Button roomCreateButton100 = null!;
    private Button roomCreateButtonDravikFive = null!;
    private Button _roomCreateButtonGati = null!;
    private Button _roomCreateButtonWolf = null!;
    private Button roomJoinButton = null!;
    private InputField idInputField = null!;
    private Label serverStsteTextObject = null!;
    private Label appVersion = null!;
    /// <summary>
    /// Covers that lie over their mode's button. RefreshUIs shows each one while its mode is
    /// locked; the other two modes have none.
    /// </summary>
    private Node _dravikFiveLockPanel = null!;
    private Node _gatiLockPanel = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("フレンド対戦"),
        body: Column(
            Section("ルームを作る"),
            GridOf(
                2,
                new(244, 152),
                roomCreateButton100 = ModeButton(VorgelGameMode.Vs100),
                roomCreateButtonDravikFive = ModeButton(VorgelGameMode.DravikFive).Holding(_dravikFiveLockPanel = Cover(Icon("Lock"))),
                _roomCreateButtonGati = ModeButton(VorgelGameMode.Gati).Holding(_gatiLockPanel = Cover(Icon("Lock"))),
                _roomCreateButtonWolf = ModeButton(VorgelGameMode.Wolf)).Gap(Theme.Gap),
            serverStsteTextObject = Caption("ただいまルームを作成できません").Tinted(Theme.Rose),
            Section("ルームに入る"),
            Row(idInputField = TextField("ルームIDを入力").Named("RoomId").Growing(), roomJoinButton = SmallButton("参加").Named("Join")),
            appVersion = Caption()),
        close: _NoButton = CloseButton());

    /// <summary>
    /// The mode's own name picks the icon and names the node: Wolf gives "Icons/Mode/Wolf" and
    /// "CreateWolf". Renaming a mode therefore needs the icon renamed too. A mode passed here must
    /// have a title.
    /// </summary>
    private static Button ModeButton(VorgelGameMode mode) =>
        Tappable(Card(Icon($"Icons/Mode/{mode}", 80), Outlined(mode.Title()!)).Gap(0).Padded(12)).Named($"Create{mode}");
}
