/*
 * Lists what the current box still holds and leads the player through its reset. Refresh rebuilds
 * Datas from the event's boxes and the player's row, then reloads the scroller, which asks this
 * popup for the count, height and cell of each index. The reset button goes through AskToReset to
 * a second popup, whose OK resets the box and runs Refresh again.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>What is left in the medal gacha's box, and the button that brings the next one.</summary>
public sealed class PopupGatherGacha : BasePopup, IPopupGather, IListSource
{
    private const float SectionHeight = 47;
    private const float CellHeight = 72;

    private RecyclingList _scroller = null!;
    private ButtonCovered _buttonReset = null!;
    private Label _textWarning = null!;

    public List<GatherGachaData> Datas { get; private set; } = [];

    public int GetNumberOfCells(RecyclingList list) => Datas.Count;

    /// <summary>
    /// An index outside Datas yields default data here, while GetCellView would throw on it.
    /// </summary>
    public float GetCellViewSize(RecyclingList list, int dataIndex) =>
        Datas.ElementAtOrDefault(dataIndex).CellType.IsSection() ? SectionHeight : CellHeight;

    public ListCell GetCellView(RecyclingList list, int dataIndex) => Datas[dataIndex].CellType.IsSection()
        ? list.GetCellView<GatherGachaSection>(section => section.Data = Datas[dataIndex])
        : list.GetCellView<GatherGachaCell>(cell => cell.Data = Datas[dataIndex]);

    public void Refresh()
    {
        if (GatherEntityExtension.Current is not { } gather)
            return;

        var (boxes, playerGather) = (GatherService.BoxesOf(gather), gather.PlayerRow());
        // The last round that can be reset by winning the main prizes. If it is 3, the warning
        // names rounds 1-3 and, for the rule that everything must be drawn, those from 4 on.
        var n = boxes.MaxLoopCount();
        // ResetCount starts from none, so a player without a reset is in round 1.
        _Description.Text = $"{playerGather.ResetCount + 1}回目の報酬";
        Datas = boxes.CalcDatas(gather, playerGather);
        _scroller.Source = this;
        // Has to follow the new Datas and Source, since reloading reads the list through them.
        _scroller.ReloadData();
        // Assigned rather than added, so repeated refreshes leave one handler, which holds the
        // latest boxes.
        _buttonReset.onClick.OnClick = canReset => AskToReset(canReset, boxes);
        _buttonReset.interactable = GatherService.CanResetGacha();
        _textWarning.Text = $"1-{n}回目まではリセット対象アイテムを獲得でリセットできます。\n{n + 1}回目以降は、全てのラインナップを排出した場合リセットできます。\n"
            + $"※{n + 1}回目以降は、目玉スキンは中身に含まれていません。".Red();
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("箱の中身"),
        body: Column(
            Row(Icon("Icons/Menu/Gift", 56), _Description = GoldText(size: Theme.TextTitle)),
            _scroller = ScrollList().Fixed(520),
            _textWarning = Paragraph(size: Theme.TextSmall).Aligned(Anchor.Left)).Gap(8),
        buttons: [_OkButton = QuietButton(), _buttonReset = Node.Create(new ButtonCovered(PrimaryButton("リセット"))).Named("Reset")]);

    protected override void OnStart()
    {
        base.OnStart();
        Refresh();
    }

    private void AskToReset(bool canReset, List<GatherGachaEntity> boxes)
    {
        if (!canReset || Open<PopupGatherGachaReset>() is not { } question)
            return;

        question.Init(boxes);
        question.OkEvent += () =>
        {
            // A double tap may have asked twice, and the second answer must not throw the new box away.
            if (!GatherService.CanResetGacha())
            {
                // An event that ended while the question was open gets a message. If the box
                // merely cannot be reset any more, the answer is dropped silently.
                if (GatherEntityExtension.Current is null)
                    PopupCommon.Show("", GachaResultType.OutOfTermGather.Description(), GlobalWord.OK);
                return;
            }

            // Must come before Refresh, which reads the round and the stock anew.
            GatherService.ResetGacha();
            Refresh();
            PopupCommon.Show("メダルガチャリセット", "メダルガチャからの\n排出アイテムをリセットしました", GlobalWord.Close);
        };
    }
}
