namespace Torvane0.Ingame.Weather;

public readonly record struct RainData(bool CanShow);

/// <summary>Streaks of rain just in front of the camera.</summary>
[Prefab(PrefabsType.IngameRain)]
public sealed class Rain : Component
{
    /// <summary>From the camera; the streaks are sized for it.</summary>
    public const float Distance = 0.36f;

    private static readonly Emitter Streaks = new()
    {
        Loops = true,
        Rate = 160,
        Lifetime = 0.35f,
        Area = new Vector2(0.6f, 1),
        Direction = 262,
        Speed = (0.9f, 1.3f),
        Size = 0.003f,
        Stretch = 14,
        Colors = [Theme.Flame.WithAlpha(0.6f)],
    };

    public ReactiveProperty<RainData> Data { get; } = new();

    protected override Node Layout() => new Node().AddComponent(new ParticleSystem { Emitter = Streaks, SortingOrder = 24000 });

    protected override void OnStart() => Data.Subscribe(data => SetActive(data.CanShow)).AddTo(this);
}
