/*
 * Offers wolf-pass points for a video and reports the end to the caller. The callback runs at once
 * if the popup does not open, on a refusal through NoEvent, as the second callback of the ad call,
 * or through the reward service after the points have been granted.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Offers wolf-pass points for a video.</summary>
public sealed class PopupSpecialChanceWolf : BasePopup
{
    public static string Path() => $"{DirectoryType.Prefabs}/{Prefabs.PathOutgameWolf}SpecialChanceWolf";

    /// <summary><paramref name="onCloseCb"/> runs once, however the offer ends.</summary>
    public static void Create(Action? onCloseCb)
    {
        if (Open<PopupSpecialChanceWolf>() is not { } popup)
        {
            onCloseCb?.Invoke();
            return;
        }

        var points = (int)MasterDatas.GetParam("pop_wp_bonus_value", 150);
        popup.Title.Text = MasterDatas.GetWord(
            "wolf_special_bonus_title",
            $"あと少しでウルフパスがレベルUPする\nそんなあなたへ...\n\n今なら動画視聴で{$"WP{points}pt".Yellow()}が\n獲得できるボーナスチャンス！");
        // The points are captured here, so the amount granted is the one the default text
        // promises.
        popup.OkEvent += () => AnaLogType.EVW_Wolf_point.ShowRewardVideoAdToEnd(() => Grant(points, onCloseCb), onCloseCb);
        popup.NoEvent += onCloseCb;
    }

    /// <summary>
    /// The title field is bound to the paragraph in the body, so the long text from Create lands
    /// below the fixed heading.
    /// </summary>
    protected override Node Layout() => Dialog(
        title: Heading("ボーナスチャンス"),
        body: Column(Showcase(Icon("Icons/Reward/WolfProgress", 144)), _Title = Paragraph()),
        buttons: [_NoButton = QuietButton(), _OkButton = VideoButton("動画視聴")]);

    private static void Grant(int points, Action? onCloseCb) => RewardApplyService.ApplyAndShowResultIfEnable(
        RewardType.WolfProgress,
        [points],
        onCloseCb).Forget();
}
