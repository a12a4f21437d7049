using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Database;

partial class MasterDatas
{
    public static Dictionary<string, string> WordDictionary { get; } = [];

    /// <summary>The text of a keyword. Without a row it is the default, or a visible complaint when the default is empty.</summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static string? GetWord(string key, string? defaultValue = "")
    {
        if (WordDictionary.TryGetValue(key, out var text))
            return text;
        return defaultValue == "" ? $"key: '{key}' is none!" : defaultValue;
    }

    public static string GetWordByPlatForm(string key, string defaultValue = "") => GetWord(key + "_android", defaultValue);

    public static string GetWordByPlatFormAndEnvironment(string key, string environment, string defaultValue = "") =>
        GetWordByPlatForm(key, defaultValue) + environment;

    /// <summary>The notice shown when a picked-up item gives the player a status.</summary>
    public static string GetWordOnActivatePassiveStatus(PassiveStatusType type) => type switch
    {
        PassiveStatusType.ToleranceToBarrier => GetWord("get_item_lifeup", "少し長く理性を保てる！"),
        PassiveStatusType.SpeedUp => GetWord("get_item_speedup", "足が早くなった！"),
        PassiveStatusType.Confusion => GetWord("get_item_confusion", "めまいがしてしまった！"),
        PassiveStatusType.SpeedDown => GetWord("get_item_speeddown", "足が重くなってしまった！"),
        PassiveStatusType.SkinOwner => GetWord("get_item_skin", "レアスキンを獲得！"),
        _ => "",
    };

    /// <summary>The first row of a keyword wins.</summary>
    public static void ReloadWords()
    {
        WordDictionary.Clear();
        foreach (var word in List<WordEntity>())
            WordDictionary.TryAdd(word.Keyword, word.Text_);
    }
}
