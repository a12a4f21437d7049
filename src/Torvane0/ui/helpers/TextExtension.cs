namespace Torvane0.Extension.TextExtension;

/// <summary>Sets the text of a label.</summary>
public static class TextExtension
{
    public static void SetText(this Label label, string text) => label.Text = text;

    /// <summary>Cuts what does not fit and ends it with "...". A box in which nothing fits keeps its old text.</summary>
    public static void SetTextWithEllipsis(this Label label, string value)
    {
        var shown = label.CountFitting(value);
        if (shown <= 0)
            return;

        var kept = shown > 1 && char.IsLowSurrogate(value[shown - 1]) ? shown - 2 : shown - 1;
        label.Text = shown < value.Length ? value[..kept] + "..." : value;
    }
}
