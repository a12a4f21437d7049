namespace Torvane0.Content;

/// <summary>One family of mistakes that a check looks for. Every subclass in this assembly is found and run.</summary>
public abstract class ContentCheck
{
    public abstract void Run(CheckContext context);

    internal static void RunAll(CheckContext context) =>
        Parallel.ForEach(Plugins.CreateAll<ContentCheck>().Concat(context.Options.MoreChecks), check => check.Run(context));
}
