/*
 * Feeds the list from what GatiService returned at the last InitUI; until that has run, Skins
 * gives an empty list.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>The monsters that a party can become.</summary>
public sealed class GatiBattleBlueSkinListView(float height) : BlueSkinListView(height)
{
    private List<SkinEntity> _gatiBlues = [];

    public void InitUI() => _gatiBlues = GatiService.GetGatiBattlePartySelectBlueList();

    protected override IEnumerable<SkinEntity> Skins() => _gatiBlues;
}
