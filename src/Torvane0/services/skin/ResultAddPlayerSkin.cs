namespace Torvane0.Database.Service;

/// <summary>What a skin grant changed besides the skin table.</summary>
public enum ResultAddPlayerSkin
{
    None = 0,
    NeedSaveWords = 1,
}
