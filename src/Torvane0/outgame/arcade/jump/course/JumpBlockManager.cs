/*
 * Lists the course's blocks with their heights, then instantiates them under this node. Setting
 * Data triggers Rebuild, which clears the present blocks, cancels the previous build and starts
 * BuildAsync with a new token. GenerateBlocksAsync does the listing and spreads the loading over
 * several frames. Writing each entry to its block's Data makes the block place itself.
 */
namespace Torvane0.Jump;

/// <summary>A sequence of blocks, and how often it repeats.</summary>
public readonly record struct JumpBlockGroupData(int LoopCount, int[] JumpBlockPrefabIds);

public readonly record struct JumpBlockManagerData(JumpBlockGroupData[] JumpBlockGroupDatas);

/// <summary>Stacks the blocks into the course, which is the same in every run.</summary>
public sealed class JumpBlockManager : Component
{
    /// <summary>From the fairground to the summit.</summary>
    public static readonly JumpBlockGroupData[] Course =
    [
        new(1, [1, 2, 3, 4, 2, 5]),
        new(1, [6, 4, 7, 5, 8, 3]),
        new(2, [9, 7, 10, 6, 11, 8]),
        new(3, [12, 10, 13, 11, 14, 9]),
        new(2, [13, 14, 12, 15, 11, 15, 14]),
        new(1, [16]),
    ];

    /// <summary>
    /// With all 57 blocks of Course found, the listing waits for a frame 19 times.
    /// </summary>
    private const int BlocksPerFrame = 3;

    private CancellationTokenSource? _generation;

    public ReactiveProperty<JumpBlockManagerData> Data { get; } = new(new(Course));

    /// <summary>
    /// Repeats each group as a whole, in order: a loop count of 2 with ids 9 and 7 gives 9, 7, 9,
    /// 7.
    /// </summary>
    public static IEnumerable<int> BlockIds(JumpBlockGroupData[] groups) =>
        groups.SelectMany(group => Enumerable.Repeat(group.JumpBlockPrefabIds, group.LoopCount).SelectMany(ids => ids));

    /// <summary>Lists the blocks without making any.</summary>
    public static async Task<List<JumpBlockData>> GenerateBlocksAsync(JumpBlockGroupData[] groups, CancellationToken cancellationToken)
    {
        var (blocks, position, player) = (new List<JumpBlockData>(), 0f, Scene.Find<JumpPlayer>());
        foreach (var path in BlockIds(groups).Select(JumpBlock.PathOf))
        {
            // A block without text is left out before the position advances, so the next one
            // closes the gap.
            if (MWResourceLoad.Load<DataAsset>(path) is not { } data)
                continue;
            blocks.Add(new JumpBlockData(position, MWResourceLoad.Load<Template>(path), player));
            // Each block begins where the one before ends: heights of 12 and 10 put the first
            // three at 0, 12 and 22.
            position += new JumpBlockFile(data.Text).Grid.Height;
            if (blocks.Count % BlocksPerFrame == 0)
                await Wait.NextFrame(cancellationToken);
        }

        return blocks;
    }

    protected override void OnStart() => Data.Subscribe(Rebuild).AddTo(this);

    private void Rebuild(JumpBlockManagerData data)
    {
        GetComponentsInChildren<JumpBlock>(includeInactive: true).ForEach(block => block.Node.Destroy());
        _generation?.Cancel();
        // Linked to Lifetime, so the build is cancelled with this component as well as by the next
        // Rebuild.
        _generation = CancellationTokenSource.CreateLinkedTokenSource(Lifetime);
        BuildAsync(data.JumpBlockGroupDatas, _generation.Token).Forget();
    }

    private async Task BuildAsync(JumpBlockGroupData[] groups, CancellationToken cancellationToken)
    {
        foreach (var block in await GenerateBlocksAsync(groups, cancellationToken))
            block.Prefab?.Instantiate(Node).GetComponent<JumpBlock>()?.Data.Value = block;
    }
}
