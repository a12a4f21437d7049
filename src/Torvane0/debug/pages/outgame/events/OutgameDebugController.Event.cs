/*
 * Fills the event pages of the debug menu: ranking switches, start times of team battles, the
 * player's event records and a manual score post. SetCategoryEvent builds the top page and hands
 * the other methods to the menu as page builders. Most entries change DebugService flags or
 * PlayerEventEntity rows directly. The score page instead goes to the ranking service first and
 * touches the local row only after a success.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    /// <summary>
    /// Filtered again at each access, so callers get the master rows as they are at that moment.
    /// </summary>
    private static List<EventEntity> TeamBattles => MasterDatas.List<EventEntity>().FindAll(season => season.IsTeamBattle);

    private void SetCategoryEvent(MWDebugMenuList menu)
    {
        // No setter is passed, so the lambda alone tells the menu which value to show and change.
        // Keep it a plain member or local.
        menu.AddSwitch("ランキング通信スキップ", () => DebugService.Network.IsSkipConnectRanking);
        menu.AddField("ランキング待ち時間+(ミリ秒)", () => DebugService.Network.WaitMilliSecondsForConnectRanking);
        menu.AddCategoryItem("甲子園の開始時間にする", page => ListStartTimes(page, TeamBattles));
        menu.AddCategoryItem("PlayerEventEntityレコード確認", ListEventRecords);
        menu.AddCategoryItem("イベント参加履歴追加", ListParticipationFills);
        // The number typed is used as the rank. Take(1) keeps the first ranking row in master
        // order, and an empty table gives no id to fill.
        menu.AddInputItem("最初のドラヴィクVイベント参加履歴作成(未受取)", 0, rank => Notify("作成しました", () =>
            MasterDatas.List<DravikFiveRankingEntity>().Take(1).Select(row => row.RankingId).FillJoinedDatas(rank, isReceived: false)));
        menu.AddItem("イベント参加履歴削除", Saying("削除しました", Wipe<PlayerEventEntity>));
        menu.AddInputItem("ランキングスコア水増し値", 0, amount => DebugService.RankingScoreInflated = amount);
        menu.AddSwitch("自分のランキングIDを表示", () => DebugService.IsShowPlayerRankingId);
        menu.AddCategoryItem("スコア送信", SetCategoryPostScore);
    }

    private static void ListEventRecords(MWDebugMenuList menu)
    {
        // Such a token counts as invalid, so the player is registered anew.
        menu.AddItem("全レコードのトークンをplayer_event_entityに更新", () =>
            ChangeAll<PlayerEventEntity>(row => row.WembricTokenUUIDv4 = RowSchema.TableNameOf(typeof(PlayerEventEntity))));
        foreach (var row in PlayerDatas.List<PlayerEventEntity>())
        {
            menu.AddCategoryItem($"event_id：{row.EventId} score：{row.GetScore()}", page =>
            {
                page.AddItem($"event_id：{row.EventId}");
                page.AddItem($"rank：{row.Rank}");
                page.AddItem($"battle_count：{row.BattleCount}");
                page.AddItem($"is_rewarded：{row.HasRewarded}");
                page.AddItem($"is_notified：{row.HasNoticed}");
                page.AddItem($"score：{row.GetScore()}");
                page.AddItem($"pn：{row.Pn}");
                // Goes through Masked, so the page does not print the token as it is stored.
                page.AddItem($"wembric_token_uuid_v4：{Masked(row.WembricTokenUUIDv4)}");
            });
        }
    }

    private static void ListParticipationFills(MWDebugMenuList menu)
    {
        foreach (var (name, ids) in PastRankings.Kinds)
        {
            // ids() is called inside the callback, so the rankings are gathered when a rank is
            // entered, not when the page is built.
            menu.AddInputItem($"{name}(未受取)", 0, rank => ids().FillJoinedDatas(rank, isReceived: false));
            menu.AddInputItem($"{name}(受取済)", 0, rank => ids().FillJoinedDatas(rank, isReceived: true));
        }
    }

    private void SetCategoryPostScore(MWDebugMenuList menu)
    {
        var eventId = EventGameService.GetNowEventId();
        // The score starts from the stored row of the current event. Both locals are shared with
        // the fields below and with TappedAsync, so an edit changes what the next tap sends, but
        // editing the id does not reload the score.
        var score = RowOf<PlayerEventEntity>(eventId).GetScore();
        menu.AddField("イベントID", () => eventId);
        menu.AddField("スコア", () => score);
        menu.AddItem("送信", () => TappedAsync(Lifetime).Forget());

        async Task TappedAsync(CancellationToken cancellationToken)
        {
            // The fields above can be edited while the answer is awaited.
            var (sentId, sentScore) = (eventId, score);
            var result = await EventGameService.PostScoreAsync(sentId, sentScore, oldScore: 0, isIngame: false, cancellationToken);
            // Any other result is shown by name and ends here, leaving the local row as it was.
            if (result != RankAPIResult.Success)
            {
                Notify($"{result}");
                return;
            }

            Notify($"送信しました\nId={sentId}, score={sentScore}");
            // Uses the copied id: if 7 was sent and the field now says 8, the score still lands on
            // row 7.
            RowOf<PlayerEventEntity>(sentId).SetScore(sentScore);
            Save<PlayerEventEntity>();
        }
    }
}
