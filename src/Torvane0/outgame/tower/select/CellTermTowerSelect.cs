/*
 * Shows the start and end of the current tower term once the master data is ready, and destroys
 * its own node when there is no term with a positive id.
 */
namespace Torvane0.Outgame;

/// <summary>The dates of the running tower term.</summary>
public sealed class CellTermTowerSelect : Component
{
    private Label _text = null!;

    protected override Node Layout() => Pill(Icon("Icons/Menu/Clock", 28), _text = Caption()).Tall(40);

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        if (TowerService.GetCurrentTerm() is { id: > 0 } term)
            _text.Text = MWUtil.Time.ConvertDateToString(term.StartDateTime, term.EndDateTime, TimeFormatType.Full);
        else
            Node.Destroy();
    });
}
