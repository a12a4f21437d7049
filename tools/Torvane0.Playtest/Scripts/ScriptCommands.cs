/*
 * Looks up the method that a script line names and calls it by reflection, turning the words into
 * the types of its parameters. Validate checks names alone, before a launch; the number and form
 * of the arguments are checked when Execute reaches the line. The table is built once, and two
 * commands of the same name make that fail.
 */
using System.ComponentModel;
using System.Reflection;

namespace Torvane0.Playtest;

/// <summary>Binds script lines to the marked methods.</summary>
internal static class ScriptCommands
{
    private static readonly Dictionary<string, (ScriptCommandAttribute Mark, MethodInfo Method)> ByName =
        Marked.Methods<ScriptCommandAttribute>().ToDictionary(command => command.Mark.Name);

    public static IEnumerable<string> Help => ByName.Keys.Order().Select(name => $"{Usage(name),-44} {ByName[name].Mark.Help}");

    /// <summary>Finds a misspelt command before the game is launched for it.</summary>
    public static void Validate(IEnumerable<ScriptLine> lines)
    {
        if (lines.FirstOrDefault(line => !ByName.ContainsKey(line.Command)) is { } unknown)
            throw new ScriptException($"{unknown}: no such command. \"./dev commands\" lists them.");
    }

    public static void Execute(ScriptRun run, string name, Word[] words)
    {
        var method = ByName.TryGetValue(name, out var command) ? command.Method : throw new ScriptException($"no command \"{name}\"");
        // The run fills the first parameter and takes no word, so words[0] belongs to
        // parameters[0] from here on.
        var parameters = method.GetParameters()[1..];
        if (words.Length > parameters.Length && parameters.LastOrDefault()?.ParameterType != typeof(Word[]))
            throw new ScriptException($"usage: {Usage(name)}");

        // With parameters (run, a, b = 5), one word fills a and leaves b at 5, while no word at
        // all is a usage error. A final Word[] takes what is left, which may be nothing.
        method.Call([run, .. parameters.Select((parameter, i) =>
            parameter.ParameterType == typeof(Word[]) ? words.Skip(i).ToArray()
            : i < words.Length ? Convert(words[i], parameter.ParameterType)
            : parameter.HasDefaultValue ? parameter.DefaultValue
            : throw new ScriptException($"usage: {Usage(name)}"))]);
    }

    public static object? Convert(Word word, Type type)
    {
        if (type == typeof(Word) || type == typeof(Word?))
            return word;
        // An object parameter gets 12 as a number, but 12.5 as text.
        if (type == typeof(object))
            return int.TryParse(word.Text, out int number) ? number : word.Text;
        try
        {
            // The invariant culture reads 0.5 as the same number on every machine.
            return TypeDescriptor.GetConverter(type).ConvertFromInvariantString(word.Text);
        }
        catch (Exception error) when (error is FormatException or ArgumentException or NotSupportedException)
        {
            throw new ScriptException($"{word} is not a {type.Name}");
        }
    }

    private static string Usage(string name) => string.Join(' ', ByName[name].Method.GetParameters().Skip(1)
        .Select(parameter => parameter.HasDefaultValue ? $"[{parameter.Name}]" : parameter.Name).Prepend(name));
}
