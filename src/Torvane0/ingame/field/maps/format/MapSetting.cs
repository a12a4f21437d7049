/*
 * Binds one "Name=value" word to a public member of a component through reflection. Parse finds
 * the member, and the constructor reads the value either as symbols of other cells or as
 * constants, so that mistakes surface while the map is read. Apply later writes a list of values
 * to a component, in the way that the kind of member calls for.
 */
using System.Collections;
using System.Reflection;

namespace Torvane0.Ingame;

/// <summary>"Name=value" in a legend: it sets the component's member of that name, or calls Name or AddName with each value.</summary>
public sealed class MapSetting
{
    /// <summary>
    /// Adds the cell's ordinal to each number: "Id=1++" gives 1 on the symbol's first cell and 2 on
    /// its second. At the end of a list it counts for all items, so "1,5++" gives 3 and 7 on the
    /// third cell.
    /// </summary>
    private const string Counting = "++";

    private readonly MemberInfo _member;
    private readonly Type _memberType;
    private readonly List<object> _constants = [];

    private MapSetting(MemberInfo member, Type memberType, MapWord value)
    {
        (_member, _memberType, Value) = (member, memberType, value);
        // The type of a single value: int for int[], List<int> or plain int.
        ItemType = memberType.GetElementType() ?? memberType.GenericTypeArguments.FirstOrDefault() ?? memberType;
        if (ItemType == typeof(Vector2Int) || ItemType == typeof(Vector2) || ItemType.IsSubclassOf(typeof(Component)))
            Symbols = value.Text is ['@', _, ..] ? value.Text[1..] : throw value.Error("expected \"@\" and the symbols of other cells");
        else
            _constants.AddRange(value.Text.Split(',').Select(text => Constant(value with { Text = text })));
    }

    public string Name => _member.Name;
    public MapWord Value { get; }
    public Type ItemType { get; }

    /// <summary>For a value that points at other cells, their symbols in order.</summary>
    public string Symbols { get; } = "";

    public static MapSetting Parse(Type component, MapWord word)
    {
        var name = word.Before("=").Text;
        // Before returns the whole word when there is no "=".
        if (name == word.Text)
            throw word.Error($"expected {name}=value, or \"+\" before it");

        // The assembly check keeps out inherited framework methods with one parameter, such as
        // object.Equals.
        var offered = component.GetMembers(BindingFlags.Public | BindingFlags.Instance)
            .Where(member => member.DeclaringType!.Assembly == component.Assembly && TypeTakenBy(member) is not null).ToList();
        var found = offered.Find(member => member.Name == name || member.Name == "Add" + name) ?? throw word.Error(
            $"{component.Name} has no setting {name}; it has: {string.Join(", ", offered.Where(IsPlain).Select(member => member.Name))}");
        return new MapSetting(found, TypeTakenBy(found)!, word.From(name.Length + 1));

        bool IsPlain(MemberInfo member) => member.DeclaringType == component && member is not MethodInfo;
    }

    /// <summary>The plain values for the symbol's <paramref name="ordinal"/>-th cell.</summary>
    public IEnumerable<object> Constants(int ordinal) =>
        Value.Text.EndsWith(Counting, StringComparison.Ordinal) ? _constants.Select(first => (object)((int)first + ordinal)) : _constants;

    /// <summary>
    /// The values must already have the type ItemType. A member that takes a single value needs at
    /// least one, because Pack reads the first.
    /// </summary>
    public void Apply(Component target, IReadOnlyList<object> values)
    {
        switch (_member)
        {
            case MethodInfo method:
                foreach (var value in values)
                    method.Invoke(target, [value]);
                break;
            case PropertyInfo { SetMethod.IsPublic: true } property:
                property.SetValue(target, Pack(values));
                break;
            // Without a public setter, TypeTakenBy lets only a List through, so the cast holds.
            // Values are added to the list that the component already has.
            case PropertyInfo list:
                foreach (var value in values)
                    ((IList)list.GetValue(target)!).Add(value);
                break;
            case FieldInfo field:
                field.SetValue(target, Pack(values));
                break;
        }
    }

    /// <summary>
    /// Gives null for what a map cannot set. IsSpecialName shuts out property setters, which would
    /// otherwise pass as methods with one parameter.
    /// </summary>
    private static Type? TypeTakenBy(MemberInfo member) => member switch
    {
        PropertyInfo property when property.SetMethod is { IsPublic: true } || IsList(property.PropertyType) => property.PropertyType,
        FieldInfo { IsInitOnly: false } field => field.FieldType,
        MethodInfo { IsSpecialName: false } method when method.GetParameters() is [var only] => only.ParameterType,
        _ => null,
    };

    private static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    /// <summary>
    /// Enums come first because their type code is that of the underlying number, so they would be
    /// read as integers.
    /// </summary>
    private object Constant(MapWord word) => Type.GetTypeCode(ItemType) switch
    {
        _ when ItemType.IsEnum => word.ToEnum(ItemType),
        TypeCode.Int32 => word.Before(Counting).ToInt(),
        TypeCode.Single => float.TryParse(word.Text, out var number) ? number : throw word.Error($"\"{word.Text}\" is not a number"),
        TypeCode.Boolean => bool.TryParse(word.Text, out var flag) ? flag : throw word.Error("expected true or false"),
        TypeCode.String => word.Text,
        _ => throw word.Error($"a map cannot set {Name}"),
    };

    private object Pack(IReadOnlyList<object> values)
    {
        if (_memberType == ItemType)
            return values[0];

        // Reflection does not accept an object[] for an int[], so the values are copied into an
        // array of the exact type.
        var items = Array.CreateInstance(ItemType, values.Count);
        Array.Copy(values.ToArray(), items, values.Count);
        return IsList(_memberType) ? Activator.CreateInstance(_memberType, [items])! : items;
    }
}
