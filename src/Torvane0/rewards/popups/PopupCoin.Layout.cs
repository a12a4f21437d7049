/*
 * Builds the reward dialog and keeps the controls that the rest of the class changes later. The
 * glow, the bonus line and the video row start hidden, and are switched on when a reward calls for
 * them.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupCoin
{
    private Image _blueBg = null!;
    private RewardThumbnail _rewardThumb = null!;
    private Label _textBonus = null!;
    private Node _adBonusButtonWrapper = null!;
    private Button _adBonusButton = null!;
    private Node _adBonusButtonShaddow = null!;
    private Button _bgButton = null!;

    protected override Node Layout()
    {
        var dialog = Dialog(
            title: _Title = Heading(DefaultTitle),
            body: Column(
                Showcase(Box(
                    0, 0,
                    _blueBg = Glow(Theme.Flame, 340).Hidden(),
                    _rewardThumb = Node.Create<RewardThumbnail>().Sized(160).At(Anchor.Center))),
                _textBonus = GoldText("スペシャルボーナス！", Theme.TextLarge).Hidden(),
                _Description = Paragraph(size: Theme.TextLarge).Named("TextDescription"),
                _adBonusButtonWrapper = Row(_adBonusButton = VideoButton().Named("AdBonusButton").Wide(416)
                    .Holding(_adBonusButtonShaddow = TakenCover()))
                    .Padded(new Insets(0, 8, 0, 0)).Hidden()),
            buttons: [_OkButton = PrimaryButton()]);
        // Both Find paths must match the names that Dialog gives its nodes, or the access fails
        // here. OnCreate gives this button its action.
        _bgButton = dialog.Find("Blocker")!.AddComponent<Button>();
        // The panel has to catch presses itself, or one on it could fall through to the blocker's
        // button.
        dialog.Find("Wrapper/Panel")!.GetComponent<Image>()!.RaycastTarget = true;
        return dialog;
    }
}
