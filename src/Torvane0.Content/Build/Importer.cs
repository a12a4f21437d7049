namespace Torvane0.Content;

/// <summary>Turns one kind of source into assets. Every subclass in this assembly is found and made once per build.</summary>
public abstract class Importer
{
    public abstract bool Accepts(SourceFile source);

    /// <summary>Runs on any thread and in every build, so slow work belongs in the cached callbacks of the context.</summary>
    public abstract void Import(SourceFile source, ImportContext context);
}
