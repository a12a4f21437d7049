namespace Torvane0.Outgame;

/// <summary>The best tap score of a term.</summary>
public sealed class TextRecordConsecutiveTapCount : IntervalUpdateMonoBehaviour
{
    private Label _text = null!;
    private GachaTermEntity? _gachaTerm;

    public GachaTermEntity? GachaTerm
    {
        get => _gachaTerm;
        set
        {
            _gachaTerm = value;
            Refresh();
        }
    }

    protected override Node Layout() => _text = GoldText("000");

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private void Refresh()
    {
        if (_gachaTerm is not null)
            _text.Text = $"{ConsecutiveTapService.GetCurrentPlayerData(_gachaTerm.id).MaxScore:000}";
    }
}
