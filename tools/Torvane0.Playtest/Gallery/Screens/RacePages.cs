/*
 * Stages the popups of the race, the grand prix and the bonus stages. Where a picture needs a
 * score, a ticket count or a received reward, the page writes it to the player's race row, reached
 * through Standing, before it opens the popup. The other pages open their popup on the state as it
 * is.
 */
namespace Torvane0.Playtest;

/// <summary>The popups of the races, the grand prix and the hidden stages.</summary>
internal static class RacePages
{
    [Gallery("races/PopupRaceSelect")]
    public static void Race(ScriptRun run)
    {
        Standing(SpecialEventType.Race).Score = 420;
        BasePopup.Open<PopupRaceSelect>();
    }

    [Gallery("races/PopupRaceRewardSelect")]
    public static void Rewards(ScriptRun run)
    {
        var standing = Standing(SpecialEventType.Race);
        standing.Score = 420;
        // Marking one reward as received puts a collected reward beside the others at the same
        // score of 420.
        RaceService.GetPlayerReward(standing.RaceId, 1).IsReceived = true;
        BasePopup.Open<PopupRaceRewardSelect>();
    }

    [Gallery("races/boss-offer")]
    public static void BossOffer(ScriptRun run) => BasePopup.Open<PopupExStageChallenge>()!.Init(ExStageType.Normal);

    [Gallery("races/PopupGPRaceSelect")]
    public static void GrandPrix(ScriptRun run) => BasePopup.Open<PopupGPRaceSelect>();

    [Gallery("races/PopupGPRaceCount")]
    public static void Tickets(ScriptRun run)
    {
        Standing(SpecialEventType.RaceGP).Ticket = 12;
        BasePopup.Open<PopupGPRaceCount>();
    }

    [Gallery("races/PopupGPRaceHowto")]
    public static void HowTo(ScriptRun run) => BasePopup.Open<PopupGPRaceHowto>();

    [Gallery("races/PopupDailyExstage")]
    public static void Weekday(ScriptRun run) =>
        BasePopup.Open<PopupDailyExstage>()!.Description.Text = MasterDatas.GetWord("desc_challenge_gold_map")!;

    /// <summary>
    /// Goes from the event type to its id and then to the player's row, which the callers change in
    /// place.
    /// </summary>
    private static PlayerRaceEntity Standing(SpecialEventType type) => RaceService.GetPlayerData(RaceService.SpecialEventId(type));
}
