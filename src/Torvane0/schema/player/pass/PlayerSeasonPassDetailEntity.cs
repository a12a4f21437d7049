namespace Torvane0.Database;

/// <summary>A step of a pass whose step ids repeat in every season, so that its key needs both.</summary>
public abstract class PlayerSeasonPassDetailEntity : PlayerPassDataDetailEntity
{
    public override string UniqueId
    {
        get => $"{DataTableId}-{DetailId}";
        set
        {
            if (value.Split('-') is [var season, var step, ..])
                (DataTableId, DetailId) = (TryParseInt(season), TryParseInt(step));
        }
    }
}
