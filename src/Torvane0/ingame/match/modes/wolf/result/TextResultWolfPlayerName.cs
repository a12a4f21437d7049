namespace Torvane0.Ingame;

/// <summary>Names the wolf, also after it has left the room.</summary>
public sealed class TextResultWolfPlayerName : WolfResultText
{
    public const string Unknown = "ろべち";

    private string _name = Unknown;

    protected override string Text => (_name = FirstWolf?.PlayerName ?? _name) + "がヴォルゲ";
}
