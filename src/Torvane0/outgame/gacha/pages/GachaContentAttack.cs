/*
 * Lays out the attack page's video, single and ten draws and its bonus button. The base class
 * handles the term, banner and draws, while Refresh here decides whether the bonus button shows
 * and which bonus list it opens.
 */
namespace Torvane0.Outgame;

/// <summary>The page of the attack mode's machine, which takes blue diamonds or a video.</summary>
[Prefab(PrefabsType.GachaContentAttack)]
public sealed class GachaContentAttack : GachaContent
{
    private Button _buttonGatherBonus = null!;

    public override void Refresh(GachaTermEntity? gachaTerm)
    {
        base.Refresh(gachaTerm);
        // The pattern is false for a null term as well, so the button stays hidden until a term is
        // set.
        _buttonGatherBonus.SetActive(gachaTerm is { can_show_gather_button: true });
        // The rule type is read at the tap from the term of this refresh. Only AttackNormal opens
        // the AllOutWar list, and other rules open the Gather one.
        _buttonGatherBonus.OnClick.RefreshListenerWithSE(() =>
            PopupGatherBonus.Show(gachaTerm?.RuleType() == GachaRuleType.AttackNormal ? BonusEventType.AllOutWar : BonusEventType.Gather));
    }

    protected override Node Layout() => Page(DrawRow(
            Promise("10回なら☆2以上が1体確定！"),
            Node.Create(new GachaDrawButton(GachaPriceIdType.Limited5) { IsNarrow = true, IsVideo = true, HasAdSkip = true })
                .Named("DrawVideo"),
            Node.Create(new GachaDrawButton(GachaPriceIdType.Coin1) { IsNarrow = true, Tone = Tone.Flame }).Named("DrawOne"),
            Node.Create(new GachaDrawButton(GachaPriceIdType.Coin10) { IsNarrow = true }).Named("DrawTen")))
        .Holding(_buttonGatherBonus = BonusButton());
}
