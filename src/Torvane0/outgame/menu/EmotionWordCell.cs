namespace Torvane0.Outgame;

/// <summary>A chosen chat word and its slot.</summary>
public sealed class EmotionWordCell : ListCell
{
    private Label _textTitle = null!;
    private Label _textIndex = null!;

    public void Refresh(EmotionWordEntity entity, int index) => (_textTitle.Text, _textIndex.Text) = (entity.EmotionWord, $"設定済{index + 1}");

    protected override Node Layout() => ListRow(Icon("Icons/Menu/Words"), _textTitle = Line(), Spring(), _textIndex = Caption());
}
