namespace Torvane0.Outgame;

/// <summary>The way into the jumping game, with a badge until it has been played today.</summary>
public sealed class ButtonHomeJump : BaseRefresher
{
    private Button _button = null!;
    private Image _imageBadge = null!;

    public override void Refresh()
    {
        var jump = MasterDatas.FirstUnlocked<JumpEntity>();
        SetActive(jump is not null);
        _imageBadge.SetActive(
            jump is not null && !MWUtil.Time.IsToday15H(PlayerDatas.List<PlayerJumpEntity>().Get(jump.id).LastChallengedAt));
    }

    protected override Node Layout() => _button = TileButton("Outgame/Jump/Icon", "ジャンプ").Holding(_imageBadge = Badge().Hidden());

    protected override void OnCreate() => _button.OnClick.AddListener(() => SceneType.Jump.Load());
}
