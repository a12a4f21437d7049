/*
 * Opens the migration popup in the form that suits a PopupType and fills in its texts. Open picks
 * the template and may return null; the caller then calls Init with the same type, because the
 * labels that exist depend on the template. The switch methods at the end map types and errors to
 * templates and wording.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Every question, code and result of the transfer screen. It has four templates.</summary>
public sealed partial class PopupDataMigration : BasePopup
{
    public enum PopupType
    {
        Migrate,
        Confirmation,
        ResultMigrationId,
        ShowMigrationId,
        Success,
        Error,
        IdExpired,
    }

    public enum ErrorType
    {
        None,
        GenerateIdAPI,
        MigrationAPI,
        InvalidUserId,
        InvalidId,
        CountOver,
        PrepareSql,
        Upload,
        TooSmall,
    }

    public static PopupDataMigration? Open(PopupType type) => PM.I.Open<PopupDataMigration>(TemplateOf(type), AssetLoadType.Builtin, null);

    public void Init(PopupType type, string userId = "", string migrationId = "", ErrorType error = ErrorType.None)
    {
        // A null description, as for ResultMigrationId and Error, keeps the text that the layout
        // gave.
        _Description.Text = DescriptionOf(type) ?? _Description.Text;
        UserIdText?.Text = userId;
        PasswordText?.Text = migrationId;
        SubText?.Text = DetailOf(error);
        // An error without a detail, such as InvalidUserId, leaves the text empty and hides the
        // line.
        SubText?.SetActive(SubText.Text.Length > 0);
        // The failure layout speaks of a failed transfer, which does not fit when only issuing a
        // code failed.
        if (error == ErrorType.GenerateIdAPI)
        {
            _Title.Text = "　　通信エラーが発生しました。";
            _Description.Text = "通信エラーが発生しました。\nしばらくお待ち頂くか、\n通信環境が良いところで\n再度お試しください。";
        }

        // One tap on OK turns both buttons off, so a second tap cannot open another confirmation
        // or start another migration. Init does not arrange for them to come on again: the caller
        // has to hide the popup.
        if (type is PopupType.Migrate or PopupType.Confirmation)
            _OkButton.OnClick.AddListener(() => SetAllButtonEnabled(false));
    }

    public void SetAllButtonEnabled(bool isEnabled)
    {
        // Forms with a single button have no _NoButton, hence the null checks.
        _OkButton?.Interactable = isEnabled;
        _NoButton?.Interactable = isEnabled;
    }

    private static string TemplateOf(PopupType type) => type switch
    {
        PopupType.Migrate or PopupType.Confirmation => MigrationPopupAlert,
        PopupType.ResultMigrationId or PopupType.ShowMigrationId => MigrationPopupIssue,
        PopupType.Error => MigrationPopupError,
        _ => MigrationPopupSuccess,
    };

    private static string? DescriptionOf(PopupType type) => type switch
    {
        PopupType.Migrate => MasterDatas.GetWord("migrate_confirm_1", "データを引継ぎますか？\n\n※同じ引継ぎ情報は、\n一度だけ引継ぎが有効です。"),
        PopupType.Confirmation => MasterDatas.GetWord("migrate_confirm_2", "本当にデータを引継ぎますか？"),
        PopupType.ShowMigrationId => "発行済引き継ぎコードになります。\n新しい端末でコードを入力し\nデータを引きついでください。",
        PopupType.Success => "データの引き継ぎが完了しました。\nアプリを再起動してください",
        PopupType.IdExpired => "引き継ぎIDの有効期限が過ぎました",
        _ => null,
    };

    private static string DetailOf(ErrorType error) => error switch
    {
        ErrorType.MigrationAPI => "※通信エラーが発生しました。",
        ErrorType.InvalidId => "※入力された組み合わせは無効です。",
        ErrorType.CountOver => "※引き継ぎ可能回数を超えています。",
        ErrorType.PrepareSql => "※データベースの準備でエラーが発生しました。",
        ErrorType.Upload => "※DBのアップロードに失敗しています。",
        ErrorType.TooSmall => "※アップロードされたDBに異常があります。",
        _ => "",
    };
}
