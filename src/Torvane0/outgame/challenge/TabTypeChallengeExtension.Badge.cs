namespace Torvane0.Common.Enum;

partial class TabTypeChallengeExtension
{
    // TODO(challenge): whether the tab has a mission to receive
    public static bool HasNew(this TabTypeChallenge type, Dictionary<string, PlayerChallengeDetailEntity> playerDataDictionary) => false;
}
