namespace Torvane0.Outgame;

/// <summary>Which cells make each line. Cells are numbered row by row from the top left.</summary>
public static class BingoLineTypeExtension
{
    private static readonly int[][] Lines = [[0, 3, 6], [1, 4, 7], [2, 5, 8], [0, 1, 2], [3, 4, 5], [6, 7, 8], [0, 4, 8], [2, 4, 6]];

    public static int[] Cells(this BingoLineType type) => Lines[(int)type];

    public static bool CanShow(this BingoLineType bingoLineType, IReadOnlyList<BingoCellData> cellDatas) =>
        Enum.IsDefined(bingoLineType) && bingoLineType.Cells().All(index => cellDatas[index].IsStamped);
}
