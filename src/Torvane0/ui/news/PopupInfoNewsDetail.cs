/*
 * Shows long texts in the common dialog, aligned to the top left. ShowText, Refresh and
 * InitApology go through the Init that has a single close text; Refresh then gives the OK button
 * the article's link and marks it read. OpenContactAsync asks first, and its yes button runs
 * OpenMailerAsync.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A long text that scrolls: an article, an apology, or the way to support.</summary>
public sealed class PopupInfoNewsDetail : PopupCommon
{
    /// <summary>
    /// Null texts become empty ones, and the result is null if the popup could not be opened.
    /// </summary>
    public static PopupInfoNewsDetail? ShowText(string? title, string? desc, Action? onCloseCb)
    {
        var popup = Open<PopupInfoNewsDetail>();
        popup?.Init(title ?? "", desc ?? "", onCloseCb);
        return popup;
    }

    public static void OpenContactAsync(string subject) => Open<PopupInfoNewsDetail>()?.Init(
        MasterDatas.GetWord("popup_contact_title")!,
        MasterDatas.GetWord("popup_contact_content")!,
        MasterDatas.GetWord("popup_contact_ng")!,
        MasterDatas.GetWord("popup_contact_ok")!,
        onYesCb: () => OpenMailerAsync(subject).Forget(),
        onNoCb: null);

    /// <summary>Uploads a copy of the save for support, and opens a mail that names it.</summary>
    public static async Task OpenMailerAsync(string subject, CancellationToken cancellationToken = default)
    {
        var (result, id) = await CommonLoading.I.WhileAsync(() => UploadDBUtil.UploadContactUsDataAsync(cancellationToken));
        // A cancel during the upload stops here, before the mail is opened.
        cancellationToken.ThrowIfCancellationRequested();
        // A failed upload still opens the mail, with "nodb" in place of the id.
        var contactId = result == MigrationResult.Success ? id : "nodb";
        var player = PlayerDatas.PlayerEntity;
        ContactUtil.OpenMailer(contactId, player.OldPlayerId, player.NewPlayerId, player.FixedRankingImageId, subject);
    }

    public void Init(string title, string desc, Action? onCloseCb) => Init(title, desc, GlobalWord.Close, onCloseCb);

    public void Refresh(InfoNewsData news)
    {
        Init(news.Title, news.Text, onCloseCb: null);
        // ShowLink sets the OK button's text, event and visibility, so it comes after Init.
        this.ShowLink(news.Link);
        NewsReading.MarkRead(news.id);
    }

    public void InitApology(IReadOnlyList<CompensationEntity> compensations, Action onClose)
    {
        if (compensations is [var first, ..])
            Init(first.Title, first.Text, onClose);
        else
            onClose();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _Description.Alignment = Anchor.TopLeft;
        this.LogLeavingBeforeFirstMatch(AnaLogType.Leave_On_First_Information);
    }
}
