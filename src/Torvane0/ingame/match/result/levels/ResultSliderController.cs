/*
 * Animates one level bar from the experience held before the match to the experience held now.
 * Init sets both ends and draws the bar at rest; RefreshLv or RefreshLvRoutine then fills it level
 * by level, with FillAsync moving the slider each frame and OnLvUp holding the loop until its
 * popup closes. _curExp is where the current leg starts and _newExp where the whole run ends, so
 * Init has to come first. Starting a run raises _runs, and a loop that holds an older number
 * stops.
 */
namespace Torvane0.Ingame.Result;

/// <summary>A level bar that fills from where it stood before the match, pausing for a popup at each level gained.</summary>
public sealed class ResultSliderController(ResultSliderMode mode) : Component
{
    private Label _textLv = null!;
    private Label _textExp = null!;
    private Slider _sliderLast = null!;
    private Slider _sliderNew = null!;

    private int _curExp;
    private int _newExp;
    private int _runs;

    public ResultSliderMode Mode => mode;

    public void Init(CopiedBattleResultEntity entity) => Init(mode.GetCurExp(entity), mode.GetNewExp());

    /// <summary>Goes on from where the bar ended.</summary>
    public void Init(int newExp) => Init(_newExp, _newExp + newExp);

    public void Init(int curExp, int newExp)
    {
        (_curExp, _newExp) = (curExp, newExp);
        InitLv();
    }

    public void InitLv()
    {
        // With levels starting at 100 and 250, a value of 130 gives start 100 and next 250, and
        // the text reads 30/150.
        var (start, next) = (mode.CurLvExp(_curExp), mode.NewLvExp(_curExp));
        var isUnused = mode == ResultSliderMode.Pet && PlayerDatas.PlayerEntity.CurPetId < 1;
        _textLv.Text = mode.LvString(_curExp);
        _textExp.Text = mode.GetExpString(_curExp, next);
        foreach (var slider in (Slider[])[_sliderLast, _sliderNew])
        {
            slider.Refresh(next, start);
            slider.Value = isUnused ? slider.MinValue : _curExp;
        }
    }

    public void RefreshLv() => RefreshLvRoutine().Forget();

    /// <summary>Ends when the bar has arrived, or a later run has taken over.</summary>
    public async Task RefreshLvRoutine()
    {
        var run = ++_runs;
        while (run == _runs && !ThisMatch.IsBoss)
        {
            InitLv();
            var next = mode.NewLvExp(_curExp);
            // At the top level next equals the level's start, so the run ends here; without this
            // test the loop would announce that level again and again.
            if (_curExp >= _newExp || next <= _curExp)
                return;

            await FillAsync(Math.Min(next, _newExp), run);
            // Reaching next exactly counts as a level gained: with next at 250, a _newExp of 250
            // goes on to the popup, while 240 ends here.
            if (next > _newExp || run != _runs)
                return;

            _curExp = next;
            _textLv.Text = mode.LvString(next);
            await mode.OnLvUp(next, Lifetime);
        }
    }

    protected override Node Layout() => Row(
        _textLv = Outlined().Aligned(Anchor.Left).Wide(148),
        Box(0, 32,
            _sliderNew = Gauge(Theme.Amber, 32).Filling(),
            _sliderLast = Gauge(Theme.Teal, 32).Tinted(Color.Clear).Filling(),
            _textExp = Outlined(size: Theme.TextSmall).At(Anchor.Center)).Growing()).Gap(8);

    /// <summary>A whole level a second, whatever its size.</summary>
    private async Task FillAsync(int target, int run)
    {
        // The text counts from the level's start, as GetExpString does, so it doesn't jump when
        // the fill begins.
        var (start, span) = ((int)_sliderNew.MinValue, (int)(_sliderNew.MaxValue - _sliderNew.MinValue));
        while (_sliderNew.Value < target && run == _runs)
        {
            _sliderNew.Value = Math.Min(target, _sliderNew.Value + span * Time.Delta);
            _textExp.Text = $"{(int)_sliderNew.Value - start}/{span}";
            await Wait.NextFrame(Lifetime);
        }
    }
}
