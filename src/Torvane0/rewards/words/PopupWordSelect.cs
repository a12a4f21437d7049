/*
 * Lists the player's open chat words, filtered by a search text, and redraws them when Data
 * changes. Data holds the use, the keyword and the scroll choice: typing replaces the record, and
 * the subscription passes it to Refresh. Each cell gets the use and a callback that redraws the
 * list.
 */
namespace Torvane0.Outgame.Popup;

/// <param name="BlockAdjustScroll">A refresh goes back to the top instead of keeping its place.</param>
public readonly record struct PopupWordSelectData(
    EmotionWordUseCaseType UseCaseType, string? SearchKeyword = null, bool BlockAdjustScroll = false);

/// <summary>Lists the player's chat words, to choose those of one use.</summary>
public sealed class PopupWordSelect : BasePopup
{
    private const float CellSize = 80;

    private RecyclingList _scroller = null!;
    private InputField _inputField = null!;

    public ReactiveProperty<PopupWordSelectData> Data { get; } = new();

    protected override Node Layout()
    {
        _scroller = ScrollList();
        return Dialog(
            title: _Title = Heading("ワード選択"),
            body: Column(
                Row(
                    _inputField = TextField("ワードを検索").Wide(200).Growing(),
                    Node.Create(new ScrollButtons(_scroller, isRow: true))).Gap(8),
                _scroller.Fixed(576)),
            buttons: [_NoButton = QuietButton()]);
    }

    protected override void OnStart()
    {
        base.OnStart();
        _inputField.OnValueChanged.AddListener(text => Data.Value = Data.Value with { SearchKeyword = text, BlockAdjustScroll = true });
        // Subscribing also delivers the current value, which draws the list for the first time.
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static EmotionWordEntity Word(PlayerEmotionWordEntity row) => MasterDatas.List<EmotionWordEntity>().Get(row.WordId);

    /// <summary>
    /// The pattern rules out ids of 0 or less before Word looks one up. With no keyword, the search
    /// lets every unlocked word through.
    /// </summary>
    private static bool IsListed(PlayerEmotionWordEntity row, string keyword) => row is { IsOpen: true, WordId: > 0 }
        && Word(row) is var word && MasterDatas.IsUnlock(word) && word.EmotionWord.Contains(keyword, StringComparison.Ordinal);

    private void Refresh(PopupWordSelectData data)
    {
        if (!MasterDatas.IsInited)
            return;
        // The offset is read before Show replaces the rows, and is put back afterwards.
        var offset = data.BlockAdjustScroll ? 0 : _scroller.Offset;
        var rows = PlayerDatas.List<PlayerEmotionWordEntity>().Where(row => IsListed(row, data.SearchKeyword ?? ""));
        // The callback calls Refresh directly, because a change inside a cell leaves Data as it
        // was and so would not trigger the subscription.
        _scroller.Show<PopupWordSelectCell, PlayerEmotionWordEntity>(
            [.. rows.OrderBy(row => row.WordId)],
            CellSize,
            (cell, row) => cell.Show(data.UseCaseType, Word(row), row, () => Refresh(Data.Value)));
        _scroller.JumpTo(offset);
    }
}
