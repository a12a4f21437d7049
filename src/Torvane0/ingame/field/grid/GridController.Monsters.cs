/*
 * Makes monsters and tells the players about them. The announcing methods end in
 * AddBlueWithAnnounceWithParams, which gives null unless this client is the master, has AddBlue
 * build the character, then lists it in Blues and sends the chat line. AddBlue does not check for
 * the master itself, so that is left to whoever calls it directly. Entering the map is a later
 * step, left to the callback that AddBlue hands on with the character's name and index.
 */
namespace Torvane0.Ingame;

// Monsters come onto the map. Online they are the master's to make, and belong to the room.
partial class GridController
{
    public const int MAX_BLUE_COUNT = 3;

    private const int BluePrefabId = 0;
    private const int BlueIdLength = 6;
    private const int TowerEnemyStartIndex = 1;
    private const int RareRarity = 2;

    /// <summary>Only makes the character: it is neither listed nor announced.</summary>
    public PlayerChara? AddBlue(BlueEntity? entity, Action<PlayerChara>? onJoinedPlayer, bool canIgnoreMaxBlueCount = false)
    {
        // An iron ball gets in even when the map is full, and canIgnoreMaxBlueCount lifts the
        // limit for the rest.
        if (entity is null || !canIgnoreMaxBlueCount && IsBlueCountMax() && !entity.IsIronBall)
            return null;
        if (CreateChara(BluePrefabId, Multiplayer.InstantiateRoomObject) is not { } blue)
            return null;

        // Under the field at once, or a rebuild of the lists before it joins would lose count of it.
        blue.Node.SetParentDefault(Node);
        if (ThisMatch.IsTower && entity.IsTowerEnemy)
        {
            PrefabsType.ThunderBall.InstantiateThis(entity.TowerBossResourceId, blue)?.LocalPosition = new Vector3(0.5f, 0.5f, 0);
            blue.PrepareLogout();
        }

        blue.Node.Name = blue.PlayerId = StringUtil.GenerateUuiDv4()[..BlueIdLength];
        blue.SkinId = entity.id;
        blue.RefreshSkin();
        blue.InitCharaNameAndIndex("", entity.IsTowerEnemy ? TowerEnemyStartIndex : Blues.Count, onJoinedPlayer);
        return blue;
    }

    public PlayerChara? AddBlueIgnoringMapBlueCount(BlueEntity? entity, Action<PlayerChara>? onJoinPlayer) =>
        AddBlue(entity, onJoinPlayer, canIgnoreMaxBlueCount: true);

    public PlayerChara? AddBlueWithAnnounce(BlueEntity? blueEntity, Action<PlayerChara>? onJoinedPlayer) =>
        AddBlueWithAnnounceWithParams(blueEntity, isIgnoreMapBlueCount: false, onJoinedPlayer);

    public PlayerChara? AddBlueWithAnnounceIgnoringMapBlueCount(BlueEntity? blueEntity, Action<PlayerChara>? onJoinedPlayer) =>
        AddBlueWithAnnounceWithParams(blueEntity, isIgnoreMapBlueCount: true, onJoinedPlayer);

    public PlayerChara? AddBlueWithAnnounceWithParams(
        BlueEntity? blueEntity, bool isIgnoreMapBlueCount, Action<PlayerChara>? onJoinedPlayer)
    {
        if (!Multiplayer.IsMasterClient || blueEntity is null || AddBlue(blueEntity, onJoinedPlayer, isIgnoreMapBlueCount) is not { } blue)
            return null;

        // A rebuild of the lists may already have picked the monster up, since AddBlue puts it
        // under the field, so it is added only if absent. This comes before Announce, whose count
        // then includes the newcomer.
        if (!Blues.Contains(blue))
            Blues.Add(blue);
        if (!blueEntity.IsIronBall)
            Announce(blueEntity);
        return blue;
    }

    /// <summary>
    /// Blues.Count takes in iron balls and monsters about to leave, so the map can be full while
    /// CalcBlueCount gives less than three.
    /// </summary>
    public bool IsBlueCountMax() => !IsExBossMap && !ThisMatch.IsTower && Blues.Count >= MAX_BLUE_COUNT;

    /// <summary>What the monster counter shows: those that are leaving are left out.</summary>
    public int CalcBlueCount()
    {
        var count = 0;
        foreach (var blue in Blues)
        {
            // A PastTimeWillLogout above zero is a departure time already set, as on a boss's
            // minions. A monster without a BlueEntity still counts, because the pattern rejects
            // only a known iron ball.
            if (blue.IsAlive && blue.PastTimeWillLogout <= 0 && blue.BlueEntity is not { IsIronBall: true })
                count++;
        }

        return count;
    }

    /// <summary>A boss stage has a monster for each start group.</summary>
    public void AddBluesInExStageIfNeeded(Action<PlayerChara>? onComplete)
    {
        if (!IsExBossMap)
            return;

        // On the master, Blues grows with every monster made, so from an empty list three groups
        // ask CalcNextBlueEntity for 0, 1 and 2.
        foreach (var _ in GridsBlueStart)
            AddNextBlue(onComplete);
    }

    private static void RaiseJoinPlayer(PlayerChara chara) => GlobalEventDispatcher.Invoke(DispatchEventType.JoinPlayer, chara);

    private void AddNextBlue(Action<PlayerChara>? onJoinedPlayer) =>
        AddBlueWithAnnounceIgnoringMapBlueCount(IngameService.CurMapEntity.CalcNextBlueEntity(Blues.Count), onJoinedPlayer);

    private void Announce(BlueEntity blue)
    {
        var texts = MasterDatas.List<SkinChangeEntity>().FindById(MatchRoomService.CurSkinChangeId) ?? new();
        var text = blue.Rarity >= RareRarity ? texts.TextRareBlueAppear : texts.TextBlueAppear;
        MyChara.IfAlive()?.Chat(text.Replace("{count}", $"{Blues.Count}"), ChatColorType.White, ChatNotifyType.All);
    }
}
