/*
 * Shows one word as set or free from its slot number, and turns a tap into a selection. Layout
 * creates the widgets that Show fills, so it must run first.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>One chat word. Choosing it puts it first among those of its use; a chosen one cannot be turned off here.</summary>
[Prefab(PrefabsType.WordContentDeco)]
public sealed class PopupWordSelectCell : ListCell
{
    private Toggle _toggle = null!;
    private Label _textTitle = null!;
    private Label _textOn = null!;
    private Label _textOff = null!;
    private Image _imageDeco = null!;
    private Image _highlight = null!;

    public void Show(EmotionWordUseCaseType useCase, EmotionWordEntity word, PlayerEmotionWordEntity row, Action tap)
    {
        var slot = row.GetSelectedIndex(useCase);
        (_textTitle.Text, _textOn.Text) = (word.EmotionWord, $"設定済　{slot}");
        _imageDeco.SetActive(word.BgType != 0);
        _textOn.SetActive(slot > 0);
        _highlight.SetActive(slot > 0);
        _textOff.SetActive(slot < 1);
        _toggle.Interactable = slot < 1;
        // Set without notification, because a listener left from an earlier Show would otherwise
        // take this as a tap.
        _toggle.SetIsOnWithoutNotify(slot > 0);
        _toggle.OnValueChanged.RefreshListenerWithSE(isOn =>
        {
            if (!isOn)
                return;
            EmotionWordService.SetSelected(useCase, row);
            // The save is not awaited, so the callback can run before it finishes.
            PlayerDatas.SaveAsync<PlayerEmotionWordEntity>().Forget();
            tap();
        });
    }

    protected override Node Layout() => _toggle = ToggleOf(
        ListRow(
            _highlight = Highlight(),
            _imageDeco = Icon("Star", 32),
            _textTitle = Line().Aligned(Anchor.Left).Growing(),
            _textOn = Outlined().Tinted(Theme.Amber),
            _textOff = Outlined("設定する").Tinted(Theme.Teal)),
        _ => { });
}
