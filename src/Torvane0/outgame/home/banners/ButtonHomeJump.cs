namespace Torvane0.Outgame;

/// <summary>The way into the jumping game, with a badge until it has been played today.</summary>
public sealed class ButtonHomeJump() : HomeTile("Outgame/Jump/Icon", "ジャンプ")
{
    protected override bool HasTapSound => false;

    public override void Refresh()
    {
        var jump = MasterDatas.FirstUnlocked<JumpEntity>();
        SetActive(jump is not null);
        _text.SetActive(false);
        _iconImage.SetActive(
            jump is not null && !MWUtil.Time.IsToday15H(PlayerDatas.List<PlayerJumpEntity>().Get(jump.id).LastChallengedAt));
    }

    protected override void OnTap() => SceneType.Jump.Load();
}
