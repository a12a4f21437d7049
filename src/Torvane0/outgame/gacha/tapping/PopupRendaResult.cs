/*
 * Shows the count of the round just played next to the term's best score, both read from
 * ConsecutiveTapService once, in OnCreate. The video button and the note exclude each other, and
 * the OnRewardVideoShown setter switches between them. The popup starts with the note, and a
 * caller that assigns a callback turns it into the offer. After the video the callback runs and
 * the popup hides.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The score of a tapping round, with the offer of extra seconds for a video.</summary>
public sealed class PopupRendaResult : BasePopup, IPopupConsecutiveTap
{
    private const float ScoreSize = 136;
    private const int LoggedScoreStep = 100;

    private Label _textThisTime = null!;
    private Label _textRecord = null!;
    private Button _button = null!;
    private Label _noti = null!;
    private Action? _onRewardVideoShown;

    /// <summary>Starts the extra round; while there is none, a note takes the place of the offer.</summary>
    public Action? OnRewardVideoShown
    {
        get => _onRewardVideoShown;
        set
        {
            _onRewardVideoShown = value;
            _button.SetActive(value is not null);
            _noti.SetActive(value is null);
        }
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("連打の結果"),
        body: Column(
            Showcase(_textThisTime = Outlined(size: ScoreSize).Tinted(Color.White)),
            Pill(Icon("Icons/Menu/Crown"), Line("最高記録"), _textRecord = GoldText(size: Theme.TextBody)).Tall(64),
            _button = VideoButton(),
            _noti = Paragraph()),
        buttons: [_OkButton = PrimaryButton()]);

    protected override void OnCreate()
    {
        base.OnCreate();
        var (term, count) = (ConsecutiveTapService.CurrentGachaTerm, ConsecutiveTapService.TapCount);
        var (param, best) = (term.TapParam(), ConsecutiveTapService.GetCurrentPlayerData(term?.id ?? 0).MaxScore);
        var (step, max) = (param?.GetTextColorType(count) ?? ConsecutiveTapTextColorType.Normal, param.MaxTapScore());

        (_textThisTime.Text, _textThisTime.Gradient) = ($"{count:000}" + "回".Size(100), step.ColorGradient());
        _textRecord.Text = $"{best}".Size(40) + "回";
        _noti.Text = "※連打挑戦は" + "毎日1回".Red() + (best < max ? "\n明日も挑戦して\n" + $"最高{max}回".Red() + "を目指そう" : "\n明日も挑戦できるぞ");
        _button.Label!.Text = "連打時間＋" + $"{ConsecutiveTapScreen.ExtraSeconds}".Size(36) + "秒追加";
        _button.OnClick.RefreshListenerWithSE(() => WatchVideoAsync().Forget());
        OnRewardVideoShown = null;

        // Integer division rounds the logged score down to a step of 100, so 257 becomes 200 and
        // 99 becomes 0; the rainbow step is logged as the maximum score.
        var score = step == ConsecutiveTapTextColorType.Rainbow ? max : count / LoggedScoreStep * LoggedScoreStep;
        AnaLogType.renda_result.LogEvent($"{term?.id}:{score}");
    }

    private async Task WatchVideoAsync()
    {
        // The editor skips the video and gives the reward at once. On failure the popup stays open
        // with its callback, so the button can be pressed again.
        if (!ApplicationExtension.IsEditor && !await AnaLogType.EVW_RendaGacha.ShowRewardVideoAdAsync(Lifetime))
        {
            PopupCommon.Show(GlobalWord.CommonErrorTitle, "不明なエラーが発生しました", GlobalWord.Close);
            return;
        }

        OnRewardVideoShown?.Invoke();
        // Clearing the callback also hides the button, so the extra round can't be started twice
        // while the popup closes.
        OnRewardVideoShown = null;
        Hide();
    }
}
