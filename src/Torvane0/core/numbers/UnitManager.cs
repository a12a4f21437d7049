namespace Torvane0.Extension.BigIntegerExtension;

/// <summary>The unit letters of large amounts: none, A to Z, AA, AB and so on.</summary>
public sealed class UnitManager(int maxDigit)
{
    private const int Letters = 26;

    /// <summary>The characters of the shortest amount that carries a unit, "1.00".</summary>
    private const int AmountLength = 4;

    private static string[]? _units;

    private readonly int _maxDigit = maxDigit;

    public string GetUnit(int index) => Init().Safe(index, BigIntegerExtensions.Error);

    public ReadOnlySpan<char> GetUnitSpan(int index) => GetUnit(index);

    private string[] Init() => _units ??= [.. CreateUnits(_maxDigit)];

    private static IEnumerable<string> CreateUnits(int count) => Enumerable.Range(0, count - AmountLength).Select(Spell);

    private static string Spell(int index) => index == 0 ? "" : Spell((index - 1) / Letters) + (char)('A' + (index - 1) % Letters);
}
