/*
 * Lays out the dialog that reports the medals earned: the total under a large medal, then a row
 * for each source, then the video and OK buttons. Only the nodes are built here; the labels kept
 * in fields start without text and have to be filled before they show anything.
 */
namespace Torvane0.Outgame.Gather;

partial class PopupGatherResult
{
    private Label _textTotal = null!;
    private Label _textTreasure = null!;
    /// <summary>
    /// Unlike the names of the other rows, this one is not fixed in the layout.
    /// </summary>
    private Label _textTitleRankBonus = null!;
    private Label _textRankBonus = null!;
    /// <summary>
    /// Its whole row starts hidden, so setting the text alone does not show it.
    /// </summary>
    private Label _textVideoBonus = null!;
    private GatherBonusAppeal _bonusAppeal = null!;
    private Button _buttonVideo = null!;
    private Label _textButtonVideo = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("イベントメダル"),
        body: Column(
            Showcase(GatherKit.Medal(140), 240),
            _textTotal = Outlined(size: Theme.TextLarge),
            Well(
                Source("Icons/Menu/Chest", Line("見つけたメダル"), _textTreasure = Outlined()),
                Source("Icons/Menu/Crown", _textTitleRankBonus = Line(), _textRankBonus = Outlined()),
                Source("Icons/Menu/Skin", Line("イベントボーナス"), _bonusAppeal = Node.Create<GatherBonusAppeal>()),
                Source("Video", Line("動画ボーナス"), _textVideoBonus = Outlined().Tinted(Theme.Amber)).Hidden())),
        buttons:
        [
            Column(
                _buttonVideo = FaceButton(Tone.Teal, Icon("Video"), _textButtonVideo = Outlined(size: Theme.TextLarge)).Named("Video"),
                _OkButton = PrimaryButton()),
        ]);

    private static Node Source(string icon, Label name, Node amount) => Row(Icon(icon, 40), name, Spring(), amount);
}
