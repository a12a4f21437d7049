/*
 * Redeems a code from another device, which replaces this device's save. AskToMigrate asks twice,
 * then MigrateAsync sends the typed user ID and code. A success leads to a popup whose OK quits
 * the app, a rejection to Refuse, which shows the error and empties both fields.
 */
using static Torvane0.Outgame.Popup.PopupDataMigration;

namespace Torvane0.Outgame;

partial class DataMigrationPresenter
{
    /// <summary>
    /// An expired code is reported as an invalid one, and a result without a case of its own as a
    /// communication error.
    /// </summary>
    private static ErrorType ErrorOf(MigrationResult result) => result switch
    {
        MigrationResult.ErrorInvalidId or MigrationResult.ErrorExpired => ErrorType.InvalidId,
        MigrationResult.ErrorPrepareSql => ErrorType.PrepareSql,
        MigrationResult.ErrorCountOver => ErrorType.CountOver,
        MigrationResult.ErrorOnUpload => ErrorType.Upload,
        MigrationResult.ErrorOnValidateSize => ErrorType.TooSmall,
        _ => ErrorType.MigrationAPI,
    };

    /// <summary>The save came with the other device's master tables, so the next launch must fetch them all.</summary>
    private static void QuitWithNewSave()
    {
        GameMasterFile.ForgetLocalVersions();
        App.Quit();
    }

    private void AskToMigrate()
    {
        var question = Open(PopupType.Migrate);
        question?.Init(PopupType.Migrate);
        question?.OkEvent = () =>
        {
            var confirmation = Open(PopupType.Confirmation);
            confirmation?.Init(PopupType.Confirmation);
            // The question's own buttons went dead when its OK was tapped, so cancelling here must
            // close it too.
            confirmation?.NoEvent += () => question.Hide();
            confirmation?.OkEvent = () =>
            {
                question.Hide();
                confirmation.Hide(() => MigrateAsync().Forget());
            };
        };
    }

    private async Task MigrateAsync()
    {
        var (userId, code) = (InputUserId.Text.Trim(), InputPassword.Text.Trim());
        // Blank input, spaces included, is refused before any request and leaves the fields as
        // typed. If both are blank, the user ID is the one reported.
        if (userId.Length == 0 || code.Length == 0)
            ShowErrorPopup(userId.Length == 0 ? ErrorType.InvalidUserId : ErrorType.InvalidId);
        else if (await WhileBusy(() => Dmm.Migrate(userId, code)) is var result && result.IsSuccess())
            ShowPopup(PopupType.Success, QuitWithNewSave);
        else
            Refuse(ErrorOf(result));
    }

    private void Refuse(ErrorType error)
    {
        ShowErrorPopup(error);
        ClearEditBox();
    }

    private void ClearEditBox() => InputUserId.Text = InputPassword.Text = "";
}
