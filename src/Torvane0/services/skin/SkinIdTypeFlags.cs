namespace Torvane0.Database.Service;

/// <summary>Which look of a skin an id stands for.</summary>
[Flags]
public enum SkinIdTypeFlags
{
    Original = 1,
    OtherColor = 2,
    Evolve = 4,
}
