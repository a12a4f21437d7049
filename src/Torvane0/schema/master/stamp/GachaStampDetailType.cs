namespace Torvane0.Database;

/// <summary>The look of a stamp cell.</summary>
public enum GachaStampDetailType
{
    Normal = 0,
    Free = 1,
    Main = 2,
}
