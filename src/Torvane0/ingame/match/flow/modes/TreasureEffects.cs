/*
 * Applies an obtained treasure along one of two paths, chosen by its type. The four status items
 * in the table give a passive status and a result tally, except that in a race the two gases go to
 * another runner. Other types pass through two switches: the first acts on whichever character
 * took the treasure, the second credits the saved profile and runs for the local player alone. A
 * type may sit in both, as the treasure map does, and one found in neither still returns the
 * actor.
 */
namespace Torvane0.Ingame;

/// <summary>What each treasure does to whoever takes it.</summary>
public static class TreasureEffects
{
    /// <summary>Each status item, its tally, and the tally for holding it together with its partner.</summary>
    private static readonly Dictionary<TreasureType, StatusItem> StatusItems = new()
    {
        [TreasureType.GasMask] =
            new(PassiveStatusType.ToleranceToBarrier, TaskChallenge.ItemGasMask, PassiveStatusType.SpeedUp, TaskChallenge.FastAndGasMask),
        [TreasureType.RollerSkate] =
            new(PassiveStatusType.SpeedUp, TaskChallenge.ItemSpeedUp, PassiveStatusType.ToleranceToBarrier, TaskChallenge.FastAndGasMask),
        [TreasureType.ConfusionGas] =
            new(PassiveStatusType.Confusion, TaskChallenge.ItemConfuse, PassiveStatusType.SpeedDown, TaskChallenge.SlowAndConfuse),
        [TreasureType.SpeedDownGas] =
            new(PassiveStatusType.SpeedDown, TaskChallenge.ItemSpeedDown, PassiveStatusType.Confusion, TaskChallenge.SlowAndConfuse),
    };

    /// <summary>Gives the character that the treasure acted on: the actor, or in a race the victim of his gas.</summary>
    public static PlayerChara? AddTreasureHuman(PlayerChara? actor, ObtainedTreasure treasure)
    {
        if (!actor.IsAlive)
            return null;

        // Status items return from inside this block, so their types need no case in the switches
        // below.
        if (StatusItems.TryGetValue(treasure.Type, out var item))
        {
            // Outside a race the gases work on the actor himself, like the mask and the skates.
            var isGas = treasure.Type is TreasureType.ConfusionGas or TreasureType.SpeedDownGas;
            return isGas && IngameService.CurrentGameMode.IsRace() ? Attack(actor, item.Status) : Activate(actor, item);
        }

        ApplyToCharacter(actor, treasure);
        // The profile belongs to the player on this device, so another character's pickup must not
        // reach it.
        if (actor.IsMe)
            ApplyToProfile(actor, treasure);

        return actor;
    }

    /// <summary>The leading runner, or any rival when the thrower leads.</summary>
    public static PlayerChara? GetRaceItemTarget(PlayerChara actor)
    {
        // Racers who have finished are left out, but the actor himself may still be in the list.
        var runners = ThisMatch.Field?.GatiPlayers.FindAll(racer => !racer.HasRaceGoaled) ?? [];
        // MinBy gives null for an empty list, which covers both a missing field and a race that
        // everyone has finished.
        if (runners.MinBy(runner => runner.RacePlace) is not { } leader)
            return null;

        // An actor in place 3 hits the runner in place 1. For an actor in place 1 the leader is
        // himself, 1 < 1 fails, and the pick is a random runner other than him.
        return leader.RacePlace < actor.RacePlace ? leader : runners.GetRandom(validator: runner => runner != actor);
    }

    private static PlayerChara? Attack(PlayerChara actor, PassiveStatusType status)
    {
        var victim = GetRaceItemTarget(actor);
        victim?.ActivatePassiveStatus(status, actor.PlayerId, 0);
        // The tally goes to the thrower, and it counts even when no victim was found.
        actor.AddResultChallenge(TaskChallenge.AttackOnRace, 1);
        return victim;
    }

    private static PlayerChara Activate(PlayerChara actor, StatusItem item)
    {
        actor.ActivatePassiveStatus(item.Status, 0);
        actor.AddResultChallenge(item.Tally, 1);
        // The table lists each pair from both sides, so the order of pickup does not matter:
        // taking GasMask while SpeedUp is held adds 1 to ItemGasMask and 1 to FastAndGasMask, and
        // so does the reverse with ItemSpeedUp.
        if (actor.PassiveStatus.HasStatus(item.Partner))
            actor.AddResultChallenge(item.PairTally, 1);

        return actor;
    }

