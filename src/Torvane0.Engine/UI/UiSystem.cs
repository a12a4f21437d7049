namespace Torvane0.Engine;

/// <summary>The layout phase of a step: arranges what changed, then lets scroll views settle on the new sizes.</summary>
public static class UiSystem
{
    private static readonly List<Node> Changed = [];

    /// <summary>How many trees have been arranged since launch. It stands still in a steady frame.</summary>
    public static int ArrangeCount { get; private set; }

    internal static ActiveList<LayoutItem> Items { get; } = new();

    internal static ActiveList<ScrollView> ScrollViews { get; } = new();

    internal static void Layout()
    {
        ArrangeChanged();
        var hasNewCells = false;
        foreach (var view in ScrollViews)
        {
            try
            {
                hasNewCells |= view.Settle();
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }

        if (hasNewCells)
            ArrangeChanged();
    }

    private static void ArrangeChanged()
    {
        foreach (var item in Items)
        {
            if (item.TakeChange() && NodeLayout.FlowRoot(item.Node) is var root && !Changed.Contains(root))
                Changed.Add(root);
        }

        foreach (var root in Changed)
            NodeLayout.Arrange(root);

        ArrangeCount += Changed.Count;
        Changed.Clear();
    }
}
