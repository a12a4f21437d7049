namespace Torvane0.Database.Service;

/// <summary>Holds the one attack mission that is shown. Whoever counts or receives it publishes the next.</summary>
public sealed class AttackMissionService : MWSingletonMonoBehaviour<AttackMissionService>
{
    public ReactiveProperty<PlayerAttackMissionEntity?> PlayerAttackMissionEntity { get; } = new();

    public async Task InitAsync(CancellationToken cancellation = default)
    {
        await AttackDataService.WaitForDataAsync(cancellation);
        var mission = PlayerDatas.GetNextAttackMission();
        PlayerAttackMissionEntity.Value = mission;
        PlayerDatas.AddIfEnable(mission);
    }

    protected override void OnStart() => InitAsync(Lifetime).Forget();
}