    private static void ApplyToCharacter(PlayerChara actor, ObtainedTreasure treasure)
    {
        switch (treasure.Type)
        {
            case TreasureType.Skin:
                actor.ActivatePassiveStatus(PassiveStatusType.SkinOwner, treasure.Amount);
                break;
            case TreasureType.RaceGoalKey:
                actor.ActivatePassiveStatus(PassiveStatusType.RaceFlagOwner, 1);
                break;
            case TreasureType.BlueKey:
                // Fills the text in two steps, the key count first and the key's description
                // second. The count is read here, not raised.
                var found = MasterDatas.GetWord("get_item_blue_key").Replace("{0}", $"{actor.BlueKeyCount}");
                Say(actor, found.Replace("{1}", BlueKeyService.KeyType.ObtainDescription()));
                break;
            case TreasureType.TreasureMap:
                Say(actor, MasterDatas.GetWord("item_treasure_map", "宝の地図") + "を入手！");
                break;
            case TreasureType.Virus:
                Infect(actor);
                break;
            case TreasureType.Tobrik or TreasureType.Tobrik2:
                actor.SkinIdFromTreasureList.Add(treasure.Amount);
                break;
            case TreasureType.BlueFlag:
                // Goes through Update because a character without a stored record gets a fresh
                // one, and a change to that would be lost unless it is stored afterwards.
                IngameCharaService.Update(actor, info => info.BlueFlagCount += treasure.Amount);
                break;
            case TreasureType.BigFlagRed or TreasureType.BigFlagBlue:
                // Both colours raise the same counter, by one whatever the treasure's amount.
                IngameCharaService.Update(actor, info => info.BigFlagCount++);
                break;
        }
    }

    private static void ApplyToProfile(PlayerChara me, ObtainedTreasure treasure)
    {
        var profile = PlayerDatas.PlayerEntity;
        switch (treasure.Type)
        {
            case TreasureType.Coin:
                profile.Coin += treasure.Amount;
                // The match total on the character rises beside the saved balance, so the two must
                // be changed together.
                me.TotalCoin += treasure.Amount;
                break;
            case TreasureType.Ball:
                BlueBallService.GrantBall(treasure.Amount);
                me.TotalBall += treasure.Amount;
                break;
            case TreasureType.TowerTicket:
                PlayerDatas.ApplyReward((int)RewardType.TowerTicket, treasure.Amount);
                break;
            // A value below 1 means that no egg is recorded. Once the time is set, a further egg
            // matches no case and changes nothing. The time is written before the save starts, and
            // the save is not awaited.
            case TreasureType.Egg when profile.LastEggGotAt < 1:
                profile.LastEggGotAt = (long)MWUtil.Time.GetRunningNow();
                PlayerDatas.SaveAsync<PlayerEntity>().Forget();
                TreasureService.Initialize();
                break;
            case TreasureType.TreasureMap:
                me.SetResultChallenge(TaskChallenge.GetTreasureMap, 1);
                TreasureService.Initialize(TreasureType.TreasureMap, 0, 0);
                break;
            case TreasureType.EvolveBook:
                SkinService.AddEvolveBook(treasure.Amount);
                AnaLogType.GetEvolveBookFromTreasureBox.LogEvent();
                break;
            case TreasureType.GatherToken:
                // Counts one for each pickup and ignores the amount.
                GatherService.TmpGatherTokenCount++;
                break;
        }
    }

    /// <summary>
    /// The message is sent in every mode. Modes with the change to blue then turn the character,
    /// and the others add to the virus tally instead.
    /// </summary>
    private static void Infect(PlayerChara actor)
    {
        Say(actor, "ヴォルゲウイルスに感染した！");
        if (IngameService.CurrentGameMode.WithChangeBlue())
            actor.ChangeToBlue();
        else
            actor.AddResultChallenge(TaskChallenge.GetVirus, 1);
    }

    private static void Say(PlayerChara actor, string line) => actor.Chat(actor.CharaName, line, ChatColorType.White, ChatNotifyType.All);

    private readonly record struct StatusItem(
        PassiveStatusType Status, TaskChallenge Tally, PassiveStatusType Partner, TaskChallenge PairTally);
}
