/*
 * Keeps a floor's state in an observable property and draws from it. Writing Data is enough to
 * change the picture, since the subscription made in OnStart passes each state to Refresh.
 */
namespace Torvane0.Ingame.Gimmick;

public enum CrackFloorState { Default, Ready, Completed }

public readonly record struct CrackFloorData(CrackFloorState CrackFloorState);

/// <summary>A floor that gives way once someone has stepped on and off it.</summary>
public sealed class CrackFloor : LongTapObject
{
    private SpriteRenderer _default = null!;
    private SpriteRenderer _cracked = null!;

    public ReactiveProperty<CrackFloorData> Data { get; } = new();

    public void Refresh(CrackFloorState state)
    {
        // Exactly one sprite is active. Default and Ready look the same; only Completed shows the
        // broken floor.
        _default.SetActive(state != CrackFloorState.Completed);
        _cracked.SetActive(state == CrackFloorState.Completed);
    }

    public override int RefreshSortOrder() => RefreshSortOrder(GimmickArt.FloorOrder);

    // It lies flat in every view.
    public override void RefreshFor3D(bool isOn) { }

    protected override Node Layout() =>
        new("", _default = GimmickArt.Flat("gimmick_crack"), _cracked = GimmickArt.Flat("gimmick_crack_broken").Hidden());

    /// <summary>
    /// A ReactiveProperty emits its current value on subscribing, so a state set before the start
    /// is drawn too.
    /// </summary>
    protected override void OnStart() => Data.Subscribe(data => Refresh(data.CrackFloorState)).AddTo(this);
}
