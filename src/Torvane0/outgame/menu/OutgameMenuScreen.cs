/*
 * Lays out the name field and the tiles that lead to other screens. Each tile made here carries
 * its own transition button, so only the way back to the title needs a click listener.
 */
namespace Torvane0.Outgame;

/// <summary>The player's name, and the way to everything that the footer has no room for.</summary>
[Prefab(PrefabsType.MenuList)]
public sealed class OutgameMenuScreen : OutgameBaseScreen
{
    /// <summary>
    /// The news button takes the same size, to line up with the tiles beside it.
    /// </summary>
    private const float TileSize = 136;

    private Button _title = null!;

    /// <summary>
    /// The caption of 2 to 8 letters repeats the limits in InputFieldUserName, so change them
    /// together.
    /// </summary>
    protected override Node Layout() => ScreenFrame(Heading("メニュー"), Column(
            Card(
                Section("プレイヤー名"),
                Row(Icon("Icons/Menu/Name", 64), Node.Create<InputFieldUserName>().Growing(), Node.Create<OfficialMark>()).Stretched(),
                Caption("2〜8文字")).Stretched(),
            Row(
                Tile("Icons/Menu/Skin", "スキン", OutgameScreenType.Skin),
                Tile("Icons/Menu/Pet", "ペット", OutgameScreenType.Pet),
                Tile("Icons/Menu/Words", "ワード設定", OutgameScreenType.WordSelect)).Gap(48),
            Row(
                Tile("Icons/Menu/Ranking", "ランキング", OutgameScreenType.Ranking),
                Node.Create(new InfoNewsButton(TileSize)),
                Tile("Icons/Menu/Settings", "設定", OutgameScreenType.Setting)).Gap(48),
            _title = QuietButton("タイトルへ"))
        .Gap(56));

    protected override void OnCreate() => _title.OnClick.RefreshListenerWithSE(() => SceneType.Loading.Load());

    /// <summary>
    /// The destination is fixed when the tile is built.
    /// </summary>
    private static Button Tile(string icon, string title, OutgameScreenType screen) =>
        TileButton(icon, title, TileSize).With(new OutgameTransitionButton(screen));
}
