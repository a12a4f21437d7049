using System.Collections.ObjectModel;

namespace Torvane0.Database.Service;

/// <summary>The attack mode's party and the units that can join it.</summary>
public sealed partial class AttackPartyService : MWSingletonMonoBehaviour<AttackPartyService>
{
    private const int BonusScale = 10_000;
    private const int ReportedPowerStep = 10_000;

    public ReactiveProperty<AttackPartyDTO> CurrentPartyInfo { get; } = new();
    public ObservableCollection<AttackBlueDTO> CurrentAttackBlueDTOList { get; } = [];

    public static void RefreshPartyInfo() => I.CurrentPartyInfo.OnNext(GetAttackPartyInfo());

    public static AttackPartyDTO GetAttackPartyInfo()
    {
        var ids = CurrentPartyAttackBlueIds;
        List<AttackBlueDTO> slots = [.. ids.Select(id => GetAttackBlueDto(id, 0, ids))];
        var members = slots.FindAll(unit => !unit.IsEmpty);
        if (members.Count == 0 && MasterDatas.IsInited)
            Log.Error("valid party info list is empty");

        var attack = MyPowerType.Attack.CurrentValue();
        var lead = slots[0].LeaderSkillDatas.Datas.SkillValue(AttackLeaderSkillType.AttackPlus);
        var (skin, win) = (GetSkinBonus(), AttackDataService.GetWinBonus());
        var own = attack + attack * lead / 100 + attack * skin / BonusScale + attack * win / BonusScale;
        var video = VideoBonusRate(CellAttackVideoRewardType.Attack);
        var partyValue = (own + Sum(slots.Select(unit => unit.AttackValue))) * video;
        ReportPower(partyValue);

        var owned = GetAttackBlueDtoList().Where(unit => unit.CurrentLevel > 0);
        return new AttackPartyDTO(
            partyValue,
            BlueAttackSumRateValueForDebugPrint: Sum(slots.Select(unit => unit.AttackRateValue)),
            AllBlueAttackValue: (own + Sum(owned.Select(unit => unit.AttackValue))) * video,
            skin, win, GetAvailablePartySlotsCount(), slots,
            MinMemberAttackValue: members.Select(unit => unit.AttackValue).DefaultIfEmpty().Min());
    }

    /// <summary>In hundredths of a percent, for the skins owned of each rarity.</summary>
    public static BigInteger GetSkinBonus() => Sum((SkinService.SkinCounts.Value ?? []).Select((count, i) =>
        count * (BigInteger)MasterDatas.GetParam($"attack_skin_bonus_add_rate_rarity{i + 1}", 0)));

    public void ReloadCurrentAttackBlueDtoList()
    {
        CurrentAttackBlueDTOList.Clear();
        GetAttackBlueDtoList().ForEach(CurrentAttackBlueDTOList.Add);
    }

    internal static int VideoBonusRate(CellAttackVideoRewardType bonus) =>
        PlayerDatas.List<PlayerAttackVideoRewardEntity>().Get((int)bonus.GetRewardType()).IsInEffectiveTime() ? 2 : 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (I != this)
            return;

        // Subscribing computes the party for the first time.
        SkinService.SkinCounts.Subscribe(_ => RefreshPartyInfo()).AddTo(this);
        InitAsync().Forget();
    }

    private static BigInteger Sum(IEnumerable<BigInteger> values) => values.Aggregate(BigInteger.Zero, BigInteger.Add);

    private static void ReportPower(BigInteger value)
    {
        var band = value / ReportedPowerStep * ReportedPowerStep;
        if (band > 0 && AnaLogType.AttackTotalPower.LogEventOnce($"{band}"))
            Log.Info($"合計攻撃力計測送信: {band}");
    }

    private async Task InitAsync()
    {
        await AttackDataService.WaitForDataAsync(Lifetime);
        InitPlayerAttackBlueList();
        InitPlayerAttackParty();
        InitLevelExpRangeList();
        RefreshPartyInfo();
        ReloadCurrentAttackBlueDtoList();
    }
}
