/*
 * Connects the settings controls to the player's data and to the services that act on it. OnCreate
 * leaves Init to the master data callback, and Init binds each control to its stored value. A
 * switch applies its change and saves straight away, while a slider only applies it and leaves
 * saving to OnDestroy.
 */
namespace Torvane0.Outgame;

/// <summary>The player's settings, each in effect at once. Switches are saved as they change, and volumes on leaving.</summary>
[Prefab(PrefabsType.Setting)]
public sealed partial class SettingScreen : OutgameBaseScreen
{
    private static PlayerEntity Player => PlayerDatas.PlayerEntity;

    /// <summary>
    /// Bind adds listeners and does not replace them, so a second call on the same screen would
    /// make every switch act twice.
    /// </summary>
    public void Init()
    {
        // This switch hands its value to NotiService, where the others below write to the player
        // directly.
        Bind(toggleNotification, Player.EnableNoti, isOn => NotiService.SetIsSubscribeAsync(isOn).Forget());
        Bind(toggleGamePad, Player.IsGamePadVisible, isOn => Player.IsGamePadVisible = isOn);
        Bind(toggleEventLog, Player.IsEventLogVisible, isOn => Player.IsEventLogVisible = isOn);
        Bind(toggleVibration, Player.IsEnableVibration, isOn => Player.IsEnableVibration = isOn);
        Bind(toggleEmotionWordPosition, Player.IsEmotionWordPositionChanged, isOn => Player.IsEmotionWordPositionChanged = isOn);
        Bind(toggleNamePlate, Player.IsInvisibleNamePlate, isOn => Player.IsInvisibleNamePlate = isOn);
        // The volume is stored inside the conditional call, so without a GAM.I neither the sound
        // nor the stored value changes.
        Bind(slBGM, Player.BgmVolume, volume => GAM.I?.SetBGMVolume(Player.BgmVolume = volume));
        Bind(slSE, Player.SeVolume, volume => GAM.I?.SetSeVolume(Player.SeVolume = volume));

        btnMigration.OnClick.RefreshListenerWithSE(() =>
        {
            SceneType.DataMigration.Load();
            DataMigrationManager.BackToLoading = false;
        });
        btnTutorial.OnClick.RefreshListenerWithSE(() => TutorialType.Tutorial.ShowPopupAsync(isAlwaysShowButton: true).Forget());
        btnRule.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(MasterDatas.GetWord("url_rule")));
        btnLicense.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(MasterDatas.GetWord("url_license")));
        btnPrivacy.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(MasterDatas.GetWord("privacy_policy_url")));
        btnInquiry.OnClick.RefreshListenerWithSE(() => PopupInfoNewsDetail.OpenContactAsync(""));
    }

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, Init);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Leaving before the player data has loaded must not save anything.
        if (PlayerDatas.HasInit)
            Save();
    }

    private static void Save() => PlayerDatas.SaveAsync<PlayerEntity>().Forget();

    private static void Bind(Toggle toggle, bool isOn, Action<bool> apply)
    {
        // The value is set before the listener is added, so showing the stored state neither
        // clicks nor saves.
        toggle.IsOn = isOn;
        toggle.OnValueChanged.AddListener(value =>
        {
            GAM.I?.PlayButtonSeAsync().Forget();
            apply(value);
            Save();
        });
    }

    /// <summary>
    /// Dragging raises many changes, so this one neither plays a sound nor saves.
    /// </summary>
    private static void Bind(Slider slider, float volume, Action<float> apply)
    {
        slider.Value = volume;
        slider.OnValueChanged.AddListener(apply);
    }
}
