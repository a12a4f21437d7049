/*
 * Builds a row of login day cells, which the caller fills one at a time from login details until
 * five are in it.
 */
namespace Torvane0.Outgame;

/// <summary>Five days of a login calendar.</summary>
[Prefab(PrefabsType.LoginThumbRow)]
public sealed class LoginThumbRow : Component
{
    public const int Capacity = 5;
    public const float Height = 128;

    private readonly List<LoginThumbnail> _cells = [];

    public bool IsExistsEmptySlot => _cells.Count < Capacity;

    /// <summary>The new cell; null when the row is full.</summary>
    public LoginThumbnail? Add(LoginDetailEntity detail)
    {
        if (!IsExistsEmptySlot || PrefabsType.LoginThumbnail.InstantiateThis<LoginThumbnail>(Node) is not { } cell)
            return null;
        cell.Init(detail);
        _cells.Add(cell);
        return cell;
    }

    /// <summary>
    /// Five cells of 104 and the four gaps of 8 between them come to 552. A row with fewer cells
    /// keeps that width and fills from the left.
    /// </summary>
    protected override Node Layout() => Row().Gap(8).Sized(Capacity * (LoginThumbnail.Width + 8) - 8, Height).Aligned(Anchor.Left);
}
