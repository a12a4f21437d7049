/*
 * Draws the migration popup in four forms, chosen by the template path it is opened with. Each
 * factory method creates the popup with its own _layout, which Layout then calls; the path on the
 * class itself keeps the default, Notice. A form assigns only the labels it contains, so the
 * others remain null and Init has to allow for that.
 */
namespace Torvane0.Outgame.Popup;

[Template(MigrationPopupSuccess, BuiltIn = true)]
partial class PopupDataMigration
{
    private const string MigrationPopupAlert = "DataMigration/PopupCommon";
    private const string MigrationPopupIssue = "DataMigration/PopupIssued";
    private const string MigrationPopupSuccess = "DataMigration/PopupCommonSingle";
    private const string MigrationPopupError = "DataMigration/PopupError";

    private const float QuestionHeight = 144;

    /// <summary>
    /// The factories set it in the object initialiser, before Node.Create receives the popup, so
    /// that Layout finds the right form.
    /// </summary>
    private Func<PopupDataMigration, Node> _layout = popup => popup.Notice();
    /// <summary>
    /// Present only in Failure; the two labels below exist only in Issued.
    /// </summary>
    private Label? SubText;
    private Label? UserIdText;
    private Label? PasswordText;

    protected override Node Layout() => _layout(this);

    [Template(MigrationPopupAlert, BuiltIn = true)]
    private static Node CreateQuestion() => Node.Create(new PopupDataMigration { _layout = popup => popup.Question() });

    [Template(MigrationPopupIssue, BuiltIn = true)]
    private static Node CreateIssued() => Node.Create(new PopupDataMigration { _layout = popup => popup.Issued() });

    [Template(MigrationPopupError, BuiltIn = true)]
    private static Node CreateFailure() => Node.Create(new PopupDataMigration { _layout = popup => popup.Failure() });

    private Node Notice() => Dialog(
        title: _Title = Heading("データ引き継ぎ"),
        body: _Description = Paragraph(),
        buttons: [_OkButton = PrimaryButton()]);

    // Its two questions lie one upon the other, so they are equally tall.
    private Node Question() => Dialog(
        title: _Title = Heading("確認"),
        body: Column(Icon("Icons/Menu/Transfer", 112), _Description = Paragraph().Tall(QuestionHeight)),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = PrimaryButton("引継ぐ")]);

    /// <summary>
    /// The description given here is for a code just issued; Init replaces it when an earlier code
    /// is shown again.
    /// </summary>
    private Node Issued() => Dialog(
        title: _Title = Heading("引き継ぎコード"),
        body: Column(
            _Description = Paragraph("コードを発行しました。\n新しい端末で入力してください。"),
            Well(Caption("ユーザーID"), UserIdText = GoldText(size: Theme.TextTitle).Named("UserId")),
            Well(Caption("引き継ぎコード"), PasswordText = GoldText(size: Theme.TextTitle).Named("Code")),
            Caption("※ほかの人には教えないでください。")),
        buttons: [_OkButton = PrimaryButton()]);

    /// <summary>
    /// Init keeps this general sentence and puts the cause in SubText, except when issuing a code
    /// failed: then it rewrites title and description.
    /// </summary>
    private Node Failure() => Dialog(
        title: _Title = Heading(GlobalWord.CommonErrorTitle),
        body: Column(
            Icon("Icons/Menu/Warning", 96),
            _Description = Paragraph("引き継ぎできませんでした。"),
            SubText = Paragraph().Tinted(Theme.Rose)),
        buttons: [_OkButton = PrimaryButton()]);
}
