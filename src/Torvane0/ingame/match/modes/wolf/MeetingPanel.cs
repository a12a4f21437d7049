/*
 * Gathers the local player's votes against the others in the room and casts them at the end. A
 * frame timer refits the cells to the player list, and a tap on a cell redraws the count and the
 * buttons. The votes exist only in the cells until Finish hands them to WolfVotes, reports their
 * number through Complete and closes the panel.
 */
namespace Torvane0.Ingame;

/// <summary>The panel on which a human votes for whom he suspects. The match goes on behind it.</summary>
[Prefab(PrefabsType.MeetingPanel)]
public sealed class MeetingPanel : CommonCanvasChild
{
    private const int RefreshFrames = 60;

    private Button _buttonClose = null!;
    private Button _buttonFinish = null!;
    private Label _textRemainVoteCount = null!;
    private ScrollView _suspects = null!;
    private Node _actions = null!;
    private CellMeetingPanel[] _cells = [];

    /// <summary>Told how many votes this meeting cast.</summary>
    public Action<int>? Complete { get; set; }

    private int TotalVotedCount => _cells.Sum(cell => cell.VotedCount);

    public static MeetingPanel? Show()
    {
        var canvas = PrefabsType.CommonCanvas.InstantiateThis<CommonCanvas>();
        var panel = PrefabsType.MeetingPanel.InstantiateThis<MeetingPanel>(canvas?.Safe);
        panel?.Node.SetOffsets(new Vector2(5, 50), new Vector2(-5, 210));
        return panel;
    }

    public void RefreshUIs()
    {
        _textRemainVoteCount.Text = $"残り{WolfService.RemainVoteCount}/{WolfService.MaxVoteCount}";
        // Exactly one of the two buttons shows: finish once there is a vote, close while there is
        // none.
        _buttonFinish.SetActive(TotalVotedCount > 0);
        _buttonClose.SetActive(TotalVotedCount == 0);
    }

    protected override Node Layout() => Layers(Card(
        Row(Outlined("ヴォルゲはだれ？", Theme.TextLarge), Spring(), _textRemainVoteCount = GoldText(size: Theme.TextLarge)).Stretched(),
        _suspects = ScrollRow(200).Gap(8).Snug(),
        Row(
            Caption($"あやしい人をタップして投票\n合わせて{WolfVotes.Needed}票で追放").Growing(),
            _actions = Layers(_buttonClose = QuietButton(), _buttonFinish = PrimaryButton("投票する"))).Stretched())
        .Wide(630).At(Anchor.Bottom)).Across(Anchor.Bottom, 0);

    protected override void OnCreate()
    {
        // Both buttons run Finish. Without votes it casts an empty list and reports 0, for which
        // ButtonMeeting sets no waiting time.
        _buttonClose.OnClick.RefreshListenerWithSE(Finish);
        _buttonFinish.OnClick.RefreshListenerWithSE(Finish);
        // Puts the buttons before the caption in the row, at its other end.
        if (PlayerDatas.PlayerEntity.IsEmotionWordPositionChanged)
            _actions.SetAsFirstSibling();

        Observable.TimerFrame(0, RefreshFrames).Subscribe(_ => RefreshCells()).AddTo(this);
        RefreshUIs();
    }

    private void RefreshCells()
    {
        var myId = PlayerDatas.PlayerEntity.OldPlayerId;
        var suspects = IngameCharaService.IngamePlayerInfoList.FindAll(info => !info.IsNPC && info.PlayerId != myId);
        _cells = _suspects.Content.FitCells<CellMeetingPanel, IngamePlayerInfo>(PrefabsType.CellMeetingPanel, suspects);
        foreach (var (cell, suspect) in _cells.Zip(suspects))
        {
            // Summed at the moment of the tap over the cells then in the panel, so a cell knows
            // the votes of the whole meeting.
            cell.GetTotalVotedCount = () => TotalVotedCount;
            cell.OnTap = RefreshUIs;
            cell.Data = suspect;
        }

        RefreshUIs();
        // Closes without Finish: votes not yet cast are dropped, and Complete is not called.
        if (IngameService.IsResultShown)
            Close();
    }

    private void Finish()
    {
        if (Array.Find(_cells, cell => cell.VotedCount > 0) is { } chosen)
            GlobalEventDispatcher.Invoke(DispatchEventType.ShowIngameNotification, chosen.Data.PlayerName.Yellow() + "に投票しました");

        // Repeats an id once for each vote: two votes for A and one for B give A, A, B.
        WolfVotes.Cast(_cells.SelectMany(cell => Enumerable.Repeat(cell.Data.PlayerId, cell.VotedCount)));
        Complete?.Invoke(TotalVotedCount);
        Close();
    }
}
