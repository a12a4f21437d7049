namespace Torvane0.Outgame;

/// <summary>Tells a player who has passed the last released stage that there are no more yet.</summary>
public sealed class AttackFinalStageStats : Component
{
    protected override Node Layout() => Chip("全ステージ制覇！", Theme.Amber);

    protected override void OnStart() => AttackDataService.I.PlayerAttackDungeonData.Subscribe(Refresh).AddTo(this);

    private void Refresh(PlayerAttackDungeonData playerDungeonData) => SetActive(
        playerDungeonData.PlayerAttackDungeonEntity is { DungeonId: <= AttackDungeonEntity.MainId } row
        && (int)MasterDatas.GetParam("attack_final_stage_id", 10) < row.MaxWaveId);
}
