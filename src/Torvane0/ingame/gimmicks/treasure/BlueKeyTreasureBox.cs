/*
 * Stands as a wall in the map and shows one of three pictures: locked, shining or open. Layout
 * builds the pictures, Init swaps them on a Quellin map, and OnCreate reads the opening time, the
 * text and the key count from the master data. A completed progress calls Open, but the state
 * changes only when OnUpdate sees the field's flag, so the boxes on the field turn together.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>The ancient box of the key festival: whoever brings enough keys gets the event's skin.</summary>
[Prefab(PrefabsType.gimmick_treasure_bluekey, BuiltIn = true)]
public sealed partial class BlueKeyTreasureBox : StageGimmick
{
    /// <summary>
    /// Filled on the first read while the node is active and not worked out again, so the cell and
    /// the width must be set before then.
    /// </summary>
    private GridCell[]? _walls;

    public enum State { Close, Open }

    /// <summary>The boxes of a map count from 0, without gaps.</summary>
    public int Id { get; set; }

    public float Width { get; set; } = 1;
    public State CurState { get; private set; }
    public int RequiredKeyCount { get; private set; }
    public Action<TreasureReward>? OnGetTreasureCB { get; set; }
    public SpriteRenderer CloseSprite { get; private set; } = null!;
    public SpriteRenderer OpenSprite { get; private set; } = null!;
    public SpriteRenderer ShineCloseSprite { get; private set; } = null!;

    public override GridCell[] CurGrids => Node.Active ? _walls ??= CellsAcross(CurGrid, Width) : _dummyGridArray;

    public void Init(MapEntity map)
    {
        if (!map.IsQuellin())
            return;

        OpenSprite.Sprite = GimmickArt.Load("gimmick_treasure_quellin_open");
        CloseSprite.Sprite = GimmickArt.Load("gimmick_treasure_quellin_lock");
        ShineCloseSprite.Sprite = GimmickArt.Load("gimmick_treasure_quellin_close");
    }

    /// <summary>
    /// Adds the closed state to the base rule, so an open box cannot be worked again.
    /// </summary>
    public override bool IsAbleToStartProgress(GridCell g) => CurState == State.Close && base.IsAbleToStartProgress(g);

    protected override Node Layout() => new("",
        CloseSprite = GimmickArt.Upright("gimmick_treasure_bluekey_lock"),
        ShineCloseSprite = GimmickArt.Upright("gimmick_treasure_bluekey_close").Hidden(),
        OpenSprite = GimmickArt.Upright("gimmick_treasure_bluekey_open").Hidden());

    protected override void OnCreate()
    {
        base.OnCreate();
        ProgressMaxValue = (int)MasterDatas.GetParam("open_blue_key_treasure_box_time", 25);
        ProgressText = MasterDatas.GetWord("open_blue_key_box_progress_title", "古の宝箱を開き中") ?? "";
        RequiredKeyCount = (int)MasterDatas.GetParam("open_blue_key_box_num", 3);
        OnCompleteCB = chara => Open(chara);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Opening is final: once open, the box no longer looks at the field.
        if (CurState == State.Open || Field is not { } field)
            return;

        // One survivor with enough keys makes the box shine, and keys are not added up between
        // them: with 3 required, counts of 2 and 2 leave it locked, while 0 and 3 light it.
        var (isOpened, isReady) = (field.IsBlueKeyBoxOpen, false);
        foreach (var survivor in field.Survivors)
            isReady |= survivor.BlueKeyCount >= RequiredKeyCount;

        CurState = isOpened ? State.Open : State.Close;
        OpenSprite.SetActive(isOpened);
        ShineCloseSprite.SetActive(!isOpened && isReady);
        CloseSprite.SetActive(!isOpened && !isReady);
    }
}
