/*
 * Lays out the page with its start and result buttons, and hands both the page's term: the start
 * button refreshes itself on receiving it, the result button keeps it for the page index.
 */
namespace Torvane0.Outgame;

/// <summary>The page of the all-you-can-draw gacha.</summary>
[Prefab(PrefabsType.GachaContentInfinite)]
public sealed class GachaContentInfinite : GachaContent
{
    private ButtonInfiniteStart _start = null!;
    private ButtonInfiniteResult _result = null!;

    public override void Refresh(GachaTermEntity? gachaTerm)
    {
        base.Refresh(gachaTerm);
        _start.GachaTerm = _result.GachaTerm = gachaTerm;
    }

    protected override Node Layout() => Page(
        Well(Line("ハズレくんが出るまで" + "何回でも".Yellow() + "引ける！"), Caption("セーブした結果は「保存した結果」から受け取れます")).Wide(560),
        Row(_start = Node.Create<ButtonInfiniteStart>(), _result = Node.Create<ButtonInfiniteResult>()));
}
