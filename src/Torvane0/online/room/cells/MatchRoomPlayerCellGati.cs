/*
 * Shows the skins in Data.GatiBattleSkinIds as a row of three small pictures and one large one.
 * Thumb adds each picture to a shared list as the layout is built, and SetThumbnail pairs that
 * list with the ids by position.
 */
namespace Torvane0.Online;

/// <summary>The cell of the party battle: three skins, and the monster that they turn into.</summary>
[Prefab(PrefabsType.MatchRoomPlayerCellGati)]
public sealed class MatchRoomPlayerCellGati : MatchRoomPlayerCell
{
    private readonly List<ImageRefresher> _thumbList = [];

    protected override Node Portrait() => Row(Thumb(64), Thumb(64), Thumb(64)).Gap(-8).Snug();

    protected override Node Extra() => Thumb(88);

    protected override void SetThumbnail()
    {
        // Zip stops at the shorter list, so missing ids, or a null list, leave the remaining
        // pictures untouched. An id of 0 or less does the same for its own picture.
        foreach (var (index, (thumb, id)) in _thumbList.Zip(Data.GatiBattleSkinIds ?? []).Index())
        {
            if (id > 0)
                thumb.ShowSkin(index < GatiService.PartySize ? SkinService.GetSkin(id) : SkinService.GetBlueSkin(id));
        }
    }

    /// <summary>
    /// The order of calls is the order of the ids, so a picture added in between would shift those
    /// after it.
    /// </summary>
    private ImageRefresher Thumb(float size)
    {
        _thumbList.Add(Node.Create<ImageRefresher>().Sized(size));
        return _thumbList[^1];
    }
}
