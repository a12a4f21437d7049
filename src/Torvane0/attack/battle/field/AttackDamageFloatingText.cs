/*
 * Shows a damage number over a fighter for 0.9 seconds and then destroys itself. Show creates it
 * on the battle canvas and pushes the data, while OnStart ties the text, visibility and removal to
 * their sources.
 */
namespace Torvane0.Outgame;

public readonly record struct AttackFloatingTextData(BigInteger Damage, Color Color, string? Suffix);

/// <summary>A number that rises from a fighter and fades.</summary>
[Prefab(PrefabsType.AttackDamageFloatingText)]
public sealed class AttackDamageFloatingText : FloatingUI_ScreenSpaceCamera
{
    private const float Seconds = 0.9f;

    /// <summary>
    /// The number shrinks from 1.5 to full size in the first 0.12 seconds, stays opaque until 0.55,
    /// and has faded out by the time OnStart's timer removes it.
    /// </summary>
    private static readonly Clip Rise = new Clip("Rise", Seconds, Ease.OutQuad)
        .MoveY("", 0, 44)
        .Scale("", 1.5f, (0.12f, 1f))
        .Alpha("", 1, (0.55f, 1f), (Seconds, 0f));

    private Label _text = null!;

    public ReactiveProperty<AttackFloatingTextData> Data { get; } = new();

    /// <summary>
    /// Does nothing when Create finds no battle canvas.
    /// </summary>
    public static void Show(Component target, Vector3 offset, AttackFloatingTextData data) =>
        Create<AttackDamageFloatingText>(PrefabsType.AttackDamageFloatingText, target, offset)?.Data.OnNext(data);

    protected override Node Layout() =>
        Box(0, 0, _text = Outlined(size: Theme.TextLarge).Sized(400, 80).At(Anchor.Center)
            .With(new CanvasGroup()).With(new Animator(Rise)));

    protected override void OnStart()
    {
        Data.Subscribe(data => (_text.Text, _text.Color) = (data.Damage.ToReadableString() + data.Suffix, data.Color)).AddTo(this);
        AttackBattle.Flags.Subscribe(flags => SetActive(flags.CanPlayGame)).AddTo(this);
        Observable.Timer(TimeSpan.FromSeconds(Seconds)).Subscribe(_ => Node.Destroy()).AddTo(this);
    }
}
