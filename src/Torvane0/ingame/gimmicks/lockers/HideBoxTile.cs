namespace Torvane0.Ingame.Gimmick;

/// <summary>Marks a locker. The cell below it must be free.</summary>
public sealed class HideBoxTile : TilePrefab
{
    /// <summary>The answer that it stands for on a quiz floor.</summary>
    public int Index { get; set; }

    public bool IsHorror { get; set; }
}
