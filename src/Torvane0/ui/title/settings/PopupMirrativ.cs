/*
 * Shows a dialog whose heading, paragraphs and links all come from the master data. Layout fixes
 * only the icon and the button captions, and Present fills in the rest and wires the buttons when
 * OnMasterInited calls it.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Explains live streaming, with links to start a broadcast or watch one.</summary>
public sealed class PopupMirrativ : BasePopup, IPopupTitle
{
    private Button CancelButton = null!;
    private Button DeliveryStartButton = null!;
    private Button WatchButton = null!;
    private Label Summary = null!;
    private Label Caution = null!;
    private Label Supplement = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Icon("Icons/Menu/Camera", 112),
            Summary = Paragraph(),
            Well(Caution = Paragraph().Tinted(Theme.Amber)),
            Supplement = Paragraph(size: Theme.TextSmall).Tinted(Theme.Muted)),
        buttons: [WatchButton = SecondButton("配信を見る"), DeliveryStartButton = PrimaryButton("配信する")],
        close: CancelButton = CloseButton().Named("Cancel"));

    protected override void OnCreate()
    {
        base.OnCreate();
        MasterDatas.OnMasterInited(this, Present);
    }

    private void Present()
    {
        // The address is looked up at the tap, while the texts below are read once, when Present
        // runs.
        DeliveryStartButton.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(MasterDatas.GetWord("mirrativ_delivery_url")));
        WatchButton.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(MasterDatas.GetWord("mirrativ_watch_url")));
        // The close button is kept in a field of this class instead of _NoButton, so its hiding is
        // wired by hand.
        CancelButton.OnClick.RefreshListenerWithSE(() => Hide());
        _Title.Text = MasterDatas.GetWord("mirrativ_title");
        Summary.Text = MasterDatas.GetWord("mirrativ_summary");
        Caution.Text = MasterDatas.GetWord("mirrativ_caution");
        Supplement.Text = MasterDatas.GetWord("mirrativ_supplement");
    }
}
