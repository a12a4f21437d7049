namespace Torvane0.Core;

/// <summary>Fixed texts that many screens share.</summary>
public static class GlobalWord
{
    // TODO(popup): the other shared texts
    public const string FailNetworkConnectWord = "通信に失敗しました。 \n通信状況の良いところでお試しください。";
}
