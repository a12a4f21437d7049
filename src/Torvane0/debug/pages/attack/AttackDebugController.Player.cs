/*
 * Offers rows that edit the player's attack profile: currencies, levels, stage progress and idle
 * time. Rows reach the profile through the Profile property, which looks it up afresh on each use,
 * so they do not hold on to a wiped object. An edit ends either in PublishProfile, which also
 * tells subscribers, or in a plain save.
 */
namespace Torvane0.Debugging;

partial class AttackDebugController
{
    private static readonly (string Title, int Minutes)[] IdleSpans = [("59m経過", 59), ("10h経過", 600), ("24h経過", 1440), ("100h経過", 6000)];

    private static PlayerAttackEntity Profile => PlayerDatas.GetOne<PlayerAttackEntity>();

    private static void SetCategoryPlayerAttack(MWDebugMenuList menu)
    {
        menu.AddItem("全削除", () =>
        {
            Wipe<PlayerAttackEntity>();
            // Publishing after the wipe hands subscribers the profile as it now stands, in place
            // of the wiped values.
            PublishProfile();
        });
        menu.AddField("青コイン枚数", () => Profile.Coin, PublishProfile);
        menu.AddField("青ダイヤ数", () => Profile.Gem, PublishProfile);
        menu.AddCategoryItem("種類別ステージ進捗", page =>
        {
            foreach (var dungeon in MasterDatas.List<AttackDungeonEntity>())
                page.AddCategoryItem($"{dungeon.id}.{dungeon.title}", waves => ListWaves(waves, dungeon));
        });
        menu.AddItem("広告スキップ期間強制終了", () => GlobalEventDispatcher.Invoke(DispatchEventType.ApplyAttackAdSkip, 0L));
        // This count and the tutorial step are saved without being published, so subscribers to
        // PlayerAttack get no notice of them.
        menu.AddField("ドラヴィク回数", () => Profile.DravikCount, Save<PlayerAttackEntity>);
        menu.AddField("チュートリアル進行度", () => Profile.TutorialStepInt, Save<PlayerAttackEntity>);
        menu.AddCategoryItem("放置報酬", ListIdleSpans);
        menu.AddField("攻撃Lv.", () => Profile.AttackLv, PublishProfile);
        menu.AddField("HPLv.", () => Profile.HpLv, PublishProfile);
        menu.AddField("会心率Lv.", () => Profile.CriticalAppearLv, PublishProfile);
        menu.AddField("会心威力Lv.", () => Profile.CriticalDamageLv, PublishProfile);
        menu.AddField("攻撃速度Lv.", () => Profile.AttackSpeedLv, PublishProfile);
    }

    private static void PublishProfile()
    {
        AttackDataService.I.PlayerAttack.OnNext(Profile);
        Save<PlayerAttackEntity>();
    }

    private static void ListIdleSpans(MWDebugMenuList menu)
    {
        foreach (var (title, minutes) in IdleSpans)
        {
            menu.AddItem(title, () =>
            {
                // Moves the last claim back rather than the clock forward: 59 minutes puts it
                // 3,540 seconds before now, and 10 hours, given as 600, puts it 36,000 seconds
                // before.
                Profile.LastIdleRewardGotAt = NowSeconds - minutes * 60;
                Save<PlayerAttackEntity>();
            });
        }
    }
}
