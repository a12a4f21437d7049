/*
 * Runs the transfer scene from start to close. OnStart wires the buttons and starts
 * CheckCodeAsync, which drops a stale code before it titles the create button; CreateAsync then
 * shows the live code or has DataMigrationManager generate one. Requests go through WhileBusy,
 * which locks the widgets meanwhile. The player's consent is recorded by AgreeButton being
 * switched off.
 */
using static Torvane0.Outgame.Popup.PopupDataMigration;

namespace Torvane0.Outgame;

/// <summary>The transfer scene: issues a code for this save, or redeems one in its place.</summary>
[Scene(nameof(SceneType.DataMigration), BuiltIn = true)]
public sealed partial class DataMigrationPresenter : Component
{
    private const int RemainingTimeSize = 24;

    private static DataMigrationManager Dmm => DataMigrationManager.I;

    private static bool HasLiveCode => Dmm.HasMigrationId && !Dmm.IsLocalMigrationIdExpired();

    protected override void OnStart()
    {
        PlayerDatas.ReloadAudioVolume();
        CreateButton.Interactable = false;
        Bind(CloseButton, Close);
        Bind(AgreeButton, () => (AgreeButton.Interactable, CreateButton.Interactable) = (false, true));
        Bind(CreateButton, () => CreateAsync().Forget());
        Bind(MigrateButton, AskToMigrate);
        Description.Text = MasterDatas.GetWord("migrate_description");
        AdService.HideFooterBanner();
        CheckCodeAsync().Forget();
    }

    private static void Close()
    {
        (DataMigrationManager.BackToLoading ? SceneType.Loading : SceneType.Outgame).Load();
        AdService.ShowFooterBanner();
    }

    private static void ShowPopup(PopupType type, Action? cb = null)
    {
        var popup = Open(type);
        popup?.Init(type, PlayerDatas.DataMigrationEntity.UserId, Dmm.GetMigrationId());
        // The callback is put in front, so it runs before the popup's own handler; a null one
        // leaves that handler as it was.
        popup?.OkEvent = cb + popup.OkEvent;
    }

    private static void ShowErrorPopup(ErrorType error) => Open(PopupType.Error)?.Init(PopupType.Error, error: error);

    private async Task CheckCodeAsync()
    {
        // One failed request may have set this long ago.
        if (CommonService.IsAirPlaneMode)
            await NTPClient.CheckMaintenanceWithLoading(Lifetime);
        // The check above may have changed the flag, so it is read again; the local code is
        // dropped only if the flag still stands.
        if (CommonService.IsAirPlaneMode)
            Dmm.ClearLocalMigrationId();
        if (Dmm.HasMigrationId && Dmm.IsLocalMigrationIdExpired())
        {
            ShowPopup(PopupType.IdExpired);
            Dmm.ClearLocalMigrationId();
        }

        UpdateButtonTitle();
        PlayerDatas.SaveAllDataAsync().Forget();
    }

    private void Bind(Button button, Action action) => button.OnClickAsObservableWithSE().Subscribe(_ => action()).AddTo(this);

    private async Task CreateAsync()
    {
        if (HasLiveCode)
            ShowPopup(PopupType.ShowMigrationId);
        else if (await WhileBusy(Dmm.GenerateMigrationIDAsync) == MigrationResult.Success)
            ShowPopup(PopupType.ResultMigrationId);
        else
            ShowErrorPopup(ErrorType.GenerateIdAPI);
        UpdateButtonTitle();
    }

    private async Task<MigrationResult> WhileBusy(Func<Task<MigrationResult>> work)
    {
        SetAllButtonEnabled(false);
        try
        {
            // Awaited inside the try, so the finally block runs when the work has ended, also by
            // an exception. Returning the bare task would unlock the buttons at once.
            return await CommonLoading.I.WhileAsync(work);
        }
        finally
        {
            SetAllButtonEnabled(true);
        }
    }

    private void UpdateButtonTitle()
    {
        // Worked out once per call, so the time shown does not count down by itself.
        var remaining = MWUtil.Time.GetDateTime(PlayerDatas.DataMigrationEntity.ExpirationTime) - MWUtil.Time.GetNowDateTime();
        CreateText.Text = HasLiveCode
            ? "発行済引き継ぎコードを確認\n" + $"期限切れまで: {remaining.ToRemainTimeString()}".Size(RemainingTimeSize)
            : "引き継ぎコードを発行";
    }

    private void SetAllButtonEnabled(bool enabled)
    {
        CloseButton.Interactable = MigrateButton.Interactable = InputUserId.Interactable = InputPassword.Interactable = enabled;
        // Unlocking must not bypass consent: with enabled true, Create stays off while AgreeButton
        // can still be tapped, and comes on once it has been.
        CreateButton.Interactable = enabled && !AgreeButton.Interactable;
    }
}
