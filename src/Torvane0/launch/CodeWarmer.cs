using System.Reflection;
using System.Runtime.CompilerServices;

namespace Torvane0.Core;

/// <summary>
/// Readies the views' code on a spare core while the title shows. Even code that was compiled ahead of time is linked when it first
/// runs, and an observable value of a record is compiled only then; a large screen would spend several frames on the two.
/// </summary>
internal static class CodeWarmer
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public static void Start() => new Thread(WarmViews) { Name = nameof(CodeWarmer), IsBackground = true }.Start();

    private static void WarmViews()
    {
        var views = Array.FindAll(
            typeof(CodeWarmer).Assembly.GetTypes(), type => type.IsSubclassOf(typeof(Component)) && !type.ContainsGenericParameters);
        var exercise = typeof(CodeWarmer).GetMethod(nameof(Exercise), Declared)!;
        foreach (var record in views.SelectMany(ObservedRecords).Distinct())
            exercise.MakeGenericMethod(record).Invoke(null, null);
        foreach (var method in views.SelectMany(MethodsOf))
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }

    private static IEnumerable<Type> ObservedRecords(Type view) => view.GetFields(Declared)
        .Select(field => field.FieldType)
        .Where(type => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(ReactiveProperty<>))
        .Select(type => type.GenericTypeArguments[0])
        .Where(type => type.IsValueType);

    /// <summary>With the lambdas and the asynchronous methods, which the compiler keeps in nested types.</summary>
    private static IEnumerable<MethodBase> MethodsOf(Type type) => type.GetMethods(Declared)
        .Concat<MethodBase>(type.GetConstructors(Declared))
        .Where(method => !method.IsAbstract && !method.ContainsGenericParameters)
        .Concat(type.GetNestedTypes(Declared).Where(nested => nested.IsDefined(typeof(CompilerGeneratedAttribute))).SelectMany(MethodsOf));

    private static void Exercise<T>() where T : struct
    {
        using var value = new ReactiveProperty<T>();
        using var subscription = value.Subscribe(_ => { });
        value.OnNext(value.Value);
    }
}
