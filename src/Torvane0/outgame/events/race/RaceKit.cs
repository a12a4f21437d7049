namespace Torvane0.Outgame.Popup;

/// <summary>The pieces that the race and the grand prix popups share.</summary>
internal static class RaceKit
{
    private const float TeaserWidth = 504;
    private const float TeaserHeight = 200;

    /// <summary>The event's picture, with its term underneath.</summary>
    public static Node Teaser(out ImageRefresher picture, out Label term) => Column(
        Picture(null, TeaserWidth, TeaserHeight).With(picture = new ImageRefresher()),
        term = Caption()).Gap(8);

    /// <summary>The next reward, how far off it is, and the way to the list.</summary>
    public static Node NextReward(out RewardThumbnail thumbnail, out Label distance, out Button list, out Image badge) => ListRow(
        thumbnail = Node.Create<RewardThumbnail>().Sized(88),
        distance = Line().Growing(),
        list = SmallButton("報酬一覧", Tone.Teal).Holding(badge = Badge().Hidden()));

    /// <summary>Shows the next reward of the running event, and gives the points still to go.</summary>
    public static int ShowNextReward(this RewardThumbnail thumbnail, SpecialEventType raceType, int points)
    {
        var next = RaceService.GetNextReward(raceType);
        thumbnail.SetActive(next.id > 0);
        if (next.id > 0)
            thumbnail.Init((RewardType)next.reward_type, next.value);
        return Math.Max(0, next.score - points);
    }
}
