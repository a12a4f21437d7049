namespace Torvane0.Outgame;

/// <summary>The dungeons.</summary>
[Prefab(PrefabsType.AttackQuestList)]
public sealed class AttackQuestListScreen : OutgameBaseScreen
{
    protected override Node Layout() => ScreenFrame(Heading("クエスト"), Node.Create<AttackQuestList>(), backdrop: "Prefabs/Attack/Backdrop");
}
