namespace Torvane0.Ingame;

/// <summary>The humans that the player caught.</summary>
public sealed class TextResultKillCount : WolfResultText
{
    protected override string Text => $"{ThisMatch.Me?.KillCount ?? 0}";
}
