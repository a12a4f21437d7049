namespace Torvane0.Database;

/// <summary>A barred application. The table is loaded, but only its ids are read.</summary>
public sealed class BlockedAppEntity : CommonMasterEntity;
