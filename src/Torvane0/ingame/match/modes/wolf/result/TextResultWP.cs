namespace Torvane0.Ingame;

/// <summary>The wolf points that the player earned.</summary>
public sealed class TextResultWP : WolfResultText
{
    protected override string Text => $"{ThisMatch.Me?.WP()}";
}
