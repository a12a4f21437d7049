namespace Torvane0.Outgame;

/// <summary>The heading of one level in the blue-ball gacha's list of rates.</summary>
[Prefab(PrefabsType.AodamaGachaLvHeader)]
public sealed class BlueBallGachaLvHeader : ListCell
{
    private Label _lv = null!;

    public void Init(string lv) => _lv.Text = lv;

    protected override Node Layout() => Well(Row(Icon("Icons/Reward/Ball"), _lv = GoldText(size: Theme.TextLarge))).Padded(8);
}
