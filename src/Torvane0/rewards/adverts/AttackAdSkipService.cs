namespace Torvane0.Database.Service;

public readonly record struct AttackAdSkipServiceData(long AdSkipFinishedAt, bool IsInEffectAdSkip);

/// <summary>The pass that skips the attack mode's adverts.</summary>
public sealed class AttackAdSkipService : MWSingletonMonoBehaviour<AttackAdSkipService>
{
    /// <summary>While it is set, every rewarded video succeeds at once.</summary>
    public static bool IsForceSkipAd { get; set; }

    public ReactiveProperty<AttackAdSkipServiceData> Data { get; } = new();

    private static PlayerAttackEntity Attack => PlayerDatas.List<PlayerAttackEntity>().Get(1);

    public async Task InitAsync(CancellationToken cancellationToken = default)
    {
        await Wait.Until(() => PlayerDatas.HasInit, cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        GlobalEventDispatcher.Register(DispatchEventType.ApplyAttackAdSkip, args => Publish((long)args[0]!));
        GlobalEventDispatcher.Invoke(DispatchEventType.ApplyAttackAdSkip, Attack.AdSkipLimitAt);
        Observable.Interval(TimeSpan.FromSeconds(1), Time.Unscaled).Subscribe(_ => Publish(Data.Value.AdSkipFinishedAt)).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    /// <summary>A pass that has been granted is in the row already, and is saved together with its receipt.</summary>
    public void Refresh(AttackAdSkipServiceData data)
    {
        if (Attack.AdSkipLimitAt == data.AdSkipFinishedAt)
            return;

        Attack.AdSkipLimitAt = data.AdSkipFinishedAt;
        PlayerDatas.SaveAsync<PlayerAttackEntity>(Lifetime).Forget();
    }

    private void Publish(long limit) => Data.Value = new(limit, limit >= 1 && MWUtil.Time.GetRunningNow() < limit);
}
