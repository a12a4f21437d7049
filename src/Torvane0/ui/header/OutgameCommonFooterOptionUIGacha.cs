/*
 * Gives the gacha screen its history, rates and legal notice buttons, the first two running static
 * callbacks that Refresh also checks to decide whether to show them.
 */
namespace Torvane0.UI;

/// <summary>The gacha screen's history, rates and legal notice. The selected page says what the first two open.</summary>
public sealed class OutgameCommonFooterOptionUIGacha() : OutgameCommonFooterOptionUI(OutgameCommonFooterOptionUIType.Gacha)
{
    private Button _btnHistory = null!;
    private Button _btnRate = null!;
    private Button _btnLaw = null!;

    /// <summary>
    /// Setting this does not show or hide the button by itself; that waits for the next Refresh.
    /// </summary>
    public static Action? OnTapHistory { get; set; }

    public static Action? OnTapRate { get; set; }

    public override void Refresh(OutgameCommonFooterOptionUIType current)
    {
        base.Refresh(current);
        _btnHistory.SetActive(OnTapHistory is not null);
        _btnRate.SetActive(OnTapRate is not null);
    }

    protected override Node Layout() => Row(
        _btnHistory = SmallButton("履歴", Tone.Violet),
        _btnRate = SmallButton("提供割合", Tone.Violet),
        _btnLaw = LinkButton("特定商取引法"));

    protected override void OnCreate()
    {
        // The callback is read at the tap, so a new one takes effect without wiring the button
        // again.
        _btnHistory.OnClick.RefreshListenerWithSE(() => OnTapHistory?.Invoke());
        _btnRate.OnClick.RefreshListenerWithSE(() => OnTapRate?.Invoke());
        _btnLaw.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(MasterDatas.GetWord("url_commercial_code")));
    }

    /// <summary>
    /// Static callbacks outlive the bar, so they are dropped here with it.
    /// </summary>
    protected override void OnDestroy() => OnTapHistory = OnTapRate = null;
}
