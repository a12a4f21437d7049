/*
 * Gives the lottery tests their master rows, their saved tickets and a host that records what it
 * is told. The constructor adds the shared rows, and a test then calls AddEvent, Hold if it needs
 * tickets, and Setup, which hands this object to the lottery as both model and event handler.
 * Callbacks from the lottery run OnHostCall first and then fill Granted or Announced, while log
 * text goes to Lines. A test can therefore make the host fail by throwing from OnHostCall.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Application;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Tests;

/// <summary>Events of ten days each, handed out for five and drawn for three, with a host whose answers a test can choose.</summary>
public abstract class LotteryTest : UiGameTest, IExternalLotteryModel, ILotteryEventHandler
{
    protected static readonly CancellationToken None = CancellationToken.None;

    protected LotteryTest() => AddSharedRows();

    /// <summary>What every event refers to.</summary>
    internal static void AddSharedRows()
    {
        AddMaster(new LotteryPublishCampaignEntity { lottery_publish_campaign_id = 1, campaign_display_name = "campaign" });
        // The id equals the quantity, so tests can use one number for both. The 11 exceeds the
        // events' maximum of 10 and serves to test the refusal.
        foreach (var limit in new[] { 3, 10, 11 })
            AddMaster(new LotteryPublishLimitEntity { lottery_publish_limit_id = limit, publish_limit_quantity = limit });
        // Options run against the order of the sets, which lets a test tell sorting by option from
        // sorting by set. Set 3 has none, although events have three sets by default.
        foreach (var (set, option) in new[] { (1, "5"), (2, "3") })
        {
            AddMaster(new LotteryOptionSetEntity { lottery_option_set_id = 1, lottery_set = set, option_id = option });
            AddMaster(new LotteryOptionSetDetailEntity { option_id = option, item_id = set });
        }
    }

    /// <summary>
    /// Keeps the text and drops the level, so tests can search Lines but cannot tell errors from
    /// notices.
    /// </summary>
    public Action<LogLevel, string> Logger => (_, line) => Lines.Add(line);

    protected static SampleAdapter Adapter => SampleAdapter.Instance;
    protected static LotterySampleSceneStarter Starter => LotterySampleAdapter.I.LotterySampleSceneStarter;
    protected List<string> Lines { get; } = [];
    protected List<string> Granted { get; } = [];
    protected List<int> Announced { get; } = [];

    /// <summary>Runs at the start of each call to the host, with "publish", "announce" or the grade that is being granted.</summary>
    protected Action<string>? OnHostCall { get; set; }

    public DateTime ToDateTime(string text) => Adapter.ToDateTime(text);

    public string ToDateTimeString(DateTime at) => Adapter.ToDateTimeString(at);

    /// <summary>
    /// Tickets are not recorded here; tests read them through Held.
    /// </summary>
    public void PublishLottery(int eventId, PublishCampaignDTO campaign, IReadOnlyList<PossessionLotteryDTO> tickets) =>
        OnHostCall?.Invoke("publish");

    public Task AnnounceWinnerLottery(LotteryEventDTO dto, IReadOnlyDictionary<LotteryWinningGrade, GradeResult> _, CancellationToken token)
    {
        // Runs before the event is recorded, so a hook that throws leaves Announced unchanged.
        OnHostCall?.Invoke("announce");
        Announced.Add(dto.LotteryEventId);
        return Task.CompletedTask;
    }

    public Task GrantPrize(LotteryEventDTO dto, LotteryWinningGrade grade, IReadOnlyList<WinningLotteryDTO> wins, CancellationToken token)
    {
        // Called with the grade's name, such as "Third". If the hook throws, the grade is not
        // entered in Granted and counts as refused.
        OnHostCall?.Invoke($"{grade}");
        Granted.Add($"{dto.LotteryEventId} {grade} x{wins.Count}");
        return Task.CompletedTask;
    }

    /// <summary>
    /// Day 0 is StartTime. Fractions and negative days are allowed, which the tests at the edges of
    /// a period use.
    /// </summary>
    protected static DateTime Day(double day) => StartTime.AddDays(day);

    /// <summary>Event 1 begins with the test. Ticket (1, 2) wins 1000 coins, set 1 wins 100 and number 2 wins 10.</summary>
    internal static LotteryEventEntity AddEvent(int id, int sets = 3, int numbers = 20)
    {
        // Pairs each grade with its rule: First compares set and number, Second the set, and Third
        // the number.
        foreach (var (grade, logic) in new[] { (1, 1), (2, 3), (3, 2) })
        {
            // One key links the grade, its condition, its numbers, its prize and the prize's
            // items. Grade 3 of event 2 gets 23, and tests rely on 11 to 13 for event 1.
            var key = id * 10 + grade;
            AddMaster(new LotteryGradeEntity
            {
                lottery_grade_id = key,
                lottery_event_id = id,
                lottery_winning_condition_id = key,
                winning_grade = grade,
                grade_display_name = "等",
            });
            AddMaster(new LotteryWinningConditionEntity
            {
                lottery_winning_condition_id = key,
                winning_condition_logic_type = logic,
                lottery_winning_number_set_id = key,
            });
            // The three grades draw the same ticket (1, 2), so the rule alone decides how much of
            // it must match.
            AddMaster(new LotteryWinningNumberSetEntity { lottery_winning_number_set_id = key, lottery_set = 1, lottery_number = 2 });
            AddMaster(new LotteryPrizesEntity
            {
                lottery_prize_id = key,
                lottery_event_id = id,
                lottery_grade_id = key,
                lottery_prize_item_set_id = key,
            });
            // The quantity is ten to the power of 4 less the grade: 1000, 100 and 10.
            AddMaster(new LotteryPrizeItemSetEntity
            {
                lottery_prize_item_set_id = key,
                item_type = 1,
                item_quantity = (int)Math.Pow(10, 4 - grade),
            });
        }

        // The row is returned so that a test can change it afterwards, for example to make two
        // events overlap, and then run Setup again.
        return AddMaster(new LotteryEventEntity
        {
            lottery_event_id = id,
            event_display_name = "くじ",
            distribution_start_date_time = Text(0),
            distribution_end_date_time = Text(5),
            presentation_start_date_time = Text(6),
            presentation_end_date_time = Text(9),
            max_set = sets,
            max_number = numbers,
            default_publish_limit_id = 10,
            lottery_publish_max_limit = 10,
            lottery_option_set_id = 1,
        });

        // Events follow one another every ten days, so day 6 of event 2 is (2 - 1) * 10 + 6, or
        // day 16.
        string Text(int day) => Day((id - 1) * 10 + day).ToString(MWUtil.Time.DateFormat);
    }

    /// <summary>Puts tickets in the save, before the lottery is set up.</summary>
    protected static void Hold(int eventId, params (int Set, int Number)[] tickets)
    {
        foreach (var (set, number) in tickets)
        {
            // Counts on from the rows already there, so a second call for another event does not
            // reuse ids. The ticket and its possession row share the id.
            var id = PlayerDatas.List<PlayerLotteryTicketEntity>().Count + 1;
            PlayerDatas.AddIfEnable(new PlayerLotteryTicketEntity
            {
                LotteryId = id,
                LotteryEventId = eventId,
                SetValue = set,
                NumberValue = number,
            });
            PlayerDatas.AddIfEnable(
                new PlayerPossessionLotteryEntity { PossessionLotteryId = id, LotteryId = id, CampaignId = 1, AcquireDateAt = InDays(0) });
        }

        // Written out at once, so that a later reload finds the tickets as well.
        Run(PlayerDatas.SaveAllDataAsync());
    }

    protected static (int Set, int Number)[] Held(int eventId = 1) => [.. LotteryProvider.GetLotteryStatus(eventId).PossessionLotteryDTOs
        .Select(held => (held.Lottery.LotterySet, held.Lottery.LotteryNumber))];

    protected Task Setup(double day = 0)
    {
        // The adapter is reset first, so a repeated Setup works from the rows as they stand now.
        // The task is returned without being run, which lets a test start it together with other
        // requests.
        Adapter.ResetData();
        return LotteryProvider.Setup(new LotteryContext(this, Adapter, this, Adapter), Day(day), None);
    }
}
