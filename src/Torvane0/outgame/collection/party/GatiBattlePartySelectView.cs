/*
 * Shows the stored party through a GatiBattlePartyPanel, under a lock cover while
 * GatiService.CanPlayGatiBattle is false. One button opens the panel's list of monsters, the other
 * proposes a party that GatiService picks. RefreshUI is more than a redraw, because ShowCurrent
 * also stores the current party again.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>The party tab of the collection: the stored party, and the ways to change it.</summary>
public sealed class GatiBattlePartySelectView : Component
{
    private GatiBattlePartyPanel _party = null!;
    private Button _partySelectButton = null!;
    private Button _autoSelectButton = null!;
    private Node _lockPanelParent = null!;
    private Label _lockPanelText = null!;

    public void RefreshUI()
    {
        _party.ShowCurrent();
        _lockPanelParent.Active = !GatiService.CanPlayGatiBattle;
        _lockPanelText.Text = GatiService.ReleaseLevelText;
    }

    public void HideParticle() => _party.HideParticle();

    protected override Node Layout() => Card(
        _party = Node.Create<GatiBattlePartyPanel>(),
        Row(_autoSelectButton = SecondButton("おまかせ"), _partySelectButton = PrimaryButton("パーティ選択")),
        _lockPanelParent = Cover(Pill(Icon("Lock"), _lockPanelText = Heading()).Tall(80)).Hidden()).Gap(Theme.Gap).Wide(560);

    protected override void OnCreate()
    {
        _partySelectButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapPartySelect()).AddTo(this);
        _autoSelectButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapAutoSelect()).AddTo(this);
    }

    private void OnTapPartySelect() => _party.OpenPartySelect();

    private void OnTapAutoSelect()
    {
        // Without a proposal the tap does nothing, and the particles stay.
        if (GatiService.GetAutoSelectGatiBattleParty() is not { } proposal)
            return;

        HideParticle();
        // RefreshUI follows either answer: Propose calls it once the party is stored, and NoEvent
        // calls it on a refusal, so the panel is drawn again after its particles were hidden.
        PopupGatiBattleParty.Propose(proposal, RefreshUI)?.NoEvent += RefreshUI;
    }
}
