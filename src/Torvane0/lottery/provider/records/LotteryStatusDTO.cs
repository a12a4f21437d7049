namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

/// <summary>The player's tickets in one event, and how many may be held.</summary>
public sealed record LotteryStatusDTO(
    LotteryEventDTO LotteryEvent, IReadOnlyList<PossessionLotteryDTO> PossessionLotteryDTOs, PublishLimitDTO PublishLimitDTO);

/// <summary>The player's limit. The id is that of the player's setting, not of the master row.</summary>
public sealed record PublishLimitDTO(int PublishLimitId, int LimitValue);
