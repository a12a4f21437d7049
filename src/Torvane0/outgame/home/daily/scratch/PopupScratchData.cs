namespace Torvane0.Outgame;

/// <summary>A scratch term as the player stands in it. It is show-only once its limit has passed.</summary>
public sealed record PopupScratchData(
    ScratchTermEntity ScratchTerm,
    ScratchEntity Scratch,
    ScratchRewardCellData[] ScratchRewardCellDatas,
    PlayerScratchEntity PlayerScratch,
    PlayerScratchHistoryEntity[] PlayerScratchHistories,
    bool IsShowOnly);

public readonly record struct ScratchServiceData(PopupScratchData? PopupData);
