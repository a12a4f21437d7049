/*
 * Shows the picture for one image type, first when the master data is ready and then again at each
 * timer tick.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>One of the running medal event's pictures; it follows a change of event.</summary>
public sealed class GatherImage(GatherImageType imageType) : IntervalUpdateMonoBehaviour
{
    private readonly GatherImageType _imageType = imageType;
    private ImageRefresher _image = null!;

    protected override Node Layout() => _image = Node.Create<ImageRefresher>();

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        _onTimerFrameEvent = Refresh;
        Refresh();
    });

    private void Refresh()
    {
        // The type decides the way of loading: addressable pictures load asynchronously and are
        // not awaited, the others go through Refresh.
        if (_imageType.IsAddressable())
            _image.RefreshAddressablesAsync(Node, _imageType.Path(), Color.Black).Forget();
        else
            _image.Refresh(_imageType.Path());
    }
}
