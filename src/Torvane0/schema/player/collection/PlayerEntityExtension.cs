namespace Torvane0.Database;

/// <summary>Where the player keeps the word buttons.</summary>
public static partial class PlayerEntityExtension
{
    public static CommandPosition CurrentCommandPosition(this PlayerEntity playerEntity) =>
        playerEntity.IsEmotionWordPositionChanged ? CommandPosition.Left : CommandPosition.Right;
}
