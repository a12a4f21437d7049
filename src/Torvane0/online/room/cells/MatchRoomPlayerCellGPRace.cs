/*
 * Each player in the room gets the best lap, the stake and the place as three labels. Extra
 * creates the labels and SetPlayer fills them, so the layout has to exist before a player is set.
 * The static Generate methods hold the wording and depend on nothing but their arguments.
 */
namespace Torvane0.Online;

/// <summary>The cell of the grand prix: the best lap, the stake and the place.</summary>
[Prefab(PrefabsType.MatchRoomPlayerCellGPRace)]
public sealed class MatchRoomPlayerCellGPRace : MatchRoomPlayerCell
{
    private Label _textTime = null!;
    private Label _textTicket = null!;
    private Label _textRanking = null!;

    /// <summary>
    /// A time of 0 or less counts as no lap yet and gives a dash; 83.5 gives a yellow "83.50 秒".
    /// </summary>
    public static string GenerateRapTimeText(double rapTime) => rapTime > 0 ? $"{rapTime:f2} 秒".Yellow() : "- 秒";

    public static string GenerateTicketText(int ticket) => $"{ticket} {RewardType.Coin.Unit()}".Yellow();

    /// <summary>
    /// The lap decides, not the rank: rank 1 with a lap of 0 still gives "-". Only the suffix takes
    /// size 20.
    /// </summary>
    public static string GenerateRankText(double rapTime, int rank) => rapTime > 0 ? rank + "位".Size(20) : "-";

    protected override Node Extra() => Row(
        Column(Fact("Icons/Menu/Clock", _textTime = Caption()), Fact("Icons/Reward/RaceGPTicket", _textTicket = Caption())).Gap(4).Wide(120),
        _textRanking = GoldText(size: Theme.TextLarge).Wide(80)).Gap(4).Snug();

    protected override void SetPlayer()
    {
        base.SetPlayer();
        var own = RaceService.GetPlayerData(SpecialEventType.RaceGP);
        // The player's own row reads the local race record and stake, the others' rows what Data
        // carries.
        var (score, ticket, rank) = IsMe ? (own.GetScore(), RaceGPService.BetTickets, own.Rank) : (Data.Score, Data.Ticket, Data.Rank);
        var lap = RaceService.ConvertScoreToRapTime(score);
        _textTime.Text = GenerateRapTimeText(lap);
        _textTicket.Text = GenerateTicketText(ticket);
        _textRanking.Text = GenerateRankText(lap, rank);
    }

    private static Node Fact(string icon, Label text) => Row(Icon(icon, 28), text).Gap(4).Aligned(Anchor.Left);
}
