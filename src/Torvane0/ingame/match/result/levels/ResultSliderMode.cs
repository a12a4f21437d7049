namespace Torvane0.Ingame.Result;

/// <summary>What a level bar measures.</summary>
public enum ResultSliderMode
{
    Player,
    Pet,
    Wolf,
}

/// <summary>The level table behind each kind of bar.</summary>
public static partial class ResultSliderModeExtension
{
    private static int PetId => PlayerDatas.PlayerEntity.CurPetId;

    private static PetInfoEntity Pet => PetService.GetCurPet();

    /// <summary>The value before the result was paid.</summary>
    public static int GetCurExp(this ResultSliderMode mode, CopiedBattleResultEntity entity) => mode switch
    {
        ResultSliderMode.Player => entity.LastPlayerExp,
        ResultSliderMode.Pet => entity.LastPetExp,
        _ => entity.LastWolfPoint,
    };

    /// <summary>The value now.</summary>
    public static int GetNewExp(this ResultSliderMode mode) => mode switch
    {
        ResultSliderMode.Player => PlayerDatas.PlayerEntity.Exp,
        ResultSliderMode.Pet => PlayerDatas.List<PlayerPetEntity>().Get(PetId).Exp,
        _ => WolfService.GetPastTotalWp()
            + (BattlePassType.Wolf.GetPlayerDetailData(BattlePassType.Wolf.GetCurrentPassDataDetail().id)?.Progress ?? 0),
    };

    /// <summary>Where the level of a value begins.</summary>
    public static int CurLvExp(this ResultSliderMode mode, int expValue) => mode switch
    {
        ResultSliderMode.Player => MasterDatas.GetLevelUpEntity(expValue).Exp,
        ResultSliderMode.Pet => Pet.GetLvNeededExp(Pet.GetLv(expValue)),
        _ => WolfService.GetTotalExpBefore(expValue),
    };

    /// <summary>Where the next level begins; at the top level, where this one does.</summary>
    public static int NewLvExp(this ResultSliderMode mode, int expValue) => Math.Max(mode.CurLvExp(expValue), mode switch
    {
        ResultSliderMode.Player => MasterDatas.GetLevelUpEntity(expValue).GetNext().Exp,
        ResultSliderMode.Pet => Pet.GetLvNeededExp(Pet.GetLv(expValue) + 1),
        _ => WolfService.GetTotalExpAfter(expValue),
    });

    public static string LvString(this ResultSliderMode mode, int expValue) => mode switch
    {
        ResultSliderMode.Player => $"Lv. {MasterDatas.GetLevelUpEntity(expValue).id}",
        ResultSliderMode.Pet => PetId < 1 ? "ペット未設定" : $"ペットLv. {Pet.GetLv(expValue)}",
        _ => $"Lv. {BattlePassType.Wolf.GetCurrentPassIndex(WolfService.GetPassDataDetail(expValue)) + 1}",
    };

    /// <summary>Counts from the start of the level.</summary>
    public static string GetExpString(this ResultSliderMode mode, int curExp, int newLvExp)
    {
        if (mode == ResultSliderMode.Pet && PetId < 1)
            return "-/-";

        var start = mode.CurLvExp(curExp);
        return newLvExp <= start ? "MAX" : $"{curExp - start}/{newLvExp - start}";
    }
}
