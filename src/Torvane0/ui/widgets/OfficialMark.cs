/*
 * Shows or hides the mark on Refresh from the player's ids and name, and leaves it as it is until
 * PlayerDatas has been initialized.
 */
namespace Torvane0.UI;

/// <summary>The mark that only an official player has.</summary>
public sealed class OfficialMark : BaseRefresher
{
    public override void Refresh()
    {
        if (PlayerDatas.HasInit && PlayerDatas.PlayerEntity is var player)
            SetActive(MasterDatas.IsOfficial(player.OldPlayerId, player.FixedRankingImageId, player.PlayerName));
    }

    protected override Node Layout() => Chip("公式", Theme.Flame);
}
