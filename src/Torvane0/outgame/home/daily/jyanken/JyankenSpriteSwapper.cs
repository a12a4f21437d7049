/*
 * Shows a picture whose path is made from a folder type, the event's resource id and a file name.
 * Each swapper holds the three in Data, and the subscription made in OnCreate sets the texture
 * again when they change. The id starts at 0, which gives no path, until SetAll copies the event's
 * id into the swappers under a node.
 */
namespace Torvane0.Outgame;

/// <summary>Each is named like its folder.</summary>
public enum JyankenSpriteDirectoryType
{
    animationbeforeStart,
    animationResult,
    jyanken_home,
    reward_header,
    JyankenStage,
}

/// <summary>
/// The arms of Path are tried in order, so an undefined type throws even while the id is 0. Id 7
/// gives Textures/Outgame/Jyanken/reward_header/007 for a reward header, whose file name is
/// ignored.
/// </summary>
public readonly record struct JyankenSpriteSwapperData(JyankenSpriteDirectoryType DirectoryType, int ResourceId, string FileName)
{
    /// <summary>Null while there is nothing to show.</summary>
    public string? Path => DirectoryType switch
    {
        _ when !Enum.IsDefined(DirectoryType) => throw new ArgumentOutOfRangeException(nameof(DirectoryType)),
        _ when ResourceId < 1 => null,
        JyankenSpriteDirectoryType.jyanken_home or JyankenSpriteDirectoryType.reward_header => Folder,
        _ => FileName.Length > 0 ? $"{Folder}/{FileName}" : null,
    };

    private string Folder => $"Textures/Outgame/Jyanken/{DirectoryType}/{ResourceId:000}";
}

/// <summary>A picture from the art set of the running event.</summary>
public sealed class JyankenSpriteSwapper(JyankenSpriteDirectoryType directoryType, string fileName = "") : Component
{
    public ReactiveProperty<JyankenSpriteSwapperData> Data { get; } = new(new(directoryType, 0, fileName));

    public Image Image { get; private set; } = null!;

    public string FileName { set => Data.Value = Data.Value with { FileName = value }; }

    /// <summary>
    /// Inactive swappers are included, so a picture that is shown later already has the event's
    /// art.
    /// </summary>
    public static void SetAll(Node root, JyankenEntity jyanken) => root.GetComponentsInChildren<JyankenSpriteSwapper>(includeInactive: true)
        .ForEach(swapper => swapper.Data.Value = swapper.Data.Value with { ResourceId = jyanken.resource_id });

    protected override Node Layout() => Image = Icon();

    protected override void OnCreate() => Data.Subscribe(data => Image.SetTextureByPath(data.Path)).AddTo(this);
}
