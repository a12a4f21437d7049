/*
 * Draws a fighter's health bar, with its number and, for a boss, a crown. Values pushed into Data
 * go through Refresh, and visibility depends on both that data and the battle flags.
 */
namespace Torvane0.Outgame;

/// <summary>The hit points of a fighter, over it on the screen.</summary>
[Prefab(PrefabsType.AttackHpSlider)]
public sealed class AttackHpSlider : FloatingUI_ScreenSpaceCamera
{
    private static readonly Color PartyColor = Color.Hex(0x7d9ee0);

    private Label _textValue = null!;
    private Node[] _componentsBoss = [];
    private Slider _slider = null!;
    private Image _imageFill = null!;

    public ReactiveProperty<AttackHealthData> Data { get; } = new();

    protected override Node Layout()
    {
        _componentsBoss = [Icon("Icons/Menu/Crown", 44).At(Anchor.Right, 34, 4)];
        return Box(0, 0, Box(136, 26, [
            _slider = Gauge(height: 26).Filling(),
            _textValue = Outlined(size: Theme.TextSmall).Filling(),
            .. _componentsBoss,
        ]).At(Anchor.Center, 0, 62));
    }

    protected override void OnStart()
    {
        var look = _slider.GetComponent<GaugeLook>()!;
        // Must be set before the subscription below, which runs Refresh with the current value at
        // once and colours this image.
        _imageFill = look.Fill;
        Data.Subscribe(Refresh).AddTo(this);
        // The flags can change without new health data, so they need their own subscription to
        // update visibility.
        AttackBattle.Flags.Subscribe(_ => RefreshActive()).AddTo(this);
        look.Snap();
    }

    private void Refresh(AttackHealthData data)
    {
        (_slider.MaxValue, _slider.Value) = ((float)data.MaxHp, (float)data.Hp);
        // A last blow can take the hit points below zero; the text then reads 0.
        _textValue.Text = BigInteger.Max(data.Hp, 0).ToReadableString();
        _imageFill.Color = data.AttackCharaType == AttackCharaType.Blue ? PartyColor : Color.Red;
        Array.ForEach(_componentsBoss, mark => mark.Active = data.AttackCharaType == AttackCharaType.Boss);
        RefreshActive();
    }

    /// <summary>
    /// Both conditions must hold: the battle is playable and the data does not ask for the bar to
    /// be hidden.
    /// </summary>
    private void RefreshActive() => SetActive(AttackBattle.Flags.Value.CanPlayGame && !Data.Value.CanHideSlider);
}
