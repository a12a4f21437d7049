/*
 * Builds the card in Layout and, once the master data is ready, asks WolfService for one state,
 * from which it derives both chips and the rewards button. The state is read only in that
 * callback, not on every frame.
 */
namespace Torvane0.Online;

/// <summary>The wolf mode's card: a teaser before the mode opens, then new, then plain, with a way to its pass.</summary>
public sealed class QuestWolfButton : Component
{
    private Node _teaser = null!;
    private Node _new = null!;

    public Button Button { get; private set; } = null!;

    public Button RewardsButton { get; private set; } = null!;

    protected override Node Layout() => Button = QuestCard.Of(
        QuestCard.Narrow, 136, QuestCard.Scenery("wolf"),
        QuestCard.Footnote(VorgelGameMode.Wolf.Title()!),
        _teaser = Chip("近日公開", Theme.Rim).At(Anchor.TopLeft, 12, -12),
        _new = Chip("NEW", Theme.Rose).At(Anchor.TopLeft, 12, -12),
        RewardsButton = IconButton("Icons/Menu/Gift", size: Theme.TouchSize).Named("WolfRewards").At(Anchor.TopRight, -10, -10))
        .Named("Wolf");

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        // Both chips share one anchor and offset, so at most one may be active; a state other than
        // Teaser or New turns both off.
        var state = WolfService.GetState();
        (_teaser.Active, _new.Active) = (state == QuestWolfButtonState.Teaser, state == QuestWolfButtonState.New);
        RewardsButton.SetActive(state != QuestWolfButtonState.Teaser);
    });
}
