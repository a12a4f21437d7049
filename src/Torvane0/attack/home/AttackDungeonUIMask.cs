/*
 * Fills a pill with the dungeon's title and level each time dungeon data arrives, and shows it
 * only away from the main dungeon and outside all-out wars.
 */
namespace Torvane0.Outgame;

/// <summary>Names the dungeon and its level while the party is in one that is no all-out war.</summary>
public sealed class AttackDungeonUIMask : Component
{
    private Node _content = null!;
    private Label _textLv = null!;
    private Label _textDescription = null!;

    public void Refresh(PlayerAttackDungeonData playerDungeonData)
    {
        if (playerDungeonData.PlayerAttackDungeonEntity is not { } mine)
            return;

        var dungeon = MasterDatas.List<AttackDungeonEntity>().Get(mine.DungeonId);
        // Reads 1 when the row has no current level.
        _textLv.Text = $"{mine.CurrentLevel()?.level ?? 1}";
        _textDescription.Text = dungeon.title;
        // The flag is read only as dungeon data arrives, so CurrentDungeonId must be set before
        // that data is sent.
        _content.SetActive(AttackFlagService.I.Data.Value.CurrentDungeonId > AttackDungeonEntity.MainId && !dungeon.IsAllOutWar());
    }

    protected override Node Layout() => Column(_content = Pill(
        _textDescription = Outlined(size: Theme.TextLarge),
        Caption("レベル"),
        _textLv = GoldText(size: Theme.TextTitle)).Gap(12).Padded(32, 0).Tall(72).Hidden());

    protected override void OnStart() => AttackDataService.I.PlayerAttackDungeonData.Subscribe(Refresh).AddTo(this);
}
