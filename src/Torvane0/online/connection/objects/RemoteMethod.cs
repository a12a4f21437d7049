/*
 * Looks up marked methods by name and arguments, and invokes them on a component. Find fills the
 * shared ByType table the first time it meets a component type, then returns the first candidate
 * whose parameters accept the arguments, or null.
 */
using System.Reflection;

namespace Torvane0.Online;

/// <summary>A method marked <see cref="RemoteCallAttribute"/>. Each type is searched once; nothing else can be reached by name.</summary>
internal sealed class RemoteMethod(MethodInfo method)
{
    /// <summary>
    /// Private methods of a base class are not listed for a derived type, so MarkedOn walks the
    /// base types itself. DeclaredOnly keeps inherited methods from being listed again at each
    /// level.
    /// </summary>
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<Type, ILookup<string, RemoteMethod>> ByType = [];

    private readonly MethodInvoker _invoker = MethodInvoker.Create(method);
    private readonly Type[] _parameters = [.. method.GetParameters().Select(parameter => parameter.ParameterType)];

    public static RemoteMethod? Find(Type type, string name, object?[] arguments)
    {
        if (!ByType.TryGetValue(type, out var methods))
            ByType[type] = methods = MarkedOn(type).ToLookup(marked => marked.Name, marked => new RemoteMethod(marked));
        // An unknown name gives an empty sequence, hence null. Methods of the derived type come
        // before those of its bases.
        return methods[name].FirstOrDefault(candidate => candidate.Accepts(arguments));
    }

    public void Invoke(Component target, object?[] arguments) => (_invoker.Invoke(target, arguments.AsSpan()) as Task)?.Forget();

    private static IEnumerable<MethodInfo> MarkedOn(Type? type) => type is null
        ? []
        : type.GetMethods(Declared).Where(method => method.IsDefined(typeof(RemoteCallAttribute))).Concat(MarkedOn(type.BaseType));

    // An enum travels as an int.
    private static bool Fits(Type parameter, object? argument) => argument switch
    {
        null => parameter == typeof(string),
        int or System.Enum => parameter == typeof(int) || parameter.IsEnum,
        _ => parameter == argument.GetType(),
    };

    /// <summary>
    /// The lengths are compared first because Zip stops at the shorter side: one int would
    /// otherwise fit (int, string). Types must match exactly apart from int and enums, so 1 does
    /// not fit a float but 1f does.
    /// </summary>
    private bool Accepts(object?[] arguments) =>
        arguments.Length == _parameters.Length && _parameters.Zip(arguments, Fits).All(fits => fits);
}
