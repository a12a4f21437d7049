namespace Torvane0.Core;

/// <summary>Fixed texts that many screens share.</summary>
public static class GlobalWord
{
    // TODO(popup): the other shared texts
    public const string FailNetworkConnectWord = "通信に失敗しました。 \n通信状況の良いところでお試しください。";
    public const string MaintenanceTitle = "メンテナンス";
    public const string MaintenanceContent = "ただいまメンテナンス中です。\n時間をおいてから再度お試しください。";
}
