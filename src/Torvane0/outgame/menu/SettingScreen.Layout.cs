namespace Torvane0.Outgame;

partial class SettingScreen
{
    private Slider _slBGM = null!;
    private Slider _slSE = null!;
    private Toggle _toggleNotification = null!;
    private Toggle _toggleGamePad = null!;
    private Toggle _toggleEventLog = null!;
    private Toggle _toggleVibration = null!;
    private Toggle _toggleEmotionWordPosition = null!;
    private Toggle _toggleNamePlate = null!;
    private Button _btnMigration = null!;
    private Button _btnInquiry = null!;
    private Button _btnRule = null!;
    private Button _btnLicense = null!;
    private Button _btnPrivacy = null!;

    protected override Node Layout() => ScreenFrame(Heading("設定"), ScrollColumn(
        Section("サウンド"),
        ListRow(Icon("Icons/Menu/Music"), Line("BGM").Wide(88), _slBGM = SliderBar().Named("Bgm").Growing()),
        ListRow(Icon("Icons/Menu/Sound"), Line("効果音").Wide(88), _slSE = SliderBar().Named("Se").Growing()),
        Section("プレイ"),
        Option("Bell", "通知", _toggleNotification = OnOffSwitch().Named("Notification")),
        Option("Vibration", "振動", _toggleVibration = OnOffSwitch().Named("Vibration")),
        Option("Human", "パッドを表示", _toggleGamePad = OnOffSwitch().Named("GamePad")),
        Option("History", "ログを表示", _toggleEventLog = OnOffSwitch().Named("EventLog")),
        Option("Words", "チャットの位置を変える", _toggleEmotionWordPosition = OnOffSwitch().Named("WordPosition")),
        Option("Name", "名前をかくす", _toggleNamePlate = OnOffSwitch().Named("NamePlate")),
        Section("サポート"),
        Link("Help", "あそびかた").With(new ButtonTutorial(TutorialType.Tutorial)),
        _btnMigration = Link("Transfer", "データ引き継ぎ"),
        _btnInquiry = Link("Mail", "お問い合わせ"),
        _btnRule = Link("Terms", "利用規約"),
        _btnPrivacy = Link("Eye", "プライバシーポリシー"),
        _btnLicense = Link("Copy", "ライセンス")).Gap(8));

    private static Node Option(string icon, string title, Node control) => ListRow(Icon("Icons/Menu/" + icon), Line(title), Spring(), control);

    private static Button Link(string icon, string title) => Tappable(Option(icon, title, Icon("UI/Icons/Right", 32)));
}
