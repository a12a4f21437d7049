namespace Torvane0.Database.Service;

/// <summary>The texts and header picture of the blue-ball gacha's page.</summary>
public sealed record BallGachaContext(string GachaTitle, string GachaSummary, int HeaderResourceID, string TermBegin, string TermEnd);
