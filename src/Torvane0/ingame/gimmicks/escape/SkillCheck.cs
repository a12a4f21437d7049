namespace Torvane0.Ingame;

/// <summary>An arrow swings once across a bar, and the player lets go of the valve while it is in the middle band.</summary>
[Prefab(PrefabsType.SkillCheck, BuiltIn = true)]
public sealed partial class SkillCheck : Component
{
    public const float ArrowMaxRange = 70;

    private const double ResultSeconds = 1;

    private bool _isFinished;

    public enum State { InProgress, Success, Failed }

    public Action? OnSuccess { get; set; }
    public Action? OnFailed { get; set; }

    private static float BandHalfWidth => MasterDatas.GetParam("skill_check_center_length", 40) * ArrowMaxRange / 100;

    /// <summary>Judges the arrow where it is. Later calls do nothing.</summary>
    public void Finish()
    {
        if (_isFinished || !this.IsAlive)
            return;

        _isFinished = true;
        _arrowAnimator.Stop();
        var isHit = Math.Abs(_arrowAnimator.Node.AnchoredPosition.X) < BandHalfWidth;
        (isHit ? OnSuccess : OnFailed)?.Invoke();
        RefreshUI(isHit ? State.Success : State.Failed);
        Observable.Timer(TimeSpan.FromSeconds(ResultSeconds)).Subscribe(_ => Node.Destroy()).AddTo(this);
    }

    public void RefreshUI(State state) => (_title.Text, _title.Color, _description.Text) = state switch
    {
        State.Success => ("成功！", Theme.Teal, "バルブが大きく回った"),
        State.Failed => ("失敗…", Theme.Rose, "もう一度長押ししよう"),
        _ => ("チャンス！", Theme.Amber, "真ん中で指をはなせ"),
    };

    protected override void OnCreate()
    {
        RefreshUI(State.InProgress);
        _arrowAnimator.Play("Move", Finish);
    }
}
