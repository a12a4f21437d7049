/*
 * Builds the screen of the transfer scene: the upper card issues a code for this device's save,
 * the lower one takes another device's user ID and code. Layout stores the widgets in fields as it
 * creates them, and OnStart, which needs them, binds the buttons and fills the description.
 */
namespace Torvane0.Outgame;

partial class DataMigrationPresenter
{
    private Button CloseButton = null!;
    private Button AgreeButton = null!;
    private Button CreateButton = null!;
    /// <summary>
    /// Created without text; UpdateButtonTitle writes it, since the wording depends on whether
    /// there is a live code.
    /// </summary>
    private Label CreateText = null!;
    private Button MigrateButton = null!;
    private InputField InputUserId = null!;
    private InputField InputPassword = null!;
    private Label Description = null!;

    protected override Node Layout() => Canvas.Create("UICanvas", children: ScreenFrame(
        Heading("データ引き継ぎ"),
        ScrollColumn(
            Section("このデータを別の端末へ"),
            Card(
                Description = Paragraph().Aligned(Anchor.Left),
                AgreeButton = SecondButton("同意する").Wide(456),
                CreateButton = FaceButton(Tone.Amber, CreateText = Outlined(size: Theme.TextLarge)).Sized(456, 112).Named("Create"))
                .Gap(Theme.Gap),
            Section("別の端末のデータをここへ"),
            Card(
                InputUserId = TextField("ユーザーID").Stretched().Named("InputUserId"),
                InputPassword = TextField("引き継ぎコード").Stretched().Named("InputPassword"),
                Caption("※この端末のデータは上書きされます。"),
                MigrateButton = SecondButton("データを引き継ぐ").Wide(456).Named("Migrate"))
                .Gap(Theme.Gap)),
        back: CloseButton = BackButton(),
        backdrop: "Backgrounds/Menu"));
}
