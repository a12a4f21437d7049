/*
 * Pairs a chat word with its slot and draws the two as one list row.
 */
namespace Torvane0.Outgame;

public readonly record struct EmotionWordCellData(EmotionWordEntity Entity, int Index);

/// <summary>A chosen chat word and its slot.</summary>
public sealed class EmotionWordCell : ListCell
{
    private Label _textTitle = null!;
    private Label _textIndex = null!;

    /// <summary>
    /// Index counts from zero and the label from one, so index 0 reads 設定済1.
    /// </summary>
    public void Refresh(EmotionWordCellData data) => (_textTitle.Text, _textIndex.Text) = (data.Entity.EmotionWord, $"設定済{data.Index + 1}");

    protected override Node Layout() => ListRow(Icon("Icons/Menu/Words"), _textTitle = Line(), Spring(), _textIndex = Caption());
}
