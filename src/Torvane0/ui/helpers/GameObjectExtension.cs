namespace Torvane0.Extension.GameObjectEx;

/// <summary>Makes a container hold one cell for each item. The caller binds item i to cell i.</summary>
public static class GameObjectExtension
{
    public static T[] FitCells<T, M>(this Node? container, PrefabsType cellPrefabsPrefabsType, IReadOnlyList<M>? datas)
        where T : Component => container.IsAlive ? container.FitCells<T, M>(datas ?? [], _ => cellPrefabsPrefabsType) : [];

    /// <summary>Surplus cells go from the front. Each new cell comes from the template of the item that it will show.</summary>
    public static T[] FitCells<T, M>(this Node container, IReadOnlyList<M> datas, Func<M, PrefabsType> cellForRowAt) where T : Component
    {
        // A cell dropped earlier in this frame is still a child, and must not be handed out again.
        var cells = container.GetComponentsInChildren<T>(includeInactive: true).FindAll(cell => !cell.IsDestroying);
        var surplus = Math.Max(cells.Count - datas.Count, 0);
        foreach (var cell in cells.Take(surplus))
            cell.Node.Destroy();
        cells.RemoveRange(0, surplus);

        while (cells.Count < datas.Count)
        {
            var template = cellForRowAt(datas[cells.Count]);
            var cell = template.InstantiateThis<T>() ?? throw new InvalidOperationException($"No {typeof(T).Name} came of {template}.");
            cell.Node.SetParentDefault(container);
            cells.Add(cell);
        }

        return [.. cells];
    }
}
