/*
 * Adds a row to its own column for each accepted message and trims from the front, where the
 * oldest rows lie. Callers go through Instance, which OnCreate sets and which can be null. Cell
 * builds the row that AddLog instantiates, and its parts are then found by name.
 */
namespace Torvane0.Ingame;

/// <summary>The last few deaths and chat lines, the newest at the bottom.</summary>
public sealed class GameLogController : Component
{
    private static readonly SceneRef<GameLogController> Live = new();

    public const int MAX_SIZE = 5;
    private static readonly Color Yellow = Color.FromBytes(255, 235, 4);

    public static GameLogController? Instance { get => Live.Value; private set => Live.Value = value; }

    public void AddLog(string text, ChatColorType colorType = ChatColorType.White)
    {
        // A message that arrives under any of these conditions is dropped, not kept for later.
        if (!MWResourceCommon.DownloadCompleted || ThisMatch.IsWolf || !PlayerDatas.PlayerEntity.IsEventLogVisible)
            return;

        // Trimming comes before adding: from 6 rows the first goes, 5 stay, and the new line makes
        // 6 again.
        for (var i = 0; i < Node.Children.Count - MAX_SIZE; i++)
            Node.Children[i].Destroy();

        if (PrefabsType.CellGameLog.InstantiateThis(Node) is not { } line)
            return;

        line.Find("Bg/Text")!.GetComponent<Label>()!.Text = text;
        // White keeps the Theme.Ink background from Cell.
        if (colorType != ChatColorType.White)
            line.Find("Bg")!.Tinted(colorType == ChatColorType.Yellow ? Yellow : Color.White);
    }

    protected override Node Layout() => Column().Gap(2).Aligned(Anchor.TopLeft).Wide(340);

    protected override void OnCreate()
    {
        Instance = this;
        DebugService.Ingame.OnDeleteAnnounceLog = static () => Instance?.Node.DestroyChildren();
    }

    [Prefab(PrefabsType.CellGameLog)]
    private static Node Cell() => Row(
        Row(Outlined(size: Theme.TextSmall)).Named("Bg").Padded(new Insets(8, 0, 24, 0)).Tall(26)
            .With(new Image { Sprite = Art.Sprite("UI/Hud/LogLine"), Color = Theme.Ink, RaycastTarget = false }))
        .Aligned(Anchor.Left).With(new Animator(Motion.FadeIn));
}

public enum ChatColorType
{
    White,
    Yellow,
}
