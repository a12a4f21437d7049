namespace Torvane0.Database;

/// <summary>An item of a skin set offer. The table is loaded, but only its ids are read.</summary>
public sealed class SkinSetPackDetailEntity : CommonMasterEntity;
