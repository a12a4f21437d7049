namespace Torvane0.Database;

/// <summary>One result row by column name. A value is an int, a long (when it does not fit), a double, a string, bytes or null.</summary>
public sealed class DataRow
{
    // The rows of one table share their ordinals.
    private Dictionary<string, int> _ordinals;
    private object?[] _values;

    public DataRow() : this([], [])
    {
    }

    internal DataRow(Dictionary<string, int> ordinals, object?[] values)
    {
        _ordinals = ordinals;
        _values = values;
    }

    /// <summary>The value of a column; null when the row has no such column.</summary>
    public object? this[string column]
    {
        get => TryGetValue(column, out var value) ? value : null;
        set
        {
            if (_ordinals.TryGetValue(column, out var ordinal))
            {
                _values[ordinal] = value;
                return;
            }

            _ordinals = new(_ordinals) { [column] = _values.Length };
            _values = [.. _values, value];
        }
    }

    public bool TryGetValue(string column, out object? value)
    {
        var found = _ordinals.TryGetValue(column, out var ordinal);
        value = found ? _values[ordinal] : null;
        return found;
    }
}
