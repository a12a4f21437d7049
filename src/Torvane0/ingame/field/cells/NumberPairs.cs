using System.Globalization;

namespace Torvane0.Ingame;

/// <summary>Reads "a,b,c,d" pair by pair without allocating. What is no number reads as 0, and a lone last item is dropped.</summary>
internal ref struct NumberPairs(ReadOnlySpan<char> text)
{
    private readonly ReadOnlySpan<char> _text = text;
    private MemoryExtensions.SpanSplitEnumerator<char> _items = text.Split(',');

    public (int First, int Second) Current { get; private set; }

    public static string Join(IEnumerable<(int First, int Second)> pairs) =>
        string.Join(',', pairs.Select(pair => $"{pair.First},{pair.Second}"));

    public readonly NumberPairs GetEnumerator() => this;

    public bool MoveNext()
    {
        if (Next() is not { } first || Next() is not { } second)
            return false;
        Current = (first, second);
        return true;
    }

    private int? Next() =>
        !_items.MoveNext() ? null : int.TryParse(_text[_items.Current], CultureInfo.InvariantCulture, out var number) ? number : 0;
}
