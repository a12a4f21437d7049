/*
 * Turns a path into reflection calls. Step cuts the path into matches, and Follow takes them one
 * by one, starting from a class that FindType looks up and passing each result on as the next
 * owner; Member finds the named member along the base classes. Read follows all steps, while Write
 * follows all but the last and sets that one. A null on the way makes Read return null, but Write
 * throws.
 */
using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Torvane0.Playtest;

/// <summary>
/// Reads and writes the game's state by a path from one of its classes, such as PlayerDatas.PlayerEntity.Name,
/// PlayerDatas.List&lt;PlayerPetEntity&gt;().Count or Rows[0].Id. A component's class also stands for its instance in the scene.
/// </summary>
internal static partial class GameValue
{
    private const BindingFlags Any = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

    /// <summary>
    /// Nested types are left out, since Get reaches them as members of their outer class.
    /// </summary>
    private static readonly ILookup<string, Type> Types =
        new[] { typeof(SceneType), typeof(Node) }.SelectMany(type => type.Assembly.GetTypes())
            .Where(type => !type.IsNested).ToLookup(type => type.Name);

    public static object? Read(string path) => Steps(path).Aggregate<Match, object?>(null, Follow);

    public static void Write(string path, Word value)
    {
        var steps = Steps(path);
        var (owner, member) = Member(steps[..^1].Aggregate<Match, object?>(null, Follow), steps[^1].Groups["name"].Value, _ => true);
        if (member is FieldInfo field)
            field.SetValue(owner, ScriptCommands.Convert(value, field.FieldType));
        else if (member is PropertyInfo { CanWrite: true } property)
            property.SetValue(owner, ScriptCommands.Convert(value, property.PropertyType));
        else
            throw new ScriptException($"{path} cannot be set");
    }

    private static Match[] Steps(string path) => [.. Step().Matches(path).Cast<Match>()];

    private static object? Follow(object? from, Match step)
    {
        string name = step.Groups["name"].Value;
        object? value = step.Index == 0 ? FindType(name)
            : from is null ? null
            : step.Groups["call"].Success ? Call(from, step) : Get(from, name);
        // An index past the end gives null, as a missing value does.
        return step.Groups["index"].Success && value is IEnumerable items
            ? items.Cast<object>().ElementAtOrDefault(int.Parse(step.Groups["index"].Value))
            : value;
    }

    private static object? Get(object from, string name) => Member(from, name, member => member is not MethodInfo) switch
    {
        (var owner, FieldInfo field) => field.GetValue(owner),
        (var owner, PropertyInfo property) => property.GetValue(owner),
        (_, var nested) => nested,
    };

    private static object? Call(object from, Match step)
    {
        string[] words = step.Groups["call"].Value.Split(',', StringSplitOptions.RemoveEmptyEntries);
        bool isGeneric = step.Groups["type"].Success;
        // The first overload fits that takes at least the given words and can fill the rest
        // itself: with one word, a method of a value and a CancellationToken is accepted.
        var (owner, member) = Member(from, step.Groups["name"].Value, candidate =>
            candidate is MethodInfo m && m.IsGenericMethod == isGeneric && m.GetParameters() is var all && all.Length >= words.Length
            && all.Skip(words.Length).All(rest => rest.HasDefaultValue || rest.ParameterType == typeof(CancellationToken)));
        var method = isGeneric ? ((MethodInfo)member).MakeGenericMethod(FindType(step.Groups["type"].Value)) : (MethodInfo)member;
        // A token without a default gets null, which Invoke turns into a default token.
        object?[] arguments = [.. method.GetParameters().Select((parameter, i) =>
            i < words.Length ? ScriptCommands.Convert(new Word(words[i].Trim('"'), false), parameter.ParameterType)
            : parameter.HasDefaultValue ? parameter.DefaultValue : null)];
        // Unwrapped, an exception of the method keeps its own type instead of arriving as a
        // TargetInvocationException.
        return method.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    /// <summary>
    /// From a class, a static member keeps the class as its owner, which reflection ignores, and an
    /// instance member gets the component in the scene.
    /// </summary>
    private static (object? Owner, MemberInfo Member) Member(object? from, string name, Func<MemberInfo, bool> fits)
    {
        var start = from as Type ?? from?.GetType() ?? throw new ScriptException($"there is nothing to take {name} from");
        // Reflection on a derived class leaves out the private members of its bases, so each class
        // is searched in turn, and the most derived declaration wins.
        for (var type = start; type is not null; type = type.BaseType)
        {
            if (type.GetMember(name, Any | BindingFlags.DeclaredOnly).FirstOrDefault(fits) is { } member)
                return (from is Type && !IsStatic(member) ? InScene(start) : from, member);
        }
        throw new ScriptException($"{start.Name} has no {name}");
    }

    private static bool IsStatic(MemberInfo member) =>
        member is Type or FieldInfo { IsStatic: true } or MethodInfo { IsStatic: true } or PropertyInfo { GetMethod.IsStatic: true };

    private static Component InScene(Type type) =>
        Scene.FindAll<Component>().Find(type.IsInstanceOfType) ?? throw new ScriptException($"there is no {type.Name} in the scene");

    private static Type FindType(string name) => Types[name].FirstOrDefault() ?? throw new ScriptException($"there is no class {name}");

    /// <summary>
    /// PlayerDatas.Find(7).Name gives three steps, as the dots between match nothing. Empty
    /// parentheses still match the call group, which tells a method without arguments from a
    /// property; arguments cannot hold a closing parenthesis.
    /// </summary>
    [GeneratedRegex(@"(?<name>\w+)(<(?<type>\w+)>)?(\((?<call>[^)]*)\))?(\[(?<index>\d+)\])?")]
    private static partial Regex Step();
}
