/*
 * Shows one human on a wall and throws it off when told to. Data picks the skin, and the battle
 * flags hide the human while the blues are stopped. Death starts two chains at once: the rise
 * followed by the fall, and a spin that lasts as long as both. The node destroys itself when the
 * fall is over.
 */
using Torvane0.CharaSprite;
using Torvane0.DOTweenAnimationExtension;

namespace Torvane0.Outgame;

/// <summary>A human on a wall, who is thrown clear when it breaks.</summary>
[Prefab(PrefabsType.AttackHuman)]
public sealed class AttackEnemyHuman : Component, ICharaSprite
{
    /// <summary>
    /// Sideways units per second, the same in both halves: 2.88 in the rise and 3.52 in the fall.
    /// </summary>
    private const float FlightSpeed = 8;

    private readonly TweenAnimation _firstTween = new(0.36f, Rise) { AutoPlay = false };
    private readonly TweenAnimation _endTween = new(0.44f, Fall) { AutoPlay = false };
    /// <summary>
    /// 0.8 seconds is the rise of 0.36 plus the fall of 0.44; change them together.
    /// </summary>
    private readonly TweenAnimation _rotateTween = new(0.8f, Spin) { AutoPlay = false };
    private AttackCharaSprite _attackCharaSprite = null!;

    public ReactiveProperty<AttackEnemyHumanEntity?> Data { get; } = new();
    public bool HasDead => false;
    public bool IsJumping => false;

    public void Death()
    {
        // The fall is started from the end of the rise, because its path begins wherever the
        // sprite is by then.
        _firstTween.PlayOnce(() => _endTween.PlayOnce(DestroyThis));
        _rotateTween.PlayOnce();
    }

    public void DestroyThis() => Node.Destroy();

    protected override Node Layout() => new(
        "",
        _attackCharaSprite = Node.Create(new AttackCharaSprite(isHuman: true)).With(_firstTween).With(_endTween).With(_rotateTween));

    protected override void OnStart()
    {
        _attackCharaSprite.SetOrder(AttackOrder.Human);
        AttackBattle.Flags.Subscribe(RefreshActive).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static Tween Rise(Node node, float seconds) => Arc(node, Rng.Range(2.6f, 3.8f), seconds, Ease.OutQuad);

    /// <summary>
    /// The drop of 4.8 is more than the highest climb of 3.8, so the sprite ends 1 to 2.2 below its
    /// start, shrunk to nothing.
    /// </summary>
    private static Tween Fall(Node node, float seconds) => Tween.Sequence()
        .Append(Arc(node, -4.8f, seconds, Ease.InQuad))
        .Join(Tween.To(1, 0, seconds, scale => node.LocalScale = new(scale)).WithEase(Ease.InCubic));

    /// <summary>
    /// Between one and a third and two full turns, clockwise if positive angles turn the other way.
    /// </summary>
    private static Tween Spin(Node node, float seconds) =>
        Tween.To(0, -Rng.Range(480f, 720f), seconds, angle => node.LocalAngle = angle).WithEase(Ease.Linear);

    private static Tween Arc(Node node, float climb, float seconds, Ease ease)
    {
        // The start is read when the tween is built, not while it runs.
        var from = node.LocalPosition;
        // The two tweens run side by side, so each writes its own axis and leaves the other's
        // value alone.
        return Tween.Sequence()
            .Append(Tween.To(from.X, from.X + FlightSpeed * seconds, seconds, x => node.LocalPosition = node.LocalPosition with { X = x })
                .WithEase(Ease.Linear))
            .Join(Tween.To(from.Y, from.Y + climb, seconds, y => node.SetLocalYPosition(y)).WithEase(ease));
    }

    private void RefreshActive(AttackFlagData flagData) => SetActive(!flagData.CanStopBlues);

    private void Refresh(AttackEnemyHumanEntity? enemyHuman)
    {
        // Before a human is assigned the data is null, and the sprite is left as it is.
        if (enemyHuman is not null)
            _attackCharaSprite.Data.Value = new(this, SkinService.GetSkin(enemyHuman.human_skin_id), CharaSpriteMode.Attack);
    }
}
