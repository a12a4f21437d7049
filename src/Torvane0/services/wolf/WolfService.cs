/*
 * Keeps the votes and player lists of one wolf game in static state, and decides how the quest
 * button shows the mode. Init resets that state to a full set of votes; VoteIfEnable then takes
 * off one at a time, while RefreshVoteCount works the remainder out again from totals. Until
 * RemainVoteCount has been set it is 0, and votes are refused.
 */
namespace Torvane0.Database.Service;

/// <summary>The hidden-role mode: the votes of a game and the levels of its pass.</summary>
public static partial class WolfService
{
    private const int UnlimitedVotes = 99;

    public static string[] WolfPlayerIds { get; set; } = [];

    public static int RemainVoteCount { get; set; }
    public static int CompletedVoteCount { get; set; }

    /// <summary>Players who left from the result screen, and so need no notice.</summary>
    public static List<string> LeavedPlayerIds { get; } = [];

    public static int MaxVoteCount => VoteLimit("wolf_max_vote_count", 3);

    public static int MaxVoteCountOnOneTime => VoteLimit("wolf_max_vote_count_on_one_time", 1);

    public static void Init()
    {
        WolfPlayerIds = [];
        CompletedVoteCount = 0;
        RemainVoteCount = MaxVoteCount;
        LeavedPlayerIds.Clear();
    }

    /// <summary>Spends a vote, given how many were cast in this meeting already.</summary>
    public static bool VoteIfEnable(int thisTimeVoted)
    {
        if (thisTimeVoted >= MaxVoteCountOnOneTime || RemainVoteCount <= 0)
            return false;

        RemainVoteCount--;
        return true;
    }

    /// <summary>
    /// Replaces the remainder instead of lowering it: with a limit of 3, one vote in total and one
    /// completed leave 1. Too many votes stop at 0.
    /// </summary>
    public static void RefreshVoteCount(int totalVotedCount) =>
        RemainVoteCount = Math.Max(0, MaxVoteCount - totalVotedCount - CompletedVoteCount);

    public static void ShowLeaveRoomNotificationIfEnable(RoomPlayer player)
    {
        // Players are matched by NickName, whereas the notice shows GetPlayerName, or a fixed name
        // when that is null or empty.
        if (!VorgelGameMode.Wolf.IsNow() || LeavedPlayerIds.Contains(player.NickName))
            return;

        var name = player.GetPlayerName() is { Length: > 0 } given ? given : "ろべち";
        GlobalEventDispatcher.Invoke(DispatchEventType.ShowIngameNotification, name + "が退出しました");
    }

    public static QuestWolfButtonState GetState()
    {
        // Tested before the lock, so during a gather event the mode looks normal even if it is not
        // unlocked.
        if (GatherEntityExtension.Current != null)
            return QuestWolfButtonState.Normal;

        if (!MasterDatas.IsUnlock("wolf"))
            return QuestWolfButtonState.Teaser;

        return PlayerDatas.AnalyticsEntity.TotalWolfMatchCount < 1 ? QuestWolfButtonState.New : QuestWolfButtonState.Normal;
    }

    private static int VoteLimit(string key, int usual) =>
        DebugService.Wolf.IsInfiniteVote ? UnlimitedVotes : (int)MasterDatas.GetParam(key, usual);
}
