/*
 * Sorts units by rarity, lowest first; a unit without a skin counts as 0.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>The order of the grid.</summary>
public static class AttackBlueListViewExtension
{
    public static IEnumerable<AttackBlueDTO> OrderByRarity(this IEnumerable<AttackBlueDTO> dtos) =>
        dtos.OrderBy(unit => unit.SkinEntity?.Rarity ?? 0);
}
