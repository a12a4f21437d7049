namespace Torvane0.Ingame;

/// <summary>Shows its node to one side of a wolf match only.</summary>
public sealed class WolfSwitcher(TeamOfWolf team) : BaseRefresher
{
    public override void Refresh() =>
        SetActive(WolfService.WolfPlayerIds.Contains(PlayerDatas.PlayerEntity.OldPlayerId) == (team == TeamOfWolf.Wolf));
}
