/*
 * Collects renderers with a precomputed sort key, then draws them in key order and ends empty,
 * ready for the next pass. Add packs layer, order and distance into one number, with nesting and
 * age to settle ties. Flush sets view, depth, transform and material before each renderer draws
 * into the list.
 */
using System.Runtime.InteropServices;

namespace Torvane0.Engine;

/// <summary>The renderers of one pass, to be drawn in sorted order.</summary>
internal sealed class RenderQueue
{
    /// <summary>
    /// Keeps an order within its layer's span of 1 &lt;&lt; 24, so that no order reaches into
    /// another layer.
    /// </summary>
    private const int OrderLimit = (1 << 23) - 1;

    private readonly List<Entry> _entries = [];
    private readonly List<Renderer> _renderers = [];
    private bool _isSorted = true;

    public bool IsEmpty => _entries.Count == 0;

    public void Add(Renderer renderer, float distance, bool isInWorld)
    {
        int order = ((int)renderer.SortingLayer << 24) + Math.Clamp(renderer.SortingOrder, -OrderLimit, OrderLimit);
        // Distance is subtracted, so the farther gets the lower rank and draws first. It fills
        // only the lower 32 bits' worth, so it never outweighs a step in order.
        var entry = new Entry(
            ((long)order << 32) - Ordinal(distance), (long)renderer.Nesting << 32 | (uint)renderer.Sequence, _renderers.Count, isInWorld);
        // Entries that arrive in order spare the sort.
        _isSorted &= IsEmpty || _entries[^1].CompareTo(entry) < 0;
        _entries.Add(entry);
        _renderers.Add(renderer);
    }

    /// <summary>Draws everything queued and empties the queue.</summary>
    public void Flush(DrawList list, CameraView? view, DepthMode depth)
    {
        var entries = CollectionsMarshal.AsSpan(_entries);
        if (!_isSorted)
            entries.Sort();
        foreach (ref var entry in entries)
        {
            list.SetView(entry.IsInWorld ? view : null, entry.IsInWorld ? depth : DepthMode.Off);
            Draw(_renderers[entry.Index], list);
        }
        _entries.Clear();
        _renderers.Clear();
        _isSorted = true;
    }

    private static void Draw(Renderer renderer, DrawList list)
    {
        list.Transform = renderer.Node.LocalToWorld;
        list.Material = renderer.Material;
        try
        {
            renderer.Draw(list);
        }
        catch (Exception exception)
        {
            // A renderer that throws is logged, and the rest still draw.
            Log.Exception(exception);
        }
    }

    /// <summary>An integer that sorts as the float does.</summary>
    private static int Ordinal(float value)
    {
        int bits = BitConverter.SingleToInt32Bits(value);
        // Negative floats have bits that grow with their size, so they are mirrored: -1 becomes
        // the negative of 1's bits, and -0 becomes 0.
        return bits < 0 ? int.MinValue - bits : bits;
    }

    private readonly record struct Entry(long Rank, long Age, int Index, bool IsInWorld) : IComparable<Entry>
    {
        public int CompareTo(Entry other) =>
            Rank != other.Rank ? Rank.CompareTo(other.Rank) : Age != other.Age ? Age.CompareTo(other.Age) : Index - other.Index;
    }
}
