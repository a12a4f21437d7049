namespace Torvane0.Outgame;

/// <summary>A row of three pets.</summary>
[Prefab(PrefabsType.PetTrio)]
public sealed class PetTrio : ListCell
{
    private PetThumb[] _thumbs = [];

    /// <summary>Runs when one of its pets has been taken along or left.</summary>
    public Action? OnTapCB { get; set; }

    public PetTrioData Data
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public void Refresh()
    {
        foreach (var (index, thumb) in _thumbs.Index())
            (thumb.Data, thumb.OnClickCB) = (Data.Datas.Safe(index), () => OnTapCB?.Invoke());
    }

    protected override Node Layout() => Row([.. _thumbs = [Thumb(), Thumb(), Thumb()]]).Gap(8);

    private static PetThumb Thumb() => Node.Create<PetThumb>().Growing();
}
