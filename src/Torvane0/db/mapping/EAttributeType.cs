namespace Torvane0.Database;

/// <summary>How a column is declared in SQL.</summary>
public enum EAttributeType
{
    PrimaryKey,
    PrimaryKeyAutoincrement,
    Integer,
    Real,
    Text,
}

public static class EAttributeTypeExt
{
    /// <summary>The column type of a member that is mapped by its name.</summary>
    public static EAttributeType ToEAttributeType(this Type type) =>
        type == typeof(int) || type == typeof(long) ? EAttributeType.Integer
        : type == typeof(float) || type == typeof(double) ? EAttributeType.Real
        : EAttributeType.Text;
}
