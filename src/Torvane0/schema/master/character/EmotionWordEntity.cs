namespace Torvane0.Database;

/// <summary>A word that a character can say in a speech balloon.</summary>
[Table("emotion_word")]
public sealed class EmotionWordEntity : CommonUnlockEntity
{
    public EmotionWordEntity() { }

    public EmotionWordEntity(string word) => EmotionWord = word;

    [Column("emotion_word")] public string EmotionWord { get; init; } = " ! ";

    /// <summary>The default word sets that hold this word without the player owning it.</summary>
    [Column("default_types")] public int[] DefaultTypes { get; init; } = [];

    /// <summary>When set, the word also belongs by default to the player whose old player id equals it.</summary>
    [Column("player_id")] public string PlayerId { get; init; } = "";

    /// <summary>Balloon background: 0 is the plain white balloon.</summary>
    [Column("bg_type")] public int BgType { get; init; }

    /// <summary>HTML colour code of the text; empty means the default colour.</summary>
    [Column("word_color")] public string _WordColor { get; init; } = "";

    /// <summary>Computer-driven players may pick this word.</summary>
    [Column("is_npc_usable")] public bool IsNpcUsable { get; init; }
}
