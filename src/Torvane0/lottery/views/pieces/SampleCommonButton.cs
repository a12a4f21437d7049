namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>Gives the button on its node a sound, and drops taps that come too soon after another.</summary>
public sealed class SampleCommonButton(bool enabledSe) : Component
{
    private readonly bool _enabledSe = enabledSe;
    private string _seKey = SampleConst.SE.Select;
    private TimeSpan _reInputSpan;

    public SampleCommonButton() : this(true) { }

    public Observable<Unit> OnClick => _enabledSe ? Clicks.ThrottleFirst(_reInputSpan).Do(_ => LotterySound.Play(_seKey)) : Clicks;

    private Observable<Unit> Clicks => GetComponent<Button>()!.OnClick.AsObservable();

    public void Setup(string? seKey, int ignoreReInputMilliseconds)
    {
        _seKey = string.IsNullOrEmpty(seKey) ? SampleConst.SE.Select : seKey;
        _reInputSpan = TimeSpan.FromMilliseconds(ignoreReInputMilliseconds);
    }
}
