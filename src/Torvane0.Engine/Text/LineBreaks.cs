namespace Torvane0.Engine;

/// <summary>Where a line may end: between any two Japanese characters, but not inside a Latin word or number, nor at punctuation.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！ー～〜…‥）」』】〕〉》］｝ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々ゝゞヽヾ％,.:;?!)]}%";
    private const string NeverLast = "（「『【〔〈《［｛([{";
    private const string Pauses = "、。！？…：・）」』】を";
    private const string WordEndings = "はがにでとものへやらばてたるな";
    private const int FirstWideCharacter = 0x2000;

    public static bool IsSpace(int codePoint) => codePoint is ' ' or '\u3000';

    public static bool IsAllowed(int before, int after)
    {
        if (IsSpace(after) || IsIn(NeverFirst, after) || IsIn(NeverLast, before))
            return false;

        return IsSpace(before) || before >= FirstWideCharacter || after >= FirstWideCharacter;
    }

    /// <summary>
    /// Guesses from the scripts alone where a phrase starts: after a pause, or where a particle meets a word not in hiragana.
    /// </summary>
    public static bool StartsPhrase(int before, int after) =>
        IsSpace(before) || IsIn(Pauses, before) || IsIn(NeverLast, after)
        || (IsIn(WordEndings, before) && after is 'お' or 'ご' or < 'ぁ' or > 'ゖ');

    private static bool IsIn(string set, int codePoint) => codePoint <= char.MaxValue && set.Contains((char)codePoint);
}
