/*
 * Lays out gallery pages of characters from the master rows. The skin and monster pages turn rows
 * into cells of a picture and a name, which Roster puts in a grid and Page shows under a heading.
 * Pets and eggs have a grid of their own, and the large page sets two figures on a backdrop
 * without any grid.
 */
namespace Torvane0.Playtest;

/// <summary>The skins, monsters and pets of the master rows, by name, and the figures at the size of the home screen.</summary>
internal static class CastPages
{
    private const int Columns = 6;
    /// <summary>
    /// A picture 130 high leaves 26 of the cell's height for the name.
    /// </summary>
    private static readonly Vector2 CellSize = new(88, 156);

    [Gallery("cast/skins-1")]
    public static void CommonSkins(ScriptRun _) => Skins("スキン ★1", skin => skin.Rarity == 1);

    [Gallery("cast/skins-2")]
    public static void UncommonSkins(ScriptRun _) => Skins("スキン ★2", skin => skin.Rarity == 2);

    [Gallery("cast/skins-3")]
    public static void RareSkins(ScriptRun _) => Skins("スキン ★3", skin => skin.Rarity == 3);

    [Gallery("cast/skins-4")]
    public static void TopSkins(ScriptRun _) => Skins("スキン ★4", skin => skin.Rarity == 4);

    /// <summary>
    /// Rows that share a sprite sheet would look the same, so only the first of them is shown,
    /// under its own name.
    /// </summary>
    [Gallery("cast/monsters")]
    public static void Monsters(ScriptRun _) => Roster("ヴォルゲ", MasterDatas.List<BlueEntity>()
        .Select(blue => (blue.Name, Sheet: new SkinEntity(blue).SpriteSheetPath()))
        .DistinctBy(look => look.Sheet).Select(look => Cell(look.Name, look.Sheet)));

    /// <summary>
    /// Each pet takes three cells, one for each level, so a row of six holds two pets. The eggs
    /// follow as three kinds, each whole and then cracked, which makes six more cells.
    /// </summary>
    [Gallery("cast/pets")]
    public static void Pets(ScriptRun _) => Page("ペット", GridOf(6, new Vector2(88, 124),
    [
        .. from pet in MasterDatas.List<PetInfoEntity>()
           from level in Enumerable.Range(1, 3)
           select Column(Picture(pet.ThumbnailPath(level), 96, 96), Caption($"{pet.Name}{level}")).Gap(0),
        .. from egg in (string[])["Normal", "Gold", "Rainbow"]
           from state in (string[])["", "Cracked"]
           select Picture($"Textures/Egg/{egg}{state}", 88, 96).Node,
    ]));

    [Gallery("cast/large")]
    public static void Large() => UiPages.Show(FullScreen(
        Backdrop(),
        Standing(new SkinEntity().SpriteSheetPath(), 432, 480).At(Anchor.Top),
        Standing(new SkinEntity(isBlue: true, prefabId: 1, SkinSize.L).SpriteSheetPath(), 432, 480).At(Anchor.Bottom)));

    private static void Skins(string title, Func<SkinEntity, bool> isShown) =>
        Roster(title, MasterDatas.List<SkinEntity>().Where(isShown).Select(skin => Cell(skin.Name, skin.SpriteSheetPath())));

    private static void Roster(string title, IEnumerable<Node> cells) => Page(title, GridOf(Columns, CellSize, [.. cells]));

    private static void Page(string title, Node body) => UiPages.Show(ScreenFrame(Heading(title), body));

    private static Node Cell(string name, string sheet)
    {
        // A long name may shrink from 12 to 9 to fit its narrow cell.
        var caption = Line(name, 12);
        caption.MinFontSize = 9;
        return Column(Standing(sheet, 117, 130), caption).Gap(0);
    }

    private static Image Standing(string sheet, float width, float height)
    {
        var image = Picture(null, width, height);
        // The first sprite of the sheet stands for the figure. A sheet that loads as null leaves
        // the picture without a sprite, while an empty one would throw.
        image.Sprite = Assets.Load<Sprite[]>(sheet)?[0];
        return image;
    }
}
