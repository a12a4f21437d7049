using Torvane0.CharaSprite;

namespace Torvane0.Outgame;

/// <summary>A human on a wall, who is thrown clear when it breaks.</summary>
[Prefab(PrefabsType.AttackHuman)]
public sealed class AttackEnemyHuman : Component, ICharaSprite
{
    private const float FlightSeconds = 0.9f;

    private static readonly Clip Flight = new Clip("Flight", FlightSeconds)
        .MoveX("", 0, 7)
        .MoveY("", 0, (0.4f, 3.4f, Ease.OutQuad), (FlightSeconds, -1.5f, Ease.InQuad))
        .Angle("", 0, -620)
        .Scale("", 1, (0.6f, 0.9f), (FlightSeconds, 0f));

    private AttackCharaSprite _attackCharaSprite = null!;

    public ReactiveProperty<AttackEnemyHumanEntity?> Data { get; } = new();
    public bool HasDead => false;
    public bool IsJumping => false;

    public void Death()
    {
        var animator = _attackCharaSprite.GetComponent<Animator>()!;
        animator.Speed = Rng.Range(1f, 1.4f);
        animator.Play(Flight.Name);
        Observable.Timer(TimeSpan.FromSeconds(FlightSeconds)).Subscribe(_ => DestroyThis()).AddTo(this);
    }

    public void DestroyThis() => Node.Destroy();

    protected override Node Layout() =>
        new("", _attackCharaSprite = Node.Create(new AttackCharaSprite(isHuman: true)).With(new Animator(new Clip("Rest"), Flight)));

    protected override void OnStart()
    {
        _attackCharaSprite.SetOrder(AttackOrder.Human);
        AttackBattle.Flags.Subscribe(RefreshActive).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void RefreshActive(AttackFlagData flagData) => SetActive(!flagData.CanStopBlues);

    private void Refresh(AttackEnemyHumanEntity? enemyHuman)
    {
        if (enemyHuman is not null)
            _attackCharaSprite.Data.Value = new(this, SkinService.GetSkin(enemyHuman.human_skin_id), CharaSpriteMode.Attack);
    }
}
