/*
 * Stores the party as one comma-joined string of five unit ids and decides how many slots are
 * open. Reads go through CurrentPlayerAttackParty, which first puts in the default party if none
 * is stored. Changes go through SaveParty, which checks the ids, writes them, saves and then tells
 * listeners to reload. Open slots follow from the highest wave reached in the main dungeon.
 */
namespace Torvane0.Database.Service;

partial class AttackPartyService
{
    public const int PartyAttackBlueIdsCount = 5;
    public const string DefaultPartyAttackBlueIds = "1,0,0,0,0";

    private const int PartyId = 1;
    private const int StartingUnitId = 1;

    /// <summary>
    /// Reading this can write: an empty party is replaced by the default and saved on the way.
    /// </summary>
    public static PlayerAttackPartyEntity CurrentPlayerAttackParty
    {
        get
        {
            InitPlayerAttackParty();
            return PlayerDatas.List<PlayerAttackPartyEntity>().Get(PartyId);
        }
    }

    /// <summary>The unit in each slot, the leader first; 0 is an empty slot.</summary>
    public static int[] CurrentPartyAttackBlueIds =>
        CurrentPlayerAttackParty.AttackBlueIds is { Length: > 0 } ids ? ids.IntArray() : [StartingUnitId];

    /// <summary>
    /// True when each slot is empty or holds the starting unit, so a party of unit 2 alone gives
    /// false.
    /// </summary>
    public static bool IsLeaderOnly => CurrentPartyAttackBlueIds.All(id => id <= StartingUnitId);

    /// <summary>Does nothing before the save is loaded, when the default would overwrite the stored party.</summary>
    public static void InitPlayerAttackParty()
    {
        var party = PlayerDatas.List<PlayerAttackPartyEntity>().Get(PartyId);
        if (!PlayerDatas.HasInit || !string.IsNullOrEmpty(party.AttackBlueIds))
            return;

        PlayerDatas.AddIfEnable(party);
        party.AttackBlueIds = DefaultPartyAttackBlueIds;
        PlayerDatas.SaveAsync<PlayerAttackPartyEntity>().Forget();
        Log.Warning("パーティのヴォルゲがいません　デフォルトパーティを再設定します");
    }

    /// <summary>
    /// A caller that checks many units can pass the ids, which spares looking up the party for
    /// each.
    /// </summary>
    public static bool IsInUse(int attackBlueId, int[]? ids = null) => (ids ?? CurrentPartyAttackBlueIds).Contains(attackBlueId);

    /// <summary>Puts a unit in a slot, counted from 1. A member changes places with the occupant; any other unit replaces it.</summary>
    public static void SwapPartyMember(
        int sourceAttackBlueId, int targetPosition,
        out (BigInteger Before, BigInteger After) partyChangedTotalAttackValue,
        out (BigInteger Before, BigInteger After) totalChangedTotalAttackValue)
    {
        // Taken before SaveParty, which changes the party that this reads.
        var before = GetAttackPartyInfo();
        var ids = CurrentPartyAttackBlueIds;
        // The old slot takes the occupant before the target is overwritten. With 1,4,0,0,0, moving
        // 4 to position 1 gives 4,1,0,0,0. Moving the leader to an empty slot would leave 0 in
        // front, which SaveParty refuses, so the party stays as it was.
        if (Array.IndexOf(ids, sourceAttackBlueId) is >= 0 and var oldSlot)
            ids[oldSlot] = ids[targetPosition - 1];
        ids[targetPosition - 1] = sourceAttackBlueId;
        SaveParty(ids).Forget();

        // SaveParty runs up to its first await before it returns, so the new ids are already in
        // place here even though the save may still be running.
        partyChangedTotalAttackValue = (before.PartyAttackValue, GetAttackPartyInfo().PartyAttackValue);
        totalChangedTotalAttackValue = (before.AllBlueAttackValue, before.AllBlueAttackValue);
    }

    /// <summary>
    /// Ids that fail the check are logged and change nothing. Otherwise the ids change in memory at
    /// once, and listeners are told only after the save has finished.
    /// </summary>
    public static async Task SaveParty(int[] attackBlueIds, CancellationToken cancellation = default)
    {
        if (!ValidateAttackPartyBlueIds(attackBlueIds))
        {
            Log.Error("SaveCurrentParty: attackBlueIds is invalid");
            return;
        }

        CurrentPlayerAttackParty.AttackBlueIds = string.Join(',', attackBlueIds);
        await PlayerDatas.SaveAsync<PlayerAttackPartyEntity>(cancellation);
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadIngameAttackParty);
    }

    public static bool ValidateAttackPartyBlueIds(int[]? ids)
    {
        // The arms run in order: null and a wrong length are ruled out before the ids are looked
        // at. The leader must be at least 1, while 0 is allowed in the other slots.
        var error = ids switch
        {
            null => "ValidateAttackBlueIds: attackBlueIds is null",
            { Length: not PartyAttackBlueIdsCount } => "ValidateAttackBlueIds: attackBlueIds count is invalid",
            [< 1, ..] => "ValidateAttackBlueIds: attackBlueIds first id is invalid",
            _ when ids.Any(id => id < 0) => "ValidateAttackBlueIds: attackBlueIds has invalid id",
            _ => null,
        };
        if (error != null)
            Log.Error(error);
        return error == null;
    }

    /// <summary>
    /// One wave id per slot, in slot order. A slot without a parameter gets 0, which any progress
    /// satisfies.
    /// </summary>
    public static int[] GetPartySlotUnlockConditionWaveIds() =>
    [
        .. Enumerable.Range(1, PartyAttackBlueIdsCount)
            .Select(slot => (int)MasterDatas.GetParam($"attack_party_slot{slot}_unlock_condition_stage_id", 0)),
    ];

    public static int GetAvailablePartySlotsCount()
    {
        var reached = PlayerDatas.List<PlayerAttackDungeonEntity>().Get(AttackDungeonEntity.MainId).MaxWaveId;
        // Waves of 0, 10, 20, 40 and 80 with wave 25 reached give 3 open slots. The leader's slot
        // counts as open in any case.
        return Math.Max(1, GetPartySlotUnlockConditionWaveIds().Count(waveId => waveId <= reached));
    }

    /// <summary>A slot opens on reaching its wave, so its text names the wave before.</summary>
    public static string[] GetAttackPartySlotUnlockConditions() =>
        Array.ConvertAll(GetPartySlotUnlockConditionWaveIds(), waveId => WaveTitle(waveId - 1) + "\nクリア");

    /// <summary>
    /// A missing wave or world row gives an error text, so the slot's label still has something to
    /// show.
    /// </summary>
    private static string WaveTitle(int waveId) =>
        MasterDatas.List<AttackWaveEntity>().FindById(waveId) is not { } wave ? "Error on wave"
        : MasterDatas.List<AttackWorldEntity>().FindById(wave.world_id) is not { } world ? "Error on world"
        : $"{world.title}{wave.area_id}-{wave.stage_id}";
}
