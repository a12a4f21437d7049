namespace Torvane0.Database;

/// <summary>A barred account. The table is loaded, but only its ids are read.</summary>
[Table("ng_user")]
public sealed class NgUserEntity : CommonMasterEntity;
