/*
 * Builds the fixed frame of the pass view: a banner with the term, the heads of the two reward
 * tracks, and an empty list. RefreshUI later fills the term and the list through the fields kept
 * here.
 */
namespace Torvane0.Outgame;

partial class BattlePassView
{
    private Label _termText = null!;
    private RecyclingList _scrollContent = null!;

    /// <summary>
    /// The blank space is as wide as a cell's number, so the track heads start where the rewards
    /// do.
    /// </summary>
    protected override Node Layout() => Column(
        Banner(),
        Row(Space(BattlePassChallengeContent.NumberWidth).Tall(32), Track("フリー", Theme.Teal), Track("プレミアム", Theme.Amber)).Gap(8),
        _scrollContent = ScrollList(0)).Gap(4);

    private static Node Track(string name, Color color) => Chip(name, color).Wide(0).Growing();

    private static Node Poster(BattlePassType pass, string hint) => FullScreen(
        Sliced($"Outgame/Pass/{pass}").Filling(),
        Column(GoldText(pass.Title(), Theme.TextTitle), Outlined(hint, Theme.TextSmall).Wide(320)).Gap(0).At(Anchor.Center, 72, 20));

    /// <summary>
    /// Each pass's posters go to the switcher as their own group. The term label is in none of
    /// them, since all passes share it.
    /// </summary>
    private Node Banner()
    {
        Node[] normals = [Poster(BattlePassType.Normal, "プレミアムはパスミッションでもらえる")];
        Node[] wolfs = [Poster(BattlePassType.Wolf, "プレミアムはパスミッションでもらえる")];
        Node[] attacks = [Poster(BattlePassType.Attack, "進めるとプレミアムももらえる")];
        _termText = Outlined(size: Theme.TextSmall).Wide(320).At(Anchor.Bottom, 72, 18);
        return Box(0, 168, [.. normals, .. wolfs, .. attacks, _termText])
            .Stretched().With(new BattlePassObjectSwitcher(normals, wolfs, attacks));
    }
}
