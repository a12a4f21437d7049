namespace Torvane0.Debugging;

/// <summary>What a tester sends from the console.</summary>
public sealed record BugReport(
    string Email, string Description, IReadOnlyList<InfoCategory> SystemInformation, IReadOnlyList<ConsoleEntry> ConsoleLog, byte[] Png);
