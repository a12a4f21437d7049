/*
 * Draws one season picture by handing its refresh to the base class as the timer event.
 */
namespace Torvane0.Run.Outgame;

/// <summary>One of the pictures of the running season.</summary>
public sealed class RunImage(RunImageType imageType) : IntervalUpdateMonoBehaviour
{
    private ImageRefresher _image = null!;

    public static Node Of(RunImageType type, float size) => Node.Create(new RunImage(type)).Sized(size);

    protected override Node Layout() => _image = Node.Create<ImageRefresher>();

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        // The path is worked out inside the event, so a new season changes the picture; the direct
        // call below draws it without waiting for the timer.
        _onTimerFrameEvent = () => _image.Refresh(imageType.Path());
        _onTimerFrameEvent();
    });
}
