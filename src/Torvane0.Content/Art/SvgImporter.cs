namespace Torvane0.Content;

/// <summary>art/PATH.svg is the picture at PATH, and art/iso/NAME.svg a JPEG on the content server.</summary>
internal sealed class SvgImporter : Importer
{
    public override bool Accepts(SourceFile source) => source.Is("art", ".svg") && !SvgLibrary.HoldsParts(source);

    public override void Import(SourceFile source, ImportContext context)
    {
        var path = SvgLibrary.ResourcePathOf(source);
        if (ResourcePath.Folder(path) == "iso")
            context.AddServedPicture(path + ".jpg", source.Text);
        else
            context.AddSvg(path, source.Text);
    }
}
