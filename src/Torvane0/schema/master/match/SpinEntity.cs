namespace Torvane0.Database;

/// <summary>A term of the reward roulette.</summary>
[Table("spin")]
public sealed class SpinEntity : CommonUnlockEntity;
