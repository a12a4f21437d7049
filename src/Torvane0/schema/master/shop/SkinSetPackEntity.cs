namespace Torvane0.Database;

/// <summary>An offer of a set of skins.</summary>
public sealed class SkinSetPackEntity : CommonUnlockEntity
{
    /// <summary>Above 0: the offer starts again whenever a beginner gains a level.</summary>
    public int is_beginner { get; set; }
}
