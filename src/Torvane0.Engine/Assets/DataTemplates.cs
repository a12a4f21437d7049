namespace Torvane0.Engine;

/// <summary>
/// Lets the data assets of a folder stand as templates. A template registered at "Folder/*" is the one component that they all are,
/// and receives its data through <see cref="IDataDriven"/>.
/// </summary>
internal static class DataTemplates
{
    public static Template? For(DataAsset data)
    {
        if (Templates.Find(ResourcePath.Combine(ResourcePath.Folder(data.Path), "*")) is not { } family)
            return null;

        return new Template(data.Path, () =>
        {
            var root = family.Layout();
            root.GetComponent<IDataDriven>()?.Read(data);
            return root;
        });
    }
}

/// <summary>The root of a template that data assets fill in, such as a map.</summary>
public interface IDataDriven
{
    /// <summary>Runs after the layout and before any creation hook.</summary>
    void Read(DataAsset data);
}
