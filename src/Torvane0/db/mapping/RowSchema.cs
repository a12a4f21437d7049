/*
 * Works out by reflection which columns a row class has, keeps the result per type for the whole
 * process, and builds row objects from it. Of takes the base class's schema first and appends the
 * columns the class itself declares, so a change to a base class shifts the columns of its
 * subclasses. Construct creates the object, loads the columns one by one and then calls
 * FinishLoad.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Torvane0.Database;

/// <summary>The table and columns that a row class declares, read once by reflection.</summary>
public sealed class RowSchema
{
    /// <summary>
    /// DeclaredOnly keeps inherited members out, which would otherwise appear twice, as the base
    /// schema already supplies them.
    /// </summary>
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Two threads may build the same schema at once, but GetOrAdd hands both the one that was
    /// stored.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, RowSchema> Cache = new();

    private readonly RowColumn[] _columns;

    private RowSchema(Type type)
    {
        Type = type;
        TableName = TableNameOf(type);
        // The recursion ends at the class directly below object, whose own members are not mapped.
        _columns = type.BaseType == typeof(object) ? [] : [.. Of(type.BaseType!)._columns, .. DeclaredColumns(type)];
        Keys = type.IsSubclassOf(typeof(CommonPlayerEntity)) ? KeysAmong(_columns) : [];
    }

    public Type Type { get; }
    public string TableName { get; }

    /// <summary>In storage order: inherited columns first, so the id leads.</summary>
    public IReadOnlyList<RowColumn> Columns => _columns;

    internal RowColumn[] Keys { get; }

    public static RowSchema Of(Type type) => Cache.GetOrAdd(type, static type => new RowSchema(type));

    /// <summary>The table's name alone, without the cost of reading the columns.</summary>
    public static string TableNameOf(Type type) => type.GetCustomAttribute<TableAttribute>(inherit: false)?.Name ?? type.Name;

    /// <summary>Builds a row object. A cell of the wrong type fails with the table, row and column named.</summary>
    public MWEntityMaster Construct(DataRow row)
    {
        // Member initializers run here, and their values remain wherever Load skips a column.
        var entity = (MWEntityMaster)Activator.CreateInstance(Type)!;
        foreach (var column in _columns)
        {
            try
            {
                column.Load(entity, row);
            }
            catch (Exception e) when (e is InvalidCastException or ArgumentException)
            {
                // Only the two caught exception types gain this context; others pass through
                // unchanged.
                throw new InvalidDataException($"Table {TableName}, id {row["id"]}, column {column.Name}: {e.Message}", e);
            }
        }

        // Must follow the loop, because OnLoaded derives values from the filled columns.
        entity.FinishLoad(row);
        return entity;
    }

    private static List<RowColumn> DeclaredColumns(Type type)
    {
        var declared = new List<RowColumn>();
        var byName = new List<RowColumn>();
        foreach (var (member, field) in MembersInOrder(type))
        {
            if (member.GetCustomAttribute<ColumnAttribute>(inherit: false) is { } column)
                declared.Add(new RowColumn(member, field, column));
            else if (field != null && IsPublic(member) && !member.IsDefined(typeof(NotColumnAttribute), inherit: false))
                byName.Add(new RowColumn(member, field, null));
        }

        // A single ColumnAttribute switches its class to declared columns only, dropping the
        // public fields without one. Base classes and subclasses decide this separately.
        return declared.Count > 0 ? declared : byName;
    }

    /// <summary>Fields and auto-properties in declaration order, which only the metadata token promises; then other properties.</summary>
    private static IEnumerable<(MemberInfo Member, FieldInfo? Field)> MembersInOrder(Type type)
    {
        var properties = new List<PropertyInfo>(type.GetProperties(Declared));
        var fields = type.GetFields(Declared);
        // Field tokens share the same high byte, so the subtraction cannot overflow.
        Array.Sort(fields, (a, b) => a.MetadataToken - b.MetadataToken);
        foreach (var field in fields)
        {
            // An auto-property's backing field is paired with its property: attributes and name
            // come from the property, values go through the field. Removing the property keeps it
            // from being returned again below.
            var property = field.Name[0] == '<' ? properties.Find(p => field.Name == $"<{p.Name}>k__BackingField") : null;
            if (property != null)
                properties.Remove(property);
            yield return ((MemberInfo?)property ?? field, field);
        }

        // These have no field, so they become columns only through a ColumnAttribute.
        foreach (var property in properties)
            yield return (property, null);
    }

    private static bool IsPublic(MemberInfo member) => member is FieldInfo { IsPublic: true } or PropertyInfo { GetMethod.IsPublic: true };

    /// <summary>
    /// OrderBy is stable, so keys with equal order stay in declaration order: orders 0, 2, 1 give
    /// first, third, second.
    /// </summary>
    private static RowColumn[] KeysAmong(RowColumn[] columns) =>
    [
        .. columns
            .Where(column => column.Member.IsDefined(typeof(KeyAttribute), inherit: false))
            .OrderBy(column => column.Member.GetCustomAttribute<KeyAttribute>()!.Order),
    ];
}
