namespace Torvane0.Database;

/// <summary>A condition that restricts a compensation present to some players.</summary>
public sealed class CompensationScopeEntity : CommonMasterEntity
{
    public int scope_type { get; set; }

    /// <summary>Comma list whose meaning depends on the type.</summary>
    public string parameters { get; set; } = "";
}
