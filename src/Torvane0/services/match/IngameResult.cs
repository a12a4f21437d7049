namespace Torvane0.Database;

/// <summary>Carries the error that ended a match back to the home screen.</summary>
public sealed class IngameResult(ErrorTypeIngame typeIngameError = ErrorTypeIngame.None, string? content = null)
{
    public ErrorTypeIngame ErrorType { get; } = typeIngameError;

    /// <summary>Replaces the standard text of the error.</summary>
    public string? ErrorContent { get; } = content;

    public bool HasError => ErrorType != ErrorTypeIngame.None;

    /// <summary>Players always get the plain network text; the other flavours show the cause.</summary>
    public string Content() => ApplicationExtension.IsPrd ? GlobalWord.FailNetworkConnectWord : ErrorContent ?? ErrorType.Content();

    public override string ToString() => $"{ErrorType} -{Content()}";
}
