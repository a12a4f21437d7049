/*
 * Shows the unit picked for the party, with a prompt to choose its slot, and reports a press of
 * the cancel button as an event. SetUp fills the child views that Layout creates, so it can only
 * run once the layout exists.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>Covers the grid with the monster that waits for a slot.</summary>
public sealed class AttackPartySelectedMemberInfo : Component
{
    private readonly Subject<Unit> _onSelectMemberModeCanceled = new();
    private AttackBlueThumbnail _blueThumbnail = null!;
    private AttackBlueUnitInfoView _blueUnitInfoView = null!;
    private Button _closeButton = null!;

    public Observable<Unit> OnSelectMemberModeCanceled => _onSelectMemberModeCanceled;

    /// <summary>
    /// Holds an empty DTO until the first SetUp, so a reader never gets null but may get a unit
    /// that nobody picked.
    /// </summary>
    public AttackBlueDTO AttackBlueDto { get; private set; } = new();

    public void SetUp(AttackBlueDTO dto)
    {
        AttackBlueDto = dto;
        _blueThumbnail.Refresh(dto, null);
        _blueUnitInfoView.SetUp(dto);
    }

    protected override Node Layout() => Card(
        Row(Icon("Up", 32), Outlined("編成するスロットを選んでください").Tinted(Theme.Amber)).Gap(8),
        Row(
            _blueThumbnail = Node.Create<AttackBlueThumbnail>(),
            _blueUnitInfoView = Node.Create<AttackBlueUnitInfoView>().Wide(400)),
        _closeButton = QuietButton(GlobalWord.Cancel)).Gap(Theme.Margin);

    protected override void OnCreate()
    {
        // The card's image takes the pointer hits, so taps on it do not reach the grid that it
        // covers.
        GetComponent<Image>()!.RaycastTarget = true;
        _closeButton.OnClickAsObservableWithSE().Subscribe(_onSelectMemberModeCanceled.OnNext).AddTo(this);
    }
}
