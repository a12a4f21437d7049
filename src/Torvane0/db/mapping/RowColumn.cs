using System.Collections;
using System.Reflection;
using System.Reflection.Emit;

namespace Torvane0.Database;

/// <summary>One column of a table and the row member that holds it.</summary>
public sealed class RowColumn
{
    // Plain field access needs no code generation, which for thousands of columns would cost more at launch than it ever saves.
    private readonly FieldInfo? _field;
    private readonly PropertyInfo? _property;
    private readonly ColumnAttribute? _declared;
    private Func<object, long>? _readKey;

    internal RowColumn(MemberInfo member, FieldInfo? field, ColumnAttribute? declared)
    {
        _field = field;
        _property = member as PropertyInfo;
        _declared = declared;
        Member = member;
        MemberType = field?.FieldType ?? _property!.PropertyType;
        Name = declared?.Name ?? member.Name;
        IsEnumName = MemberType.IsEnum && declared is { ByName: true } or { ExactName: true };
        var isNumbered = MemberType.IsEnum ? !IsEnumName : MemberType == typeof(bool) && declared != null;
        Kind = isNumbered || declared is { Whole: true } ? EAttributeType.Integer : MemberType.ToEAttributeType();
    }

    public string Name { get; }
    public MemberInfo Member { get; }
    public Type MemberType { get; }

    /// <summary>Integer, Real or Text.</summary>
    public EAttributeType Kind { get; }

    /// <summary>Whether the column holds the name of an enum value rather than its number.</summary>
    public bool IsEnumName { get; }

    public string Default => _declared?.Default ?? "0";
    public bool IsReserved => _declared is { Reserved: true };

    public object? GetValue(object entity) => _field != null ? _field.GetValue(entity) : _property!.GetValue(entity);

    public void SetValue(object entity, object? value)
    {
        if (_field != null)
            _field.SetValue(entity, value);
        else
            _property!.SetValue(entity, value);
    }

    /// <summary>The member's value as it is handed to the database.</summary>
    public string GetText(object entity) => GetValue(entity) switch
    {
        null => "0",
        Enum member when !IsEnumName => member.ToString("D"),
        double number when Kind == EAttributeType.Integer => $"{(long)number}",
        IList items => string.Join(',', items.Cast<object>()),
        var value => value.ToString()!,
    };

    /// <summary>Fills the member from a row. A missing column or absent text leaves its initial value.</summary>
    internal void Load(object entity, DataRow row)
    {
        if (IsReserved || !row.TryGetValue(Name, out var stored))
            return;
        if (stored == null && (_declared == null || Kind == EAttributeType.Text))
            return;
        SetValue(entity, Convert(stored));
    }

    /// <summary>Reads a key column without boxing, since lookups by key run every frame.</summary>
    internal long GetKey(object entity) => (_readKey ??= CompileKeyReader())(entity);

    internal void SetKey(object entity, long key) => SetValue(entity, Cell.Convert(key, MemberType));

    private object? Convert(object? stored) =>
        !IsEnumName ? Cell.Convert(stored, MemberType)
        : _declared!.ExactName ? Enum.Parse(MemberType, Cell.ToText(stored))
        : Cell.ToEnum(stored, MemberType);

    private Func<object, long> CompileKeyReader()
    {
        var method = new DynamicMethod(Name, typeof(long), [typeof(object)], Member.DeclaringType!, skipVisibility: true);
        var il = method.GetILGenerator();
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Castclass, Member.DeclaringType!);
        if (_field != null)
            il.Emit(OpCodes.Ldfld, _field);
        else
            il.Emit(OpCodes.Callvirt, _property!.GetMethod!);
        il.Emit(OpCodes.Conv_I8);
        il.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object, long>>();
    }
}
