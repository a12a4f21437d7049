/*
 * Lists the missions of the current collaboration under its title, picture and term: OnCreate
 * reads them into _currentIp2Details, and OnStart, which has to come later, hands that list to the
 * scroller.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A collaboration that has missions of its own, and their rewards.</summary>
public sealed class PopupIP2 : BasePopup
{
    private const float CellSize = 135;

    private Image _image = null!;
    private RecyclingList _scroller = null!;
    private List<Ip2DetailEntity> _currentIp2Details = [];

    public static string Path() => "Prefabs/Outgame/Ip/Popupip2";

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(_image = Picture(null, 400, 128), _Description = Caption(), _scroller = ScrollList().Fixed(520)),
        close: _NoButton = CloseButton());

    protected override void OnCreate()
    {
        base.OnCreate();
        var ip2 = IpService.GetCurrentIp2();
        _currentIp2Details = IpService.GetIp2DetailList(ip2.id);
        _Title.Text = ip2.Title;
        _Description.Text = TimeFormatType.Full.Convert(ip2.StartDateTime, ip2.EndDateTime);
        // An id of 0 or less loads no logo, so the picture stays as Layout made it.
        if (ip2.id > 0)
            _image.SetTextureByPath($"Textures/ip/iplogo{ip2.BannerId}");
    }

    protected override void OnStart()
    {
        base.OnStart();
        _scroller.Show<Ip2Cell, Ip2DetailEntity>(_currentIp2Details, CellSize, (cell, mission) => cell.Ip2Detail.Value = mission);
    }
}
