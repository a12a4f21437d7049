namespace Torvane0.Outgame.Popup;

/// <summary>The medals for a match's place, and whether its map was a single-player one.</summary>
public readonly record struct PopupGatherResultData(int Coin, bool IsOffline);

/// <summary>Tells how many event medals a match brought.</summary>
// TODO(gather): the medals picked up, the skin bonus and the video that multiplies them
public sealed class PopupGatherResult : BasePopup, IPopupGather
{
    public ReactiveProperty<PopupGatherResultData> Data { get; } = new();

    protected override Node Layout() => Dialog(
        title: _Title = Heading("イベントメダル"),
        body: Column(Showcase(Icon("Icons/Reward/GatherToken", 140)), _Description = Paragraph()),
        buttons: [_OkButton = PrimaryButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        Data.Subscribe(data => _Description.Text = $"{(data.IsOffline ? "プレイボーナス" : "順位ボーナス")} {data.Coin}枚").AddTo(this);
    }
}
