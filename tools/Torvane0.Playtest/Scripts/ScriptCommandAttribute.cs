namespace Torvane0.Playtest;

/// <summary>
/// Marks a static method as a command. It takes the <see cref="ScriptRun"/>, then its arguments: numbers, texts, enums,
/// <see cref="Word"/>s, optional ones with defaults, or a final <c>Word[]</c> for the rest.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ScriptCommandAttribute(string name, string help) : Attribute
{
    public string Name => name;

    public string Help => help;
}
