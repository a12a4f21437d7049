/*
 * Finds the group of the running event of its kind and loads the picture named after the group's
 * image id, padded to three digits, so 7 becomes 007. This happens once master data is ready and
 * whenever BonusEventType is set; without an event or a group row the picture stays as it was.
 */
namespace Torvane0.Gather;

/// <summary>The artwork of the running event's bonus group.</summary>
public sealed class GatherBonusAppealImage : Component
{
    private ImageRefresher _image = null!;
    private BonusEventType _bonusEventType;

    public BonusEventType BonusEventType
    {
        get => _bonusEventType;
        set
        {
            _bonusEventType = value;
            Refresh();
        }
    }

    public void Refresh()
    {
        if (_bonusEventType.CurrentGroupId() is { } id && MasterDatas.List<GatherBonusGroupEntity>().FindById(id) is { } group)
            _image.Refresh($"Textures/Outgame/Bonus/{group.main_image_id:000}");
    }

    protected override Node Layout() => _image = Node.Create<ImageRefresher>();

    protected override void OnStart() => MasterDatas.OnMasterInited(this, Refresh);
}
