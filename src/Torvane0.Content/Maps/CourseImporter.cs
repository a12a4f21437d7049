namespace Torvane0.Content;

/// <summary>The courses of the arcade games: courses/run holds the stages and courses/jump the blocks. All are bundled.</summary>
internal sealed class CourseImporter : Importer
{
    public override bool Accepts(SourceFile source) => source.Is("courses", ".course");

    public override void Import(SourceFile source, ImportContext context) =>
        context.AddText((source.Is("courses/run", ".course") ? "Run/Map/" : "Prefabs/Jump/") + source.Name, Delivery.Bundle, source.Text);
}
