/*
 * Shows a prize in a tall row with a picture. The two-argument Init sets the picture, name and
 * tap, and the other overloads call it and then add a rate or a rarity in the shared number label.
 * The odds popup uses the overload with a rate for its picture lines.
 */
namespace Torvane0.Outgame;

/// <summary>A prize with its picture, and its rate or its rarity. A tap on a skin opens its preview.</summary>
[Prefab(PrefabsType.CellGachaAppeal), Prefab(PrefabsType.GachaPercentageContentBig)]
public sealed class CellGachaAppeal : ListCell
{
    /// <summary>
    /// The odds popup reports this as the row's size, so it must suit what Layout builds.
    /// </summary>
    public const float Height = 90;

    /// <summary>Commoner prizes get a plain line in a rate table.</summary>
    public const int LeastRarity = 3;

    private Button _button = null!;
    private RateContent _line = null!;
    private Node _pickup = null!;

    public RewardThumbnail RewardThumbnail { get; private set; } = null!;

    public Label TextNumber => _line.Text_Rate;

    /// <summary>
    /// Leaves the number and the pickup chip alone, so a caller that needs them must set them
    /// itself.
    /// </summary>
    public void Init(RewardType rewardType, int rewardValue)
    {
        RewardThumbnail.Init(rewardType, rewardValue, isForceImageRefresh: true);
        _line.Text_Name.Text = RewardSentenceUtil.GetRewardSentence(rewardType, rewardValue, ": ");
        // Set on each call in both directions, because a reused cell may have held a skin before.
        _button.Enabled = rewardType == RewardType.Skin;
        // Treats the value as a skin id, which holds because the button is enabled for skins only.
        _button.OnClick.RefreshListenerWithSE(() =>
            BasePopup.Open<PopupMaskList>()?.Init(SkinService.GetSkin(rewardValue), PopupMaskListThumbMode.HumanViewOnly));
    }

    /// <summary>
    /// The rate is already in percent and not a fraction: 0.5 becomes "0.50%".
    /// </summary>
    public void Init(RewardType itemType, int itemValue, float rate, bool isPickUp)
    {
        Init(itemType, itemValue);
        (TextNumber.Text, _pickup.Active) = ($"{rate:F2}%", isPickUp);
    }

    public void Init(PetInfoEntity pet, double rate, bool isPickUp) => Init(RewardType.Pet, pet.id, (float)rate, isPickUp);

    /// <summary>
    /// Puts the rarity where the rate would stand, so a skin of rarity 3 reads "★3".
    /// </summary>
    public void Init(SkinEntity skin)
    {
        Init(RewardType.Skin, skin.id);
        TextNumber.Tinted(Theme.Amber).Text = $"★{skin.Rarity}";
    }

    protected override Node Layout() => _button = Tappable(ListRow(
        RewardThumbnail = Node.Create<RewardThumbnail>().Untappable().Sized(72),
        _pickup = Chip("UP", Theme.Rose).Named("Pickup").Hidden(),
        _line = Node.Create<RateContent>().Growing()).Gap(12).Padded(new Insets(12, 0, 20, 0)));
}
