/*
 * Shows the step to a level together with its reward or a plain description. ShowSince opens one
 * popup for each level gained; Init with a LevelUpEntity writes the text through the other Init
 * and then reveals the thumbnail that Layout hides.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Announces the player's new level and its reward.</summary>
public sealed class PopupLvUp : BasePopup
{
    private Label _levels = null!;
    private RewardThumbnail _reward = null!;

    /// <summary>Announces each level that has begun since the player had this experience, the first on top.</summary>
    public static void ShowSince(int exp)
    {
        // A later popup covers an earlier one, so the highest level opens first: after a rise from
        // 3 to 5, the player reads 4 and then 5. AsEnumerable selects the LINQ Reverse, which
        // leaves the source list in its order.
        foreach (var level in MasterDatas.GetLevelsBetween(exp, PlayerDatas.PlayerEntity.Exp).AsEnumerable().Reverse())
            Open<PopupLvUp>()?.Init(level);
    }

    public void Init(LevelUpEntity lv)
    {
        Init(lv.id, $"{RewardSentenceUtil.GetRewardSentence(lv.RewardType, lv.RewardParam, ": ")}を獲得！");
        _reward.SetActive(true);
        _reward.InitWithMode(lv.RewardType, lv.RewardParam, RewardThumbMode.Others);
    }

    /// <summary>
    /// Takes the level reached, so 5 reads Lv.4→5.
    /// </summary>
    public void Init(int lv, string description) => (_levels.Text, _Description.Text) = ($"Lv.{lv - 1}→{lv}", description);

    protected override Node Layout() => Dialog(
        title: _Title = Heading("レベルアップ！"),
        body: Column(
            Showcase(Column(Icon("Icons/Menu/Crown", 128), _levels = GoldText().Named("Text_Word2")).Gap(0)),
            _reward = Node.Create<RewardThumbnail>().Sized(112).Hidden(),
            _Description = Paragraph(size: Theme.TextLarge).Named("Text_Word")),
        buttons: [_OkButton = PrimaryButton()]);
}
