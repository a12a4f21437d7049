namespace Torvane0.Database.Service;

/// <summary>What the attack mode is doing. Every change publishes a whole new record.</summary>
public record struct AttackFlagData
{
    /// <summary>The mode's screens are showing.</summary>
    public bool IsNow { get; set; }

    /// <summary>The auto-battle may run.</summary>
    public bool CanPlayGame { get; set; }

    /// <summary>The battle is held for a boss cut-in.</summary>
    public bool CanStopBlues { get; set; }

    /// <summary>Coins are added at once, without flying.</summary>
    public bool CanStopCoinEffect { get; set; }

    public bool CanReceiveMission { get; set; }
    public bool CanReceivePass { get; set; }
    public int CurrentDungeonId { get; set; }
}

/// <summary>Holds the attack mode's flags, which are never stored.</summary>
public sealed class AttackFlagService : MWSingletonMonoBehaviour<AttackFlagService>
{
    public ReactiveProperty<AttackFlagData> Data { get; } = new(new AttackFlagData { CurrentDungeonId = AttackDungeonEntity.MainId });

    /// <summary>Has the battle pay its coins at once, without flying, until the result is disposed.</summary>
    public IDisposable StopCoinEffect()
    {
        Data.Value = Data.Value with { CanStopCoinEffect = true };
        return Disposable.Create(() => Data.Value = Data.Value with { CanStopCoinEffect = false });
    }
}
