
namespace Torvane0.Outgame.Popup;

/// <summary>One reward of a race, received by a tap on its picture.</summary>
[Prefab(PrefabsType.RaceRewardContent)]
public sealed class RaceRewardContent : BaseRewardContent
{
    public void Init(SpecialEventType raceType, RaceRewardEntity raceReward, Action? onReceive)
    {
        var type = (RewardType)raceReward.reward_type;
        Node.Name = $"Reward_{raceReward.id}";
        _textScore.Text = $"{raceReward.score}pt" + (raceReward.IsHidden ? "(以降繰り返し)".Size(22) : "");
        _textReward.Text = RewardSentenceUtil.GetRewardSentence(type, raceReward.value, ": ");
        _thumbnail.Init(type, raceReward.value);
        RefreshState(RaceService.GetRewardThumbState(raceType, raceReward));

        // The event is the one listed, even if its term ends while the list is open.
        var raceId = RaceService.SpecialEventId(raceType);
        _thumbnail.OnClick = isReceived =>
        {
            if (!isReceived)
                return;

            RaceService.GetPlayerReward(raceId, raceReward.id).IsReceived = true;
            AnalyticsService.LogEvent($"Get_RaceReward_Step_{raceReward.id}", "1");
            RefreshState(StateRewardThumb.Received);
            onReceive?.Invoke();
        };
    }

    // Two lines, since a repeating reward's score is a whole sentence.
    protected override Node Layout() => Row(
        _bgNotClear = Sliced("UI/Kit/Well").Filling(),
        _bgClear = Sliced("UI/Kit/Row").Filling(),
        Column(_textScore = GoldText(size: Theme.TextLarge), _textReward = Line()).Gap(4).Aligned(Anchor.Left).Growing(),
        _thumbnail = Node.Create<RewardThumbnail>().Sized(96)).Padded(Theme.Margin, 12).Stretched();
}
