namespace Torvane0.Outgame;

public readonly record struct AttackAllOutWarResultLoseViewData(bool CanShow);

/// <summary>Tells the loser of an all-out war that the damage was not for nothing.</summary>
public sealed class AttackAllOutWarResultLoseView : Component
{
    public ReactiveProperty<AttackAllOutWarResultLoseViewData> Data { get; } = new();

    protected override Node Layout() => Card(
        Picture("Textures/Attack/Battle/Defeat", 280, 200),
        Paragraph("与えたダメージは次の挑戦に引き継がれます\nもう一度挑んでボスを倒そう！"));

    protected override void OnStart() => Data.Subscribe(data => SetActive(data.CanShow)).AddTo(this);
}
