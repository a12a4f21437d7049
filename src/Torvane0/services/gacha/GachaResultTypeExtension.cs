namespace Torvane0.Database.Service;

/// <summary>Tells a draw that went through from one that did not.</summary>
public static class GachaResultTypeExtension
{
    public static bool IsSuccess(this GachaResultType type) => type == GachaResultType.Ok;

    public static bool IsVideoFailure(this GachaResultType type) =>
        type is GachaResultType.FailedToConsumeVideo or GachaResultType.NotPreparedVideoYet;
}
