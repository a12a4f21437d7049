/*
 * Keeps the unlocked gather event's mascot picture up to date at each poll, in a box that bobs;
 * with no event, the last picture stays.
 */
namespace Torvane0.Outgame;

/// <summary>The medal event's mascot, bobbing on its card.</summary>
public sealed class HomeGatherAppeal : HomePoller
{
    private ImageRefresher _image = null!;

    protected override Node Layout() => Box(76, 76, _image = Node.Create<ImageRefresher>().Filling().With(new Animator(Motion.Bob)));

    protected override void Poll()
    {
        if (MasterDatas.FirstUnlocked<GatherEntity>() is { } gather)
            _image.RefreshAddressablesAsync(Node, $"Textures/Gather/HomeGatherAnimation/{gather.main_image_id:000}/0").Forget();
    }
}
