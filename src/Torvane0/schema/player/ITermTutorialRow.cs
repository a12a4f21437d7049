namespace Torvane0.Database;

/// <summary>The player's row for a term of a feature that explains itself once in every term.</summary>
public interface ITermTutorialRow
{
    long LastTutorialShownAt { get; set; }
}
