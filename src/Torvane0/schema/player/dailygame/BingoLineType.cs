namespace Torvane0.Database;

/// <summary>The eight lines of a bingo card.</summary>
public enum BingoLineType
{
    LeftRow = 0,
    CenterRow = 1,
    RightRow = 2,
    UpColumn = 3,
    CenterColumn = 4,
    DownColumn = 5,
    LeftUpToRightDown = 6,
    RightUpToLeftDown = 7,
}
