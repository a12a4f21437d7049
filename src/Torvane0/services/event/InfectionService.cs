/*
 * Decides whether the player may hunt as the infected monster, and picks its kill goal and reward
 * skin. Both picks follow one order: a Tobrik skin takes its own parameters, any other skin takes
 * the values of a running campaign made for it, and the general parameters come last.
 */
namespace Torvane0.Database.Service;

/// <summary>Whether the player hunts as the infected monster, and what that monster plays for.</summary>
public static class InfectionService
{
    private const int DefaultGoal = 80;

    public static bool CanPlayInfection() =>
        PlayerDatas.PlayerEntity.IsInfection
        && !SpecialEventService.IsNow(SpecialEventType.KeyFes)
        && IngameService.CurOfflineMapType != OfflineMapType.Weekday
        && IngameService.CurrentGameMode == VorgelGameMode.Vs100;

    /// <summary>The kills that the monster needs.</summary>
    public static int GetGoal(int myCharaSkinId) => IsTobrik(myCharaSkinId)
        ? (int)MasterDatas.GetParam("goal_tobrik_blue_infection", DefaultGoal)
        : CampaignOf(myCharaSkinId)?.InfectionGoal ?? (int)MasterDatas.GetParam("goal_blue_infection", DefaultGoal);

    public static int GetRewardSkinId(int myCharaSkinId) => IsTobrik(myCharaSkinId)
        ? (int)MasterDatas.GetParam("skin_id_tobrik_infection", 0)
        : CampaignOf(myCharaSkinId)?.InfectionRewardSkinId ?? (int)MasterDatas.GetParam("skin_id_infection", 0);

    private static bool IsTobrik(int skinId) => MasterDatas.List<BlueEntity>().FindById(skinId)?.IsTobrik == true;

    /// <summary>
    /// GetCurrentIp returns a blank row when no campaign runs. The id test turns that into null, on
    /// which the callers fall back to the general parameters.
    /// </summary>
    private static IpEntity? CampaignOf(int skinId) =>
        IpService.GetCurrentIp() is { id: > 0 } campaign && campaign.InfectionSkinId == skinId ? campaign : null;
}
