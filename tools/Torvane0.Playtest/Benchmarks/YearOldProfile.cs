using System.Collections;

namespace Torvane0.Playtest;

/// <summary>Gives the player's tables the rows that a year of daily play leaves, at a generous guess.</summary>
internal static class YearOldProfile
{
    private const int Days = 365;
    private const int Weeks = 52;

    /// <summary>Every other keyed table gains a row a week.</summary>
    private static readonly Dictionary<Type, int> Rows = new()
    {
        [typeof(PlayerChallengeDetailEntity)] = 8 * Days,
        [typeof(PlayerBattlePassDataDetailEntity)] = 12 * 50,
        [typeof(PlayerWolfPassDetailEntity)] = 12 * 50,
        [typeof(PlayerTowerDailyEntity)] = Days,
        [typeof(PlayerTowerDetailEntity)] = Days,
        [typeof(PlayerGachaHistoryEntity)] = Days,
        [typeof(PlayerSkinEntity)] = Days,
        [typeof(PlayerInfoNewsEntity)] = Days,
    };

    /// <summary>Returns how many rows there are in all.</summary>
    public static int Fill()
    {
        foreach (var type in PlayerDatas.TypeList)
        {
            var key = RowSchema.Of(type).Columns.FirstOrDefault(column => column.Member.IsDefined(typeof(KeyAttribute), inherit: false));
            if (key?.MemberType != typeof(int))
                continue;
            var table = (IList)GameValue.Read($"PlayerDatas.List<{type.Name}>()")!;
            for (int id = 1; id <= Rows.GetValueOrDefault(type, Weeks); id++)
            {
                var row = Activator.CreateInstance(type)!;
                key.SetValue(row, id);
                table.Add(row);
            }
        }
        return PlayerDatas.TypeList.Sum(type => PlayerDatas.Datas(type).Count);
    }
}
