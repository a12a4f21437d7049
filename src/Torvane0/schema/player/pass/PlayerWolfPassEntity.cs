namespace Torvane0.Database;

/// <summary>A wolf pass whose premium track the player owns.</summary>
public sealed class PlayerWolfPassEntity : PlayerPassDataEntity;
