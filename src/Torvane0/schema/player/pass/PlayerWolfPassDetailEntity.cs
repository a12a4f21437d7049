namespace Torvane0.Database;

/// <summary>A step of the wolf pass, keyed by season and step.</summary>
public sealed class PlayerWolfPassDetailEntity : PlayerSeasonPassDetailEntity;
