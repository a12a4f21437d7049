/*
 * Reads the player's experience on Refresh, finds the level it belongs to and draws the share of
 * the way to the next.
 */
namespace Torvane0.UI;

/// <summary>The player's level, over a bar of the way to the next.</summary>
public sealed class UserLevelGauge : BaseRefresher
{
    private Label _textLv = null!;
    private Slider _sliderLv = null!;

    public override void Refresh()
    {
        var exp = PlayerDatas.PlayerEntity.Exp;
        var level = MasterDatas.GetLevelUpEntity(exp);
        var next = level.GetNext();
        _textLv.Text = $"{level.id}";
        // Between 100 and 300, an exp of 150 gives 1 - 150 / 200 = 0.25; the cast keeps the
        // fraction.
        _sliderLv.Value = 1 - (float)(next.Exp - exp) / (next.Exp - level.Exp);
    }

    protected override Node Layout() =>
        Column(Row(Outlined("Lv."), _textLv = Outlined()).Gap(0).Aligned(Anchor.Left), _sliderLv = Gauge(height: 22)).Gap(0).Wide(136);
}
