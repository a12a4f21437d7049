namespace Torvane0.Content;

/// <summary>maps/NAME.map is the text at Prefabs/Common/Map/NAME. Maps are bundled, except those under maps/builtin.</summary>
internal sealed class MapImporter : Importer
{
    public static string PathOf(SourceFile source) => "Prefabs/Common/Map/" + source.Name;

    public override bool Accepts(SourceFile source) => source.Is("maps", ".map");

    public override void Import(SourceFile source, ImportContext context) =>
        context.AddText(PathOf(source), source.Is("maps/builtin", ".map") ? Delivery.Builtin : Delivery.Bundle, source.Text);
}
