/*
 * Computes the attack mode's total power and publishes it, with the owned units, to the views.
 * GetAttackPartyInfo works everything out anew from player and master data; RefreshPartyInfo
 * pushes the result into CurrentPartyInfo, and ReloadCurrentAttackBlueDtoList refills the unit
 * list. OnCreate recomputes the party whenever the skin counts change, and InitAsync prepares
 * units, party and level ranges once the data has loaded.
 */
using System.Collections.ObjectModel;

namespace Torvane0.Database.Service;

/// <summary>The attack mode's party and the units that can join it.</summary>
public sealed partial class AttackPartyService : MWSingletonMonoBehaviour<AttackPartyService>
{
    /// <summary>
    /// Skin and win bonuses are in hundredths of a percent, so 250 adds 2.5%.
    /// </summary>
    private const int BonusScale = 10_000;
    private const int ReportedPowerStep = 10_000;

    public ReactiveProperty<AttackPartyDTO> CurrentPartyInfo { get; } = new();
    public ObservableCollection<AttackBlueDTO> CurrentAttackBlueDTOList { get; } = [];

    public static void RefreshPartyInfo() => I.CurrentPartyInfo.OnNext(GetAttackPartyInfo());

    public static AttackPartyDTO GetAttackPartyInfo()
    {
        var ids = CurrentPartyAttackBlueIds;
        // Empty slots stay in this list so that an index still means a slot; members leaves them
        // out.
        List<AttackBlueDTO> slots = [.. Array.ConvertAll(ids, id => GetAttackBlueDto(id, 0, ids))];
        var members = slots.FindAll(unit => !unit.IsEmpty);
        // Before the master data is loaded no unit can be found, so an empty party is an error
        // only afterwards.
        if (members.Count == 0 && MasterDatas.IsInited)
            Log.Error("valid party info list is empty");

        var attack = MyPowerType.Attack.CurrentValue();
        // Only the leader, in the first slot, contributes its AttackPlus skill.
        var lead = slots[0].LeaderSkillDatas.Datas.SkillValue(AttackLeaderSkillType.AttackPlus);
        var (skin, win) = (GetSkinBonus(), AttackDataService.GetWinBonus());
        // Each bonus is a share of the base attack, so they add up and do not compound. Attack
        // 1000 with lead 20, skin 500 and win 250 gives 1000 + 200 + 50 + 25 = 1275. Multiplying
        // before dividing keeps small rates from being rounded away.
        var own = attack + attack * lead / 100 + attack * skin / BonusScale + attack * win / BonusScale;
        var video = VideoBonusRate(CellAttackVideoRewardType.Attack);
        var partyValue = (own + Sum(slots, unit => unit.AttackValue)) * video;
        ReportPower(partyValue);

        var owned = GetAttackBlueDtoList().FindAll(unit => unit.CurrentLevel > 0);
        // The first member that none undercuts; with no members the result below is 0.
        var weakest = members.Find(unit => members.TrueForAll(other => unit.AttackValue <= other.AttackValue));
        return new AttackPartyDTO(
            partyValue,
            BlueAttackSumRateValueForDebugPrint: Sum(slots, unit => unit.AttackRateValue),
            AllBlueAttackValue: (own + Sum(owned, unit => unit.AttackValue)) * video,
            skin, win, GetAvailablePartySlotsCount(), slots,
            MinMemberAttackValue: weakest?.AttackValue ?? 0);
    }

    /// <summary>In hundredths of a percent, for the skins owned of each rarity.</summary>
    public static BigInteger GetSkinBonus()
    {
        var (counts, bonus) = (SkinService.SkinCounts.Value ?? [], BigInteger.Zero);
        // Index 0 holds the count for rarity 1, hence the shift in the parameter's name.
        for (var i = 0; i < counts.Length; i++)
            bonus += counts[i] * (BigInteger)MasterDatas.GetParam($"attack_skin_bonus_add_rate_rarity{i + 1}", 0);
        return bonus;
    }

    public void ReloadCurrentAttackBlueDtoList()
    {
        // Observers see a reset and then one addition per unit.
        CurrentAttackBlueDTOList.Clear();
        GetAttackBlueDtoList().ForEach(CurrentAttackBlueDTOList.Add);
    }

    /// <summary>
    /// A factor, not a rate: 2 while the video reward lasts, otherwise 1.
    /// </summary>
    internal static int VideoBonusRate(CellAttackVideoRewardType bonus) =>
        PlayerDatas.List<PlayerAttackVideoRewardEntity>().Get((int)bonus.GetRewardType()).IsInEffectiveTime() ? 2 : 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        // A second instance stops here, so only the singleton subscribes and initialises.
        if (I != this)
            return;

        // Subscribing computes the party for the first time.
        SkinService.SkinCounts.Subscribe(_ => RefreshPartyInfo()).AddTo(this);
        InitAsync().Forget();
    }

    private static BigInteger Sum(List<AttackBlueDTO> units, Func<AttackBlueDTO, BigInteger> value)
    {
        var sum = BigInteger.Zero;
        units.ForEach(unit => sum += value(unit));
        return sum;
    }

    private static void ReportPower(BigInteger value)
    {
        // Whole-number division rounds down to a step: 123,456 is reported as 120,000, and
        // anything below 10,000 becomes 0 and is not sent.
        var band = value / ReportedPowerStep * ReportedPowerStep;
        if (band > 0 && AnaLogType.AttackTotalPower.LogEventOnce($"{band}"))
            Log.Info($"合計攻撃力計測送信: {band}");
    }

    private async Task InitAsync()
    {
        // The order matters: the starting unit and the party must be in place before
        // RefreshPartyInfo and the list reload read them.
        await AttackDataService.WaitForDataAsync(Lifetime);
        InitPlayerAttackBlueList();
        InitPlayerAttackParty();
        InitLevelExpRangeList();
        RefreshPartyInfo();
        ReloadCurrentAttackBlueDtoList();
    }
}
