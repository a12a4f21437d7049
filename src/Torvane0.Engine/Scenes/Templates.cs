using System.Reflection;

namespace Torvane0.Engine;

/// <summary>Every template and scene by path. Paths ignore case, as bundle names do.</summary>
public static class Templates
{
    public const string SceneFolder = "Scenes/";

    private static readonly Dictionary<string, Template> ByPath = new(StringComparer.OrdinalIgnoreCase);
    private static readonly HashSet<Assembly> Scanned = [];

    public static IEnumerable<Template> All => ByPath.Values.OrderBy(template => template.Path, StringComparer.Ordinal);

    public static Template? Find(string path) => ByPath.GetValueOrDefault(path);

    /// <summary>Adds a template, or replaces the one at its path.</summary>
    public static void Register(Template template) => ByPath[template.Path] = template;

    /// <summary>
    /// Registers what is marked <see cref="TemplateAttribute"/> in the assembly, and what its static members of type
    /// <c>IEnumerable&lt;Template&gt;</c> yield, which is how a numbered family of templates is declared.
    /// </summary>
    public static void RegisterAll(Assembly assembly)
    {
        if (!Scanned.Add(assembly))
            return;
        foreach (var template in assembly.GetTypes().Where(type => !type.ContainsGenericParameters).SelectMany(DeclaredBy))
        {
            if (!ByPath.TryAdd(template.Path, template))
                Log.Error($"Two templates claim \"{template.Path}\".");
        }
    }

    internal static Template? FindScene(string name) => Find(SceneFolder + name);

    private static IEnumerable<Template> DeclaredBy(Type type)
    {
        foreach (var mark in type.GetCustomAttributes<TemplateAttribute>(inherit: false))
            yield return new Template(
                mark.Path, () => Node.Create((Component)Activator.CreateInstance(type, nonPublic: true)!), mark.BuiltIn);

        const BindingFlags OwnStatics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var method in type.GetMethods(OwnStatics))
        {
            foreach (var template in DeclaredBy(method))
                yield return template;
        }
    }

    private static IEnumerable<Template> DeclaredBy(MethodInfo method)
    {
        if (method.ReturnType == typeof(IEnumerable<Template>) && method.GetParameters().Length == 0)
            return (IEnumerable<Template>)Call(method);
        return method.GetCustomAttributes<TemplateAttribute>(inherit: false)
            .Select(mark => new Template(mark.Path, () => AsNode(Call(method)), mark.BuiltIn));
    }

    private static object Call(MethodInfo method) => method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null)!;

    private static Node AsNode(object built) => built as Node ?? ((Component)built).Node;
}
