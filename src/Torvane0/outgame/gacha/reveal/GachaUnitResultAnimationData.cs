namespace Torvane0.Outgame;

/// <summary>One prize as the reveal shows it.</summary>
public readonly record struct GachaUnitResultAnimationData()
{
    /// <summary>The file of the movie that loops behind the prize.</summary>
    public string StarClipPath { get; init; } = "";

    public string ImagePath { get; init; } = "";

    /// <summary>The sheet whose first frame is the same picture, but large enough to fill the stage.</summary>
    public string SheetPath { get; init; } = "";

    public string Name { get; init; } = "";

    /// <summary>The word that comes with a skin; empty for none.</summary>
    public string NewWord { get; init; } = "";

    public string SeName { get; init; } = "";
    public bool IsNew { get; init; }
    public int Rarity { get; init; }

    /// <summary>The text of a prize that is a word.</summary>
    public string Word { get; init; } = "";

    public RewardType ItemType { get; init; }
    public int ItemParam { get; init; }

    /// <summary>Nothing of the prize may show yet.</summary>
    public bool IsHidden { get; init; }
}
