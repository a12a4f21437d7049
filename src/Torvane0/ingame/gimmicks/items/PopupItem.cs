/*
 * Fills and shows a card for one find, built as a tall skin card or a small row depending on
 * isForSkins. Show closes a card that is still up, stores the new callback, writes the texts,
 * starts the timed display and then picks the icon. OnHidden hands control back through the stored
 * callback, whether the timer or a newer find closed the card.
 */
namespace Torvane0.Ingame;

/// <summary>Shows what was just found. A new find replaces it at once.</summary>
public sealed class PopupItem(bool isForSkins) : ItemNotice
{
    private const string Got = "を獲得！";

    private Label itemText = null!;
    private Label? tipsText;
    private Image itemIcon = null!;

    public Action? OnHide { get; set; }

    public void Show(TreasureType type, int amount, Action? onHide = null)
    {
        // Must come before OnHide is overwritten: this stops the running timer and fires the
        // earlier find's callback, which would otherwise be lost.
        if (CurState == State.Shown)
            HideAtOnce();

        OnHide = onHide;
        itemText.Text = Describe(type, amount);
        // Only the skin card builds this label; on the plain card it is null and both statements
        // do nothing.
        tipsText?.Text = type == TreasureType.Skin && !IngameService.CurMapEntity.IsWeekday() ? "※生存成功すると\nスキン選択に追加されます\n" : "";
        tipsText?.SetActive(tipsText.Text.Length > 0);
        Appear();
        ShowIcon(type, amount);
    }

    protected override Node Layout() => Frame(isForSkins
        ? Card(
            Showcase(itemIcon = Icon(size: 144), 184),
            itemText = GoldText(size: Theme.TextLarge),
            tipsText = Line(size: Theme.TextSmall)).Gap(4).Wide(360)
        : Card(Row(itemIcon = Icon(size: 72), itemText = Outlined())));

    protected override void OnHidden()
    {
        // The field is cleared before the call, so a callback that shows another item can store
        // its own OnHide without losing it here.
        var onHide = OnHide;
        OnHide = null;
        onHide?.Invoke();
    }

    private static string Describe(TreasureType type, int amount)
    {
        var name = type.ObtainDescription();
        // With the unit "個", an amount of 3 gives the name followed by "3個", while 0 leaves the
        // number and unit out.
        string Counted(string unit) => name + (amount >= 1 ? amount + unit : "") + (type.ObtainIsUseful() ? Got : "");

        return type switch
        {
            TreasureType.GasMask => name + " を獲得！",
            TreasureType.RollerSkate => name + (IngameService.CurrentGameMode.IsRace() ? " を使用！" : Got),
            TreasureType.Coin => $"{name} {amount} {RewardType.Coin.Unit()}を獲得",
            TreasureType.Ball => $"{name} {amount} {RewardType.Ball.Unit()}を獲得",
            TreasureType.Skin or TreasureType.Tobrik or TreasureType.Tobrik2 => "レアスキンを獲得！",
            TreasureType.BlueFlag or TreasureType.BigFlagRed or TreasureType.BigFlagBlue => Counted("本"),
            TreasureType.Virus => name,
            TreasureType.TowerTicket or TreasureType.RaceGoalKey or TreasureType.RuinGoalKey or TreasureType.EvolveBook => name + Got,
            _ => Counted("個"),
        };
    }

    private void ShowIcon(TreasureType type, int amount)
    {
        if (type.ObtainPath() is not { Length: > 0 } path)
            return;

        // For these types the amount is the key passed to GetSkin, not a count.
        if (type is TreasureType.Skin or TreasureType.Tobrik or TreasureType.Tobrik2)
            itemIcon.SetTextureByPathAddressablesAsync(Node, SkinService.ThumbnailPath(SkinService.GetSkin(amount))).Forget();
        else if (type == TreasureType.GatherToken)
            itemIcon.SetTextureByPathAddressablesAsync(Node, path).Forget();
        else
            itemIcon.SetTextureByPath(ResourcesData.TreasureItemPath + path);
    }
}
