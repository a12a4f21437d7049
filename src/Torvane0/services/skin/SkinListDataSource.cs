/*
 * Holds up to three skins in the order added, and refuses more so that the caller starts another
 * row.
 */
namespace Torvane0.Database.Service;

/// <summary>One row of the collection list.</summary>
public sealed class SkinListDataSource
{
    private const int SkinsPerRow = 3;

    private readonly List<SkinEntity> _skins = [];

    public List<SkinEntity> Skins => [.. _skins];

    public bool AddIfEnable(SkinEntity skin)
    {
        if (_skins.Count >= SkinsPerRow)
            return false;

        _skins.Add(skin);
        return true;
    }
}
