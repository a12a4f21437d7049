/*
 * Defines the possible answers to the tracking prompt and the wording of the popups around it: the
 * one before the prompt, the alert, and the guide for a player who has refused. The texts are set
 * only at creation; those not given keep the Japanese defaults written here.
 */
namespace Torvane0.Database.Service;

/// <summary>The player's answer to the tracking prompt.</summary>
public enum AttStatus
{
    /// <summary>
    /// The member names reach analytics: SendAttDimention sends "AttAUTHORIZED" for this one, so a
    /// rename changes the reported value.
    /// </summary>
    AUTHORIZED,
    DENIED,
    OTHER,
}

/// <summary>The texts of the tracking-consent popups.</summary>
public sealed record AttMasterData
{
    public string popupPrePermissionTitleText { get; init; } = "【お願い】広告の最適化について";

    public string popupPrePermissionAnnounceText { get; init; } =
        "このあとに表示されるポップアップで広告最適化（追跡）を許可すると、あなたに合った広告が配信されるようになります。\n\n"
        + "本アプリは皆さまからの広告収益によって運営を行っています。広告の最適化（追跡）の許可にご協力頂けますと幸いです。";

    public string popupPrePermissionSystemText { get; init; } = "”App”が他社が所有するAppやWebサイトを横断してあなたを追跡する許可を求めています。";
    public string popupPrePermissionDisapprovalText { get; init; } = "Appにトラッキングしないように要求";
    public string popupPrePermissionApprovalText { get; init; } = "トラッキングを許可";
    /// <summary>
    /// The 3000 coins are plain text here, not read from any reward data, so the wording must be
    /// kept in step with the real gift by hand.
    /// </summary>
    public string popupPrePermissionAppText { get; init; } = "★期間限定★\n許可すると「青銭3000枚」プレゼント中！";
    public string popupAcceptText { get; init; } = "OK";
    public string popupAlertTitleText { get; init; } = "【警告】";

    public string popupAlertAnnounceText { get; init; } =
        "広告カスタマイズが適用されていないため、ゲーム内で警告表示中です。\n\n消すために広告カスタマイズ（追跡）の許可にご協力ください";

    public string popupAlertAppText { get; init; } = "";
    public string popupAlertAcceptText { get; init; } = "広告最適化を再設定して報酬を受取る";
    public string popupAlertCloseText { get; init; } = "報酬はいらない";
    /// <summary>
    /// iOS shows its tracking prompt only once, so after a refusal the player has to change the
    /// choice in the Settings app, which these texts explain.
    /// </summary>
    public string popupForDeniedTitleText { get; init; } = "【設定アプリでの手順】";
    public string popupForDeniedAnnounceText { get; init; } = "下記アニメーションのように「プライバシー」内の「トラッキング」からAppを許可してください";
    public string popupForDeniedAcceptText { get; init; } = "OK";
}
