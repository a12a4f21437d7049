/*
 * Turns the game's master rows into the records that the lottery reads. ResetData calls the three
 * loads in turn: events with their limits, campaigns and set marks, then prizes and grades, then
 * the conditions for winning. Each table goes through Fill, which empties the list and copies
 * every row, without the filter that the player's rows pass. The three loads do not read one
 * another's lists, but LoadEvents must come before LoadPlayerRows, which filters by its result.
 */
namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

partial class SampleAdapter
{
    private void LoadEvents()
    {
        // The four times are copied as text and not parsed here, so a time that does not fit
        // DataTimeStringFormat passes this load and shows up later, in ToDateTime.
        Fill(SampleLotteryEvents, MasterDatas.List<LotteryEventEntity>(), row => new()
        {
            LotteryEventId = row.lottery_event_id,
            EventDisplayName = row.event_display_name,
            DistributionStartDateTime = row.distribution_start_date_time,
            DistributionEndDateTime = row.distribution_end_date_time,
            PresentationStartDateTime = row.presentation_start_date_time,
            PresentationEndDateTime = row.presentation_end_date_time,
            MaxSet = row.max_set,
            MaxNumber = row.max_number,
            DefaultPublishLimitId = row.default_publish_limit_id,
            LotteryPublishMaxLimit = row.lottery_publish_max_limit,
            LotteryOptionSetId = row.lottery_option_set_id,
        });
        Fill(SamplePublishLimits, MasterDatas.List<LotteryPublishLimitEntity>(), row =>
            new() { LotteryPublishLimitId = row.lottery_publish_limit_id, PublishLimitQuantity = row.publish_limit_quantity });
        Fill(SamplePublishCampaigns, MasterDatas.List<LotteryPublishCampaignEntity>(), row =>
            new() { LotteryPublishCampaignId = row.lottery_publish_campaign_id, CampaignDisplayName = row.campaign_display_name });
        // Rows are copied one for one, so several sets can share a LotteryOptionSetId. Do not
        // treat that id as unique in this list.
        Fill(SampleLotteryOptionSets, MasterDatas.List<LotteryOptionSetEntity>(), row =>
            new() { LotteryOptionSetId = row.lottery_option_set_id, LotterySet = row.lottery_set, OptionId = row.option_id });
    }

    private void LoadPrizes()
    {
        Fill(SampleLotteryPrizes, MasterDatas.List<LotteryPrizesEntity>(), row => new()
        {
            LotteryPrizeId = row.lottery_prize_id,
            LotteryEventId = row.lottery_event_id,
            LotteryGradeId = row.lottery_grade_id,
            LotteryPrizeItemSetId = row.lottery_prize_item_set_id,
        });
        // Rows with the same LotteryPrizeItemSetId stay separate items, so keying this list by
        // that id would lose some. The table keeps is_core_reward as a number: 1 becomes true, 0
        // or any other value false.
        Fill(SampleLotteryPrizeItemSets, MasterDatas.List<LotteryPrizeItemSetEntity>(), row => new()
        {
            LotteryPrizeItemSetId = row.lottery_prize_item_set_id,
            ItemType = row.item_type,
            ItemId = row.item_id,
            ItemQuantity = row.item_quantity,
            OptionId = row.option_id,
            IsCoreReward = row.is_core_reward == 1,
        });
        // A grade names its condition by id alone. The conditions are loaded after it, and nothing
        // here checks that the id is among them.
        Fill(SampleLotteryGrades, MasterDatas.List<LotteryGradeEntity>(), row => new()
        {
            LotteryGradeId = row.lottery_grade_id,
            LotteryEventId = row.lottery_event_id,
            LotteryWinningConditionId = row.lottery_winning_condition_id,
            WinningGrade = row.winning_grade,
            GradeDisplayName = row.grade_display_name,
        });
    }

    private void LoadConditions()
    {
        // A condition carries ids, not the numbers themselves. Those are in the next list, under
        // the same LotteryWinningNumberSetId.
        Fill(SampleLotteryWinningConditions, MasterDatas.List<LotteryWinningConditionEntity>(), row => new()
        {
            LotteryWinningConditionId = row.lottery_winning_condition_id,
            WinningConditionLogicType = row.winning_condition_logic_type,
            WinningConditionLogicId = row.winning_condition_logic_id,
            LotteryWinningNumberSetId = row.lottery_winning_number_set_id,
            DisplayExplain = row.display_explain,
        });
        Fill(SampleLotteryWinningConditionSetNumbers, MasterDatas.List<LotteryWinningNumberSetEntity>(), row => new()
        {
            LotteryWinningNumberSetId = row.lottery_winning_number_set_id,
            LotterySet = row.lottery_set,
            LotteryNumber = row.lottery_number,
        });
        // The digit count is not in this row: a logic whose LotteryPartialMatchDigitId is 2 takes
        // its count from the record with id 2 in the list filled next.
        Fill(SamplePartialMatchLogics, MasterDatas.List<LotteryPartialMatchLogicEntity>(), row => new()
        {
            LotteryPartialMatchLogicId = row.lottery_partial_match_logic_id,
            PartialMatchTargetType = row.partial_match_target_type,
            PartialMatchDirectionType = row.partial_match_direction_type,
            LotteryPartialMatchDigitId = row.lottery_partial_match_digit_id,
        });
        Fill(SamplePartialMatchDigits, MasterDatas.List<LotteryPartialMatchDigitEntity>(), row => new()
        {
            LotteryPartialMatchDigitId = row.lottery_partial_match_digit_id,
            PartialMatchDigitCount = row.partial_match_digit_count,
        });
    }
}
