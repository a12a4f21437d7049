/*
 * Shows shared widgets and dialogs, and holds the helpers that display them. One Show lays nodes
 * on a canvas and the other loads the out-game scene on a chosen screen. The dialog pages pass an
 * opening action to Over, which draws a backdrop before running it.
 */
namespace Torvane0.Playtest;

/// <summary>The shared dialogs and screens, and ways for other pages to show theirs.</summary>
internal static class UiPages
{
    /// <summary>Puts pieces on a canvas that covers the screen.</summary>
    public static void Show(params ReadOnlySpan<Node?> pieces) => Canvas.Create("Gallery", DrawSpace.Camera, children: pieces);

    /// <summary>Opens the out-game scene on a screen.</summary>
    public static void Show(OutgameScreenType screen)
    {
        // The screen type is a static that must be set before the load, since the scene name alone
        // does not say which screen to open.
        OutgameScreenManager.InitializedScreenType = screen;
        Scene.Load(nameof(SceneType.Outgame));
    }

    [Gallery("widgets/small")]
    public static void Widgets(ScriptRun run)
    {
        // These two are kept in variables because their state is set before they join the column.
        var (dots, covered) = (Node.Create<PageControl>(), Node.Create(new ButtonCovered(PrimaryButton("挑戦する"))));
        // Six cells carry the badge values 0 to 5, so one row shows the range.
        dots.Data.Value = new PageControlData(2, [.. Enumerable.Range(0, 6).Select(badge => new PageControlCellData(false, badge))]);
        covered.interactable = false;
        Show(ScreenFrame(Heading("ウィジェット"), Column(
            Node.Create<UserLevelGauge>(),
            dots,
            covered,
            Tappable(ListRow(Icon("Icons/Menu/Crown", 64), Line("試練の塔"), Node.Create(new LockMask(LockMaskType.Over_Lv15)))))));
    }

    [Gallery("dialogs/PopupCommon")]
    public static void Question() => Over(() => PopupCommon.Show("確認", "マッチングをやめて\nホームに戻りますか？", GlobalWord.Cancel, GlobalWord.OK, null));

    [Gallery("dialogs/PopupCheck")]
    public static void Download() =>
        Over(() => BasePopup.Open<PopupCheck>()!.Init("ダウンロード", "12.4MBのデータを\nダウンロードします", GlobalWord.Cancel, GlobalWord.OK, null, null));

    [Gallery("dialogs/PopupComplete")]
    public static void Downloaded() =>
        Over(() => BasePopup.Open<PopupComplete>()!.Init("完了", "ダウンロードが終わりました", "", GlobalWord.OK, null, null));

    [Gallery("dialogs/server-error")]
    public static void ServerError() => Over(() => PopupCommon.ShowServerErrorWithCode(LoadingResultType.Error));

    [Gallery("dialogs/review")]
    public static void Review() => Over(() => PopupCommon.ShowReview(null));

    /// <summary>
    /// Forty copies of a 15-character sentence make 600 characters of body text.
    /// </summary>
    [Gallery("dialogs/long-text")]
    public static void LongText() =>
        Over(() => PopupCommon.ShowAlertPop("とても長い題名のお知らせです", string.Concat(Enumerable.Repeat("長い文章はスクロールできます。", 40))));

    [Gallery("dialogs/PopupCommonButton")]
    public static void BallOverflow(ScriptRun run) => Over(() => PopupCommon.ShowBlueBallOverflow(null, null));

    /// <summary>
    /// The task is not awaited, so the page returns while the loading display runs. Turning
    /// KeepAcrossScenes off lets the shared instance go when the scene changes.
    /// </summary>
    [Gallery("dialogs/CommonLoading")]
    public static void Loading() => Over(() =>
    {
        var loading = CommonLoading.I;
        loading.ShowAsync().Forget();
        loading.Node.KeepAcrossScenes = false;
    });

    public static void Over(Action open)
    {
        Show(Backdrop());
        open();
    }
}
