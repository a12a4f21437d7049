/*
 * Lays out the high-low page and maps its data to the controls. Layout fills the button, label and
 * badge fields, OnStart wires the buttons to taps, and Draw runs for each new data value.
 */
namespace Torvane0.Outgame;

partial class GachaContentHighLow
{
    private Button _buttonNormal = null!;
    private Button _buttonDrawGacha = null!;
    private Button _buttonReward = null!;
    private Button _buttonHelp = null!;
    private Label _textGachaCount = null!;
    private Image _imageBadgeGame = null!;
    private Image _imageBadgeGacha = null!;

    protected override Node Layout() => Page(
        Row(
            _buttonReward = TileButton("Icons/Menu/Gift", "連勝報酬", 80),
            Well(Caption("獲得したガチャ"), Row(_textGachaCount = GoldText(), Outlined("連")).Gap(4)).Gap(0).Padded(16, 8).Wide(320),
            _buttonHelp = TileButton("Icons/Menu/Help", "あそびかた", 80)).Gap(Theme.Margin),
        Row(
            _buttonNormal = PrimaryButton("勝負する").Wide(272).Holding(_imageBadgeGame = Badge()),
            _buttonDrawGacha = SecondButton("ガチャを引く").Wide(272).Holding(_imageBadgeGacha = Badge())));

    private void Draw(GachaContentHighLowData data)
    {
        // HighLow is null until a refresh has found the term's game, and until then both buttons
        // stay disabled.
        _buttonNormal.Interactable = data.HighLow is not null;
        _buttonDrawGacha.Interactable = data is { HighLow: not null, CanReceive: true };
        // Padded to three digits, so 7 draws read 007.
        _textGachaCount.Text = $"{data.GachaCount:000}";
        _imageBadgeGame.SetActive(!data.CanShowVideo);
        // Needs both an unused free receipt and at least one draw to spend it on.
        _imageBadgeGacha.SetActive(data is { CanDrawFree: true, GachaCount: > 0 });
    }
}
