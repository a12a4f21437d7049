namespace Torvane0.Database;

/// <summary>What a video on the result screen buys.</summary>
public enum AdditionalVideoGachaType
{
    NotVideo = 0,
    AddPlusOne = 1,
    Redraw = 2,
}
