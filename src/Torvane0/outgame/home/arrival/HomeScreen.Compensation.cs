/*
 * Makes good what players are owed: corrected challenge progress, general compensations and two
 * single cases from past events. Each step first looks for something still open, explains it in a
 * popup, and settles it when that popup is closed. The marks written then keep it from being
 * settled again. The challenge and general steps call themselves after each round and reach the
 * chain's callback when nothing is left.
 */
namespace Torvane0.Outgame;

partial class HomeScreen
{
    private const string ApologyTitle = "お詫び";
    private const int FirstZurezovEventId = 48;
    private const int SecondZurezovEventId = 51;

    private static void MarkReceived(List<CompensationEntity> rows)
    {
        // Select is lazy, so each record is looked up just before it is marked. When two rows
        // share an id, the second lookup comes after the first record was added. Nothing is saved
        // here, which is left to the caller.
        foreach (var received in rows.Select(row => PlayerDatas.GetPlayerCompensation(row.CompensationId)))
        {
            received.IsReceived = true;
            PlayerDatas.AddIfEnable(received);
        }
    }

    private static void ShowChallengeCompensationIfNeeded(Action onCloseCb)
    {
        // Takes the first correction and leaves the rest to the call at the end. A null or empty
        // list does not match and ends the round.
        if (PlayerDatas.GetMyChallengeCompensationList() is not [var correction, ..])
        {
            onCloseCb();
            return;
        }

        var detail = MasterDatas.List<ChallengeDetailEntity>().Get(correction.ChallengeDetailId);
        var progress = PlayerDatas.List<PlayerChallengeDetailEntity>().Get(correction.ChallengeDetailId);
        // Built before the progress is changed, so it can show both values: progress 3, correction
        // 5 and goal 10 read "3 → 5 / 10".
        var text = $"あなたのチャレンジ進捗が変化しました\n「{detail.TitleOrTask()}」\n{progress.Progress} → {correction.Progress} / {detail.Goal}";
        PopupInfoNewsDetail.ShowText("お知らせ", text, () =>
        {
            // The receipt and the new progress are in place before the method calls itself, which
            // relies on the settled correction no longer being listed.
            PlayerDatas.List<PlayerChallengeCompensationEntity>().Add(new(correction.id));
            progress.Progress = correction.Progress;
            PlayerDatas.AddIfEnable(progress);
            PlayerDatas.SaveAsync([typeof(PlayerChallengeCompensationEntity), typeof(PlayerChallengeDetailEntity)]).Forget();
            ShowChallengeCompensationIfNeeded(onCloseCb);
        });
    }

    private void ShowCompensationPopIfNeeded(Action onCloseCb)
    {
        var rows = CompensationService.GetEnables(MasterDatas.List<CompensationEntity>());
        if (rows.Count == 0)
        {
            onCloseCb();
            return;
        }

        OpenOrContinue<PopupInfoNewsDetail>(onCloseCb)?.InitApology(rows, () =>
        {
            // One row with a reward is enough to take the paying path for all rows. Rows that
            // merely carry text are marked and saved without a payment.
            if (rows.Exists(row => row.RewardType != default))
            {
                var got = RewardService.Pay(
                    () => MarkReceived(rows),
                    rows.Select(row => (row.RewardType, new[] { row.RewardValue, row.RewardValue2, row.RewardValue3 })));
                RefreshUI();
                // By now the rewards are paid and the rows marked, so if this popup is missing the
                // chain simply goes on.
                if (OpenOrContinue<PopupCompensation>(onCloseCb) is not { } popup)
                    return;
                popup.Title.Text = rows[0].Title;
                // Shows what Pay returned, last reward first, with the first value of each.
                popup.Init(
                    [.. got.AsEnumerable().Reverse().Select(reward => (reward.Type, new[] { reward.Values[0] }))],
                    () => ShowCompensationPopIfNeeded(onCloseCb));
            }
            else
            {
                MarkReceived(rows);
                PlayerDatas.SaveAsync<PlayerCompensationEntity>().Forget();
                ShowCompensationPopIfNeeded(onCloseCb);
            }
        });
    }

    private void ShowCompensationFirstZurezovJobRewardIfNeeded(Action onCloseCb)
    {
        if (Player.HasFirstZurezovJobRewardCompensated)
        {
            onCloseCb();
            return;
        }

        var entry = PlayerDatas.List<PlayerEventEntity>().Get(FirstZurezovEventId);
        // A score below 1 ends the test before the job rewards are looked up. If nothing is owed
        // the flag is set all the same, so later arrivals stop at the first check.
        if (entry.GetScore() < 1
            || EventGameService.GetJobRewardList(entry.EventId, MWGameManager.GetTeamJob(entry.Rank, entry.Pn)) is not [var reward, ..])
        {
            Player.HasFirstZurezovJobRewardCompensated = true;
            SavePlayer();
            onCloseCb();
            return;
        }

        PopupInfoNewsDetail.ShowText(ApologyTitle, MasterDatas.GetWord("popup_compensation_for_first_zurezov_job_reward"), () =>
        {
            // One reward goes in, so the first result is the one to show. It is taken from Pay's
            // answer and not from the table row.
            var got = RewardService.Pay(
                () => Player.HasFirstZurezovJobRewardCompensated = true, (reward.RewardType, reward.RewardValue))[0];
            RefreshUI();
            ShowRewardStep(got.Type, got.Value, title: null, onCloseCb);
        });
    }

    private void ShowCompensationSecondZurezovProgressRewardIfNeeded(Action onCloseCb)
    {
        if (Player.HasSecondZurezovProgressRewardCompensated)
        {
            onCloseCb();
            return;
        }

        var entry = PlayerDatas.List<PlayerEventEntity>().Get(SecondZurezovEventId);
        // A missing entry fails the pattern just like a team or progress of 0, and gives no
        // milestones. Otherwise the search starts from 0, to cover all progress up to the player's
        // own.
        var milestones = entry is { TeamId: > 0, FlagProgress: > 0 }
            ? EventGameService.GetNewProgressList(entry.EventId, entry.TeamId, 0, entry.FlagProgress)
            : [];
        if (milestones.Count == 0)
        {
            Player.HasSecondZurezovProgressRewardCompensated = true;
            SavePlayer();
            onCloseCb();
            return;
        }

        // A row with a team id below 1 is for all teams. For a player in team 2, rows of team 0
        // and team 2 count and those of team 1 do not. One milestone can bring several rewards.
        var rewards = milestones.SelectMany(milestone => MasterDatas.List<EventProgressRewardEntity>().Where(reward =>
            reward.EventId == entry.EventId && (reward.TeamId < 1 || reward.TeamId == entry.TeamId) && reward.Progress == milestone))
            .ToList();
        PopupInfoNewsDetail.ShowText(ApologyTitle, MasterDatas.GetWord("popup_compensation_for_second_zurezov_progress_reward"), () =>
        {
            var got = RewardService.Pay(
                () => Player.HasSecondZurezovProgressRewardCompensated = true, rewards.Select(reward => (reward.RewardType, reward.Param)));
            RefreshUI();
            var lines = string.Concat(got.Select(reward => RewardSentenceUtil.GetRewardSentence(reward.Type, reward.Value, ": ") + "\n"));
            PopupInfoNewsDetail.ShowText(ApologyTitle, lines, onCloseCb);
        });
    }
}
