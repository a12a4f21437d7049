namespace Torvane0.Ingame.Gimmick;

/// <summary>A gimmick that counts towards clearing a tower floor.</summary>
public interface ICompleteCountable
{
    bool IsCompleted { get; }
}

/// <summary>Whether a tower floor's work is done.</summary>
public static class TowerGimmickCompletion
{
    public static bool HasCompletedGimmicks(this TowerGameModeType type) => type == TowerGameModeType.Ruin
        ? IngameCharaService.HasCompletedCollectingGateKey(0)
        : IngameService.HasCompletedCountDown && type.CompleteCountables().All(gimmick => gimmick.IsCompleted);
}
