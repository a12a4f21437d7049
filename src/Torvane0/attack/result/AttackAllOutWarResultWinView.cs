/*
 * Shows the reward of a won war, the number of attempts and an optional piece of news. Each new
 * Data passes through Refresh, which fills the card first and then shows or hides it by CanShow,
 * so data for a lost war fills it too but leaves it hidden.
 */
namespace Torvane0.Outgame;

public readonly record struct AttackAllOutWarResultContentViewData(
    int RewardTypeInt, BigInteger RewardParam, int ChallengeCount, bool CanShow, string? NewsText);

/// <summary>The reward of a won all-out war, and the attempts that it took.</summary>
public sealed class AttackAllOutWarResultWinView : Component
{
    private Label _textChallengeCount = null!;
    private Label _textNews = null!;
    private RewardThumbnail _rewardThumbnail = null!;

    public ReactiveProperty<AttackAllOutWarResultContentViewData> Data { get; } = new();

    protected override Node Layout() => Card(Row(
        Column(Caption("撃破報酬"), _rewardThumbnail = Node.Create<RewardThumbnail>().Sized(96)).Gap(4).Wide(112),
        Column(_textChallengeCount = Line(), Divider(), _textNews = Paragraph().Tinted(Theme.Amber)).Gap(8).Growing()));

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(AttackAllOutWarResultContentViewData data)
    {
        _textChallengeCount.Text = $"挑戦回数　　　　　　{data.ChallengeCount}回";
        _textNews.Text = data.NewsText ?? "";
        // A type of 0 or below means no reward: the thumbnail is hidden and InitWithMode is
        // skipped.
        _rewardThumbnail.SetActive(data.RewardTypeInt > 0);
        if (data.RewardTypeInt > 0)
            _rewardThumbnail.InitWithMode((RewardType)data.RewardTypeInt, data.RewardParam, RewardThumbMode.ShowDetail);
        SetActive(data.CanShow);
    }
}
