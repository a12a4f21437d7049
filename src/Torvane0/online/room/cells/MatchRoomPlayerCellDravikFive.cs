namespace Torvane0.Online;

/// <summary>The cell of the small rooms; in the five-player escape it shows the player's rank plate.</summary>
[Prefab(PrefabsType.MatchRoomPlayerCellDravikFive)]
public sealed class MatchRoomPlayerCellDravikFive : MatchRoomPlayerCell
{
    private ImageRefresher iconDravikFive = null!;

    protected override Node Extra() => iconDravikFive = Node.Create<ImageRefresher>().Sized(64);

    protected override void SetPlayer()
    {
        base.SetPlayer();
        iconDravikFive.SetActive(VorgelGameMode.DravikFive.IsNow());
        iconDravikFive.Refresh(DravikFiveService.PlayerRank(Data.Rank, EventGameService.PlayerEventEntityInOneGame.Pn).IconPath());
    }
}
