/*
 * Asks a yes or no question about a boss stage, with a banner above the text. Layout supplies
 * default wording; Init sets the banner and, for one type, the title, while InitWithImagePath
 * replaces the texts and adds callbacks.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Asks whether to challenge a hidden boss stage.</summary>
public sealed class PopupExStageChallenge : BasePopup
{
    private Image imageContent = null!;
    private Label textTips = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupExStage/PopupExStage02";

    public void Init(ExStageType type)
    {
        if (type == ExStageType.Quellin)
            _Title.Text = "クエリンステージ";
        imageContent.SetTextureByPath(type.GetBannerPath());
    }

    public void InitWithImagePath(
        string imagePath, string title, string desc, string tips, string no, string yes, Action? onYesCb, Action? onNoCb)
    {
        (_Title.Text, _Description.Text, textTips.Text) = (title, desc, tips);
        NoText?.Text = no;
        OkText?.Text = yes;
        // Adds to the events instead of replacing them, so a second call on the same popup would
        // leave both sets of callbacks to run.
        OkEvent += onYesCb;
        NoEvent += onNoCb;
        imageContent.SetTextureByPath(imagePath);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("裏ステージ"),
        body: Column(
            imageContent = Picture(null, 504, 280),
            _Description = Paragraph("巨大なボスが現れました。\n挑戦しますか？"),
            textTips = Caption("逃げきると金の宝箱が手に入ります")),
        buttons: [_NoButton = QuietButton("やめる"), _OkButton = PrimaryButton("挑戦する")]);
}
