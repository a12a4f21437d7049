namespace Torvane0.Ingame;

/// <summary>A line of news, under a row of keys if it is about them. A second notice does not replace the first.</summary>
public sealed class PopupBlueKeyNotification(int keyCount) : ItemNotice
{
    private const string KeyIcon = "Textures/TreasureItem/BlueKey";

    private Label Title = null!;
    private Label Description = null!;

    public void Show(string title, string? desc = null)
    {
        if (CurState == State.Shown)
            return;

        Title.Text = title;
        Description.Text = desc ?? "";
        Description.SetActive(desc is not null);
        Appear();
    }

    protected override Node Layout() =>
        Frame(Card(keyCount > 0 ? Keys() : null, Title = Outlined(), Description = GoldText(size: Theme.TextLarge)).Gap(4));

    private Node Keys()
    {
        ImageRefresher[] keys =
            [.. Enumerable.Range(0, keyCount).Select(_ => Icon(KeyIcon, 64).Node.AddComponent<ImageRefresher>())];
        return Row([.. keys.Select(key => key.Node)]).Gap(4).With(new SpriteSwapper(keys));
    }
}
