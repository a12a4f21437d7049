namespace Torvane0.Ingame.IngameSpin;

public enum IngameSpinResult { Now, Success, Failed, Unknown }

public readonly record struct PopupIngameSpinData(CellPopupIngameSpinData[]? Datas, IngameSpinResult Result);

/// <summary>
/// A row of wheels, played in turn: a tap on their panel stops the pin, and one miss ends the spin. Beside the panel the pad still steers.
/// </summary>
public sealed class PopupIngameSpin : BasePopup
{
    private const float Tolerance = 30;
    private const float MarkStep = 60;
    private const double ResultSeconds = 0.8;

    /// <summary>From the middle of the screen: above the point where the keys press the pad.</summary>
    private const float PanelY = -242;

    private readonly PointerTrigger _panel = new();
    private Node _content = null!;
    private CellPopupIngameSpin[] _cells = [];

    public ReactiveProperty<PopupIngameSpinData> Data { get; } = new();

    public static string Path() => ResourcesData.PopupPath + "PopupIngameSpin/PopupIngameSpin";

    public static CellPopupIngameSpinData[] GenerateDatas(int num) =>
    [
        .. Enumerable.Range(0, Math.Max(0, num)).Select(i => new CellPopupIngameSpinData(
            i, i == 0 ? StateIngameSpinWheel.Now : StateIngameSpinWheel.Waiting, Angle.FromDegree(MarkStep * Rng.Range(1, 6)), Angle.Zero)),
    ];

    /// <summary>
    /// Gives <see cref="IngameSpinResult.Unknown"/> while another spin is up, and <see cref="IngameSpinResult.Now"/> if the match ends first.
    /// Cancelling leaves the popup open.
    /// </summary>
    public static async Task<IngameSpinResult> ShowAsync(PopupIngameSpinData data, CancellationToken cancellationToken)
    {
        if (Scene.Find<PopupIngameSpin>(includeInactive: true) is not null || Open<PopupIngameSpin>() is not { } popup)
            return IngameSpinResult.Unknown;

        popup.Data.Value = data;
        await Wait.While(() => popup.IsAlive && IsPlaying() && !IngameService.IsResultShown, cancellationToken);
        if (!IsPlaying())
            await Wait.Seconds(ResultSeconds, cancellationToken);

        popup.Hide();
        return popup.Data.Value.Result;

        bool IsPlaying() => popup.Data.Value.Result == IngameSpinResult.Now;
    }

    public void StopCell()
    {
        if (Array.Find(_cells, cell => cell.Data.Value.State == StateIngameSpinWheel.Now)?.Data.Value is not { } stopped)
            return;

        CellPopupIngameSpinData[] wheels = [.. _cells.Select(cell => cell.Data.Value)];
        var isHit = Math.Abs((stopped.PinAngle - stopped.WheelAngle).NormalizedDegree) < Tolerance;
        wheels[stopped.Index] = stopped with { State = isHit ? StateIngameSpinWheel.Success : StateIngameSpinWheel.Failed };

        var next = Array.FindIndex(wheels, wheel => wheel.State == StateIngameSpinWheel.Waiting);
        if (isHit && next >= 0)
            wheels[next] = wheels[next] with { State = StateIngameSpinWheel.Now };

        GimmickArt.PlaySe(isHit ? "se_get_item" : "se_wall_btn");
        Data.Value = new(wheels, !isHit ? IngameSpinResult.Failed : next >= 0 ? IngameSpinResult.Now : IngameSpinResult.Success);
    }

    protected override Node Layout()
    {
        // On the side of the player's buttons, as the words have the other.
        var side = PlayerDatas.PlayerEntity.CurrentCommandPosition().Pivot();
        return FullScreen(Card(_Description = Outlined(), _content = Row().Gap(8)).Gap(4).Padded(12, 10).Snug().Named("Wrapper")
                .At(side, side == Anchor.Right ? -Theme.Gap : Theme.Gap, PanelY).With(_panel))
            .With(new CanvasGroup()).With(new Animator(Motion.PopupShow, Motion.PopupHide));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _panel.Down.AddListener(_ => StopCell());
        Data.Subscribe(Refresh).AddTo(this);
    }

    // The pad's own press of this key only finds the pillar busy.
    protected override void OnUpdate()
    {
        if (Input.KeyWentDown(Key.Space))
            StopCell();
    }

    private void Refresh(PopupIngameSpinData data)
    {
        if (data.Datas is not { } wheels)
            return;

        _cells = _content.FitCells<CellPopupIngameSpin, CellPopupIngameSpinData>(PrefabsType.CellPopupIngameSpin, wheels);
        foreach (var (cell, wheel) in _cells.Zip(wheels))
            cell.Data.Value = wheel;

        (_Description.Text, _Description.Color) = data.Result switch
        {
            IngameSpinResult.Success => ("解除成功！", Theme.Teal),
            IngameSpinResult.Failed => ("解除失敗…", Theme.Rose),
            _ => ("光でタップ！", Theme.Cream),
        };
    }
}
