/*
 * Builds its dialogs through Show and ShowList and leaves what follows to the button callbacks.
 * Only the forced app update waits for the answer; the others return once the dialog is opened.
 * The download failure and the blue ball question use the private helpers at the end to change
 * scene or screen.
 */
namespace Torvane0.Outgame.Popup;

// The ready-made dialogs that several features share.
partial class PopupCommon
{
    private const int ForceUpdateTimeout = 100;

    /// <summary>Maintenance has had its own notice by now.</summary>
    public static void ShowServerErrorWithCode(LoadingResultType result)
    {
        if (result == LoadingResultType.InMaintenance)
            return;
        // Development builds show the name and others the number, so Error reads "Error" or "4".
        var code = ApplicationExtension.IsDev ? $"{result}" : $"{(int)result}";
        Show(GlobalWord.ServerErrorTitleDefault, $"{GlobalWord.ServerErrorDescriptionDefault} -{code}", GlobalWord.Close);
    }

    public static void ShowPopupRefreshMasterData()
    {
        var text = MasterDatas.GetWord("master_udpate_pop_content", "新しいデータがあります\nダウンロードを開始します");
        // Outside production, and only if new versions are listed, the text gains a line such as
        // 1,2,3,4→5,6: the player's four versions, then the new ones.
        if (!ApplicationExtension.IsPrd && MasterDatas.TmpUpdateMasterVersions is [_, ..] versions)
        {
            var player = PlayerDatas.PlayerEntity;
            text += $"\n{player.Game1Version},{player.Game2Version},{player.Game3Version},{player.Game4Version}"
                + $"→{string.Join(',', versions)}";
        }

        var title = MasterDatas.GetWord("master_update_pop_title", "データ更新");
        var popup = Show(title, text, "", GlobalWord.OK, () => MWGameManager.FetchMasterDatas().Forget());
        // The autopilot answers in the player's place: once the dialog has been shown it runs the
        // OK event, which starts the fetch.
        if (DebugService.AutoPilot.IsNow)
            popup?.Show(() => popup.OkEvent?.Invoke());
        AdService.HideRectangleBanner();
    }

    /// <summary>Its one button leads somewhere safe, or ends the game when even the first scene cannot go on.</summary>
    public static void ShowPopupDownloadFailed()
    {
        CommonService.IsAirPlaneMode = true;
        CommonLoading.I.HideAsync().Forget();
        // A failure during a bundle download leads to the title; otherwise the button goes back
        // one scene.
        if (AssetBundleResources.IsDownloadingAssetBundle)
        {
            var text = MasterDatas.GetWord("error_on_resource_dl", "データのダウンロード中にエラーが発生しました\nタイトルに戻ります");
            Tell(text, GlobalWord.OK, () => LoadingSceneManager.Instance?.TransitionTo<TopScreen>());
            return;
        }

        Tell(GlobalWord.FailNetworkConnectWord, GlobalWord.Close, RetreatOneScene);

        static void Tell(string text, string button, Action onClosed) =>
            CommonLoading.I.GiveWayToAsync(Show(GlobalWord.ServerErrorTitleDefault, text, button, onClosed)).Forget();
    }

    /// <summary>True when the player chose to update. After the time-out it is false, and the dialog stays.</summary>
    public static async Task<bool> ShowAlertForceUpdateAppIfNeeded()
    {
        // Without a version entry, or when the current version passes the check against the
        // minimum, no dialog opens and the answer is false.
        if (MasterDatas.VersionEntity is not { } version
            || MWUtil.Time.IsUnlockTargetAppVer(version.MinVersion(), CommonService.CurrentAppVersion))
            return false;

        // Null means no answer yet. Either button ends the wait by setting it; after a time-out it
        // is still null, which the comparison below turns into false.
        bool? isUpdating = null;
        // In production the No text is empty; elsewhere it offers to skip, which answers false.
        Show("", GlobalWord.ForceUpdateWord, ApplicationExtension.IsPrd ? "" : "スキップ", GlobalWord.OK, Update, () => isUpdating = false);
        await UniTaskExtension.WaitUntil(() => isUpdating is not null, "PopupForceUpdate", ForceUpdateTimeout);
        return isUpdating == true;

        void Update()
        {
            Device.OpenUrl(version.ForceUpdateLink());
            isUpdating = true;
        }
    }

    /// <summary>Tells a suspended player why, and leads back to the title.</summary>
    public static void ShowErrorIfBanned()
    {
        // The row is sought by the old player id. With no row, or one whose description is empty,
        // nothing is shown.
        var ban = MasterDatas.List<NgUserEntity>().Find(row => row.PlayerId == PlayerDatas.PlayerEntity.OldPlayerId);
        if (ban is { Description.Length: > 0 })
            Show("アカウント停止", ban.Description, "", GlobalWord.OK, () => SceneType.Loading.Load());
    }

    public static void ShowBlueBallOverflow(Action? onTapOk, Action? onTapNg)
    {
        // The choices stand in the order decline, gacha, accept. The middle one is added only
        // while a blue ball gacha term is unlocked, so the list has two or three.
        List<PopupCommonButtonData> choices = [new(MasterDatas.GetWord("popup_ball_overflow_ng"), onTapNg, Tone.Violet)];
        if (MasterDatas.List<BlueBallGachaTermEntity>().Exists(term => MasterDatas.IsUnlock(term)))
            choices.Add(new(MasterDatas.GetWord("popup_ball_overflow_to_gacha", "青玉ガチャへ"), GoToBlueBallGacha));
        choices.Add(new(MasterDatas.GetWord("popup_ball_overflow_ok"), onTapOk, Tone.Amber));
        // Holds the clock by hand, so that day and terms stay put while the player decides.
        ShowList(MasterDatas.GetWord("popup_ball_overflow_title"), MasterDatas.GetWord("popup_ball_overflow_content"), [.. choices])
            ?.HoldClock();
    }

    /// <summary>Either button runs <paramref name="onCloseCb"/>.</summary>
    public static void ShowReview(Action? onCloseCb)
    {
        Action openStore = () => Device.OpenUrl(MasterDatas.GetWord("review_url_android"));
        // The joined delegate opens the store and then runs onCloseCb; if that is null, it just
        // opens the store.
        Show("", "アプリの気に入った所を\nレビューに書きませんか？", GlobalWord.Close, "レビューする", openStore + onCloseCb, onCloseCb);
    }

    /// <summary>
    /// A match falls back to Outgame, Outgame to Loading, and Loading quits the app; in any other
    /// scene nothing happens.
    /// </summary>
    private static void RetreatOneScene()
    {
        if (SceneType.Ingame.IsNow())
            SceneType.Outgame.Load();
        else if (SceneType.Outgame.IsNow())
            SceneType.Loading.Load();
        else if (SceneType.Loading.IsNow())
            App.Quit();
    }

    private static void GoToBlueBallGacha()
    {
        // Popups live on their own canvas, so they are told to close here; the transition does not
        // wait for their fade.
        PM.I.HideAllAsync().Forget();
        // The parameter is the number of current terms: with 5 of them it is 5, one past the last
        // zero-based index.
        OutgameScreenType.Gacha.TransitionWithParams([GachaService.GetCurrentGachaTerms().Count]);
    }
}
