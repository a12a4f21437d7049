namespace Torvane0.Ingame;

/// <summary>Makes the field of a map's text: its tile layers, its markers, and the <see cref="GridController"/> on top.</summary>
[Template("Prefabs/Common/Map/*")]
public sealed class MapLoader : Component, IDataDriven
{
    public static GridController Build(string text) =>
        Node.Build(() => Fill(new Node("Map"), MapFile.Parse(text))).GetComponent<GridController>()!;

    public void Read(DataAsset data) => Fill(Node, MapFile.Parse(data.Text));

    private static Node Fill(Node root, MapFile map)
    {
        var theme = new TileTheme(map.Theme);
        root.Add(new MapLayers(map, theme).Build(), new MapObjects(map).Build(), Node.Create<Vignette>());

        // Added last, so that everything on the map has had its creation hook before the field looks at it.
        return root.AddComponent(new GridController { Theme = theme, BlackColor = Color.White });
    }
}
