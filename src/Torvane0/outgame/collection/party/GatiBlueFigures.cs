/*
 * Shows three named figures of a party, with the name on the left and the value on the right.
 * Layout creates the labels, so Show can run only after it.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>The level, life time and speed of a party's monster.</summary>
public sealed class GatiBlueFigures : Component
{
    public const string DefaultStatusText = "---";

    private Label _levelText = null!;
    private Label _lifeTimeText = null!;
    private Label _speedText = null!;

    public void Show(GatiBattlePartyDTO? party)
    {
        // A null party gives dashes in all three places. A party without a speed entity gives them
        // for the speed only.
        _levelText.Text = party?.LevelText ?? DefaultStatusText;
        _lifeTimeText.Text = party is null ? DefaultStatusText : $"{party.GatiBlueDetailEntity.LifeTime}秒";
        _speedText.Text = party?.GatiBlueSpeedEntity?.Title ?? DefaultStatusText;
    }

    protected override Node Layout() => Column(
        Figure("レベル", _levelText = Line().Tinted(Theme.Amber)),
        Figure("変身時間", _lifeTimeText = Line()),
        Figure("スピード", _speedText = Line())).Gap(0);

    private static Node Figure(string name, Label value) => Row(Caption(name), Spring(), value).Tall(34);
}
