namespace Torvane0.Run.Ingame;

/// <summary>The tags by which the things of a stage know each other.</summary>
public static class RunTags
{
    public const string Human = "RunHuman";
    public const string Enemy = "RunEnemy";
    public const string Goal = "RunGoal";
    public const string Ground = "RunGround";
    public const string Coin = "RunCoin";
}
