namespace Torvane0.Ingame;

/// <summary>A bar with a caption that floats over what is being worked on, and asks for repeated taps.</summary>
public abstract class GimmickGauge<T> : IngameFloatingUI<T> where T : LongTapObject
{
    private const double RefreshSeconds = 0.5;

    /// <summary>Clears the name of a player who stands beside it.</summary>
    private const float Height = 2.85f;

    protected Label _textTitle = null!;

    private Node?[] _rendaItems = [];
    private Slider _slider = null!;

    public void Refresh(int value, int gimmickProgressMax) => (_slider.MaxValue, _slider.Value) = (gimmickProgressMax, value);

    public void SetActiveRenda(bool isActive) => Array.ForEach(_rendaItems, hint => hint?.SetActive(isActive));

    protected abstract void RefreshProgress(T target);

    protected override Node Layout() => GimmickGaugeTemplate.Build();

    protected override void OnCreate()
    {
        base.OnCreate();
        Offset = new(0.5f, Height, 0);
        _slider = GetComponentInChildren<Slider>(includeInactive: true)!;
        _textTitle = GetComponentInChildren<Label>(includeInactive: true)!;
        _textTitle.Text = "ボタンを連打しろ";
        _rendaItems = [Node.Find("point"), Node.Find("finger")];
        Observable.Interval(TimeSpan.FromSeconds(RefreshSeconds)).Subscribe(_ =>
        {
            if (Target is { IsAlive: true } target)
                RefreshProgress(target);
        }).AddTo(this);
    }
}
