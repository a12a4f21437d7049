using System.Reflection;
using System.Runtime.CompilerServices;

namespace Torvane0.Tests;

/// <summary>
/// Every static field of an assembly as a new process has it, with the collections and objects behind it, ready to be put back.
/// A new static or singleton is covered without anyone's doing, and no feature needs a reset method for the tests' sake.
/// </summary>
internal sealed class Statics
{
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>These only keep answers that never change and are slow to work out again.</summary>
    private static readonly string[] Caches = ["Font", "GlyphAtlas"];

    private readonly Assembly _assembly;
    private readonly List<Action> _restorers = [];
    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);

    private Statics(Assembly assembly)
    {
        _assembly = assembly;

        // Base types bring in the closed generic ones, such as each singleton's instance field.
        var types = assembly.GetTypes().SelectMany(WithBaseTypes).Distinct().Where(type =>
            type.Assembly == assembly && !type.ContainsGenericParameters && !type.FullName!.Contains('<') && !Caches.Contains(type.Name));
        foreach (var field in types.SelectMany(type => type.GetFields(Declared | BindingFlags.Static)).Where(field => !field.IsLiteral))
            RememberField(field, owner: null);
    }

    public static Statics OfGame { get; private set; } = null!;

    /// <summary>What stands for the device and the installation: services, templates, the screen, the log's listeners.</summary>
    public static Statics OfEngine { get; private set; } = null!;

    public void Restore() => _restorers.ForEach(restore => restore());

    [ModuleInitializer]
    internal static void Remember()
    {
        OfGame = new Statics(typeof(MasterDatas).Assembly);
        Templates.RegisterAll(typeof(MasterDatas).Assembly);
        OfEngine = new Statics(typeof(GameLoop).Assembly);
    }

    private static IEnumerable<Type> WithBaseTypes(Type? type) => type == null ? [] : WithBaseTypes(type.BaseType).Append(type);

    private void RememberField(FieldInfo field, object? owner)
    {
        var value = field.GetValue(owner);
        if (!(field.IsStatic && field.IsInitOnly))
            _restorers.Add(() => field.SetValue(owner, value));
        RememberContents(value);
    }

    private void RememberContents(object? value)
    {
        if (value == null || !HoldsState(value.GetType()) || !_seen.Add(value))
            return;

        if (value is Array array)
        {
            var items = (Array)array.Clone();
            _restorers.Add(() => Array.Copy(items, array, items.Length));
            foreach (var item in items)
                RememberContents(item);
            return;
        }

        foreach (var field in WithBaseTypes(value.GetType()).SelectMany(type => type.GetFields(Declared | BindingFlags.Instance)))
            RememberField(field, value);
    }

    private bool HoldsState(Type type) =>
        type.IsArray
        || (!type.IsEnum && !type.IsSubclassOf(typeof(Delegate)) && type.Assembly == _assembly)
        || type.Namespace is "System.Collections.Generic" or "System.Collections.Concurrent" or "R3";
}
