namespace Torvane0.Outgame;

public enum ChallengeContentStateType
{
    Opened,
    Receivable,
    Completed,
}

/// <summary>A mission and how far the player is with it.</summary>
public readonly record struct ChallengeContentData(ChallengeDetailEntity? Detail, ChallengeContentStateType StateType);

/// <summary>The host of a mission's row, which does the granting and then refreshes the row.</summary>
public interface IChallengeContentDelegate
{
    void ChallengeContentSuccessGetReward(ChallengeContentData data);

    void ChallengeContentTransitionButtonTapped(ChallengeContent challengeContent);

    void ChallengeContentDebugPlusButtonTapped();
}
