namespace Torvane0.Content;

/// <summary>Sets a page's text into the frame that all pages share; the backend serves the result.</summary>
internal sealed class PageImporter : Importer
{
    private const string Frame = "pages/frame.html";

    public override bool Accepts(SourceFile source) => source.Is("pages", ".html") && source.Path != Frame;

    public override void Import(SourceFile source, ImportContext context)
    {
        var page = context.Find(Frame)!.Text.Replace("{page}", source.Text);
        context.AddServedFile(source.Path, page, () => System.Text.Encoding.UTF8.GetBytes(page));
    }
}
