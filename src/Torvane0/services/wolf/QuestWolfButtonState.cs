namespace Torvane0.Database;

/// <summary>How the quest screen presents the wolf mode.</summary>
public enum QuestWolfButtonState
{
    Teaser,
    New,
    Normal,
}
