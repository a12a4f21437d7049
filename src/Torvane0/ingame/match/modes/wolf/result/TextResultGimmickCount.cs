namespace Torvane0.Ingame;

/// <summary>The valves that the player opened.</summary>
public sealed class TextResultGimmickCount : WolfResultText
{
    protected override string Text => $"{ThisMatch.Me?.CompletedValveCount}";
}
