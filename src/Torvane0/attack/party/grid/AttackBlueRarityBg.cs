namespace Torvane0.Attack.Main.Party;

/// <summary>The card behind a monster, in the colour of its kind.</summary>
public sealed class AttackBlueRarityBg : Component
{
    private const int Kinds = 5;

    private Image _image = null!;

    public void Show(int backgroundId) =>
        _image.SetTextureByPath($"{ResourcesData.AttackPartyPath}Card{Math.Clamp(backgroundId, 1, Kinds)}");

    protected override Node Layout() => _image = Sliced(null);
}
