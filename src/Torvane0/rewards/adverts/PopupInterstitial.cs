/*
 * Makes the player wait while a gauge fills beneath a house banner, then swaps the gauge for the
 * button. OnCreate sets the length of the wait and the standard texts, and OnUpdate advances the
 * gauge. Whether the gauge is active is the shared sign that the wait still runs: Init and
 * OnUpdate both go by it.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A bar that fills beneath a banner, and then gives way to the button that goes on.</summary>
public class PopupInterstitial : BasePopup
{
    /// <summary>
    /// The gauge's maximum, counted in Time.Delta. At DebugSpeed it is full after 2 / 7, about 0.29
    /// seconds.
    /// </summary>
    private const float Seconds = 2;
    private const float DebugSpeed = 7;

    private Slider _slider = null!;
    private (string Text, Color Color) _result;

    public static string Path() => ResourcesData.PopupPath + "PopupInterstitial/PopupInterstitial";

    /// <summary>An empty text keeps the standard one.</summary>
    public void Init(string? progress, string? result, Color progressColor, Color resultColor)
    {
        // Kept in a field because OnUpdate needs it only when the gauge is full.
        _result = (string.IsNullOrEmpty(result) ? MasterDatas.GetWord("inst_desc_complete", "ローディング完了") : result, resultColor);
        // A call after the wait shows the result at once instead of bringing the progress text
        // back.
        if (_slider.Node.Active)
            UpdateProgress(string.IsNullOrEmpty(progress) ? MasterDatas.GetWord("inst_desc", "ローディング中") : progress, progressColor);
        else
            UpdateProgress(_result.Text, _result.Color);
    }

    public void UpdateProgress(string text, Color color) => (_Description.Text, _Description.Color) = (text, color);

    /// <summary>Anything that a variant shows beneath the text.</summary>
    protected virtual Node? Extra() => null;

    protected override Node Layout() => Dialog(body: Column(
        Node.Create<HouseBanner>(),
        _Description = Paragraph(size: Theme.TextLarge),
        Extra(),
        Row(_slider = Gauge(height: 36).Wide(440), _NoButton = PrimaryButton().Hidden()).Tall(Theme.ButtonHeight)));

    protected override void OnCreate()
    {
        base.OnCreate();
        _slider.MaxValue = Seconds;
        Init("", "", "#8AAEF7".ToColor(), "#FFFF00".ToColor());
    }

    protected override void OnUpdate()
    {
        // Without this return a finished popup would write the result text again in every frame,
        // over anything set through UpdateProgress.
        if (!_slider.Node.Active)
            return;
        _slider.Value += Time.Delta * (DebugService.Ad.CanSpeedUpRectangleAd ? DebugSpeed : 1);
        if (_slider.Value < _slider.MaxValue)
            return;
        _slider.SetActive(false);
        _NoButton.SetActive(true);
        UpdateProgress(_result.Text, _result.Color);
    }
}
