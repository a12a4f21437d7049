/*
 * Builds the settings list in three sections: sound, play and support. Layout creates each control
 * and stores it in a field as it goes, and Init in the other half of the class gives the controls
 * their values and actions. Layout must therefore run before Init.
 */
namespace Torvane0.Outgame;

partial class SettingScreen
{
    private Slider slBGM = null!;
    private Slider slSE = null!;
    private Toggle toggleNotification = null!;
    private Toggle toggleGamePad = null!;
    private Toggle toggleEventLog = null!;
    private Toggle toggleVibration = null!;
    /// <summary>
    /// On means that the words are moved from their usual place.
    /// </summary>
    private Toggle toggleEmotionWordPosition = null!;
    /// <summary>
    /// On hides the name plates, so the switch reads the opposite way to its field name.
    /// </summary>
    private Toggle toggleNamePlate = null!;
    private Button btnTutorial = null!;
    private Button btnMigration = null!;
    private Button btnInquiry = null!;
    private Button btnRule = null!;
    private Button btnLicense = null!;
    private Button btnPrivacy = null!;

    protected override Node Layout() => ScreenFrame(Heading("設定"), ScrollColumn(
        Section("サウンド"),
        ListRow(Icon("Icons/Menu/Music"), Line("BGM").Aligned(Anchor.Left).Wide(88), slBGM = SliderBar().Named("Bgm").Growing()),
        ListRow(Icon("Icons/Menu/Sound"), Line("効果音").Aligned(Anchor.Left).Wide(88), slSE = SliderBar().Named("Se").Growing()),
        Section("プレイ"),
        Option("Bell", "通知", toggleNotification = OnOffSwitch().Named("Notification")),
        Option("Vibration", "振動", toggleVibration = OnOffSwitch().Named("Vibration")),
        Option("Pad", "パッドを表示", toggleGamePad = OnOffSwitch().Named("GamePad")),
        Option("History", "ログを表示", toggleEventLog = OnOffSwitch().Named("EventLog")),
        Option("Words", "ワードの位置を変える", toggleEmotionWordPosition = OnOffSwitch().Named("WordPosition")),
        Option("Name", "名前をかくす", toggleNamePlate = OnOffSwitch().Named("NamePlate")),
        Section("サポート"),
        btnTutorial = Link("Help", "あそびかた"),
        btnMigration = Link("Transfer", "データ引き継ぎ"),
        btnInquiry = Link("Mail", "お問い合わせ"),
        btnRule = Link("Terms", "利用規約"),
        btnPrivacy = Link("Eye", "プライバシーポリシー"),
        btnLicense = Link("Copy", "ライセンス")).Gap(8));

    /// <summary>
    /// The icon is a bare name under Icons/Menu, so "Bell" loads "Icons/Menu/Bell". The spring
    /// pushes the control to the far end of the row.
    /// </summary>
    private static Node Option(string icon, string title, Node control) =>
        ListRow(Icon("Icons/Menu/" + icon), Line(title), Spring(), control);

    /// <summary>
    /// Reuses the option row with an arrow as its control, and makes the whole row tappable.
    /// </summary>
    private static Button Link(string icon, string title) => Tappable(Option(icon, title, Icon("UI/Icons/Right", 32)));
}
