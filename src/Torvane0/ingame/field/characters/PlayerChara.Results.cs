/*
 * Holds the tallies that describe a player's match: a value per TaskChallenge, public counters for
 * coins, balls and valves, and the wolf-pass points that WP derives from the team's counter and
 * the video rate. Challenge writes all go through SetResultChallenge, so they take effect only on
 * the own character.
 */
namespace Torvane0.Ingame;

// What the result of the match reads.
partial class PlayerChara
{
    /// <summary>
    /// Indexed by the enum's number, so End has to stay behind the real tasks.
    /// </summary>
    private readonly int[] _challengeResults = new int[(int)TaskChallenge.End];
    private int _resultVideoRate = 1;

    public int TotalCoin { get; set; }
    public int TotalBall { get; set; }
    public int CompletedValveCount { get; set; }

    public TeamOfWolf TeamOfWolf => WolfService.WolfPlayerIds.Contains(PlayerId) ? TeamOfWolf.Wolf : TeamOfWolf.Human;

    public int GetResultChallenge(TaskChallenge task) => _challengeResults[(int)task];

    /// <summary>Only the player's own character keeps count.</summary>
    public void SetResultChallenge(TaskChallenge task, int value)
    {
        if (IsMe)
            _challengeResults[(int)task] = value;
    }

    /// <summary>
    /// On another player's copy the sum is dropped.
    /// </summary>
    public void AddResultChallenge(TaskChallenge task, int value) => SetResultChallenge(task, GetResultChallenge(task) + value);

    public bool HasTreasureMap() => GetResultChallenge(TaskChallenge.GetTreasureMap) > 0;

    /// <summary>This match's points for the wolf pass.</summary>
    public int WP() => TeamOfWolf.Wp(TeamOfWolf == TeamOfWolf.Wolf ? KillCount : CompletedValveCount, _resultVideoRate);

    public void SetResultVideoRate(int value) => _resultVideoRate = value;
}
