using System.Reflection;

namespace Torvane0.Playtest;

/// <summary>Finds this tool's script commands, gallery pages and benchmarks, so that none needs a line in a list.</summary>
internal static class Marked
{
    public static IEnumerable<(T Mark, MethodInfo Method)> Methods<T>() where T : Attribute =>
        from type in typeof(Marked).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        from mark in method.GetCustomAttributes<T>()
        select (mark, method);

    public static object? Call(this MethodInfo method, params object?[] arguments) =>
        method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}
