namespace Torvane0.Database;

/// <summary>The three level passes that run side by side.</summary>
public enum BattlePassType
{
    Normal,
    Wolf,
    Attack,
}

/// <summary>The two reward tracks of a pass.</summary>
public enum PassType
{
    Free,
    Pay,
}

/// <summary>The state of one reward of a level.</summary>
public enum BattlePassRewardState
{
    UnReceive,
    CanReceive,
    Received,
    Lock,
}

/// <summary>The state of a level: being played, still ahead or reached.</summary>
public enum BattlePassChallengeState
{
    Open,
    Close,
    Clear,
}
