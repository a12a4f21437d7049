/*
 * Shows a prize's name and rate as plain text, for the lines of the odds popup that get no
 * picture.
 */
namespace Torvane0.Outgame;

/// <summary>A prize of a rate table on one line.</summary>
[Prefab(PrefabsType.GachaPercentageContent)]
public sealed class GachaPercentageContent : ListCell
{
    public const float Height = 40;

    private RateContent _line = null!;
    private Node _pickup = null!;

    /// <summary>
    /// Takes a rate that is already formatted, and sets the chip either way because cells are
    /// reused.
    /// </summary>
    public void ApplyData(string itemName, string rate, bool isPickup) =>
        (_line.Text_Name.Text, _line.Text_Rate.Text, _pickup.Active) = (itemName, rate, isPickup);

    protected override Node Layout() =>
        Row(_pickup = Chip("UP", Theme.Rose).Named("Pickup"), _line = Node.Create<RateContent>().Growing()).Gap(8).Padded(20, 0);
}
