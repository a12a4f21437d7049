/*
 * Keeps items in a list with a dictionary from each item to its slot, so that removal needs no
 * search. Removal leaves a null, which passes skip, and gaps are closed only while no pass is
 * open, because a pass holds a plain index.
 */
namespace Torvane0.Engine;

/// <summary>Things that take part in every step, in the order in which they joined. They may join and leave during a pass.</summary>
public sealed class ActiveList<T> where T : class
{
    private readonly List<T?> _items = [];
    private readonly Dictionary<T, int> _slots = new(ReferenceEqualityComparer.Instance);
    private int _passes;

    public int Count => _slots.Count;

    public void Add(T item)
    {
        // Closes gaps here too, so a list that is seldom visited stays bounded: with 10 members it
        // happens from 37 slots on.
        if (_items.Count > 2 * _slots.Count + 16)
            CloseGaps();
        if (_slots.TryAdd(item, _items.Count))
            _items.Add(item);
    }

    public void Remove(T item)
    {
        if (_slots.Remove(item, out int slot))
            _items[slot] = null;
    }

    public void Clear()
    {
        _slots.Clear();
        // Slots are emptied, not dropped, so the indexes of open passes stay valid.
        for (int i = 0; i < _items.Count; i++)
            _items[i] = null;
    }

    /// <summary>Visits those present when the pass begins and still present when their turn comes.</summary>
    public Pass GetEnumerator()
    {
        CloseGaps();
        _passes++;
        return new Pass(this);
    }

    private void CloseGaps()
    {
        if (_passes > 0 || _items.Count == _slots.Count)
            return;
        int kept = 0;
        for (int i = 0; i < _items.Count; i++)
        {
            if (_items[i] is not { } item)
                continue;
            // For [A, null, C], C moves to slot 1 and the tail is cut to two.
            if (kept != i)
                (_items[kept], _slots[item]) = (item, kept);
            kept++;
        }
        _items.RemoveRange(kept, _items.Count - kept);
    }

    public struct Pass(ActiveList<T> list) : IDisposable
    {
        /// <summary>
        /// Fixed at the start, so items that join during the pass wait for the next one.
        /// </summary>
        private readonly int _end = list._items.Count;
        private int _index = -1;

        public readonly T Current => list._items[_index]!;

        public bool MoveNext()
        {
            do
                _index++;
            while (_index < _end && list._items[_index] is null);
            return _index < _end;
        }

        public readonly void Dispose() => list._passes--;
    }
}
