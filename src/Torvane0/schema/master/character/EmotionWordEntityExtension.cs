namespace Torvane0.Database;

/// <summary>The colour of a word, and the look-up by its text.</summary>
public static class EmotionWordEntityExtension
{
    private static readonly Color DefaultColor = new(0, 0, 0, 160 / 255f);

    public static Color TextColor(this EmotionWordEntity word) => word._WordColor.Length == 0 ? DefaultColor : word._WordColor.ToColor();

    public static EmotionWordEntity? Get(this List<EmotionWordEntity> words, string keyword) =>
        words.Find(word => word.EmotionWord == keyword);
}
