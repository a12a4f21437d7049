namespace Torvane0.Database;

/// <summary>A group of skin bonuses; events, running-game seasons and all-out-war dungeons name one.</summary>
public sealed class GatherBonusGroupEntity : CommonMasterEntity
{
    /// <summary>Image number of the group's bonus appeal image (three digits appended to the widget's folder).</summary>
    public int main_image_id { get; set; }
}
