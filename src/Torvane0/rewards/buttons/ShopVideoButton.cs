/*
 * Draws how many videos have been watched towards an item's cost, and passes taps on. The owner
 * sets Delegate and writes Data; OnStart subscribes Refresh to Data, so a new value redraws the
 * button. The rules stay with the owner: the button takes IsButtonEnabled as given and does not
 * work it out from the counts. The remaining time is computed inside Refresh, so it moves on only
 * when Refresh runs again.
 */
namespace Torvane0.UI;

/// <param name="RemainCount">Videos left today; negative hides the daily text.</param>
public readonly record struct ShopVideoButtonData(
    bool IsIntervalOver, double NextEnableProgressAt, int Progress, int Cost, bool IsButtonEnabled, bool CanShowShadow, int RemainCount,
    string RemainString, string ExecuteString);

public interface IShopVideoButtonDelegate
{
    void ShopVideoButtonTapped(ShopVideoButtonData data);
}

/// <summary>Draws a count of videos towards an item, and hands taps to its owner.</summary>
public sealed class ShopVideoButton : Component
{
    private Button _buttonVideo = null!;
    private Label _textVideoCount = null!;
    private Slider _sliderVideoCount = null!;
    private Label _textVideoCountMax = null!;
    private Image _iconNew = null!;
    private Node _imageShadow = null!;
    private Label _textRemainCount = null!;
    private Label _textComplete = null!;

    public Button Button => _buttonVideo;

    public IShopVideoButtonDelegate? Delegate { get; set; }
    public ReactiveProperty<ShopVideoButtonData> Data { get; } = new();

    public void Refresh(ShopVideoButtonData data)
    {
        // Reaching the cost is enough: 3 of 3 is full, and so is 4 of 3. The MAX label then
        // replaces the count.
        var isFull = data.Progress >= data.Cost;
        _buttonVideo.Interactable = data.IsButtonEnabled;
        // A running interval wins over a full gauge, so the waiting time is shown even at MAX. The
        // added second keeps the span positive just past the deadline: with a deadline of 100 and
        // a clock at 100.4, 0.6 seconds remain.
        _buttonVideo.Label!.Text = data.IsIntervalOver
            ? isFull ? data.ExecuteString : data.RemainString
            : $"残り{TimeSpan.FromSeconds(data.NextEnableProgressAt + 1 - MWUtil.Time.GetRunningNow()).ToRemainTimeString()}";
        _textRemainCount.Text = $"本日あと{data.RemainCount}回";
        // Zero still shows the text; only a negative count hides it.
        _textRemainCount.SetActive(data.RemainCount >= 0);
        _textVideoCount.Text = $"{data.Progress}/{data.Cost}";
        _textVideoCount.SetActive(!isFull);
        _textVideoCountMax.SetActive(isFull);
        _sliderVideoCount.ShowFilling(data.Progress, data.Cost);
        _iconNew.SetActive(data.IsButtonEnabled);
        _imageShadow.Active = data.CanShowShadow;
        // This label lies inside the shadow's cover, so it is seen only while CanShowShadow is set
        // as well.
        _textComplete.SetActive(data.RemainCount < 1);
    }

    protected override Node Layout() => Column(
        _sliderVideoCount = WashedGauge(height: 36)
            .Holding(_textVideoCount = Outlined().Filling(), _textVideoCountMax = GoldText("MAX", Theme.TextBody).Filling()),
        _buttonVideo = VideoButton().Stretched()
            .Holding(_imageShadow = Cover(_textComplete = Outlined("本日は終了", Theme.TextLarge)).Tinted(Theme.Ink), _iconNew = Badge()),
        _textRemainCount = Caption()).Gap(8).Wide(320);

    protected override void OnStart()
    {
        // Data is read at the moment of the tap, so the owner gets the latest value and not the
        // one from OnStart. Without a Delegate the tap does nothing.
        _buttonVideo.OnClick.RefreshListenerWithSE(() => Delegate?.ShopVideoButtonTapped(Data.Value));
        Data.Subscribe(Refresh).AddTo(this);
    }
}
