namespace Torvane0.Database;

/// <summary>Reads the kind of an extra draw.</summary>
public static class AdditionalVideoGachaParamEntityExtension
{
    public static AdditionalVideoGachaType GachaType(this AdditionalVideoGachaParamEntity entity) =>
        (AdditionalVideoGachaType)entity.gacha_type;
}
