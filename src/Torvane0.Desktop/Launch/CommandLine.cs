using System.CommandLine;
using System.CommandLine.Help;
using Torvane0.Backend;

namespace Torvane0.Desktop;

/// <summary>Runs a command so that whatever the user can mend comes out as one line and a non-zero exit.</summary>
public static class CommandLine
{
    /// <summary>The action answers whether it succeeded.</summary>
    public static Command Does(this Command command, Func<ParseResult, bool> action)
    {
        command.SetAction(given => action(given) ? 0 : 1);
        return command;
    }

    public static int Run(this Command root, string[] arguments, Func<Exception, bool>? isUserError = null)
    {
        root.Options.Add(new HelpOption());
        var given = root.Parse(arguments);
        if (given.Errors is [.., var mistake])
            return Fail($"{mistake.Message} See ./{root.Name} --help.", 2);
        try
        {
            return given.Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false, ProcessTerminationTimeout = null });
        }
        catch (Exception error) when (error is LaunchException or BackendException or IOException or UnauthorizedAccessException
            || isUserError?.Invoke(error) == true)
        {
            return Fail(error.Message, 1);
        }
    }

    private static int Fail(string line, int exitCode)
    {
        Console.Error.WriteLine(line);
        return exitCode;
    }
}
