using System.Collections.Concurrent;

namespace Torvane0.Content;

/// <summary>A mistake in a source, printed in the form that editors jump to.</summary>
public sealed record Problem(string File, int Line, int Column, string Message)
{
    public override string ToString() => $"{File}:{Line}:{Column}: {Message}";
}

/// <summary>Collects mistakes from every thread of a build.</summary>
public sealed class ProblemList
{
    private readonly ConcurrentBag<Problem> _problems = [];

    public bool IsEmpty => _problems.IsEmpty;

    public void Add(Problem problem) => _problems.Add(problem);

    /// <summary>One mistake per place: a faulty repeating row would otherwise be named once for each of its dates.</summary>
    public IReadOnlyList<Problem> Sorted() =>
    [
        .. _problems
            .OrderBy(problem => problem.File, StringComparer.Ordinal)
            .ThenBy(problem => (problem.Line, problem.Column))
            .ThenBy(problem => problem.Message, StringComparer.Ordinal)
            .DistinctBy(problem => (problem.File, problem.Line, problem.Column)),
    ];
}
