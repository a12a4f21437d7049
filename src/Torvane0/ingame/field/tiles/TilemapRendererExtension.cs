namespace Torvane0.Ingame;

/// <summary>Switches off the row slices that are out of view.</summary>
public static class TilemapRendererExtension
{
    /// <param name="rowOffset">How many row steps in front of their own row the slices draw.</param>
    public static void SetTilemapsActive(this TilemapRenderer[]? slices, int rowOffset = 0)
    {
        foreach (var slice in slices ?? [])
            slice.SetTilemapActive(rowOffset);
    }

    public static void SetTilemapActive(this TilemapRenderer? slice, int rowOffset = 0)
    {
        if (!slice.IsAlive || ThisMatch.Field is not { MyChara.IsAlive: true } field)
            return;

        var row = field.RowOfSortOrder(slice.SortingOrder) + rowOffset;
        slice.SetActive(Mode3DService.Instance.IsNow || Camera.Main is { } camera && camera.IsRowInScreen(row));
    }
}
