namespace Torvane0.Database;

/// <summary>An offer of a video when the tokens of a feature run short: uses today, time of the last showing.</summary>
public sealed class PlayerNotEnoughTokenVideoEntity : CommonPlayerEntity
{
    [Key] public int NotEnoughTokenVideoId;
    public int Progress;
    public double LastShownAt;
}
