namespace Torvane0.Database;

/// <summary>Owned emotion words and the slot each one fills per use case.</summary>
[Table("player_word_entity")]
public sealed class PlayerEmotionWordEntity : CommonPlayerEntity
{
    [Column("word_id"), Key] public int WordId;

    /// <summary>The word is owned.</summary>
    [Column("is_open")] public bool IsOpen;

    /// <summary>Slot of the word in the survival-mode set.</summary>
    [Column("selected_index")] public int SelectedIndexFor100;

    /// <summary>Slot in the five-player-mode set.</summary>
    [Column("selected_index_v")] public int SelectedIndexForV;

    /// <summary>Slot in the wolf-mode set.</summary>
    [Column("selected_index_wolf")] public int SelectedIndexForWolf;

    public int GetSelectedIndex(EmotionWordUseCaseType type) => type switch
    {
        EmotionWordUseCaseType.ForWolf => SelectedIndexForWolf,
        EmotionWordUseCaseType.ForV => SelectedIndexForV,
        _ => SelectedIndexFor100,
    };

    public void SetSelectedIndex(int index, EmotionWordUseCaseType type)
    {
        switch (type)
        {
            case EmotionWordUseCaseType.For100:
                SelectedIndexFor100 = index;
                break;
            case EmotionWordUseCaseType.ForV:
                SelectedIndexForV = index;
                break;
            case EmotionWordUseCaseType.ForWolf:
                SelectedIndexForWolf = index;
                break;
        }
    }
}
