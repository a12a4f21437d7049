using System.Reflection;
using System.Runtime.CompilerServices;

namespace Torvane0.Tests;

/// <summary>
/// The game's state is static, so this remembers every static field as a new process has it, with the collections and game objects
/// behind it, and puts them back. No feature needs a reset method for the tests' sake.
/// </summary>
internal static class GameStatics
{
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Assembly Game = typeof(MasterDatas).Assembly;
    private static readonly List<Action> Restorers = [];
    private static readonly HashSet<object> Seen = new(ReferenceEqualityComparer.Instance);

    public static void Restore() => Restorers.ForEach(restore => restore());

    [ModuleInitializer]
    internal static void Remember()
    {
        // Base types bring in the closed generic ones, such as each singleton's instance field.
        var types = Game.GetTypes().SelectMany(WithBaseTypes).Distinct()
            .Where(type => type.Assembly == Game && !type.ContainsGenericParameters && !type.FullName!.Contains('<'));
        foreach (var field in types.SelectMany(type => type.GetFields(Declared | BindingFlags.Static)).Where(field => !field.IsLiteral))
            RememberField(field, owner: null);
    }

    private static IEnumerable<Type> WithBaseTypes(Type? type) => type == null ? [] : WithBaseTypes(type.BaseType).Append(type);

    private static void RememberField(FieldInfo field, object? owner)
    {
        var value = field.GetValue(owner);
        if (!(field.IsStatic && field.IsInitOnly))
            Restorers.Add(() => field.SetValue(owner, value));
        RememberContents(value);
    }

    private static void RememberContents(object? value)
    {
        if (value == null || !HoldsGameState(value.GetType()) || !Seen.Add(value))
            return;

        if (value is Array array)
        {
            var items = (Array)array.Clone();
            Restorers.Add(() => Array.Copy(items, array, items.Length));
            foreach (var item in items)
                RememberContents(item);
            return;
        }

        foreach (var field in WithBaseTypes(value.GetType()).SelectMany(type => type.GetFields(Declared | BindingFlags.Instance)))
            RememberField(field, value);
    }

    private static bool HoldsGameState(Type type) =>
        type.IsArray
        || (!type.IsEnum && !type.IsSubclassOf(typeof(Delegate)) && type.Assembly == Game)
        || type.Namespace is "System.Collections.Generic" or "R3";
}
