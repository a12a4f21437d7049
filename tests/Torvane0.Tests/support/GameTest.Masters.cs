namespace Torvane0.Tests;

partial class GameTest
{
    /// <summary>Appends rows to a master table in memory and answers the first. A row without an id gets the next one.</summary>
    protected static T AddMaster<T>(params T[] rows) where T : CommonMasterEntity
    {
        MasterDatas.MasterDic.TryAdd(typeof(T), new BaseMasterEntities<T>());
        var table = MasterDatas.List<T>();
        foreach (var row in rows)
        {
            if (row.id == 0)
                row.id = table.Count == 0 ? 1 : table[^1].id + 1;
            table.Add(row);
        }

        MasterDatas.RebuildCaches();
        return rows[0];
    }

    protected static void SetParam(string key, float value) => AddMaster(new ParameterEntity { Keyword = key, Number = value });

    protected static void SetWord(string key, string text)
    {
        MasterDatas.List<WordEntity>().RemoveAll(word => word.Keyword == key);
        AddMaster(new WordEntity { Keyword = key, Text_ = text });
    }

    /// <summary>Opens a feature switch.</summary>
    protected static void Unlock(string title, string param = "") => AddMaster(new UnlockEntity { Title = title, Param = param });

    /// <summary>A date text for a row's term, that many days from now.</summary>
    protected static string InDays(double days) => Now.AddDays(days).ToString(MWUtil.Time.DateFormat);
}
