/*
 * Supplies the monster book from master data, which the base class filters and shows.
 */
namespace Torvane0.Outgame;

/// <summary>The book of monsters.</summary>
public class BlueSkinListView(float? height = null) : SkinListView(height)
{
    protected override IEnumerable<SkinEntity> Skins() => MasterDatas.GetBookBlueSkinList();
}
