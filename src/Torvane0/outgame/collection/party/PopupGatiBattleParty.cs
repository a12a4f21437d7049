namespace Torvane0.Outgame.Popup;

/// <summary>Asks whether a party shall be the player's.</summary>
public sealed class PopupGatiBattleParty : BasePopup
{
    private GatiBattlePartyPanel _party = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupGati/PopupGatiBattleParty";

    /// <summary>Shows a sample party, and stores it if the player agrees.</summary>
    public static PopupGatiBattleParty? Propose(GatiBattlePartyDTO sample, Action onStored)
    {
        var popup = Open<PopupGatiBattleParty>();
        popup?.Init(sample, isSample: true);
        popup?.OkEvent += () =>
        {
            GatiService.UpdateCurrentGatiBattlePartyFromSample(sample);
            onStored();
        };
        return popup;
    }

    /// <summary>The monster of a party that is no sample follows the looks that its members have at the moment.</summary>
    public void Init(GatiBattlePartyDTO dto, bool isSample) =>
        _party.Show(isSample, () => isSample ? dto : GatiService.GetGatiBattlePartyDto(dto.SourcePlayerSkins) ?? dto);

    protected override Node Layout() => Dialog(
        title: _Title = Heading("パーティ確認"),
        body: Column(_party = Node.Create<GatiBattlePartyPanel>(), Paragraph("このパーティにしますか？")),
        buttons: [_NoButton = QuietButton("やめる"), _OkButton = PrimaryButton()]);
}
