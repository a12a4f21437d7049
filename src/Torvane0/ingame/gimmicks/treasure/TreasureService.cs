/*
 * Draws a treasure type by weight and then works out the amount that goes with it. Boxes draw from
 * the two tables that Initialize fills, which are empty before that, so it has to run before the
 * first box is opened. Searches use their own table, built here on first use if nobody has done
 * so. Coins, balls and flags get a drawn quantity, while for skins the amount carries the skin's
 * id.
 */
namespace Torvane0.Ingame;

/// <summary>Decides what comes out of a treasure box or a searched piece of furniture.</summary>
public static partial class TreasureService
{
    private const int FallbackAmount = 10;
    private const int DefaultSkinId = 63;

    /// <summary>
    /// The order pairs each volume with its rate by index, and also sets the fallback values in
    /// ReadSizes.
    /// </summary>
    private static readonly string[] AmountSizes = ["small", "middle", "large"];

    public static ObtainedTreasure GetTreasureRandom(TreasureBox.Type typeTreasureBox)
    {
        // The debug condition covers both box kinds in its arm. The Tobrik boxes skip the tables,
        // and any other kind gives coins.
        var type = typeTreasureBox switch
        {
            TreasureBox.Type.Normal or TreasureBox.Type.PresentBox when DebugService.IsForceGetTreasureSkin => TreasureType.Skin,
            TreasureBox.Type.Normal => ProbabilityCalclator.DetermineFromDict(ProbabilityDict),
            TreasureBox.Type.PresentBox => ProbabilityCalclator.DetermineFromDict(ProbabilityDictPresentBox),
            TreasureBox.Type.TobrikBox => TreasureType.Tobrik,
            TreasureBox.Type.TobrikBox2 => TreasureType.Tobrik2,
            _ => TreasureType.Coin,
        };
        return new ObtainedTreasure(type, BoxAmount(type, typeTreasureBox == TreasureBox.Type.PresentBox), TreasureFromType.TreasureBox);
    }

    /// <summary>Null when the search finds nothing.</summary>
    public static ObtainedTreasure? GetCheckTreasure()
    {
        // A table built this way knows no character, so it holds no flag.
        if (ProbabilityDictCheckedObject is null)
            InitializeCheckedObject(null, 0);

        var type = ProbabilityCalclator.DetermineFromDict(ProbabilityDictCheckedObject);
        // None also gets a 1 here, but is turned into null before it can be used.
        var amount = type switch
        {
            TreasureType.Coin => DrawCoins("checked_", "checked_"),
            TreasureType.Ball => DrawAmount("blue_ball", "checked_", "checked_"),
            TreasureType.BlueFlag => DrawAmount("flag", "checked_", "checked_"),
            _ => 1,
        };
        return type == TreasureType.None ? null : new ObtainedTreasure(type, amount, TreasureFromType.TreasureBox);
    }

    private static int BoxAmount(TreasureType type, bool isPresent)
    {
        var prefix = isPresent ? "presentbox_" : "";
        // Only the volumes change on a weekday map: a normal box there reads
        // "weekday_coin_small_volume" but still "coin_small_rate". Present boxes use their own
        // prefix for both.
        var volumePrefix = !isPresent && IngameService.CurMapEntity.IsWeekday() ? "weekday_" : prefix;
        // The 0 at the end is for types without a quantity, such as gases and skates.
        return type switch
        {
            TreasureType.Coin => DrawCoins(volumePrefix, prefix),
            TreasureType.Ball => DrawAmount("blue_ball", volumePrefix, prefix),
            TreasureType.BlueFlag => DrawAmount("flag", prefix, prefix),
            TreasureType.Skin when IsWeekdayMatch => (int)MasterDatas.GetParam("weekday_rare_skin_id"),
            TreasureType.Skin => SkinId(Rng.Range(0, 2) == 0 ? "skin_id_from_treasure" : "skin_id_from_treasure_2"),
            TreasureType.Tobrik => SkinId("skin_id_from_tobrik_treasure"),
            TreasureType.Tobrik2 => SkinId("skin_id_from_tobrik2_treasure"),
            TreasureType.TowerTicket or TreasureType.EvolveBook => 1,
            _ => 0,
        };
    }

    private static int SkinId(string key) => (int)MasterDatas.GetParam(key, DefaultSkinId);

    private static int DrawCoins(string volumePrefix, string ratePrefix)
    {
        // At least one size needs a positive rate before a draw is made; otherwise a debug message
        // appears and a fixed amount is given.
        if (ReadSizes($"{ratePrefix}coin", "rate").Any(rate => rate > 0))
            return DrawAmount("coin", volumePrefix, ratePrefix);

        DebugService.ShowDebugPop("マスタの設定値が不正", "coinのvolumeの合計が1未満");
        return FallbackAmount;
    }

    private static int DrawAmount(string target, string volumePrefix, string ratePrefix) =>
        BlueBallService.PublishBallForMaster(ReadSizes(volumePrefix + target, "volume"), ReadSizes(ratePrefix + target, "rate"));

    /// <summary>
    /// Missing settings fall back to 1, 2 and 3 for small, middle and large, for volumes and rates
    /// alike. The cast drops fractions, so a rate of 0.5 reads as 0.
    /// </summary>
    private static int[] ReadSizes(string target, string type) =>
        [.. AmountSizes.Select((size, i) => (int)MasterDatas.GetParam($"{target}_{size}_{type}", i + 1))];
}
