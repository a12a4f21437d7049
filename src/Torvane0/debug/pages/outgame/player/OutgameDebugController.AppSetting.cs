/*
 * Fills the app settings and notification pages: data transfer, app version, airplane mode, push
 * registration, rating and the advertising id. Entries that open a popup are wrapped in Closing,
 * and expiring the transfer id asks for confirmation first.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryAppSetting(MWDebugMenuList menu)
    {
        menu.AddItem("データ引き継ぎIDを有効期限切れにする", () => Confirm("データ引き継ぎIDを有効期限切れにしますか？", () =>
        {
            // An expiry time of 0 is in the past, so the id counts as expired once saved.
            PlayerDatas.DataMigrationEntity.ExpirationTime = 0;
            Save<PlayerDataMigrationEntity>();
        }));
        menu.AddSwitch("強制機内モード扱いにする", () => CommonService.IsAirPlaneMode);
        // On means the address equals the production one. Switching off writes the development
        // address, whatever was set before.
        menu.AddToggleItem("引き継ぎの向き先を本番にする(危険)", DataMigrationData.ApiUrl == DataMigrationData.ApiUrlPrd,
            isOn => DataMigrationData.ApiUrl = isOn ? DataMigrationData.ApiUrlPrd : DataMigrationData.ApiUrlDev);
        menu.AddItem("強制プッシュ通知登録", () => NotiService.SetIsSubscribeAsync(true).Forget());
        menu.AddField("アプリバージョンを書き換える", () => CommonService.CurrentAppVersion);
        menu.AddSwitch("リソースエラーポップ非表示", () => DebugService.CanSkipShowResourceLoadErrorAlert);
        // The advertising id entry is added on iOS only.
        if (ApplicationExtension.Is_iOS)
            menu.AddItem("IDFA確認", Closing(() => CheckAdvertisingIdAsync().Forget()));
        menu.AddItem("レーティング導線表示", Closing(() => RatingService.Show(null)));
        // The audio manager may not exist yet, and then nothing happens.
        menu.AddItem("オーディオ再生停止", () => GAM.I?.StopBGM());
    }

    private static void SetCategoryNotification(MWDebugMenuList menu) => menu.AddItem("通知セット", () => NotiService.SetNoti([10, 15, 20]));

    private static async Task CheckAdvertisingIdAsync()
    {
        const string Title = "IDFA";
        // In the editor fixed texts fill the popup, so its layout can be checked without a device.
        // On a device the id is awaited first and the permission read after it, as tuple parts run
        // from left to right.
        var (id, isTracking, error) = ApplicationExtension.IsEditor
            ? ("**広告IDが入ります**", true, "**エラー内容**")
            : (await Device.Tracking.GetAdvertisingIdAsync(), Device.Tracking.IsAuthorized, "");
        var text = $"advertisingId: {id}\ntrackEnabled: {isTracking}\nerror: {error}";
        // If no popup opens, Init is skipped. The body is escaped because its line breaks and
        // spaces would not survive in a mail address.
        BasePopup.Open<PopupInfoNewsDetail>()?.Init(Title, text, GlobalWord.Close, "メール", onNoCb: null,
            onYesCb: () => Device.OpenMail($"mailto:{ContactUtil.MAIL_ADRESS}?subject={Title}&body={Uri.EscapeDataString(text)}"));
    }
}
