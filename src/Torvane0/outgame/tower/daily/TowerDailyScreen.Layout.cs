/*
 * Builds the daily tower screen and keeps the nodes that the rest of the class fills or wires.
 * Today's floor comes first, then the treasure search, the gacha banner with its two draw buttons,
 * and the small buttons at the bottom. Refresh supplies the day's data and OnCreate the taps.
 */
namespace Torvane0.Outgame;

partial class TowerDailyScreen
{
    private TowerCell _towerCell = null!;
    private ImageRefresher _imageHeader = null!;
    private GachaDrawButton _btnGachaNormal = null!;
    /// <summary>
    /// ExecuteGachaAsync compares the pressed button with this field to tell a video draw from one
    /// paid in pieces.
    /// </summary>
    private GachaDrawButton _btnGachaVideo = null!;
    private Button _btnGachaPercentage = null!;
    private Button _btnGachaHistory = null!;
    private Button _btnGemShop = null!;
    private Button _btnCount = null!;

    protected override Node Layout() => ScreenFrame(Heading("七曜の試練"), Column(
        Row(
            _towerCell = Node.Create<TowerDailyCell>(),
            _btnCount = TileButton("Icons/Reward/TowerDailyPiece", "カケラ", 112)).Gap(Theme.Margin),
        Well(Node.Create(new TreasureSearch(TreasureSearchType.TowerDaily))).Padded(8),
        _imageHeader = Node.Create<ImageRefresher>().Sized(592, 208)
            .Holding(GoldText("曜日ガチャ", Theme.TextTitle).At(Anchor.TopLeft, 28, -12)),
        Row(_btnGachaVideo = Node.Create(new GachaDrawButton { IsVideo = true }), _btnGachaNormal = Node.Create(new GachaDrawButton())),
        Spring(),
        Row(
            _btnGachaHistory = SmallButton("履歴", Tone.Violet),
            _btnGachaPercentage = SmallButton("提供割合", Tone.Violet),
            _btnGemShop = SmallButton("ジェムショップ", Tone.Teal).Wide(224))));
}
