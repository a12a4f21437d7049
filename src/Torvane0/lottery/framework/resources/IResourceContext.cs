namespace Fenmoor.Shared.Resource.Provider;

/// <summary>The two folders under which a <see cref="ResourceProvider"/> looks, the primary first.</summary>
public interface IResourceContext
{
    string PrimaryAlias { get; }

    string SecondaryAlias { get; }
}

public sealed class BuiltinContext(string primaryAlias, string secondaryAlias) : IResourceContext
{
    public string PrimaryAlias { get; set; } = primaryAlias;

    public string SecondaryAlias { get; set; } = secondaryAlias;
}
