namespace Torvane0.Outgame;

/// <summary>The heading of one rarity in a rate table, with its whole share.</summary>
[Prefab(PrefabsType.GachaPercentageHeader)]
public sealed class GachaPercentageHeader : ListCell
{
    public const float Height = 56;

    private Label _star = null!;
    private Label _number = null!;

    public void Init(string text, float number)
    {
        (_star.Text, _number.Text) = (text, $"{number:f1}%");
        _number.SetActive(number > 0);
    }

    protected override Node Layout() => Row(
        _star = GoldText(size: Theme.TextLarge).Named("Star"),
        Divider().Growing(),
        _number = GoldText(size: Theme.TextLarge).Named("Number")).Padded(12, 0);
}
