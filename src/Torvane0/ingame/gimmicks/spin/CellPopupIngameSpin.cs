/*
 * Draws one wheel from the record in Data: each change runs Refresh, which sets the sprites, the
 * angles and the hand. OnUpdate turns the pin by writing a new record with a larger PinAngle. The
 * angle thus lives in Data, where PopupIngameSpin.StopCell reads it to judge the hit, and the pin
 * halts as soon as the state is no longer Now.
 */
namespace Torvane0.Ingame.IngameSpin;

/// <summary>
/// The order matters: Refresh uses the numeric value as an index into both sprite sheets.
/// </summary>
public enum StateIngameSpinWheel { Waiting, Now, Success, Failed }

/// <summary>One wheel: the pin must be stopped on the mark at <paramref name="WheelAngle"/>.</summary>
public readonly record struct CellPopupIngameSpinData(int Index, StateIngameSpinWheel State, Angle WheelAngle, Angle PinAngle);

/// <summary>One wheel of the roulette. Its pin turns while it is the one in play.</summary>
[Prefab(PrefabsType.CellPopupIngameSpin, BuiltIn = true)]
public sealed class CellPopupIngameSpin : Component
{
    public const float Side = 128;

    /// <summary>
    /// Added once per update, so a full turn takes 120 updates.
    /// </summary>
    private static readonly Angle StepPerFrame = Angle.FromDegree(3);

    /// <summary>By state.</summary>
    private readonly Sprite[] _wheels = Art.Sheet("UI/Gimmick/SpinWheel");
    private readonly Sprite[] _pins = Art.Sheet("UI/Gimmick/SpinPin");

    private Image _wheel = null!;
    private Image _pin = null!;
    private Image _hand = null!;

    public ReactiveProperty<CellPopupIngameSpinData> Data { get; } = new();

    protected override Node Layout() => Box(Side, Side,
        _wheel = Icon(size: Side).At(Anchor.Center),
        _pin = Icon(size: Side).At(Anchor.Center),
        _hand = Icon("UI/Gimmick/Finger", 64).At(Anchor.BottomRight, 8, -16).With(new Animator(Motion.Pulse)));

    protected override void OnCreate() => Data.Subscribe(Refresh).AddTo(this);

    protected override void OnUpdate()
    {
        if (Data.Value is { State: StateIngameSpinWheel.Now } data)
            Data.Value = data with { PinAngle = data.PinAngle + StepPerFrame };
    }

    private void Refresh(CellPopupIngameSpinData data)
    {
        (_wheel.Sprite, _wheel.Node.LocalAngle) = (_wheels[(int)data.State], data.WheelAngle.NormalizedDegree);
        (_pin.Sprite, _pin.Node.LocalAngle) = (_pins[(int)data.State], data.PinAngle.NormalizedDegree);
        _hand.SetActive(data.State == StateIngameSpinWheel.Now);
    }
}
