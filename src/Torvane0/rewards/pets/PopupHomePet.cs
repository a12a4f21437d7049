/*
 * Shows how long the home egg still needs and lets a video shorten the wait. Open supplies what
 * the video earns, and Init draws the view, repeats that at a fixed frame interval and sets up the
 * button. The state lives in the player profile, where LastEggGotAt marks the start of the wait.
 * Refresh derives the texts, gauge and button from it each time, so a video only has to change the
 * profile.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The timer of the home egg, with a video that shortens the wait.</summary>
public sealed class PopupHomePet : BasePopup
{
    private const int RefreshFrames = 60;

    private Slider _slider = null!;
    private Label _textTime = null!;
    private Label _textPt = null!;
    private Node _coolDown = null!;
    private Label _textRemainTime = null!;

    private static PlayerEntity Player => PlayerDatas.PlayerEntity;

    public static string Path() => ResourcesData.PopupPath + "PopupPet/PopupHomePet";

    public static PopupHomePet? Open()
    {
        var popup = Open<PopupHomePet>();
        popup?.Init(() =>
        {
            // Moving the start back counts as time already waited. With an interval of 300 and 100
            // elapsed, a reward of 50 lowers the remainder from 200 to 150.
            Player.LastEggGotAt -= (int)MasterDatas.GetParam("egg_timer_video_reward", 50);
            Player.LastEggVideoBonusPlayedAt = (long)MWUtil.Time.GetRunningNow();
        });
        return popup;
    }

    /// <summary>The profile is saved after <paramref name="onVideoPlayed"/>.</summary>
    public void Init(Action? onVideoPlayed)
    {
        Refresh();
        Observable.IntervalFrame(RefreshFrames).Subscribe(_ => Refresh()).AddTo(this);
        // Assigned and not added, so it replaces earlier OK handlers. The button is disabled at
        // once against a second tap, until a later Refresh works out its state again.
        OkEvent = () =>
        {
            _OkButton.Interactable = false;
            AnaLogType.EVW_Pet_Home.ShowRewardVideoAd(onVideoPlayed + CountVideo);
        };
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("青のたまご"),
        body: Column(
            Showcase(Picture("Textures/Egg/Normal", 176, 176).With(new Animator(Motion.Pulse))),
            Row(Line("ペットが生まれるまで あと"), _textTime = GoldText(size: Theme.TextTitle)).Gap(8),
            _slider = WashedGauge(height: 40).Holding(_textPt = Outlined().Filling()),
            Caption("1秒ごとに1ptたまるぞ")),
        buttons: [_OkButton = VideoButton().Wide(360)
            .Holding(_coolDown = Cover(_textRemainTime = Outlined(size: Theme.TextLarge)))],
        close: _NoButton = CloseButton());

    private static void CountVideo()
    {
        // Incremented before it is logged, so the first video is logged as 1.
        AnaLogType.EVW_Egg_Bonus.LogEvent(++Player.EggVideoBonusCount);
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
    }

    private void Refresh()
    {
        var now = MWUtil.Time.GetRunningNow();
        var interval = MasterDatas.GetParam("egg_timer", 300);
        // With an interval of 300 and 120 elapsed, 180 remain and the gauge stands at 120. Once
        // the wait is over the value turns negative, which the text clamps to 0.
        var remaining = (int)(interval - (now - Player.LastEggGotAt));
        _textTime.Text = $"{Math.Max(remaining, 0)}pt";
        _slider.ShowFilling(interval - remaining, interval);
        _textPt.Text = $"{$"{_slider.Value:00000}".Yellow()}/{interval:00000}";

        var coolDown = MWUtil.Time.GetRemainTime(
            MasterDatas.GetParam("egg_video_reward_interval", 60), Player.LastEggVideoBonusPlayedAt);
        // A video needs both a finished cooldown and an egg that is still waiting. The cover
        // always takes the opposite state, so it stays over the button of a finished egg, without
        // a countdown once the cooldown has passed.
        _OkButton.Interactable = coolDown < 0 && remaining > 0;
        _coolDown.Active = !_OkButton.Interactable;
        _textRemainTime.Text = coolDown > 0 ? $"残り{coolDown.ToRemainTimeStringMinSecOnly()}" : "";
        _OkButton.Node.Find("Icon")!.Active = coolDown < 1;
        OkText!.Text = coolDown < 1 ? $"{MasterDatas.GetParam("egg_timer_video_reward", 0)}ptゲット" : "";
    }
}
