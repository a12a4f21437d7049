namespace Torvane0.Content;

/// <summary>art/PATH.svg is the picture at PATH, and art/iso/NAME.svg a JPEG or a movie on the content server.</summary>
internal sealed class SvgImporter : Importer
{
    public override bool Accepts(SourceFile source) => source.Is("art", ".svg") && !SvgLibrary.HoldsParts(source);

    public override void Import(SourceFile source, ImportContext context)
    {
        var path = SvgLibrary.ResourcePathOf(source);
        if (ResourcePath.Folder(path) != "iso")
            context.AddSvg(path, source.Text);
        else if (AnimatedSvg.Read(source.Text) is { } movie)
            context.AddServedMovie(path, movie);
        else
            context.AddServedPicture(path + ".jpg", source.Text);
    }
}
