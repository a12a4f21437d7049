/*
 * Loads the current event's logo through the master data callback, from Path plus the image id
 * padded to three digits, so id 7 ends in "007"; with no current event nothing is loaded.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>The logo in a medal event's opening.</summary>
public class StartEffectGatherImage : Component
{
    private ImageRefresher _image = null!;

    public virtual string Path => "Textures/Outgame/Gather/Logo/";

    protected override Node Layout() => _image = Node.Create<ImageRefresher>();

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        if (GatherEntityExtension.Current is { } gather)
            _image.RefreshAddressablesAsync(Node, $"{Path}{gather.main_image_id:000}").Forget();
    });
}
